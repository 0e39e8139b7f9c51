import type { TextStyle, ViewStyle } from "react-native";
import { face } from "../../cms/widgets/kinds/blockSheet";
import type { PictureFit } from "../../components/media/Picture";
import type { BrandKey } from "../../config/brandKeys";
import { themeFonts as f } from "../../theme/fonts";
import { themeColors as c } from "../../theme/palette";

/** What differs between the brands' galleries and look pages. */
export type BrandLook = {
  /** A look book's categories are tabs, and a look page keeps to one of them. */
  hasTabs?: boolean;
  /** Share links name the look-book. */
  sharesBook?: boolean;
  /** The look-book's banner shows, in the gallery and under each look. */
  hasBanner?: boolean;
  /** A look has several pictures, told apart by their tags. */
  hasVariants?: boolean;
  /** The share button on a look's picture. Without it the gallery shows the look's own badge. */
  corner?: { box: ViewStyle; color?: string; isOnLookPage?: boolean };
  gallery: {
    /** Each is left out where the brand draws none. */
    title?: TextStyle;
    subTitle?: { title: TextStyle; text: TextStyle; lines?: number; breaksAtOf?: boolean };
    row?: ViewStyle;
    picture?: ViewStyle;
    fit?: PictureFit;
    /** Leaves out looks without tagged pictures, unless their `alignment` is "default". */
    needsTagged?: boolean;
  };
  page: {
    picture?: ViewStyle;
    fit: PictureFit;
    title: TextStyle;
    text: TextStyle;
    /** The text keeps clear of the arrows, and doesn't run under them. */
    isTextBeside?: boolean;
    /** Left out, a look has no share button beside its title. */
    shareText?: TextStyle;
    counter?: TextStyle;
    arrowColor?: string;
    /** Width and height of what takes an arrow's press: 45 when left out. */
    arrowArea?: number;
  };
  /** The button that wishes a whole look. */
  wish: {
    box: ViewStyle;
    label: TextStyle;
    /** In place of the brand's usual hearts. */
    heart?: { off?: string; on?: string };
    /** Its colour while held; it fades without one. */
    underlay?: string;
    /** Its colours while the whole look is wished: after a press only or, with `atOnce`, from the start. */
    filled?: { color: string; ink?: string; atOnce?: boolean };
    /** The app's loader doesn't show during its request. */
    isQuiet?: boolean;
  };
};

const CAPITALS = { textTransform: "uppercase" } as const;
const ROUND = { box: { width: 40, height: 40, borderRadius: 20 } };
const SHARE = face(f.interMedium, 12, 15);
const { tlm_navy_blue: tlmNavy, klv_navy_blue: klvNavy } = c;

