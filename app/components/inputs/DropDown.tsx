/*
 * Shows the chosen label in a field and, once pressed, a list in a modal window over the screen.
 * Opening also measures the field, and `placeOf` turns that frame into the list's position and
 * greatest height. Pressing a row closes the list and reports the choice; the field shows it only
 * when the owner passes the new `value`. Whether it is open and the last measured frame are the
 * state kept here.
 */
import { NavigationContext } from "@react-navigation/native";
import { type ReactElement, type ReactNode, useContext, useEffect, useRef, useState } from "react";
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { themeFonts } from "../../theme/fonts";
import { H } from "../../theme/metrics";
import { themeColors } from "../../theme/palette";
import { Touch } from "../buttons/Touch";
import { Backdrop } from "../layout/Backdrop";
import { ModalWindow } from "../layout/ModalWindow";
import { Icon } from "../media/Icon";
import { Label } from "../texts/Label";

type Option = { label: string; value: string };

/**
 * `Choice` may have more fields than `Option`. They reach `renderItem` and `onChange` with their
 * types, as the entries are passed whole.
 */
type Props<Choice extends Option> = {
  data: readonly Choice[];
  value?: string;
  onChange: (value: string, choice: Choice) => void;
  placeholder?: string;
  disabled?: boolean;
  /** Where the list opens; where there is more room when left out. */
  position?: "auto" | "top" | "bottom";
  /**
   * Where it gives null or undefined for a choice, the plain text row stands in.
   */
  renderItem?: (choice: Choice, isChosen: boolean) => ReactElement;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  placeholderStyle?: StyleProp<TextStyle>;
  listStyle?: StyleProp<ViewStyle>;
  /** Behind the chosen row. */
  activeColor?: string;
  iconColor?: string;
  iconSize?: number;
  /** Stands in the field in place of the choice. */
  children?: ReactNode;
};

const MOST_HEIGHT = 340;
/**
 * With less room than this on the wanted side, the list may change sides, even if `position` names
 * one.
 */
const LEAST_HEIGHT = 120;
const GAP = 2;

type Frame = { x: number; y: number; width: number; height: number };

/** Below the field or above it, and no longer than there is room. Where next to none is left, on the other side. */
function placeOf({ x, y, width, height }: Frame, position: "auto" | "top" | "bottom"): ViewStyle {
  const above = y - GAP;
  // With H = 800, a field at y = 500 and 44 high has 800 - 500 - 44 - 2 = 254 below and 498 above.
  const below = H - y - height - GAP;
  // "auto" goes up only if the full list doesn't fit below and there is more room above. In the
  // example 254 is under 340 and 498 is more, so it goes up; at y = 300 there are 454 below and it
  // stays down.
  const wantsAbove =
    position === "top" || (position === "auto" && below < MOST_HEIGHT && above > below);
  // If the wanted side is too short, the roomier one is taken, which may be the same again. Equal
  // room means below.
  const isAbove = (wantsAbove ? above : below) < LEAST_HEIGHT ? above > below : wantsAbove;
  // Above the field the list hangs on its bottom edge, so a short one still touches the field. In
  // the example that is 800 - 500 + 2 = 302, with a height of at most 340.
  return {
    start: x,
    width,
    maxHeight: Math.min(isAbove ? above : below, MOST_HEIGHT),
    ...(isAbove ? { bottom: H - y + GAP } : { top: y + height + GAP }),
  };
}

/** A field that opens a list of choices. */
export function DropDown<Choice extends Option>({
  data,
  value,
  onChange,
  placeholder = "",
  disabled = false,
  position = "auto",
  renderItem,
  style,
  textStyle,
  placeholderStyle,
  listStyle,
  activeColor = themeColors.screenBgGray,
  iconColor,
  iconSize = 16,
  children,
}: Props<Choice>) {
  const field = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  // Undefined until the first measurement arrives, and until then the list is drawn with opacity 0
  // so that it isn't seen in a wrong place.
  const [frame, setFrame] = useState<Frame>();
  // Read from the context because `useNavigation` throws outside a navigator. Here it is just
  // undefined and no listener is added.
  const navigation = useContext(NavigationContext);
  // The list would stay over the next screen.
  useEffect(() => navigation?.addListener("blur", () => setOpen(false)), [navigation]);

  // Without a match this is undefined, and the placeholder shows. Among equal values the first
  // entry counts.
  const chosen = data.find((choice) => choice.value === value);
  // Measured at each opening, since the field may have scrolled or changed its size since the
  // last.
  const open = () => {
    setOpen(true);
    field.current?.measureInWindow((x, y, width, height) => setFrame({ x, y, width, height }));
  };
  const close = () => setOpen(false);
  const row = (choice: Choice) => {
    // Compares the entries, not their values, so at most the first of two equal values is marked.
    const isChosen = choice === chosen;
    return (
      <Touch
        key={choice.value}
        role="radio"
        label={choice.label}
        aria-checked={isChosen}
        onPress={() => {
          // Also runs for the row already chosen, so `onChange` may bring the value the owner has.
          close();
          onChange(choice.value, choice);
        }}
        style={isChosen && { backgroundColor: activeColor }}
      >
        {renderItem?.(choice, isChosen) ?? (
          <Text style={[styles.text, styles.item, textStyle]}>{choice.label}</Text>
        )}
      </Touch>
    );
  };
  return (
    <>
      <Touch
        ref={field}
        role="combobox"
        label={placeholder}
        aria-expanded={isOpen}
        aria-valuetext={chosen?.label}
        disabled={disabled}
        onPress={open}
        style={[styles.field, disabled && styles.disabled, style]}
      >
        {children ?? (
          <Label
            numberOfLines={1}
            style={[
              styles.text,
              styles.value,
              chosen ? textStyle : [styles.placeholder, placeholderStyle],
            ]}
          >
            {chosen?.label ?? placeholder}
          </Label>
        )}
        <View style={isOpen && styles.turned}>
          <Icon name="IC_DOWN" size={iconSize} color={iconColor} />
        </View>
      </Touch>
      <ModalWindow visible={isOpen} onRequestClose={close}>
        <Backdrop onPress={close} />
        <View style={[styles.list, frame ? placeOf(frame, position) : { opacity: 0 }, listStyle]}>
          <ScrollView role="radiogroup" aria-label={placeholder}>
            {data.map(row)}
          </ScrollView>
        </View>
      </ModalWindow>
    </>
  );
}

/**
 * The list clips its rows to the rounded corners, and what exceeds its `maxHeight` is reached by
 * scrolling.
 */
const styles = StyleSheet.create({
  field: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: themeColors.textInputBorderDefault,
    borderRadius: 6,
    backgroundColor: themeColors.white,
  },
  disabled: { opacity: 0.5 },
  turned: { transform: [{ rotate: "180deg" }] },
  list: {
    position: "absolute",
    overflow: "hidden",
    borderWidth: 0.5,
    borderColor: themeColors.faintGray,
    borderRadius: 6,
    backgroundColor: themeColors.white,
    boxShadow: "0px 1px 4px rgba(0, 0, 0, 0.2)",
  },
  text: { fontFamily: themeFonts.heebo, fontSize: 14, color: themeColors.textBlack },
  value: { flex: 1 },
  item: { paddingVertical: 14, paddingHorizontal: 12 },
  placeholder: { color: themeColors.textGray2 },
});
