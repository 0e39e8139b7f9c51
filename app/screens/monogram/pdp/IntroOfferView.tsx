import { Text, View } from "react-native";
import { monogramTexts } from "../monogramTexts";
import { styles } from "./styles";

export const IntroOfferView = () => (
  <View style={styles.offer}>
    <Text style={styles.offerText}>{monogramTexts.INTRO_OFFER}</Text>
    <View style={styles.row}>
      <Text style={[styles.fee, styles.struck]}>{monogramTexts.INTRO_OFFER_PRICE}</Text>
      <Text style={styles.free}>{monogramTexts.FREE_OFFER}</Text>
    </View>
  </View>
);
