/*
 * Draws the form page of the address flow: notices, the chosen pin, the text fields, the address
 * type, the default checkbox and the save and cancel buttons. It holds no form data itself. Values
 * and errors come in through form, and each change goes out as an action through tell, so what is
 * typed shows up once the owner passes a new form. The one thing kept here is where each field
 * lies on the page, which lets the owner scroll to a field through the ref.
 */
import { Fragment, type Ref, useImperativeHandle, useRef } from "react";
import { ScrollView, Text, View } from "react-native";
import { ListButton } from "../../../components/buttons/ListButton";
import { Touch } from "../../../components/buttons/Touch";
import { Checkbox } from "../../../components/inputs/Checkbox";
import { RadioMark } from "../../../components/inputs/RadioMark";
import { Icon } from "../../../components/media/Icon";
import { ProfileTextInput } from "../../../components/shopperPage/ProfileTextInput";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { FIELD_NAMES, FIELDS, type FieldName } from "../state/addressFields";
import type { AddressFormParams, Form, FormAction } from "../state/addressForm";
import { addressFormTexts as t } from "../state/addressFormTexts";
import { addAddressStyle as styles } from "./addAddressStyle";
import { PinPlace } from "./MapStep";

/**
 * What the owner gets through the ref: a way to bring one field into view by its name, without
 * knowing the layout.
 */
export type FormStepHandle = { scrollTo: (field: FieldName) => void };

const PopupOfHyperLocalMode = () => (
  <View style={styles.popupView}>
    <Icon name="IC_STORE" size={22} color={themeColors.colorHex} />
    <Text style={styles.popupText}>{t.POPUP_FOR_STORE_MODE}</Text>
  </View>
);

type Props = {
  ref: Ref<FormStepHandle>;
  form: Form;
  params: AddressFormParams;
  /**
   * Takes the two kinds of action sent from here: "typed" for text in a field, and "set" for other
   * changes to the form.
   */
  tell: (action: FormAction) => void;
  /**
   * Disables the save button while true; cancel stays pressable.
   */
  isSaving: boolean;
  onSave: () => void;
  onCancel: () => void;
};

export function FormStep({ ref, form, params, tell, isSaving, onSave, onCancel }: Props) {
  const page = useRef<ScrollView>(null);
  // A ref and not state, because the offsets are read just when scrolling and a new one needs no
  // render. It is partial as a field has no entry until it has been laid out.
  const offsets = useRef<Partial<Record<FieldName, number>>>({});
  useImperativeHandle(ref, () => ({
    // Reads both refs at the time of the call, so it uses the latest layout even if errors or
    // notices have since moved the fields.
    scrollTo: (field) => page.current?.scrollTo({ y: offsets.current[field], animated: true }),
  }));
  // Shorthand for changes that replace parts of the form directly. Typed text doesn't go this way
  // but as "typed" with its field name.
  const set = (changes: Partial<Form>) => tell({ type: "set", changes });

  // Built in the order of FIELD_NAMES, which is thus the order on screen. The note about the
  // receiver's mobile number and a divider follow the "mobile" field.
  const fields = FIELD_NAMES.map((field) => {
    // Besides limiting text, filter decides whether a field can be edited: one without a filter is
    // shown read-only. A field that isn't required gets the optional label.
    const { label, placeholder, maxLength, isNumeric, autoComplete, filter, required } =
      FIELDS[field];
    return (
      <Fragment key={field}>
        <View
          onLayout={({ nativeEvent }) => {
            // The y is relative to the parent. It works as a scroll position because the Fragment
            // adds no view, which leaves this View directly in the scroll content; a wrapping View
            // around the fields would make the offsets wrong.
            offsets.current[field] = nativeEvent.layout.y;
          }}
        >
          <ProfileTextInput
            type="add"
            label={label}
            isMandatory
            isOptional={!required}
            mandatoryLabel={required ? undefined : t.OPTIONAL}
            placeholder={placeholder}
            maxLength={maxLength}
            inputMode={isNumeric ? "numeric" : "text"}
            autoComplete={autoComplete}
            editable={Boolean(filter)}
            value={form.values[field]}
            error={form.errors[field]}
            onChangeText={(text) => tell({ type: "typed", field, text })}
          />
        </View>
        {field === "mobile" && (
          <>
            <Text style={styles.textHelpline}>{t.RECEIVER_MOBILE_NOTE}</Text>
            <View style={styles.divider} />
          </>
        )}
      </Fragment>
    );
  });

  // The express notice takes precedence over the store notice, so at most one shows. "handled"
  // lets a tap on a button work while the keyboard is open instead of just closing it. With the
  // map switched off, the link back to it and the pin's place are left out too. A locked default
  // can't be unticked: a press then sets true || !true, which is true, while an unlocked one
  // flips.
  return (
    <ScrollView
      ref={page}
      style={styles.container}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.page}
    >
      {params.isHyperLocal && !params.isExpreess && <PopupOfHyperLocalMode />}
      {params.isExpreess && (
        <View style={styles.expressWarning}>
          <Text style={styles.expressWarningTxt}>{UIStrings.NO_ADDRESS_EXPRESS}</Text>
        </View>
      )}
      {!params.isNotShowGoogleMap && (
        <>
          <Touch onPress={() => set({ step: "map" })} style={styles.backLink}>
            <Icon name="IC_PREVIOUS_LARGE" size={18} />
            <Text style={styles.cnfirmdeliverytext}>{UIStrings.CONFIRM_DELIVERY_LOCATION}</Text>
          </Touch>
          <PinPlace form={form} />
          <Text style={styles.guideLineBox}>{t.GUIDE_LINE}</Text>
        </>
      )}
      {fields}
      <View style={styles.divider} />
      <Text style={styles.inputLabel}>{`${t.ADDRESS_TYPE_HEAD_TEXT} ${t.OPTIONAL}`}</Text>
      <View role="radiogroup" aria-label={t.SELECT_ADDRESS_TYPE_TEXT} style={styles.addressTypes}>
        {Object.values(t.ADDRESS_TYPE).map((addressType) => (
          <Touch
            key={addressType}
            role="radio"
            aria-checked={addressType === form.addressType}
            onPress={() => set({ addressType })}
            style={styles.addressType}
          >
            <RadioMark isChosen={addressType === form.addressType} />
            <Text style={styles.radioText}>{addressType}</Text>
          </Touch>
        ))}
      </View>
      <View style={styles.divider} />
      <View style={[styles.setDefaultContainer, form.isDefaultLocked && styles.dimmed]}>
        <Checkbox
          text={t.ACCESSIBILITY_TEXT}
          textStyle={styles.textSetDefault}
          isChecked={form.isDefault}
          onPress={() => set({ isDefault: form.isDefaultLocked || !form.isDefault })}
        />
      </View>
      <ListButton
        mode="filled"
        buttonText="Save"
        containerStyle={styles.buttonStyle}
        disabled={isSaving}
        onPress={onSave}
      />
      <Touch onPress={onCancel}>
        <Text style={styles.cancelButton}>Cancel</Text>
      </Touch>
    </ScrollView>
  );
}
