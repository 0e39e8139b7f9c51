/*
 * Checks that `appleSingIn` keeps the identity from a first sign-in and finds it again for the
 * same account. The answers are queued one by one and share one storage, so the steps of the first
 * test depend on their order.
 */
import { requestAppleAccount } from "../../../platform/appleAccount";
import { StorageHelper } from "../../../utils/storage/storage";
import { appleSingIn } from "./appleAccount";

const part = (claims: object) => Buffer.from(JSON.stringify(claims)).toString("base64url");
/**
 * Just the middle part is real, since the claims are read from there. Without an address
 * `JSON.stringify` leaves `email` out.
 */
const tokenFor = (sub: string, email?: string) => `head.${part({ sub, email })}.signature`;
const answer = jest.mocked(requestAppleAccount);

test("Apple tells who it is once; later sign-ins know it still, and only for the same account", async () => {
  const fullName = { givenName: "Zoë", familyName: "Kapoor" };
  answer.mockResolvedValueOnce({ user: "a-1", email: "zoe@mail.example", fullName });
  const zoe = { id: "a-1", email: "zoe@mail.example", firstName: "Zoë", lastName: "Kapoor" };
  expect(await appleSingIn()).toMatchObject(zoe);

  const identityToken = tokenFor("a-1");
  // This answer has neither name nor address, so both must come from storage.
  answer.mockResolvedValueOnce({ user: "a-1", identityToken });
  expect(await appleSingIn()).toEqual({ ...zoe, identityToken });
  expect(await StorageHelper.readItem("appleLoginData")).not.toContain("signature");

  // Another account must not inherit Zoë's name, and the "ö" shows that the claims are decoded as
  // UTF-8.
  answer.mockResolvedValueOnce({ user: "a-2", identityToken: tokenFor("a-2", "ö@mail.example") });
  expect(await appleSingIn()).toMatchObject({ id: "a-2", email: "ö@mail.example", firstName: "" });
});

test("whoever doesn't finish is nobody", async () => {
  answer.mockRejectedValueOnce(new Error("cancelled"));
  expect(await appleSingIn()).toBeUndefined();
});
