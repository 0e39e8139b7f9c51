/*
 * Draws the row of controls beneath the scene: three round buttons with captions, and a cart
 * button pushed to the far end. It keeps no state, so a press goes straight to a callback from the
 * parent. Personalise has its own callback, while Customize and Size share one and are told apart
 * by the word passed to it. A child's age, when given, takes the place of the shirt icon in the
 * Size button.
 */
import { StyleSheet, Text, View } from "react-native";
import type { IconName } from "../../../assets/icons/registry";
import { Touch } from "../../buttons/Touch";
import { Icon } from "../../media/Icon";
import { Button } from "../controls";
import { DARK, vtrStyles } from "../styles";
import { vtrConfig } from "../vtrConfig";

type SceneButtonProps = { caption: string; icon: IconName; text?: string; onPress: () => void };

/**
 * A non-empty text replaces the icon and also joins the accessible label, so a text of "6" under
 * the caption "Size" is announced as "Size 6". An empty or absent text leaves the icon and the
 * bare caption.
 */
const SceneButton = ({ caption, icon, text, onPress }: SceneButtonProps) => (
  <Touch label={text ? `${caption} ${text}` : caption} onPress={onPress} style={styles.button}>
    <View style={styles.disc}>
      {text ? (
        <Text style={[vtrStyles.label, styles.age]}>{text}</Text>
      ) : (
        <Icon name={icon} color={vtrConfig.text_color} />
      )}
    </View>
    <Text style={[vtrStyles.note, styles.caption]}>{caption}</Text>
  </Touch>
);

type Props = {
  /** Stands in place of the sizes for a child. */
  age?: string;
  editBody: () => void;
  onImageButtonClicked: (kind: "customize" | "size") => void;
  performCartAction: () => void;
};

export const ButtonRow = ({ age, editBody, onImageButtonClicked, performCartAction }: Props) => (
  <View style={styles.row}>
    <SceneButton caption="Personalise" icon="IC_BODY" onPress={editBody} />
    <SceneButton
      caption="Customize"
      icon="IC_BRUSH"
      onPress={() => onImageButtonClicked("customize")}
    />
    <SceneButton
      caption="Size"
      icon="IC_SHIRT"
      text={age}
      onPress={() => onImageButtonClicked("size")}
    />
    <Button title="Add Monogram" onPress={performCartAction} style={styles.monogram} />
  </View>
);

/**
 * The disc has a minimum width, not a fixed one, so that the 52 point age text can stretch it past
 * 44 into a pill. The automatic start margin on the last button takes up the free space of the
 * row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 5, paddingHorizontal: 10, paddingBottom: 10 },
  button: { alignItems: "center", gap: 4 },
  disc: {
    ...vtrStyles.centred,
    minWidth: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: vtrConfig.white,
    boxShadow: "0px 1px 4px rgba(0, 0, 0, 0.25)",
  },
  age: { width: 52, fontSize: 11, lineHeight: 13, paddingHorizontal: 5, textAlign: "center" },
  caption: {
    overflow: "hidden",
    paddingHorizontal: 7,
    borderRadius: 9,
    fontSize: 11,
    lineHeight: 18,
    color: vtrConfig.white,
    backgroundColor: DARK,
  },
  monogram: { marginStart: "auto" },
});
