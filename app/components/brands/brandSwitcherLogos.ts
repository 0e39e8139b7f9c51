import type { BrandKey } from "../../config/brandKeys";
import { brandLogos } from "../../theme/brands";
import { W } from "../../theme/metrics";

const SWITCHABLE = ["bn", "tlm", "dv", "nq", "klv", "ql", "gr"] as const satisfies BrandKey[];

/** The brands that a shopper can switch to. */
export const BrandSwitcherLogos = SWITCHABLE.map((id) => ({ id, svg: brandLogos[id] }));

/** The side of a tile in the grids of logos. */
export const logoTile = () => Math.min(W / 3, 100);
