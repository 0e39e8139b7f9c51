/*
 * Shows one CMS component as a story block, with its layout fixed by the styles below. The text is
 * HTML, drawn in the brand's font and colour, and the picture and the button share the same steps
 * when pressed.
 */
import { StyleSheet } from "react-native";
import { buttonPressed, open } from "../../cms/press";
import { usable } from "../../cms/sections";
import { face } from "../../cms/widgets/kinds/blockSheet";
import { StoryBlock } from "../../cms/widgets/kinds/StoryBlock";
import { HELD } from "../../cms/widgets/parts/CtaGroup";
import { HtmlpParseDisplay } from "../../cms/widgets/parts/HtmlpParseDisplay";
import { useAppTheme } from "../../theme/brandTheme";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import type { AemComponent } from "../../utils/cms";

/** A picture or film over its title, text and button. */
export function GRAirMediaAndDescription({ data }: { data: AemComponent }) {
  const { colors, fonts } = useAppTheme();
  // If this is falsy, no HTML component is made and the block gets nothing under its title.
  const html = usable(data.contentText);
  // The link comes first, then the press with the button's label. As the list is shared, a tap on
  // the picture carries that label too.
  const steps = [open(data.targetLink), buttonPressed(usable(data.ctaLabel))];
  return (
    <StoryBlock
      of={data}
      s={styles}
      media={{ ratio: 16 / 13, fit: "contain" }}
      titleColor={data.titleColor}
      underText={
        html && (
          <HtmlpParseDisplay
            html={html}
            fontFamily={fonts.font2}
            textColor={colors.mainText}
            fontSize={12}
            lineHeight={22}
          />
        )
      }
      held={HELD.dark}
      onPicture={steps}
      onCta={() => steps}
    />
  );
}

/**
 * `StoryBlock` receives these as `s`, so the keys have to keep the names that it reads.
 */
const styles = StyleSheet.create({
  container: { marginTop: 20, marginBottom: 40 },
  caption: { marginTop: 16, marginHorizontal: 20 },
  title: face(themeFonts.oswaldRegular, 18, 32),
  ctas: { marginTop: 16 },
  cta: { height: 40, justifyContent: "center", backgroundColor: themeColors.black },
  ctaText: face(themeFonts.oswaldRegular, 12, 18, themeColors.gr_gold),
});
