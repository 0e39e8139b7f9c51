/*
 * Lays out the first page of the body form. It keeps no measures of its own: values come from the
 * state that useBodyForm returns, and the fields call that state's setters. A band is asked for in
 * either case; a form with curves adds cup and body shape, and one without offers to find the band
 * from a T-shirt. Being given goToGuideMe adds the ways into the size guide.
 */
import { type ComponentProps, type ReactNode, useEffect, useRef, useState } from "react";
import { StyleSheet, Text, type TextInput, View } from "react-native";
import { isAndroid } from "../../../utils/device/device";
import { Checkbox } from "../../inputs/Checkbox";
import { DropDown } from "../../inputs/DropDown";
import { Button, ChipRow, choicesOf, Link } from "../controls";
import { type BodyForm, vtrBodyData as data } from "../state/body";
import { vtrStyles } from "../styles";
import { vtrConfig } from "../vtrConfig";
import { Figure } from "./Figure";
import { formStyles, NumberField } from "./FormPage";
import type { BodyFormState } from "./useBodyForm";

/**
 * Shown beside the box and also given to it as its label. The visible copy is hidden from screen
 * readers so that they don't read it twice, and a tap on either one toggles.
 */
const NO_CHEST = "I don't know my chest size";
const row = [vtrStyles.row, formStyles.inset];

type Props = {
  form: BodyForm;
  state: BodyFormState;
  /** For lingerie. */
  goToGuideMe?: () => void;
};

export function Measurements({ form, state, goToGuideMe }: Props) {
  const { body, tshirt } = state;
  // Builds the section for band and for cup alike. With a guide and a size that isn't known yet,
  // two buttons stand in for the chips; the flag behind them is shared, so "I Know My Size" in one
  // section opens the chips in both. The edit link needs a body that was stored before the form
  // opened.
  const sizes = (editTitle: string, chips: ComponentProps<typeof ChipRow>) => (
    <View style={formStyles.section}>
      <View style={row}>
        <Text style={vtrStyles.label}>{chips.title}</Text>
        {goToGuideMe && state.isSaved && (
          <>
            <Text style={vtrStyles.note}>|</Text>
            <Link title={editTitle} onPress={goToGuideMe} />
          </>
        )}
      </View>
      {goToGuideMe && !state.knowsSize ? (
        <View style={row}>
          <Button title="I Know My Size" isOutlined onPress={() => state.setKnowsSize(true)} />
          <Button title="Guide Me" isOutlined onPress={goToGuideMe} />
        </View>
      ) : (
        <ChipRow {...chips} />
      )}
    </View>
  );
  // Feet and inches each send their own half, and setHeight joins it to the other. The inches have
  // a blank label, which keeps their field level with its neighbours. The brand and T-shirt lists
  // are there while the box is ticked. A form without curves gets the "man" figure whatever shape
  // the body holds.
  return (
    <>
      <View style={formStyles.inset}>
        <Text role="heading" style={vtrStyles.title}>
          Personalise your body shape
        </Text>
        <Text style={vtrStyles.note}>& edit the following for better size recommendations</Text>
      </View>
      <View style={row}>
        <Select
          label="Height"
          unit="ft"
          data={choicesOf(data.heightFeetOptions)}
          value={body.feet}
          onChange={(feet) => state.setHeight({ feet })}
        />
        <Select
          label=" "
          name="Inches"
          unit="in"
          data={choicesOf(data.heightInchOptions)}
          value={body.inches}
          onChange={(inches) => state.setHeight({ inches })}
        />
        <Labelled label="Weight">
          <WeightField value={body.weight} onChangeText={state.setWeight} />
        </Labelled>
      </View>
      {sizes("Edit Bust Shape", {
        title: form.band.title,
        choices: choicesOf(form.band.sizes),
        value: body.band,
        onChange: state.setBand,
      })}
      {form.hasCurves ? (
        sizes("Edit Cup Shape", {
          title: "Cup Size",
          choices: choicesOf(data.cupSize),
          value: body.cup,
          onChange: state.setCup,
        })
      ) : (
        <>
          {tshirt.isUsed && (
            <View style={row}>
              <Select
                label="Brand"
                data={data.brand}
                value={tshirt.brand}
                onChange={(brand) => state.setBrandTShirtDropDownChange({ brand })}
              />
              <Select
                label="T-Shirt"
                data={choicesOf(Object.keys(data.brandTshirtMap))}
                value={tshirt.size}
                onChange={(size) => state.setBrandTShirtDropDownChange({ size })}
              />
            </View>
          )}
          <View style={row}>
            <Checkbox
              label={NO_CHEST}
              isChecked={tshirt.isUsed}
              backgroundColor={vtrConfig.primary_color}
              onPress={state.toggleTshirt}
            />
            <Text aria-hidden style={vtrStyles.text} onPress={state.toggleTshirt}>
              {NO_CHEST}
            </Text>
          </View>
        </>
      )}
      <View style={formStyles.section}>
        <View style={row}>
          <Select
            label="Waist"
            unit="in"
            data={choicesOf(data.waistOption)}
            value={body.waist}
            onChange={state.setWaist}
          />
          <Select
            label="Hips"
            unit="in"
            data={choicesOf(data.hipOption)}
            value={body.hip}
            onChange={state.setHip}
          />
        </View>
        {form.hasCurves && state.showsAutofill && (
          <Text style={[vtrStyles.note, formStyles.inset]}>
            Autofilled from selected body shape
          </Text>
        )}
      </View>
      {form.hasCurves && (
        <View style={formStyles.section}>
          <Text style={[vtrStyles.label, formStyles.inset]}>
            Choose body shape<Text style={vtrStyles.note}> (refer to images below)</Text>
          </Text>
          <ChipRow
            title="Body shape"
            choices={data.body_shape}
            value={body.shape}
            onChange={state.setShape}
          />
        </View>
      )}
      <Figure shape={form.hasCurves ? body.shape : "man"} />
    </>
  );
}

