/**
 * Shows nothing and answers false, as a browser has no store sheet.
 */
export const showStoreReview = async () => false;
