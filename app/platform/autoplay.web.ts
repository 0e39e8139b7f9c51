/** Browsers start no video with its sound on until the shopper has pressed something on the page. */
export const mayStartWithSound = () => navigator.userActivation?.hasBeenActive ?? false;
