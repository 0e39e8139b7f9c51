import { StyleSheet, View, type ViewProps } from "react-native";

type Props = ViewProps & { when: boolean };

/** What something may cover. Screen readers, and in browsers the keyboard, then pass over it. */
export const Reachable = ({ when, ...props }: Props) => (
  <View
    style={styles.fill}
    {...props}
    {...{ inert: !when }} // for browsers: `aria-hidden` alone would leave it to the keyboard
    aria-hidden={!when}
    collapsable={false}
  />
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
