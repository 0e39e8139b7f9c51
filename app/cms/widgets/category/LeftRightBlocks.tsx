/*
 * Category page blocks made of one picture or video with texts and buttons. Each passes the CMS
 * component itself to StoryBlock as the story, with a sheet from storyStyles that suits the brand
 * or the block. They differ in the press steps they give to picture and buttons, and in how the
 * text is drawn.
 */
import { View } from "react-native";
import { BrandConstants } from "../../../config/brandConstants";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeFonts } from "../../../theme/fonts";
import type { AemComponent } from "../../../utils/cms";
import { onAnalyticsPress } from "../../press";
import { usable } from "../../sections";
import { StoryBlock } from "../kinds/StoryBlock";
import { HELD } from "../parts/CtaGroup";
import { HtmlpParseDisplay } from "../parts/HtmlpParseDisplay";
import { HELD_GRIW } from "../parts/shapes";
import { ctaPressed, HERE, tilePressed } from "../parts/steps";
import * as styles from "./storyStyles";

type Props = { data: AemComponent; selectedApp?: string; icid?: string };

/** A picture or video over a panel with its texts. */
export function MensSports({ data, selectedApp, icid }: Props) {
  const { colors, fonts } = useAppTheme();
  const isQL = selectedApp === BrandConstants.BRAND_KEY_QUILLAN;
  // Both fields must be usable, and the value is then appVideoAem. If either is missing, Quillan's
  // block becomes square with ratio 1; in all other cases the ratio is 375 / 260, about 1.44.
  const video = usable(data.videoURL) && usable(data.appVideoAem);
  return (
    <StoryBlock
      of={data}
      s={isQL ? styles.mensSportsQL(colors, fonts) : styles.mensSports(colors)}
      media={{ plays: "byItself", video, ratio: isQL && !video ? 1 : 375 / 260 }}
      held={isQL ? HELD.ql : undefined}
      onPicture={tilePressed({ cta: data.ctaLabel?.trim(), icid })(data, 0)}
      onCta={ctaPressed()}
    />
  );
}

export function MediaAndDescriptionGRIW({ carouselData: of }: { carouselData: AemComponent }) {
  const { colors } = useAppTheme();
  // The description style is taken out for the View built here; the rest is the sheet for
  // StoryBlock.
  const { description, ...s } = styles.mediaAndDescriptionGRIWStyle();
  // One function serves both: the picture's steps are made at once from the component's label and
  // link, the button's on press, with an analytics step put before them.
  const steps = ctaPressed(HERE);
  return (
    <StoryBlock
      of={of}
      s={s}
      media={{ plays: "byItself" }}
      titleColor={of.titleColor}
      underText={
        <View style={description}>
          <HtmlpParseDisplay
            html={usable(of.contentText)}
            fontFamily={themeFonts.interRegular}
            textColor={colors.mainText}
            fontSize={14}
            lineHeight={22}
            textAlign="center"
          />
        </View>
      }
      held={HELD_GRIW}
      onPicture={steps(of.ctaLabel ?? "", of.targetLink)}
      onCta={(label, link) => [onAnalyticsPress(`${label} cta`), ...steps(label, link)]}
    />
  );
}

/** Gravell's tall picture or video, with a header under it. */
export function CLShopMedia({ data }: { data: AemComponent }) {
  const { colors, fonts } = useAppTheme();
  const s = styles.mediaVideoDiscover(colors, fonts);
  return <StoryBlock of={data} s={s} media={{ plays: "byItself" }} onCta={ctaPressed(HERE)} />;
}
