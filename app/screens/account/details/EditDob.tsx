/*
 * Lets the shopper pick a new date of birth in a modal that first shows a notice. The picked day
 * stays in local state until UPDATE hands it to the parent through `setDob`. Each way out goes
 * through the same closing step, which forgets the pick.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { ListButton } from "../../../components/buttons/ListButton";
import { DatePicker } from "../../../components/inputs/DatePicker";
import { ModalView } from "../../../components/overlays/ModalView";
import { pageStyles } from "../../../components/shopperPage/styles";
import { UIStrings } from "../../../config/uiStrings";
import { latestBirthday } from "../../../utils/text/birthday";
import { DateField } from "./DateField";

type Props = {
  visible: boolean;
  setVisible: (visible: boolean) => void;
  dob: string;
  setDob: (day: string) => void;
};

/** Warns before a date of birth is chosen. It counts only once the form is saved. */
export function EditDob({ visible, setVisible, dob, setDob }: Props) {
  // An empty string means that nothing has been picked since the modal opened; the date of the
  // form shows instead.
  const [picked, setPicked] = useState("");
  const day = picked || dob;
  // The component can stay mounted while hidden, so the pick is cleared by hand. Otherwise a day
  // dropped with CANCEL would show again at the next opening.
  const close = () => {
    setVisible(false);
    setPicked("");
  };
  const update = () => {
    // Without a pick the form is left alone, and UPDATE then does the same as CANCEL.
    if (picked) setDob(picked);
    close();
  };
  return (
    <ModalView
      isCommon
      dim={0.8}
      title="UPDATE DATE OF BIRTH"
      visibility={visible}
      onChangeVisibility={close}
    >
      <View style={editDobStyles.body}>
        <Text style={pageStyles.text}>{UIStrings.DOB_ONCE_A_YEAR}</Text>
        <DatePicker
          label={UIStrings.DOB}
          value={day}
          maximum={latestBirthday()}
          onChange={setPicked}
        >
          <DateField value={day} />
        </DatePicker>
        <View style={pageStyles.row}>
          <ListButton buttonText="CANCEL" onPress={close} containerStyle={pageStyles.grow} />
          <ListButton
            buttonText="UPDATE"
            mode="filled"
            onPress={update}
            containerStyle={pageStyles.grow}
          />
        </View>
      </View>
    </ModalView>
  );
}

const editDobStyles = StyleSheet.create({
  body: { gap: 20, paddingHorizontal: "10%", paddingBottom: 8 },
});
