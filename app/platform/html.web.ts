import type { HtmlNode } from "./html";

// The browser knows all entities already, and runs and loads nothing of what these two hold.
const decoder = document.createElement("textarea");
const parser = new DOMParser();

const LEFT_OUT = ["SCRIPT", "STYLE"];

const read = (parent: Element): HtmlNode[] =>
  [...parent.childNodes].flatMap((node) => {
    if (node instanceof Text) return node.data;
    if (!(node instanceof Element) || LEFT_OUT.includes(node.tagName)) return [];
    const href = node.getAttribute("href") ?? undefined;
    return { name: node.tagName.toLowerCase(), href, children: read(node) };
  });

export const parseHtml = (html: string) => read(parser.parseFromString(html, "text/html").body);

export function decodeEntities(text: string) {
  decoder.innerHTML = text;
  return decoder.textContent;
}
