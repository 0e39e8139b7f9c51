/*
 * Shows a titled box with a picture, a message that scrolls when it is long, and a row of buttons.
 * The open state is the owner's: `isOpen` goes down to `Dialog`, while the cross, a press beside
 * the box and Back come up through `onClose`. A button runs only its own callback, so one that
 * should end the alert has to change the owner's state there.
 */
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { ButtonHighlight } from "../buttons/ButtonHighlight";
import { Picture, type PictureSource } from "../media/Picture";
import { Dialog } from "./Dialog";

/**
 * The title is also the React key, so the buttons of one alert need different titles.
 */
type AlertButton = { title: string; callback?: () => void };

type Props = {
  title: string;
  message?: string;
  isOpen: boolean;
  /**
   * Left out, the cross, the backdrop and Back do nothing, and the alert stays until `isOpen`
   * turns false.
   */
  onClose?: () => void;
  /** They don't close the alert: its owner does. */
  buttons?: readonly AlertButton[];
  image?: PictureSource;
};

export const AlertView = ({
  title,
  message = "",
  isOpen,
  onClose = () => {},
  buttons = [{ title: "Ok" }],
  image,
}: Props) => (
  <Dialog visible={isOpen} onClose={onClose} title={title}>
    <ScrollView contentContainerStyle={styles.body}>
      <Picture source={image} fit="contain" style={styles.alertmg} />
      <Text style={styles.message}>{message}</Text>
    </ScrollView>
    <View style={styles.buttons}>
      {buttons.map((button) => (
        <ButtonHighlight
          key={button.title}
          label={button.title}
          onPress={button.callback}
          style={styles.button}
          textStyle={styles.label}
        />
      ))}
    </View>
  </Dialog>
);

const styles = StyleSheet.create({
  body: { paddingHorizontal: 20, gap: 10 },
  alertmg: { width: 100, height: 100, alignSelf: "center" },
  message: {
    fontFamily: themeFonts.heebo,
    fontSize: 14,
    lineHeight: 20,
    color: themeColors.textBlack3,
  },
  buttons: {
    flexDirection: "row",
    justifyContent: "flex-end",
    flexWrap: "wrap",
    gap: 8,
    paddingTop: 12,
    paddingHorizontal: 12,
  },
  button: { minHeight: 44, justifyContent: "center", paddingHorizontal: 12, borderRadius: 5 },
  label: { fontFamily: themeFonts.heebo_medium, fontSize: 14, color: themeColors.textBlack5 },
});
