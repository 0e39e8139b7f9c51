import { PDPInformation } from "./info/PDPInformation";
import { PDPMedia } from "./media/PDPMedia";
import { Recommendations } from "./Recommendations";
import { PDPSizeSelector } from "./sizes/PDPSizeSelector";
import { Welcome } from "./Welcome";

/** Every section finds out by itself whether it has something to show. */
const SECTIONS = {
  welcome: Welcome,
  media: PDPMedia,
  information: PDPInformation,
  sizes: PDPSizeSelector,
  recommendations: Recommendations,
};
type SectionName = keyof typeof SECTIONS;

/** "scanned": opened by a scan in a store; "unknown": the scanned code led to no product. */
export type PageVariant = "ordinary" | "scanned" | "unknown";

const ORDER: Record<PageVariant, readonly SectionName[]> = {
  ordinary: ["media", "information", "sizes", "recommendations"],
  scanned: ["media", "information"],
  unknown: ["welcome"],
};

/** The sections of a page, in the order of its variant. */
export const PDPProvider = ({ variant }: { variant: PageVariant }) =>
  ORDER[variant].map((name) => {
    const Section = SECTIONS[name];
    return <Section key={name} />;
  });
