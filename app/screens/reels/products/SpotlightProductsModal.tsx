/*
 * Lists products in two columns inside a bottom sheet, under a header with the reel's name and a
 * close button. The parent owns the visibility: the sheet, the close button and the items get the
 * same onClose, and nothing here hides the sheet by itself.
 */
import { FlatList, StyleSheet, Text, View } from "react-native";
import { face } from "../../../cms/widgets/kinds/blockSheet";
import { IconButton } from "../../../components/buttons/IconButton";
import { BottomSheet } from "../../../components/overlays/Sheet";
import { ProductItemVertical } from "../../../components/product/ProductItemVertical";
import { useBrandState } from "../../../store/accessors";
import { themeFonts as f } from "../../../theme/fonts";
import { themeColors as c } from "../../../theme/palette";
import type { ProductHit } from "../../../utils/catalogue/product";

type Props = { visible: boolean; onClose: () => void; data: readonly ProductHit[]; name: string };

/** The products of a reel that have no card on it. */
export function SpotlightProductsModal({ visible, onClose, data, name }: Props) {
  const { selectedStoreId } = useBrandState();
  // The close button is positioned absolutely, so it doesn't push the two centred lines aside.
  const header = (
    <View style={styles.header}>
      <Text role="heading" style={styles.title}>
        {name}
      </Text>
      <Text style={styles.subTitle}>Items In Spotlight</Text>
      <IconButton icon="IC_CROSS" label="Close" onPress={onClose} style={styles.close} />
    </View>
  );
  // The index given to an item counts within this list: the first product here has 0, although
  // five cards precede it on the reel. Seven products make four rows, the last with one item.
  return (
    <BottomSheet visible={visible} onClose={onClose} header={header} style={styles.sheet}>
      <FlatList
        data={data}
        numColumns={2}
        keyExtractor={({ _source }) => String(_source?.ProductID)}
        initialNumToRender={2}
        renderItem={({ item, index }) => (
          <ProductItemVertical
            data={item}
            index={index}
            brandShopId={selectedStoreId}
            closeBnVideoModal={onClose}
          />
        )}
      />
    </BottomSheet>
  );
}

/**
 * The sheet has a height of its own, so a long list scrolls within it and doesn't stretch it.
 */
const styles = StyleSheet.create({
  sheet: { height: "70%" },
  header: { height: 52, marginTop: 10, alignItems: "center", justifyContent: "center", gap: 3 },
  title: face(f.interBold, 16, 21, c.bn_night_blue),
  subTitle: face(f.interRegular, 12, 16, c.bn_night_blue),
  close: { position: "absolute", end: 6 },
});
