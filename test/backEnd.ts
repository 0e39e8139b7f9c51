import { initAwsDetails } from "../app/startup/remoteConfig";
import { changeAppBrand } from "../app/store/brand/brandThunks";
import { injectStore } from "../app/store/holder";
import { signInMark } from "../app/store/signIn/signInMark";
import { getLoginOTP, getLoginOTPVerify } from "../app/store/signIn/signInRequests";
import { type AppStore, createStore } from "../app/store/store";
import { resetOtps } from "../backend/account/otp";
import { createApp } from "../backend/app";
import { resetState } from "../backend/state";

type Sent = { path: string; body: Record<string, unknown>; headers: Headers };
type Answer = () => unknown;

const nextTurn = () => new Promise((resolve) => setImmediate(resolve));

/** An answer that never arrives: `app.answer("/cart", noConnection)`. */
export const noConnection = () => {
  throw new Error("no connection");
};

/** The app's store with a brand selected, connected with a fresh local back end in this process. */
export async function startWithBackEnd() {
  const store = createStore();
  injectStore(store);
  const app = connectBackEnd(store);
  await initAwsDetails();
  store.dispatch(changeAppBrand("bn"));
  await app.settled();
  return app;
}

/** From now on a fresh local back end answers all calls. */
export function connectBackEnd(store: AppStore) {
  resetState();
  resetOtps();
  signInMark.clear();
  const backEnd = createApp();
  const sent: Sent[] = [];
  const answers = new Map<string, Answer>();
  let change: ((answer: unknown) => unknown) | undefined;
  let running = 0;

  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init);
    const path = new URL(request.url).pathname.replace("/api", "");
    const body = await request
      .clone()
      .json()
      .catch(() => ({}));
    sent.push({ path, body, headers: request.headers });
    running++;
    try {
      const answer = await (answers.get(path) ?? answers.get("*"))?.();
      if (answer) return Response.json(answer);
      const reply = await backEnd.fetch(request);
      return change && reply.ok ? Response.json(change(await reply.json())) : reply;
    } finally {
      running--;
    }
  };

  const app = {
    store,
    sent,
    /** Takes a call, or all with "*", from the back end. An answer of nothing leaves it to the back end after all. */
    answer: (path: string, answer: Answer) => void answers.set(path, answer),
    passOn: () => answers.clear(),
    /** Has all that the back end answers from now on changed on the way. */
    change: (by: typeof change) => {
      change = by;
    },
    /** Waits until no call is running and nothing follows. */
    async settled() {
      for (let quiet = 0; quiet < 10; quiet++) {
        await nextTurn();
        if (running) quiet = 0;
      }
    },
    /** The customer whom the local back end knows. */
    async signIn(mobileNo = "9876543210") {
      await store.dispatch(getLoginOTP({ mobileNo, captchaText: "" }));
      const answer = await store.dispatch(getLoginOTPVerify({ mobileNo, otp: "123456" }));
      await app.settled();
      return answer;
    },
  };
  return app;
}
