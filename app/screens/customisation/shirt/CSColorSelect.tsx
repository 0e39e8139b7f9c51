/*
 * Lays out the colours as a grid of tiles, each with its picture, its name and a magnifier. A tap
 * on the tile or the name calls select, and a tap on the magnifier opens the zoom screen at that
 * colour. The choice is held by useShirt, so the tick and the thick border follow from its chosen
 * option.
 */
import { Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Heading } from "../frame/parts";
import { OptionPicture, Tick, ZoomButton } from "./parts";
import { shirtStyles } from "./styles";
import { useShirt } from "./useShirt";

/**
 * Serves as the title of the zoom screen as well. The button there gets its own words, as it would
 * otherwise repeat this title.
 */
const HEADING = "SELECT COLOUR";

export function CSColorSelect() {
  const { fonts, options, chosen, select, pictureOf, zoom } = useShirt();
  const styles = shirtStyles(fonts);
  return (
    <>
      <Heading fonts={fonts} text={HEADING} />
      <View role="radiogroup" style={styles.grid}>
        {options.map((colour, index) => {
          const isChosen = colour.key === chosen?.key;
          // The tile already carries the colour as its label, so the name below is hidden from
          // screen readers but still takes taps.
          return (
            <View key={colour.key} style={styles.cell}>
              <View>
                <Touch
                  role="radio"
                  label={colour.value}
                  aria-checked={isChosen}
                  onPress={() => select(colour)}
                  style={[styles.tile, isChosen && styles.tileChosen]}
                >
                  <OptionPicture source={pictureOf(colour)} fit="cover" style={styles.fill} />
                </Touch>
                {isChosen && <Tick fonts={fonts} style={styles.corner} />}
                <ZoomButton
                  fonts={fonts}
                  name={colour.value}
                  onPress={() => zoom(index, HEADING, "ADD COLOUR")}
                  style={styles.tileZoom}
                />
              </View>
              <Text aria-hidden onPress={() => select(colour)} style={styles.name}>
                {colour.value}
              </Text>
            </View>
          );
        })}
      </View>
    </>
  );
}
