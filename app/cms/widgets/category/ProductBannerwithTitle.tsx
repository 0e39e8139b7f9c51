import type { BrandFonts } from "../../../theme/brands";
import { boldFace } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { TileSection } from "../kinds/TileSection";
import type { TilesProps } from "../kinds/tiles";
import { centred, shaded } from "../parts/shapes";
import { HERE, tilePressed } from "../parts/steps";

/** A section of pictures, each with its title on a shade. Reports give all of them the place 1. */
export const ProductBannerwithTitle = (section: TilesProps) => (
  <TileSection
    items={section.of.data ?? []}
    fields={["title"]}
    caption="shaded"
    shows="all"
    onTile={(item) => tilePressed({ ...HERE, name: item.title })(item, 1)}
    {...section}
  />
);

/** For two of them in a row. */
export const bannerGrid = sheet((fonts: BrandFonts, border: number) => ({
  container: { marginVertical: 20 },
  heading: centred(fonts.font1, 18, c.textBlack3, { marginHorizontal: 20, marginBottom: 16 }),
  list: { paddingHorizontal: 20 - border },
  tile: { padding: border },
  picture: { height: W / 2.7 - 2 * border, backgroundColor: c.placeholder },
  caption: shaded(10),
  title: centred(boldFace(fonts.font2), 12, c.white),
}));
