import { StyleSheet, type ViewProps } from "react-native";
import { Reachable } from "./Reachable";

type Props = ViewProps & { isAwaited: boolean };

/** Keeps the room of what is still on its way: until that comes, the content is neither seen, read out nor pressed. */
export const Room = ({ isAwaited, style, ...props }: Props) => (
  <Reachable {...props} when={!isAwaited} style={[style, isAwaited && styles.awaited]} />
);

const styles = StyleSheet.create({ awaited: { opacity: 0, pointerEvents: "none" } });
