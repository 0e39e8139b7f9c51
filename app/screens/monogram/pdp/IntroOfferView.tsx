/*
 * Shows the introductory offer: its text, then the usual fee struck through beside the note that
 * it is free. It takes no props, as the wording comes from monogramTexts.
 */
import { Text, View } from "react-native";
import { OldPrice } from "../../../components/texts/OldPrice";
import { monogramTexts } from "../monogramTexts";
import { styles } from "./styles";

export const IntroOfferView = () => (
  <View style={styles.offer}>
    <Text style={styles.offerText}>{monogramTexts.INTRO_OFFER}</Text>
    <View style={styles.row}>
      <OldPrice price={monogramTexts.INTRO_OFFER_PRICE} style={[styles.fee, styles.struck]} />
      <Text style={styles.free}>{monogramTexts.FREE_OFFER}</Text>
    </View>
  </View>
);
