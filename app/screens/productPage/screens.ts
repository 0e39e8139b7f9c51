// In one piece: what they share would otherwise be loaded at the app's start.
export { ProductDetailScreen } from "./ProductDetailScreen";
export { PDPRatingsScreen } from "./reviews/PDPRatingsScreen";
