// A browser has no splash screen of its own.
export const keepSplash = () => {};
export const hideSplash = () => {};
