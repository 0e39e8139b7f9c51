/*
 * Shows loyalty points as a brand tile with tier, progress and expiring points, and as a panel for
 * one history entry. The tile turns the card's slab into a diamond and bar colours, and passes the
 * slab with the threshold bands to tierProgress for the bar's length. One check of the card's
 * status both dims the tile and disables its shop button, so the two agree.
 */
import { StyleSheet, Text, View } from "react-native";
import { CLASSIC_DIAMOND, GOLD_DIAMOND, PLATINUM_DIAMOND } from "../../../assets/icons/tiers";
import { Gradient } from "../../../components/media/Gradient";
import { InfoRow } from "../../../components/shopperPage/Section";
import { pageStyles } from "../../../components/shopperPage/styles";
import { TextButton } from "../../../components/shopperPage/TextButton";
import { UIStrings } from "../../../config/uiStrings";
import { getBrandColors } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { rupeesOrZero, toIndianCurrency } from "../../../utils/catalogue/prices";
import { getDateDDMMM, getDateDDMMMYYYY } from "../../../utils/text/times";
import type { LoyaltyBand, LoyaltyCard, LoyaltyLogEntry } from "../state/loyaltySlice";
import { BrandCard } from "./BrandCard";
import { signed, tierProgress } from "./entries";

const { navyblue, textGray2, darkplatanium, darkplatanium2, darkOrange, darkOrange2 } = themeColors;
/**
 * Each tier pairs a diamond icon with the two gradient colours of its progress bar.
 */
const CLASSIC = { Diamond: CLASSIC_DIAMOND, fill: [navyblue, textGray2] };
const GOLD = { Diamond: GOLD_DIAMOND, fill: [darkOrange2, darkOrange] };
/**
 * Keys are in lower case because the lookup lowers the slab's name first. Gold has no entry here:
 * it is the fallback for names that aren't listed.
 */
const TIERS = new Map([
  ["silver", CLASSIC],
  ["classic", CLASSIC],
  ["platinum", { Diamond: PLATINUM_DIAMOND, fill: [darkplatanium, darkplatanium2] }],
]);

/**
 * Strict equality: a missing status, or "1" as text, counts as inactive.
 */
export const isActiveCard = (card: LoyaltyCard) => card.loyality_display_status === 1;

type CardProps = { data: LoyaltyCard; threshold: LoyaltyBand[]; onOpenDetail: () => void };

export function LoyaltyCardItem({ data, threshold, onOpenDetail }: CardProps) {
  const { slab_info: slab, expiry_info: expiry } = data;
  // "Platinum" becomes "platinum" and finds its entry. A card without slab_info looks up "", which
  // has no entry, and so gets the gold look instead of failing on the missing name.
  const { Diamond, fill } = TIERS.get(slab?.current_slab.toLowerCase() ?? "") ?? GOLD;
  // False for zero as well as for missing points, which hides the diamond and the rupee value; the
  // points figure itself is still drawn. It also narrows slab for the compiler, so the value can
  // be read below without another check.
  const hasPoints = !!slab?.loyalty_points;
  return (
    <BrandCard brand={data} headHeight={73} isActive={isActiveCard(data)}>
      <View style={myLoyaltyCardItemStyles.pointsRow}>
        {hasPoints && <Diamond width={35} height={35} />}
        <View>
          <Text style={[pageStyles.strong, myLoyaltyCardItemStyles.pointText]}>
            {toIndianCurrency(slab?.loyalty_points)}
            <Text
              style={[pageStyles.hint, myLoyaltyCardItemStyles.pointTextPt]}
            >{` ${UIStrings.PT} `}</Text>
          </Text>
          {hasPoints && (
            <Text style={pageStyles.hint}>{`(${rupeesOrZero(slab.loyalty_points_value)})`}</Text>
          )}
        </View>
      </View>
      <LoyaltyProgress
        percentage={tierProgress(slab, threshold)}
        defaultColor={getBrandColors(data.shop_id).loyaltyProgressDefault}
        completedColor={fill}
      />
      <Text
        style={[
          pageStyles.hint,
          myLoyaltyCardItemStyles.expiry,
          !!expiry?.points && myLoyaltyCardItemStyles.expiring,
        ]}
      >
        {expiry?.points
          ? `${expiry.points} ${UIStrings.POINTS_EXPIRING} ${getDateDDMMM(expiry.expiryDate)}`
          : `0 ${UIStrings.POINTS}`}
      </Text>
      <TextButton
        text={UIStrings.SHOP_NOW}
        label={`${UIStrings.SHOP_NOW}: ${data.brandTitle}`}
        disabled={!isActiveCard(data)}
        onPress={onOpenDetail}
      />
    </BrandCard>
  );
}

type ProgressProps = { percentage: number; defaultColor: string; completedColor: string[] };

/**
 * The percentage becomes the width as it stands, so it has to lie within 0 to 100, which
 * tierProgress ensures. Purchases of 2,500 towards a maximum of 10,000 give 25, a bar a quarter
 * full; a tier without a matching band gives 0.
 */
const LoyaltyProgress = ({ percentage, defaultColor, completedColor }: ProgressProps) => (
  <View
    role="progressbar"
    aria-label="Purchases in this tier"
    aria-valuenow={percentage}
    style={[loyaltyProgressStyles.progressBar, { backgroundColor: defaultColor }]}
  >
    <Gradient
      colors={completedColor}
      angle={90}
      style={[loyaltyProgressStyles.progressBar, { width: `${percentage}%` }]}
    />
  </View>
);

export function LoyaltyHistoryItem({ data }: { data: LoyaltyLogEntry }) {
  // Points use the default of 0 decimals, where the credit history asks for 2. The sign comes from
  // the type here as well, whatever the sign of the point value.
  const { label, sign, amount } = signed(data.type, data.point);
  return (
    <View style={[pageStyles.panel, myLoyaltyHistoryItemStyles.historyItemContainer]}>
      <InfoRow label={UIStrings.DATE} value={getDateDDMMMYYYY(data.event_date)} />
      <InfoRow label={UIStrings.BRAND} value={data.brand} />
      <InfoRow
        label={UIStrings.SOURCE_OF_TRANSACTION}
        value={`${data.transection_type} - ${data.transaction_number}`}
      />
      <InfoRow label={label} value={`${sign} ${amount}`} />
      <InfoRow label={UIStrings.EXPIRE} value={getDateDDMMMYYYY(data.expiry_date) || "-"} />
    </View>
  );
}

const myLoyaltyCardItemStyles = StyleSheet.create({
  pointsRow: {
    minHeight: 42,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
  },
  pointText: { fontSize: 18, lineHeight: 24 },
  pointTextPt: { textTransform: "uppercase" },
  expiry: {
    flexGrow: 1,
    paddingTop: 8,
    borderTopWidth: 1,
    borderTopColor: themeColors.faintGray,
    textAlign: "center",
  },
  expiring: { color: themeColors.textFailed },
});

const loyaltyProgressStyles = StyleSheet.create({
  progressBar: { height: 5, borderRadius: 10, overflow: "hidden" },
});

const myLoyaltyHistoryItemStyles = StyleSheet.create({ historyItemContainer: { gap: 8 } });
