/*
 * Draws the sheet in which the shopper picks an order for the list, one radio for each option that
 * the sort menu of the selected app yields. It keeps no state: the parent says whether the sheet
 * is visible and which order is in force, and hears of a press through the two callbacks. Fonts
 * and colours come from a small table of looks by app, with a common look for the rest.
 */
import { ScrollView, StyleSheet, Text } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { ModalView } from "../../../components/overlays/ModalView";
import type { SortOption } from "../../../config/plpConstants";
import { UIStrings } from "../../../config/uiStrings";
import type { BrandFonts } from "../../../theme/brands";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeColors as c } from "../../../theme/palette";
import { getSortMenu } from "../state/sorting";
import { useFilterStyles } from "../styles";

/**
 * The colours are ready values, while the two faces are keys, since the fonts themselves are known
 * only once the theme is read during rendering.
 */
type Look = { chosen: string; other: string; face: keyof BrandFonts; otherFace: keyof BrandFonts };

const USUAL: Look = {
  chosen: c.textBlack,
  other: c.textGray2,
  face: "font1",
  otherFace: "font1",
};
const LOOKS: Partial<Record<string, Look>> = {
  tlm: { chosen: c.tlm_navy_blue, other: c.textBlack, face: "bold", otherFace: "font1" },
  klv: { chosen: c.klv_navy_blue, other: c.klv_navy_blue, face: "bold", otherFace: "font2" },
  ql: { chosen: c.ql_orange, other: c.textBlack, face: "font1", otherFace: "font2" },
  znr: { chosen: c.textBlack, other: c.textBlack, face: "bold", otherFace: "font2" },
};

type Props = {
  visible: boolean;
  /** The order that the list has. */
  defSort?: SortOption;
  onClose: () => void;
  /** Without an order when the chosen one was pressed again. */
  onSort: (sort?: SortOption) => void;
};

/** The orders that the brand offers for its lists. */
export function SortByModal({ visible, defSort, onClose, onSort }: Props) {
  const { fonts } = useBrandTheme();
  const { selectedApp, styles } = useFilterStyles();
  // An app without an entry, or none selected, gets the usual look. For "ql" the chosen option is
  // orange in font1 and the others are black in font2.
  const { face, otherFace, ...colors } = LOOKS[selectedApp ?? ""] ?? USUAL;
  return (
    <ModalView
      visibility={visible}
      onChangeVisibility={onClose}
      title={UIStrings.SORT_BY.toUpperCase()}
    >
      <ScrollView role="radiogroup" contentContainerStyle={own.options}>
        {getSortMenu(selectedApp).map((option) => {
          // Compared by identity, so `defSort` must be the very object that the menu holds; an
          // equal copy would leave every radio unchecked.
          const isChosen = option === defSort;
          return (
            <Touch
              key={option.displayName}
              role="radio"
              aria-checked={isChosen}
              onPress={() => {
                onClose();
                onSort(isChosen ? undefined : option);
              }}
              style={styles.displayNameContainer}
            >
              <Text
                style={[
                  styles.displaySortName,
                  isChosen
                    ? { fontFamily: fonts[face], color: colors.chosen }
                    : { fontFamily: fonts[otherFace], color: colors.other },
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

const own = StyleSheet.create({ options: { paddingHorizontal: 20, paddingBottom: 20 } });
