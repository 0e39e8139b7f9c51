import { startWithBackEnd } from "../../../../test/backEnd";
import { toast } from "../../../platform/toast";
import { performLogout } from "../../../store/signIn/logout";
import {
  getEmailOTPVerify,
  getEmailUpdateOtp,
  getEmailupdateSuccesfully,
  getMobileOTPVerify,
  getUpdateEmailMobileOTP,
  updateUserProfileApi,
} from "./accountDetailsCalls";
import { addAddressApi, deleteAddressApi, editAddressApi } from "./addressCalls";
import type { AddressRequest } from "./addressSlice";
import { getUserCreditApi, getUserCreditHistoryApi } from "./creditCalls";
import { getUserLoyaltyApi, getUserLoyaltyProgressbarApi } from "./loyaltyCalls";
import { getUserInfo } from "./profileCalls";
import { addProductReviewApi, getReviewListApi } from "./reviewCalls";

const ID = 1001;

async function signedIn() {
  const app = await startWithBackEnd();
  await app.signIn();
  app.sent.length = 0;
  return app;
}

const ADDRESS = {
  firstName: "Asha",
  lastName: "Rao",
  address1: "7 Marine Drive",
  postCode: 400020,
  mobile: "9876543210",
  defaultAddress: 1,
} as AddressRequest;

test("the address book follows what is added, changed and deleted, and so does the region", async () => {
  const { store, settled, answer, passOn } = await signedIn();
  const { dispatch, getState } = store;
  const book = () =>
    getState().AddressReducer.addressList.map(
      ({ postcode, default_address }) => `${postcode}${default_address ? "*" : ""}`,
    );

  const added = await dispatch(addAddressApi(ID, ADDRESS));
  await settled();
  expect(book()).toEqual(["560038", "560103", "400020*"]);

  const addressId = added?.results?.[0]?.addressId ?? 0;
  await dispatch(editAddressApi(ID, addressId, { ...ADDRESS, postCode: 600001 }));
  await settled();
  expect(book()).toEqual(["560038", "560103", "600001*"]);
  expect(getState().CoreUserReducer.region).toBe("TN");

  answer("/address/update", () => ({ success: true, results: [] }));
  await dispatch(editAddressApi(ID, addressId, ADDRESS));
  expect(toast).toHaveBeenCalledWith("error", expect.any(String));
  passOn();

  for (const { id_address } of getState().AddressReducer.addressList) {
    await dispatch(deleteAddressApi(ID, id_address));
  }
  await settled();
  expect(book()).toEqual([]);
});

test("credits are shown for each brand, their history page by page", async () => {
  const { store } = await signedIn();
  const credits = () => store.getState().UserCreditReducer;
  expect(credits().creditList.map(({ brandKey }) => brandKey)).toHaveLength(7);
  expect(credits().creditList[0]).not.toHaveProperty("a_points");

  await store.dispatch(getUserCreditApi(ID));
  expect(credits().creditList[0]).toMatchObject({ brandKey: "bn", a_points: 500 });

  await store.dispatch(getUserCreditHistoryApi({ customerId: ID }));
  await store.dispatch(getUserCreditHistoryApi({ customerId: ID, pageNo: 1 }));
  const dates = credits().transactionLogList.map(({ a_addeddate }) => a_addeddate);
  expect(dates).toHaveLength(10);
  expect(dates).toEqual([...dates].sort().reverse());
  expect(credits().transactionCount).toBe(12);

  await store.dispatch(getUserCreditHistoryApi({ customerId: ID, brandShopId: 2 }));
  expect(credits().transactionLogList).toHaveLength(5);
});

