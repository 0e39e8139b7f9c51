import { dispatch, injectStore } from "../../store/holder";
import { setMesssages } from "../../store/session/coreSlice";
import { createStore } from "../../store/store";
import { getMessage, getMessageFromCallBackUrl, parseErrfromList } from "./messages";

beforeAll(() => {
  injectStore(createStore());
  dispatch(
    setMesssages([
      { message_code: "OTP_EXP", message: "Please ask for a new code." },
      { message_code: "SILENT_CODE", message: "" },
    ]),
  );
});

test.each([
  ["OTP_EXP", "Please ask for a new code."],
  [["OTP_EXP", "OTHER"], "Please ask for a new code."],
  ['["OTP_EXP"]', "Please ask for a new code."],
  ['["INVALID_CAPTCHA"]', "INVALID CAPTCHA"],
  ["SILENT_CODE", "SILENT CODE"],
  ["Only [2] left", "Only [2] left"],
  [undefined, ""],
  [[], ""],
])("%j reads %j", (code, text) => {
  expect(parseErrfromList(code)).toBe(text);
});

test("some codes are to show nothing", () => {
  expect(getMessage("SILENT_CODE")).toBe("");
});

test("a payment failure is told by the body when the address repeats it, else by the address", () => {
  const body = { resultInfo: { resultMsg: "Declined" }, gatewayResultInfo: { resultMsg: "Limit" } };
  const explain = (query: string) =>
    getMessageFromCallBackUrl(`https://pay.test/back?${query}`, body);
  expect(explain("m=Limit&errorMessage=x")).toBe("Limit");
  expect(explain("errorMessage=Bank%20is%20down&id=1")).toBe("Bank is down");
  expect(explain("errorMessage=100%")).toBe("100%");
  expect(explain("id=1")).toBeUndefined();
});
