import { StyleSheet, Text } from "react-native";
import type { CategoryBanner } from "../../../api/productLists";
import { Touch } from "../../../components/buttons/Touch";
import { Picture } from "../../../components/media/Picture";
import { CdnPaths } from "../../../config/cdnPaths";
import { handleAEMNavigation } from "../../../navigation/linkRouter";
import { navigationRef } from "../../../navigation/service";
import { useBrandTheme } from "../../../theme/brandTheme";
import { htmlDecode } from "../../../utils/text/texts";

/** Pictures of categories are named by their path below this folder. */
export const imageAddress = (path?: string) =>
  path && `${CdnPaths.cdn}${CdnPaths.imgSubPath}${path}`;

type Props = {
  mediaBanner?: CategoryBanner;
  title?: string;
  /** Stands before the title. */
  label?: string;
};

/** Titles that say nothing: a missing one, and the search for everything. */
const NO_TITLE = /^(null|\*)?$/i;

/** What a list is about: its category's banner and its title. */
export function PLPListHeader({ mediaBanner, title = "", label }: Props) {
  const { selectedBrand } = useBrandTheme();
  const common = selectedBrand?.brand_style.common;
  return (
    <>
      {mediaBanner && (
        <Touch
          label={mediaBanner.Title}
          disabled={!mediaBanner.cta}
          onPress={() => handleAEMNavigation(navigationRef, mediaBanner.cta)}
        >
          <Picture
            source={imageAddress(mediaBanner.path)}
            priority="high"
            style={styles.plpBanner}
          />
        </Touch>
      )}
      {!NO_TITLE.test(title) && (
        <Text role="heading" style={common?.plpHeaderLabel}>
          {label && `${label} `}
          <Text style={common?.plpHeaderTitle}>{htmlDecode(title).trim()}</Text>
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({ plpBanner: { width: "100%", aspectRatio: 16 / 9 } });
