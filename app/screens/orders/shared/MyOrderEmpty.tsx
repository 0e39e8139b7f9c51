/*
 * Fills an empty page with a message and a way back to shopping. With no single store selected it
 * shows a round logo for each entry of `BrandSwitcherLogos`; with one selected it shows a button
 * that leads to that brand. Both go through `useGoShopping`, which passes the brand's key on to
 * `shopBrand`.
 */
import { useNavigation } from "@react-navigation/native";
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from "react-native";
import { BrandSwitcherLogos, logoTile } from "../../../components/brands/brandSwitcherLogos";
import { ListButton } from "../../../components/buttons/ListButton";
import { Touch } from "../../../components/buttons/Touch";
import { Gradient } from "../../../components/media/Gradient";
import { BrandConstants } from "../../../config/brandConstants";
import type { BrandKey } from "../../../config/brandKeys";
import { UIStrings } from "../../../config/uiStrings";
import { shopBrand } from "../../../navigation/shopBrand";
import { getBrandColors } from "../../../theme/brandTheme";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { getBrandNameByKey } from "../../../utils/brands";

/**
 * Brands have two names here: a key, used for logos and navigation, and a store id, used for
 * colours and for `selectedStoreId`. The mapping leads from key to id.
 */
const { ID_BRAND_MAPPING, BRAND_ID_ALL } = BrandConstants;

/**
 * A hook, so it is called while a component renders; the function that it returns is the one to
 * call on a press.
 */
function useGoShopping() {
  const navigation = useNavigation();
  return (brandKey?: BrandKey) => shopBrand(navigation, brandKey);
}

/** The brands, each leading to its home page. */
function EmptyBrandLogo() {
  const goShopping = useGoShopping();
  // One side serves all tiles, so they stay equal. Half of it as radius makes a circle, and the
  // logo is 20 smaller: a side of 80 gives a radius of 40 and a logo of 60, with 10 free all
  // round.
  const side = logoTile();
  return (
    <View style={styles.logoContainer}>
      {BrandSwitcherLogos.map(({ id, svg: Logo }) => {
        const { loyaltyCardBg, loyaltyCardBgAngle } = getBrandColors(ID_BRAND_MAPPING[id]);
        return (
          <Touch key={id} label={getBrandNameByKey(id)} onPress={() => goShopping(id)}>
            <Gradient
              colors={loyaltyCardBg}
              angle={loyaltyCardBgAngle}
              style={[styles.brandLogoView, { width: side, height: side, borderRadius: side / 2 }]}
            >
              <Logo width={side - 20} height={side - 20} fill={themeColors.white} />
            </Gradient>
          </Touch>
        );
      })}
    </View>
  );
}

/**
 * Leaving out `selectedStoreId` means `BRAND_ID_ALL`, which shows the logos instead of the button.
 */
type Props = { message?: string; textStyle?: StyleProp<TextStyle>; selectedStoreId?: number };

/** Leads from a page with nothing on it to the brands, or to the one that was chosen. */
export function MyOrderEmpty({ message = "", textStyle, selectedStoreId = BRAND_ID_ALL }: Props) {
  const goShopping = useGoShopping();
  // Goes from store id back to brand key by searching the logos. An id without a logo finds
  // nothing, and the button then calls `goShopping` without a key.
  const chosen = BrandSwitcherLogos.find(({ id }) => ID_BRAND_MAPPING[id] === selectedStoreId);
  return (
    <View style={styles.container}>
      <Text style={[styles.noOrderText, textStyle]}>{message}</Text>
      {selectedStoreId === BRAND_ID_ALL ? (
        <EmptyBrandLogo />
      ) : (
        <ListButton
          buttonText={UIStrings.CONTINUE_SHOPPING}
          containerStyle={styles.noOrderButton}
          onPress={() => goShopping(chosen?.id)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { gap: 24, paddingHorizontal: 20, paddingVertical: 30 },
  noOrderText: {
    fontFamily: themeFonts.heebo,
    fontSize: 16,
    lineHeight: 26,
    textAlign: "center",
    color: themeColors.textGray2,
  },
  noOrderButton: { alignSelf: "flex-start", paddingHorizontal: 20 },
  logoContainer: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 14 },
  brandLogoView: { alignItems: "center", justifyContent: "center", overflow: "hidden" },
});
