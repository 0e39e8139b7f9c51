/*
 * Captures the differences between two landing pages as two objects of one type, holding sizes,
 * colours and what a press does. Widgets read the values and ask for steps without having to know
 * which page they are on. The step functions return lists that the widget passes on to press, and
 * the order within a list is chosen per page and per element.
 */
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import type { PictureFit } from "../../../components/media/Picture";
import { AppConstants } from "../../../config/appConstants";
import { themeColors } from "../../../theme/palette";
import type { AemComponent, AemItem } from "../../../utils/cms";
import {
  bannerPressed,
  buttonPressed,
  nameOf,
  open,
  type Page,
  type Step,
  track,
} from "../../press";
import { usable } from "../../sections";

/** How the widgets of the customisation page and of the monogram page differ. */
export type LandingKind = {
  /**
   * The ground colours the block of words that goes with the picture, not the picture.
   */
  banner: { ratio: number; fit: PictureFit; ground?: string };
  /** Without them the top banner has no link and no button. */
  bannerSteps?: (component: AemComponent) => Step[];
  /**
   * Undefined means that no logo is drawn.
   */
  logoSize: (brand?: string) => number | undefined;
  videoHeight: (brand?: string) => number;
  buttonSteps: (component: AemComponent) => Step[];
  row: { ground: string; fit: PictureFit; hasText: boolean };
  rowSteps: (item: AemItem, index: number) => Step[];
  card: { height: number; hasTitle: boolean };
  cardSteps: (item: AemItem, component: AemComponent) => Step[];
};

export const CS_PAGE: Page = {
  pageName: ADOBE_PAGE_NAME.CS_LANDING_PAGE,
  channel: ADOBE_PAGE_CHANNEL.CS_CUSTOMISE,
};

/**
 * Just the fields needed for a name, so that a whole component, a list item or a small literal can
 * be passed.
 */
type Named = Pick<AemItem, "title" | "contentText" | "alt">;

/**
 * The name is the first of title, text and alt that still has characters after trimming, so a
 * title of spaces gives way to the text. If none has, the name is undefined.
 */
export const csBannerPressed = ({ title, contentText, alt }: Named, index = 1) =>
  bannerPressed({
    name: [title, contentText, alt].map((text) => usable(text)?.trim()).find(Boolean),
    widget: AppConstants.HERO_BANNER,
    index,
    on: CS_PAGE,
  });

/**
 * Logo sides by brand key. What happens to a brand that isn't listed is up to each page.
 */
const LOGOS: Record<string, number> = { gr: 70, bn: 18, dv: 18, nq: 18 };

export const CUSTOMISATION: LandingKind = {
  banner: { ratio: 1, fit: "contain" },
  bannerSteps: (component) => [csBannerPressed(component), open(component.targetLink)],
  // An unlisted brand gets undefined here, and so no logo.
  logoSize: (brand = "") => LOGOS[brand],
  videoHeight: (brand) => (brand === "dv" ? 400 : 210),
  buttonSteps: ({ ctaLabel, targetLink }) => [
    buttonPressed(ctaLabel, { on: CS_PAGE }),
    open(targetLink),
  ],
  row: { ground: themeColors.whitishcream, fit: "contain", hasText: true },
  rowSteps: (item) => [open(item.targetLink), csBannerPressed(item)],
  card: { height: 400, hasTitle: false },
  // The item is tracked and opened, but the banner report takes its name from the component around
  // it, so all cards of one component report the same name.
  cardSteps: (item, component) => [track(item), open(item.targetLink), csBannerPressed(component)],
};

export const MONOGRAM: LandingKind = {
  banner: {
    ratio: 1 / AppConstants.GR_HOME_HERO_BANNER_SCALE,
    fit: "stretch",
    ground: themeColors.bgColorSize1,
  },
  // Unlike on the other page, an unlisted brand still gets a logo, with a side of 18; "gr" keeps
  // its 70.
  logoSize: (brand = "") => LOGOS[brand] ?? 18,
  videoHeight: () => 375,
  buttonSteps: ({ targetLink }) => [open(targetLink)],
  row: { ground: themeColors.halfwhite, fit: "cover", hasText: false },
  // The index counts from 0 and the report from 1, so the first row is reported as 1.
  rowSteps: (item, index) => [
    open(item.targetLink),
    track(item),
    bannerPressed({
      name: nameOf(item),
      widget: AppConstants.CHILD_CONTAINER_BANNER,
      index: index + 1,
      on: { pageName: ADOBE_PAGE_NAME.MONOGRAM_LANDING_PAGE, channel: ADOBE_PAGE_CHANNEL.MONOGRAM },
    }),
  ],
  card: { height: 375, hasTitle: true },
  cardSteps: (item) => [track(item), open(item.targetLink)],
};
