/*
 * Shows the finished monogram picture, as a section of a page and as a screen of its own. The
 * picture and the magnifier button share one handler, which opens the same gallery as the product
 * pictures. The screen copes with missing parameters: without a product record it draws just the
 * title bar.
 */
import { View } from "react-native";
import { IconButton } from "../../../components/buttons/IconButton";
import { Touch } from "../../../components/buttons/Touch";
import { Picture } from "../../../components/media/Picture";
import { HomeTitle } from "../../../components/toolbar/HomeTitle";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef, type ScreenProps } from "../../../navigation/service";
import { themeColors } from "../../../theme/palette";
import type { ProductRecord } from "../../../utils/catalogue/product";
import { styles } from "../pdp/styles";

/**
 * The record is required here but optional in the route's parameters. That is why the screen
 * passes `pdpData` again after the spread: its check narrows that one property, not the spread
 * object.
 */
type Props = { pdpData: ProductRecord; previewImageOutputData?: string };

/** The garment with the design on it. */
export function PreviewImage({ pdpData, previewImageOutputData: previewImage }: Props) {
  // Sends the one preview picture instead of the `media` list and `index` that the product page
  // sends to this route.
  const enlarge = () =>
    NavigationService.navigate(navigationRef, ROUTE_NAMES.MONOGRAM_PDP_MEDIA_GALLERY, {
      productId: pdpData.ProductID,
      previewImage,
    });
  // The magnifier comes after the picture, so it is drawn on top and takes the presses in its
  // corner.
  return (
    <View>
      <Touch onPress={enlarge}>
        <Picture
          source={previewImage}
          fit="contain"
          priority="high"
          label="Your monogram"
          style={styles.picture}
        />
      </Touch>
      <IconButton
        icon="IC_SEARCH"
        label="Enlarge the preview"
        size={20}
        color={themeColors.white}
        onPress={enlarge}
        style={styles.enlarge}
      />
    </View>
  );
}

/** The picture alone. No link leads here. */
export const PreviewImageScreen = ({
  route: { params },
}: ScreenProps<typeof ROUTE_NAMES.PREVIEW_IMAGE_SCREEN>) => (
  <View style={styles.screen}>
    <HomeTitle shopId={params?.pdpData?.ShopID} />
    {params?.pdpData && <PreviewImage {...params} pdpData={params.pdpData} />}
  </View>
);
