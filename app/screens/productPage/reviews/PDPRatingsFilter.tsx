/*
 * Draws a heading that opens and closes a panel with three pickers, for rating, size and sort
 * order. Whether the panel is open is kept here, but the choice itself belongs to the caller: it
 * comes in as a prop, and a pick goes out through onChoose. The three pickers share one wrapper,
 * which gives them a title and the look of the page's theme.
 */
import { type ComponentProps, useState } from "react";
import { Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { DropDown } from "../../../components/inputs/DropDown";
import { StarRating } from "../../../components/inputs/StarRating";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { showSizeText } from "../../../utils/catalogue/facets";
import type { ProductRecord } from "../../../utils/catalogue/product";
import { ratingReviewStyles } from "./ratingStyles";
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

/**
 * For values that are shown just as they are sent. Sizes don't go through here, because their
 * label differs from their value.
 */
const optionsOf = (values: readonly string[]) => values.map((value) => ({ label: value, value }));
/**
 * Kept as text, since the picker deals in strings; the stars are drawn from Number(value).
 */
const RATINGS = optionsOf(["5", "4", "3", "2", "1"]);
/** The review service knows them by these very words. */
const SORTS = optionsOf([MOST_RECENT, OLDEST, HOGHEST_RATED, LOWEST_RATED]);

type Option = { label: string; value: string };
/**
 * Takes the item types from the drop-down itself, so the two can't drift apart. The styles are
 * left out on purpose of the type: a picker's look is set in one place.
 */
type PickerProps = Pick<
  ComponentProps<typeof DropDown<Option>>,
  "data" | "value" | "placeholder" | "renderItem"
> & { title: string; onChange: (value: string) => void };

function Picker({ title, ...rest }: PickerProps) {
  const { colors, fonts, pdp_style } = usePdpTheme();
  const { dropDownPlaceholder, dropDownText } = pdp_style.stickyFooter;
  const styles = ratingReviewStyles(colors, fonts);
  // The order of the props matters. The plain text item stands before the spread, so that a
  // caller's renderItem replaces it, as the rating picker's stars do; the styles stand after the
  // spread and win over it.
  return (
    <View>
      <Text style={styles.filterItemLabel}>{title}</Text>
      <DropDown
        renderItem={({ label }) => <Text style={dropDownText}>{label}</Text>}
        {...rest}
        textStyle={dropDownPlaceholder}
        placeholderStyle={styles.dropDownPlaceHolderStyle}
        listStyle={styles.dropDownView}
        style={styles.filterItemContainer}
      />
    </View>
  );
}

type Props = {
  pdpData: ProductRecord;
  /** Without reviews there is nothing to choose from, unless a choice left none. */
  totalRating: number;
  choice: ReviewChoice;
  /**
   * Gets just the field that was picked, such as { rating: "4" }. The receiver has to merge it
   * into the choice, or the other two picks would be lost.
   */
  onChoose: (change: Partial<ReviewChoice>) => void;
};

export function PDPRatingsFilter({ pdpData, totalRating, choice, onChoose }: Props) {
  const { colors, fonts } = usePdpTheme();
  const styles = ratingReviewStyles(colors, fonts);
  const [isOpen, setOpen] = useState(false);
  // With a total of 0 and no choice nothing is drawn. With a total of 0 and a rating of "2" chosen
  // the filter stays, since hiding it would leave the shopper no way back from an empty result; a
  // chosen sort order counts as well. The return stands below the hooks because React needs the
  // same hooks to run on every render.
  if (totalRating <= 0 && !Object.values(choice).some(Boolean)) return null;
  // A size without a name becomes an empty string, and a product without sizes gives the size
  // picker an empty list.
  return (
    <>
      <Touch
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.filterHeadingTouch}
      >
        <View style={styles.filterHeadingContainer}>
          <Icon name="IC_FILTER" size={20} color={themeColors.textGray2} />
          <Text style={styles.filterHeading}>{FILTER}</Text>
          <Icon name={isOpen ? "IC_UP" : "IC_DOWN"} size={20} />
        </View>
      </Touch>
      {isOpen && (
        <View style={styles.dropDownContainer}>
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
                style={styles.ratingDropDown}
              />
            )}
          />
          <Picker
            title={SIZE_PURCHASED}
            placeholder={SELECT_YOUR_SIZE}
            data={(pdpData.Sizes ?? []).map(({ Name = "" }) => ({
              value: Name,
              label: showSizeText(Name),
            }))}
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
      <View style={styles.listSeparator} />
    </>
  );
}
