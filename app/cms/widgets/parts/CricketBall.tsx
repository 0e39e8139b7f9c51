import { Picture } from "../../../components/media/Picture";
import { showCricketItems } from "../../../config/campaigns";
import { getCDNImage } from "../../../utils/catalogue/images";

/** Frames Norquay's headings on both sides while there is cricket. */
export const CricketBall = ({ size = 20, picture = "/NQ_Cricket/ball.png" }) =>
  showCricketItems && (
    <Picture source={getCDNImage(picture)} fit="contain" style={{ width: size, height: size }} />
  );
