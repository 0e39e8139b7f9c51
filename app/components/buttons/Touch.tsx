import type { ReactNode, Ref } from "react";
import {
  type ColorValue,
  Pressable,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from "react-native";

type Props = Omit<PressableProps, "style" | "children"> & {
  ref?: Ref<View>;
  /** Said by screen readers. Needed where no text is inside. */
  label?: string;
  /** Shows behind the content while held, which then doesn't fade. */
  underlayColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Anything that is pressed and isn't a text button. It fades while held. */
export const Touch = ({ label, underlayColor, style, ...rest }: Props) => (
  <Pressable
    role="button"
    aria-label={label}
    {...rest}
    style={({ pressed }) => [
      style,
      pressed && (underlayColor ? { backgroundColor: underlayColor } : { opacity: 0.7 }),
    ]}
  />
);
