/*
 * Renders campaign banners in two ways. The simpler ones pass their data and a sheet to
 * MediaBanner and vary only the caption position or the media settings. The other two lay out a
 * logo, a heading and either a button or an icon grid by themselves, inside a SectionGate that
 * receives the component. None of them loads anything: all content comes from the data prop.
 */
import { View } from "react-native";
import { IC_LOGO } from "../../../assets/logos/marks";
import { Gradient } from "../../../components/media/Gradient";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeColors as c } from "../../../theme/palette";
import { withAlpha } from "../../../utils/catalogue/images";
import type { AemComponent } from "../../../utils/cms";
import { AemConstants } from "../../aemConstants";
import { usable } from "../../sections";
import { MediaBanner } from "../brand/banners";
import { IconGrid } from "../kinds/IconGrid";
import { BannerText } from "../parts/BannerText";
import { CtaGroup, fadingCta, justOpen } from "../parts/CtaGroup";
import { SectionGate } from "../parts/SectionGate";
import * as styles from "./styles";

type Props = { data: AemComponent };

/**
 * Its number sets a variant of the sheet that KidsPartyCollection shares, so edits to that sheet
 * touch both banners.
 */
export const FestivalCollection = ({ data }: Props) => (
  <MediaBanner data={data} s={styles.festivalCollectionStyle(20)} caption="above" />
);

/** Its `style` tells where the picture stands. */
export function KidsPartyCollection({ data }: Props) {
  // The value is needed twice, for the caption position and for the sheet: BOTTOM yields "above"
  // with 40, TOP yields "under" with 20, and anything else yields "none" with 20.
  const isBelow = data.style === AemConstants.BOTTOM;
  const others = data.style === AemConstants.TOP ? "under" : "none";
  return (
    <MediaBanner
      data={data}
      s={styles.festivalCollectionStyle(isBelow ? 40 : 20)}
      caption={isBelow ? "above" : others}
      media={{ video: undefined }}
    />
  );
}

export function HeroBannerOther({ data }: Props) {
  const { colors, fonts } = useAppTheme();
  const s = styles.heroBannerOther(colors, fonts);
  // With a usable film the expression is false, so imageContainer is not applied to it; that style
  // is meant for the still picture alone.
  return (
    <MediaBanner
      data={data}
      s={s}
      media={{ style: !usable(data.appVideoAem) && s.imageContainer }}
    />
  );
}

export function PerfectFitCampaignFestival({ data }: Props) {
  // The link fields are called learnMore and learnMoreLink, while CtaGroup takes ctaLabel and
  // targetLink. The one-entry list below renames them, each after its own check.
  const s = styles.viewAllProductsButton();
  return (
    <SectionGate of={data}>
      <View style={s.container}>
        <IC_LOGO width={40} height={40} fill={c.bn_night_blue} />
        <BannerText isHeading style={s.learnMore}>
          {data.title}
        </BannerText>
        <CtaGroup
          ctas={[{ ctaLabel: usable(data.learnMore), targetLink: usable(data.learnMoreLink) }]}
          looks={[fadingCta(s.buttonContainer, s.text)]}
          steps={justOpen}
        />
      </View>
    </SectionGate>
  );
}

export function TribeFitCollection({ data }: Props) {
  const s = styles.tribefitStyle();
  // Missing items become an empty list, so the map is not run on undefined. Each icon's caption
  // comes from the alternative text, which makes altText visible content here and not just a
  // description.
  const icons = (data.items ?? []).map(({ image, altText }) => ({
    image: withAlpha(usable(image)),
    title: usable(altText),
  }));
  return (
    <SectionGate of={data}>
      <Gradient colors={[c.bn_text, c.bn_yellow]} angle={90} style={s.mainContainer}>
        <IC_LOGO width={60} height={80} fill={c.bn_night_blue} style={s.Iclogo} />
        <BannerText isHeading style={s.title}>
          {data.title}
        </BannerText>
        <IconGrid icons={icons} s={s} />
      </Gradient>
    </SectionGate>
  );
}
