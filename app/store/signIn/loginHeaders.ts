import { BrandConstants } from "../../config/brandConstants";

/** Signing in happens at the marketplace, for nobody yet, whatever brand is selected. */
export const LoginRequestHeader = {
  shopid: BrandConstants.BRAND_ID_ULMORA,
  pagetype: "profile",
  customerId: 0,
} as const;
