/*
 * Turns the stored express address into a short row of text with one link, and opens the location
 * sheet when that link is pressed. The route in `from` picks the layout, the wording and the page
 * that a press is reported under. Whether the sheet shows is local state, which the sheet sets
 * back when it closes. The address comes from the store, so a newly saved one shows here without
 * being handed back.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import { buttonClick } from "../../../analytics/pages/clicks";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import { Touch } from "../../../components/buttons/Touch";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { useCoreUserState } from "../../../store/accessors";
import type { BrandFonts } from "../../../theme/brands";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { ExpressChangeLocation } from "./ExpressChangeLocation";

const { ADD_DELIVERY_LOCATION, CHANGE, CHANGE_DELIVERY_LOCATION, DELIVERING_TO } = UIStrings;

/** Tells to where express delivery is reckoned, in the drawer and above a product list. */
export function ExpressDelivery({ from }: { from?: string }) {
  const styles = expressDeliveryStyles(useAppTheme().fonts);
  const { city, postcode } = useCoreUserState().expressDeliveryAddress;
  const [visible, setVisible] = useState(false);
  const isList = from === ROUTE_NAMES.PLP;
  // Both parts are needed: a city without a postcode counts as no place, and the row then offers
  // to add one. "Pune" and 411001 give "Pune, 411001 ", whose last space parts it from the link
  // that may follow.
  const place = city && postcode ? `${city}, ${postcode} ` : "";

  // `name` is what gets reported. It differs from the text where the address itself is the link,
  // so that the report carries a fixed label and not the address. Any route but the product list,
  // or none, is reported as the home page.
  const link = (text: string, name = text) => (
    <Touch
      hitSlop={10}
      onPress={() => {
        setVisible(true);
        if (isList) buttonClick(name, ADOBE_PAGE_NAME.PLP, ADOBE_PAGE_CHANNEL.PRODUCT_LISTING);
        else buttonClick(name, ADOBE_PAGE_NAME.HOME_PAGE, ADOBE_PAGE_CHANNEL.HOME);
      }}
    >
      <Text style={[text === CHANGE ? styles.expressText : styles.expressTextBold, styles.link]}>
        {text}
      </Text>
    </Touch>
  );
  // With a place, a list makes the address the link, while elsewhere the address is plain text and
  // CHANGE is the link. Without one, a list drops the label before the link.
  return (
    <View style={isList ? styles.expressContainerPlp : styles.expressContainer}>
      {(!isList || !!place) && (
        <Text style={[styles.expressText, !isList && styles.uppercase]}>{`${DELIVERING_TO} `}</Text>
      )}
      {!isList && !!place && <Text style={styles.expressTextBold}>{place}</Text>}
      {!place && link(ADD_DELIVERY_LOCATION)}
      {!!place && (isList ? link(place, CHANGE_DELIVERY_LOCATION) : link(CHANGE))}
      {isList && !city && !postcode && (
        <Text style={[styles.expressText, styles.description]}>
          {UIStrings.ADD_DELIVERY_LOCATION_DESC}
        </Text>
      )}
      <ExpressChangeLocation visible={visible} setVisible={setVisible} from={from} />
    </View>
  );
}

const expressDeliveryStyles = sheet((fonts: BrandFonts) => {
  const row = { flexDirection: "row", flexWrap: "wrap", alignItems: "center" } as const;
  const text = { fontSize: 13, lineHeight: 20, color: themeColors.textBlack };
  return {
    expressContainer: { ...row, margin: 20 },
    expressContainerPlp: { ...row, flex: 1, marginEnd: 10 },
    expressText: { ...text, fontFamily: fonts.regular },
    expressTextBold: { ...text, fontFamily: fonts.medium },
    link: { textDecorationLine: "underline" },
    uppercase: { textTransform: "uppercase" },
    description: { width: "100%", fontSize: 11, lineHeight: 15 },
  };
});
