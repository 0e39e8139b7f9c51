/*
 * Draws the blocks of the made-to-order landing pages from components of the CMS: banners, a logo
 * with text, a video, a carousel and lists. Where the pages differ, a block takes sizes, colours
 * and press steps from the kind it is given. Variants within a page come from strings in the
 * content itself, such as the style of a component or of an item. Texts go through BannerText,
 * which draws nothing for an empty one, so the blocks check for words only where an empty
 * container would otherwise remain.
 */
import { Text, View, type ViewStyle } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Pager } from "../../../components/layout/Pager";
import { Picture } from "../../../components/media/Picture";
import { AppConstants } from "../../../config/appConstants";
import { useAppTheme, useBrandTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import type { AemComponent, AemItem } from "../../../utils/cms";
import { open, press } from "../../press";
import { isNotEmptyAem, usable } from "../../sections";
import { homePageBannerBN } from "../hero/frameStyles";
import { BannerText } from "../parts/BannerText";
import { HtmlpParseDisplay } from "../parts/HtmlpParseDisplay";
import { MediaBlock } from "../parts/MediaBlock";
import { csBannerPressed, type LandingKind } from "./kinds";
import { CSLandingStyles } from "./styles";

type Props = { data: AemComponent; kind: LandingKind };

/**
 * Calls a hook, so components must call it at their top level, before any condition or return.
 */
const useStyles = () => CSLandingStyles(useAppTheme().fonts);
/**
 * Pairs each item with its index, as an array that can be mapped. A missing list becomes an empty
 * one, so callers need no check.
 */
const placed = (items: AemItem[] = []) => [...items.entries()];

/**
 * Draws nothing when the label is empty, which lets the blocks place it without testing the label.
 * The steps are built at the moment of the press, not while drawing.
 */
function Button({ data, kind, style }: Props & { style?: ViewStyle }) {
  const styles = useStyles();
  return (
    isNotEmptyAem(data.ctaLabel) && (
      <Touch onPress={() => press(...kind.buttonSteps(data))} style={[styles.button, style]}>
        <Text style={styles.buttonText}>{data.ctaLabel}</Text>
      </Touch>
    )
  );
}

export function CSInfoBanner({ data, kind }: Props) {
  const styles = useStyles();
  // The ground is taken out because it belongs to the words below; ratio and fit remain and go to
  // the picture as props.
  const { ground, ...shape } = kind.banner;
  // Undefined for a page without banner steps, which removes both the link of the picture and the
  // button. These steps are for the picture alone; the button runs the kind's buttonSteps.
  const steps = kind.bannerSteps?.(data);
  // The label counts only if there will be a button. Otherwise a component with nothing but a
  // label would leave an empty, padded block on a page without banner steps.
  const hasWords = [data.title, data.contentText, steps && data.ctaLabel].some(isNotEmptyAem);
  return (
    <>
      <MediaBlock
        {...shape}
        image={data.appImage}
        priority="high"
        label={data.alt ?? data.title}
        onPress={steps && (() => press(...steps))}
        style={{ backgroundColor: themeColors.placeholder }}
      />
      {hasWords && (
        <View style={[styles.block, { backgroundColor: ground }]}>
          <BannerText isHeading style={styles.title}>
            {data.title}
          </BannerText>
          <BannerText style={styles.text}>{data.contentText}</BannerText>
          {steps && <Button data={data} kind={kind} />}
        </View>
      )}
    </>
  );
}

export function CSInfoView({ data, kind }: Props) {
  const { fonts, colors, selectedApp } = useBrandTheme();
  const styles = useStyles();
  // This one marker decides two things: whether a logo may show, and whether the text gets side
  // margins of 20 instead of 80.
  const hasLogo = data.altText === "logo";
  // Can be false, undefined or a number, hence the double negation where it is used: a bare 0 in
  // the output would be drawn as text outside a Text, which React Native rejects.
  const size = hasLogo && kind.logoSize(selectedApp);
  return (
    <View style={styles.block}>
      {!!size && typeof data.logo === "string" && (
        <Picture
          source={data.logo}
          fit="contain"
          style={[styles.logo, { width: size, height: size }]}
        />
      )}
      <BannerText isHeading style={styles.title}>
        {data.title}
      </BannerText>
      <View style={hasLogo ? styles.wide : styles.narrow}>
        <HtmlpParseDisplay
          html={data.contentText}
          fontFamily={fonts.font2}
          textColor={colors.mainText}
          fontSize={14}
          lineHeight={22}
          textAlign="center"
        />
      </View>
    </View>
  );
}

/**
 * The style of the component picks one of three layouts. "right" puts the text above a looping
 * video and the button below it. "left" has a picture, text and button in one coloured block.
 * Anything else looks like "left", but with the button beneath the block, where it needs vertical
 * margins of its own.
 */
export function CSVideoBanner({ data, kind }: Props) {
  const height = kind.videoHeight(useBrandTheme().selectedApp);
  const styles = useStyles();
  const isLeft = data.style === "left";
  // Only spaces in the video address are replaced, so "a b.mp4" becomes "a%20b.mp4" and escapes
  // already in it aren't encoded a second time.
  return data.style === "right" ? (
    <View style={styles.block}>
      <BannerText style={styles.text}>{data.contentText}</BannerText>
      <MediaBlock
        plays="endlessly"
        image={data.appImage}
        video={data.appVideoAem?.replaceAll(" ", "%20")}
        style={{ height }}
      />
      <Button data={data} kind={kind} />
    </View>
  ) : (
    <>
      <View style={[styles.block, styles.pictured]}>
        <MediaBlock image={data.appImage} style={{ height: 375 }} />
        <BannerText style={styles.large}>{data.contentText}</BannerText>
        {isLeft && <Button data={data} kind={kind} />}
      </View>
      {!isLeft && <Button data={data} kind={kind} style={styles.alone} />}
    </>
  );
}

/**
 * In each style list the later entry wins, so the dots keep the frame's shape but take the colour
 * given here. A press on a slide only opens its link, without a report of its own.
 */
function CSLpCarousel({ items = [] }: Pick<AemComponent, "items">) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  const frame = homePageBannerBN("");
  return (
    <Pager
      data={items}
      loop
      showArrows
      arrowColor={themeColors.white}
      arrowSize={30}
      autoPlay={AppConstants.BANNER_AUTOPLAY_TIMEOUT * 1000}
      dotsStyle={[styles.dots, frame.dotContainer]}
      dotStyle={[frame.dotBN, { backgroundColor: themeColors.textWhite1 }]}
      activeDotStyle={[frame.activestyleBN, { backgroundColor: colors.pdpIcCart }]}
      previousStyle={frame.previousButton}
      nextStyle={frame.nextButton}
      renderItem={({ image, alt, targetLink }) => (
        <MediaBlock
          image={image}
          label={alt}
          onPress={() => press(open(targetLink))}
          style={frame.wrapper}
        />
      )}
    />
  );
}

