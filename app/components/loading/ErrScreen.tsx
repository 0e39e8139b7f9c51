/*
 * Draws the full-page notice for a failed load: a sad shopping bag, a heading, a line of text and
 * a button that calls the handler passed in. errScreen is a plain function that returns an element
 * and keeps no state, so whether the notice goes away depends on what its caller does in onRetry.
 */
import { StyleSheet, Text, View } from "react-native";
import { Ellipse, Path, Svg } from "../../platform/svg";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { ButtonHighlight } from "../buttons/ButtonHighlight";

/**
 * The sides lean outwards from 76 units at the top (x 42 to 118) to 94 at the foot (x 33 to 127),
 * both centred on x = 80 like the shadow.
 */
const BAG = "M42 54h76l9 76a4 4 0 0 1-4 4H37a4 4 0 0 1-4-4z";
/**
 * Handle, two eyes and mouth in one path. The mouth's control point lies 14 units above its ends,
 * and since y grows downwards, that bends it into a frown.
 */
const LINES = "M60 68V40a20 20 0 0 1 40 0v28M64 92l8 0M88 92l8 0M66 116q14-14 28 0";

export const SadBag = () => (
  <Svg width={160} height={152} viewBox="0 0 160 152" fill="none">
    <Ellipse cx={80} cy={142} rx={62} ry={6} fill={themeColors.faintGray} />
    <Path d={BAG} fill={themeColors.screenBgGray} stroke={themeColors.black} strokeWidth={2.5} />
    <Path d={LINES} stroke={themeColors.black} strokeWidth={2.5} strokeLinecap="round" />
  </Svg>
);

/** Stands in place of a screen whose data didn't come. */
export const errScreen = (onRetry: () => void) => (
  <View style={errStyles.page}>
    <SadBag />
    <Text role="heading" style={errStyles.title}>
      UH-OH
    </Text>
    <Text style={errStyles.text}>{" Something went wrong. Try refreshing the page."}</Text>
    <ButtonHighlight
      label="Retry"
      style={errStyles.button}
      textStyle={errStyles.label}
      onPress={onRetry}
    />
  </View>
);

const errStyles = StyleSheet.create({
  page: { flex: 1, minHeight: 500, alignItems: "center", justifyContent: "center" },
  title: {
    marginTop: 32,
    color: themeColors.black,
    fontFamily: themeFonts.heebo,
    fontSize: 22,
  },
  text: {
    marginTop: 8,
    color: themeColors.midBlue1,
    fontFamily: themeFonts.heebo,
    fontSize: 14,
  },
  button: {
    width: "50%",
    height: 40,
    marginTop: 18,
    borderRadius: 5,
    justifyContent: "center",
    backgroundColor: themeColors.black,
  },
  label: {
    color: themeColors.white,
    fontFamily: themeFonts.heebo,
    fontSize: 14,
  },
});
