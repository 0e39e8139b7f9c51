/*
 * Resolves the shared faces and text colours for one brand, each row giving the entry at the
 * brand's position in `BRANDS`. The eight entries must therefore keep the order bn, tlm, znr, dv,
 * nq, klv, ql, gr; two swapped entries of the same type would still compile. For nq, the fifth,
 * `text` and `label` are both `lato_regular`, `strong` is `lato_bold` and `title` is `cabin`.
 */
import { themeFonts as f } from "../fonts";
import { themeColors as c } from "../palette";
import type { Column } from "./column";

/** The faces and text colours that most of a brand's texts share; tables start from them and name their exceptions. */
export const looks = ({ by }: Column) => ({
  text: by(
    f.interRegular,
    f.avenir_next_lt_pro_regular,
    f.source_sans_pro_regular,
    f.openSansRegular,
    f.lato_regular,
    f.neue_plak_regular,
    f.roboto_condensed_regular,
    f.interRegular,
  ),
  label: by(
    f.interMedium,
    f.avenir_next_lt_pro_medium,
    f.din_nextlt_pro_medium,
    f.openSansSemiBold,
    f.lato_regular,
    f.neue_plak_regular,
    f.roboto_condensed_regular,
    f.oswaldRegular,
  ),
  strong: by(
    f.interMedium,
    f.avenir_next_lt_pro_semibold,
    f.din_nextlt_pro_medium,
    f.openSansSemiBold,
    f.lato_bold,
    f.neue_plak_semibold,
    f.roboto_condensed_regular,
    f.oswaldMedium,
  ),
  title: by(
    f.interMedium,
    f.avenir_next_lt_pro_medium,
    f.din_nextlt_pro_medium,
    f.kaiseitokuminRegular,
    f.cabin,
    f.neue_plak_semibold,
    f.akshar_bold,
    f.oswaldMedium,
  ),
  heading: by(
    f.interBold,
    f.avenir_next_lt_pro_bold,
    f.din_nextlt_pro_bold,
    f.kaiseitokuminRegular,
    f.cabin_bold,
    f.neue_plak_bold,
    f.akshar_bold,
    f.oswaldRegular,
  ),
  ink: by(
    c.black,
    c.tlm_black_neutral,
    c.znr_black,
    c.black,
    c.black,
    c.klv_navy_blue,
    c.ql_black,
    c.black,
  ),
  muted: by(
    c.textGray3,
    c.textGray3,
    c.znr_black_2,
    c.textGray2,
    c.textGray2,
    c.textGray3,
    c.ql_light_gray,
    c.textGray2,
  ),
});

/**
 * Derived from the returned object, so a look added above is in the type at once.
 */
export type Looks = ReturnType<typeof looks>;
