/*
 * Renders the shoppable parts of a lookbook: pictures with products below them, tiles that open a
 * look, and products recommended by the engine. Shelf loads one collection per picture and serves
 * both the sub banner and the list of looks. The looks come from looksOf, which flattens the
 * groups and pairs each look with its navigation step. Recommendations run through useRecommended,
 * whose answer is either a list with hits or undefined, so its two users simply render nothing in
 * the second case.
 */
import { View } from "react-native";
import type { InferOutput } from "valibot";
import { ADOBE_STRING_CONSTANTS } from "../../../analytics/pages/vocabulary";
import { API_CONSTANTS } from "../../../api/constants";
import { recommendationDataEngineApi } from "../../../api/engine";
import { ProductHeart } from "../../../components/product/ProductHeart";
import { ProductItemRenderColor } from "../../../components/product/ProductItemRenderColor";
import { ProductTile } from "../../../components/product/ProductTile";
import { openProduct, reportProductClick } from "../../../components/product/productPress";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { runRequest } from "../../../store/requests/request";
import { useOwnRequest } from "../../../store/requests/useOwnRequest";
import { W } from "../../../theme/metrics";
import type { ProductHit } from "../../../utils/catalogue/product";
import {
  createWidgetObject,
  getRecommendationData,
  railsReader,
} from "../../../utils/catalogue/recommendations";
import type { AemComponent, AemItem, LookEntry } from "../../../utils/cms";
import type { Step } from "../../press";
import { usable } from "../../sections";
import { StoryBlock } from "../kinds/StoryBlock";
import { TileSection } from "../kinds/TileSection";
import { BannerText } from "../parts/BannerText";
import { useShelf, WITH_COLOURS } from "../parts/useCollection";
import { ProductRail } from "../rails/ProductRail";
import { ProductStrip, someProductClicked } from "../rails/ProductStrip";
import { oneList } from "../rails/useRailTabs";
import * as styles from "./lookbookStyles";

type Props = { data: AemComponent };

const { LOOKBOOK } = ADOBE_STRING_CONSTANTS;
/**
 * Shared by all shelves. It asks for ten products although Shelf draws only the first four.
 */
const QUERY = { limit: 10, fields: { ...WITH_COLOURS, categoryName: API_CONSTANTS.COLLECTIONS } };

type ShelfProps = {
  of: AemItem | AemComponent;
  /**
   * Passed apart from the content, as SubBannerDV replaces some of that; it decides which
   * collection is loaded.
   */
  id?: string | number;
  s: ReturnType<typeof styles.shopTheLook>;
  /**
   * Replaces what the button does. SubBannerDV leaves it out, while ShopTheLookDV uses it to open
   * the look.
   */
  onCta?: () => Step[];
};

/** A picture with the first four products of its collection. */
function Shelf({ of, id, s, onCta }: ShelfProps) {
  const hits = useShelf(API_CONSTANTS.PRODUCTS_LOOKBOOK_COLLECTION, id, QUERY);
  return (
    <StoryBlock
      of={of}
      s={s}
      media={{ video: undefined }}
      underText={
        <ProductStrip
          hits={hits.slice(0, 4)}
          style={s.nestedList}
          pictureStyle={s.itemsImages}
          fit="contain"
          report={someProductClicked(LOOKBOOK)}
        />
      }
      onCta={onCta}
    />
  );
}

export const SubBannerDV = ({ data }: Props) => (
  <Shelf
    of={{ ...data, appImage: usable(data.image) }}
    id={data.collectionId}
    s={styles.subBanner()}
  />
);

/** The looks of all groups, each with the step that opens it among those of its group. */
function looksOf({ data }: AemComponent) {
  // The nested data has no precise type, hence the cast. Absent data, items or child items all end
  // as empty lists, so a half-filled component yields no looks instead of an error.
  const { items: groups = [] } = (data ?? {}) as { items?: { ichildItems?: LookEntry[] }[] };
  // Flattens the groups but remembers which one a look came from. With groups of two and three
  // looks the result has five entries, and the fourth opens with the three looks of the second
  // group as its items.
  return groups.flatMap(({ ichildItems: items = [] }) =>
    items.map((look) => ({
      look,
      // Wrapped in a function so that navigation happens on a press and not while the list is
      // being built.
      show: () =>
        NavigationService.navigate(navigationRef, ROUTE_NAMES.LOOK_BOOK_SCREEN, {
          id: look.collectionId,
          uniqueID: look.uniqueId,
          items,
        }),
    })),
  );
}

