import { useBrandState } from "../../../store/accessors";
import { ShopProductDV, type ShopPropsDV } from "./ShopProductDV";
import { ShopProductGR, type ShopPropsGR } from "./ShopProductGR";

/** A component, under a name that says what it is, in the shop block of the brand. Most brands have none. */
export function CLShopProduct(props: ShopPropsDV & ShopPropsGR) {
  const { selectedApp } = useBrandState();
  if (selectedApp === "gr") return <ShopProductGR {...props} />;
  return (selectedApp === "dv" || selectedApp === "bn") && <ShopProductDV {...props} />;
}
