/*
 * Draws a card form whose values live in this component's state and are gone once it unmounts. The
 * inputs are controlled: each change goes through a setter and comes back as the field's value, so
 * a setter can also alter what the shopper sees.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import * as networks from "../../assets/icons/cards";
import { ListButton } from "../../components/buttons/ListButton";
import { Checkbox } from "../../components/inputs/Checkbox";
import { AccountPage } from "../../components/shopperPage/AccountPage";
import { ProfileTextInput } from "../../components/shopperPage/ProfileTextInput";
import { pageStyles } from "../../components/shopperPage/styles";
import { TextButton } from "../../components/shopperPage/TextButton";
import { UIStrings } from "../../config/uiStrings";
import { NavigationService } from "../../navigation/service";
import { themeColors } from "../../theme/palette";
import { onlyDigits } from "../../utils/text/inputs";

/** No service takes a card outside a payment yet: what is typed stays here, and nothing leads here. */
export function AddCardScreen() {
  const navigation = useNavigation();
  // Text rather than a number, because leading zeros would be lost and 20 digits are more than a
  // JavaScript number holds exactly. Input passes through `onlyDigits` before it is stored. The
  // limit of 20 applies to the raw text, so 16 digits pasted with three spaces, 19 characters,
  // still fit.
  const [number, setNumber] = useState("");
  // Kept as typed, with room for five characters, as in "12/30".
  const [expiry, setExpiry] = useState("");
  const [name, setName] = useState("");
  const [isDefault, setDefault] = useState(false);
  // The row of networks is built from the exports of the card icons module, with the export's name
  // as key. A new icon there appears here by itself, so that module must export nothing but
  // components that take a width and a height. "handled" lets a button take its press while the
  // keyboard is open; otherwise the first tap would just close the keyboard.
  return (
    <AccountPage title={UIStrings.ADD_NEW_CARD}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={pageStyles.content}>
        <View style={pageStyles.panel}>
          <View style={pageStyles.row}>
            <Text style={pageStyles.text}>{UIStrings.WE_ACCEPT}</Text>
            {Object.entries(networks).map(([key, Network]) => (
              <Network key={key} width={30} height={20} />
            ))}
          </View>
          <ProfileTextInput
            label={UIStrings.CARD_NUMBER}
            placeholder={UIStrings.SIXTY_DIGIT_CODE}
            inputMode="numeric"
            maxLength={20}
            value={number}
            onChangeText={(text) => setNumber(onlyDigits(text))}
          />
          <ProfileTextInput
            label={UIStrings.EXPIRED_DATE}
            placeholder={UIStrings.PLACEHOLDER_EXPIRY_DATE}
            maxLength={5}
            value={expiry}
            onChangeText={setExpiry}
          />
          <ProfileTextInput
            label={UIStrings.CARD_NAME}
            placeholder={UIStrings.PLACEHOLDER_CARD_NAME}
            maxLength={50}
            value={name}
            onChangeText={setName}
          />
          <View style={[pageStyles.row, addNewCardStyles.tick]}>
            <Checkbox
              label="Set this as default address"
              backgroundColor={themeColors.textOrange}
              isChecked={isDefault}
              text={UIStrings.SET_DEFAULT_ADDRESS}
              textStyle={pageStyles.text}
              onPress={() => setDefault(!isDefault)}
            />
          </View>
        </View>
        <View style={pageStyles.buttons}>
          <ListButton mode="filled" buttonText={UIStrings.SAVE_CARD} />
          <TextButton
            text={UIStrings.CANCEL}
            onPress={() => NavigationService.goBack(navigation)}
          />
        </View>
      </ScrollView>
    </AccountPage>
  );
}

/**
 * The line on top parts the tick from the fields above it.
 */
const addNewCardStyles = StyleSheet.create({
  tick: { paddingTop: 16, borderTopWidth: 1, borderTopColor: themeColors.mercury },
});
