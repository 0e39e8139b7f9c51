/*
 * Offers the one pattern that belongs to the chosen denim. Pressing its tile only opens a dialog
 * with a larger picture; the button in the dialog makes the choice and closes it. Once chosen, the
 * tile and the dialog carry a tick, and the jeans above change from the plain to the patterned
 * picture.
 */
import { useState } from "react";
import { ScrollView, Text } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Picture } from "../../../components/media/Picture";
import { Dialog } from "../../../components/overlays/Dialog";
import { Heading } from "../frame/parts";
import { addressOf, denimImages, fetchImageLink } from "../pictures";
import { JEANS, option } from "../state/flows";
import { useConfigurator } from "../state/useConfigurator";
import { denimStyles } from "./styles";
import { TickMark } from "./TickMark";

/**
 * Gives "1" to "11", the last part of each sample's image name.
 */
const SAMPLES = Array.from({ length: 11 }, (_, at) => `${at + 1}`);
/**
 * The words extend the path below "pattern": the third sample asks for pattern, sample, 3.
 */
const patternImage = (...words: string[]) => fetchImageLink("bn", ["pattern", ...words]);

/** The denim's own pattern can be chosen; the samples beside it only show what else there is. */
export function BNCustomPattern() {
  const { fonts, product, chosen, select } = useConfigurator(JEANS);
  const styles = denimStyles(fonts);
  const [isOpen, setOpen] = useState(false);
  // Only the first customisation counts. Without a product or a customisation the name is empty
  // rather than undefined, so the calls below still get a string.
  const name = product?.Customisations[0]?.FeatureValueName ?? "";
  const tile = patternImage("women-jeans", name);
  const { plain, patterned } = denimImages(product);
  // Closing the dialog in any other way leaves the choice untouched.
  const selectPattern = () => {
    select(option(name));
    setOpen(false);
  };
  return (
    <>
      <Picture
        source={addressOf(product, chosen ? patterned : plain)}
        fit="contain"
        style={styles.jeans}
      />
      <Heading fonts={fonts} text="SELECT PATTERN" />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.patterns}
      >
        <Touch
          label={name}
          onPress={() => setOpen(true)}
          style={[styles.pattern, chosen && styles.chosen]}
        >
          <Picture source={tile} style={styles.fill} />
          {chosen && <TickMark />}
        </Touch>
        {SAMPLES.map((sample) => (
          <Picture
            key={sample}
            source={patternImage("sample", sample)}
            style={[styles.pattern, styles.sample]}
          />
        ))}
      </ScrollView>
      <Dialog visible={isOpen} onClose={() => setOpen(false)} title={name}>
        <Picture source={tile} style={styles.dialogPicture}>
          {chosen && <TickMark isLarge />}
        </Picture>
        <Touch onPress={selectPattern} style={styles.dialogButton}>
          <Text style={[styles.caption, styles.light]}>
            {chosen ? "PATTERN SELECTED" : "SELECT PATTERN"}
          </Text>
        </Touch>
      </Dialog>
    </>
  );
}
