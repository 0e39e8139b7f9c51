/*
 * Shows a captcha image with a refresh button and the input for its text. Image, text, mistake and
 * reloading all come from the useCaptcha object of the parent, so this part keeps no state.
 * Submitting from the keyboard goes to the parent as well.
 */
import { Text, View } from "react-native";
import { IconButton } from "../../../components/buttons/IconButton";
import { LoginTextInput } from "../../../components/inputs/LoginTextInput";
import { ImageView } from "../../../components/media/ImageView";
import { UIStrings } from "../../../config/uiStrings";
import type { useCaptcha } from "../state/useCaptcha";
import { loginModalStyles } from "../styles";

/**
 * Used twice: as the visible line, where an asterisk is added, and as the spoken name of the
 * input, which has no visible label of its own.
 */
const HINT = "Enter the text as shown in the image above";

/**
 * The type follows the hook, so the parent has to pass the whole object rather than single values.
 */
type Props = { captcha: ReturnType<typeof useCaptcha>; onSubmit: () => void };

export function CaptchaField({ captcha, onSubmit }: Props) {
  const styles = loginModalStyles("LOGIN");
  return (
    <View style={styles.captchaContainer}>
      <View style={styles.touchableContainer}>
        <View style={styles.captchaImage}>
          <ImageView
            imageSource={captcha.image}
            resizeMode="stretch"
            label="Captcha"
            style={styles.captchaImage}
          />
        </View>
        <IconButton
          icon="IC_REFRESH"
          label="Refresh the captcha"
          onPress={captcha.load}
          style={styles.refetchicon}
        />
      </View>
      <Text style={styles.captchaDownTextstyle}>{HINT}*</Text>
      <LoginTextInput
        aria-label={HINT}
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
}
