import { UIStrings } from "../../config/uiStrings";
import { type DeliveryMode, isExpress, isFast } from "./product";

const {
  SAME_DAY,
  SAME_DAY_DELIVERY,
  SAME_DAY_AVAILABLE,
  NEXT_DAY,
  NEXT_DAY_DELIVERY,
  NEXT_DAY_AVAILABLE,
  TWO_DAY,
  TWO_DAY_DELIVERY,
  TWO_DAY_AVAILABLE,
} = UIStrings;

/** What a fast way of delivery promises, in as many words as there is room for; an empty text for the usual way. */
export function getExpressDeliveryPilotText(
  mode: DeliveryMode = {},
  isShort = false,
  isTooShort = false,
) {
  if (mode.deliveryTypeTag) return mode.deliveryTypeTag;
  if (!isFast(mode)) return "";
  const pick = (shortest: string, short: string, whole: string) =>
    isTooShort ? shortest : isShort ? short : whole;
  if (!isExpress(mode)) return pick(TWO_DAY, TWO_DAY_DELIVERY, TWO_DAY_AVAILABLE);
  return Number(mode.estimated_delivery)
    ? pick(NEXT_DAY, NEXT_DAY_DELIVERY, NEXT_DAY_AVAILABLE)
    : pick(SAME_DAY, SAME_DAY_DELIVERY, SAME_DAY_AVAILABLE);
}
