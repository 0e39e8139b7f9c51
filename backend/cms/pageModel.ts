import type { AemComponent } from "../../app/utils/cms";

/** A component that the app finds by its key. The others' keys are numbered. */
export const named = (key: string, component: AemComponent): AemComponent => ({
  ...component,
  ":key": key,
});

/** The components of a page in the form of the CMS, under names like its own. */
export function pageModel(components: readonly AemComponent[]) {
  const items = Object.fromEntries(
    components.map(({ ":key": key, ...component }, i) => {
      const type = component[":type"]?.split("/").at(-1) ?? "";
      return [key ?? `${type.replaceAll("-", "_").toLowerCase()}_${i + 1}`, component];
    }),
  );
  const container = { ":items": items, ":itemsOrder": Object.keys(items) };
  return { ":items": { root: { ":items": { container } } } };
}
