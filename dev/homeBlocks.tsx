/*
 * Shows home page blocks with sample content for two of the brands. The selected brand decides
 * which blocks are drawn, and the sample objects are built once and shared between them.
 */
import { ShoppingForBannersZNR } from "../app/cms/widgets/blocks/banners";
import { HomeDesignerPicksZNR } from "../app/cms/widgets/blocks/picks";
import { DiscoverMoreQL } from "../app/cms/widgets/blocks/stories";
import { HomeStyleUpGRDV } from "../app/cms/widgets/blocks/styleUps";
import { useBrandState } from "../app/store/accessors";
import { hits, PICTURE } from "./sample";

const story = {
  title: "The new uniform",
  contentText: "Cut wide, washed twice.",
  ctaLabel: "Shop now",
  image: PICTURE,
  appImage: PICTURE,
};
/**
 * The value is the label in lower case: "Black" gives "black".
 */
const option = (label: string) => ({ label, value: label.toLowerCase() });
const colours = ["Black", "Yellow"].map(option);
/**
 * Two linked filters: each item of the first carries the options of the second in `ichildItems`.
 * Here both items share the same colours.
 */
const choices = {
  ...story,
  subTitle: "STYLE UP",
  filterLabelOne: "I need",
  filterLabelTwo: "In",
  items: ["Hoodies", "Jeans"].map((label) => ({ ...option(label), ichildItems: colours })),
};
const banners = ["Men", "Women"].map((title) => ({ title, appImage: PICTURE }));

/** The content blocks that no home page of the local back end shows. */
export function HomeBlocks() {
  const { selectedApp } = useBrandState();
  // This brand has one block and returns early; after it, any brand but "znr" shows nothing.
  if (selectedApp === "ql") return <DiscoverMoreQL data={{ ...story, style: "left" }} />;
  if (selectedApp !== "znr") return null;
  return (
    <>
      <HomeDesignerPicksZNR data={story} recomProducts={{ hits }} />
      <ShoppingForBannersZNR data={{ title: "Shopping for", items: banners }} />
      <HomeStyleUpGRDV componentData={choices} />
    </>
  );
}
