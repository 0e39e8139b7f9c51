import { usePDPState } from "../../../store/accessors";
import { Block } from "../Block";
import { Landmark } from "../Landmark";
import { SocialMediaView } from "./SocialMediaView";

/** Where to meet the brand of a scanned garment. */
export function BrandPages() {
  const { selectedPdpApp } = usePDPState();
  return (
    <Landmark position="viewSocialMediaPosition">
      <Block>
        <SocialMediaView selectedApp={selectedPdpApp} />
      </Block>
    </Landmark>
  );
}
