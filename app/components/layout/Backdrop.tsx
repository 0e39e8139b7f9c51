import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from "react-native";

export type BackdropProps = { onPress?: () => void; style?: StyleProp<ViewStyle> };

/** Takes the presses beside what a window shows. Screen readers and keyboards pass over it: they have Back. */
export const Backdrop = ({ onPress, style }: BackdropProps) => (
  <Pressable
    testID="backdrop"
    accessible={false}
    focusable={false} // else React Native 0.86 makes it a nameless button on Android
    onPress={onPress}
    style={[StyleSheet.absoluteFill, style]}
  />
);
