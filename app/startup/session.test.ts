import { resetState } from "../../backend/state";
import { startWithBackEnd } from "../../test/backEnd";
import { toast } from "../platform/toast";
import { getUserCreditApi } from "../screens/account/creditCalls";
import { getCaptchaApi } from "../store/commonCalls";
import { watchSession } from "./session";

beforeAll(watchSession);

test.each([
  ["a guest notices nothing", false],
  ["a customer is told and goes on as a guest", true],
])("when calls find out that the back end has forgotten the device, %s", async (_, isCustomer) => {
  const { store, signIn, sent, settled } = await startWithBackEnd();
  if (isCustomer) await signIn();
  jest.mocked(toast).mockClear();
  sent.length = 0;

  resetState();
  await Promise.all([getCaptchaApi(), store.dispatch(getUserCreditApi(1001))]);
  await settled();
  expect(sent.filter(({ path }) => path === "/user/device")).toHaveLength(1);
  expect(store.getState().CoreUserReducer.isLoggedIn).toBe(false);
  expect(toast).toHaveBeenCalledTimes(isCustomer ? 1 : 0);
  expect(await getCaptchaApi()).toMatchObject({ success: true });
});
