/*
 * Draws one look for the pager: picture, title, text, share buttons, a counter and two arrows. It
 * keeps no state; the parent says which page is shown, and the arrows only ask the parent to turn
 * to a neighbour. The brand decides where the text and the share buttons stand.
 */
import { StyleSheet, Text, View } from "react-native";
import { usable } from "../../../cms/sections";
import { ShareButton } from "../../../cms/widgets/looks/LookCards";
import { BannerText } from "../../../cms/widgets/parts/BannerText";
import { IconButton } from "../../../components/buttons/IconButton";
import { Picture } from "../../../components/media/Picture";
import { useAppTheme } from "../../../theme/brandTheme";
import { W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import type { LookEntry } from "../../../utils/cms";
import type { BrandLook } from "../brandLooks";

export type LookDisplay = {
  brand: BrandLook;
  /** The look-book that share links name. */
  book?: string;
  /** Which of a look's pictures shows. */
  tags?: string;
};

type Props = LookDisplay & {
  look: LookEntry;
  index: number;
  count: number;
  isShown: boolean;
  /**
   * Receives the zero-based index of the page to turn to, not a step.
   */
  onTurn: (index: number) => void;
};

/** One page of the pager: a look's picture and texts, and the way to its neighbours. */
export function LookSlide({ look, brand, book, tags, index, count, isShown, onTurn }: Props) {
  const { colors } = useAppTheme();
  const { page, corner, hasVariants } = brand;
  // Brands without variants skip the search. When no picture carries the wanted tag, or its
  // address isn't usable, the look's own appImage shows.
  const variant = hasVariants ? look.itemsImages?.find((one) => one.tags === tags) : undefined;
  const arrow = (to: number) => {
    // For 5 looks, the first page (index 0) asks for -1 and the last for 5, so those arrows are
    // off. A single look disables both.
    const disabled = to < 0 || to >= count;
    const color = disabled ? themeColors.gray_swiper : page.arrowColor;
    // The target is bound here, so each arrow needs only its neighbour's index. The touch area is
    // 45 unless the brand sets another.
    return { disabled, color, size: 18, area: page.arrowArea ?? 45, onPress: () => onTurn(to) };
  };
  // Built once and placed in one of two spots: beside the arrows under the title, or in its own
  // block below the row.
  const text = (
    <BannerText lines={2} style={page.text}>
      {look.contentText}
    </BannerText>
  );
  // Pages out of view are hidden from screen readers and load their pictures at low priority. The
  // brand's picture style comes after the default height and background, and can override both.
  // The counter is one-based: index 1 of 5 reads "2/5".
  return (
    <View aria-hidden={!isShown}>
      <Picture
        source={usable(variant?.appLImage) ?? usable(look.appImage)}
        fit={page.fit}
        priority={isShown ? "high" : "low"}
        style={[{ height: W, backgroundColor: colors.productImageBackground }, page.picture]}
      />
      {corner?.isOnLookPage && (
        <ShareButton look={look} book={book} color={corner.color} style={corner.box} />
      )}
      <View style={styles.row}>
        <View style={styles.texts}>
          <View style={styles.titleRow}>
            <View style={styles.title}>
              <BannerText isHeading lines={2} style={page.title}>
                {look.title}
              </BannerText>
            </View>
            {page.shareText && usable(look.title) && (
              <ShareButton look={look} book={book} labelStyle={page.shareText} />
            )}
          </View>
          {page.isTextBeside && text}
        </View>
        <View style={styles.pagination}>
          <IconButton icon="IC_PREVIOUS_LARGE" label="Previous look" {...arrow(index - 1)} />
          <Text style={page.counter ?? page.text}>{`${index + 1}/${count}`}</Text>
          <IconButton icon="IC_NEXT_LARGE" label="Next look" {...arrow(index + 1)} />
        </View>
      </View>
      {!page.isTextBeside && <View style={styles.text}>{text}</View>}
    </View>
  );
}

/**
 * The texts take the width that the arrows leave, so a long title wraps instead of pushing them
 * out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", marginTop: 8, marginStart: 14 },
  texts: { flex: 1 },
  titleRow: { flexDirection: "row", alignItems: "center", gap: 4, minHeight: 36 },
  title: { flex: 1 },
  pagination: { flexDirection: "row", alignItems: "center", height: 36, marginEnd: 2 },
  text: { marginHorizontal: 14 },
});
