import type { Fields } from "../http/callers";

const MONOGRAM = {
  monogram_initials: "monogramInitials",
  monogram_style: "monogramStyle",
  monogram_font: "monogramFont",
  monogram_color: "monogramColor",
  monogram_placement: "monogramPlacement",
  monogram_imageurl: "monogramImgUrl",
};

/** The monogram of a request, as lines of the bag and wishes keep it. */
export const monogramIn = (fields: Fields) =>
  Object.fromEntries(
    Object.entries(MONOGRAM).map(([ours, theirs]) => [ours, String(fields[theirs] ?? "")]),
  );
