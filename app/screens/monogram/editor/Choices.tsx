/*
 * Draws the editor's three groups of choices: font, colour and placement. Each is a controlled
 * radio group without state: it marks the option equal to chosen and passes a pressed option's
 * value to onChoose, so the mark moves only when the parent hands down a new value. Block gives
 * all three the same title, accessibility role and error line.
 */
import type { ReactNode } from "react";
import { Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { Picture } from "../../../components/media/Picture";
import { SpokenText } from "../../../components/texts/Spoken";
import { UIStrings } from "../../../config/uiStrings";
import { getProductFontImagePath } from "../../../utils/catalogue/images";
import { fontLabel } from "../state/monogramFonts";
import type { Options } from "./design";
import { PlacementPicture } from "./PlacementPicture";
import { styles } from "./styles";

/**
 * False is allowed for error because the callers build it with && and pass on whatever that
 * yields.
 */
type BlockProps = { title: string; error?: string | false; children: ReactNode };

/**
 * The double negation matters in React Native: an empty text left as a direct child of a View is
 * an error, while false renders nothing.
 */
const Block = ({ title, error, children }: BlockProps) => (
  <View role="radiogroup" aria-label={title} style={styles.block}>
    <Text style={styles.title}>{title}</Text>
    {children}
    {!!error && <SpokenText style={styles.error}>{error}</SpokenText>}
  </View>
);

/**
 * Kind selects the list of options, and Value is what identifies one of them: the pattern number
 * for fonts, the name or title for the others.
 */
type Props<Kind extends keyof Options, Value> = {
  options: Options[Kind];
  chosen?: Value;
  onChoose: (value: Value) => void;
  /** The shopper tried to go on: say so when nothing is chosen. */
  isAsked?: boolean;
};

/**
 * The error needs both conditions. Once asked, it shows while nothing is chosen and goes as soon
 * as, say, pattern 3 is chosen, without isAsked having to be reset.
 */
export const RenderFontStyle = ({ options, chosen, onChoose, isAsked }: Props<"fonts", number>) => (
  <Block title={UIStrings.FONT_STY} error={isAsked && !chosen && UIStrings.SELECT_FONT}>
    <View>
      {options.map(({ pattern, patternName, fontDefault }) => {
        // The option's own name comes first and the label derived from its pattern second. It is
        // both what a screen reader says and what stands in for the sample picture.
        const name = patternName ?? fontLabel(pattern);
        return (
          <Touch
            key={pattern}
            role="radio"
            label={name}
            aria-checked={pattern === chosen}
            onPress={() => onChoose(pattern)}
            style={styles.font}
          >
            <View style={[styles.fontMark, pattern === chosen && styles.filled]} />
            <Picture
              source={getProductFontImagePath(fontDefault)}
              fit="contain"
              placeholder={<Text style={styles.text}>{name}</Text>}
              style={styles.fontSample}
            />
          </Touch>
        );
      })}
    </View>
  </Block>
);

/**
 * Name serves as key, caption and chosen value at once, so it must be unique among the options.
 * ColorHex only paints the disc. No label is passed, as the caption inside already names the
 * button.
 */
export const RenderFontColor = ({
  options,
  chosen,
  onChoose,
  isAsked,
}: Props<"colours", string>) => (
  <Block title={UIStrings.FONT_COLOR} error={isAsked && !chosen && UIStrings.PLEASE_SELECT_COLOR}>
    <View style={styles.colours}>
      {options.map(({ Name, ColorHex }) => (
        <Touch
          key={Name}
          role="radio"
          aria-checked={Name === chosen}
          onPress={() => onChoose(Name)}
          style={styles.colour}
        >
          <View style={[styles.ring, Name === chosen && styles.ringChosen]}>
            <View style={[styles.disc, { backgroundColor: ColorHex }]} />
          </View>
          <Text style={styles.colourName}>{Name}</Text>
        </Touch>
      ))}
    </View>
  </Block>
);

/**
 * Hands back the bare title, which the editor turns into a full placement. isTShirt has no part in
 * the choice and only goes on to the picture.
 */
export const RenderPlacement = ({
  options,
  chosen,
  onChoose,
  isAsked,
  isTShirt,
}: Props<"placements", string> & { isTShirt: boolean }) => (
  <Block
    title={UIStrings.PLACEMENT}
    error={isAsked && !chosen && UIStrings.PLEASE_SELECT_PLACEMENT}
  >
    <View style={styles.cards}>
      {options.map(({ Placement: title }) => {
        // An exact comparison, so chosen must have the same letter case as the option. The tick,
        // the border, the caption and the accessibility state all follow from it and can't
        // disagree.
        const isChosen = title === chosen;
        return (
          <Touch
            key={title}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(title)}
            style={[styles.card, isChosen && styles.cardChosen]}
          >
            <View style={styles.cardPicture}>
              <PlacementPicture title={title} isTShirt={isTShirt} />
            </View>
            {isChosen && <Icon name="IC_TICK" size={22} style={styles.tick} />}
            <View style={[styles.caption, isChosen && styles.filled]}>
              <Text style={[styles.title, isChosen && styles.light]}>{title}</Text>
            </View>
          </Touch>
        );
      })}
    </View>
  </Block>
);
