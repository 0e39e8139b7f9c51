/*
 * Checks that the chat is told anew who is chatting at each opening: first a visitor, then a
 * customer who has signed in, then a visitor again once the customer has left.
 */
import { startWithBackEnd } from "../../../../test/backEnd";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { chooseSdks } from "../../../platform/sdks/sdks";
import { testChat, testChatSdk } from "../../../platform/sdks/testChat";
import { customerLeft } from "../../../store/actions";
import { openChatBot } from "./openChatBot";

test("each chat is that of whoever is signed in when it opens", async () => {
  const app = await startWithBackEnd();
  // Holds the last value of each operation, since a later call overwrites the same key.
  const told: Record<string, unknown> = {};
  chooseSdks({
    chat: testChatSdk((operation, value) => Object.assign(told, { [operation]: value })),
  });
  // Opens the chat, fetches the page at its address and returns the greeting up to the first
  // exclamation mark, or undefined if there is none.
  const greeting = async () => {
    await openChatBot(ROUTE_NAMES.CONTACT_US);
    const page = await (await fetch(testChat.current()?.address ?? "")).text();
    return /Hello.*?!/.exec(page)?.[0];
  };

  expect(await greeting()).toBe("Hello!");
  await app.signIn();
  expect(await greeting()).toBe("Hello Asha Rao!");
  expect(told).toMatchObject({
    setAuthenticationToken: "1001",
    setPayload: { userMobile: "9876543210", pageType: "CONTACT_US", brand: "BN" },
  });

  app.store.dispatch(customerLeft());
  expect(await greeting()).toBe("Hello!");
  // `toEqual` and not `toMatchObject`, which would accept any payload here, even one that still
  // has the customer's mobile number.
  expect(told.setPayload).toEqual({});
  expect(told.setAuthenticationToken).toBe(app.store.getState().CoreReducers.ymAuthToken);
});
