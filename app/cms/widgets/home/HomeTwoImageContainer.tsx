/*
 * Shows a dated campaign: a logo and, beneath it, up to two pictures in a row, each with its own
 * link and panel of text. isCampaignOn decides first, from the CMS's show flag and the two dates,
 * and when it says no nothing is drawn. The check is exported, so it can be asked without
 * rendering the section.
 */
import { Text, View } from "react-native";
import { Picture } from "../../../components/media/Picture";
import type { BrandFonts } from "../../../theme/brands";
import { useAppTheme } from "../../../theme/brandTheme";
import { W } from "../../../theme/metrics";
import { sheet } from "../../../theme/sheet";
import { checkValidity } from "../../../utils/catalogue/prices";
import type { AemComponent, AemItem } from "../../../utils/cms";
import { AemConstants } from "../../aemConstants";
import { open, press } from "../../press";
import { isNotEmptyAem, usable } from "../../sections";
import { MediaBlock } from "../parts/MediaBlock";

/**
 * The CMS items are cast to this type and not checked against it, so these fields may be absent at
 * run time.
 */
type Half = AemItem & {
  titleOImage?: string;
  titleOImageColor?: string;
  ctaLabelColor?: string;
  ctaBgColor?: string;
};

/** A campaign is on only if the CMS says so, and between its dates if it has any. */
export const isCampaignOn = ({ showSection, startDate, endDate }: AemComponent) =>
  showSection === AemConstants.SHOW && checkValidity(startDate, endDate);

/** Two pictures side by side, each with its link. */
export function HomeTwoImageContainer({ data }: { data: AemComponent }) {
  // React needs hooks to run in the same order on each render, so the theme is read before the
  // early return.
  const s = twoImgContainerStyle(useAppTheme().fonts);
  // Judged anew on each render; nothing here schedules one for the moment a date passes.
  if (!isCampaignOn(data)) return null;
  // Items after the second are dropped, and a missing list gives no halves. A single item fills
  // the left 50% and leaves the right side blank.
  const halves = (data.items ?? []).slice(0, 2) as Half[];
  // A half without a link gets no onPress, rather than one with nothing to open. The text panel
  // depends on ctaLabel alone: without it the title is not drawn, though it still serves as the
  // label of the picture. The key is appImage, so the two pictures have to differ.
  return (
    <View style={s.box}>
      <Picture source={usable(data.appImageLogo)} fit="stretch" style={s.logo} />
      <View style={s.container}>
        {halves.map((half) => (
          <View key={half.appImage} style={s.half}>
            <MediaBlock
              image={half.appImage}
              style={s.img}
              label={usable(half.titleOImage)}
              onPress={
                isNotEmptyAem(half.targetLink) ? () => press(open(half.targetLink)) : undefined
              }
            >
              {isNotEmptyAem(half.ctaLabel) && (
                <View style={[s.pressableStyle, { backgroundColor: half.ctaBgColor }]}>
                  <Text style={[s.text, { color: half.titleOImageColor }]}>
                    {usable(half.titleOImage)}
                  </Text>
                  <Text style={[s.text, { color: half.ctaLabelColor }]}>{half.ctaLabel}</Text>
                </View>
              )}
            </MediaBlock>
          </View>
        ))}
      </View>
    </View>
  );
}

const twoImgContainerStyle = sheet((fonts: BrandFonts) => {
  const width = W - 40;
  // Each half is width / 2 wide and width / 1.2 high. With a W of 400, width is 360 and a half
  // measures 180 by 300.
  return {
    box: { alignItems: "center", paddingBottom: 20 },
    logo: { width, height: 90, marginTop: 20 },
    container: { width, flexDirection: "row", marginTop: 20, borderRadius: 8, overflow: "hidden" },
    half: { width: "50%" },
    img: { height: width / 1.2 },
    pressableStyle: {
      position: "absolute",
      bottom: 15,
      alignSelf: "center",
      alignItems: "center",
      minWidth: "70%",
      paddingVertical: 6,
      paddingHorizontal: 8,
      borderRadius: 8,
    },
    text: {
      fontFamily: fonts.font1,
      fontSize: 14,
      textAlign: "center",
      textTransform: "uppercase",
    },
  };
});
