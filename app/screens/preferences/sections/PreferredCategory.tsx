/*
 * Draws the offered categories as a two-column grid of round pictures that work as checkboxes. It
 * holds no state: a press hands the name to the parent, and the tick changes once the parent
 * passes a new list of chosen names. With nothing on offer the whole section, title included, is
 * left out.
 */
import { StyleSheet, Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { Picture } from "../../../components/media/Picture";
import { Section } from "../../../components/shopperPage/Section";
import { pageStyles } from "../../../components/shopperPage/styles";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { getImageSrc } from "../../../utils/catalogue/images";

type Props = {
  /** The product line whose categories are offered. */
  gender: string;
  /**
   * The names also serve as React keys, so they must differ from one another.
   */
  offered: readonly string[];
  /**
   * Matched to the offered names by exact text. A chosen name that is not on offer gets no tile
   * here.
   */
  chosen: readonly string[];
  /**
   * Called alike for ticking and unticking, so the parent has to work out which one it is.
   */
  onCategorySelect: (name: string) => void;
};

/**
 * The picture's path is built from the names: "Women" with "Tops & Tees" gives "categories/women
 * tops and tees.png". Lower case is applied last, to the whole path.
 */
const pictureOf = (gender: string, name: string) =>
  getImageSrc(`categories/${gender} ${name.replace("&", "and")}.png`.toLowerCase());

export function PreferredCategory({ gender, offered, chosen, onCategorySelect }: Props) {
  if (offered.length === 0) return null;
  return (
    <Section title={UIStrings.PREFERRED_CATEGORIES}>
      <View style={preferenceCategoryItemStyles.grid}>
        {offered.map((name) => {
          const selected = chosen.includes(name);
          return (
            <Touch
              key={name}
              role="checkbox"
              aria-checked={selected}
              onPress={() => onCategorySelect(name)}
              style={preferenceCategoryItemStyles.container}
            >
              <View>
                <Picture
                  source={pictureOf(gender, name)}
                  style={preferenceCategoryItemStyles.catImage}
                />
                <View
                  style={[
                    preferenceCategoryItemStyles.checkCircle,
                    selected && preferenceCategoryItemStyles.checkCircleTick,
                  ]}
                >
                  <Icon name="IC_TICK" size={14} color={themeColors.white} />
                </View>
              </View>
              <Text style={[pageStyles.label, selected && preferenceCategoryItemStyles.chosen]}>
                {name}
              </Text>
            </Touch>
          );
        })}
      </View>
    </Section>
  );
}

/**
 * The white tick is drawn at all times and can't be seen on the white circle; checkCircleTick
 * reveals it by filling the circle. The circle's plain background must therefore stay the colour
 * of the tick.
 */
const preferenceCategoryItemStyles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", rowGap: 16 },
  container: { width: "50%", alignItems: "center", gap: 6 },
  catImage: { width: 100, height: 100, borderRadius: 50, backgroundColor: themeColors.placeholder },
  checkCircle: {
    position: "absolute",
    top: 4,
    end: 4,
    width: 20,
    height: 20,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: themeColors.textOrange,
    borderRadius: 10,
    backgroundColor: themeColors.white,
  },
  checkCircleTick: { backgroundColor: themeColors.failed },
  chosen: { color: themeColors.textOrange },
});
