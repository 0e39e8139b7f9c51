import { StyleSheet, View, type ViewProps } from "react-native";

export type ReachableProps = ViewProps & { when: boolean };

/** What something may cover. Screen readers, and in browsers the keyboard, then pass over it. */
export const Reachable = ({ when, style, ...props }: ReachableProps) => (
  <View {...props} aria-hidden={!when} collapsable={false} style={[styles.fill, style]} />
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
