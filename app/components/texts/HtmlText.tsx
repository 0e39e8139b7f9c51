/*
 * Turns an HTML string into nested native views and texts. The string is decoded and parsed into
 * nodes, which `runsOf` groups into blocks and stretches of inline content. `blocks` draws those
 * groups and calls itself for blocks within blocks, while `inline` does the same for tags within a
 * line. Native text takes no style from a surrounding view, so both hand the current text style
 * down as an argument.
 */
import type { ReactNode } from "react";
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { handleAEMNavigation } from "../../navigation/linkRouter";
import { navigationRef } from "../../navigation/service";
import { decodeEntities, type HtmlNode, parseHtml } from "../../platform/html";
import { boldFace } from "../../theme/fonts";
import { openLink } from "../../utils/device/contact";

const SPACED = { marginVertical: 6 };
/** What stands on lines of its own. */
const BLOCKS: Readonly<Record<string, TextStyle>> = {
  p: SPACED,
  h1: SPACED,
  h2: SPACED,
  h3: SPACED,
  h4: SPACED,
  h5: SPACED,
  h6: SPACED,
  ul: SPACED,
  ol: SPACED,
  li: { flexDirection: "row", gap: 8 },
  tr: { flexDirection: "row", gap: 10 },
  td: { flex: 1 },
  th: { flex: 1 },
  div: {},
  section: {},
  table: {},
  thead: {},
  tbody: {},
};
/**
 * Being listed is what gets a tag drawn, so even names without a style need their empty entry.
 */
const INLINE: Readonly<Record<string, TextStyle>> = {
  i: { fontStyle: "italic" },
  em: { fontStyle: "italic" },
  u: { textDecorationLine: "underline" },
  a: { textDecorationLine: "underline" },
  s: { textDecorationLine: "line-through" },
  del: { textDecorationLine: "line-through" },
  b: {},
  strong: {},
  span: {},
  font: {},
  small: {},
};
/**
 * Holds inline and block names alike, since `inline` and `blocks` both look here for bold.
 */
const STRONG = ["b", "strong", "th", "h1", "h2", "h3", "h4", "h5", "h6"];

const isBlock = (node: HtmlNode) => typeof node !== "string" && node.name in BLOCKS;
const isBlank = (node: HtmlNode) => typeof node === "string" && !node.trim();

/** Blocks one by one, and what stands between them together. */
function runsOf(nodes: readonly HtmlNode[]) {
  const runs: HtmlNode[][] = [];
  // True while the last run is inline and can take more nodes; a block closes it.
  let isOpen = false;
  for (const node of nodes) {
    // For text, `b`, `p`, text this gives three runs: the first two nodes together, the paragraph,
    // the last text.
    if (isOpen && !isBlock(node)) runs.at(-1)?.push(node);
    else runs.push([node]);
    isOpen = !isBlock(node);
  }
  // Blank runs, such as the line breaks between list items, have to go: they would leave empty
  // lines, and `blocks` numbers items by their place among the runs.
  return runs.filter((run) => !run.every(isBlank));
}

const followLink = (address: string) =>
  /^(mailto|tel):/i.test(address) ? openLink(address) : handleAEMNavigation(navigationRef, address);

type Look = {
  tagsStyles: Readonly<Record<string, TextStyle>>;
  onLinkPress: (address: string) => void;
};

/**
 * With a custom font the bold face is a family of its own, so `fontWeight` serves only where no
 * family is set.
 */
const boldOf = ({ fontFamily }: TextStyle): TextStyle =>
  fontFamily ? { fontFamily: boldFace(fontFamily) } : { fontWeight: "bold" };

const inline = (nodes: readonly HtmlNode[], text: TextStyle, look: Look): ReactNode[] =>
  [...nodes.entries()].map(([at, node]) => {
    if (typeof node === "string") return node.replace(/\s+/g, " ");
    if (node.name === "br") return "\n";
    // Returns before the children are visited, so the text inside a `script` isn't drawn either.
    if (!(node.name in INLINE)) return null;
    // Later entries win: the caller's style for a tag can replace both the bold face and the tag's
    // default look.
    const own = {
      ...(STRONG.includes(node.name) && boldOf(text)),
      ...INLINE[node.name],
      ...look.tagsStyles[node.name],
    };
    const address = node.name === "a" && node.href;
    const link = address && { role: "link" as const, onPress: () => look.onLinkPress(address) };
    return (
      <Text key={at} {...link} style={own}>
        {inline(node.children, { ...text, ...own }, look)}
      </Text>
    );
  });

const blocks = (
  nodes: readonly HtmlNode[],
  text: TextStyle,
  look: Look,
  marks?: "•" | "1",
): ReactNode[] =>
  [...runsOf(nodes).entries()].map(([at, run]) => {
    const [node] = run;
    // Looking at the first node is enough, because a block always has a run to itself.
    if (!node || typeof node === "string" || !isBlock(node)) {
      return (
        <Text key={at} style={text}>
          {inline(run, text, look)}
        </Text>
      );
    }
    const { name, children } = node;
    const inner = STRONG.includes(name) ? { ...text, ...boldOf(text) } : text;
    const own = { ...BLOCKS[name], ...look.tagsStyles[name] };
    // A block with only inline content becomes a single text, so that its words wrap together. A
    // list item needs the view below even then, for its mark.
    if (name !== "li" && !children.some(isBlock)) {
      return (
        <Text key={at} style={[inner, own]}>
          {inline(children, inner, look)}
        </Text>
      );
    }
    return (
      <View key={at} style={own as ViewStyle}>
        {name === "li" ? (
          <>
            <Text style={text}>{marks === "1" ? `${at + 1}.` : "•"}</Text>
            <View style={styles.item}>{blocks(children, inner, look)}</View>
          </>
        ) : (
          blocks(children, inner, look, name === "ol" ? "1" : "•")
        )}
      </View>
    );
  });

/** Only whole entities: "&region=" in a link holds none. */
const decode = (html: string) => html.replace(/&#?\w+;/g, decodeEntities);

type Props = Partial<Look> & {
  html?: string | null;
  /** Of all text. */
  baseStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

/**
 * Draws HTML from outside as native text: the tags of texts, lists and plain tables. Others are left out with all they
 * hold. Links go through the app's router.
 */
export const HtmlText = ({
  html,
  baseStyle,
  tagsStyles = {},
  onLinkPress = followLink,
  style,
}: Props) => {
  // Texts of the CMS are often encoded twice.
  const nodes = parseHtml(decode(decode(html ?? "")));
  // Flattened because `boldOf` reads `fontFamily` from it and the styles further down are spread
  // from it.
  const text = StyleSheet.flatten(baseStyle) ?? {};
  return <View style={style}>{blocks(nodes, text, { tagsStyles, onLinkPress })}</View>;
};

const styles = StyleSheet.create({ item: { flex: 1 } });
