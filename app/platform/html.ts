import { decodeHTML } from "entities";
import { parseDocument } from "htmlparser2";

export type HtmlNode = string | { name: string; href?: string; children: HtmlNode[] };

type ParsedNode = ReturnType<typeof parseDocument>["children"][number];

const read = (nodes: readonly ParsedNode[]): HtmlNode[] =>
  nodes.flatMap((node) => {
    if (node.type === "text") return node.data;
    if (node.type !== "tag") return [];
    return { name: node.name, href: node.attribs.href, children: read(node.children) };
  });

/** Its texts and elements, without comments, scripts and styles. */
export const parseHtml = (html: string) => read(parseDocument(html).children);

/** Turns "&amp;" and its like into the characters that they stand for. */
export const decodeEntities = (text: string) => decodeHTML(text);
