/*
 * Takes two orders from the product's page to the paid receipt, with the failures that can come
 * between. The first meets a refused card and a bank that declines, the second loses the
 * confirmation after paying. Both sign up a new customer on the way, so neither relies on an
 * earlier order.
 */
import { expect, test } from "./journey";
import { addAddress, address, button, signUp } from "./shopper";

test.slow(); // each goes through sign-up, address and payment

const SHIRT = "/p/avenue-checked-casual-shirt-101003.html";

test("a bag with coupon and voucher is paid by card, once, after the bank declined", async ({
  page,
}) => {
  await page.goto(address("bn", SHIRT));
  await page.getByRole("radio", { name: "40" }).click();
  await button(page, "ADD TO BAG").click();
  await page.getByText("VIEW BAG").click();
  await page.getByLabel("Qty: 1").click();
  await page.getByText("2", { exact: true }).last().click();
  await button(page, "LOG IN TO APPLY COUPONS").click();
  await signUp(page);
  await button(page, "Apply BNSAVE10").click();
  // Two shirts at 1,609 make 3,218, and a tenth of that is 321.8, shown as 321.
  await expect(page.getByText("Applied ₹321 Off")).toBeVisible();
  await button(page, "CHECKOUT (2)").click();
  await addAddress(page);

  const summary = button(page, /^Show order summary/);
  await summary.click();
  await expect(summary).toHaveAttribute("aria-expanded", "true");
  // Opening the redemption options has to fold the summary up again.
  await button(page, "REDEMPTION OPTIONS").click();
  await expect(summary).toHaveAttribute("aria-expanded", "false");

  await page.getByText("+ Add Voucher").click();
  await page.getByPlaceholder("Enter 16-digit gift").fill("6000100020003000");
  await page.getByPlaceholder("Enter 6-digit PIN").fill("123456");
  await button(page, "Apply").click();
  // 3,218 less 321 is 2,897, so the voucher accounts for the other 500.
  await expect(page.getByTestId("payable")).toHaveText("₹ 2,397");

  // Fills in the whole form each time, because an attempt empties at least the CVV.
  const payByCard = async (number: string) => {
    await page.getByPlaceholder("Enter 16-digit card").fill(number);
    await page.getByPlaceholder("MM/YY").fill("1239");
    await page.getByPlaceholder("CVV").fill("123");
    await button(page, "PROCEED TO PAY").click();
  };
  await button(page, "Credit & debit cards").click();
  // This card is turned down before the bank's page appears.
  await payByCard("4000056655665556");
  await expect(page.getByText(/^International cards/)).toBeVisible();
  await payByCard("4242424242424242");
  await expect(page.getByPlaceholder("CVV")).toHaveValue("");
  await button(page, "Decline").click();
  await expect(page.getByText("Your bank has declined the payment.")).toBeVisible();

  await button(page, "Credit & debit cards").click();
  await payByCard("4242424242424242");
  await button(page, "Pay").click();
  await expect(page.getByTestId("paid")).toHaveText("₹ 2,397");
  await expect(page.getByText(/^21, Temple Street/)).toBeVisible();
  await expect(button(page, "PROCEED TO PAY")).toHaveCount(0);
});

test("a guest buys now, without size or address, and a reload loses no paid order", async ({
  page,
}) => {
  await page.goto(address("bn", SHIRT));
  await button(page, "BUY NOW").click();
  // The product's page offers the same size, so the last match is taken.
  await page.getByRole("radio", { name: "40" }).last().click();
  await button(page, "BUY NOW").click();
  await signUp(page);
  await addAddress(page);

  // The bank takes the payment, but its confirmation can't get through. The button must then stay
  // disabled, or the customer could pay twice.
  await page.route("**/payment/orderConfirm", (route) => route.abort());
  await button(page, "UPI").click();
  await page.getByPlaceholder("Enter your UPI ID").fill("nisha@ybl");
  await button(page, "PLACE ORDER").click();
  await button(page, "Pay").click();
  await expect(page.getByText("Your payment has arrived")).toBeVisible();
  await expect(button(page, "PROCEED TO PAY")).toBeDisabled();

  // The block has to go before the reload, so that the confirmation can succeed this time.
  await page.unrouteAll();
  await page.reload();
  await expect(page.getByTestId("paid")).toHaveText("₹ 1,609");
});
