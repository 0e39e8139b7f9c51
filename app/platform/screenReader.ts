import { AccessibilityInfo, type View } from "react-native";

let isOn = false;
const tell = (isNowOn: boolean) => {
  isOn = isNowOn;
};
AccessibilityInfo.isScreenReaderEnabled().then(tell);
AccessibilityInfo.addEventListener("screenReaderChanged", tell);

/** What changes by itself would change under the reader. */
export const isReadOut = (_view: View | null) => isOn;
