/*
 * Draws a small garment with a gold ring and dot at the place of the monogram. The title finds the
 * spot; the spot may name its garment, and otherwise isTShirt decides.
 */
import { Ellipse, Path, Svg } from "../../../platform/svg";
import { themeColors } from "../../../theme/palette";

/**
 * Outlines and spots share the 125 by 120 space of the viewBox, so moving a garment means moving
 * its spots too. Outlines are closed and filled; seams are strokes only and take no fill from the
 * Svg.
 */
const SHIRT = {
  outline: "M51 12L30 21L13 92L25 95L37 47V108Q62 118 88 108V47L100 95L112 92L95 21L74 12Z",
  seams:
    "M51 12L62.5 26L74 12M51 12L47 21L56 32L62.5 26L69 32L78 21L74 12M62.5 26V113M15 84L27 87M110 84L98 87",
};
const T_SHIRT = {
  outline: "M50 14L30 21L12 50L29 59L37 46V108H88V46L96 59L113 50L95 21L75 14Z",
  seams: "M50 14Q62.5 34 75 14M30 21L37 46M95 21L88 46",
};

/**
 * Keys are in capitals to match the look-up. Sleeve and cuff fix their garment; the chest fits
 * either.
 */
const SPOTS: Record<string, { x: number; y: number; garment?: typeof SHIRT }> = {
  "LEFT CHEST": { x: 76, y: 46 },
  "LEFT SLEEVES": { x: 100, y: 45, garment: T_SHIRT },
  "LEFT CUFF": { x: 105, y: 89, garment: SHIRT },
};

/** A garment with a ring where the monogram goes; nothing for a placement that isn't known. */
export function PlacementPicture({ title, isTShirt }: { title: string; isTShirt: boolean }) {
  // "Left Cuff" becomes "LEFT CUFF" and gives the shirt with a ring at 105, 89, whatever isTShirt
  // says.
  const spot = SPOTS[title.toUpperCase()];
  if (!spot) return null;
  const { outline, seams } = spot.garment ?? (isTShirt ? T_SHIRT : SHIRT);
  const line = { stroke: themeColors.black2, strokeWidth: 1.2, strokeLinejoin: "round" } as const;
  const at = { cx: spot.x, cy: spot.y };
  return (
    <Svg width={125} height={120} viewBox="0 0 125 120" fill="none">
      <Path d={outline} fill={themeColors.halfwhite} {...line} />
      <Path d={seams} {...line} />
      <Ellipse {...at} rx={10} ry={10} stroke={themeColors.gr_gold} strokeWidth={2} />
      <Ellipse {...at} rx={4} ry={4} fill={themeColors.gr_gold} />
    </Svg>
  );
}
