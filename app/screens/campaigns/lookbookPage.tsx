import { AemConstants as T } from "../../cms/aemConstants";
import * as w from "../../cms/namedWidgets/campaign";
import type { Builder, PageTable } from "../../cms/pageProvider";

/** For components that stay hidden unless `showSection` says otherwise. */
const whenShown =
  (build: Builder): Builder =>
  (page) =>
    page.component.showSection === T.SHOW && build(page);

const topBottomImage: Builder = ({ component, selectedApp }) => {
  if (selectedApp !== "gr") return <w.WeddingBannerDV data={component} />;
  if (component.style === T.BOTTOM) return <w.FlexBottomBannerGR data={component} />;
  return component.style === T.TOP && <w.FlexBannerGR data={component} />;
};

const shopTheLook: Builder = ({ component, selectedApp }) =>
  selectedApp === "dv" ? (
    <w.ShopTheLookDV data={component} />
  ) : (
    <w.ShopTheLookGR data={component} />
  );

const recommendation: Builder = ({ component, selectedApp }) =>
  selectedApp === "dv" ? (
    <w.RecomendedProductsDV data={component} />
  ) : (
    <w.RecomendedProductsGR data={component} />
  );

/** The first entry's style is that of all. */
const childContainer: Builder = ({ component, selectedApp }) => {
  const style = component.data?.[0]?.style;
  if (style === T.TOP) return <w.DiscoverMoreGR data={component} />;
  return selectedApp === "gr" && style === T.OVERLAY && <w.SeeMoreStylingGR data={component} />;
};

export const LookBookCampaignProvider: PageTable = {
  [T.AEM_RECOMMENDATION]: recommendation,
  [T.AEM_BLOGS]: ({ component }) => <w.Blogs data={component} />,
  [T.AEM_TOP_BOTTOM_IMAGE]: whenShown(topBottomImage),
  [T.AEM_SHOP_THE_LOOK]: whenShown(shopTheLook),
  [T.AEM_SUBBANNER]: ({ component }) => <w.SubBannerDV data={component} />,
  [T.AEM_CHILD_CONTAINER]: childContainer,
  [T.AEM_USP_BANNER]: ({ component }) => <w.UspBannerGR data={component} />,
};
