/*
 * Tells how many loyalty points the bag earns and opens a panel with the points for each brand.
 * The numbers come from the cart state, while the parent owns whether the panel is open. Closing
 * takes two steps that must run in order: the start of a touch records whether the panel was open,
 * and the press that follows uses that record to decide.
 */
import { useRef } from "react";
import { Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Room } from "../../../components/layout/Room";
import { Icon } from "../../../components/media/Icon";
import { useCartState } from "../../../store/accessors";
import { themeColors } from "../../../theme/palette";
import { row } from "../commonStyles";
import { clickInBag } from "../state/bagReports";
import { ProductLoyaltyStyles as styles } from "./styles";

/**
 * The open state lives in the parent, so that touches outside this component can close the panel
 * as well.
 */
export type LoyaltyProps = {
  showOverAllLoyalty: boolean;
  setShowOverAllLoyalty: (isShown: boolean) => void;
};

/** The points that the bag would earn, in all and, on demand, with each brand. */
export function CartProductLoyalty({ showOverAllLoyalty, setShowOverAllLoyalty }: LoyaltyProps) {
  const { totalCartLoyalty, brandCartLoyalty } = useCartState();
  // Any touch on the screen closes the panel. Without this, a press that is to close it would open it again.
  const wasOpen = useRef(false);
  // They are asked for when the bag has come. The notice would push the coupons away under the finger.
  const isComing = totalCartLoyalty === undefined;
  // The check for undefined keeps the row in place while the total is on its way. So undefined
  // gives the awaited row, 0 gives nothing and 120 gives the notice.
  if (!isComing && totalCartLoyalty <= 0) return null;
  const toggle = () => {
    clickInBag("loyalty tooltip click");
    // With the panel open, the touch sets wasOpen to true and the screen closes the panel, so the
    // press finds showOverAllLoyalty false: true && false keeps it shut. With the panel shut at
    // the touch, true && true opens it.
    setShowOverAllLoyalty(!showOverAllLoyalty && !wasOpen.current);
    // Used up by one press, so that a later press without a touch before it isn't judged by an old
    // record.
    wasOpen.current = false;
  };
  // Has to run at the start of the touch, as by the time of the press the panel may already be
  // closed. It sits on the outer view, which holds both the icon and the panel, so it covers the
  // presses on either.
  const remember = () => {
    wasOpen.current = showOverAllLoyalty;
  };
  return (
    <View style={styles.mainContainer} onTouchStart={remember}>
      <Room isAwaited={isComing} style={styles.subContainer}>
        <View style={[styles.cartLoyCont, row]}>
          <Icon name="IC_STAR" size={20} color={themeColors.gold} />
          <Text style={styles.LoyaltyTxt}>
            {"You will earn "}
            <Text style={styles.totalCartLoyalty}>{totalCartLoyalty}</Text>
            {" loyalty points across brands with this purchase."}
          </Text>
        </View>
        <Touch
          label="About these points"
          aria-expanded={showOverAllLoyalty}
          hitSlop={15}
          onPress={toggle}
        >
          <Icon name="IC_ABOUT_US" size={14} />
        </Touch>
      </Room>
      {showOverAllLoyalty && (
        <Touch onPress={toggle} style={styles.overAllLytCon}>
          <Text style={styles.commonTxt}>
            Redeem these loyalty points on your next purchase after the return window for this order
            closes.
          </Text>
          <View style={styles.brandPointCont}>
            {brandCartLoyalty.map(({ name, points }) => (
              <View key={name} style={styles.brandPointSingleCont}>
                <Text style={[styles.commonTxt, styles.bullet]}>•</Text>
                <Text style={styles.commonTxt}>
                  {`${name} : `}
                  <Text style={styles.pointsBold}>{points}</Text>
                  {" points"}
                </Text>
              </View>
            ))}
          </View>
          <Text style={styles.commonTxt}>
            {"For more details, refer to our "}
            <Text style={styles.tncBold}>{"T&C"}</Text>.
          </Text>
        </Touch>
      )}
    </View>
  );
}
