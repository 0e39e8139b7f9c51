import { Children, isValidElement, type ReactNode, useEffect } from "react";
import { AccessibilityInfo, Platform, Text, type TextProps } from "react-native";
import { MovingView, type MovingViewProps } from "../layout/MovingView";

// A browser goes by the role, Android by the live region of a view that isn't flattened away.
const ALERT = {
  role: "alert",
  ...Platform.select({
    android: { accessibilityLiveRegion: "polite", collapsable: false } as const,
  }),
} as const;

const wordsIn = (node: ReactNode): string =>
  Children.toArray(node)
    .map((part) =>
      isValidElement<{ children?: ReactNode }>(part) ? wordsIn(part.props.children) : part,
    )
    .join(" ");

/** iOS knows no live regions and has to be told, after what it is saying already. */
function useAnnouncement(children: ReactNode) {
  const words = Platform.OS === "ios" ? wordsIn(children) : "";
  useEffect(() => {
    if (words) AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });
  }, [words]);
}

/** A message that screen readers say as soon as it comes or changes. */
export function SpokenText(props: TextProps) {
  useAnnouncement(props.children);
  return <Text {...ALERT} {...props} />;
}

/** The same around several texts, or one that moves. */
export function SpokenView(props: MovingViewProps) {
  useAnnouncement(props.children);
  return <MovingView {...ALERT} {...props} />;
}
