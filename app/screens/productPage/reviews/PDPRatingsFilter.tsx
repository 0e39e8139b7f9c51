import { type ComponentProps, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { DropDown } from "../../../components/DropDown";
import { Icon } from "../../../components/Icon";
import { StarRating } from "../../../components/StarRating";
import { Touch } from "../../../components/Touch";
import { UIStrings } from "../../../config/uiStrings";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import type { ProductRecord } from "../../../utils/product";
import type { ReviewChoice } from "./useReviews";

const {
  FILTER,
  FILTER_SORT,
  HOGHEST_RATED,
  LOWEST_RATED,
  MOST_RECENT,
  OLDEST,
  RATING,
  SELECT_RATING,
  SELECT_YOUR_SIZE,
  SIZE_PURCHASED,
  SORT,
} = UIStrings;

const optionsOf = (values: readonly string[]) => values.map((value) => ({ label: value, value }));
const RATINGS = optionsOf(["5", "4", "3", "2", "1"]);
/** The review service knows them by these very words. */
const SORTS = optionsOf([MOST_RECENT, OLDEST, HOGHEST_RATED, LOWEST_RATED]);

type Option = { label: string; value: string };
type PickerProps = Pick<
  ComponentProps<typeof DropDown<Option>>,
  "data" | "value" | "placeholder" | "renderItem"
> & { title: string; onChange: (value: string) => void };

function Picker({ title, ...rest }: PickerProps) {
  const { dropDownPlaceholder, dropDownText } = usePdpTheme().pdp_style.stickyFooter;
  return (
    <View>
      <Text style={styles.title}>{title}</Text>
      <DropDown
        renderItem={({ label }) => <Text style={dropDownText}>{label}</Text>}
        {...rest}
        textStyle={dropDownPlaceholder}
        placeholderStyle={styles.placeholder}
        listStyle={styles.list}
        style={styles.field}
      />
    </View>
  );
}

type Props = {
  pdpData: ProductRecord;
  /** Without reviews there is nothing to choose from, unless a choice left none. */
  totalRating: number;
  choice: ReviewChoice;
  onChoose: (change: Partial<ReviewChoice>) => void;
};

export function PDPRatingsFilter({ pdpData, totalRating, choice, onChoose }: Props) {
  const { colors } = usePdpTheme();
  const [isOpen, setOpen] = useState(false);
  if (totalRating <= 0 && !Object.values(choice).some(Boolean)) return null;
  return (
    <View style={styles.panel}>
      <Touch aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.head}>
        <Icon name="IC_FILTER" size={20} color={themeColors.textGray2} />
        <Text style={styles.heading}>{FILTER}</Text>
        <Icon name={isOpen ? "IC_UP" : "IC_DOWN"} size={20} />
      </Touch>
      {isOpen && (
        <View style={styles.pickers}>
          <Picker
            title={RATING}
            placeholder={SELECT_RATING}
            data={RATINGS}
            value={choice.rating}
            onChange={(rating) => onChoose({ rating })}
            renderItem={({ value }) => (
              <StarRating
                rating={Number(value)}
                size={20}
                color={colors.pdpRatingStar}
                style={styles.stars}
              />
            )}
          />
          <Picker
            title={SIZE_PURCHASED}
            placeholder={SELECT_YOUR_SIZE}
            data={optionsOf((pdpData.Sizes ?? []).map(({ Name }) => String(Name)))}
            value={choice.productSize}
            onChange={(productSize) => onChoose({ productSize })}
          />
          <Picker
            title={SORT}
            placeholder={FILTER_SORT}
            data={SORTS}
            value={choice.sort}
            onChange={(sort) => onChoose({ sort })}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { borderBottomWidth: 1, borderBottomColor: themeColors.lightGray2 },
  head: { flexDirection: "row", alignItems: "center", gap: 10, minHeight: 50 },
  heading: {
    flex: 1,
    fontFamily: themeFonts.oswaldLight,
    fontSize: 14,
    color: themeColors.black,
    textTransform: "uppercase",
  },
  pickers: { gap: 12, paddingBottom: 16 },
  title: { marginBottom: 6, fontFamily: themeFonts.oswaldRegular, fontSize: 13 },
  field: { borderColor: themeColors.textGray1, borderRadius: 5 },
  list: { borderColor: themeColors.textBlack4, borderRadius: 5 },
  placeholder: { color: themeColors.gray_swiper },
  stars: { padding: 12 },
});