/**
 * The label serves twice, as the heading and on the button, so an empty one removes both while the
 * text and the carousel stay.
 */
export function CSExploreBtn({ data, kind }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.block}>
      <BannerText isHeading style={styles.title}>
        {data.ctaLabel}
      </BannerText>
      <BannerText style={styles.text}>{data.contentText}</BannerText>
      <CSLpCarousel items={data.items} />
      <Button data={data} kind={kind} />
    </View>
  );
}

/**
 * Each item picks its own form, so rows and cards can alternate within one list.
 */
export function CSListInfo({ data, kind }: Props) {
  const styles = useStyles();
  const row = (item: AemItem, index: number) => {
    // Dropping the text here keeps it out of both the check and the drawing below. If neither
    // title nor text is left, the column of words is missing and the picture, which has flex 1,
    // fills the whole row.
    const text = kind.row.hasText ? item.contentText : undefined;
    return (
      <Touch
        key={index}
        disabled={!item.targetLink}
        label={usable(item.title) ? undefined : item.alt}
        onPress={() => press(...kind.rowSteps(item, index))}
        style={[styles.row, { backgroundColor: kind.row.ground }]}
      >
        <Picture source={usable(item.appImage)} fit={kind.row.fit} style={styles.half} />
        {[item.title, text].some(isNotEmptyAem) && (
          <View style={styles.rowTexts}>
            <BannerText style={styles.rowText}>{item.title}</BannerText>
            <BannerText style={styles.rowText}>{text}</BannerText>
          </View>
        )}
      </Touch>
    );
  };
  // The steps get the component as well as the item, because one of the pages names its report
  // after the component.
  const card = (item: AemItem, index: number) => (
    <MediaBlock
      key={index}
      image={item.appImage}
      label={usable(item.title) ?? item.alt}
      onPress={() => press(...kind.cardSteps(item, data))}
      style={[styles.card, { height: kind.card.height }]}
    >
      {kind.card.hasTitle && (
        <View style={styles.bar}>
          <BannerText style={styles.barText}>{item.title}</BannerText>
        </View>
      )}
    </MediaBlock>
  );
  // An item with the style "bottom" becomes a row, any other a card. Both are called as plain
  // functions and not used as components, so they set the key on the element they return and must
  // not call hooks.
  return placed(data.data).map(([index, item]) =>
    (item.style === "bottom" ? row : card)(item, index),
  );
}

/**
 * The report gets only title and alt, so its name is the title or, if that is blank, the alt text.
 */
export function CSFestiveBanners({ data }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.block}>
      <BannerText isHeading style={styles.title}>
        {data.title}
      </BannerText>
      {placed(data.items).map(([index, { appImage, targetLink, title, alt }]) => (
        <MediaBlock
          key={index}
          image={appImage}
          label={usable(title) ?? alt}
          onPress={() => press(open(targetLink), csBannerPressed({ title, alt }, index))}
          style={styles.tile}
        />
      ))}
    </View>
  );
}
