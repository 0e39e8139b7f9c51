import { AccessibilityInfo, type View } from "react-native";

let isOn = false;
const tell = (isNowOn: boolean) => {
  isOn = isNowOn;
};
AccessibilityInfo.isScreenReaderEnabled().then(tell);
AccessibilityInfo.addEventListener("screenReaderChanged", tell);

/** Whether a screen reader may be reading the view: then nothing in it should change by itself. */
export const isReadOut = (_view: View | null) => isOn;
