/*
 * Binds the widgets of the brand story page to four modules, each behind a loader that several
 * widgets share. A widget is a pair of loader and name: the loader says which module to import,
 * the name which widget is meant. Showing one widget therefore brings in the code of its whole
 * group, but not that of the other three.
 */
import { widget } from "../widget";

// The widgets of a brand's story page. Each is loaded with others of its kind.
const banners = () => import("../widgets/brand/banners");
const content = () => import("../widgets/brand/content");
const shelves = () => import("../widgets/brand/shelves");
const bannersNQ = () => import("../widgets/brand/ProductBanner");
export const CollectionVideoBanner = widget(banners, "CollectionVideoBanner");
export const DiscoverMore = widget(banners, "DiscoverMore");
export const MediaStack = widget(banners, "MediaStack");
export const StoreLocator = widget(banners, "StoreLocator");
export const StoryBannerBLP = widget(banners, "StoryBannerBLP");
export const BottomText = widget(content, "BottomText");
export const Collection = widget(content, "Collection");
export const DetailBanner = widget(content, "DetailBanner");
export const FashionMustHave = widget(content, "FashionMustHave");
export const SubBanner = widget(content, "SubBanner");
export const TextBanner = widget(content, "TextBanner");
export const HandPickedForYoublpGR = widget(shelves, "HandPickedForYoublpGR");
export const NQShopProduct = widget(shelves, "NQShopProduct");
export const RecommendationForBLP = widget(shelves, "RecommendationForBLP");
export const RecommendedProductListDV = widget(shelves, "RecommendedProductListDV");
/**
 * Comes from ProductBanner and not from the `banners` module, so neither of these two widgets
 * loads the larger group.
 */
export const NQHeroBanner = widget(bannersNQ, "NQHeroBanner");
export const NQHeroBannerArray = widget(bannersNQ, "NQHeroBannerArray");
