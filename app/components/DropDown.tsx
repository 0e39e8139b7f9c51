/*
 * Gives the dropdown of `react-native-element-dropdown` the look of the app's fields and a
 * narrower set of props. `value` and `renderItem` travel in `rest`, which is spread first so that
 * the props set here win over it. A choice comes back through `onChange` as its value and as the
 * whole option.
 */
import type { ReactElement } from "react";
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { themeFonts } from "../theme/fonts";
import { themeColors } from "../theme/palette";
import { Icon } from "./Icon";
import { lazyWidget } from "./lazyWidget";

/**
 * The import is wrapped in a function, so `lazyWidget` decides when the package loads; the second
 * argument names the export wanted from it.
 */
const Dropdown = lazyWidget(() => import("react-native-element-dropdown"), "Dropdown");

type Option = { label: string; value: string };

/**
 * Generic over the option, so callers may add fields of their own and get them back, typed, in
 * `onChange` and `renderItem`.
 */
type Props<Choice extends Option> = {
  /**
   * Accepted as readonly, so the widget is handed a fresh copy on each render instead of the
   * caller's own array.
   */
  data: readonly Choice[];
  /**
   * Compared with the `value` field of the options, so values should be unique within `data`.
   */
  value?: string;
  onChange: (value: string, choice: Choice) => void;
  /**
   * Serves as the field's accessibility label as well, so it is worth giving even where a value is
   * already chosen.
   */
  placeholder?: string;
  disabled?: boolean;
  /** Where the list opens; where there is room when left out. */
  position?: "auto" | "top" | "bottom";
  renderItem?: (choice: Choice, isChosen?: boolean) => ReactElement;
  style?: StyleProp<ViewStyle>;
  /**
   * Applies to the chosen text in the field and to the rows of the list alike; for the rows it is
   * flattened into one object.
   */
  textStyle?: StyleProp<TextStyle>;
  placeholderStyle?: StyleProp<TextStyle>;
  listStyle?: StyleProp<ViewStyle>;
  /** Behind the chosen row. */
  activeColor?: string;
  iconColor?: string;
};

/** A field that opens a list of choices. */
export const DropDown = <Choice extends Option>({
  data,
  onChange,
  placeholder = "",
  disabled,
  position = "auto",
  style,
  textStyle,
  placeholderStyle,
  listStyle,
  activeColor = themeColors.screenBgGray,
  iconColor,
  ...rest
}: Props<Choice>) => (
  <Dropdown
    {...rest}
    data={[...data]}
    labelField="label"
    valueField="value"
    accessibilityLabel={placeholder}
    itemAccessibilityLabelField="label"
    placeholder={placeholder}
    disable={disabled}
    dropdownPosition={position}
    onChange={(choice: Choice) => onChange(choice.value, choice)}
    activeColor={activeColor}
    renderRightIcon={() => <Icon name="IC_DOWN" size={16} color={iconColor} />}
    style={[styles.field, disabled && styles.disabled, style]}
    containerStyle={[styles.list, listStyle]}
    selectedTextStyle={[styles.text, textStyle]}
    itemTextStyle={StyleSheet.flatten([styles.text, textStyle])}
    placeholderStyle={[styles.text, styles.placeholder, placeholderStyle]}
    selectedTextProps={{ numberOfLines: 1 }}
  />
);

/**
 * The caller's `style` comes after `field` and `disabled`, so an opacity given there replaces the
 * dimming of a disabled field.
 */
const styles = StyleSheet.create({
  field: {
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: themeColors.textInputBorderDefault,
    borderRadius: 6,
    backgroundColor: themeColors.white,
  },
  disabled: { opacity: 0.5 },
  list: { borderRadius: 6 },
  text: { fontFamily: themeFonts.heebo, fontSize: 14, color: themeColors.textBlack },
  placeholder: { color: themeColors.textGray2 },
});