/**
 * Each look mounts its own Shelf and so calls useShelf for its own collection. The index is the
 * key, which suits a list that keeps its order; the entries are spread into an array to gain map.
 */
export const ShopTheLookDV = ({ data }: Props) =>
  [...looksOf(data).entries()].map(([index, { look, show }]) => (
    <Shelf
      key={index}
      of={look}
      id={look.collectionId}
      s={styles.shopTheLook()}
      onCta={() => [show]}
    />
  ));

export function ShopTheLookGR({ data }: Props) {
  // The tiles are made from this list in the same order, which is why the index of a pressed tile
  // finds the matching step. Sorting or filtering only one of the two would open the wrong look.
  // An index without an entry does nothing.
  const looks = looksOf(data);
  return (
    <TileSection
      of={data}
      s={styles.shopTheLookGR()}
      items={looks.map(({ look }) => look)}
      layout="stack"
      onTile={(_, index) => [() => looks[index]?.show()]}
    />
  );
}

/** What the engine recommends, within a collection or among all. */
function useRecommended(categoryId?: string | number) {
  // The category is added only when it has a truthy value. Spreading undefined, an empty string or
  // 0 adds no key, so the engine then gets pageName alone and searches without a category.
  const fields = { pageName: "recom", ...(categoryId && { categoryId }) };
  // The hook and the engine call are given the same fields, so what identifies the request and
  // what is sent cannot drift apart.
  const { answer } = useOwnRequest(fields, async (dispatch) => {
    const reply = await dispatch(
      runRequest<InferOutput<typeof railsReader>>({
        slice: "LookBookCampaign",
        thunk: "fetchProducts",
        reader: railsReader,
        call: () => recommendationDataEngineApi(fields),
      }),
    );
    // A failed or missing reply becomes undefined; only a successful one is turned into widget
    // data.
    return reply?.success ? getRecommendationData(createWidgetObject(reply.results)) : undefined;
  });
  // Treats an answer without hits like no answer, so callers need just one check and do not draw a
  // heading over an empty list.
  return answer?.hits?.length ? answer : undefined;
}

/**
 * Half the screen less 2 lets two tiles stand side by side: with W at 390 each is 193 wide, 386
 * together, with a picture 291 high. A hit without _source is drawn from an empty product.
 */
function RecmProductsDV({ data, index }: { data: ProductHit; index: number }) {
  const product = data._source ?? {};
  return (
    <ProductTile
      product={product}
      width={W / 2 - 2}
      imageHeight={W - 99}
      detailStyle={styles.recomendedProducts().textContainer}
      onPress={() => {
        // Opening comes first and the report second; the index sent along is the product's
        // position in the grid.
        openProduct(product);
        reportProductClick(product, LOOKBOOK, index);
      }}
      heart={<ProductHeart product={product} size={40} />}
      swatches={<ProductItemRenderColor productData={product} index={index} />}
    />
  );
}

export function RecomendedProductsDV({ data }: Props) {
  const s = styles.recomendedProducts();
  // Called without a category, so these recommendations are not tied to the component's
  // collection. The heading, in contrast, is the component's own title.
  const hits = useRecommended()?.hits;
  if (!hits) return null;
  return (
    <View style={s.container}>
      <BannerText isHeading style={s.title}>
        {data.title}
      </BannerText>
      <View style={s.grid}>
        {hits.map((hit, index) => (
          <RecmProductsDV key={hit._id} data={hit} index={index} />
        ))}
      </View>
    </View>
  );
}

/**
 * Unlike the DV version it narrows the recommendations to the component's collection and takes its
 * heading from the engine's strategy message, so data.title is not used. The plain result is
 * wrapped by oneList because ProductRail takes a rail.
 */
export function RecomendedProductsGR({ data }: Props) {
  const products = useRecommended(data.collectionId);
  if (!products) return null;
  return (
    <ProductRail
      rail={oneList(products)}
      look={styles.recomendedProductsGR()}
      heading={products.strategyMessage}
      section={products.strategyMessage}
    />
  );
}
