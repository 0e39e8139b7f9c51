/*
 * Shows a pager of looks and, below it, the wish button, the products of the look in view and
 * products similar to those. The pager reports its index into state; the index selects a
 * collection, whose hits yield the products, whose ids in turn start the request for similar ones.
 * Slides turn the pager through its ref, so the new index comes back by the same path.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { CTShopTheLook } from "../../../analytics/crm/browsing";
import { API_CONSTANTS } from "../../../api/constants";
import { useCollection, WITH_COLOURS } from "../../../cms/widgets/parts/useCollection";
import { Pager, type PagerHandle } from "../../../components/layout/Pager";
import { RetryLine } from "../../../components/loading/RetryLine";
import { ProductItemVertical } from "../../../components/product/ProductItemVertical";
import { SimilarProducts } from "../../../components/product/SimilarProducts";
import { lookCardOf } from "../../../components/product/similarLooks";
import { useBrandState } from "../../../store/accessors";
import { useOwnRequest } from "../../../store/requests/useOwnRequest";
import { themeColors } from "../../../theme/palette";
import type { LookEntry } from "../../../utils/cms";
import { getSimilarProductsApi } from "../state/lookCalls";
import { type LookDisplay, LookSlide } from "./LookSlide";
import { WishLookButton } from "./WishLookButton";

const PRODUCTS_OF_A_LOOK = 4;

type Props = LookDisplay & {
  looks: readonly LookEntry[];
  /** The look to open on; the first one when it isn't among them. */
  uniqueID?: string;
};

/** The pager of looks. All that stands below it follows from the look in view. */
export function LookBookPage({ looks, uniqueID, ...display }: Props) {
  const { selectedApp } = useBrandState();
  const pager = useRef<PagerHandle>(null);
  // findIndex gives -1 for an unknown look, which Math.max lifts to 0. With looks a, b and c, "c"
  // opens index 2 and "z" index 0.
  const startIndex = Math.max(
    looks.findIndex(({ uniqueId }) => uniqueId === uniqueID),
    0,
  );
  // Takes the start index on the first render only; afterwards the pager's onIndexChange moves it.
  const [imageIndex, setImageIndex] = useState(startIndex);

  // With an empty list of looks the collection id is undefined rather than a crash.
  const { hits, status, retry } = useCollection(
    API_CONSTANTS.PRODUCTS_LOOKBOOK_COLLECTION,
    looks[imageIndex]?.collectionId,
    { limit: PRODUCTS_OF_A_LOOK, fields: WITH_COLOURS },
  );
  // Hits without a _source drop out here, so the wish button and the similar products work with
  // real records only.
  const products = hits.flatMap(({ _source }) => _source ?? []);
  const ids = products.map(({ ProductID }) => ProductID);
  // Without products the key is undefined instead of an empty list. Calling getSimilarProductsApi
  // here only builds the thunk; its request starts when the thunk is dispatched.
  const similar = useOwnRequest(ids.length > 0 ? ids : undefined, getSimilarProductsApi(products));

  // An effect event reads the current brand without making it a dependency, so a change of brand
  // alone does not report the same hits again.
  const report = useEffectEvent((shown: typeof hits) => {
    for (const { _source, type } of shown) {
      CTShopTheLook(_source?.DefaultCategoryName, type, selectedApp);
    }
  });
  // Runs once for each new hits array, so it relies on hits keeping its identity between renders.
  // An empty array reports nothing.
  useEffect(() => report(hits), [hits]);

  // The collection and the similar products fail separately, each with its own retry line, so a
  // failure of the second leaves the grid standing.
  return (
    <View style={styles.page}>
      <Pager
        ref={pager}
        data={looks}
        startIndex={startIndex}
        showDots={false}
        onIndexChange={setImageIndex}
        renderItem={(look, index, isShown) => (
          <LookSlide
            {...display}
            look={look}
            index={index}
            count={looks.length}
            isShown={isShown}
            onTurn={(to) => pager.current?.goTo(to)}
          />
        )}
      />
      <WishLookButton products={products} look={display.brand.wish} />
      {status === "loading" && (
        <ActivityIndicator aria-label="Loading" color={themeColors.grey} style={styles.waiting} />
      )}
      {status === "failed" && <RetryLine onRetry={retry} />}
      <View style={styles.grid}>
        {hits.map((hit, index) => (
          <ProductItemVertical
            key={hit._source?.ProductID}
            {...lookCardOf(selectedApp)}
            data={hit}
            index={index}
            showColor={false}
          />
        ))}
      </View>
      {similar.status === "failed" && <RetryLine onRetry={similar.retry} />}
      {!!similar.answer?.hits?.length && (
        <SimilarProducts similarProducts={similar.answer} brand={selectedApp} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 20 },
  waiting: { height: 240 },
  grid: { flexDirection: "row", flexWrap: "wrap" },
});
