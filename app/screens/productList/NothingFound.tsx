import { ScrollView, StyleSheet, Text } from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { useBrandTheme } from "../../theme/brandTheme";
import { themeColors } from "../../theme/palette";
import { useList } from "./listContext";
import { TopSellersForYou } from "./TopSellersForYou";

/** In place of a list without products. */
export function NothingFound() {
  const { fonts, selectedApp } = useBrandTheme();
  const categoryId = useList((state) => state.query.categoryId);
  const [title, text] =
    selectedApp === "tlm"
      ? [UIStrings.SORRY_TLM_TITLE, UIStrings.SORRY_TLM_CONTENT]
      : [UIStrings.SORRY, UIStrings.SORRY_KLV_CONTENT];
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text role="heading" style={[styles.title, { fontFamily: fonts.font1 }]}>
        {title}
      </Text>
      <Text style={[styles.text, { fontFamily: fonts.font2 }]}>{text}</Text>
      <TopSellersForYou categoryId={categoryId} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 60, paddingBottom: 40 },
  title: { fontSize: 22, textAlign: "center", color: themeColors.textBlack },
  text: {
    marginTop: 12,
    marginHorizontal: 40,
    fontSize: 14,
    lineHeight: 21,
    textAlign: "center",
    color: themeColors.textBlack3,
  },
});
