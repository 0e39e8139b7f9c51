/*
 * Reads the reels out of a CMS page, puts them in feed order and names them in click reports.
 * Reading turns the three named fields into text, so the other functions can compare and show them
 * without checks.
 */
import * as v from "valibot";
import { buttonClick } from "../../../analytics/pages/clicks";
import {
  ADOBE_PAGE_CHANNEL,
  ADOBE_PAGE_NAME,
  ADOBE_STRING_CONSTANTS,
} from "../../../analytics/pages/vocabulary";
import { listOf, textOrEmpty } from "../../../api/reading";
import type { AemComponentMap } from "../../../utils/cms";

const reelReader = v.looseObject({
  appVideo: textOrEmpty,
  collectionId: textOrEmpty,
  collectionName: textOrEmpty,
});
export type Reel = v.InferOutput<typeof reelReader>;

/**
 * A page without a video_look part passes undefined to the reader.
 */
export const reelsOf = (page: AemComponentMap) =>
  v.parse(listOf(reelReader), page.video_look?.items);

/** Those of the collection that a link names come first. */
export const inFeedOrder = (reels: readonly Reel[], id?: string) => [
  ...reels.filter(({ collectionId }) => id && collectionId === id),
  ...reels.filter(({ collectionId }) => !id || collectionId !== id),
];

/** How reports name a reel. */
export const reelContext = (reel?: Reel) => ({
  [ADOBE_STRING_CONSTANTS.REELEXPRESSION]: reel?.collectionName ?? "",
});

/**
 * Fixes the page and channel, so callers give just the click's name and context.
 */
export const reelClick = (name: string, context: Parameters<typeof buttonClick>[3]) =>
  buttonClick(name, ADOBE_PAGE_NAME.SPOTLIGHT_PAGE, ADOBE_PAGE_CHANNEL.SPOTLIGHT, context);
