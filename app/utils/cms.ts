import { is } from "valibot";
import { isRecord, text } from "../api/reading";
import { UIStrings } from "../config/uiStrings";
import { logError } from "./logging/log";
import { isEmpty } from "./text/texts";
import { type Instant, isNowBetween } from "./text/times";

type Texts<Names extends string> = { [name in Names]?: string };

type Numbered<Name extends string> = `${Name}${"" | "One" | "Two" | "Three"}`;

/** A banner, tile or card of a component. Any text may hold the mark of an empty one. */
export type AemItem = Texts<
  | "title"
  | "titleColor"
  | "subTitle"
  | "contentText"
  | "bannerTextColor"
  | "bannerType"
  | "appImage"
  | "appVideoSrc"
  | "image"
  | "alt"
  | "startDate"
  | "endDate"
  | "showSection"
  | "type"
  | "trackingUrl"
  | "clickTrackingURL"
  | Numbered<"ctaLabel">
  | Numbered<"targetLink">
> & {
  /** Shown whatever its dates say. */
  defaultBanner?: boolean | string;
  /** More calls to action. */
  items?: Texts<"ctaLabel" | "targetLink">[];
  [field: string]: unknown;
};

/** One component of a page of the CMS. */
export type AemComponent = Texts<
  | ":type"
  | "componentName"
  | "componentSelection"
  | "showSection"
  | "mobileFix"
  | "style"
  | "size"
  | "cta"
  | "bannerType"
  | "enableAlgonomy"
  | "algonomyPlaceHolder"
  | "startDate"
  | "endDate"
  | "sectionHeader"
  | "title"
  | "titleColor"
  | "subTitle"
  | "contentText"
  | "alt"
  | "appImage"
  | "appVideoAem"
  | "bgImage"
  | "bgColor"
  | Numbered<"ctaLabel">
  | Numbered<"targetLink">
> & {
  componentPosition?: number | string | null;
  sequence?: number | string | null;
  collectionId?: number | string;
  enablePromoTimer?: boolean;
  items?: AemItem[];
  data?: AemItem[];
  [field: string]: unknown;
};

/** A list of a component under a name of its own. */
export const itemsIn = (list: unknown) => (Array.isArray(list) ? (list as AemItem[]) : []);

/** An outfit. Its products are a collection. */
export type LookEntry = Texts<
  "collectionId" | "uniqueId" | "title" | "contentText" | "appImage" | "bagIcon" | "alignment"
> & {
  itemsImages?: Texts<"appLImage" | "tagCarousel" | "tags">[];
};

/** The components of a page by their keys, in the order of the page. */
export type AemComponentMap = Record<string, AemComponent>;

type AemContainer = { ":items"?: AemComponentMap; ":itemsOrder": string[] };
export type AemPageModel = {
  ":items": { root: { ":items": { container?: AemContainer | null } } };
};

/** What is never drawn, but compared or sent back, keeps the form in which it came. */
const AS_SENT = new Set([
  "collectionId",
  "uniqueId",
  "componentPosition",
  "sequence",
  ":itemsOrder",
  "showSection",
  "defaultBanner",
  "enablePromoTimer",
  "scrollContent",
  "withClose",
  "genericDevice",
  "allBrandPages",
  "blpOrClp",
  "homePage",
  "pdp",
  "plp",
]);
const HOLDS_ITEMS = /items|^data\d?$|^dropDown/i;

function readFields(record: object, read: (value: unknown, name: string) => unknown) {
  const fields = Object.entries(record).map(([name, value]) => [name, read(value, name)]);
  return Object.fromEntries(fields.filter(([, value]) => value !== undefined));
}

/** For what widgets rely on: all that they draw is a text, a list is a list or absent, and nothing is null. */
export const readAemRecord = (record: unknown): AemComponent | undefined =>
  isRecord(record) ? readFields(record, readField) : undefined;

function readField(value: unknown, name: string) {
  if (AS_SENT.has(name)) return value;
  if (HOLDS_ITEMS.test(name)) return readItems(value, name);
  return is(text, value) ? String(value) : undefined;
}

function readItems(items: unknown, name: string) {
  if (Array.isArray(items)) return items.flatMap((item) => readAemRecord(item) ?? []);
  if (!isRecord(items)) return;
  if (name === ":items") return readFields(items, readAemRecord);
  return items.items ? readAemRecord(items) : undefined; // a component within a component
}

/** Picks the components out of a page. Undefined when the page isn't one. */
export function componentAemMapping(page?: AemPageModel | null): AemComponentMap | undefined {
  try {
    const container = (page as AemPageModel)[":items"].root[":items"].container;
    const components: AemComponentMap = {};
    if (!container) return components;
    for (const key of container[":itemsOrder"]) {
      const component = readAemRecord(container[":items"]?.[key]);
      if (component?.[":type"] !== undefined) components[key] = component;
    }
    return components;
  } catch (error) {
    logError({ error });
  }
}

/** The component of an engine answer that fills places without a name of their own. */
export const DEFAULT_STATIC_COMPONENT_TYPE = "defaultStaticComponentType";

type Placed = Pick<
  AemComponent,
  ":type" | "componentName" | "componentSelection" | "componentPosition" | "sequence"
> & { strategyMessage?: string };

/** The name under which a component of a page and the products that the engine has for it find each other. */
export function getPlacementName(record: Placed = {}, withStrategy = false) {
  const { componentName, componentSelection, componentPosition, strategyMessage } = record;
  const type = record[":type"] || componentName;
  if (!type || componentName === DEFAULT_STATIC_COMPONENT_TYPE) return componentName ?? "";
  const position = componentPosition || record.sequence;
  return [
    type,
    ...(componentSelection ? [componentSelection] : []),
    ...(Number(position ?? 0) >= 0 ? [position ?? ""] : []),
    ...(withStrategy && strategyMessage ? [strategyMessage.toLowerCase()] : []),
  ].join("_");
}

export const checkAlogonomyEnabled = (section: Pick<AemComponent, "enableAlgonomy"> = {}) =>
  section.enableAlgonomy === UIStrings.TRUE_STR;

/** Whether now is between both; not when one is missing. */
export const checkValidity = (start?: Instant | null, end?: Instant | null) =>
  !!start && !!end && isNowBetween(start, end);

/** Between its dates, or without need of any. */
export const isLive = ({ defaultBanner, startDate, endDate }: AemItem) =>
  !!defaultBanner || checkValidity(startDate, endDate);

/** The items whose time it is. Of those with one title only the first can show, even when its time is over. */
export function filterListData<Item extends AemItem>(items: readonly Item[]) {
  const titles = new Set<string | undefined>();
  return items.filter(({ title, startDate, endDate }) => {
    if (titles.has(title)) return false;
    titles.add(title);
    return isEmpty(startDate) || isEmpty(endDate) || checkValidity(startDate, endDate);
  });
}
