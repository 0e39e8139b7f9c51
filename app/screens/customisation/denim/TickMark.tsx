import { SvgUriView } from "../../../components/media/SvgUriView";
import { getIconSrc } from "../../../utils/catalogue/images";

const CORNER = { position: "absolute", top: 3, end: 3 } as const;

/** In the corner of a tile, or large where it is put. */
export function TickMark({ isLarge = false }) {
  const size = isLarge ? 50 : 30;
  return (
    <SvgUriView
      uri={getIconSrc("bnTickMark.svg")}
      width={size}
      height={size}
      style={!isLarge && CORNER}
    />
  );
}
