/** Browsers refuse sound until the page has been touched. */
export const maySound = () => navigator.userActivation?.hasBeenActive ?? false;
