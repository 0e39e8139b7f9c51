/*
 * Shows how many loyalty points the purchase earns, with a panel that lists them by brand. The
 * parent owns whether the panel is open, because a touch elsewhere closes it as well. A touch on
 * this section therefore works in two steps: remember notes the state at touch start, and toggle
 * uses that note when the press comes.
 */
import { useRef } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Icon } from "../../components/Icon";
import { Touch } from "../../components/Touch";
import { useCartState } from "../../store/accessors";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { clickInBag } from "./bagReports";
import { bagStyles } from "./styles";

type Props = { isLoyaltyOpen: boolean; setLoyaltyOpen: (isOpen: boolean) => void };

/** The points that the bag would earn, in all and, on demand, with each brand. */
export function CartProductLoyalty({ isLoyaltyOpen, setLoyaltyOpen }: Props) {
  const { totalCartLoyalty, brandCartLoyalty } = useCartState();
  // Any touch closes the panel, also the one that is to close it here.
  const wasOpen = useRef(false);
  // Has to stay below the hooks, which must run in the same order in each render.
  if (totalCartLoyalty <= 0) return null;
  // Serves both the icon and the open panel, so a press on the panel's text closes it and is
  // reported as the same click.
  const toggle = () => {
    clickInBag("loyalty tooltip click");
    // Say the panel is open and the icon is pressed: the touch start has closed it, so
    // isLoyaltyOpen is false and would alone open it again. wasOpen is true, and !false && !true
    // gives false. From a closed panel it is !false && !false, so it opens.
    setLoyaltyOpen(!isLoyaltyOpen && !wasOpen.current);
    // A press that comes without a touch start must not find an old note.
    wasOpen.current = false;
  };
  const remember = () => {
    wasOpen.current = isLoyaltyOpen;
  };
  return (
    <View style={styles.section} onTouchStart={remember}>
      <View style={[bagStyles.row, styles.notice]}>
        <Icon name="IC_STAR" size={20} color={themeColors.gold} />
        <Text style={styles.text}>
          {"You will earn "}
          <Text style={styles.bold}>{totalCartLoyalty}</Text>
          {" loyalty points across brands with this purchase. "}
        </Text>
        <Touch
          label="About these points"
          aria-expanded={isLoyaltyOpen}
          hitSlop={15}
          onPress={toggle}
        >
          <Icon name="IC_ABOUT_US" size={16} />
        </Touch>
      </View>
      {isLoyaltyOpen && (
        <Touch onPress={toggle} style={styles.panel}>
          <Text style={styles.detail}>
            Redeem these loyalty points on your next purchase after the return window for this order
            closes.
          </Text>
          {brandCartLoyalty.map(({ name, points }) => (
            <Text key={name} style={styles.detail}>
              {`•  ${name} : `}
              <Text style={styles.bold}>{points}</Text>
              {" points"}
            </Text>
          ))}
          <Text style={styles.detail}>
            {"For more details, refer to our "}
            <Text style={styles.bold}>{"T&C"}</Text>.
          </Text>
        </Touch>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 5, backgroundColor: themeColors.white },
  notice: { gap: 10, paddingVertical: 10, paddingHorizontal: 20 },
  text: {
    flex: 1,
    fontFamily: themeFonts.heebo,
    fontSize: 14,
    lineHeight: 20,
    color: themeColors.textBlack1,
  },
  bold: { fontFamily: themeFonts.heebo_bold },
  panel: {
    marginHorizontal: 20,
    marginBottom: 15,
    padding: 12,
    gap: 6,
    borderRadius: 5,
    backgroundColor: themeColors.blueshade1,
  },
  detail: {
    fontFamily: themeFonts.heebo,
    fontSize: 12,
    lineHeight: 17,
    color: themeColors.textBlack1,
  },
});
