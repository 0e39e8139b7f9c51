import { AemConstants as T } from "../../app/cms/aemConstants";
import { BrandConstants } from "../../app/config/brandConstants";
import type { BrandKey } from "../../app/config/brandKeys";
import type { AemComponent, AemItem } from "../../app/utils/cms";
import type { DepartmentKey } from "../catalogue/assortment";
import type { ClothName } from "../pictures/cloths";
import type { CutName } from "../pictures/cuts/table";
import type { Subject } from "../pictures/scenes/outfits";
import type { SceneName } from "../pictures/scenes/scenePicture";
import { POSTS } from "./blog";
import { looksOf } from "./looks";
import { styleUpTree } from "./styleUp";

/** A banner's scene, who or what it shows, and which variant. The component knows the shape. */
export type Shot = readonly [scene: SceneName, subject: Subject, seed: number];
/** A label and where it leads. */
export type Cta = readonly [label: string, link: string];

type Group = "men" | "women" | "kids" | "footwear" | "accessories" | "innerwear";
/** The list of a category. */
export const list = (category: DepartmentKey | Group | "new-arrivals" | "sale") => `/c/${category}`;

const midnight = (days: number) => {
  const date = new Date();
  date.setHours(24 * days, 0, 0, 0);
  return date.toISOString();
};
/** The dates of what shows today: from some days ago to the midnight in so many days. */
export const live = (days = 30) => ({ startDate: midnight(-7), endDate: midnight(days) });

/** Width to height of a hero slide, as the brand's look has it. */
const HERO: Record<BrandKey, string> = {
  bn: "100x110",
  tlm: "100x176",
  znr: "100x147",
  dv: "100x116",
  nq: "100x166",
  klv: "100x158",
  ql: "100x175",
  gr: "100x172",
};

/** The same of a look, where it isn't a square. */
const LOOK: { readonly [key in BrandKey]?: string } = { tlm: "9x10", ql: "2x3" };

type Shapes = { readonly [key in BrandKey]?: string };
/** The same of the content blocks, where a brand's isn't the usual one. */
const BLOG: Shapes = { tlm: "10x13", klv: "100x93" };
const OVERLAY: Shapes = { ql: "2x1", dv: "4x5", gr: "4x5" };
const ABOUT: Shapes = { bn: "7x9", ql: "7x9", nq: "6x5" };
const DISCOVER: Shapes = { tlm: "1x1", ql: "16x21" };

/** The cloth of each brand that is dark enough for white texts, where it isn't the usual one. */
const DARK_CLOTH: { readonly [key in BrandKey]?: number } = { tlm: 3, ql: 0, gr: 2 };

/** A title, its picture and where it leads. */
type Tile = readonly [title: string, shot: Shot, link: string];
/** The same without a link. */
type Caption = readonly [caption: string, shot: Shot];
/** The same with a second line. */
type Card = readonly [title: string, text: string, shot: Shot, link: string];

const ctaFields = (ctas: readonly Cta[]) =>
  Object.fromEntries(
    ctas.flatMap(([label, link], i) => {
      const n = ["One", "Two", "Three"][i];
      return [
        [`ctaLabel${n}`, label],
        [`targetLink${n}`, link],
      ];
    }),
  );

const PROMO = "qel-mallora-aem/components/header/promo";
export const SILK = { appVideoSrc: "/cms/media/silk.mp4", appImage: "/cms/media/silk.jpg" };

export type Slide = {
  shot?: Shot;
  /** In place of a shot. */
  film?: string;
  title?: string;
  text?: string;
  color?: string;
  ctas?: readonly Cta[];
};

/** A component that its editors have switched on. */
export const component = (type: string, fields: AemComponent): AemComponent => ({
  ":type": type,
  showSection: T.SHOW,
  ...fields,
});

