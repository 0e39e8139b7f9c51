/*
 * Shows products of collections right on a category page, either as a carousel of labels or as a
 * banner over a product pager. `CLShopList` checks the brand and picks the shelf; the shelf asks
 * `useCollections` for its products, which loads them through `productsOf`. The lists come back in
 * the order of the queries, and the label carousel matches them to its labels by index. A
 * collection that fails becomes an empty list, so it doesn't take the others down with it.
 */
import { useRef, useState } from "react";
import { Text, View } from "react-native";
import * as v from "valibot";
import { adobeClickProduct } from "../../../analytics/pages/clicks";
import { getProductCollection } from "../../../api/catalogueRequests";
import { listOf } from "../../../api/reading";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { IconButton } from "../../../components/buttons/IconButton";
import { Touch } from "../../../components/buttons/Touch";
import { Pager, type PagerHandle } from "../../../components/layout/Pager";
import { Picture } from "../../../components/media/Picture";
import { ProductHeart } from "../../../components/product/ProductHeart";
import { ProductItemRenderPrice } from "../../../components/product/ProductItemRenderPrice";
import { BrandConstants } from "../../../config/brandConstants";
import { UIStrings } from "../../../config/uiStrings";
import { openPDPScreen } from "../../../navigation/openers";
import { navigationRef } from "../../../navigation/service";
import { useBrandState } from "../../../store/accessors";
import { getState } from "../../../store/holder";
import { useOwnRequest } from "../../../store/requests/useOwnRequest";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeColors as c } from "../../../theme/palette";
import { getProductImagePath } from "../../../utils/catalogue/images";
import { hitReader, type ProductRecord, shopOf } from "../../../utils/catalogue/product";
import type { AemComponent, AemItem } from "../../../utils/cms";
import { logError } from "../../../utils/logging/log";
import { buttonPressed, open, press } from "../../press";
import { usable } from "../../sections";
import { BannerText } from "../parts/BannerText";
import { useLastAnswer } from "../parts/useLastAnswer";
import { clListStyle } from "./shelfStyles";
import { TitleHeader } from "./Titles";

/**
 * Taken from the request function itself, so a change to its parameters shows up here as a type
 * error.
 */
type Query = Parameters<typeof getProductCollection>[0];

/**
 * Further fields of the answer are let through; one without `products` fails to parse.
 */
const collectionReader = v.looseObject({ products: v.looseObject({ hits: listOf(hitReader) }) });

/** The products of a collection; none when it doesn't come. */
async function productsOf(query: Query): Promise<ProductRecord[]> {
  // Covers both a request that throws and an answer of the wrong shape. An absent response leaves
  // `results` undefined, which makes the parse throw and ends in the same empty list.
  try {
    const { results } = (await getProductCollection(query))?.data ?? {};
    // A hit without `_source` becomes an empty array, which `flatMap` drops, so the result holds
    // only real records.
    return v.parse(collectionReader, results).products.hits.flatMap(({ _source }) => _source ?? []);
  } catch (error) {
    logError(error, UIStrings.CLSHOPLIST, UIStrings.CALLTOWER);
    return [];
  }
}

/** Loads collections one after the other, and gives them all at once. */
function useCollections(queries: Query[]) {
  // The callers build a new `queries` array on each render, so code here can't rely on its
  // identity, only on its contents.
  const { answer } = useOwnRequest(queries, async () => {
    const lists: ProductRecord[][] = [];
    // Each request waits for the one before it. An empty list is pushed for a failed collection
    // too, which keeps `lists[i]` the answer to `queries[i]`.
    for (const query of queries) lists.push(await productsOf(query));
    return lists;
  });
  // The JSON text is the same for equal queries, even when the array is a new one.
  return useLastAnswer(JSON.stringify(queries), answer);
}

function useShelfStyles() {
  const { colors, fonts } = useAppTheme();
  return clListStyle(fonts, colors);
}

/**
 * Takes the first image only. A product without media or images gives undefined instead of an
 * address.
 */
function pictureOf({ ProductID, Media }: ProductRecord) {
  const [image] = Media?.Images ?? [];
  return image && getProductImagePath(ProductID, image.ID, image.Extension);
}

const openProduct = (product: ProductRecord) =>
  openPDPScreen(navigationRef, product.ProductID ?? 0, Number(shopOf(product)));

