/*
 * Gives the bottom sheets a common frame: a rounded dark panel with a header line, a cross and the
 * caller's content. Closing is left to the parent through onCrossPress.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { IconButton } from "../../buttons/IconButton";
import { EDGE } from "../controls";
import { DARK, vtrStyles } from "../styles";
import { vtrConfig } from "../vtrConfig";

type Props = { header?: ReactNode; onCrossPress: () => void; children: ReactNode };

/** A sheet across the bottom, through which the model stays in view. */
export function DarkPanel({ header, onCrossPress, children }: Props) {
  // The header's view is drawn even when no header is given, since it fills the line and so keeps
  // the cross at the far end.
  return (
    <View style={styles.panel}>
      <View style={styles.header}>
        <View style={vtrStyles.fill}>{header}</View>
        <IconButton
          icon="IC_CROSS"
          label="Close"
          size={20}
          color={vtrConfig.white}
          onPress={onCrossPress}
        />
      </View>
      {children}
    </View>
  );
}

/**
 * The panel sets no side padding for the content, so rows can scroll to the screen's edges;
 * content that needs an inset brings its own.
 */
const styles = StyleSheet.create({
  panel: {
    gap: 10,
    paddingBottom: 14,
    borderTopWidth: 3,
    borderColor: vtrConfig.orange,
    borderTopStartRadius: 14,
    borderTopEndRadius: 14,
    backgroundColor: DARK,
  },
  header: { flexDirection: "row", alignItems: "center", paddingStart: EDGE },
});