test("loyalty cards stand by their titles, or in the order of the brands beside their progress", async () => {
  const { store, answer } = await signedIn();
  const cards = () => store.getState().UserLoyaltyReducer.loyaltyList;
  await store.dispatch(getUserLoyaltyApi(ID, 0));
  expect(cards().map(({ brandKey }) => brandKey)).toEqual(["bn", "dv", "gr", "nq"]);
  await store.dispatch(getUserLoyaltyProgressbarApi(ID, 0));
  expect(cards().map(({ brandKey }) => brandKey)).toEqual(["bn", "dv", "nq", "gr"]);

  answer("/user/loyalty", () => ({ success: true, results: [{ shop_id: "2", loyalty_point: 9 }] }));
  await store.dispatch(getUserLoyaltyApi(ID, 0));
  expect(cards()[0]).not.toHaveProperty("loyalty_point");
  expect(store.getState().UserLoyaltyReducer.threshold).toEqual([]);
});

test("a new e-mail address counts only once it is changed, and for its owner only", async () => {
  const { store, signIn } = await signedIn();
  const { dispatch, getState } = store;
  const details = () => getState().AccountDetailsReducer;
  const email = "new@mail.example";
  const check = { mobileNo: "9876543210", otp: "123456", email };

  await dispatch(getUpdateEmailMobileOTP(check));
  expect(details()).toMatchObject({ MaxOtpAllowed: 3, completedOTPAttempts: 2 });
  await dispatch(getMobileOTPVerify(check));
  await dispatch(getEmailUpdateOtp({ email }));
  await dispatch(getEmailOTPVerify(check));
  expect(details().updateEmail).toBeUndefined();
  await dispatch(getEmailupdateSuccesfully({ email }));
  expect(details().updateEmail).toBe(email);

  await dispatch(performLogout());
  expect(details().updateEmail).toBeUndefined();
  await signIn();
  expect(getState().ProfileReducer.userInfo.email).toBe(email);
});

test("a profile change is sent without what isn't known, and shows at once", async () => {
  const { store, sent, settled } = await signedIn();
  await store.dispatch(
    updateUserProfileApi({ customerId: ID, firstName: "Ila", lastName: "Rao", email: "" }),
  );
  await settled();
  const [{ body }] = sent as [(typeof sent)[0]];
  expect(body).toMatchObject({ firstName: "Ila", dateOfBirth: "" });
  expect(body).not.toHaveProperty("email");
  expect(body).not.toHaveProperty("profileVerified");
  expect(store.getState().ProfileReducer.userInfo.firstname).toBe("Ila");
});

test.each([
  [2, []],
  [32, ["32"]],
  [35, ["35"]],
])("looking at shop %d registers the shopper with %j", async (shopId, registered) => {
  const { store, sent } = await signedIn();
  await store.dispatch(getUserInfo({ customerId: ID, shopId }));
  const calls = sent.filter(({ path }) => path === "/user/brandMapping");
  expect(calls.map(({ headers }) => headers.get("shopid"))).toEqual(registered);
});

test("a review travels with its texts trimmed and one part for each picture", async () => {
  const { store } = await signedIn();
  const append = jest.spyOn(FormData.prototype, "append");
  const picture = (fileName: string) => ({ uri: `file:///${fileName}`, fileName });
  await store.dispatch(
    addProductReviewApi({
      customerId: ID,
      productId: 5,
      orderItemId: 1070012001,
      orderId: "not a number",
      star_rating: 4,
      title: " Fits well ",
      brandShopId: 2,
      reviewImage: [picture("one.jpg"), picture("two.jpg")],
    }),
  );
  const parts = append.mock.calls.map(([name, value]) => [name, value]);
  expect(parts).toContainEqual(["title", "Fits well"]);
  expect(parts).toContainEqual(["orderId", "0"]);
  expect(parts.filter(([name]) => name === "reviewImage")).toHaveLength(2);
  const { reviewId } = store.getState().UserReviewDetailReducer;
  await store.dispatch(getReviewListApi({ customerId: ID }));
  expect(store.getState().UserReviewReducer.userReviewList[0]).toMatchObject({
    reviewid: String(reviewId),
    reviewrating: 4,
  });
});