function ShopByLabel({ label, products }: { label: AemItem; products: ProductRecord[] }) {
  const s = useShelfStyles();
  // Two products or none: a single one would leave half the row empty. Of five products the first
  // two are shown, of one none, and the banner and the button remain in either case.
  const pair = products.length < 2 ? [] : products.slice(0, 2);
  const onProductClick = (product: ProductRecord) => {
    // Read before the product opens, so the click is reported with the page it was made on, even
    // if opening changes the current route.
    const { currentRouteName } = getState().CoreReducers;
    openProduct(product);
    adobeClickProduct(product, currentRouteName, UIStrings.CLP_PFM);
  };
  return (
    <View style={s.card}>
      <Picture source={usable(label.image)} style={s.labelBanner}>
        <View style={s.dim} />
        <Picture source={usable(label.logo)} fit="contain" style={s.logo} />
        <BannerText style={s.labelName}>{label.title}</BannerText>
      </Picture>
      <View style={pair.length > 0 && s.pair}>
        {pair.map((product) => (
          <Touch
            key={product.ProductID}
            role="link"
            onPress={() => onProductClick(product)}
            style={s.half}
          >
            <Picture source={pictureOf(product)} style={s.halfPicture} />
            <Text numberOfLines={2} style={s.halfName}>
              {product.Name}
            </Text>
          </Touch>
        ))}
      </View>
      <ButtonHighlight
        label={UIStrings.SHOP_ALL_GRAVELL}
        style={s.shopAll}
        textStyle={s.shopAllText}
        onPress={() =>
          press(open(label.targetLink), buttonPressed(UIStrings.GRAVELL_SHOP.toLowerCase()))
        }
      />
    </View>
  );
}

function LabelShelf({ of }: { of: AemComponent }) {
  const s = useShelfStyles();
  const labels = of.items ?? [];
  const owner = { customerId: 0, cartId: 0, brand: BrandConstants.BRAND_KEY_GRAVELL };
  // One query per label, in the order of the labels, because the pager below picks `lists[index]`.
  const lists = useCollections(
    labels.map((label) => ({ categoryId: `${label.collectionId}`, ...owner })),
  );
  // Covers the time before an answer and a component without labels. Labels whose collections are
  // all empty still show, since `lists` then holds one empty list for each.
  if (!lists?.length) return null;
  return (
    <View style={s.shelf}>
      <TitleHeader title={of.title} />
      <Pager
        data={labels}
        renderItem={(label, index) => <ShopByLabel label={label} products={lists[index] ?? []} />}
        loop
        dotStyle={s.dotStyle}
      />
    </View>
  );
}

/**
 * The heart stands outside the touchable picture, so pressing it doesn't open the product. The
 * picture has no text of its own, hence the label with the product's name.
 */
function TWProductCollection({ data }: { data: ProductRecord }) {
  const s = useShelfStyles();
  return (
    <View style={s.page}>
      <Touch role="link" label={data.Name} onPress={() => openProduct(data)}>
        <Picture source={pictureOf(data)} style={s.large} />
      </Touch>
      <View style={s.row}>
        <Text style={s.name}>{data.Name}</Text>
        <ProductHeart product={data} size={50} page="clp" />
      </View>
      <ProductItemRenderPrice productData={data} />
    </View>
  );
}

/** A banner over products that are turned one by one. */
function TopWearBanner({ image, products }: { image: string; products: ProductRecord[] }) {
  const s = useShelfStyles();
  // The pager holds the position. The arrows only ask it to move, and `current` follows through
  // `onIndexChange`, so the counter and the arrow colours stay right after a swipe as well.
  const pager = useRef<PagerHandle>(null);
  const [current, setCurrent] = useState(0);
  // Only the colour changes at an end; the button keeps its press handler. With a single product
  // both arrows are grey, as the first index is also the last.
  const arrowColor = (isAtEnd: boolean) => (isAtEnd ? c.textGray2 : c.black);
  return (
    <View style={s.shelf}>
      <Picture source={image} style={[s.mainContainer, s.large]} />
      <View style={[s.mainContainer, s.row]}>
        <Text style={s.counter}>
          {current + 1} / <Text style={s.total}>{products.length}</Text>
        </Text>
        <IconButton
          icon="IC_PREVIOUS_LARGE"
          label="Previous product"
          color={arrowColor(current === 0)}
          onPress={() => pager.current?.previous()}
        />
        <IconButton
          icon="IC_NEXT_LARGE"
          label="Next product"
          color={arrowColor(current === products.length - 1)}
          onPress={() => pager.current?.next()}
        />
      </View>
      <Pager
        ref={pager}
        data={products}
        renderItem={(product) => <TWProductCollection data={product} />}
        onIndexChange={setCurrent}
        showDots={false}
      />
    </View>
  );
}

function TopWearShelf({ of }: { of: AemComponent }) {
  // One query gives a list holding one list, of which the first is taken. Until an answer comes,
  // the fallback leaves `products` undefined.
  const [products] = useCollections([{ categoryId: of.collectionId ?? "" }]) ?? [];
  const image = usable(of.image);
  // The banner needs both its image and at least one product; lacking either, nothing is shown.
  return image && products?.length ? <TopWearBanner image={image} products={products} /> : null;
}

type Props = { grShopLabelData?: AemComponent; grTopWearBanner?: AemComponent };

/** Products of collections right on the page. Only Gravell has them. */
export function CLShopList({ grShopLabelData, grTopWearBanner }: Props) {
  // The shelves are components of their own, so their requests start only once the brand fits and
  // their data is there. Given both props, the labels win.
  if (useBrandState().selectedApp !== BrandConstants.BRAND_KEY_GRAVELL) return null;
  if (grShopLabelData) return <LabelShelf of={grShopLabelData} />;
  return grTopWearBanner ? <TopWearShelf of={grTopWearBanner} /> : null;
}
