import { ASSET_CDN, IMAGE_CDN } from "./hosts";

/** An address is a base, a folder and a file's path, joined without anything between. */
export const CdnPaths = {
  cdn: ASSET_CDN,
  imageCdn: IMAGE_CDN,
  iconSubPath: "img/app/brands/mallora/Icons/",
  audioSubPath: "img/app/brands/mallora/",
  subPath: "img/app/brands/mallora/",
  imgSubPath: "img/app/",
} as const;