const Labelled = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={[vtrStyles.fill, formStyles.section]}>
    <Text style={vtrStyles.label}>{label}</Text>
    {children}
  </View>
);

type SelectProps = {
  label: string;
  /** For screen readers, where the label doesn't tell. */
  name?: string;
  unit?: string;
  data: { label: string; value: string }[];
  value: string;
  onChange: (value: string) => void;
};

/**
 * The name becomes the placeholder, so a blank label needs a name of its own, as the inches have.
 */
const Select = ({ label, name = label, unit, ...list }: SelectProps) => (
  <Labelled label={label}>
    <View style={[vtrStyles.row, styles.select]}>
      <DropDown {...list} placeholder={name} style={formStyles.field} textStyle={vtrStyles.text} />
      {unit && <Text style={vtrStyles.note}>{unit}</Text>}
    </View>
  </Labelled>
);

/** Has the focus from the start, but on Android the keyboard stays down until it is touched. */
function WeightField(props: { value: string; onChangeText: (weight: string) => void }) {
  const input = useRef<TextInput>(null);
  const [isTouched, setTouched] = useState(false);
  // Turning showSoftInputOnFocus on does not raise the keyboard for a field that already has the
  // focus. Once the first touch has rendered with the new setting, the field gives up the focus
  // and takes it again, and that brings up the keyboard. It happens once, because isTouched
  // doesn't go back to false.
  useEffect(() => {
    if (!isTouched || !isAndroid()) return;
    // Blur has to come first, as focusing a focused field changes nothing.
    input.current?.blur();
    input.current?.focus();
  }, [isTouched]);
  // On Android the text is limited to three characters.
  return (
    <NumberField
      {...props}
      ref={input}
      aria-label="Weight"
      unit="kg"
      autoFocus
      maxLength={isAndroid() ? 3 : undefined}
      showSoftInputOnFocus={isTouched || !isAndroid()}
      onTouchStart={() => setTouched(true)}
    />
  );
}

const styles = StyleSheet.create({ select: { gap: 6 } });
