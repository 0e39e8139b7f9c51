/** The app keeps two copies of the bag. */
type Copy = "cartData" | "mainCartData";

const latest: Record<Copy, number> = { cartData: 0, mainCartData: 0 };
let requests = 0;
let changes = 0;

/**
 * Begins a request for the bag. What it returns says whether the answer still counts for a copy: it doesn't once a
 * later request was sent for that copy, nor when the bag was changed meanwhile.
 */
export function takeTurn(copies: readonly Copy[]) {
  const turn = ++requests;
  for (const copy of copies) latest[copy] = turn;
  return (copy: Copy) => changes === 0 && latest[copy] === turn;
}

/** Runs a change of the bag. A request for the bag has to follow it. */
export async function duringChange<Answer>(change: () => Promise<Answer>) {
  changes++;
  try {
    return await change();
  } finally {
    changes--;
    takeTurn(["cartData", "mainCartData"]);
  }
}
