/*
 * Maps the component types of a sale page to widgets. Most builders are wrapped so that they
 * answer for one brand and give false for the others, which draws nothing. Recommendations and the
 * promo banner are not wrapped and serve each brand that opens the page.
 */
import type { ReactNode } from "react";
import { AemConstants as T } from "../../cms/aemConstants";
import { CLShopProduct } from "../../cms/namedWidgets/category";
import { DiscountBanner } from "../../cms/namedWidgets/home";
import * as w from "../../cms/namedWidgets/sale";
import { type Builder, type PageTable, railOf } from "../../cms/pageProvider";
import type { AemComponent } from "../../utils/cms";

/**
 * Makes a builder out of a function of the component alone. The brand is checked first, so for
 * another brand the function isn't called and no element is made.
 */
const onlyDV =
  (build: (component: AemComponent) => ReactNode): Builder =>
  ({ component, selectedApp }) =>
    selectedApp === "dv" && build(component);

/** What a brand's sale page shows for each type of component. Most are Dravemont's alone. */
export const SaleLandingProvider: PageTable = {
  [T.AEM_HERO_BANNER]: onlyDV((it) => <w.HeroBannerForSLP carouselData={it} />),
  [T.AEM_SHOP_BY_CATEGORY]: onlyDV((it) => <w.TextOnImageCarousel carouselData={it} />),
  [T.AEM_FLASHDEAL_BANNER]: onlyDV((it) => <w.FlashDealBannerDV carouselData={it} />),
  [T.AEM_SHOP_BY_OCASSION]: onlyDV((it) => <w.ExploreDeals exploreDeals={it} />),
  [T.AEM_BEST_OF_SALE]: onlyDV((it) => <w.BestOFSale bestOfSale={it} />),
  [T.AEM_STYLE_UP]: onlyDV((it) => <CLShopProduct kind="sizes" data={it} />),
  // Needs the whole page and not just the component, since the rail is found from it.
  [T.AEM_RECOMMENDATION]: (page) => (
    <w.RecommendationDV carouselData={page.component} productData={railOf(page)} />
  ),
  [T.AEM_PROMO_BANNER]: ({ component, selectedApp }) => (
    <DiscountBanner data={component} selectedApp={selectedApp} />
  ),
};
