/*
 * Draws a list of CMS items as banners, each with a picture, a caption and its buttons. The brand
 * picks a Variant, which decides the looks, the source of the content and whether presses are
 * reported. contentOf brings both kinds of item into one shape, so the drawing code needs few
 * cases. A press follows its link first and is reported afterwards.
 */
import { StyleSheet, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { bannerClick } from "../../../analytics/pages/clicks";
import { ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import { usable } from "../../../cms/sections";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { Touch } from "../../../components/buttons/Touch";
import { Picture } from "../../../components/media/Picture";
import type { AnyBrandKey } from "../../../config/brandKeys";
import { handleAEMNavigation } from "../../../navigation/linkRouter";
import { navigationRef } from "../../../navigation/service";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeColors as c } from "../../../theme/palette";
import type { AemItem } from "../../../utils/cms";
import { adobeClick, CHANNEL } from "./reports";

/**
 * The block, caption, button and label styles are laid over the shared ones at the end, so a
 * variant states only what differs.
 */
type Variant = {
  picture: "mobileImage" | "appImage";
  block?: ViewStyle;
  caption?: TextStyle;
  button: ViewStyle;
  label?: TextStyle;
  labelFont?: "font1" | "font4";
  /** The button's colour while it is held. */
  held?: string;
  /** It has a title, a text and buttons of its own, and the brand's two bars on its picture. */
  isStory?: boolean;
  /** The page that its reports name; null when it sends none. */
  page?: string | null;
};

const framed = (borderColor: string): ViewStyle => ({ borderWidth: 1, borderColor });
/**
 * One colour for caption, label and a thin frame, with no fill.
 */
const inked = (color: string) => ({ caption: { color }, label: { color }, button: framed(color) });
/**
 * A filled button without a frame and with a white label. The caption keeps the shared colour.
 */
const filled = (backgroundColor: string, borderRadius: number) => ({
  button: { backgroundColor, borderRadius },
  label: { color: c.white },
});

/**
 * Stands outside the table because it is also the fallback: ql has no entry there and reaches it
 * that way, as does a brand that isn't listed.
 */
const QL: Variant = { picture: "appImage", ...filled(c.ql_orange, 8), page: null };
/**
 * Later styles win, so dv's "stretch" replaces the shared "center" and its button fills the width
 * less the margins. For bn, a bottom border alone and no side padding leave an underlined label
 * instead of a box.
 */
const VARIANTS: Partial<Record<AnyBrandKey, Variant>> = {
  gr: { picture: "mobileImage", ...inked(c.black) },
  klv: { picture: "mobileImage", ...inked(c.klv_navy_blue) },
  tlm: { picture: "appImage", ...inked(c.tlm_navy_blue) },
  znr: { picture: "appImage", ...filled(c.znr_black, 22) },
  nq: { picture: "appImage", ...filled(c.nq_dark_blue, 6), held: c.nq_red, isStory: true },
  dv: {
    picture: "mobileImage",
    block: { paddingBottom: 50 },
    caption: { fontSize: 18, lineHeight: 26, textTransform: "capitalize" },
    button: { ...framed(c.black), alignSelf: "stretch", marginTop: 6 },
    label: { fontSize: 12, letterSpacing: 0.86 },
    labelFont: "font4",
  },
  bn: {
    picture: "mobileImage",
    block: { backgroundColor: c.bn_night_blue },
    caption: {
      marginHorizontal: 60,
      fontSize: 18,
      lineHeight: 24,
      color: c.bn_yellow,
      textTransform: "uppercase",
    },
    button: {
      paddingHorizontal: 0,
      paddingVertical: 6,
      borderBottomWidth: 1,
      borderColor: c.bn_yellow,
    },
    label: { fontSize: 12, lineHeight: 18, letterSpacing: 0.2, color: c.white },
    labelFont: "font1",
    page: ADOBE_PAGE_NAME.SEARCH_STORE_PAGE,
  },
};

type Button = { ctaLabel?: string; ctaLink?: unknown };

/**
 * A story has its own link for the picture and a list of buttons, which is empty if the CMS sends
 * no array. For other items one button is made from the item itself, so picture and button lead to
 * the same target.
 */
function contentOf(item: AemItem, isStory?: boolean) {
  const { ctaLabel, targetLink, titleLink, title, contentText, imageAlt, itemsButton } = item;
  const buttons: Button[] = Array.isArray(itemsButton) ? itemsButton : [];
  return isStory
    ? { link: titleLink, caption: title, text: contentText, buttons }
    : { link: targetLink, caption: imageAlt, buttons: [{ ctaLabel, ctaLink: targetLink }] };
}

const follow = (link: unknown) => handleAEMNavigation(navigationRef, usable(link));

/** The gift banners with which the locator ends. */
export function LookingGift({ data }: { data: readonly AemItem[] }) {
  const { fonts, selectedApp } = useBrandTheme();
  const variant = (selectedApp && VARIANTS[selectedApp]) || QL;
  // Defaults replace undefined only, not null. A variant without a page thus reports under
  // STORE_SEARCH_PAGE, while the null of QL survives and silences its reports.
  const { page = ADOBE_PAGE_NAME.STORE_SEARCH_PAGE, labelFont = "font3" } = variant;

  // The index is both the React key and the reported position, so the first banner is reported as
  // 0.
  return [...data.entries()].map(([ctaPosition, item]) => {
    const { link, caption, text, buttons } = contentOf(item, variant.isStory);
    // A title of blanks trims to an empty string and gives way to alt. The result is the picture's
    // spoken label as well as its name in reports.
    const bannerName = item.title?.trim() || item.alt?.trim();
    const pressPicture = () => {
      follow(link);
      const linkName = "banner click";
      // The link has been followed by now; only the report is left out.
      if (!page) return;
      bannerClick({
        linkName,
        linkPageName: page,
        channel: CHANNEL,
        bannerName,
        ctaName: linkName,
        ctaPosition,
      });
    };
    return (
      <View key={ctaPosition} style={[styles.block, variant.block]}>
        <Touch label={bannerName} onPress={pressPicture}>
          <Picture source={usable(item[variant.picture])} style={styles.lookingbannerimage}>
            {variant.isStory && <View style={styles.bars} />}
          </Picture>
        </Touch>
        <Text style={[styles.imageAlt, { fontFamily: fonts.font1 }, variant.caption]}>
          {usable(caption)}
        </Text>
        {!!usable(text) && (
          <Text style={[styles.subText, { fontFamily: fonts.font2 }]}>{text}</Text>
        )}
        {buttons.map(({ ctaLabel, ctaLink }) => (
          <ButtonHighlight
            key={ctaLabel ?? ""}
            label={ctaLabel}
            style={[styles.lookingbannercta, variant.button]}
            textStyle={[styles.ctaLabel, { fontFamily: fonts[labelFont] }, variant.label]}
            underlayColor={variant.held}
            onPress={() => {
              follow(ctaLink);
              // Here page only decides whether to report; its name isn't passed on, unlike in the
              // picture's report.
              if (page) adobeClick(ctaLabel);
            }}
          />
        ))}
      </View>
    );
  });
}

/**
 * The picture is square and aligns its content to the lower edge, where a story's bars lie. Their
 * height of 12 includes the border of 6, which leaves 6 of green above 6 of red.
 */
const styles = StyleSheet.create({
  block: { gap: 14, paddingBottom: 36 },
  lookingbannerimage: { aspectRatio: 1, marginBottom: 6, justifyContent: "flex-end" },
  bars: { height: 12, borderBottomWidth: 6, borderColor: c.nq_red, backgroundColor: c.nq_green },
  imageAlt: { marginHorizontal: 20, fontSize: 20, color: c.textBlack, textAlign: "center" },
  subText: { marginHorizontal: 30, fontSize: 14, color: c.textBlack1, textAlign: "center" },
  lookingbannercta: {
    alignSelf: "center",
    marginHorizontal: 20,
    paddingVertical: 12,
    paddingHorizontal: 40,
  },
  ctaLabel: { fontSize: 13, color: c.textBlack, textTransform: "uppercase" },
});
