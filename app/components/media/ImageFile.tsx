import { Image } from "expo-image";
import { StyleSheet } from "react-native";

export type ImageFileProps = {
  address: string;
  fit: "cover" | "contain" | "fill" | "none";
  priority?: "low" | "normal" | "high";
  label?: string;
  onLoad: () => void;
  onError: () => void;
};

/** The picture alone, as large as the box around it. It is decoded at that size. */
export const ImageFile = ({ address, fit, label, ...rest }: ImageFileProps) => (
  <Image
    {...rest}
    source={address}
    recyclingKey={address}
    contentFit={fit}
    accessibilityLabel={label}
    accessible={!!label}
    style={StyleSheet.absoluteFill}
  />
);
