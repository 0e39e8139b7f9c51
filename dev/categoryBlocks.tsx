/*
 * Shows a run of category, hero and sale widgets with made-up content, so that they can be looked
 * at without a content service. A few sample objects are shared between the widgets and reshaped
 * where one wants another wrapper, such as `data`, `items` or `itemsButton`. The component draws
 * them only while the matching brand is selected.
 */
import { ClpDiscoverNewBN } from "../app/cms/widgets/category/DiscoverNew";
import { CategoryShopZNR } from "../app/cms/widgets/category/ShopByCategory";
import { ShopByTitleZNR } from "../app/cms/widgets/category/Titles";
import { ShopNowZNR } from "../app/cms/widgets/category/TopBottomBlocks";
import { HomeBannersBN } from "../app/cms/widgets/hero/HeroBanners";
import { BestOfSaleZNR } from "../app/cms/widgets/sale/BestOfSale";
import { HomeDiscoverNewZNR, ShopByCategoryZNR } from "../app/cms/widgets/sale/saleBlocks";
import { HomeTitleLogoZNR } from "../app/cms/widgets/sale/titles";
import { useBrandState } from "../app/store/accessors";
import { PICTURE } from "./sample";

/**
 * Passed to several widgets, whole or spread into a larger object, so a change here shows in many
 * blocks at once.
 */
const story = {
  title: "Street, sorted",
  contentText: "Everything for the way there and back.",
  ctaLabel: "Shop now",
  appImage: PICTURE,
};
/**
 * The title doubles as the label of the button, and the same picture stands under both image
 * names.
 */
const tiles = ["Tees", "Hoodies", "Jeans", "Caps", "Shoes"].map((title) => ({
  title,
  ctaLabel: title,
  image: PICTURE,
  appImage: PICTURE,
}));
/**
 * A story with the extra fields of a hero banner; the carousel gets it twice, to have more than
 * one slide.
 */
const slide = { ...story, bannerType: "hero-banner", defaultBanner: true };

/** Zennor's blocks of a category page and of a microsite. The brand has no page that could be reached. */
export function CategoryBlocks() {
  const { selectedApp } = useBrandState();
  // Comes after the hook, which has to run on every render, whatever the brand.
  if (selectedApp !== "znr") return null;
  return (
    <>
      <HomeBannersBN dataList={{ data: [slide, slide] }} selectedApp="znr" from="CategoryLanding" />
      <ShopByTitleZNR aemData={story} />
      <CategoryShopZNR
        carouselData={{ sectionHeader: "Shop by category", data: tiles }}
        selectedApp="znr"
        isCLP
      />
      <ShopNowZNR componentData={story} />
      <ShopNowZNR componentData={{ ...story, style: "overlay" }} />
      <ClpDiscoverNewBN
        dataList={{ ...story, itemsButton: [{ items: tiles }] }}
        selectedApp="znr"
      />
      <HomeTitleLogoZNR componentData={story} />
      <ShopByCategoryZNR componentData={{ sectionHeader: "Shop the sale", data: tiles }} />
      <BestOfSaleZNR componentData={{ title: "Best of the sale", items: tiles }} />
      <HomeDiscoverNewZNR
        componentData={{ ...story, itemsButton: [{ items: tiles.slice(0, 1) }] }}
      />
    </>
  );
}
