/*
 * Draws what the coupon sheet holds: a field for a code with the last outcome under it, and a
 * scrolling list of the best, available and partial coupons. The code and the outcome belong to
 * the owner; typed text is checked here, goes up through onType and comes back as the field's
 * value. The chosen brand is the one piece of state kept here, and it narrows the lists that are
 * worked out from the store on each render.
 */
import { useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { Picture } from "../../../components/media/Picture";
import { SpokenText } from "../../../components/texts/Spoken";
import { CdnPaths } from "../../../config/cdnPaths";
import { UIStrings } from "../../../config/uiStrings";
import { useCartState } from "../../../store/accessors";
import { brandThemes } from "../../../theme/brands";
import { themeColors } from "../../../theme/palette";
import { shopOf } from "../../../utils/catalogue/product";
import { StoreList } from "../../account/state/brandLists";
import { Button, ErrorLine, Field } from "../../payment/parts";
import { rowsIn } from "../../payment/state/purchase";
import { paymentStyles as look } from "../../payment/styles";
import { type CouponHandlers, CouponList } from "./CouponRow";
import { type CouponOutcome, couponLists } from "./couponActions";

/**
 * Up to 20 letters, digits, underscores or hyphens. Empty text passes as well, otherwise the field
 * could not be cleared.
 */
const couponRegex = /^[\w-]{0,20}$/;

/**
 * A shop of 0 stands for no particular brand.
 */
type FilterProps = { shops: readonly number[]; chosen: number; onChoose: (shop: number) => void };

function BrandFilter({ shops, chosen, onChoose }: FilterProps) {
  // Brands without a row in the cart get no tile, and the tile with id 0 needs at least two
  // different shops. Shops [1, 1, 4] give the tiles 0, 1 and 4, while [1, 1] gives just 1.
  const tiles = StoreList.filter(({ id }) => (id ? shops.includes(id) : new Set(shops).size > 1));
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={look.row}
    >
      {tiles.map(({ id, name, brandKey }) => {
        // The "in" check guards the lookup at run time; the cast to "bn" merely satisfies the
        // compiler. Without a logo the tile falls back to text.
        const logoUrl =
          brandKey && brandKey in brandThemes && brandThemes[brandKey as "bn"].logoUrl;
        return (
          <Touch
            key={id}
            role="radio"
            label={name}
            aria-checked={id === chosen}
            onPress={() => onChoose(id)}
            style={styles.brand}
          >
            <View style={[styles.tile, id === chosen && styles.chosen]}>
              {logoUrl ? (
                <Picture
                  source={`${CdnPaths.cdn}${CdnPaths.iconSubPath}${logoUrl}`}
                  fit="contain"
                  style={styles.logo}
                />
              ) : (
                <Text style={look.title}>{brandKey ?? UIStrings.All}</Text>
              )}
            </View>
            <Text style={look.note}>{name}</Text>
          </Touch>
        );
      })}
    </ScrollView>
  );
}

type Props = CouponHandlers & {
  /**
   * A new object for each result, which is what the scroll effect below reacts to.
   */
  outcome: CouponOutcome;
  code: string;
  onType: (code: string) => void;
  /**
   * Takes no code, since the owner already has the one last passed to onType.
   */
  onEnterPress: () => void;
};

/** A field for a code, and every coupon that the cart has or could have. */
export function CouponChoice({ outcome, code, onType, onEnterPress, ...handlers }: Props) {
  const { couponData } = useCartState();
  // Starts at 0, so no brand is singled out until a tile is pressed.
  const [shop, setShop] = useState(0);
  const { best, available, partial } = couponLists(couponData.eligiblePromotions, shop);

  const list = useRef<ScrollView>(null);
  // Any message brings the list back to its top. The empty outcome that the owner sets on typing
  // has no message and leaves the position alone.
  useEffect(() => {
    if (Object.values(outcome).some(Boolean)) list.current?.scrollTo({ y: 0, animated: false });
  }, [outcome]);

  // Text that doesn't fit is refused whole, not shortened, by sending the present code back: with
  // "SAVE10" in the field, "SAVE10%" gives "SAVE10" again. Spaces at the ends are trimmed first,
  // so " save10 " gives "SAVE10".
  const type = (text: string) =>
    onType(couponRegex.test(text.trim()) ? text.trim().toUpperCase() : code);

  // The field and its messages stand outside the scroll view and stay in sight while the list
  // moves. Taps are "handled" there so that a coupon's button works at the first press with the
  // keyboard open.
  return (
    <>
      <View style={[look.block, styles.top]}>
        <View style={look.row}>
          <Icon name="IC_COUPON" size={22} />
          <Field
            placeholder={UIStrings.ENTER_CODE_PROMOTIONS}
            autoCapitalize="characters"
            value={code}
            onChangeText={type}
            onSubmitEditing={onEnterPress}
            style={look.grow}
          />
          <Button label={UIStrings.APPLY} onPress={onEnterPress} />
        </View>
        <ErrorLine text={outcome.error} />
        {!!outcome.note && <Text style={look.link}>{outcome.note}</Text>}
        {!!outcome.notice && <SpokenText style={look.good}>{outcome.notice}</SpokenText>}
      </View>
      <ScrollView ref={list} keyboardShouldPersistTaps="handled" contentContainerStyle={look.block}>
        {best.length > 0 && <Text style={look.caption}>{UIStrings.BEST_COUPONS}</Text>}
        <CouponList coupons={best} {...handlers} />
        <BrandFilter shops={rowsIn(handlers.cart).map(shopOf)} chosen={shop} onChoose={setShop} />
        <CouponList coupons={available} {...handlers} />
        <CouponList coupons={partial} isAvailable={false} {...handlers} />
        {best.length + available.length + partial.length === 0 && (
          <View style={styles.none}>
            <Icon name="IC_COUPON" size={48} color={themeColors.textGray2} />
            <Text style={look.body}>{UIStrings.NO_COUPON_AVAILABLE}</Text>
          </View>
        )}
      </ScrollView>
    </>
  );
}

/**
 * The tile's width and height include its border, so the thicker border of a chosen tile doesn't
 * shift its neighbours.
 */
const styles = StyleSheet.create({
  top: { gap: 8, paddingTop: 0, paddingBottom: 4 },
  brand: { alignItems: "center", gap: 4 },
  tile: {
    width: 84,
    height: 48,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: themeColors.lightGray2,
    borderRadius: 8,
  },
  chosen: { borderWidth: 2, borderColor: themeColors.black },
  logo: { width: 68, height: 32 },
  none: { alignItems: "center", gap: 12, paddingVertical: 40 },
});
