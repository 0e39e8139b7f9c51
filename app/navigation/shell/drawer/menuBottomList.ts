import type { IconName } from "../../../assets/icons/registry";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../routes";

/** Help and policies, alike in every brand. */
export const menuBottomList = [
  { name: UIStrings.FAQS, image: "IC_FAQ", route: ROUTE_NAMES.FAQ },
  { name: UIStrings.FIND_A_STORE, image: "IC_STORE", route: ROUTE_NAMES.NEAREST_STORE },
  { name: UIStrings.CONTACT_US, image: "IC_CONTACT_US", route: ROUTE_NAMES.CONTACT_US },
  { name: UIStrings.ABOUT_US, image: "IC_ABOUT_US", route: ROUTE_NAMES.ABOUT_US },
  { name: UIStrings.POLICIES, image: "IC_POLICIES", route: ROUTE_NAMES.PRIVACY_POLICY },
  {
    name: UIStrings.TERMS_AND_CONDITIONS,
    image: "IC_TERMS_AND_CONDITIONS",
    route: ROUTE_NAMES.TERMS_AND_CONDITION,
  },
  {
    name: UIStrings.RETURN_CANCEL_POLICY,
    image: "IC_RETURN_CANCEL_POLICY",
    route: ROUTE_NAMES.RETURN_CANCEL_POLICY,
  },
  {
    name: UIStrings.SHIPPING_POLICY,
    image: "IC_SHIPPING_POLICY",
    route: ROUTE_NAMES.SHIPPING_POLICY,
  },
] as const satisfies { name: string; image: IconName; route: string }[];
