/*
 * Takes a wedding story in two steps: takeWeddingPhoto keeps a photo and notes it on the customer,
 * then the route accepts a story that names one of those photos. Both steps add to lists on the
 * customer record, so the photo has to come first.
 */
import { Hono } from "hono";
import { type Asker, byCustomer } from "../http/callers";
import { ok, refuse } from "../http/envelope";
import { keepUpload } from "../http/uploads";
import type { Customer } from "../state";

const LARGEST_PHOTO = 2_000_000;
const LONGEST_STORY = 200;
const PHOTO_KINDS = /^image\/(jpe?g|png|webp|hei[cf])$/;

/** Keeps the photo for a story. The route is that of profile pictures. */
export function takeWeddingPhoto(customer: Customer, photo: Blob) {
  // The limit itself is already too large: a photo of exactly 2,000,000 bytes is refused.
  if (!PHOTO_KINDS.test(photo.type) || photo.size >= LARGEST_PHOTO) {
    return refuse("WEDDING_PHOTO_INVALID");
  }
  const image = keepUpload(photo);
  customer.weddingPhotos = [...(customer.weddingPhotos ?? []), image];
  return ok({ image });
}

/**
 * Anything but a string becomes "", so missing and blank fields are refused alike.
 */
const written = (field: unknown) => (typeof field === "string" ? field.trim() : "");

/** A story belongs to the customer of the session, whatever number it names. */
export const weddingStories = new Hono<Asker>().post("/user/weddingStory", byCustomer, (c) => {
  const { customer, fields } = c.var;
  const coupleNames = written(fields.coupleNames);
  const story = written(fields.story);
  const image = written(fields.weddingstoryImage);
  if (!coupleNames || !story || !image) return c.json(refuse("WEDDING_STORY_INCOMPLETE"));
  if (story.length > LONGEST_STORY) return c.json(refuse("WEDDING_STORY_TOO_LONG"));
  // A customer without any photos is refused here too, since undefined is falsy.
  if (!customer.weddingPhotos?.includes(image)) return c.json(refuse("WEDDING_PHOTO_INVALID"));
  customer.weddingStories = [
    ...(customer.weddingStories ?? []),
    { coupleNames, story, image, mobile: customer.mobile },
  ];
  return c.json(ok({}));
});
