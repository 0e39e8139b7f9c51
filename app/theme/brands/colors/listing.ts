import { themeColors as c } from "../../palette";
import type { Column } from "../column";

// biome-ignore format: one line a role, one column a brand
export const listingColors = ({ by, but, only }: Column) => ({
  // The same everywhere
  homepageBackground: c.white,
  placeholder: "#eeeeee",
  grey: c.textGray1,
  shopTimeColor: c.textGray2,
  backgroundColor: "#fff",
  loyaltyProgressDefault: c.lightGray2,

  // Loyalty cards
  loyaltyCardBg: by(
    ["#021f50"], [c.tlm_navy_blue], ["#ffff00", "#fae400"], [c.textBlack1, c.black],
    ["#005335"], [c.klv_red], ["#cf521d", "#f39d6a"], [c.textBlack1, c.black],
  ),
  loyaltyCardBgAngle: but(113, { znr: 110.2, ql: 110.2 }),

  // Product list: quick filters and filter panel
  plpQuickFilterBack: but("#f7f7f7", { bn: c.bn_night_blue }),
  plpQuickFilterBorder: but(c.black, { bn: c.white, znr: c.znr_black, dv: c.textBlack3 }),
  plpQuickFilterText: but(c.black, { bn: c.white, znr: c.znr_black, ql: c.ql_orange }),
  plpQuickFilterBackActive: by(
    c.bn_yellow, c.tlm_navy_blue, c.black, c.dv_old_gold,
    c.nq_green, c.klv_navy_blue, c.ql_orange, c.gr_brown,
  ),
  plpQuickFilterBorderActive: by(
    c.bn_yellow, c.tlm_navy_blue, c.black, c.dv_old_gold,
    c.nq_green, c.klv_navy_blue, c.ql_orange, c.gr_brown,
  ),
  plpQuickFilterTextActive: but(c.white, { bn: c.bn_night_blue }),
  plpQuickFilterMorePlusBg: but(c.transparent, { bn: c.bn_bright_pink }),
  plpQuickFilterMorePlus: by(c.white, c.black, c.znr_black, c.black, c.black, c.black, c.ql_orange, c.gr_brown),
  filterText: by(c.bn_night_blue, c.black, c.black, c.white, c.black, c.white, c.ql_black, c.white),
  selectedBorder: by(
    c.textBlack1, c.tlm_navy_blue, c.znr_black_2, c.textBlack3,
    c.black, c.klv_navy_blue, c.textGray2, "#935e48",
  ),
  plpFilterBg: but("#f7f7f7", { bn: c.bn_night_blue, znr: c.znr_light_gray, ql: c.ql_orange }),
  selectedBgClr: but(c.white, { tlm: c.tlm_light_blue, klv: c.klv_navy_blue, gr: "#f5f0ea" }),
  selectedDisplayClr: by(
    "rgba(0, 0, 0, 0.8)", c.tlm_navy_blue, c.znr_black, "rgba(0, 0, 0, 0.8)",
    "rgba(0, 0, 0, 0.8)", c.white, c.ql_black, "rgba(0, 0, 0, 0.8)",
  ),
  filterSelectBackground: by(
    c.bn_yellow, c.tlm_navy_blue, c.black, "#BF931C",
    c.nq_green, c.klv_navy_blue, c.white, c.darkOrange2,
  ),
  filterSelectText: but("#fff", { bn: c.black, znr: c.white, ql: c.ql_black }),
  priceSliderClr: by(
    c.bn_night_blue, c.tlm_navy_blue, c.znr_black, c.darkOrange2,
    "green", c.klv_navy_blue, c.ql_orange, c.darkOrange2,
  ),
  applyBgClr: by(c.bn_yellow, c.tlm_navy_blue, c.black, "#af7834", c.nq_green, c.klv_navy_blue, c.ql_orange, c.black),
  plpFillClr: but(c.white, { bn: c.bn_night_blue, gr: c.gr_gold }),
  buttonColor: by(c.bn_yellow, c.tlm_navy_blue, c.znr_black, c.bn_yellow, c.nq_green, c.klv_navy_blue, c.ql_orange, c.black),

  // In-store delivery strip
  hyperlocalBg: by(
    [c.bn_yellow], ["#315470"], [c.znr_black], ["#c59a37"],
    ["#f7f7f7", "#eeeeee"], [c.klv_red], [c.ql_orange], [c.textBlack1, c.black],
  ),
  hyperlocalBgDrawer: by(
    [c.bn_yellow], ["#F3F3F3"], [c.znr_black], ["#f7f7f7", "#eeeeee"],
    ["#f7f7f7", "#eeeeee"], [c.klv_red], [c.ql_orange], [c.textBlack1, c.black],
  ),
  storeIcon: but(c.white, { bn: c.bn_night_blue, dv: c.black, nq: c.black }),
  storeNameDelivery: by(c.bn_night_blue, c.tlm_medium_blue, c.white, c.textBlack3, c.textBlack3, c.white, c.white, c.white),
  storeNameDeliveryDesc: by(c.bn_night_blue, c.tlm_navy_blue, c.white, c.textBlack3, c.textBlack3, c.white, c.white, c.gr_gold),
  expressDeliveryIcon: but(c.white, { bn: c.bn_night_blue, dv: c.black, nq: c.black }),
  expressDeliveryIconDrawer: by(c.bn_night_blue, c.tlm_black_neutral, c.white, c.black, c.black, c.white, c.white, c.white),
  borderleftclr: but("#555555", { znr: c.white, ql: c.white }),
  hyperLocalSwitchDefault: but("#9f9f9f", { tlm: "#DDDDDD", klv: "#B6BDC6", ql: "#B6BDC6" }),
  hyperLocalSwitch: by(
    [c.bn_light_blue, c.bn_night_blue], ["#315470", c.tlm_light_blue], [c.znr_black], ["#72994C"],
    ["#0b8f4c", c.nq_green], [c.klv_navy_blue], [c.ql_yellow], ["#935e48", "#eec493"],
  ),
  hyperLocalSwitchAngle: by(123, 315, 315, 280, 243, 243, 243, 117),

  // Store finder, store list, store chooser and store details
  storeFoundBack: by(c.bn_night_blue, c.tlm_navy_blue, c.black, "#f7f7f7", c.screenBgGray, c.klv_red, c.ql_orange, "#f8f6f4"),
  storeFoundTextColor: but(c.white, { dv: c.black, nq: c.black, gr: c.black }),
  localStoreName: by(c.black, c.tlm_navy_blue, c.znr_black, c.black, c.black, c.klv_navy_blue, c.ql_black, c.black),
  storeTextInput: but(c.black, { ql: c.ql_black }),
  activecolor: but(c.black, { znr: c.znr_black, ql: c.ql_black }),
  errorColor: but(c.red, { znr: c.white }),
  callMe: but(c.textBlack1, { ql: c.ql_orange }),
  shopTime: but(c.black, { bn: c.textGray3, dv: c.textGray2, ql: c.ql_black }),
  cityTextColor: by(c.bn_night_blue, c.textGray2, c.znr_black_2, c.textBlack3, c.textGray2, c.textGray2, c.ql_black, c.black),
  findStoreButton: by(c.bn_yellow, c.tlm_navy_blue, c.black, c.white, c.nq_dark_blue, c.klv_red, c.ql_orange, c.black),
  findStoreButtonText: but(c.white, { bn: c.bn_night_blue, dv: c.black, gr: c.gr_gold }),
  findStoreButtonHover: by(c.bn_night_blue, c.tlm_medium_blue, c.black, c.black, c.nq_red, c.klv_red, c.ql_yellow, c.black1),
  findStoreButtonTextHover: but(c.white, { ql: c.ql_black, gr: c.gr_gold }),

  // The home page's store-locator block
  containerColor: but(c.nq_dark_blue, { tlm: c.tlm_navy_blue, znr: c.black, ql: c.ql_orange }),
  boderColor: but(c.bn_night_blue, { tlm: c.tlm_navy_blue, znr: c.white, ql: c.ql_black }),
  placeholderColor: but(c.textGray3, { znr: c.white, ql: c.whitePlceholder }),

  // Home, landing, campaign and lookbook widgets
  productImageBackground: by(c.textWhite1, "#F2F2F2", "#F2F2F2", "#f8f6f1", "#dfe2e7", "#F2F2F2", "#F2F2F2", "#f4f1ec"),
  counterColor: by(c.black, c.tlm_medium_blue, c.znr_black, c.white, c.white, c.white, c.ql_yellow, c.white),
  swiperDotColor: but(c.white, { dv: undefined, klv: c.whiteTransparent_1, gr: c.grey }),
  pdpIcCart: only({ bn: c.bn_bright_pink, znr: c.znr_black }),
  loginButtonBackground: by(
    c.bn_night_blue, c.tlm_navy_blue, c.black, c.gr_gold,
    c.nq_dark_blue, c.nq_dark_blue, c.ql_orange, c.black,
  ),
  loginButtonText: but(c.white, { bn: c.bn_yellow, gr: c.gr_gold }),
  expressContainer: but("#f7f7f7", { gr: c.black }),
  expressIcon: but(c.black, { gr: c.white }),
  splashText: but(c.white, { bn: c.black }),
  videoDescription: only({ dv: "#424242" }),
  red: only({ bn: c.red, tlm: c.tlm_lava_red, znr: c.znr_red, nq: c.nq_red, klv: c.nq_red, ql: c.ql_red }),
  green: only({ tlm: c.tlm_navy_blue, znr: c.znr_green, nq: c.nq_green, klv: c.klv_navy_blue, ql: c.ql_green }),
  styleUpButtonHover: only({ znr: c.black, dv: c.dv_copper_gold, nq: c.nq_red }),
  styleUpButtonTextHover: only({ znr: c.white, dv: c.white, nq: c.white }),
  themeBlue: by(
    c.bn_night_blue, c.tlm_navy_blue, c.znr_black, undefined,
    c.nq_dark_blue, c.nq_dark_blue, c.nq_dark_blue, undefined,
  ),

  // Filters and strips
  plpQuickFilterBg: but("#f7f7f7", { bn: c.bn_night_blue, znr: c.znr_light_gray, ql: "#F8F6F4" }),
  plpSelectedBg: but(c.white, { bn: undefined, gr: "#F8F6F4" }),
  unselectedTextColor: but(c.black, { bn: c.white, znr: c.znr_black, ql: c.white }),
  filterColor: but(c.white, { dv: c.black, klv: c.klv_navy_blue, gr: c.black }),
  displayNameClr: but("rgba(0, 0, 0, 0.50)", { bn: c.white, gr: "rgba(0, 0, 0)" }),
  filterViewBg: but(c.screenBgGray, { bn: c.white, gr: "#f8f6f4" }),
  entireSelection: but("#424242", { dv: "rgba(0, 0, 0, 0.15)", gr: "#f7f7f7" }),
  switchColor: but(c.dv_yellow, { bn: c.bn_yellow }),
  buttonTitleColor: but(c.white, { bn: c.bn_night_blue, gr: c.gr_gold }),
  storeName: by("#767577", c.white, c.white, "#767577", "#767577", c.white, c.white, "#767577"),
  promoStripGradient: by(
    ["#af7834", c.dv_yellow], [c.black], [c.znr_black], ["#af7834", c.dv_yellow],
    ["#af7834", c.dv_yellow], [c.black], [c.ql_orange_dark], c.darkOrangeGradient,
  ),
  promoStripText: c.white,
  fitTile: "#242424",
  buttonSizeColor: but(c.black, { bn: c.bn_night_blue }),
});
