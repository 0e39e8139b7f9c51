import { StyleSheet, View, type ViewProps } from "react-native";

type Props = ViewProps & { isAwaited: boolean };

/** Keeps the room of what is still on its way: until that comes, the content is neither seen, read out nor pressed. */
export const Room = ({ isAwaited, style, ...props }: Props) => (
  <View
    {...props}
    {...{ inert: isAwaited }} // for browsers: `aria-hidden` alone would leave it to the keyboard
    aria-hidden={isAwaited}
    style={[style, isAwaited && styles.awaited]}
  />
);

const styles = StyleSheet.create({ awaited: { opacity: 0, pointerEvents: "none" } });
