import { BrandList } from "../../app/screens/account/state/brandLists";
import type { Piece } from "./order";

/** What has to be spent for a point. */
export const RUPEES_PER_POINT = 50;

/** The points for something that costs so much, in brands that give any. */
export const pointsFor = (shopId: number, rupees: number) =>
  BrandList.find(({ shop_id }) => shop_id === shopId)?.loyalityPoints
    ? Math.floor(rupees / RUPEES_PER_POINT)
    : 0;

/** Only coupons lower them: how the rest is paid isn't known yet when the bag promises them. */
export const pointsOf = ({ shopId, price, shares }: Piece) =>
  pointsFor(shopId, (price - shares.coupons) / 100);
