/*
 * Searches for each garment, cloth and colour that the style-up tree offers, for four brands, and
 * expects products every time.
 */
import { search } from "../engine/search";
import { styleUpTree } from "./styleUp";

test.each(["tlm", "dv", "nq", "gr"] as const)(
  "every choice of %s's style-up finds products",
  (brand) => {
    const searches = styleUpTree(brand).flatMap((garment) =>
      garment.ichildItems.flatMap((cloth) =>
        cloth.childItems.map((colour) => `${garment.value} ${cloth.value} ${colour.value}`),
      ),
    );
    // Without this, an empty tree would pass the next check, having nothing to fail.
    expect(searches.length).toBeGreaterThan(10);
    expect(searches.filter((searchWord) => search({ brand, searchWord }).total === 0)).toEqual([]);
  },
);
