/*
 * Binds the widgets of wedding pages to two modules, one for the store's blocks and one for the
 * campaign's. Each widget passes its group's loader together with its own name.
 */
import { widget } from "../widget";

const store = () => import("../widgets/wedding/storeBlocks");
export const HandPickedForYou = widget(store, "HandPickedForYou");
export const NewArrivalWeddingGR = widget(store, "NewArrivalWeddingGR");
export const WeddingCategoryCarousel = widget(store, "WeddingCategoryCarousel");
export const WeddingHeroBanner = widget(store, "WeddingHeroBanner");
export const WeddingNewCampaign = widget(store, "WeddingNewCampaign");
export const WeddingShopByOccasion = widget(store, "WeddingShopByOccasion");
export const WeddingShoppingBanner = widget(store, "WeddingShoppingBanner");

/**
 * Kept apart from `store`, so that a page which shows only widgets of one group doesn't load the
 * other's code.
 */
const campaign = () => import("../widgets/wedding/campaignBlocks");
export const DiscoverMoreBW = widget(campaign, "DiscoverMoreBW");
export const FeaturedCollectionsBW = widget(campaign, "FeaturedCollectionsBW");
export const FlashDealBannerBW = widget(campaign, "FlashDealBannerBW");
export const HeroBannerBW = widget(campaign, "HeroBannerBW");
export const HomeRecommendedBW = widget(campaign, "HomeRecommendedBW");
export const TitleLogoBW = widget(campaign, "TitleLogoBW");
