/*
 * Maps the CMS component types that the Air page knows to the widgets that draw them. An entry is
 * called with the component and passes it on under the prop name that its widget expects.
 */
import { AemConstants as T } from "../../cms/aemConstants";
import { GRAirHeroBanner, SubBannerGR } from "../../cms/namedWidgets/campaign";
import { AemTitleGRIW } from "../../cms/namedWidgets/category";
import { ProductListCarousel } from "../../cms/namedWidgets/home";
import { ButtonGRIW } from "../../cms/namedWidgets/sale";
import { type PageTable, railOf } from "../../cms/pageProvider";
import { widget } from "../../cms/widget";

const MediaAndText = widget(() => import("./GRAirMediaAndDescription"), "GRAirMediaAndDescription");

/** What the Air page shows for each type of component. */
export const GRIW_AIR_Provider: PageTable<{ isGRIW: boolean }> = {
  // The first entry of data is drawn; with no data or an empty list the component itself is used.
  [T.AEM_HERO_BANNER]: ({ component }) => (
    <GRAirHeroBanner data={component.data?.[0] ?? component} />
  ),
  [T.AEM_TOP_BOTTOM_IMAGE]: ({ component }) => <GRAirHeroBanner data={component} />,
  [T.BUTTON]: ({ component }) => <ButtonGRIW componentData={component} />,
  [T.AEM_TITLE_TEXT]: ({ component }) => <AemTitleGRIW componentData={component} />,
  [T.AEM_LEFT_RIGHT_IMAGE]: ({ component }) => <MediaAndText data={component} />,
  [T.AEM_SUBBANNER]: ({ component }) => <SubBannerGR data={component} />,
  // Takes the whole page, because railOf needs it. Any other selection draws nothing.
  [T.AEM_RECOMMENDATION]: (page) =>
    page.component.componentSelection === T.RECOMMENDED_YOU ? (
      <ProductListCarousel
        carouselData={page.component}
        productData={railOf(page)}
        isGRIW={page.isGRIW}
      />
    ) : null,
};
