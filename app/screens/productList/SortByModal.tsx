/*
 * Offers the orders of a list as radio buttons in a modal and hands the pressed one to the list of
 * the surrounding page. Which order is chosen is read from the list's state, so the modal keeps no
 * selection of its own. The menu, the colours and the fonts all follow the selected brand.
 */
import { ScrollView, StyleSheet, Text } from "react-native";
import { CTSortBy } from "../../analytics/crm/browsing";
import { ModalView } from "../../components/ModalView";
import { Touch } from "../../components/Touch";
import { UIStrings } from "../../config/uiStrings";
import type { BrandFonts } from "../../theme/brands";
import { useBrandTheme } from "../../theme/brandTheme";
import { themeColors as c } from "../../theme/palette";
import { useList, useListPage } from "./listContext";
import { listPressed } from "./reports";
import { getQuickSort, getSortMenu, type SortOption } from "./sorting";

type Look = { chosen: string; other: string; face: keyof BrandFonts; otherFace: keyof BrandFonts };

const USUAL: Look = {
  chosen: c.textBlack,
  other: c.textGray2,
  face: "font1",
  otherFace: "font1",
};
/**
 * A look may mark the chosen order by colour, by font or by both. For klv and znr the two colours
 * are equal, so only the font tells it apart; in the usual look the fonts are equal and only the
 * colour does.
 */
const LOOKS: Partial<Record<string, Look>> = {
  tlm: { chosen: c.tlm_navy_blue, other: c.textBlack, face: "bold", otherFace: "font1" },
  klv: { chosen: c.klv_navy_blue, other: c.klv_navy_blue, face: "bold", otherFace: "font2" },
  ql: { chosen: c.ql_orange, other: c.textBlack, face: "font1", otherFace: "font2" },
  znr: { chosen: c.textBlack, other: c.textBlack, face: "bold", otherFace: "font2" },
};

type Props = { visible: boolean; onClose: () => void };

/** The orders that a list can have. */
export function SortByModal({ visible, onClose }: Props) {
  const { list, about } = useListPage();
  const { fonts, selectedApp } = useBrandTheme();
  const chosen = useList((state) => state.sort);
  // No brand, or one without an entry, falls back to the usual look. What remains in `colors` is
  // the pair `chosen` and `other`.
  const { face, otherFace, ...colors } = LOOKS[selectedApp ?? ""] ?? USUAL;

  const press = (option: SortOption) => {
    onClose();
    // Pressing the chosen order again gives it up, and returns before anything is reported. The
    // comparison is by identity, so the menu has to hand out the very objects that the list keeps
    // as its order.
    if (option === chosen) return list.sortBy(undefined);
    listPressed("sort", about, { sortBy: option.displayName });
    CTSortBy(getQuickSort(option), selectedApp);
    list.sortBy(option);
  };
  return (
    <ModalView
      visibility={visible}
      onChangeVisibility={onClose}
      title={UIStrings.SORT_BY.toUpperCase()}
    >
      <ScrollView role="radiogroup" contentContainerStyle={styles.options}>
        {getSortMenu(selectedApp).map((option) => {
          const isChosen = option === chosen;
          const fontFamily = fonts[isChosen ? face : otherFace];
          return (
            <Touch
              key={option.displayName}
              role="radio"
              aria-checked={isChosen}
              onPress={() => press(option)}
              style={styles.option}
            >
              <Text
                style={[
                  styles.text,
                  { fontFamily, color: isChosen ? colors.chosen : colors.other },
                ]}
              >
                {option.displayName}
              </Text>
            </Touch>
          );
        })}
      </ScrollView>
    </ModalView>
  );
}

const styles = StyleSheet.create({
  options: { paddingHorizontal: 20, paddingBottom: 20 },
  option: { minHeight: 44, justifyContent: "center" },
  text: { fontSize: 15 },
});
