import type { RefObject } from "react";
import { type ScrollView, StyleSheet, Text, View } from "react-native";
import { brandMarks } from "../../../assets/logos/marks";
import { Touch } from "../../../components/buttons/Touch";
import { Gradient } from "../../../components/media/Gradient";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { useBrandState } from "../../../store/accessors";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { getBrandNameById } from "../../../utils/brands";
import { rupees, toIndianCurrency } from "../../../utils/catalogue/prices";
import type { UserInfo } from "../state/profileSlice";

type Props = {
  userInfo: UserInfo;
  /** Where the page explains the loyalty programme; 0 while it doesn't. */
  loyaltyPosition?: number;
  scrollViewRef: RefObject<ScrollView | null>;
};

/** What the shopper holds in the selected brand. */
export function ProfileCredits({ userInfo, loyaltyPosition = 0, scrollViewRef }: Props) {
  const { selectedApp, selectedStoreId, selectedBrandConfig } = useBrandState();
  const { colors } = useAppTheme();
  const credit = userInfo.credits?.find(({ a_shopid }) => a_shopid === selectedStoreId);
  const loyalty = userInfo.loyalty?.find(({ shop_id }) => shop_id === selectedStoreId);
  const { credits, loyalityPoints } = selectedBrandConfig;
  if (!credits && !loyalityPoints) return null;

  const Mark = selectedApp && brandMarks[selectedApp];
  const points = loyalty?.loyalty_point
    ? `${toIndianCurrency(loyalty.loyalty_point)} ${UIStrings.PTS} (${rupees(loyalty.loyalty_point_value)})`
    : `0 ${loyalty ? UIStrings.PTS : UIStrings.PT}`;

  return (
    <Gradient
      colors={colors.profileCreditBackground}
      angle={colors.profileCreditBackgroundAngle}
      style={styles.card}
    >
      {Mark && (
        <View style={styles.mark}>
          <Mark width={110} height={110} fill="rgba(255, 255, 255, 0.12)" />
        </View>
      )}
      <Text style={styles.title}>{`My ${getBrandNameById(selectedStoreId)}'s Balance:`}</Text>
      {credits && (
        <View style={styles.row}>
          <Text style={styles.label}>{UIStrings.CREDITS}</Text>
          <Text style={styles.value}>{rupees(credit?.a_points)}</Text>
        </View>
      )}
      {loyalityPoints && (
        <>
          <View style={styles.divider} />
          <View style={styles.row}>
            <Text style={styles.label}>{UIStrings.LOYALITY_POINT}</Text>
            <Text style={styles.value}>{points}</Text>
          </View>
          <Touch
            style={styles.footer}
            onPress={() => {
              if (loyaltyPosition > 0) scrollViewRef.current?.scrollTo({ y: loyaltyPosition });
            }}
          >
            <Text style={styles.about}>{UIStrings.LEARN_MORE}</Text>
            <Icon name="IC_NEXT_LARGE" size={18} color={themeColors.white} />
          </Touch>
        </>
      )}
    </Gradient>
  );
}

const text = { color: themeColors.white, fontFamily: themeFonts.heebo_medium } as const;

const styles = StyleSheet.create({
  card: {
    margin: 16,
    marginBottom: 8,
    paddingTop: 16,
    borderRadius: 10,
    overflow: "hidden",
  },
  mark: { position: "absolute", top: 0, end: 0 },
  title: { ...text, fontSize: 15, textTransform: "uppercase", paddingHorizontal: 16 },
  row: {
    flexDirection: "row",
    justifyContent: "space-between",
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  label: { ...text, fontSize: 12, textTransform: "uppercase" },
  value: { ...text, fontSize: 15 },
  divider: { height: 1, marginHorizontal: 16, backgroundColor: "rgba(255, 255, 255, 0.4)" },
  footer: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 16,
    backgroundColor: "rgba(0, 0, 0, 0.28)",
  },
  about: { ...text, fontSize: 12 },
});
