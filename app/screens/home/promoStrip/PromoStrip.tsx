/*
 * Shows the selected brand's promotional messages on the screens they are flagged for, each as a
 * coloured strip with a link and, if wanted, a countdown and a cross. The container picks the
 * entries from the store, and each strip checks its own dates. A strip goes in two ways: the end
 * of its countdown is kept in its own state, while the cross writes to the store, so that closing
 * holds on every screen that reads it.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { open, press } from "../../../cms/press";
import { isNotEmptyAem, showSection, usable } from "../../../cms/sections";
import { useCountdown } from "../../../cms/useCountdown";
import { IconButton } from "../../../components/buttons/IconButton";
import { Touch } from "../../../components/buttons/Touch";
import { Gradient } from "../../../components/media/Gradient";
import { Marquee } from "../../../components/texts/Marquee";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { useAppDispatch, useBrandState, usePromostripState } from "../../../store/accessors";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { checkValidity } from "../../../utils/cms";
import { numberPad } from "../../../utils/text/times";
import { type PromoStripEntry, setStripClosed } from "../state/promoSlice";
import { HtmlDisplay } from "./HtmlDisplay";

type Flag = "allBrandPages" | "blpOrClp" | "homePage" | "pdp" | "plp";

/** The flags of a message that bring it onto a screen. Other screens have none. */
const SHOWN_BY: { readonly [screenName: string]: readonly Flag[] } = {
  [ROUTE_NAMES.BLP]: ["allBrandPages", "blpOrClp"],
  [ROUTE_NAMES.CLP]: ["blpOrClp"],
  [ROUTE_NAMES.TAB_HOME]: ["homePage"],
  [ROUTE_NAMES.PDP]: ["pdp"],
  [ROUTE_NAMES.PLP]: ["plp"],
};

/** The brand's messages for a screen, one below the other. Closing one closes all that can be. */
export function PromoStripContainer({ screenName = "" }: { screenName?: string }) {
  const { selectedApp, selectedStoreId = 0 } = useBrandState();
  const { brandPromoStripData, isStripClosed, closedStoreId } = usePromostripState();
  // Closing counts per brand. If closedStoreId holds only 3, the closable messages vanish for
  // store 3 and stay for store 4; those without withClose stay in both.
  const isClosed = isStripClosed && closedStoreId.includes(selectedStoreId);
  // No brand yet, or a brand without messages, gives an empty list and so no strips.
  const entries = brandPromoStripData[selectedApp ?? ""] ?? [];
  // An entry needs showSection's consent, one of the screen's flags, and not to be closed. A
  // message with only allBrandPages shows on BLP but not on CLP. A screen name that SHOWN_BY lacks
  // yields undefined, which React draws as nothing.
  return entries.map(
    (entry, index) =>
      showSection(entry) &&
      SHOWN_BY[screenName]?.some((flag) => entry[flag]) &&
      !(isClosed && entry.withClose) && (
        // biome-ignore lint/suspicious/noArrayIndexKey: messages have no ids, and their order stands
        <HomePromoStrip key={`${index} ${entry.endDate}`} data={entry} />
      ),
  );
}

function HomePromoStrip({ data }: { data: PromoStripEntry }) {
  const dispatch = useAppDispatch();
  const { selectedStoreId = 0 } = useBrandState();
  const { colors, fonts } = useAppTheme();
  // Needed because the passing of the end date renders nothing by itself: the timer's onEnd sets
  // this, and the render that follows removes the strip.
  const [isOver, setIsOver] = useState(false);
  // Must stay below the hooks, which React needs in the same order on each render. The dates are
  // checked only when the strip renders, so one without a timer stays past its end until something
  // renders it again.
  if (isOver || !checkValidity(data.startDate, data.endDate)) return null;

  // The message, the timer and the cross all take this colour; the theme's stands in when the CMS
  // gives none.
  const textColor = isNotEmptyAem(data.textColor) ? data.textColor : colors.promoStripText;
  const message = (
    <HtmlDisplay
      html={usable(data.textApp)}
      fontFamily={fonts.promoStrip}
      textColor={textColor}
      fontSize={12}
      lineHeight={18}
    />
  );
  // targetLinkA goes before targetLink when it is usable. The cross stands beside the Touch, not
  // within it, so that closing a strip doesn't also open its link.
  return (
    <Gradient
      colors={isNotEmptyAem(data.stripColor) ? data.stripColor : colors.promoStripGradient}
      angle={90}
      style={homePromoStripStyles.linearGradient}
    >
      <Touch role="link" onPress={() => press(open(usable(data.targetLinkA) ?? data.targetLink))}>
        {data.scrollContent ? (
          <Marquee style={homePromoStripStyles.marquee}>{message}</Marquee>
        ) : (
          <View style={homePromoStripStyles.textContainer}>{message}</View>
        )}
        {data.enablePromoTimer && (
          <HomePromoStripTimer data={data} color={textColor} onEnd={() => setIsOver(true)} />
        )}
      </Touch>
      {data.withClose && (
        <IconButton
          icon="IC_CROSS"
          label="Close"
          size={16}
          color={textColor}
          onPress={() => dispatch(setStripClosed({ storeId: selectedStoreId }))}
          style={homePromoStripStyles.crossIcon}
        />
      )}
    </Gradient>
  );
}

type TimerProps = { data: PromoStripEntry; color: string; onEnd: () => void };

function HomePromoStripTimer({ data, color, onEnd }: TimerProps) {
  const left = useCountdown(data, onEnd);
  if (!left) return null;
  const label = usable(data.endInLabel);
  const { days, hrs, min, sec } = left;
  // Three units show in either case. With 1 day, 2 hours and 5 minutes left they are Days, Hours
  // and Mins; with 2 hours, 5 minutes and 9 seconds left they are Hours, Mins and Secs.
  const units: [number, string][] = [
    [hrs, "Hours"],
    [min, "Mins"],
  ];
  if (days > 0) units.unshift([days, "Days"]);
  else units.push([sec, "Secs"]);
  // The label joins the plain values into one phrase, such as "2 Hours 5 Mins 9 Secs" after
  // endInLabel, whereas the visible numbers go through numberPad.
  return (
    <View
      role="timer"
      aria-label={`${label ?? ""} ${units.map((unit) => unit.join(" ")).join(" ")}`}
      style={homePromoStripStyles.timerContainer}
    >
      {label && <Text style={[homePromoStripStyles.timerLabel, { color }]}>{label}</Text>}
      {units.map(([value, unit]) => (
        <View key={unit} style={homePromoStripStyles.timerValueContainer}>
          <Text style={[homePromoStripStyles.timerNumber, { color }]}>{numberPad(value)}</Text>
          <Text style={[homePromoStripStyles.timerText, { color }]}>{unit}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The white of timerText doesn't show: the timer puts its own colour later in the style array, and
 * the later entry wins.
 */
const homePromoStripStyles = StyleSheet.create({
  linearGradient: { paddingVertical: 7 },
  marquee: { width: "93%" },
  textContainer: { marginHorizontal: 30 },
  crossIcon: { position: "absolute", top: -6, end: 0 },
  timerContainer: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    marginTop: 5,
  },
  timerLabel: { marginStart: 14, fontFamily: themeFonts.oswaldRegular, fontSize: 10 },
  timerValueContainer: { alignItems: "center", marginHorizontal: 14 },
  timerNumber: { fontFamily: themeFonts.oswaldRegular, fontSize: 14 },
  timerText: { fontFamily: themeFonts.interRegular, fontSize: 7, color: themeColors.white },
});
