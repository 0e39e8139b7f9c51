/** The address of a coupon's products on the site of its brand; nothing when it leads elsewhere. */
export function collectionLink(site = "", path = "") {
  try {
    const link = new URL(path, site);
    return path && link.origin === new URL(site).origin ? link.href : undefined;
  } catch {
    return undefined;
  }
}
