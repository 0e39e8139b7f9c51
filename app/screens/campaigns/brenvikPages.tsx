import { AemConstants as T } from "../../cms/aemConstants";
import * as w from "../../cms/namedWidgets/campaign";
import { type Builder, type PageTable, railOf, railsOf } from "../../cms/pageProvider";
import { themeColors as c } from "../../theme/palette";
import { flashDealBanner, playfulDesigns, uspBanner } from "./everyBrand";

/** Other brands draw none of these types. */
const onlyBN = (table: PageTable): PageTable =>
  Object.fromEntries(
    Object.entries(table).map(([type, build]): [string, Builder] => [
      type,
      (page) => page.selectedApp === "bn" && build(page),
    ]),
  );

/** Each page draws one kind of rail. */
const railOfKind =
  (selection: string, build: Builder): Builder =>
  (page) =>
    page.component.componentSelection === selection && build(page);

const festivalCollection: Builder = ({ component }) => <w.FestivalCollection data={component} />;
const childCollection: Builder = ({ component }) => <w.ChildCollection data={component} />;
const pictureCollection: Builder = ({ component }) => <w.PictureCollection data={component} />;

export const CampaignFestivalProvider = onlyBN({
  [T.AEM_TOP_BOTTOM_IMAGE]: festivalCollection,
  [T.AEM_CHILD_CONTAINER]: childCollection,
  [T.AEM_SIGNUP_BANNER]: ({ component }) => <w.PerfectFitCampaignFestival data={component} />,
  [T.AEM_COLLECTION_BANNER]: pictureCollection,
  [T.AEM_RECOMMENDATION]: railOfKind(T.PRODUCT_LIST, ({ component }) => (
    <w.ProductCollection data={component} />
  )),
});

export const CampaignKidsProvider: PageTable = {
  [T.AEM_PLAYFUL_DESIGNS]: playfulDesigns,
  ...onlyBN({
    [T.AEM_TOP_BOTTOM_IMAGE]: ({ component }) => <w.KidsPartyCollection data={component} />,
    [T.AEM_COLLECTION_BANNER]: pictureCollection,
    [T.AEM_CHILD_CONTAINER]: childCollection,
    [T.AEM_USP_BANNER]: uspBanner,
    [T.AEM_FLASHDEAL_BANNER]: flashDealBanner,
    [T.AEM_COLUMN_CONTROLLER]: ({ component }) => <w.ShopKidsCollection data={component} />,
    [T.AEM_RECOMMENDATION]: railOfKind(T.RECOMMENDED_YOU, (page) => (
      <w.ShopkidsCampaigncCollection carouselData={page.component} productData={railOf(page)} />
    )),
  }),
};

export const TribeCollectionProvider = onlyBN({
  [T.AEM_TOP_BOTTOM_IMAGE]: festivalCollection,
  [T.AEM_CHILD_CONTAINER]: ({ component }) => <w.TribeChildCollection data={component} />,
  [T.AEM_PLAYFUL_DESIGNS]: playfulDesigns,
  [T.AEM_COLLECTION_BANNER]: ({ component }) => (
    <w.PictureCollection
      data={component}
      bgcolor={c.bn_night_blue}
      textcolor={c.white}
      underlinecolor={c.bn_yellow}
    />
  ),
  [T.AEM_USP_BANNER]: uspBanner,
  [T.AEM_FLASHDEAL_BANNER]: flashDealBanner,
  [T.AEM_RECOMMENDATION]: railOfKind(T.NEW_ARRIVAL, (page) => (
    <w.ShopTheCollection
      carouselData={page.component}
      productData={railOf(page)}
      productsRawData={railsOf(page)}
    />
  )),
});
