import { Picture } from "../../components/Picture";
import { getCDNImage } from "../../utils/images";
import { showCricketItems } from "../../utils/screens";

/** Frames Norquay's headings on both sides while there is cricket. */
export const CricketBall = () =>
  showCricketItems && (
    <Picture
      source={getCDNImage("/NQ_Cricket/ball.png")}
      fit="contain"
      style={{ width: 20, height: 20 }}
    />
  );
