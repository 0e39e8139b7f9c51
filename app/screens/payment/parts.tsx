/*
 * Wraps the app's shared buttons, inputs and icons in the look of the payment screens. The pieces
 * are controlled by their callers: what is chosen, open, disabled or wrong comes in by props, and
 * presses and text go out through callbacks. The one exception is Field, which remembers whether
 * it has focus in order to colour its border. Messages go through ErrorLine and Notice, which draw
 * nothing without text, so callers can pass an optional message straight in.
 */
import { type ComponentProps, type ReactNode, useState } from "react";
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import type { IconName } from "../../assets/icons/registry";
import { ListButton } from "../../components/buttons/ListButton";
import { Touch } from "../../components/buttons/Touch";
import { Input } from "../../components/inputs/Input";
import { RadioMark } from "../../components/inputs/RadioMark";
import { Icon } from "../../components/media/Icon";
import { SpokenText, SpokenView } from "../../components/texts/Spoken";
import { themeColors } from "../../theme/palette";
import { paymentStyles as look } from "./styles";

// The small pieces of which checkout, coupons and the ways to pay are made.

export const Heading = ({ icon, title }: { icon: IconName; title: string }) => (
  <View style={look.row}>
    <Icon name={icon} size={22} />
    <Text role="heading" style={[look.heading, look.grow]}>
      {title}
    </Text>
  </View>
);

/**
 * Shows the state and doesn't react to presses itself. The line around it has to handle them.
 */
export const Chevron = ({ isOpen, color }: { isOpen: boolean; color?: string }) => (
  <Icon name={isOpen ? "IC_UP" : "IC_DOWN"} size={18} color={color} />
);

type ButtonProps = {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  isOutlined?: boolean;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
};

/**
 * The press is wrapped so that onPress is called without arguments. A handler with an optional
 * parameter can thus be passed directly and won't mistake a press event for it.
 */
export const Button = ({
  label,
  onPress,
  disabled,
  isOutlined,
  style,
  labelStyle,
}: ButtonProps) => (
  <ListButton
    buttonText={label}
    mode={isOutlined ? "outlined" : "filled"}
    onPress={() => onPress()}
    disabled={disabled}
    containerStyle={[look.button, style]}
    buttonStyle={labelStyle}
  />
);

export const Link = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touch hitSlop={12} onPress={onPress} style={styles.link}>
    <Text style={look.link}>{label}</Text>
  </Touch>
);

/**
 * Everything but isChosen, role and children is spread onto Touch, so a field added here goes
 * there too unless it is taken out.
 */
type OptionProps = {
  isChosen: boolean;
  onPress: () => void;
  disabled?: boolean;
  /**
   * Decides both what assistive technology announces and which mark is drawn: a ring for "radio",
   * a box with a tick for "checkbox". Left out, it is "radio".
   */
  role?: "radio" | "checkbox";
  children: ReactNode;
};

/** A line that is chosen by a press, with its mark in front. */
export const Option = ({ isChosen, role = "radio", children, ...touch }: OptionProps) => (
  <Touch
    {...touch}
    role={role}
    aria-checked={isChosen}
    style={[look.row, styles.option, touch.disabled && look.dim]}
  >
    {role === "radio" ? (
      <RadioMark
        isChosen={isChosen}
        size={20}
        ringColor={isChosen ? themeColors.black : themeColors.textGray2}
      />
    ) : (
      <View style={[styles.box, isChosen && styles.chosen]}>
        {isChosen && <Icon name="IC_TICK" size={14} />}
      </View>
    )}
    {children}
  </Touch>
);

/**
 * The double negation turns an empty string into false, which React skips. A bare empty string
 * would be returned as text outside a Text element.
 */
export const ErrorLine = ({ text }: { text?: string }) =>
  !!text && <SpokenText style={look.error}>{text}</SpokenText>;

/**
 * Input's own style prop is removed because style here goes to the outer view, which also holds
 * the label and the error line. The input's look is fixed by Field.
 */
type FieldProps = Omit<ComponentProps<typeof Input>, "style"> & {
  /** Stays in view above the text. */
  label?: string;
  /**
   * Does two things at once: it reddens the border and is written below the input.
   */
  error?: string;
  /** Stands within the field, at its end. */
  mark?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/**
 * Order matters around the spread: autoCorrect comes before it, so a caller may turn it on, while
 * the focus handlers and style come after it and win over anything in input. That is why onBlur is
 * taken out by name and called separately.
 */
export function Field({ label, error, mark, style, onBlur, ...input }: FieldProps) {
  const [hasFocus, setFocus] = useState(false);
  // An error outranks focus, so a faulty field stays red while it is being corrected. Without an
  // error the border is orange with focus and grey without.
  const borderColor = error
    ? themeColors.red
    : hasFocus
      ? themeColors.textOrange
      : themeColors.textGray2;
  return (
    <View style={[styles.field, style]}>
      {!!label && <Text style={look.note}>{label}</Text>}
      <View>
        <Input
          autoCorrect={false}
          {...input}
          onFocus={() => setFocus(true)}
          onBlur={(event) => {
            // The field's own state is updated before the caller is told, so the focus colour goes
            // away whatever the caller's handler does, such as validating the card.
            setFocus(false);
            onBlur?.(event);
          }}
          style={[styles.input, { borderColor }]}
        />
        {mark && <View style={styles.fieldMark}>{mark}</View>}
      </View>
      <ErrorLine text={error} />
    </View>
  );
}

/** Something that stands in the way of paying. */
export const Notice = ({ text }: { text?: string }) =>
  !!text && (
    <SpokenView style={[look.row, styles.notice]}>
      <Icon name="IC_WARNING" size={20} color={themeColors.warmBlue} />
      <Text style={[look.grow, styles.noticeText]}>{text}</Text>
    </SpokenView>
  );

/**
 * fieldMark lies over the end of the input and ignores pointer events, so a tap on the mark still
 * reaches the input below. The input's outline is removed because the border colour already shows
 * focus.
 */
const styles = StyleSheet.create({
  link: { alignSelf: "flex-start" },
  option: { minHeight: 44 },
  box: {
    width: 20,
    height: 20,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1.5,
    borderColor: themeColors.textGray2,
    borderRadius: 3,
  },
  chosen: { borderColor: themeColors.black },
  field: { gap: 4 },
  input: { outlineWidth: 0, outlineStyle: "solid" },
  fieldMark: {
    position: "absolute",
    top: 0,
    bottom: 0,
    end: 8,
    justifyContent: "center",
    pointerEvents: "none",
  },
  notice: {
    padding: 10,
    borderWidth: 1,
    borderColor: themeColors.aliceBlue,
    borderRadius: 5,
    backgroundColor: themeColors.paleRed,
  },
  noticeText: { ...look.note, color: themeColors.warmBlue, lineHeight: 18 },
});
