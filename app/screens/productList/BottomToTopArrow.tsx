/*
 * Draws a round button in the lower end corner, faded and grey while the list is scrolling.
 */
import { StyleSheet } from "react-native";
import { IconButton } from "../../components/IconButton";
import { themeColors } from "../../theme/palette";

type Props = { isScrolling: boolean; onPress: () => void };

/** Floats over a list and leads back to its start. */
export const BottomToTopArrow = ({ isScrolling, onPress }: Props) => (
  <IconButton
    icon="IC_UP"
    label="Back to top"
    area={50}
    color={themeColors.white}
    onPress={onPress}
    style={[styles.button, isScrolling && styles.scrolling]}
  />
);

/**
 * The radius of 25 is half of the button's area of 50, so the two must change together.
 */
const styles = StyleSheet.create({
  button: {
    position: "absolute",
    bottom: 10,
    end: 10,
    zIndex: 1000,
    borderRadius: 25,
    backgroundColor: themeColors.black,
  },
  scrolling: { opacity: 0.4, backgroundColor: themeColors.textGray2 },
});
