import { themeColors as c } from "../../palette";
import type { Column } from "../column";

// biome-ignore format: one line a role, one column a brand
export const shellColors = ({ by, but, only }: Column) => ({
  // Status bar and toolbars
  statusBar: by(c.bn_night_blue, c.black, c.black, c.white, c.white, c.black, c.white, c.black),
  toolbar_bg: but(c.white, { bn: c.bn_night_blue, gr: c.black }),
  toolbar_drawer_bg: but(c.white, { bn: c.bn_night_blue, gr: c.black }),
  toolbar_action_btn: by(c.white, c.tlm_black_neutral, c.znr_black, c.black, c.black, c.black, c.ql_orange, c.white),
  toolbar_counter_bg: by(c.bn_yellow, c.tlm_navy_blue, c.black, c.gr_gold, c.nq_green, c.klv_red, c.ql_black, c.gr_gold),
  toolbar_counter_text: but(c.white, { bn: c.black }),
  common_toolbar_title: by(c.white, c.tlm_black_neutral, c.znr_black, c.textBlack3, c.textBlack3, c.black, c.black, c.white),

  // General-purpose roles
  primary: but(c.white, { bn: c.bn_night_blue, gr: c.black }),
  secondary: by(c.white, c.tlm_black_neutral, c.znr_black, c.black, c.black, c.black, c.black, c.white),
  white: c.white,
  black: c.black,
  selected: by(c.bn_yellow, c.tlm_navy_blue, c.znr_main_yellow, c.gr_gold, c.nq_green, c.klv_red, c.ql_orange, c.gr_gold),
  selectedBrand: by(c.bn_yellow, c.tlm_navy_blue, c.white, c.dv_old_gold, c.nq_green, c.klv_red, c.ql_orange, c.darkOrange),
  mainText: but(c.textBlack3, { tlm: c.tlm_black_neutral, znr: c.znr_black }),
  menuItemContainer: c.white,
  authentic: by(c.bn_night_blue, c.tlm_black_neutral, c.znr_black, c.gr_gold, c.nq_green, c.black, c.ql_orange, c.gr_gold),

  // Bottom tab bar, walkthrough and brand switcher
  tabbar_bg: but(c.white, { bn: c.bn_night_blue, znr: c.znr_black, gr: c.black }),
  tab_default: by(c.white, c.tlm_medium_blue, "grey", c.black, c.black, c.klv_navy_blue, c.ql_black, c.white),
  tab_selected: by(c.bn_yellow, c.tlm_navy_blue, c.screenBgWhite, c.gr_gold, c.nq_green, c.klv_navy_blue, c.ql_orange, c.gr_gold),
  tab_indicator: by(c.bn_yellow, c.tlm_navy_blue, c.transparent, c.gr_gold, c.nq_green, c.klv_red, c.transparent, c.gr_gold),
  walkthrough_highlight: by(
    c.bn_yellow, c.tlm_medium_blue, c.znr_yellow, c.gr_gold,
    c.nq_green, c.klv_red, c.ql_orange, c.gr_gold,
  ),

  // Side drawer
  menuGradiant: by(
    ["#f7f7f7", "#eeeeee"], [c.white], [c.white], ["#f7f7f7", "#eeeeee"],
    ["#f7f7f7", "#eeeeee"], [c.klv_navy_blue], [c.white], ["#f8f6f4", "#f3eae2"],
  ),
  drawerMenuItemText: by(
    c.textBlack3, c.tlm_navy_blue, c.znr_black, c.textBlack3,
    c.textBlack3, c.klv_navy_blue, c.black, c.textBlack3,
  ),
  drawerUserWelcome: by(
    c.bn_night_blue, c.tlm_black_neutral, c.znr_black, c.textBlack,
    c.textBlack, c.white, c.ql_orange, c.textBlack,
  ),
  drawerUserLoginDesc: by(
    c.textBlack3, c.tlm_black_neutral, c.znr_black_2, c.textBlack,
    c.textBlack3, c.white, c.ql_orange, c.textBlack3,
  ),
  drawerUserName: by(c.textBlack3, c.tlm_medium_blue, c.znr_black, c.textBlack3, c.textBlack3, c.white, c.black, c.textBlack3),

  // Category and explore menus
  category_tab_bg: but(c.white, { bn: c.bn_night_blue, znr: c.znr_black, gr: c.black }),
  category_tab_text: by(c.white, c.tlm_black_neutral, c.white, c.black, c.black, c.black, c.ql_black, c.white),
  category_tab_indicator: by(c.bn_yellow, c.tlm_navy_blue, c.white, c.gr_gold, c.nq_green, c.klv_red, c.ql_orange, c.gr_gold),
  categoryL1AllCta: by(c.bn_night_blue, c.tlm_navy_blue, c.znr_black, c.textBlack, c.black, c.black, c.ql_black, c.gr_gold),
  categoryL1AllCta_underline: by(c.bn_bright_pink, c.black, c.znr_black, c.textBlack, c.black, c.black, c.ql_orange, c.gr_gold),
  category_l2_bg: by(
    c.screenBgGray, c.textWhite1, c.screenBgGray, c.screenBgGray,
    c.screenBgGray, c.white, c.textWhite1, c.secondaryWhite,
  ),
  category_l2_bg_active: by(c.bn_night_blue, c.tlm_medium_blue, c.black, c.white, c.white, c.klv_navy_blue, c.ql_orange, c.white),
  category_l2_text: but(c.black, { znr: c.znr_black, ql: c.ql_black }),
  category_l2_text_active: by(c.bn_yellow, c.white, c.white, c.gr_gold, c.nq_green, c.white, c.white, c.black),
  category_img_placeholder: but(c.screenBgGray, { gr: c.secondaryWhite }),
  exploreMenuItem: but(c.textBlack3, { tlm: c.tlm_black_neutral, znr: c.znr_black, ql: c.ql_black }),

  // Buttons
  buttonBackground: but(c.white, { gr: c.black }),
  buttonBackgroundHover: by(
    c.bn_night_blue, c.tlm_medium_blue, c.znr_main_yellow_dark, c.black,
    c.nq_red, c.klv_red, c.ql_yellow, c.black1,
  ),
  buttonBorderColor: c.black,
  buttonTextColor: but(c.black, { gr: c.gr_gold }),
  buttonTextColorHover: but(c.white, { znr: c.black, ql: c.ql_black, gr: c.gr_gold }),
  buttonPrimaryDisabled: only({ bn: "rgba(255,255,255, 0.5)" }),
  btnPrimaryDisabled: only({ tlm: "rgba(255,255,255, 0.5)", dv: "rgba(255,255,255, 0.5)" }),
  disabled_button_white: only({ znr: "rgba(255,255,255, 0.5)" }),
  item_view_border_color: only({ bn: "#bbbbbb" }),
  size_item_View: only({ dv: "#bbbbbb" }),
  item_view_inactive: only({ znr: "#F4F4F4" }),

  // Wishlist buttons
  btnWhishlistDefault: by(
    c.bn_night_blue, c.tlm_black_neutral, c.znr_black, c.textBlack3,
    c.textBlack3, c.textBlack3, c.ql_black, c.black,
  ),
  btnWhishlistDefaultPDP: by(
    c.bn_night_blue, c.tlm_black_neutral, c.znr_black, c.textBlack3,
    c.textBlack3, c.textBlack3, c.ql_orange, c.black,
  ),
  btnWhishlistActive: by(
    c.bn_bright_pink, c.tlm_navy_blue, c.black, c.dv_old_gold,
    c.nq_green, c.klv_red, c.ql_orange, c.gr_gold,
  ),

  // Profile tab
  profileMenuIconTint: but(c.black, { dv: c.textBlack3 }),
  profileMenuBadge: by(
    [c.bn_yellow, c.bn_yellow], [c.tlm_light_blue], [c.black], [c.dv_yellow, "#af7834"],
    ["#0b8f4c", c.nq_green], [c.klv_navy_blue], [c.ql_black], ["#e18c48", "#bc2729"],
  ),
  profileMenuBadgeText: but(c.white, { bn: c.bn_night_blue, tlm: c.textBlack1 }),
  profileCreditBackground: by(
    [c.bn_turquoise_green, c.bn_night_blue], [c.tlm_medium_blue, c.tlm_navy_blue, "#0A1428"], [c.black], ["#af7834", c.dv_yellow],
    c.darkOrangeGradient, [c.klv_navy_blue], ["#cf521d", "#f39d6a"], c.darkOrangeGradient,
  ),
  profileCreditBackgroundAngle: by(90, 110.2, 110.2, 90, 90, 110.2, 110.2, 90),
});
