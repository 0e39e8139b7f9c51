import { API_CONSTANTS } from "../../../api/constants";

const DEFAULT_BOOK = ["lookbook", "look-book"];

/** The look-book that a link or a path of the CMS names; none for the brand's default one, and for what is no name. */
export function lookBookName(address?: string | null) {
  const last =
    address
      ?.replace(/(\.model\.json|\/view)$/, "")
      .split("/")
      .at(-1) ?? "";
  return /^[\w-]+$/.test(last) && !DEFAULT_BOOK.includes(last) ? last : undefined;
}

/** Where the CMS keeps that look-book. */
export function lookBookModel(aemKey: string | undefined, address?: string | null) {
  const name = lookBookName(address);
  return name
    ? `/${aemKey}/looks/${name}${API_CONSTANTS.modelJSON}`
    : `/${aemKey}${API_CONSTANTS.AEM_LOOKBOOK}`;
}
