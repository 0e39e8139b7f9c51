/*
 * Pins down what masked covers, what it leaves readable and that its result survives JSON. The
 * inputs are shaped like requests, answers and errors.
 */
import { masked } from "./mask";

test("covers secrets of every spelling, however deep they lie", () => {
  const call = {
    headers: { secureKey: "k", Authorization: "Bearer t", devicetoken: "t.1", HASH: "h" },
    params: { session_id: "s", page: 2 },
    data: {
      customerOTP: "1234",
      authenticationCode: "c",
      card: [{ card_number: "4111", name_on: "A" }],
      gcpin: "9",
    },
    response: { data: { results: { accessToken: "t", cartId: 7 } } },
  };
  // The field's name decides, not its value: page, name_on and cartId stay readable beside covered
  // neighbours.
  expect(masked(call)).toEqual({
    headers: {
      secureKey: "******",
      Authorization: "******",
      devicetoken: "******",
      HASH: "******",
    },
    params: { session_id: "******", page: 2 },
    data: {
      customerOTP: "******",
      authenticationCode: "******",
      card: [{ card_number: "******", name_on: "A" }],
      gcpin: "******",
    },
    response: { data: { results: { accessToken: "******", cartId: 7 } } },
  });
  // Masking works on a copy. If it wrote into the call, logging a request would destroy the key it
  // is sent with.
  expect(call.headers.secureKey).toBe("k");
});

test("covers secrets within JSON texts and addresses", () => {
  const payload = JSON.stringify({ payload: { cardNumber: "4111", action: "cardTxn" } });
  // The text is parsed, masked and written again, so it remains a JSON text.
  expect(masked(payload)).toBe('{"payload":{"cardNumber":"******","action":"cardTxn"}}');
  expect(masked("GET https://a.b/order?deviceToken=t.1&page=2#top")).toBe(
    "GET https://a.b/order?deviceToken=******&page=2#top",
  );
});

test("makes anything fit for JSON", () => {
  const request: Record<string, unknown> = { otp: "1", done: () => {} };
  // Without the check for objects already on the path, this loop would recurse until the stack
  // overflows.
  request.self = request;
  const failure = Object.assign(new Error("Failed"), { request });
  // The function done is copied as undefined, which JSON.stringify drops, and the Map shrinks to
  // its class name.
  expect(JSON.parse(JSON.stringify(masked([failure, new Map()])))).toEqual([
    expect.objectContaining({
      message: "Failed",
      request: { otp: "******", self: "[Circular]" },
    }),
    "[Map]",
  ]);
});
