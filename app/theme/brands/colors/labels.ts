import { themeColors as c } from "../../palette";
import type { Column } from "../column";

interface ProductLabelStyle {
  textColor: string;
  /** One colour, or two of a gradient. */
  backgroundColor: string | string[];
  /** Degrees of the gradient; 0 leaves them to the label. */
  angle: number;
}

const on = (
  backgroundColor: ProductLabelStyle["backgroundColor"],
  textColor = c.white,
  angle = 0,
): ProductLabelStyle => ({ textColor, backgroundColor, angle });

const gold = on([c.dv_yellow, "#af7834"], c.white, 285);
const bronze = on(["#a18b70", "#8f6d45"], c.white, 106);
const ink = on([c.textBlack1, c.black], c.white, 104);
const sky = on(["#2EA4E0", "#31C684"], c.white, 285);
const copper = on([c.darkOrange, c.gr_gold], c.white, 106);

/** Labels over product images. Their keys are the texts in lower case without blanks. */
export const productLabels = ({
  by,
  but,
  only,
}: Column): Record<string, ProductLabelStyle | undefined> => ({
  trending: by(
    on(c.bn_turquoise_green),
    on(c.white, c.tlm_lava_red),
    on(c.znr_black),
    gold,
    on(c.screenBgGray, c.black),
    on(c.white, c.klv_red),
    on(c.ql_yellow, c.ql_black),
    gold,
  ),
  justin: by(
    on(c.bn_light_blue),
    on(c.tlm_navy_blue),
    on(c.znr_black, c.white, 105),
    on(c.textBlack3),
    on(c.screenBgGray, c.black),
    sky,
    on(c.textBlack1),
    ink,
  ),
  bestseller: by(
    on(c.bn_bright_pink),
    on(c.tlm_medium_blue),
    on(c.znr_black),
    bronze,
    on(c.screenBgGray, c.nq_red),
    on(c.white, c.klv_navy_blue),
    on(c.ql_orange),
    bronze,
  ),
  lastfewleft: by(
    on(c.bn_bright_pink),
    on("#D1072D"),
    on(c.znr_black),
    on(["#a36a00", "#7b4e16"], c.white, 285),
    on(c.screenBgGray, c.nq_red),
    on(c.klv_red),
    on(c.white, c.textRed),
    on(c.white, c.textRed),
  ),
  onlineexclusive: by(
    on(c.bn_light_blue),
    on(c.tlm_product_lable, c.white, 110),
    on(c.znr_black),
    on(c.textBlack3),
    on(c.screenBgGray, c.black),
    on([c.klv_navy_blue, c.klv_navy_blue], c.white, 110),
    on(c.bn_light_blue),
    ink,
  ),
  sellingfast: but(copper, {
    znr: on(c.znr_black),
    klv: on(c.klv_red, c.white, 106),
    ql: on(c.ql_orange, c.white, 106),
  }),
  pricedrop: but(on(c.black), { znr: on(c.znr_black) }),
  newarrival: only({ znr: on(c.znr_black, c.white, 105) }),
  deals: only({ znr: on(c.znr_black) }),
  iamthenew: only({ klv: sky, ql: sky }),
  stealdeal: only({ klv: on(c.klv_navy_blue), ql: on(c.ql_blue) }),
});
