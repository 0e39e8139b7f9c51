const NAMES_NO_BRAND = /^(localhost|[\d.]+|\[.*\])$/;

/**
 * The page's own address is the launch link, so any of the app's links can be tried by typing it. The bare root is
 * one where the host can name a brand.
 */
export const getLaunchLink = async (): Promise<string | null> => {
  const { href, hostname, pathname, search } = window.location;
  return pathname === "/" && !search && NAMES_NO_BRAND.test(hostname) ? null : href;
};

/** A page that is open already receives no links from outside. */
export const onLink = (_listener: (url: string) => void) => () => {};

export const canOpenUrl = async (_url: string) => true;
export const openUrl = async (url: string) => {
  window.open(url, "_blank", "noopener");
};

/** No page may open the browser's. */
export const openSettings = undefined;
