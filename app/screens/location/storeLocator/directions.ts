import type { StoreDetail } from "../state/stores";

const MAP_PAGE = "https://maps.google.com/";

/** The link that has the phone's map show the way to a store: from `origin`, or from where the phone is. */
export function directionsLink(store: StoreDetail, origin: string, platform: "android" | "ios") {
  const { address = "", latitude, longitude } = store;
  const from = origin && `saddr=${encodeURIComponent(origin)}&`;
  const query = `?${from}daddr=${encodeURIComponent(address)}`;
  if (platform === "android") return `${MAP_PAGE}${query}`;
  return `maps:${query}${latitude && longitude ? `@${latitude},${longitude}` : ""}`;
}
