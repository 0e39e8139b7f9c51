import { StyleSheet, Text } from "react-native";
import { PAGE_SIZE } from "../../../api/productLists";
import { UIStrings } from "../../../config/uiStrings";
import { useAppTheme } from "../../../theme/brandTheme";
import { useList } from "../listContext";

/** How many products there are to scroll through, and how many are found: "64 / 230 items found". */
export function CountLine({ isTotalOnly = false }) {
  const { fonts } = useAppTheme();
  const numFound = useList((state) => state.numFound);
  // A page that is on its way counts already.
  const allProductCount = useList(({ productList, paging }) =>
    Math.min(productList.length + (paging === "loading" ? PAGE_SIZE : 0), numFound),
  );
  return (
    <Text style={[styles.itemsFound, { fontFamily: fonts.font2 }]}>
      {`${allProductCount && !isTotalOnly ? `${allProductCount} / ` : ""}${numFound} ${UIStrings.ITEMS_FOUND}`}
    </Text>
  );
}

const styles = StyleSheet.create({ itemsFound: { fontSize: 14, lineHeight: 14 * 1.29 } });
