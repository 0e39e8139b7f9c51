import type { ReactNode, Ref } from "react";
import {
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
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Anything that is pressed and isn't a text button. It fades while held. */
export const Touch = ({ label, style, ...rest }: Props) => (
  <Pressable
    role="button"
    aria-label={label}
    {...rest}
    style={({ pressed }) => [style, pressed && { opacity: 0.7 }]}
  />
);
