import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { useBrandTheme } from "../../theme/brandTheme";
import { themeColors } from "../../theme/palette";
import { getExpressDeliveryPilotText } from "../../utils/deliveryText";
import type { DeliveryMode } from "../../utils/product";
import { Icon } from "../Icon";

type Props = {
  storeDetail?: DeliveryMode;
  /** Whose look the badge takes; that of the selected brand when left out. */
  shopId?: number;
  isShort?: boolean;
  /** Of the box around the drawing. */
  iconSize?: number;
  txtStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Tells that something comes sooner than usual. Nothing shows for the usual way. */
export function ExpressDeliveryPilot({
  storeDetail = {},
  shopId,
  isShort,
  iconSize = 55,
  txtStyle,
  containerStyle,
}: Props) {
  const { colors, fonts } = useBrandTheme(shopId);
  const text = getExpressDeliveryPilotText(storeDetail, isShort);
  const { timeLineMsg } = storeDetail;
  if (!text && !timeLineMsg) return null;
  return (
    <View style={[styles.edpIconView, containerStyle]}>
      <View style={[styles.icon, { width: iconSize, height: iconSize }]}>
        <Icon name="IC_EXPRESS" size={iconSize / 2} color={themeColors.darkGreen_2} />
      </View>
      <View style={styles.edpTimeLineView}>
        <Text style={[styles.edpIconTxt, { fontFamily: fonts.font1 }, txtStyle]}>{text}</Text>
        {!!timeLineMsg && (
          <Text
            style={[
              styles.edpTimeLineMsg,
              { fontFamily: fonts.font1, color: colors.localStoreName },
            ]}
          >
            {timeLineMsg}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  edpIconView: { flexDirection: "row", alignItems: "center", marginStart: -8 },
  icon: { alignItems: "center", justifyContent: "center" },
  edpTimeLineView: { flexShrink: 1 },
  edpIconTxt: { fontSize: 12, color: themeColors.darkGreen_2, textTransform: "capitalize" },
  edpTimeLineMsg: { fontSize: 12 },
});
