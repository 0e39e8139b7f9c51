import { themeColors as c } from "../../palette";
import type { Column } from "../column";

// biome-ignore format: one line a role, one column a brand
export const pdpColors = ({ by, but, only }: Column) => ({
  // Media pager, loyalty line, sizes and size recommendation
  pdpSwiperBackground: but("#787879", { znr: c.znr_light_gray, ql: "#F7F7F7" }),
  pdpSwiperDot: but(c.textGray1, { bn: c.textWhite1, znr: "#F4F4F4", ql: c.ql_light_gray_2 }),
  pdpSwiperActiveDot: by(
    c.bn_bright_pink, c.tlm_navy_blue, c.black, c.black,
    c.nq_green, c.klv_navy_blue, c.ql_orange_2, c.black,
  ),
  pdpMediaSimilar: by(c.bn_night_blue, c.black, c.znr_black_2, c.textBlack3, "#00263d", c.klv_navy_blue, c.ql_black, c.gr_brown),
  pdpLoyalityLogo: by(
    c.bn_night_blue, c.tlm_navy_blue, c.znr_black, c.dv_old_gold,
    "#00263d", c.klv_red, c.ql_orange_2, c.gr_gold,
  ),
  pdpLoyalityText: by(
    c.bn_night_blue, c.tlm_light_blue, c.znr_black, c.dv_old_gold,
    c.nq_green, c.klv_red, c.ql_orange_2, c.gr_gold,
  ),
  pdpInfoMrpLabel: only({ dv: "#424242" }),
  pdpIcNotify: by(
    c.bn_night_blue, c.tlm_navy_blue, c.black, c.dv_old_gold,
    c.nq_green, c.klv_navy_blue, c.ql_light_gray_2, c.gr_gold,
  ),
  pdpLastPieces: by(c.red, c.tlm_lava_red, c.znr_red_2, "#424242", c.black, c.klv_red, c.ql_orange_2, c.gr_brown),
  pdpSizeChartLinksIcon: by(c.black, c.tlm_navy_blue, c.znr_black, c.black, c.black, c.klv_navy_blue, c.ql_black, c.black),
  pdpSizeChartLinks: by(c.black, c.tlm_navy_blue, c.znr_black_2, c.black, c.black, c.klv_navy_blue, c.ql_orange_2, c.black),
  pdpColorBorderActive: by(
    c.bn_night_blue, c.tlm_medium_blue, c.znr_black, c.dv_old_gold,
    c.nq_green, c.klv_navy_blue, c.ql_orange_2, c.gr_gold,
  ),
  primeAiWidgetColor: by(
    "rgba(14,48,81,.06)", "rgba(14,48,81,.06)", "rgba(0,0,0,.06)", "rgba(24,47,80,.06)",
    "rgba(2, 101, 47, .06)", "rgba(14,48,81,.06)", "rgba(207,82,30,.06)", "rgba(0,0,0,.06)",
  ),
  primeAiButtonColor: by("#0E3051", "#0E3051", "#000000", "#182f50", "#02652f", "#c40c2f", "#cf521e", "#000000"),

  // Ratings and size chart
  pdpRatingStar: by(c.bn_bright_pink, c.tlm_medium_blue, c.black, c.dv_old_gold, c.nq_green, c.klv_red, c.ql_orange_2, c.gr_gold),
  ratingHowFitsOptionText: by(c.black, c.textGray3, c.znr_black, c.black, c.black, c.klv_navy_blue, c.ql_blue, c.black),
  pdpRatingCountText: by(c.black, c.textGray3, c.znr_black, c.black, c.black, c.klv_navy_blue, c.ql_blue, c.black),
  sizeChartRowText: by(c.black, c.black, c.znr_black, c.textBlack3, c.black, c.black, c.ql_black_2, c.textBlack1),
  sizeChartRowBgActive: but(c.faintGray, { znr: c.znr_yellow_light }),
  pdpSizeChartSwitchDefault: but("#9f9f9f", { tlm: "#DDDDDD", klv: "#B6BDC6", ql: "#B6BDC6" }),
  pdpSizeChartSwitch: by(
    [c.bn_light_blue, c.bn_night_blue], ["#315470", c.tlm_light_blue], ["black", "black"], [c.dv_yellow, "#af7834"],
    ["#0b8f4c", c.nq_green], [c.klv_navy_blue], [c.ql_orange_2], ["#935e48", "#eec493", c.gr_brown],
  ),
  pdpSizeChartSwitchAngle: by(123, 315, 108, 280, 243, 243, 243, 117),

  // Delivery, returns and styling tips
  pdpStylingTips: by(c.red, c.tlm_navy_blue, c.black, "#2876a6", c.nq_green, c.klv_navy_blue, c.ql_orange_2, c.gr_gold),
  pdpDeliveryNoteIcon: by(
    c.bn_night_blue, c.tlm_black_neutral, c.znr_black, "#0072aa",
    c.nq_green, c.klv_red, c.ql_orange_2, c.textOrange,
  ),
  pdpReturnHeadIcon: by(
    c.bn_night_blue, c.tlm_navy_blue, c.black, "#0072aa",
    c.nq_green, c.klv_navy_blue, c.ql_orange_2, c.gr_gold,
  ),
  pdpReturnHeadText: by(
    c.bn_night_blue, c.tlm_navy_blue, c.znr_black, c.textBlack3,
    c.nq_green, c.klv_navy_blue, c.ql_black, c.gr_gold,
  ),

  // Coupon cards
  pdpCouponBg: by(
    ["#ffeb5d", c.bn_yellow], [c.tlm_light_blue], [c.znr_light_gray], ["#f8f6f4"],
    ["#00734a"], [c.klv_navy_blue], [c.ql_orange_2], ["#eabe621a", "#e18c481a"],
  ),
  pdpCouponBgAngle: but(97, { bn: 110 }),
  pdpCouponSaveAmount: by(
    c.bn_night_blue, c.tlm_navy_blue, c.znr_black, c.dv_old_gold,
    c.textWhite, c.klv_navy_blue, c.ql_blue, c.gr_brown,
  ),
  pdpCouponCode: by(
    c.bn_night_blue, c.tlm_navy_blue, c.znr_black, "#0072aa",
    c.nq_dark_blue, c.klv_navy_blue, c.ql_blue, c.gr_brown,
  ),
  pdpCouponCodeBg: but(c.white, { tlm: c.tlm_light_blue, klv: c.klv_navy_blue, ql: c.ql_orange_2 }),
  pdpCouponCodeCopyBg: by(c.bn_night_blue, c.tlm_navy_blue, c.black, "#0072aa", c.nq_dark_blue, c.white, c.white, c.gr_brown),
  pdpCouponCodeCopyIcon: but(c.white, { znr: c.black, klv: c.black, ql: c.ql_orange_2 }),
  pdpCouponCodeEligibleArrow: by(
    c.textBlack1, c.textGray3, c.ql_black, c.textBlack1,
    c.textBlack1, c.white, c.white, c.textBlack1,
  ),
  pdpMoreOffersText: but(c.black, { znr: c.znr_black, ql: c.ql_black }),

  // Sticky footer, buy-now and size drop-down
  pdpAddToBagTextColor: by(
    c.bn_night_blue, c.tlm_navy_blue, c.znr_black, c.textBlack3,
    c.textBlack3, c.klv_navy_blue, c.ql_blue, c.black,
  ),
  pdpAddToBagGradientActive: by(
    [c.bn_night_blue], [c.tlm_navy_blue], [c.znr_black], [c.textBlack3],
    [c.nq_green], [c.klv_navy_blue], [c.ql_blue], [c.black, c.textBlack1],
  ),
  pdpBuyNowTextColor: but(c.white, { bn: c.bn_night_blue, gr: c.gr_gold }),
  pdpBuyNowTextColorHover: but(c.white, { gr: c.gr_gold }),
  pdpBuyNowGradient: by(
    [c.bn_yellow], [c.tlm_navy_blue], [c.black], [c.dv_yellow, "#af7834"],
    [c.nq_dark_blue], [c.klv_red], [c.ql_orange], [c.black],
  ),
  pdpBuyNowGradientHover: by(
    c.bn_night_blue, c.tlm_medium_blue, c.znr_black, c.black,
    c.nq_red, c.klv_red, c.ql_orange_dark, c.black1,
  ),
  pdpSizeDropDownActiveColor: by(
    c.bn_yellow, c.tlm_light_blue, c.black, c.dv_old_gold,
    c.nq_green, "#c59a371a", "#c59a371a", c.gr_gold_dim,
  ),

  // Read by the brands' own sheets
  themeYellow: only({ bn: c.bn_yellow }),
  themeGolden: only({ gr: c.gr_gold }),
  buttonBackBlack: only({ dv: c.black, gr: c.black }),
  themeButtonTextWhite: but(c.white, { bn: undefined, dv: undefined, gr: undefined }),
  themeBlack: but(c.black, { bn: undefined, dv: undefined, gr: undefined }),
  styleUpButton: only({ znr: c.white, dv: c.white, nq: c.white }),
  styleUpButtonText: only({ znr: c.black, dv: c.black, nq: c.black }),

  // Delivery
  pdpFreeDeliveryL1: by(
    c.bn_bright_pink, c.tlm_medium_blue, c.znr_red_2, "#348e2c",
    c.nq_green, c.klv_navy_blue, c.ql_black, c.gr_gold,
  ),
  pdpFreeDeliveryL2: but(c.black, { znr: c.znr_black, dv: c.textBlack3, ql: c.ql_black }),
  pdpFreeDeliveryL3: by(
    c.bn_turquoise_green, c.tlm_navy_blue, c.znr_black, "#348e2c",
    c.nq_green, c.klv_navy_blue, c.ql_black, c.gr_brown,
  ),
  pdpDeliveryNoteBg: by(
    "rgba(43,123,252,0.1)", c.screenBgGray, "#F4F4F4", "#f8f6f4",
    c.screenBgGray, c.screenBgGray, "#F2F2F2", c.screenBgGray,
  ),
  pdpDeliveryNoteText: by(
    c.bn_night_blue, c.tlm_navy_blue, c.znr_black, c.textBlack3,
    c.black, c.klv_navy_blue, c.ql_black, c.black,
  ),
  pdpDeliveryTruckIcon: but(c.black, { znr: c.znr_black_2, ql: c.ql_orange_2 }),
  freeDElivery: by(
    c.bn_night_blue, c.tlm_navy_blue, c.znr_black, "#0072aa",
    c.nq_green, c.klv_navy_blue, c.ql_black, c.textOrange,
  ),
});
