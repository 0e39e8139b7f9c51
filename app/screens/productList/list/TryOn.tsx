/*
 * Covers the list with a try-on scene for one product. The scene's code is loaded late: until it
 * is there, a spinner shows and Back closes the layer. The scene then gets the shopper's ids, the
 * product's details and callbacks, of which those for bag and wish list all open the product's
 * page.
 */
import { useEffect, useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { type LatePart, useLatePart } from "../../../components/loading/latePart";
import type { SceneProps } from "../../../components/virtualTryOn/sceneProps";
import type { Gender } from "../../../components/virtualTryOn/state/flows";
import { UIStrings } from "../../../config/uiStrings";
import { openMonogramPDPScreen } from "../../../navigation/openers";
import { navigationRef } from "../../../navigation/service";
import { useBackButton } from "../../../navigation/useBackButton";
import { getState } from "../../../store/holder";
import { themeColors } from "../../../theme/palette";
import { type ProductRecord, shopOf } from "../../../utils/catalogue/product";
import { showToast } from "../../../utils/device/toast";
import { logDebug } from "../../../utils/logging/log";

/**
 * Stands outside the component so that each draw passes the same object to useLatePart.
 */
const scene: LatePart = {
  load: () => import("../../../components/virtualTryOn/Scene"),
  name: "Scene",
};

/**
 * Looked up in capitals, so "Men" gives "1"; a missing or unlisted gender is sent as "2".
 */
const GENDERS: Record<string, Gender> = { WOMEN: "0", MEN: "1", GIRLS: "3" };

/** What an outside service may know of the shopper. The device's token is a secret; its first part is not. */
function shopperIds() {
  const { CoreReducers, CoreUserReducer } = getState();
  // One number for all fallbacks: without a customer id, a device id and a token with a dot, the
  // three ids are equal. The pattern below takes what precedes the first dot, "abc" from
  // "abc.def".
  const random = String(Math.floor(Math.random() * 1e12));
  const deviceid = CoreReducers.deviceId || random;
  return {
    uuid: String(CoreUserReducer.customerId || deviceid),
    sessionid: /^([^.]+)\./.exec(CoreReducers.deviceData.deviceToken)?.[1] ?? random,
    deviceid,
  };
}

/** The try-on over a list. Whatever it hands on leads to the product's monogram page. */
export function TryOn({ product, onClose }: { product: ProductRecord; onClose: () => void }) {
  const { Part: Scene, isMissing } = useLatePart(scene);
  // Passed as an initializer, not called, so the ids of the first draw are kept; otherwise a
  // random one would change with each redraw.
  const [ids] = useState(shopperIds);
  // Once the scene has loaded, it handles Back itself.
  useBackButton(!Scene, onClose);
  // The toast and the closing are side effects, so they wait for the draw to end. The layer can't
  // stay open without a scene, as its spinner would never stop.
  useEffect(() => {
    if (!isMissing) return;
    showToast(UIStrings.PLEASE_TRY_AGAIN_LATER);
    onClose();
  }, [isMissing, onClose]);

  const { ProductID = 0, Gender = "", Sizes = [] } = product;
  const openProduct = () => openMonogramPDPScreen(navigationRef, ProductID, shopOf(product));
  // Sizes without a Name drop out, since flatMap flattens the empty array to nothing: [{ Name: "S"
  // }, {}] gives ["S"].
  const props: SceneProps = {
    ...ids,
    styleid: String(ProductID),
    gender: GENDERS[Gender.toUpperCase()] ?? "2",
    category: 0,
    available_sizes: Sizes.flatMap(({ Name }) => Name ?? []),
    addToBagDisabled: true,
    addToBag: openProduct,
    addToWishList: openProduct,
    goToBag: openProduct,
    closePopup: onClose,
    logEvent: (_, event) => logDebug("virtualTryOn", event),
  };
  return (
    <View style={[StyleSheet.absoluteFill, styles.layer]}>
      {Scene ? <Scene {...props} /> : <ActivityIndicator color={themeColors.black} />}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { justifyContent: "center", backgroundColor: themeColors.white },
});
