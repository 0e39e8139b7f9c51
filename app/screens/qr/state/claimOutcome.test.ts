/*
 * Checks the way from a server's answer to what the shopper sees. The table passes answers through
 * outcomeOf and on to tilesFor, so a change in either shows up here. The second test sends claims
 * through the store to the test back end, and its steps build on each other, so their order
 * matters.
 */
import { startWithBackEnd } from "../../../../test/backEnd";
import { UIStrings } from "../../../config/uiStrings";
import { claimLoyaltyPoints } from "../../account/state/loyaltyCalls";
import { tilesFor } from "../tiles";
import { outcomeOf } from "./claimOutcome";

/**
 * Expected for an empty answer and for none at all: without a message from the server the general
 * text steps in.
 */
const FAILED = { message: UIStrings.SOMETHING_WRONG };

// biome-ignore format: a table
test.each([
  [{ success: true, results: { claim_points: "50" } }, "View Loyalty Points", { points: 50 }],
  [{ success: false, msg: ["NO_MORE"], results: { max_claim_points: 1 } }, "View Loyalty Points", { message: "NO MORE", symbol: "!" }],
  [{ success: false, msg: ["LOYALTY_FRAUD_CUSTOMER"] }, "Similar Items", undefined],
  [{ success: false, msg: ["NO_TAG"] }, "View Loyalty Points", { message: "NO TAG" }],
  [{}, "Claim Loyalty Points", FAILED],
  [null, "Claim Loyalty Points", FAILED],
])("the answer %j makes the third tile %s", (answer, tile, shown) => {
  // The same defaults as in useClaim: a flag that is left out counts as false.
  const { isAttempted = false, isFraud = false, notice } = outcomeOf(answer);
  // Index 2 is the place of the points tile. For a suspect the list has two detail tiles, which
  // puts Similar Items there.
  expect(tilesFor({ isUnknown: false, isAttempted, isFraud })[2]?.name).toBe(tile);
  expect(notice).toEqual(shown);
});

test("the back end gives points once for a tag, for three tags a day, and none to a suspect", async () => {
  const app = await startWithBackEnd();
  const claim = async (productEan: string) => {
    const tag = {
      customerId: 0,
      productEan,
      code: "",
      productId: "",
      styleCode: "",
      productDescription: "",
    };
    const answer = await app.store.dispatch(claimLoyaltyPoints(tag));
    // Success alone isn't enough: an answer that carries a message counts as a refusal, and the
    // message is returned.
    return answer?.success && !answer.msg?.[0] ? "points" : answer?.msg?.[0];
  };
  expect(await claim("8900001010012")).not.toBe("points");
  await app.signIn();
  expect(await claim("1")).toBe("UNKNOWN_TAG");
  expect(await claim("8900001010012")).toBe("points");
  expect(await claim("8900001010012")).toBe("TAG_ALREADY_CLAIMED");
  // With the first tag this makes three credited claims, so the fourth tag below is refused for
  // the number of scans.
  expect(await claim("8900001010022")).toBe("points");
  expect(await claim("8900001010032")).toBe("points");
  expect(await claim("8900001010042")).toBe("TOO_MANY_SCANS");
  // The next customer tries a tag that has been claimed already, yet the answer names the
  // suspicion and not the tag.
  await app.signIn("9700000007");
  expect(await claim("8900001010012")).toBe("LOYALTY_FRAUD_CUSTOMER");
});
