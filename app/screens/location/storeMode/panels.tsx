/*
 * Draws the panels a shopper meets after picking a store. Two of them warn that bag rows will move
 * to standard delivery: they hand their own words to MoveNotice, which adds the pictures of the
 * rows and the pair of buttons. The third greets the shopper in the new store and has a single
 * button. None of them touches the bag itself; a press goes to the callbacks from the parent,
 * which also sets isBusy while its work runs.
 */
import { type ReactNode, useEffect, useState } from "react";
import { ScrollView, Text, View } from "react-native";
import * as v from "valibot";
import { adobeLoadCommon } from "../../../analytics/pages/loads";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import { maybe, recordOf, text } from "../../../api/reading";
import { BrandButton } from "../../../components/buttons/BrandButton";
import { Icon } from "../../../components/media/Icon";
import { Picture } from "../../../components/media/Picture";
import { ExpressDeliveryPilot } from "../../../components/product/ExpressDeliveryPilot";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, useCoreUserState } from "../../../store/accessors";
import { useBrandTheme } from "../../../theme/brandTheme";
import { getProductImagePath } from "../../../utils/catalogue/images";
import type { CartItem } from "../../bag/state/cartRecords";
import { getDeliveryPincodeApi } from "../state/deliveryAddressCalls";
import type { BrandStoreSelection } from "../state/hyperlocalSlice";
import { type StoreDetail, storeKey } from "../state/stores";
import { usePanelStyles } from "./styles";

// The chooser's panels that follow the list of stores.

type MoveProps = {
  /**
   * Selects the brand theme for the styles, the buttons and the wording, so it has to be the shop
   * whose store is being chosen.
   */
  shopId: number;
  /** The rows that would come by standard delivery. */
  cartData: readonly CartItem[];
  /**
   * Disables Cancel as well as the confirm button, so a running move can be neither repeated nor
   * dismissed from here.
   */
  isBusy: boolean;
  onClose: () => void;
  onConfirm: () => void;
};

/**
 * The children come first, then the pictures, then the buttons. A picture's key is the row's cart
 * id, or its product attribute id when the cart id is null or undefined, so rows without a cart id
 * must differ in that attribute.
 */
function MoveNotice(props: MoveProps & { confirm: string; children: ReactNode }) {
  const { shopId, cartData, isBusy, onClose, onConfirm, confirm, children } = props;
  const styles = usePanelStyles(shopId);
  return (
    <ScrollView contentContainerStyle={styles.paragraphs}>
      {children}
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        {cartData.map((row) => (
          <Picture
            key={row.id_cart_product ?? row.id_product_attribute}
            label={row.name}
            source={getProductImagePath(row.id_product, row.id_image, row.image_extension)}
            style={styles.storeItemView}
          />
        ))}
      </ScrollView>
      <View style={styles.buttons}>
        <BrandButton
          shopId={shopId}
          mode="outlined"
          label={UIStrings.CANCEL}
          disabled={isBusy}
          onPress={onClose}
          style={styles.half}
        />
        <BrandButton
          shopId={shopId}
          label={confirm}
          disabled={isBusy}
          onPress={onConfirm}
          style={styles.half}
        />
      </View>
    </ScrollView>
  );
}

/**
 * The props are spread before confirm, so the label set here stands. The app "klv" gets the plain
 * confirm label and other apps the one about updating the address. The second sentence is nested
 * inside the first Text so that both flow as one paragraph in two styles; the space at the end of
 * the template keeps them apart.
 */
export function AddreessChangeStore(props: MoveProps) {
  const styles = usePanelStyles(props.shopId);
  const { selectedApp } = useBrandTheme(props.shopId);
  return (
    <MoveNotice
      {...props}
      confirm={selectedApp === "klv" ? UIStrings.CONFIRM : UIStrings.UPDATE_ADDRESS}
    >
      <Text style={styles.storeDescription}>{UIStrings.LIKE_YOU_TO_CHANGE_DELIVERY_ADDRESS}</Text>
      <Text style={styles.storeTemplate}>
        {`${UIStrings.ALL_ITEMS_IN_BAG_MOVE_TO_GLOBAL_CART} `}
        <Text style={styles.storeDescription}>{UIStrings.ONCE_DELIVERY_ADDRESS_UPDATED}</Text>
      </Text>
    </MoveNotice>
  );
}

/**
 * Describes just the one path that is needed out of the answer, down to the timeline text.
 */
const deliveryReader = maybe(
  recordOf({ postcode: recordOf({ timelines: recordOf({ timeline: text }) }) }),
);

