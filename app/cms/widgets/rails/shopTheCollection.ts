import { ProductItemHorizontalBN } from "../../../components/product/ProductItemHorizontalBN";
import { themeFonts as f } from "../../../theme/fonts";
import { themeColors as c } from "../../../theme/palette";
import { fadingCta } from "../parts/CtaGroup";
import { button, centred, headingBN, rail, text, track } from "../parts/shapes";
import { FilterTabBN } from "./FilterTabs";
import type { RailLook } from "./ProductRail";

/** Brenvik's rail on campaign and collection pages. */
export const shopTheCollection = {
  style: { marginVertical: 30 },
  headingStyle: headingBN,
  Tabs: FilterTabBN,
  textStyle: text(f.interMedium, 12, c.bn_night_blue),
  listStyle: { ...rail(10), paddingTop: 10 },
  card: { Item: ProductItemHorizontalBN },
  thumb: { style: track, thumbStyle: { backgroundColor: c.bn_night_blue } },
  cta: fadingCta(
    { ...button(c.bn_night_blue, 10), marginTop: 24, marginHorizontal: "25%" },
    centred(f.interMedium, 12, c.white),
  ),
} satisfies RailLook;
