import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { ListButton } from "../app/components/buttons/ListButton";
import { Scene } from "../app/components/virtualTryOn/Scene";
import { showToast } from "../app/utils/device/toast";

/** What no card leads to: lingerie, the floating button, and a size that is sold out. It needs the local back end. */
export function TryOnSample() {
  const [isOpen, setOpen] = useState(false);
  if (!isOpen) return <ListButton buttonText="Try on lingerie" onPress={() => setOpen(true)} />;
  return (
    <View style={styles.screen}>
      <Scene
        styleid="811005"
        gender="0"
        category="1"
        available_sizes={["S", "L"]}
        enableShoppability
        cartCount={2}
        addToBag={({ selectedItem }) => showToast(`Size ${selectedItem} goes to the bag`)}
        addToWishList={() => showToast("It goes to the wishlist")}
        closePopup={() => setOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { height: 780 } });
