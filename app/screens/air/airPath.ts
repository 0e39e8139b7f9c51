import { API_CONSTANTS } from "../../api/constants";

const { AEM_GRIW, AEM_INTIMATES, modelJSON } = API_CONSTANTS;

/** Where the CMS keeps the Air page of a link. A path with more than words in it leads to the usual one. */
export function airPath(aemKey: string | undefined, isHostGRIW: boolean, pathname: string) {
  const words = /^\/((?:[\w-]+\/)*[\w-]+)\/?$/.exec(pathname)?.[1] ?? "intimates/air";
  if (!isHostGRIW) return `/${aemKey}/${words}${modelJSON}`;
  const name = words === "innerwear/air" ? "air" : words;
  return `/${aemKey}${AEM_GRIW}${AEM_INTIMATES}/griw-${name}${modelJSON}`;
}
