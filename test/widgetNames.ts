import { Children, Fragment, isValidElement, type ReactNode } from "react";

/** The names of the widgets that a builder chose, joined by " + "; null for none. */
export function widgetNames(chosen: ReactNode): string | null {
  const names = Children.toArray(chosen).map((element) => {
    if (!isValidElement<{ children?: ReactNode }>(element)) return null;
    if (element.type === Fragment) return widgetNames(element.props.children);
    const { displayName, name } = element.type as { displayName?: string; name: string };
    return displayName ?? name;
  });
  return names.filter(Boolean).join(" + ") || null;
}
