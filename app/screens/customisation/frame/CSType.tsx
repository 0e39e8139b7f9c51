/*
 * Draws the progress of a flow: a row of steps with dashes between them, and the chips of the
 * choices made. Both work from their props alone, so the configurator and the bag's sheet can
 * share them. Fonts come from the shop that is passed in.
 */
import { Fragment } from "react";
import { Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { SvgUriView } from "../../../components/media/SvgUriView";
import { useBrandTheme } from "../../../theme/brandTheme";
import { getIconSrc } from "../../../utils/catalogue/images";
import type { Step } from "../state/flows";
import type { Option } from "../state/readers";
import { frameStyles } from "./styles";

type Props = {
  shopId?: number | string;
  steps: readonly Step[];
  /** How many of them are chosen. */
  done: number;
  /**
   * The index of the step on show. Left out, or one past the last as on the preview, it highlights
   * none.
   */
  current?: number;
  /** Without it no step can be pressed. */
  onPress?: (step: number) => void;
};

/** The row of steps. */
export function CSType({ shopId, steps, done, current, onPress }: Props) {
  const styles = frameStyles(useBrandTheme(shopId).fonts);
  return (
    <View style={[styles.steps, styles.inset]}>
      {steps.map(({ typeName, icons: [open, completed] }, at) => {
        // Steps are done from the left: with 2 done, steps 0 and 1 show the completed icon and the
        // others the active one. Only a done step can be pressed, so the row leads back but does
        // not skip ahead.
        const isDone = at < done;
        const icon = isDone ? `${completed}-icon-completed.svg` : `${open}-icon-active.svg`;
        // The current style stands last and wins over the done style where both set the same
        // property, which matters when the shopper has gone back to a done step.
        return (
          <Fragment key={typeName}>
            {at > 0 && (
              <View style={styles.slit}>
                <View style={styles.dashes} />
              </View>
            )}
            <Touch disabled={!isDone || !onPress} onPress={() => onPress?.(at)} style={styles.step}>
              <SvgUriView uri={getIconSrc(icon)} width={50} height={50} />
              <Text
                style={[
                  styles.stepName,
                  isDone && styles.stepDone,
                  at === current && styles.stepCurrent,
                ]}
              >
                {typeName}
              </Text>
            </Touch>
          </Fragment>
        );
      })}
    </View>
  );
}

/** A chip for each choice. */
export function CSSelectedFilters({
  shopId,
  choices,
}: Pick<Props, "shopId"> & { choices: Option[] }) {
  // A choice without a value gets no chip. The option's key serves as the React key, so two
  // choices with the same key would clash.
  const styles = frameStyles(useBrandTheme(shopId).fonts);
  return (
    <View style={[styles.chips, styles.inset]}>
      {choices
        .filter(({ value }) => value)
        .map(({ key, value }) => (
          <Text key={key} style={styles.chip}>
            {value}
          </Text>
        ))}
    </View>
  );
}
