import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { box, button, centred, rail, text, track } from "../category/shapes";

const heading = centred(f.didot, 26, c.weddingNQ, { marginHorizontal: 20 });

export const heroBannerBW = sheet(() => ({
  media: box(W, W / 0.72),
  caption: { justifyContent: "flex-end", paddingHorizontal: 24, paddingBottom: 65 },
  title: text(f.didot, 36, c.goldBW),
  subTitle: text(f.cabin_bold, 18, c.white, { marginTop: 6 }),
  contentText: text(f.cabin, 14, c.white, { marginTop: 6, lineHeight: 20 }),
  cta: { ...button(c.goldBW, 5), alignSelf: "flex-start", marginTop: 16 },
  ctaText: centred(f.cabin_bold, 14, c.weddingBrown),
}));

export const titleLogoBW = sheet(() => ({
  block: { gap: 12, marginVertical: 30 },
  logo: { height: 10 },
  title: heading,
  contentText: centred(f.cabin, 14, c.greyBW, { lineHeight: 22 }),
  container: { gap: 8, marginHorizontal: 24 },
}));

function dealPicture(height?: string) {
  if (height === "small") return { width: W - 30, aspectRatio: 4 };
  return height === "semi"
    ? { width: W * 0.52, aspectRatio: 0.9 }
    : { width: W * 0.55, aspectRatio: 0.77 };
}

export const flashDealBannerBW = sheet((height?: string) => ({
  container: {
    justifyContent: "center",
    paddingVertical: 24,
    minHeight: height === "small" ? W / 0.98 : 0,
  },
  heading: { ...heading, marginBottom: 16 },
  list: height === "small" ? { alignItems: "center", gap: 10 } : rail(10, 10),
  picture: dealPicture(height),
  caption: { paddingTop: 8 },
  title: centred(f.cabin_bold, 16, c.weddingNQ),
  subTitle: centred(f.cabin, 13, c.greyBW),
}));

export const discoverMoreBW = sheet(() => ({
  block: { marginTop: 24 },
  first: { marginVertical: 20 },
  heading,
  container: { marginTop: 16 },
  caption: { justifyContent: "flex-end", alignItems: "center", gap: 14, padding: 30 },
  contentText: centred(f.cabin, 16, c.white, { lineHeight: 22 }),
  cta: button(c.white, 5),
  ctaText: centred(f.cabin_bold, 14, c.tlm_navy_blue),
}));

export const featuredCollectionBanner = sheet(() => ({
  container: { marginVertical: 30 },
  heading: { ...heading, marginBottom: 20 },
  list: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-evenly", rowGap: 20 },
  tile: { width: W * 0.41 },
  picture: { aspectRatio: 0.63, borderRadius: 10 },
  title: centred(f.didot, 18, c.weddingNQ, { marginTop: 8 }),
}));

export const homeRecommendedBW = sheet(() => ({
  container: { marginBottom: 30 },
  track,
  thumb: { backgroundColor: c.greyBW },
  cta: { ...button(c.weddingNQ, 5), alignSelf: "center", marginTop: 20 },
  ctaText: centred(f.cabin_bold, 14, c.goldBW),
}));
