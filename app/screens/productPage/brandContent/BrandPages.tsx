import { View } from "react-native";
import { usePDPState } from "../../../store/accessors";
import { usePage } from "../page";
import { SocialMediaView } from "./SocialMediaView";

/** Where to meet the brand of a scanned garment. */
export function BrandPages() {
  const { measure } = usePage();
  const { selectedPdpApp } = usePDPState();
  return (
    <View onLayout={({ nativeEvent }) => measure("social", nativeEvent.layout)}>
      <SocialMediaView selectedApp={selectedPdpApp} />
    </View>
  );
}
