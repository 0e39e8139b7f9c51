/*
 * Walks once through the coupon block against a test back end: applies a coupon under the bill,
 * takes it off in the sheet, then types codes by hand. The steps share one store and cart, so each
 * builds on the one before and their order matters.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { startWithBackEnd } from "../../../../test/backEnd";
import { fillBag } from "../../../../test/purchase";
import { show } from "../../../../test/show";
import { UIStrings } from "../../../config/uiStrings";
import { readCart, usePurchase } from "../../payment/state/purchase";
import { CouponCode } from "./CouponCode";

// Only the focus hook is replaced, since the block is shown without a navigator around it.
jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useIsFocused: () => true,
}));

/**
 * usePurchase is a hook and has to be called inside a component.
 */
const Block = () => <CouponCode purchase={usePurchase(0)} analyticsPress={() => {}} />;

test("coupons under the bill, and in their sheet by code", async () => {
  const { store, signIn, settled } = await startWithBackEnd();
  await signIn();
  await fillBag({ quantity: 2 });
  await readCart(0);
  show(<Block />, { store });
  /** Presses the button in the sheet, if that is open, else the one on the page. */
  const press = async (name: string) => {
    // getAllByLabelText throws when nothing matches, so a missing button fails the test.
    for (const last of screen.getAllByLabelText(name).slice(-1)) fireEvent.press(last);
    await act(settled);
  };
  await act(settled);

  expect(screen.getByText("Get ₹321 off")).toBeTruthy();
  await press("Apply BNSAVE10");
  expect(screen.getByText("Applied ₹321 Off")).toBeTruthy();

  fireEvent.press(screen.getByText(UIStrings.MORE_COUPONS));
  // Without the coupon the payable amount rises, which gives a negative drop and so the note about
  // an increase.
  await press(`${UIStrings.REMOVE} BNSAVE10`);
  expect(screen.getByText(UIStrings.CART_VALUE_INCREASE)).toBeTruthy();

  // The code that was taken off is at hand to be applied again.
  const field = screen.getByPlaceholderText(UIStrings.ENTER_CODE_PROMOTIONS);
  expect(field.props.value).toBe("BNSAVE10");
  const enter = async (code: string) => {
    fireEvent.changeText(field, code);
    fireEvent(field, "submitEditing");
    await act(settled);
  };
  // One character is below the minimum of two; the next code is long enough but begins with no
  // brand's abbreviation.
  await enter("b");
  expect(screen.getByText(UIStrings.TOAST_PROMOTIONS)).toBeTruthy();
  await enter("save10");
  expect(screen.getByText(/BN\/TLM\/ZNR\/DV\/NQ\/KLV\/QL\/GR/)).toBeTruthy();
  // Typed in small letters, the code must still be matched to its brand.
  await enter("bnsave10");
  expect(screen.getByText("Coupon applied! ₹321 Off on your purchase")).toBeTruthy();
});
