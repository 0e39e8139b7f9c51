/*
 * Shows a card with the shopper's balance in the selected brand: credits, loyalty points or both,
 * as the brand's config says. The store id from the brand state drives most of it: it picks the
 * matching records out of userInfo, names the brand in the heading and sets the offset of the
 * logo. The card's footer also leads down the page, by moving the parent's scroll view to the
 * offset passed in as loyaltyPosition.
 */
import type { RefObject } from "react";
import { type ScrollView, Text, View } from "react-native";
import { brandMarks } from "../../../assets/logos/marks";
import { Touch } from "../../../components/buttons/Touch";
import { Gradient } from "../../../components/media/Gradient";
import { Icon } from "../../../components/media/Icon";
import { BrandConstants } from "../../../config/brandConstants";
import { UIStrings } from "../../../config/uiStrings";
import { useBrandState } from "../../../store/accessors";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { getBrandNameById } from "../../../utils/brands";
import { rupeesOrZero, toIndianCurrency } from "../../../utils/catalogue/prices";
import type { UserInfo } from "../state/profileSlice";

const { BRAND_ID_KELVO, BRAND_ID_TLM } = BrandConstants;

type Props = {
  userInfo: UserInfo;
  /** Where the page explains the loyalty programme; 0 while it doesn't. */
  loyaltyPosition?: number;
  /**
   * Owned by the parent; current is null while no scroll view is mounted, hence the optional call
   * in the press handler.
   */
  scrollViewRef: RefObject<ScrollView | null>;
};

/** What the shopper holds in the selected brand. */
export function ProfileCredits({ userInfo, loyaltyPosition = 0, scrollViewRef }: Props) {
  const { selectedApp, selectedStoreId, selectedBrandConfig } = useBrandState();
  const { colors } = useAppTheme();
  const styles = profileCreditsStyles(selectedStoreId);
  // Credits and loyalty are separate lists that name the shop differently, a_shopid and shop_id.
  // Both are matched strictly against the selected store, and a missing list or shop gives
  // undefined.
  const credit = userInfo.credits?.find(({ a_shopid }) => a_shopid === selectedStoreId);
  const loyalty = userInfo.loyalty?.find(({ shop_id }) => shop_id === selectedStoreId);
  const { credits, loyalityPoints } = selectedBrandConfig;
  // The brand's flags, not the shopper's records, decide what is drawn, so a shopper without a
  // record still gets the rows. The return has to stay below the hooks, which React needs to run
  // in the same order on every render.
  if (!credits && !loyalityPoints) return null;

  const Mark = selectedApp && brandMarks[selectedApp];
  // With 1200 points worth 300, the text is the formatted 1200, the PTS label and the worth in
  // brackets. A record with no points or 0 points gives "0" with PTS and no worth, and no record
  // at all gives "0" with PT.
  const points = loyalty?.loyalty_point
    ? `${toIndianCurrency(loyalty.loyalty_point)} ${UIStrings.PTS} (${rupeesOrZero(loyalty.loyalty_point_value)})`
    : `0 ${loyalty ? UIStrings.PTS : UIStrings.PT}`;

  return (
    <Gradient
      colors={colors.profileCreditBackground}
      angle={colors.profileCreditBackgroundAngle}
      style={styles.cardBackground}
    >
      {Mark && (
        <View style={styles.brandIconStyle}>
          <Mark width="100%" height="100%" fill="rgba(255, 255, 255, 0.12)" />
        </View>
      )}
      <Text
        style={styles.creditBalanceText}
      >{`My ${getBrandNameById(selectedStoreId)}'s Balance:`}</Text>
      {credits && (
        <View style={styles.horizontalContainer}>
          <Text style={styles.creditLabelText}>{UIStrings.CREDITS}</Text>
          <Text style={styles.creditValueText}>{rupeesOrZero(credit?.a_points)}</Text>
        </View>
      )}
      {loyalityPoints && (
        <>
          <View style={styles.divider} />
          <View style={styles.horizontalContainer}>
            <Text style={styles.creditLabelText}>{UIStrings.LOYALITY_POINT}</Text>
            <Text style={styles.creditValueText}>{points}</Text>
          </View>
          <Touch
            style={styles.footerContainer}
            onPress={() => {
              // An offset of 0 means there is nowhere to go, and the press leaves the page where
              // it is. scrollTo counts from the top of the scrolled content, so the offset must be
              // measured from there as well.
              if (loyaltyPosition > 0) scrollViewRef.current?.scrollTo({ y: loyaltyPosition });
            }}
          >
            <Text style={styles.creditAboutText}>{UIStrings.LEARN_MORE}</Text>
            <Icon name="IC_NEXT_LARGE" size={35} color={themeColors.white} />
          </Touch>
        </>
      )}
    </Gradient>
  );
}

/**
 * Spread first in the styles below, so that what a style adds after it wins.
 */
const text = { color: themeColors.white, fontFamily: themeFonts.heebo_medium } as const;

/** How far a brand's mark stands from the end, where not at the very edge. */
const MARK_OFFSETS: Partial<Record<number, number>> = { [BRAND_ID_TLM]: 25, [BRAND_ID_KELVO]: 15 };

/**
 * Built from the store id because the mark's offset depends on it; an id that MARK_OFFSETS lacks
 * puts the mark at the very edge. The mark is stretched from top to bottom, and its aspect ratio
 * of 1 makes it as wide as the card is high. The card hides its overflow to keep the mark within
 * the rounded corners.
 */
const profileCreditsStyles = sheet((shopId: number = 0) => ({
  cardBackground: {
    margin: 16,
    marginBottom: 8,
    paddingTop: 16,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    overflow: "hidden",
  },
  brandIconStyle: {
    position: "absolute",
    top: 0,
    bottom: 0,
    end: MARK_OFFSETS[shopId] ?? 0,
    aspectRatio: 1,
  },
  creditBalanceText: { ...text, fontSize: 15, textTransform: "uppercase", paddingHorizontal: 16 },
  horizontalContainer: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  creditLabelText: { ...text, fontSize: 12, textTransform: "uppercase" },
  creditValueText: { ...text, fontSize: 15 },
  divider: { height: 1, marginHorizontal: 16, backgroundColor: "rgba(255, 255, 255, 0.4)" },
  footerContainer: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingStart: 16,
    paddingEnd: 6,
    backgroundColor: themeColors.mercury2,
  },
  creditAboutText: { ...text, fontSize: 12 },
}));