/** The day of a standard delivery, as far as the back end tells it. */
function useArrival(pincode?: number | string) {
  const dispatch = useAppDispatch();
  const { customerId } = useCoreUserState();
  // Stays empty until an answer brings a timeline, and the panel then leaves out the part about
  // arrival.
  const [arrival, setArrival] = useState("");
  useEffect(() => {
    // A missing or zero customer id is sent as an empty string. The const assertion keeps the
    // literal type instead of widening it to string.
    const query = { pincode, storeId: "", storeCode: "", customerId: customerId || ("" as const) };
    dispatch(getDeliveryPincodeApi(query)).then((answer) => {
      // The replacement drops everything up to the first word that starts with a small "by", and
      // the spaces after it: "Delivery by Fri, 9 May" becomes "Fri, 9 May". A text without such a
      // word is kept whole.
      const timeline = v.parse(deliveryReader, answer?.results)?.postcode?.timelines?.timeline;
      if (timeline) setArrival(timeline.replace(/^.*?\bby\s*/, ""));
    });
  }, [dispatch, pincode, customerId]);
  return arrival;
}

/**
 * Here data is the store just picked, while current is what the brand had until now.
 */
type ChangeProps = MoveProps & { data: StoreDetail; current?: BrandStoreSelection };

export function ChangeStore({ data, current, ...props }: ChangeProps) {
  const styles = usePanelStyles(props.shopId);
  const { selectedBrandConfig } = useBrandTheme(props.shopId);
  // The postcode of the present choice comes first. Because of ||, an empty or zero postcode also
  // gives way to the pincode of the new store.
  const arrival = useArrival(current?.postcode || data.pincode);
  // Accepts a missing store: the column is then blank but keeps its share of the width, so the
  // arrow stays in the middle.
  const column = (store?: Partial<StoreDetail>) => (
    <View style={styles.flexContainer}>
      <Text style={styles.localStoreName}>{store?.store_name}</Text>
      <Text style={styles.storeTemplate}>{store?.address}</Text>
    </View>
  );
  return (
    <MoveNotice {...props} confirm={UIStrings.CONFIRM}>
      <Text style={styles.storeTemplate}>
        {UIStrings.ABOUT_CHANGE_STORE_TO.replace(
          "{brandName}",
          selectedBrandConfig?.brandTitle ?? "",
        )}
      </Text>
      <View style={styles.storePair}>
        {column(current?.store)}
        <Icon name="IC_FORWARD" size={20} style={styles.arrow} />
        {column(data)}
      </View>
      <Text style={styles.storeTemplate}>
        The following item(s) will move to Standard Delivery
        {arrival && ` and will arrive by ${arrival}`}
      </Text>
    </MoveNotice>
  );
}

type StoreProps = { shopId: number; data: StoreDetail; isBusy: boolean; onConfirm: () => void };

/** The last panel: it welcomes the shopper to the chosen store. */
export function ShoppingStore({ shopId, data, isBusy, onConfirm }: StoreProps) {
  const styles = usePanelStyles(shopId);
  const { colors } = useBrandTheme(shopId);
  // The effect below depends on this key and not on the data object, so a fresh object that yields
  // an equal key does not report the page load again.
  const storeDetails = storeKey(data);
  useEffect(() => {
    const context = { parentPage: ADOBE_PAGE_NAME.HOME_PAGE, storeDetails };
    adobeLoadCommon(ADOBE_PAGE_NAME.SHOP_DETAILS, ADOBE_PAGE_CHANNEL.HOME, context);
  }, [storeDetails]);
  return (
    <ScrollView contentContainerStyle={styles.paragraphs}>
      <Picture source={data.store_image} style={styles.storeImage} />
      <Text style={styles.storeTemplate}>{UIStrings.WELCOME_TO}</Text>
      <View style={styles.storeName}>
        <Text style={styles.headStoreName}>{data.store_name?.toUpperCase() ?? UIStrings.NA}</Text>
        <Icon name="IC_STORE" size={32} color={colors.pdpStylingTips} />
      </View>
      <ExpressDeliveryPilot storeDetail={data} shopId={shopId} isHyperLocal />
      <Text style={styles.storeTemplate}>{UIStrings.SWITCH_STORE}</Text>
      <BrandButton
        shopId={shopId}
        label={UIStrings.ENTER_STORE}
        disabled={isBusy}
        onPress={onConfirm}
        style={styles.button}
      />
    </ScrollView>
  );
}
