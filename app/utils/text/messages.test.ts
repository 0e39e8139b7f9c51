/*
 * Checks how codes from back ends become texts, against a store that holds one message with words
 * and one that is empty.
 */
import { dispatch, injectStore } from "../../store/holder";
import { setMesssages } from "../../store/session/coreSlice";
import { createStore } from "../../store/store";
import { getMessage, parseErrfromList } from "./messages";

beforeAll(() => {
  // The lookup reads the injected store, so it has to be in place before the messages are
  // dispatched.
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
  // parseErrfromList gives "SILENT CODE" for the same entry, as it treats an empty message as
  // none.
  expect(getMessage("SILENT_CODE")).toBe("");
});
