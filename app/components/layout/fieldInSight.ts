import { Keyboard, type ScrollView, TextInput } from "react-native";
import { PLATFORM } from "../../platform/device";

/** Between the field and the keyboard. */
const GAP = 16;

/** React Native 0.86 scrolls to the field in use on Android only. An iPhone's keyboard would cover it. */
export function keepFieldInSight() {
  if (PLATFORM !== "ios") return;
  const subscription = Keyboard.addListener("keyboardDidShow", () => {
    const field = TextInput.State.currentlyFocusedInput();
    let page = field?.parentElement;
    while (page && !("scrollTo" in page)) page = page.parentElement;
    if (!page) return;
    const view = page.getBoundingClientRect();
    const { top, bottom } = field.getBoundingClientRect();
    // A field for a long text may be higher than what is left of the page.
    const hidden = Math.min(bottom + GAP - view.bottom, top - view.top);
    if (hidden > 0) (page as unknown as ScrollView).scrollTo({ y: page.scrollTop + hidden });
  });
  return () => subscription.remove();
}
