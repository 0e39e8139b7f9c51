/** Browsers refuse it until the shopper has pressed something on the page. */
export const mayStartWithSound = () => navigator.userActivation?.hasBeenActive ?? false;
