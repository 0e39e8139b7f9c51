/*
 * Shows a caught error as text with a button to try again, and one to close if the caller gave a
 * handler for it. ErrorFallback feeds the same view from props named error and resetError.
 */
import { StyleSheet, Text, View } from "react-native";
import { themeColors } from "../../theme/palette";
import { ListButton } from "../buttons/ListButton";

type Props = {
  /**
   * May be anything that was thrown: the template string turns an Error into its name and message,
   * and null into "null".
   */
  error: unknown;
  resetScreen: () => void;
  /** Left out, there is no button "Close". */
  closeScreen?: () => void;
};

/** Takes the place of a screen that failed. */
export const ErrorView = ({ error, resetScreen, closeScreen }: Props) => (
  <View style={errorViewStyles.container}>
    <Text role="heading" style={errorViewStyles.error}>
      Error Occured
    </Text>
    <Text style={errorViewStyles.error}>{`${error}\n\n`}</Text>
    <ListButton buttonText="Try again" mode="filled" onPress={resetScreen} />
    {closeScreen && <ListButton buttonText="Close" onPress={closeScreen} />}
  </View>
);

/**
 * Passes no closeScreen, so "Try again" is the one way on from here.
 */
export const ErrorFallback = ({
  error,
  resetError,
}: {
  error: unknown;
  resetError: () => void;
}) => <ErrorView error={error} resetScreen={resetError} />;

const errorViewStyles = StyleSheet.create({
  container: {
    flex: 1,
    justifyContent: "center",
    gap: 16,
    padding: 20,
    backgroundColor: themeColors.white,
  },
  error: { textAlign: "center", fontSize: 26, color: themeColors.black },
});
