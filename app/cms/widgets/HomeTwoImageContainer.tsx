/*
 * Draws a campaign as a logo above at most two pictures in a row, each with an optional link and
 * an optional caption box. Nothing is drawn unless `isCampaignOn` accepts the section's flag and
 * dates; it is exported, so the same test can be made elsewhere.
 */
import { StyleSheet, Text, View } from "react-native";
import { Picture } from "../../components/Picture";
import { useAppTheme } from "../../theme/brandTheme";
import { W } from "../../theme/metrics";
import type { AemComponent, AemItem } from "../../utils/cms";
import { checkValidity } from "../../utils/prices";
import { AemConstants } from "../aemConstants";
import { open, press } from "../press";
import { isNotEmptyAem, usable } from "../sections";
import { MediaBlock } from "./MediaBlock";

/**
 * The CMS fields are cast to this type without a check, so each stays optional. `titleOImage` is
 * used twice, as the caption and as the picture's label.
 */
type Half = AemItem & {
  titleOImage?: string;
  titleOImageColor?: string;
  ctaLabelColor?: string;
  ctaBgColor?: string;
};

/** A campaign says that it shows. Without dates it has no end. */
export const isCampaignOn = ({ showSection, startDate, endDate }: AemComponent) =>
  showSection === AemConstants.SHOW && checkValidity(startDate, endDate);

/** Two pictures side by side, each with its link. */
export function HomeTwoImageContainer({ data }: { data: AemComponent }) {
  const { fonts } = useAppTheme();
  // Has to stay below the hook, because React needs the same hooks to run on every render.
  if (!isCampaignOn(data)) return null;
  // With `W` at 390 the row is 350 wide, each half 175, and each picture 350 / 1.2, about 292
  // high.
  const width = W - 40;
  const text = [styles.text, { fontFamily: fonts.font1 }];
  // Missing items give an empty row, and a third or later item is dropped.
  const halves = (data.items ?? []).slice(0, 2) as Half[];
  // The caption box hangs on `ctaLabel`: without it the title is not drawn either, but still
  // labels the picture. A half with an empty link gets no press handler at all.
  return (
    <View style={styles.box}>
      <Picture source={usable(data.appImageLogo)} fit="stretch" style={[styles.logo, { width }]} />
      <View style={[styles.container, { width }]}>
        {halves.map((half) => (
          <View key={half.appImage} style={styles.half}>
            <MediaBlock
              image={half.appImage}
              style={{ height: width / 1.2 }}
              label={half.titleOImage}
              onPress={
                isNotEmptyAem(half.targetLink) ? () => press(open(half.targetLink)) : undefined
              }
            >
              {isNotEmptyAem(half.ctaLabel) && (
                <View style={[styles.pressableStyle, { backgroundColor: half.ctaBgColor }]}>
                  <Text style={[text, { color: half.titleOImageColor }]}>{half.titleOImage}</Text>
                  <Text style={[text, { color: half.ctaLabelColor }]}>{half.ctaLabel}</Text>
                </View>
              )}
            </MediaBlock>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: "center", paddingBottom: 8 },
  logo: { height: 90, marginTop: 20 },
  container: { flexDirection: "row", marginTop: 20, borderRadius: 8, overflow: "hidden" },
  half: { width: "50%" },
  pressableStyle: {
    position: "absolute",
    bottom: 15,
    alignSelf: "center",
    alignItems: "center",
    width: "70%",
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderRadius: 8,
  },
  text: { fontSize: 14, textAlign: "center", textTransform: "uppercase" },
});
