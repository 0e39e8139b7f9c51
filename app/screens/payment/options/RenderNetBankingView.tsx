/*
 * Offers the banks of the offer in two places: a row of logo tiles for the first few, and a
 * searchable dialog with the full list. Both are fed by one array built on each render, so the
 * mark of the chosen bank and the outages agree between them. A press in either place stores the
 * bank's name through setChoice and closes the dialog, and the selector line then shows that
 * bank's label.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { ModalView } from "../../../components/overlays/ModalView";
import { PaymentConstants as P } from "../../../config/paymentConstants";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { Chevron, ErrorLine, Field } from "../parts";
import { outageOf } from "../state/methods";
import { paymentStyles as look } from "../styles";
import { ChosenMark, Logo } from "./logos";
import {
  MethodSection,
  PlaceOrder,
  type SectionProps,
  useMethods,
  useOutages,
} from "./MethodSection";

/**
 * The tiles are simply the first five methods in the order the offer gives them. The dialog lists
 * these again along with the rest.
 */
const POPULAR = 5;
/**
 * Widened to plain string keys so that any bank name can be looked up. A name without an entry
 * gets the default logo.
 */
const LOGOS: Record<string, string> = P.NB_IMG_LIST;

/**
 * The rows take out name and isChosen and spread the remaining fields onto Touch. A field added
 * here would therefore reach Touch as a prop unless it is taken out as well.
 */
type Bank = {
  name: string;
  label: string;
  isChosen: boolean;
  disabled: boolean;
  onPress: () => void;
};

function BankSearch({ banks, onClose }: { banks: Bank[]; onClose: () => void }) {
  // Lives in the dialog, which is unmounted on closing, so each opening starts with an empty
  // search.
  const [search, setSearch] = useState("");
  // Case and outer spaces don't count: " FIRST " finds "My First Bank". A blank search matches all
  // banks, because every string includes the empty one. Only the label is searched, not the name.
  const found = banks.filter(({ label }) =>
    label.toLowerCase().includes(search.trim().toLowerCase()),
  );
  return (
    <ModalView isCommon visibility title={UIStrings.OTHER_BANK} onChangeVisibility={onClose}>
      <Field
        placeholder={UIStrings.SEARCH_BANKS}
        value={search}
        onChangeText={setSearch}
        mark={<Icon name="IC_SEARCH" size={18} />}
        style={styles.side}
      />
      <ScrollView keyboardShouldPersistTaps="handled" style={[styles.side, styles.list]}>
        {found.map(({ name, isChosen, ...touch }) => (
          <Touch
            key={name}
            {...touch}
            role="radio"
            aria-checked={isChosen}
            style={[look.ends, styles.line, touch.disabled && look.dim]}
          >
            <Text style={look.body}>{touch.label}</Text>
            {isChosen && <Icon name="IC_TICK" size={18} />}
          </Touch>
        ))}
        {found.length === 0 && <Text style={look.note}>{UIStrings.NO_RESULT_FOUND}</Text>}
      </ScrollView>
    </ModalView>
  );
}

export function RenderNetBankingView({ payment }: SectionProps) {
  const { choice, setChoice } = payment;
  const outages = useOutages();
  const [isSearching, setSearching] = useState(false);
  // Clears the old error before opening but spreads the rest of the choice, so a bank already
  // picked is still marked in the dialog.
  const search = () => {
    setChoice({ ...choice, error: undefined });
    setSearching(true);
  };
  // The label falls back to the name when the description is missing or empty. Choosing and
  // outages go by name, so a changed description affects only what is shown and searched.
  const banks = useMethods("NB").map(({ name, description }) => ({
    name,
    label: description || name,
    isChosen: choice.kind === "bank" && choice.bank === name,
    disabled: outageOf.bank(outages, name) !== undefined,
    // Used by tiles and dialog rows alike. For a tile the dialog is already closed, so the second
    // call changes nothing. The new choice carries no error, which removes any earlier one.
    onPress: () => {
      setChoice({ kind: "bank", bank: name });
      setSearching(false);
    },
  }));

  return (
    <MethodSection payment={payment} section="NB" icon="IC_BANK" title={P.PAYMENT_MODE_NET_BANKING}>
      <View style={look.ends}>
        {banks.slice(0, POPULAR).map(({ name, isChosen, ...touch }) => (
          <Touch
            key={name}
            {...touch}
            role="radio"
            aria-checked={isChosen}
            style={[styles.tile, isChosen && styles.chosen, touch.disabled && look.dim]}
          >
            <Logo
              file={`${UIStrings.BANK_LOGO}${LOGOS[name] ?? UIStrings.DEFAULT_CAMEL_CASE}.png`}
              style={styles.logo}
            />
            {isChosen && <ChosenMark />}
          </Touch>
        ))}
      </View>
      <Text style={look.note}>{UIStrings.OTHER_BANK}</Text>
      <Touch onPress={search} style={[look.ends, styles.selector]}>
        <Text style={look.body}>
          {banks.find(({ isChosen }) => isChosen)?.label ?? UIStrings.SELECT_OTHER_BANK}
        </Text>
        <Chevron isOpen={false} />
      </Touch>
      <ErrorLine text={choice.error} />
      <Text style={look.note}>{UIStrings.REDIRECT_TO_BANK}</Text>
      <PlaceOrder payment={payment} />
      {isSearching && <BankSearch banks={banks} onClose={() => setSearching(false)} />}
    </MethodSection>
  );
}

/**
 * Shared by the tiles and the selector. It must be spread first, as the tile then replaces the
 * radius of 6 with 4.
 */
const BOX = { borderWidth: 1, borderColor: themeColors.bgColorSize, borderRadius: 6 };

const styles = StyleSheet.create({
  tile: {
    ...BOX,
    width: 44,
    height: 40,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 4,
  },
  logo: { width: 24, height: 24 },
  chosen: { borderColor: themeColors.textSuccess },
  selector: { ...BOX, minHeight: 44, paddingHorizontal: 12 },
  line: { minHeight: 44 },
  side: { paddingHorizontal: 16 },
  list: { height: 400, marginTop: 8 },
});
