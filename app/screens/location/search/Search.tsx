/*
 * Draws a text field with one button at its end and room for a problem below. The parent owns the
 * text: typing goes out through `onChangeText` and comes back as `value`. Whether that value is
 * empty decides the colour of the border, the label of the button and what a press does.
 */
import {
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { SpokenText } from "../../../components/texts/Spoken";
import { UIStrings } from "../../../config/uiStrings";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";

type Props = Pick<TextInputProps, "onChangeText" | "onFocus" | "onSubmitEditing"> & {
  value: string;
  /**
   * Also read out as the name of the field, so it has to make sense by itself.
   */
  placeholder: string;
  onClear: () => void;
  /** Offered while the field is empty. */
  onLocateMe?: () => void;
  /** Marks the field, and stands below it. */
  problem?: string;
  /** On a map a lens stands before the text. */
  from?: "pinpoint";
  shopId?: number;
  /**
   * Laid over the field's own look but under the mark of a problem, so a caller's border can't
   * hide that mark.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

/** The field in which a place is named. */
export function Search(props: Props) {
  // What stays in `field` is spread onto the TextInput, so a new prop must be taken out here
  // unless the input should get it.
  const { onClear, onLocateMe, problem, from, shopId, containerStyle, ...field } = props;
  const { colors, fonts } = useBrandTheme(shopId);
  const font = { fontFamily: fonts.font2, color: colors.activecolor };
  // With the value "Pune" the button clears, and with an empty one it locates. An empty field
  // without `onLocateMe` has no button at all.
  const onPress = field.value ? onClear : onLocateMe;
  return (
    <>
      <View
        style={[
          styles.search,
          { borderColor: field.value ? colors.storeTextInput : themeColors.grey3 },
          containerStyle,
          !!problem && { borderBottomWidth: 3, borderBottomColor: colors.errorColor },
        ]}
      >
        {from === "pinpoint" && <Icon name="IC_SEARCH" size={18} style={styles.searchIcon1} />}
        <TextInput
          role="searchbox"
          aria-label={field.placeholder}
          placeholderTextColor={themeColors.textGray2}
          autoCorrect={false}
          returnKeyType="search"
          {...field}
          style={[styles.searchText, font]}
        />
        {onPress && (
          <Touch onPress={onPress} style={styles.textContainer}>
            {!field.value && <Icon name="IC_LOCATE" size={18} color={colors.activecolor} />}
            <Text style={[styles.titleSearch, font]}>
              {field.value ? UIStrings.CLEAR : "Locate Me"}
            </Text>
          </Touch>
        )}
      </View>
      {!!problem && (
        <SpokenText style={[styles.errorText, font, from && styles.onMap]}>
          <Text style={styles.star}>{`${UIStrings.STAR} `}</Text>
          {problem}
        </SpokenText>
      )}
    </>
  );
}

/**
 * `minWidth: 0` lets the input shrink within its row in a browser, where it could otherwise push
 * the button out.
 */
const styles = StyleSheet.create({
  search: {
    height: 50,
    flexDirection: "row",
    borderWidth: 1,
    borderRadius: 4,
    backgroundColor: themeColors.white,
  },
  searchIcon1: { alignSelf: "center", marginStart: 12 },
  searchText: {
    flex: 1,
    minWidth: 0,
    paddingHorizontal: 12,
    fontSize: 14,
    outlineStyle: "solid",
    outlineWidth: 0,
  },
  textContainer: { flexDirection: "row", alignItems: "center", gap: 6, paddingHorizontal: 12 },
  titleSearch: { fontSize: 13, textDecorationLine: "underline" },
  errorText: { marginTop: 10, fontSize: 13 },
  onMap: { marginTop: 0, padding: 10, backgroundColor: themeColors.white },
  star: { color: themeColors.textRed },
});
