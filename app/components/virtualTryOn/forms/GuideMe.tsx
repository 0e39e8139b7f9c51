/*
 * Leads through the steps band, shape and spacing, then looks up a size and lets the shopper take
 * it or one of its two sisters. The step picks the page until sizes are there, and from then on
 * the sizes do. Bust and band go into the lookup; shape and spacing are just stored. On Submit the
 * chosen size is split into band and cup, merged into the given body, saved, and handed to the
 * parent as a size string.
 */
import { type ReactNode, useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { useBackButton } from "../../../navigation/useBackButton";
import { H } from "../../../theme/metrics";
import { showAlert } from "../../../utils/device/alert";
import { IconButton } from "../../buttons/IconButton";
import { Touch } from "../../buttons/Touch";
import { Picture } from "../../media/Picture";
import { SpokenText } from "../../texts/Spoken";
import { Arrows, Button, EDGE, GAP } from "../controls";
import { type Body, isMeasure, saveBody, sizeString, WOMAN } from "../state/body";
import { getLingerieSizes, guideUri } from "../state/service";
import type { VtrStorage } from "../state/vtrStorage";
import { vtrStyles } from "../styles";
import { vtrConfig } from "../vtrConfig";
import { FormPage, NumberField } from "./FormPage";

/**
 * The number in a file name is also the id that gets stored, because Choices counts from 1 in the
 * order of the list. Reordering would tie stored ids to other pictures.
 */
const SHAPES = [1, 2, 3].map((id) => `shape${id}.jpg`);
const SPACINGS = [1, 2, 3, 4, 5, 6, 7, 8, 9].map((id) => `space${id}.png`);
/**
 * Used for the style and for the scroll distance alike, which keeps the arrows in step with the
 * pictures.
 */
const CHOICE_WIDTH = 120;

/** A text that is stored as it changes. */
function useEntry(storage: VtrStorage, key: string) {
  // Read from storage on the first render alone; a key without a value starts as empty text.
  const [value, setValue] = useState(() => storage.retrieveData(key) ?? "");
  const change = (next: string) => {
    setValue(next);
    storage.saveItem(key, next);
  };
  return [value, change] as const;
}

type Props = {
  /** The shopper's measures, to which band and cup are added here. */
  body: Body;
  storage: VtrStorage;
  onPressCancel: () => void;
  onGoBack: (sz: string) => void;
};

/** Finds a bra size from two measures. */
export function GuideMe({ body, storage, onPressCancel, onGoBack }: Props) {
  const [step, setStep] = useState<"band" | "shape" | "spacing">("band");
  const [bust, setBust] = useEntry(storage, "bustSize");
  const [band, setBand] = useEntry(storage, "bandSize");
  const [shape, setShape] = useEntry(storage, "shapeSelection");
  const [spacing, setSpacing] = useEntry(storage, "spacingSelection");
  const [measuring, setMeasuring] = useState("b1.jpg");
  // The index of the spacing picture scrolled to, 0 to 8. It is separate from the picture that is
  // chosen.
  const [position, setPosition] = useState(0);
  // Holds BACK and NEXT disabled while the lookup runs.
  const [isAsking, setAsking] = useState(false);
  /** The recommended size and its two sisters. */
  const [sizes, setSizes] = useState<string[]>();
  // An index into sizes. It also picks the picture, so 0 shows size1.png.
  const [chosen, setChosen] = useState(0);

  // Walks from spacing to shape to band, as the BACK buttons do.
  useBackButton(step !== "band" && !sizes, () => setStep(step === "shape" ? "band" : "shape"));
  // The entries are texts, so they are compared as numbers: as texts, "9" would come after "10".
  // Equal values are refused as well, 34 and 34 for instance.
  const onPressBandBtn = () => {
    if (!isMeasure(bust) || !isMeasure(band))
      showAlert("Please measure and enter your bust and band value");
    else if (Number(band) >= Number(bust)) showAlert("Bust size should be greater than band size");
    else setStep("shape");
  };
  const isOpen = useRef(true);
  // Setting it to true again matters in React's Strict Mode, which runs the cleanup and then the
  // effect once more in development; the initial value alone would leave it false.
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  // An answer that comes after the page was closed is dropped. A missing answer keeps the shopper
  // on this step to try again, while an answer with nothing in it goes on to the page that asks to
  // measure again.
  const onPressSpacingBtn = async () => {
    setAsking(true);
    const found = await getLingerieSizes(bust, band);
    if (!isOpen.current) return;
    setAsking(false);
    if (!found) return showAlert("We couldn’t look up your size. Please try again.");
    // The answer puts the second sister before the first, so [a, b, c] is kept as [a, c, b].
    // Entries that are missing become empty texts, for which the sister buttons are disabled.
    const [recommended = "", secondSister = "", firstSister = ""] = found;
    setSizes([recommended, firstSister, secondSister]);
  };

  const page = (buttons: ReactNode, content: ReactNode) => (
    <FormPage
      bar={
        <IconButton
          icon="IC_CROSS"
          label="Close"
          size={17}
          area={57}
          onPress={onPressCancel}
          style={styles.cross}
        />
      }
      buttons={buttons}
    >
      {content}
    </FormPage>
  );
  const backTo = (to: typeof step) => (
    <Button title="BACK" isOutlined disabled={isAsking} onPress={() => setStep(to)} />
  );

  // Reached when the lookup worked but named none of the three sizes. The sizes must be cleared
  // along with the step, since they take precedence over it; bust and band stay filled in.
  if (sizes && !sizes.some(Boolean)) {
    const measureAgain = () => {
      setSizes(undefined);
      setStep("band");
    };
    return page(
      <Button title="BACK" isOutlined onPress={measureAgain} />,
      <SpokenText style={[vtrStyles.text, styles.title]}>
        We know no size for these measurements. Please measure again.
      </SpokenText>,
    );
  }
  if (sizes) {
    // "34DD" splits into "34" and "DD", band first. A size without letters after the number has no
    // cup, and Submit stays disabled.
    const [bandSize = "", cup = ""] = sizes[chosen]?.match(/[a-z]+|\d+/gi) ?? [];
    const submitSizeData = () => {
      // The new band and cup replace those in the body, and the other measures pass through
      // unchanged.
      const sized = { ...body, band: bandSize, cup };
      const sz = sizeString(WOMAN, sized);
      saveBody(storage, WOMAN, sized, sz);
      onGoBack(sz);
    };
    return page(
      <Button title="Submit" disabled={!cup} onPress={submitSizeData} />,
      <>
        <View style={[vtrStyles.row, vtrStyles.centred]}>
          <Text style={vtrStyles.title}>Recommended size</Text>
          <Touch hitSlop={10} onPress={() => setChosen(0)}>
            <Text style={[vtrStyles.title, styles.recommended]}>{sizes[0]}</Text>
          </Touch>
        </View>
        <Text style={[vtrStyles.label, styles.title]}>Sister sizes</Text>
        <View style={[vtrStyles.row, vtrStyles.centred]}>
          {[1, 2].map((at) => (
            <Button
              key={at}
              title={sizes[at] ?? ""}
              isOutlined={chosen !== at}
              disabled={!sizes[at]}
              onPress={() => setChosen(at)}
            />
          ))}
        </View>
        <Picture
          source={guideUri(`size${chosen + 1}.png`)}
          fit="contain"
          style={{ height: H * 0.4 }}
        />
      </>,
    );
  }
  if (step === "band") {
    return page(
      <Button title="NEXT" onPress={onPressBandBtn} />,
      <>
        <Text role="heading" style={[vtrStyles.title, styles.title]}>
          Discover your size!
        </Text>
        <Picture source={guideUri(measuring)} fit="contain" style={styles.measuring} />
        <View style={[vtrStyles.row, styles.measures]}>
          <View style={vtrStyles.fill}>
            <NumberField
              unit="in"
              placeholder="Bust"
              autoFocus
              value={bust}
              onChangeText={setBust}
              onFocus={() => setMeasuring("b1.jpg")}
            />
          </View>
          <View style={vtrStyles.fill}>
            <NumberField
              unit="in"
              placeholder="Band"
              value={band}
              onChangeText={setBand}
              onFocus={() => setMeasuring("b2.jpg")}
            />
          </View>
        </View>
      </>,
    );
  }
  // A tap on a shape moves on at once, and NEXT does so even without a choice.
  if (step === "shape") {
    return page(
      <>
        {backTo("band")}
        <Button title="NEXT" onPress={() => setStep("spacing")} />
      </>,
      <Choices
        name="Shape"
        files={SHAPES}
        value={shape}
        onChange={(id) => {
          setShape(id);
          setStep("spacing");
        }}
      />,
    );
  }
  return page(
    <>
      {backTo("shape")}
      <Button title="NEXT" disabled={isAsking} onPress={onPressSpacingBtn} />
    </>,
    <>
      <Choices
        name="Spacing"
        files={SPACINGS}
        value={spacing}
        position={position}
        onChange={setSpacing}
      />
      <Arrows
        colors={[vtrConfig.text_color, vtrConfig.secondary_color]}
        onBack={position > 0 ? () => setPosition(position - 1) : undefined}
        onNext={position < SPACINGS.length - 1 ? () => setPosition(position + 1) : undefined}
      />
    </>,
  );
}

const STEPS = ["Shape", "Spacing"] as const;

type ChoicesProps = {
  name: (typeof STEPS)[number];
  /** Their ids count from 1. */
  files: string[];
  value: string;
  position?: number;
  onChange: (id: string) => void;
};

function Choices({ name, files, value, position = 0, onChange }: ChoicesProps) {
  const row = useRef<ScrollView>(null);
  useEffect(() => {
    // Each picture takes 120 + 10 = 130, so position 3 scrolls to 390. The padding at the start of
    // the row stays as a margin to the left of the picture.
    row.current?.scrollTo({ x: position * (CHOICE_WIDTH + GAP) });
  }, [position]);
  return (
    <>
      <View style={styles.steps}>
        <View style={styles.line} />
        {STEPS.map((step, at) => (
          <View key={step} style={styles.step}>
            <View style={[styles.circle, step === name && styles.active]}>
              <Text style={[vtrStyles.title, vtrStyles.onDark]}>{at + 1}</Text>
            </View>
            <Text style={step === name ? vtrStyles.action : [vtrStyles.text, vtrStyles.faint]}>
              {step}
            </Text>
          </View>
        ))}
      </View>
      <Text
        role="heading"
        style={[vtrStyles.title, styles.title]}
      >{`Select your ${name.toLowerCase()}`}</Text>
      <ScrollView
        ref={row}
        horizontal
        role="radiogroup"
        showsHorizontalScrollIndicator={false}
        style={styles.row}
        contentContainerStyle={styles.choices}
      >
        {files.map((file, at) => {
          const id = String(at + 1);
          return (
            <Touch
              key={file}
              role="radio"
              label={`${name} ${id}`}
              aria-checked={id === value}
              onPress={() => onChange(id)}
              style={[styles.choice, id === value && styles.chosen]}
            >
              <Picture source={guideUri(file)} fit="contain" style={vtrStyles.fill} />
            </Touch>
          );
        })}
      </ScrollView>
    </>
  );
}

/**
 * The line between the steps runs through the middle of the circles: top 29 and height 2 for a
 * circle of 60.
 */
const styles = StyleSheet.create({
  cross: { alignSelf: "flex-end" },
  title: { textAlign: "center" },
  recommended: { color: vtrConfig.primary_color, textDecorationLine: "underline" },
  // Shrinks to leave room for the keyboard.
  measuring: { flexGrow: 1, minHeight: 120, maxHeight: H * 0.6, width: "75%", alignSelf: "center" },
  measures: { width: "70%", alignSelf: "center" },
  steps: { flexDirection: "row", alignSelf: "center", gap: 80 },
  line: {
    position: "absolute",
    top: 29,
    start: 30,
    end: 30,
    height: 2,
    backgroundColor: vtrConfig.secondary_color,
  },
  step: { alignItems: "center", gap: 6 },
  circle: {
    ...vtrStyles.centred,
    width: 60,
    height: 60,
    borderRadius: 30,
    backgroundColor: vtrConfig.secondary_color,
  },
  active: { backgroundColor: vtrConfig.primary_color },
  row: { flexGrow: 0 },
  choices: { gap: GAP, paddingHorizontal: EDGE },
  choice: { width: CHOICE_WIDTH, height: 220, borderWidth: 1, borderColor: "transparent" },
  chosen: { borderColor: vtrConfig.primary_color },
});
