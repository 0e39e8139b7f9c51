/*
 * Shows a round main button that folds a column of actions in and out, with an optional counter on
 * its corner. Whether the column is open is known only here. The parent hears of it through
 * onPressMain, with the state about to be shown, but gets no such call when choosing an action
 * folds the column. The parent supplies the actions, and their handlers do the work.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { IconName } from "../../../assets/icons/registry";
import { IconButton } from "../../buttons/IconButton";
import { Touch } from "../../buttons/Touch";
import { Icon } from "../../media/Icon";
import { vtrStyles } from "../styles";
import { vtrConfig } from "../vtrConfig";

/**
 * The text serves as the React key too, so no two actions in one list may share it.
 */
export type FloatingAction = { text: string; icon: IconName; onPress: () => void };

type Props = { actions: FloatingAction[]; count?: number; onPressMain: (opens: boolean) => void };

/** A round button that unfolds its actions above itself. */
export function FloatingActions({ actions, count, onPressMain }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.column}>
      {isOpen &&
        actions.map(({ text, icon, onPress }) => (
          <Touch
            key={text}
            style={styles.action}
            onPress={() => {
              // Folds the column first, so it closes whatever the handler goes on to do, such as
              // opening a message.
              setOpen(false);
              onPress();
            }}
          >
            <Text style={vtrStyles.label}>{text}</Text>
            <Icon name={icon} size={20} color={vtrConfig.primary_color} />
          </Touch>
        ))}
      <View>
        <IconButton
          icon={isOpen ? "IC_CROSS" : "IC_BAG"}
          label={isOpen ? "Hide shopping actions" : "Shopping actions"}
          area={52}
          color={vtrConfig.white}
          style={styles.main}
          onPress={() => {
            // Both calls read isOpen from the same render, so the parent is told exactly the value
            // being set: from closed, both get true.
            setOpen(!isOpen);
            onPressMain(!isOpen);
          }}
        />
        {!!count && <Text style={[vtrStyles.note, styles.count]}>{count}</Text>}
      </View>
    </View>
  );
}

/**
 * The corner radii are half the sizes, 22 for a height of 44 and 26 for an area of 52, which keeps
 * the ends round. Change them together.
 */
const styles = StyleSheet.create({
  column: { alignSelf: "flex-end", alignItems: "flex-end", gap: 8, margin: 12 },
  action: {
    ...vtrStyles.row,
    height: 44,
    paddingHorizontal: 14,
    borderRadius: 22,
    backgroundColor: vtrConfig.white,
  },
  main: { borderRadius: 26, backgroundColor: vtrConfig.primary_color },
  count: {
    position: "absolute",
    end: -2,
    minWidth: 18,
    overflow: "hidden",
    borderRadius: 9,
    lineHeight: 18,
    textAlign: "center",
    color: vtrConfig.white,
    backgroundColor: vtrConfig.text_color,
  },
});