/** Writes the components of one brand's pages, as its editors would fill them in. */
export function componentsOf(brand: BrandKey) {
  const picture = ([scene, subject, seed]: Shot, ratio: string) =>
    `/images/scene/${brand}/${scene}/${subject}/${ratio}/${seed}.webp`;
  /** A film of `media/` under its first picture. Left out, it is silk in motion, under a cloth of the brand. */
  const filmed = (ratio: string, film?: string) => ({
    appVideoSrc: film ? `/cms/media/${film}.mp4` : SILK.appVideoSrc,
    appImage: film
      ? `/cms/media/${film}.jpg`
      : picture(["cloth", "men", DARK_CLOTH[brand] ?? 1], ratio),
  });
  const tiles = (rows: readonly Tile[], ratio: string) =>
    rows.map(([title, shot, link]) => ({
      title,
      alt: title,
      appImage: picture(shot, ratio),
      image: picture(shot, ratio),
      targetLink: link,
      ...live(),
    }));
  /** The brand's looks. The picture with the tag "app" is an upright one. */
  const lookEntries = (ratio: string, slideOf?: (at: number) => string | false) =>
    looksOf(brand).map(({ shot, ...look }, at) => ({
      ...look,
      appImage: picture(shot, ratio),
      bagIcon: "/images/img/app/brands/mallora/Icons/shopping-bag.svg",
      itemsImages: [{ appLImage: picture(shot, "2x3"), tags: "app", tagCarousel: slideOf?.(at) }],
    }));
  const rail = (componentSelection: string, componentPosition: number, fields: AemComponent) =>
    component(T.AEM_RECOMMENDATION, {
      componentSelection,
      componentPosition,
      algonomyPlaceHolder: `home_page.${componentSelection}_${componentPosition}`,
      ...live(),
      ...fields,
    });

  return {
    picture,
    lookEntries,

    hero: (slides: readonly Slide[], more: AemComponent = {}) =>
      component(T.AEM_HERO_BANNER, {
        data: slides.map(
          ({ shot, film, title, text, color, ctas = [] }): AemItem => ({
            bannerType: shot ? "hero-banner" : "video-banner",
            defaultBanner: true,
            title: title ?? "",
            alt: title ?? "",
            contentText: text ?? "",
            bannerTextColor: color ?? "",
            ...(shot ? { appImage: picture(shot, HERO[brand]) } : filmed(HERO[brand], film)),
            ...ctaFields(ctas),
            ctaLabel: ctas[0]?.[0] ?? "",
            items: [],
          }),
        ),
        ...more,
      }),

    /** A loud headline without a picture. */
    shout: (title: string, contentText: string, ctas: readonly Cta[]) =>
      component(T.AEM_HERO_BANNER, {
        bannerType: "short-banner",
        data: [
          {
            title,
            contentText,
            items: ctas.map(([ctaLabel, targetLink]) => ({ ctaLabel, targetLink })),
            ...live(),
          },
        ],
      }),

    /** Pinned above the page in most brands. */
    categories: (rows: Parameters<typeof tiles>[0], sectionHeader = "Shop by category") =>
      component(T.AEM_SHOP_BY_CATEGORY, {
        mobileFix: T.TOP,
        sectionHeader,
        data: tiles(rows, brand === "gr" ? "4x3" : "1x1"),
      }),

    newArrivals: (title: string, tabs: readonly Cta[], position = 1) =>
      rail(T.NEW_ARRIVAL, position, {
        title,
        ctaLabel: "View all",
        targetLink: list("new-arrivals"),
        items: tabs.map(([label, targetLink]) => ({ title: label, targetLink })),
      }),
    recommended: (title: string, position = 2) =>
      rail(T.RECOMMENDED_YOU, position, { title, items: [] }),
    /** Products at a price for a few days. */
    flashDeal: (title: string, days: number, position = 3) =>
      rail(T.FLASH_DEAL, position, { title, items: [], enablePromoTimer: true, ...live(days) }),

    signUp: (title: string, subTitle: string, contentText: string, signUp: string, shot: Shot) =>
      component(T.AEM_SIGNUP_BANNER, {
        componentSelection: T.SIGN_UP,
        title,
        subTitle,
        contentText,
        signUp,
        bannerImageApp: picture(shot, "4x5"),
      }),
    storeFinder: (title: string, subTitle: string) =>
      component(T.AEM_SIGNUP_BANNER, {
        componentSelection: T.LOCATE_STORE,
        title,
        subTitle,
        fieldLabel: "Your area or pin code",
        bannerImageApp: picture(["store", "men", 1], "4x5"),
      }),

    /** Three small promises. */
    promises: (texts: readonly [string, string, string], shot: Shot) =>
      component(T.AEM_USP_BANNER, {
        bgImage: picture(shot, "2x1"),
        items: texts.map((contentText, i) => ({
          contentText,
          image: `/images/img/app/brands/mallora/Icons/white-${["delivery", "returns", "secure"][i]}.svg`,
          targetLink: [
            "/terms-and-conditions/shipping",
            "/commoncontent/exchange-policy",
            "/contactus",
          ][i],
        })),
      }),
    offer: (title: string, text: string, days: number, link: string, shot: Shot) =>
      component(T.AEM_PROMO_BANNER, {
        title,
        text,
        bgImage: picture(shot, "6x5"),
        stripColor: "#111111",
        enablePromoTimer: true,
        endInLabel: "Ends in",
        targetLink: link,
        ...live(days),
      }),

    shoppingFor: (title: string, shot: Shot, ctas: readonly Cta[]) =>
      component(T.AEM_TOP_BOTTOM_IMAGE, {
        style: T.MULTI_CTA,
        title,
        alt: title,
        appImage: picture(shot, "20x13"),
        targetLink: ctas[0]?.[1],
        itemsApp: ctas.map(([ctaLabel, targetLink]) => ({ ctaLabel, targetLink })),
      }),
    discover: (title: string, contentText: string, shot: Shot, [ctaLabel, targetLink]: Cta) =>
      component(T.AEM_TOP_BOTTOM_IMAGE, {
        style: "default",
        title,
        contentText,
        appImage: picture(shot, "4x3"),
        ctaLabel,
        targetLink,
      }),
    film: (title: string, contentText: string, [ctaLabel, targetLink]: Cta, film?: string) => {
      const { appVideoSrc, appImage } = filmed("4x3", film);
      // The left-right block is set in Dravemont's face, the other in the brand's own.
      return component(brand === "dv" ? T.AEM_LEFT_RIGHT_IMAGE : T.AEM_TOP_BOTTOM_IMAGE, {
        title,
        contentText: `<p>${contentText}</p>`,
        appVideoAem: appVideoSrc,
        appImage,
        ctaLabel,
        targetLink,
        items: [],
      });
    },
    story: (title: string, contentText: string, shot: Shot, [ctaLabel, targetLink]: Cta) =>
      component(T.AEM_LEFT_RIGHT_IMAGE, {
        title,
        contentText: `<p>${contentText}</p>`,
        appImage: picture(shot, "16x13"),
        ctaLabel,
        targetLink,
        items: [],
      }),
    choices: (title: string, contentText: string, shot: Shot, ctas: readonly Cta[]) =>
      component(T.AEM_LEFT_RIGHT_IMAGE, {
        cta: T.MULTI_CTA_TYPE,
        title,
        alt: title,
        contentText,
        appImage: picture(shot, "100x115"),
        targetLink: ctas[0]?.[1],
        items: ctas.map(([ctaLabel, targetLink]) => ({ ctaLabel, targetLink })),
      }),

    /** The other brands of the house. */
    sisterBrands: (sectionHeader: string, brands: readonly BrandKey[]) =>
      component(T.AEM_TRENDING_BRANDS, {
        sectionHeader,
        data: brands.map((key) => ({
          title: BrandConstants.BRAND_TITLE_BY_KEY[key],
          appImage: `/images/scene/${key}/hero/men/1x1/1.webp`,
          brandLogo: `/images/img/app/brands/mallora/Icons/${key}.svg`,
          targetLink:
            BrandConstants.BRAND_DATA_BY_ID[BrandConstants.ID_BRAND_MAPPING[key] ?? 0]?.host_url,
        })),
      }),
    /**
     * In Tolmere the looks are dealt out to the slides in turn; in Quillan the slides only stand above them. With
     * `who`, only the looks for them, if the brand has any.
     */
    looks: (
      title: string,
      { slides = [], who }: { slides?: readonly Caption[]; who?: Shot[1] } = {},
    ) => {
      const slideOf = (at: number) => slides.length > 0 && `slide-${at % slides.length}`;
      const all = lookEntries(LOOK[brand] ?? "1x1", slideOf);
      const theirs = all.filter((_, at) => looksOf(brand)[at]?.shot[1] === who);
      return component(T.AEM_SHOP_THE_LOOK, {
        componentSelection: T.LOOKBOOK,
        title,
        ctaLabel: "See the lookbook",
        lookBookPath: `/${brand}/look-book`,
        tags: "app",
        itemsCarousel: slides.map(([caption, shot], i) => ({
          title: caption,
          appLImage: picture(shot, brand === "ql" ? "9x8" : "7x9"),
          tagCarousel: slideOf(i),
        })),
        data: { items: [{ ichildItems: (theirs.length > 0 ? theirs : all).slice(0, 4) }] },
      } as unknown as AemComponent);
    },

    monthlyColour: (
      [colorOfTheMonth, title]: readonly [string, string],
      [bgColor, titleColor]: readonly [string, string],
      /** Something that comes in the colour, as in the address of its picture. */
      garment: `${CutName}/${ClothName}/${string}`,
      ctas: readonly Cta[],
    ) =>
      component(T.COLOR_OF_THE_MONTH, {
        colorOfTheMonth,
        title,
        bgColor,
        titleColor,
        items: ["cloth", "front"].map((view) => ({
          image: `/images/garment/${garment}/${view}.webp?w=860`,
        })),
        itemsButton: ctas.map(([ctaLabel, ctaLink]) => ({ ctaLabel, ctaLink })),
      }),
    button: (text: string, link: string) => component(T.BUTTON, { text, link }),
    cards: (sectionHeader: string, rows: Parameters<typeof tiles>[0]) =>
      component(T.AEM_CHILD_CONTAINER, { sectionHeader, data: tiles(rows, "100x51") }),
    referral: (shot: Shot) =>
      component(T.AEM_REFER_AND_EARN, {
        appImage: picture(shot, "314x650"),
        targetLink: "/terms-and-conditions/refer-earn",
      }),
    pair: (
      halves: readonly (readonly [caption: string, label: string, shot: Shot, link: string])[],
      [ctaBgColor, color]: readonly [string, string],
    ) =>
      component(T.AEM_MULTI_IMAGE, {
        ...live(),
        items: halves.map(([titleOImage, ctaLabel, shot, targetLink]) => ({
          titleOImage,
          ctaLabel,
          appImage: picture(shot, "3x5"),
          targetLink,
          ctaBgColor,
          titleOImageColor: color,
          ctaLabelColor: color,
        })),
      }),
    /** Two sides and how many shoppers stand on each. */
    poll: (title: string, colors: readonly [string, string]) =>
      component(T.AEM_CHART_PREDICTOR, {
        ...live(),
        title,
        barColor1: colors[0],
        barColor2: colors[1],
        textColor1: "#ffffff",
        textColor2: "#ffffff",
      }),
    videos: (header: string, contentText: string, rows: readonly (readonly [string, Shot])[]) =>
      component(T.AEM_VIDEO_LIST, {
        sectionHeader: "Watch",
        header,
        contentText,
        ctaLabel: "More videos",
        seeMoreVideosLink: "https://www.youtube.com/@blender",
        items: rows.map(([videoText, shot]) => ({
          videoText,
          appvideoThumbnail: picture(shot, "16x9"),
          targetLink: "https://www.youtube.com/watch?v=aqz-KE-bpKQ",
        })),
      }),
    chapters: (
      rows: readonly (readonly [tab: string, title: string, text: string, shot: Shot, cta: Cta])[],
    ) =>
      component(T.AEM_SPECIFICATION_LIST, {
        items: rows.map(([tabtitle, title, contentText, shot, [ctaLabel, targetLink]]) => ({
          tabtitle,
          title,
          alt: title,
          contentText,
          appImage: picture(shot, "100x158"),
          ctaLabel,
          targetLink,
        })),
      }),

    /** The newest posts of the brand's blog. */
    blogs: (title: string, more: AemComponent = {}) =>
      component(T.AEM_BLOGS, {
        title,
        ctaLabel: "Read the blog",
        targetLink: "/blog",
        items: POSTS.map(({ title, scene }, i) => ({
          title,
          alt: title,
          subTitle: `${3 + i} minute read`,
          lastUpdate: new Date(midnight(-2 - 6 * i)).toLocaleDateString("en-IN", {
            dateStyle: "medium",
          }),
          image: `/images/scene/${brand}/${scene}/${BLOG[brand] ?? "4x3"}/${i}.webp`,
          targetLink: "/blog",
        })),
        ...more,
      }),
    title: (title: string, contentText = "", { hasLogo = false } = {}) =>
      component(T.AEM_TITLE_TEXT, {
        title,
        contentText: contentText && `<p>${contentText}</p>`,
        logo: hasLogo ? `/images/img/app/brands/mallora/Icons/${brand}.svg` : "",
      }),
    /** What shoppers posted. */
    feed: (title: string, contentText: string, posts: readonly Tile[], more: AemComponent = {}) =>
      component(T.AEM_SOCIAL_MEDIA_FEED, {
        title,
        contentText,
        items: tiles(posts, "1x1").map((post) => ({ ...post, handle: post.title })),
        ...more,
      }),
    /** A feed whose tiles are looks. */
    lookFeed: (title: string, hashtags: string, count: number) =>
      component(T.AEM_SHOP_THE_LOOK, {
        componentSelection: T.INSTAGRAM,
        title,
        hashtags,
        data: {
          items: [{ ichildItems: lookEntries("1x1").slice(0, count) }],
        },
      } as unknown as AemComponent),
    /** Texts and buttons on a picture; in Quillan under it. */
    overlay: (
      title: string,
      contentText: string,
      shot: Shot,
      [first, ...others]: readonly [Cta, ...Cta[]],
    ) =>
      component(T.AEM_TOP_BOTTOM_IMAGE, {
        style: T.OVERLAY,
        title,
        contentText,
        appImage: picture(shot, OVERLAY[brand] ?? "100x175"),
        ...(others.length === 0 && { ctaLabel: first[0] }),
        targetLink: first[1],
        itemsApp: (others.length > 0 ? [first, ...others] : []).map(([ctaLabel, targetLink]) => ({
          ctaLabel,
          targetLink,
        })),
      }),
    /** Below each other; in Tolmere the first one is large, and the others lie on its edge. */
    subBanners: (ctaLabel: string, cards: readonly Card[]) => {
      const banner = ([title, contentText, shot, targetLink]: Card, ratio: string) => {
        const image = picture(shot, ratio);
        return { title, alt: title, contentText, image, appImage: image, ctaLabel, targetLink };
      };
      const [first, ...others] = cards;
      return component(
        T.AEM_SUBBANNER,
        brand === "tlm" && first
          ? { ...banner(first, "100x175"), items: others.map((card) => banner(card, "5x3")) }
          : { items: cards.map((card) => banner(card, "4x3")) },
      );
    },
    designerPicks: (title: string, shot: Shot, [ctaLabel, ctaLink]: Cta, position = 4) =>
      component(T.AEM_DESIGNER_PICKS, {
        componentSelection: T.DESIGNER_PICKS,
        componentPosition: position,
        algonomyPlaceHolder: `home_page.${T.DESIGNER_PICKS}_${position}`,
        title,
        image: picture(shot, "9x8"),
        ctaLabel,
        ctaLink,
      }),
    /** Offers for a few days, each on a card. */
    deals: (title: string, days: number, cards: readonly Card[]) =>
      component(T.AEM_FLASHDEAL_BANNER, {
        title,
        enablePromoTimer: true,
        ...live(days),
        items: cards.map(([what, offer, shot, targetLink]) => ({
          appImage: picture(shot, brand === "bn" ? "7x6" : "4x3"),
          targetLink,
          ...(brand === "bn"
            ? { contentText: what, title: offer, subTitle: "While stocks last" }
            : { title: what, subTitle: offer }),
        })),
      }),
    /** Gravell's choices are dark and need a light picture; all others are white. */
    styleUp: (title: string, shot: Shot, more: AemComponent = {}) =>
      component(T.AEM_STYLE_UP, {
        title,
        bgImage: picture(shot, "4x5"),
        filterLabelOne: "I need",
        filterLabelTwo: "Made of",
        filterLabelThree: "In",
        ctaLabel: "Style me up",
        items: styleUpTree(brand),
        ...more,
      }),
    occasions: (sectionHeader: string, rows: readonly Tile[]) =>
      component(T.AEM_SHOP_BY_OCASSION, {
        sectionHeader,
        title: sectionHeader,
        data: tiles(rows, brand === "bn" ? "1x1" : "4x3").map((tile) => ({
          ...tile,
          ctaLabel: "Shop now",
        })),
      }),
    /** Wide banners with what is to be found behind each. The first one is new. */
    imageBanners: (
      title: string,
      rows: readonly (readonly [...Tile, labels: readonly string[]])[],
    ) =>
      component(T.AEM_IMAGE_BANNERS, {
        title,
        items: rows.map(([name, shot, titleLink, labels], i) => ({
          title: name,
          alt: name,
          appImage: picture(shot, "4x3"),
          titleLink,
          newLabel: i === 0 ? "NEW" : "",
          itemsButton: labels.map((ctaLabel) => ({ ctaLabel })),
        })),
      }),
    /** The brand about itself. Without a picture it is a film. */
    about: (title: string, contentText: string, [ctaLabel, targetLink]: Cta, shot?: Shot) =>
      component(T.AEM_LEFT_RIGHT_IMAGE, {
        size: T.SIXTY_SIX,
        title,
        alt: title,
        contentText,
        ...(shot
          ? { appImage: picture(shot, ABOUT[brand] ?? "4x3") }
          : { appVideoAem: SILK.appVideoSrc, appImage: SILK.appImage }),
        ctaLabel,
        targetLink,
      }),
    /** New collections by tab. Tolmere and Quillan show those of the first. */
    discoverNew: (
      title: string,
      contentText: string,
      tabs: Readonly<Record<string, readonly Tile[]>>,
      more: AemComponent = {},
    ) =>
      component(T.AEM_DISCOVER_NEW, {
        title,
        contentText,
        targetLink: list("new-arrivals"),
        itemsButton: Object.entries(tabs).map(([ctaLabel, rows]) => ({
          ctaLabel,
          items: tiles(rows, DISCOVER[brand] ?? "278x355").map((tile) => ({
            ...tile,
            ctaLabel: tile.title,
          })),
        })),
        ...more,
      }),

    /** Runs over the top of every page. */
    headline: (textApp: string, fields: AemComponent = {}) =>
      component(PROMO, { componentSelection: "promo-banner", textApp, ...live(), ...fields }),
    /** Stands on the home page and on lists. */
    strip: (textApp: string, targetLink: string, fields: AemComponent = {}) =>
      component(PROMO, {
        componentSelection: "banner-with-cta",
        textApp,
        targetLink,
        homePage: true,
        plp: true,
        blpOrClp: true,
        ...live(),
        ...fields,
      }),
    /** The same with the time that is left. */
    countdown: (textApp: string, targetLink: string, endInLabel: string, days: number) =>
      component(PROMO, {
        componentSelection: "banner-with-cta",
        textApp,
        targetLink,
        homePage: true,
        withClose: true,
        enablePromoTimer: true,
        endInLabel,
        ...live(days),
      }),
  };
}
