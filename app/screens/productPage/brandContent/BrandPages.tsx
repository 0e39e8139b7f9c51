import { View } from "react-native";
import { usePDPState } from "../../../store/accessors";
import { Block } from "../Block";
import { usePage } from "../page";
import { SocialMediaView } from "./SocialMediaView";

/** Where to meet the brand of a scanned garment. */
export function BrandPages() {
  const { measure } = usePage();
  const { selectedPdpApp } = usePDPState();
  return (
    <View onLayout={({ nativeEvent }) => measure("viewSocialMediaPosition", nativeEvent.layout)}>
      <Block>
        <SocialMediaView selectedApp={selectedPdpApp} />
      </Block>
    </View>
  );
}
