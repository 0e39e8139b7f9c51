/*
 * Shows a captcha picture with a refresh button and the field for its answer. It holds no state:
 * picture, text, error and the handlers all come from the captcha object, and submitting from the
 * keyboard is left to the parent.
 */
import { StyleSheet, View } from "react-native";
import { IconButton } from "../../components/IconButton";
import { ImageView } from "../../components/ImageView";
import { UIStrings } from "../../config/uiStrings";
import { themeColors } from "../../theme/palette";
import { LoginTextInput } from "./LoginTextInput";
import type { useCaptcha } from "./useCaptcha";

/**
 * Takes the whole result of the hook, so the parent calls useCaptcha and can use the same text
 * when it submits.
 */
type Props = { captcha: ReturnType<typeof useCaptcha>; onSubmit: () => void };

export const CaptchaField = ({ captcha, onSubmit }: Props) => (
  <View style={styles.block}>
    <View style={styles.row}>
      <View style={styles.picture}>
        <ImageView
          imageSource={captcha.image}
          resizeMode="stretch"
          label="Captcha"
          style={styles.picture}
        />
      </View>
      <IconButton icon="IC_REFRESH" label="Refresh the captcha" onPress={captcha.load} />
    </View>
    <LoginTextInput
      label="Enter the text as shown in the image above*"
      placeholder={UIStrings.ENTER_CAPTCHA_TEXT}
      inputMode="numeric"
      autoComplete="off"
      value={captcha.text}
      onChangeText={captcha.type}
      onSubmitEditing={onSubmit}
      error={captcha.error}
    />
  </View>
);

/**
 * The picture style is on the wrapper too, which keeps the space while no image is drawn.
 */
const styles = StyleSheet.create({
  block: { marginVertical: 5 },
  row: { flexDirection: "row", alignItems: "center", gap: 10 },
  picture: { width: 140, height: 56, borderRadius: 4, backgroundColor: themeColors.faintGray },
});
