/*
 * Shows a brand's occasions as a list of tiles, each leading to its own page or search through
 * `openOccasion`. The selected brand drives everything: the effect asks for that brand's trending
 * list, the answer arrives through the store, and the brand also picks the heading, the picture
 * folder and the icon size. Nothing is drawn while the list is empty.
 */
import { useEffect } from "react";
import { Text, View } from "react-native";
import { API_CONSTANTS } from "../../api/constants";
import { Touch } from "../../components/buttons/Touch";
import { Icon } from "../../components/media/Icon";
import { ImageView } from "../../components/media/ImageView";
import { UIStrings } from "../../config/uiStrings";
import { useAppDispatch, useTrendingSearchState } from "../../store/accessors";
import type { SearchHistoryEntry } from "../../store/session/coreSlice";
import { useBrandTheme } from "../../theme/brandTheme";
import { getCDNImage } from "../../utils/catalogue/images";
import { openOccasion } from "./state/search";
import { getTrendingList } from "./state/searchCalls";
import { occasionStyles } from "./styles";

/**
 * Keyed by brand; a brand without an entry, or no brand at all, gets the general occasions
 * heading.
 */
const TITLES: Record<string, string> = {
  tlm: UIStrings.BROWSE_BY_STORY,
  klv: UIStrings.BROWSE_BY_ACTIVITY,
};

/**
 * An empty `imageURL` counts as missing, and the address is then built from the name. Each
 * character outside a-z, 0-9 and the hyphen becomes one underscore, so "Beach & Sun" gives the
 * file beach___sun.png, with three underscores.
 */
function pictureOf({ name, imageURL }: SearchHistoryEntry, brandKey = "") {
  const file = name.toLowerCase().replace(/[^a-z0-9-]/g, "_");
  return imageURL || getCDNImage(`${API_CONSTANTS.OCCASIONS}${brandKey.toUpperCase()}/${file}.png`);
}

/** `noResultsProvider`: below a search that found nothing. */
export function BrowseByOccasion({ noResultsProvider = false }: { noResultsProvider?: boolean }) {
  const dispatch = useAppDispatch();
  const { colors, fonts, selectedApp } = useBrandTheme();
  const { occasion = [] } = useTrendingSearchState().trendingList;
  // Waits for a brand to be selected, and asks again when it changes.
  useEffect(() => {
    if (selectedApp) dispatch(getTrendingList({ brand: selectedApp }));
  }, [dispatch, selectedApp]);

  // Has to come after the hooks: the effect above is what fills the list, and hooks must run on
  // each render.
  if (occasion.length === 0) return null;
  const styles = occasionStyles(colors, fonts, selectedApp, noResultsProvider);
  return (
    <View>
      <Text role="heading" style={styles.title}>
        {TITLES[selectedApp ?? ""] ?? UIStrings.BROWSE_BY_OCCASIONS}
      </Text>
      <View style={styles.flatContainer}>
        {occasion.map((tile) => (
          <Touch key={tile.name} onPress={() => openOccasion(tile)}>
            <View style={styles.itemContainer}>
              <ImageView
                imageSource={{ uri: pictureOf(tile, selectedApp) }}
                style={styles.itemImage}
              />
              <Text style={styles.itemTitle}>{tile.name}</Text>
              <Icon
                name="IC_NEXT_LARGE"
                size={selectedApp === "znr" ? 30 : 20}
                style={styles.next}
              />
            </View>
            <View style={styles.divider} />
          </Touch>
        ))}
      </View>
    </View>
  );
}
