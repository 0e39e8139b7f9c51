/*
 * Lays out the denims found for the jeans flow as a group of radio buttons. A press hands the
 * product's id and colour to select, and the choice that comes back from useConfigurator decides
 * which tile gets the frame and the tick.
 */
import { Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Picture } from "../../../components/media/Picture";
import { Heading } from "../frame/parts";
import { addressOf, imagesOf } from "../pictures";
import { JEANS } from "../state/flows";
import { useConfigurator } from "../state/useConfigurator";
import { denimStyles } from "./styles";
import { TickMark } from "./TickMark";

export function BNCustomDenim() {
  const { fonts, found, chosen, select } = useConfigurator(JEANS);
  const styles = denimStyles(fonts);
  return (
    <>
      <Heading fonts={fonts} text={"SELECT TYPE: "} />
      <View role="radiogroup" style={styles.grid}>
        {found.products.map((denim) => {
          // The id becomes text because it is compared strictly with the key of the choice:
          // product 12 is selected as "12" and found again as "12".
          const key = String(denim.ProductID);
          const isChosen = key === chosen?.key;
          return (
            <Touch
              key={key}
              role="radio"
              aria-checked={isChosen}
              onPress={() => select({ key, value: denim.Color })}
              style={[styles.denim, isChosen && styles.chosen]}
            >
              <Picture
                source={addressOf(denim, imagesOf(denim)[0], 390)}
                style={styles.denimPicture}
              />
              <Text style={styles.caption}>{denim.Color}</Text>
              {isChosen && <TickMark />}
            </Touch>
          );
        })}
      </View>
    </>
  );
}
