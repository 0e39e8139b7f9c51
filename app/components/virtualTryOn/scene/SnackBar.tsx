import { StyleSheet, Text } from "react-native";
import type { MovingStyle } from "../../layout/MovingView";
import { SpokenView } from "../../texts/Spoken";
import { vtrStyles } from "../styles";

const AWAY = { opacity: 0, transform: [{ translateY: 50 }] };
const THERE = { opacity: 1, transform: [{ translateY: 0 }] };

// 400 ms in, and 400 ms out once ten seconds have passed.
const SLIDE: MovingStyle = {
  animationName: { from: AWAY, "4%": THERE, "96%": THERE, to: AWAY },
  animationDuration: "10400ms",
  animationFillMode: "forwards",
};

/** A notice that slides up from the bottom edge. */
export function SnackBar({ text }: { text: string }) {
  return (
    <SpokenView style={[styles.bar, SLIDE]}>
      <Text style={[vtrStyles.text, vtrStyles.onDark]}>{text}</Text>
    </SpokenView>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    bottom: 0,
    width: "100%",
    paddingVertical: 10,
    paddingHorizontal: 20,
    backgroundColor: "#000000",
    pointerEvents: "none",
  },
});
