/*
 * Draws the picture for a missing page on a grid of 200 by 120, which is fitted into the size
 * asked for. Later shapes cover earlier ones, so the tag comes after the hanger and its figures
 * come last.
 */
import { Ellipse, Path, Svg } from "../../platform/svg";
import { themeColors } from "../../theme/palette";

const INK = themeColors.bn_night_blue;
/**
 * Spread before the other stroke settings, so that a colour or width written after it wins, as the
 * rail's width of 5 does over 3.5.
 */
const pen = {
  stroke: INK,
  strokeWidth: 3.5,
  strokeLinecap: "round",
  strokeLinejoin: "round",
} as const;
/**
 * Outlines of the tag's figures, so that no font is needed. They are placed and tilted in the
 * picture's own grid: moving the tag means moving them too.
 */
const NUMBER =
  "M127.9 105.5 127.5 103.3 124.8 103.8 124.6 102.5 126 96.7 127.7 96.4 128.7 101.9 129.6 101.7 129.8 102.9 128.9 103.1 129.3 105.3ZM125.9 102.4 127.3 102.1 126.6 98.3ZM134 104.6Q133.2 104.7 132.7 104.5Q132.1 104.2 131.7 103.7Q131.4 103.2 131.2 102.4L130.5 98.5Q130.4 97.7 130.6 97.1Q130.7 96.4 131.1 96Q131.6 95.6 132.4 95.5Q133.2 95.3 133.8 95.6Q134.3 95.8 134.7 96.3Q135 96.9 135.2 97.7L135.9 101.6Q136 102.3 135.8 103Q135.7 103.6 135.2 104Q134.8 104.4 134 104.6ZM133.8 103.3Q134.1 103.2 134.2 103Q134.4 102.7 134.4 102.4Q134.4 102.1 134.3 101.8L133.6 97.9Q133.6 97.6 133.5 97.3Q133.4 97.1 133.2 96.9Q133 96.7 132.6 96.8Q132.3 96.8 132.2 97.1Q132 97.3 132 97.6Q132 97.9 132.1 98.2L132.8 102.1Q132.8 102.4 132.9 102.7Q133 103 133.2 103.1Q133.4 103.3 133.8 103.3ZM140.6 103.3 140.2 101.1 137.6 101.6 137.3 100.3 138.7 94.5 140.5 94.2 141.4 99.6 142.3 99.5 142.5 100.7 141.6 100.8 142 103ZM138.6 100.1 140 99.9 139.3 96Z";

type Props = { width?: number; height?: number };

/** An empty hanger whose tag says that the page is gone. */
export const ERROR_IMAGE = ({ width = 200, height = 120 }: Props) => (
  <Svg width={width} height={height} viewBox="0 0 200 120" fill="none">
    <Ellipse cx={100} cy={113} rx={64} ry={5} fill={themeColors.faintGray} />
    <Path d="M24 23H176" {...pen} stroke={themeColors.lightGray} strokeWidth={5} />
    <Path d="M100 46V38C100 33 107 31.5 107 24A7 7 0 0 0 93 24" {...pen} />
    <Path
      d="M100 46L45 74C40 76.5 41.5 83 47 83H153C158.5 83 160 76.5 155 74Z"
      {...pen}
      fill={themeColors.white}
    />
    <Path d="M128 83L131 92" {...pen} strokeWidth={2} />
    <Path d="M117 93.5L146 88.5L149.5 106L120.5 111.5Z" {...pen} fill={themeColors.bn_yellow} />
    <Path d={NUMBER} fill={INK} />
  </Svg>
);
