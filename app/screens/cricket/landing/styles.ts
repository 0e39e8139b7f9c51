/*
 * Gives the blocks of the cricket landing page their looks, in one sheet for each kind of section
 * and a common one for what they share. The blocks spread these sheets into the shared sections,
 * so the keys are the names that those sections look up and can't be renamed here alone.
 */
import { face } from "../../../cms/widgets/kinds/blockSheet";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

/**
 * The const assertion keeps "uppercase" a literal, as the style types need. TEXT has no such word
 * and does without.
 */
const HEADING = { ...face(f.cabin_bold, 22, 28, c.white), textTransform: "uppercase" } as const;
const TEXT = { ...face(f.lato_regular, 14, 22, c.white), marginHorizontal: 20 };
const CENTRED = { ...TEXT, textAlign: "center" } as const;

const common = sheet(() => ({
  container: { marginTop: 30, paddingVertical: 24, backgroundColor: c.semitransparentblack },
  heading: { ...HEADING, marginHorizontal: 20, textAlign: "center" },
  cta: { alignSelf: "center", marginTop: 16, borderBottomWidth: 1, borderColor: c.white },
  ctaText: { ...face(f.cabin_bold, 14, 26, c.white), textTransform: "uppercase" },
}));

/**
 * The media keeps a share of 335 in 375 of W: at 375 it is 335 wide and about 282 high.
 */
const story = sheet(() => ({
  media: { alignSelf: "center", width: (W * 335) / 375, height: W / 1.33, borderRadius: 15 },
  contentText: { ...CENTRED, marginTop: 18 },
}));

const rail = sheet(() => ({
  head: { flexDirection: "row-reverse", alignItems: "center", marginBottom: 10 },
  heading: { ...HEADING, flex: 1, marginHorizontal: 16, textAlign: "right" },
  bat: { width: W / 2, height: W / 4 },
}));

/**
 * The container's width and the image's height use the same factor, which keeps the picture
 * square; change them together.
 */
const looks = sheet(() => ({
  head: { flexDirection: "row", alignItems: "center", marginTop: -20 },
  heading: { ...HEADING, flex: 1, marginStart: 20 },
  bat: { width: 180, height: 150 },
  contentContainer: { gap: 12, paddingHorizontal: 20 },
  imageContainer: { width: W * 0.75 },
  itemImage: { height: W * 0.75, borderRadius: 15 },
  share: { width: 30, height: 30, borderRadius: 15 },
}));

const occasions = sheet(() => ({
  list: { gap: 12, marginTop: 16 },
  tile: { height: W * 0.8 },
  picture: { flex: 1 },
}));

/**
 * The title starts from TEXT and overrides it, so its own font and size of 17 must stand after the
 * spread.
 */
const blog = sheet(() => ({
  text: { ...CENTRED, marginTop: 8 },
  list: { gap: 24, marginTop: 24 },
  picture: { height: W * 0.75, borderRadius: 8 },
  title: { ...TEXT, marginTop: 10, fontFamily: f.cabin_bold, fontSize: 17 },
  subTitle: TEXT,
}));

/**
 * A function, so the sheets are asked for when a block draws and not on import.
 */
export const cricketStyles = () => ({
  common: common(),
  story: story(),
  rail: rail(),
  looks: looks(),
  occasions: occasions(),
  blog: blog(),
});
