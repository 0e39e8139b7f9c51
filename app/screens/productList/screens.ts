// In one piece: what they share would otherwise be loaded at the app's start.
export { CLPL2Screen } from "./categoryLevelTwo/CLPL2Screen";
export { ProductListingScreen } from "./ProductListingScreen";
export { RecommendationsPLP } from "./RecommendationsPLP";
