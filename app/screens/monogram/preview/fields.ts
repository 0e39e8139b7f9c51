import type { ParamsOf } from "../../../navigation/params";
import type { ROUTE_NAMES } from "../../../navigation/routes";
import { isSameId } from "../../../utils/ids";
import type { CartItem } from "../../bag/state/cartRecords";
import { isMonogram } from "../../bag/state/cartRecords";
import { getFontAndPlacementDetails, getFontPattern } from "../state/monogramFonts";

export type PreviewParams = ParamsOf<typeof ROUTE_NAMES.PREVIEW_SCREEN_UI>;
export type MonogramFields = ReturnType<typeof monogramRequestFields>;

const placementName = ({ pdpData }: PreviewParams, placement?: number | string) =>
  getFontAndPlacementDetails({ parentCategoryName: pdpData.ParentCategoryName, placement })
    .placementName;

/** A design as the bag and the wishlist take it. A font without a name goes as its number. */
export function monogramRequestFields(design: PreviewParams, monogramImgUrl: string) {
  const { txtString, monogramStyle, pattern, color, placement } = design;
  return {
    monogramInitials: txtString,
    monogramStyle,
    monogramFont: getFontAndPlacementDetails({ pattern }).fontPattern ?? String(pattern),
    monogramColor: color,
    monogramPlacement: placementName(design, placement) ?? "",
    monogramImgUrl,
  };
}

const shows = (row: CartItem, design: PreviewParams) =>
  row.monogram_initials === design.txtString &&
  getFontPattern(row.monogram_font) === design.pattern &&
  row.monogram_color?.toLowerCase() === design.color &&
  placementName(design, row.monogram_placement) === placementName(design, design.placement);

/** The monogram row of the product in that size, and whether it has this design already or is to get it. */
export function rowFor(
  rows: readonly CartItem[] | null | undefined,
  design: PreviewParams,
  size?: string,
) {
  const own = (rows ?? []).filter(
    (row) =>
      isMonogram(row) &&
      isSameId(row.id_product, design.pdpData.ProductID) &&
      String(row.size) === size,
  );
  const same = own.find((row) => shows(row, design));
  const edited = own.find(({ id_cart_product }) => isSameId(id_cart_product, design.editedRow));
  return { row: same ?? edited ?? own[0], hasDesign: !!same };
}