const BRAND_LOOKS: Record<BrandKey, BrandLook> = {
  bn: {
    hasTabs: true,
    corner: { box: { ...ROUND.box, top: 20, end: 20 } },
    gallery: {
      subTitle: { title: face(f.interMedium, 22, 30), text: face(f.lato_regular, 14, 20) },
      fit: "contain",
    },
    page: {
      fit: "contain",
      title: face(f.interMedium, 18, 23),
      text: face(f.lato_regular, 12, 18),
      shareText: SHARE,
    },
    wish: { box: { borderRadius: 10 }, label: face(f.lato_bold, 14, 20), isQuiet: true },
  },
  dv: {
    sharesBook: true,
    corner: ROUND,
    gallery: {
      title: face(f.kaiseitokuminRegular, 26, 36),
      subTitle: {
        title: face(f.kaiseitokuminRegular, 18, 26),
        text: face(f.openSansRegular, 13, 20),
      },
      needsTagged: true,
    },
    page: {
      fit: "contain",
      title: face(f.kaiseitokuminRegular, 18, 25),
      text: face(f.openSansRegular, 12, 18),
      shareText: SHARE,
    },
    wish: { box: { borderWidth: 2 }, label: face(f.openSansRegular, 14, 20) },
  },
  nq: {
    corner: ROUND,
    gallery: {
      title: { ...face(f.cabin_bold, 26, 34), ...CAPITALS },
      subTitle: {
        title: { ...face(f.cabin_bold, 16, 22), ...CAPITALS, marginHorizontal: 40 },
        text: face(f.lato_regular, 14, 20),
        lines: 3,
      },
      picture: { borderRadius: 15 },
    },
    page: {
      fit: "contain",
      title: face(f.cabin_bold, 18, 24),
      text: face(f.lato_regular, 12, 18),
      shareText: SHARE,
    },
    wish: {
      box: { borderRadius: 10 },
      label: face(f.lato_bold, 14, 20, c.black),
      heart: { on: c.nq_green },
      filled: { color: c.nq_green, ink: c.white },
    },
  },
  gr: {
    corner: ROUND,
    gallery: {
      title: face(f.oswaldRegular, 26, 36),
      subTitle: {
        title: face(f.oswaldRegular, 18, 26),
        text: face(f.interRegular, 14, 14 * 1.71),
        breaksAtOf: true,
      },
    },
    page: {
      isTextBeside: true,
      fit: "contain",
      title: face(f.interMedium, 18, 27),
      text: face(f.interRegular, 12, 18),
      shareText: SHARE,
    },
    wish: {
      box: { borderRadius: 5 },
      label: face(f.oswaldRegular, 14, 20),
      filled: { color: c.black, ink: c.white },
    },
  },
  tlm: {
    gallery: {
      title: { ...face(f.avenir_next_lt_pro_bold, 24, 32, tlmNavy), ...CAPITALS },
      subTitle: {
        title: face(f.avenir_next_lt_pro_semibold, 17, 24, tlmNavy),
        text: face(f.avenir_next_lt_pro_regular, 14, 20, tlmNavy),
        lines: 3,
      },
    },
    page: {
      isTextBeside: true,
      arrowArea: 40,
      fit: "contain",
      title: face(f.avenir_next_lt_pro_bold, 21, 28, tlmNavy),
      text: face(f.avenir_next_lt_pro_regular, 14, 20, tlmNavy),
      counter: face(f.avenir_next_lt_pro_regular, 13, 18, tlmNavy),
      arrowColor: tlmNavy,
    },
    wish: {
      box: { borderRadius: 5, borderColor: tlmNavy },
      label: face(f.avenir_next_lt_pro_semibold, 13, 18, tlmNavy),
      underlay: c.underlayColor,
      filled: { color: c.tlm_light_blue },
    },
  },
  klv: {
    hasVariants: true,
    gallery: {},
    page: {
      isTextBeside: true,
      arrowArea: 40,
      fit: "contain",
      title: face(f.neue_plak_black, 24, 30, klvNavy),
      text: face(f.neue_plak_regular, 14, 20, klvNavy),
      counter: { ...face(f.neue_plak_extended_extrablack, 13, 18, klvNavy), letterSpacing: 0.6 },
      arrowColor: klvNavy,
    },
    wish: {
      box: { borderWidth: 1.5, borderColor: klvNavy },
      label: face(f.neue_plak_extended_extrablack, 13, 18, klvNavy),
      underlay: c.underlayColor,
      filled: { color: c.tlm_light_blue },
    },
  },
  ql: {
    hasBanner: true,
    corner: {
      box: { width: 30, height: 30, end: 20, borderRadius: 5 },
      color: c.ql_orange,
      isOnLookPage: true,
    },
    gallery: {
      title: { ...face(f.akshar_bold, 32, 40), ...CAPITALS },
      subTitle: {
        title: face(f.akshar_medium, 20, 26),
        text: face(f.roboto_condensed_regular, 16, 22),
        lines: 3,
      },
      row: { marginBottom: 20, paddingHorizontal: 10 },
      picture: { borderRadius: 10 },
    },
    page: {
      isTextBeside: true,
      arrowArea: 40,
      picture: { marginHorizontal: 10, borderRadius: 10 },
      fit: "cover",
      title: face(f.akshar_bold, 24, 28),
      text: face(f.roboto_condensed_regular, 16, 22),
      shareText: face(f.roboto_condensed_regular, 16, 20),
      counter: face(f.roboto_condensed_regular, 14, 20),
    },
    wish: {
      box: { borderRadius: 5, borderColor: c.ql_orange },
      label: face(f.roboto_condensed_regular, 16, 22, c.ql_orange),
      heart: { off: c.ql_orange },
      underlay: c.ql_yellow,
      filled: { color: c.ql_orange, ink: c.white, atOnce: true },
    },
  },
  znr: {
    corner: {
      box: { width: 40, height: 40, top: 20, end: 20, borderRadius: 5 },
      isOnLookPage: true,
    },
    gallery: {
      title: {
        ...face(f.din_nextlt_pro_bold, 18, 28),
        ...CAPITALS,
        alignSelf: "center",
        minWidth: 80,
        borderBottomWidth: 2,
        borderColor: c.znr_main_yellow,
      },
      subTitle: {
        title: face(f.din_nextlt_pro_medium, 16, 22),
        text: face(f.din_nextlt_pro_regular, 13, 18),
        lines: 3,
      },
      row: { marginBottom: 20 },
      picture: { aspectRatio: 1.05, borderRadius: 8 },
    },
    page: {
      isTextBeside: true,
      arrowArea: 35,
      picture: { borderRadius: 10 },
      fit: "cover",
      title: face(f.din_nextlt_pro_bold, 18, 22),
      text: face(f.din_nextlt_pro_regular, 12, 18),
      shareText: face(f.din_nextlt_pro_medium, 14, 18),
      counter: face(f.din_nextlt_pro_medium, 12, 18),
    },
    wish: {
      box: { borderRadius: 25 },
      label: face(f.din_nextlt_pro_medium, 12, 18, c.znr_black),
      underlay: c.znr_yellow_bright,
      filled: { color: c.znr_main_yellow, atOnce: true },
    },
  },
};

/** The innerwear line and the marketplace have none. */
export const brandLookOf = (brand = ""): BrandLook | undefined => BRAND_LOOKS[brand as BrandKey];
