/*
 * Splits a review's comma-separated path into photos and draws them as a row that scrolls
 * sideways, where a press opens the gallery at the pressed photo.
 */
import { ScrollView } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Picture } from "../../../components/media/Picture";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { myReviewMediaStyles as styles } from "./styles";

/** The photos of a review, small. A press shows them as large as the screen. */
export function MyReviewMedia({ data: { path } }: { data: { path?: string } }) {
  // Empty pieces are dropped: "a.jpg,,b.jpg" gives two photos, and a missing or empty path gives
  // none, so that no row is drawn.
  const photos = path?.split(",").filter(Boolean) ?? [];
  if (photos.length === 0) return null;
  // The index counts within the filtered photos, so the gallery has to get this same list and not
  // the raw path.
  const open = (index: number) =>
    NavigationService.navigate(navigationRef, ROUTE_NAMES.PDP_MEDIA_GALLERY, {
      reviewImages: photos.map((url) => ({ url })),
      index,
    });
  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.mediaFlatList}
    >
      {photos.map((url, at) => (
        <Touch
          key={url}
          label={`Enlarge photo ${at + 1} of ${photos.length}`}
          onPress={() => open(at)}
          style={styles.mediaTouchable}
        >
          <Picture source={url} style={styles.mediaImage} />
        </Touch>
      ))}
    </ScrollView>
  );
}
