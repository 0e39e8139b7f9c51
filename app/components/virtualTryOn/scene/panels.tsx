/*
 * Holds the dark message boxes that appear above the scene's buttons: a general one, a card
 * describing the model on a first visit, and a notice for a size that is out of stock. They keep
 * no state and do not hide themselves. Each press calls back to the parent, which decides what is
 * shown next. The card works out its facts from the fitting it is given, while the other two show
 * what they are told.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { IconButton } from "../../buttons/IconButton";
import { SpokenView } from "../../texts/Spoken";
import { Link } from "../controls";
import { bodyOfModel, shapeOf } from "../state/body";
import type { Fitting } from "../state/fitting";
import { NO_SIZE } from "../state/outfit";
import { DARK, vtrStyles } from "../styles";
import { vtrConfig } from "../vtrConfig";

/**
 * A nested style array is fine, since React Native flattens it where it is used.
 */
const light = [vtrStyles.text, vtrStyles.onDark];

/** A message above the scene's buttons, with what can be done about it. */
export const Panel = ({ message, children }: { message: string; children?: ReactNode }) => (
  <SpokenView style={[styles.panel, vtrStyles.row]}>
    <Text style={[light, vtrStyles.fill]}>{message}</Text>
    {children}
  </SpokenView>
);

type CardProps = { fitting: Fitting; editBody: () => void; dismissPopup: () => void };

export function FirstVisitCard({ fitting: { flow, outfit }, editBody, dismissPopup }: CardProps) {
  // An empty or missing modelSize falls back to this fixed body, so height and weight can be shown
  // before an outfit is there.
  const { feet, inches, weight, shape } = bodyOfModel(outfit?.modelSize || "5.11,64");
  const worn = outfit?.garments[0]?.worn;
  // The keys are the visible labels and their order is the order on the card. A falsy value drops
  // its row below: the size when nothing is worn or it is NO_SIZE, the shape when the form has no
  // curves or the shape is not found. A worn "M" reads "Size M".
  const pairs = {
    "Model wearing": worn && worn !== NO_SIZE && `Size ${worn}`,
    Height: `${feet}' ${inches}"`,
    Weight: `${weight} kg`,
    "Body shape": flow.form?.hasCurves && shapeOf(shape)?.label,
  };
  return (
    <View style={styles.panel}>
      <Text style={[vtrStyles.label, vtrStyles.onDark]}>
        Personalise this model to your own preferences.
      </Text>
      <View style={styles.pairs}>
        {Object.entries(pairs).map(
          ([label, value]) =>
            !!value && (
              <Text key={label} style={[vtrStyles.note, vtrStyles.faint]}>
                {label}:<Text style={vtrStyles.onDark}> {value}</Text>
              </Text>
            ),
        )}
      </View>
      <View style={styles.actions}>
        <Link title="Personalise here" onPress={editBody} />
        <Link title="Dismiss" onPress={dismissPopup} />
      </View>
    </View>
  );
}

type SizeErrorProps = {
  size: string;
  onTryAnother: () => void;
  /** Left out for a product that is wished already. */
  onWish?: () => void;
  onClose: () => void;
};

/**
 * Without onWish the wishlist link is left out, and the other two ways on remain.
 */
export const SizeErrorPanel = ({ size, onTryAnother, onWish, onClose }: SizeErrorProps) => (
  <SpokenView style={styles.panel}>
    <Text
      style={[vtrStyles.label, vtrStyles.onDark]}
    >{`Uh-oh! Couldn’t add Size ${size} to bag`}</Text>
    <Text style={[vtrStyles.note, vtrStyles.faint]}>{`Size ${size} is out of stock`}</Text>
    <View style={styles.actions}>
      <Link title="Try another size" onPress={onTryAnother} />
      {onWish && <Link title="Add to wishlist" onPress={onWish} />}
    </View>
    <IconButton
      icon="IC_CROSS"
      label="Close"
      size={18}
      color={vtrConfig.white}
      onPress={onClose}
      style={styles.cross}
    />
  </SpokenView>
);

/**
 * The cross is placed absolutely in the top end corner, outside the column of texts, so it takes
 * no room and adds no gap.
 */
const styles = StyleSheet.create({
  panel: {
    gap: 8,
    marginHorizontal: 12,
    marginBottom: 10,
    padding: 14,
    borderRadius: 10,
    backgroundColor: DARK,
  },
  pairs: { flexDirection: "row", flexWrap: "wrap", columnGap: 14, rowGap: 2 },
  actions: { flexDirection: "row", gap: 28, marginTop: 2 },
  cross: { position: "absolute", top: 0, end: 0 },
});
