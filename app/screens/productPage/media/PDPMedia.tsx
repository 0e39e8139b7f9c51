import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { productUrl } from "../../../analytics/crm/products";
import { shareText } from "../../../analytics/shareText";
import { Icon } from "../../../components/Icon";
import { IconButton } from "../../../components/IconButton";
import { SvgUriView } from "../../../components/SvgUriView";
import { Touch } from "../../../components/Touch";
import { VideoPlayer } from "../../../components/VideoPlayer";
import { withPreventDoubleClick } from "../../../components/withPreventDoubleClick";
import { AppConstants } from "../../../config/appConstants";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { usePage } from "../page";
import { commonAnalytics, pageClick } from "../reports";
import { sellingPoints } from "../sellingPoints";
import { MediaPicture } from "./MediaPicture";
import { MediaStrip } from "./MediaStrip";
import { type MediaEntry, mediaList } from "./mediaList";
import { PDPMediaRenderLabel } from "./PDPMediaRenderLabel";

const ShareButton = withPreventDoubleClick(IconButton);

/** The average and how many rated; leads to the reviews. */
function RatingBadge() {
  const { scrollTo } = usePage();
  const { colors, pdp_style } = usePdpTheme();
  const { overallrating, ratings } = usePDPState().productRatingsData.ratingcount ?? {};
  if (!Number(overallrating) || !ratings) return null;
  const { pdpMediaRatingAvg, pdpMediaRatingCount } = pdp_style.pdp;
  return (
    <Touch
      label={`${overallrating} of 5 stars, ${ratings} ratings`}
      onPress={() => scrollTo("ratings")}
      style={[styles.pill, styles.rating]}
    >
      <Text style={pdpMediaRatingAvg}>{overallrating}</Text>
      <Icon name="IC_STAR_FILLED" size={14} color={colors.pdpRatingStar} />
      <View style={styles.divider} />
      <Text style={pdpMediaRatingCount}>{ratings}</Text>
    </Touch>
  );
}

function SimilarButton() {
  const { product, scrollTo } = usePage();
  const { colors, pdp_style } = usePdpTheme();
  const press = () => {
    scrollTo("similar");
    commonAnalytics(product, "similar items cta");
    pageClick("similar products");
  };
  return (
    <Touch onPress={press} style={styles.similar}>
      <Icon name="IC_SIMILAR" size={22} color={colors.pdpMediaSimilar} />
      <Text style={pdp_style.pdp.pdpMediaSimilar}>{UIStrings.SIMILAR}</Text>
    </Touch>
  );
}

/** The first of the points that speak for the product. */
function SellingPoint() {
  const { selectedPdpBrandConfig } = usePDPState();
  const { pdp_style } = usePdpTheme();
  const [point] = sellingPoints(usePage().product, selectedPdpBrandConfig.aem_key);
  if (!point) return null;
  return (
    <View style={[styles.pill, styles.point]}>
      <SvgUriView uri={point.icon} width={24} height={24} />
      <Text style={pdp_style.pdp.uspItemName}>{point.text}</Text>
    </View>
  );
}

/** The product's pictures and videos, with what is told about it at first sight. */
export function PDPMedia() {
  const { product, isScanned, places } = usePage();
  const { selectedPdpApp, selectedUserSize } = usePDPState();
  const { colors } = usePdpTheme();
  const [playing, setPlaying] = useState<string>();
  const [heard, setHeard] = useState<Record<string, boolean>>({});
  const list = mediaList(product.Media);
  const { width, height } = pageSize();
  if (list.length === 0) return <View style={{ width, height }} />;

  const openGallery = (index: number) =>
    NavigationService.navigate(navigationRef, ROUTE_NAMES.PDP_MEDIA_GALLERY, {
      productId: product.ProductID,
      brandKey: selectedPdpApp,
      media: list,
      index,
    });
  const share = () => {
    pageClick("share");
    const link = productUrl(selectedPdpApp, product.ProductID, product.Name) ?? "";
    shareText(product, product.Name ?? "", link, "", selectedUserSize.Name);
  };
  const renderItem = ({ type, media }: MediaEntry, index: number) => {
    if (type === "image") {
      return <MediaPicture product={product} image={media} isFirst={index === 0} />;
    }
    const { Path = "" } = media;
    return (
      <VideoPlayer
        video={Path}
        styles={{ bannerVideoStyle: { width, height } }}
        isPaused={playing !== Path}
        isMute={!heard[Path]}
        setPaused={(isPaused) => setPlaying(isPaused ? undefined : Path)}
        setMute={(isMuted) => setHeard((all) => ({ ...all, [Path]: !isMuted }))}
      />
    );
  };
  return (
    <View>
      <MediaStrip
        key={product.ProductID}
        data={list}
        width={width}
        height={height}
        renderItem={(entry, index) => (
          <Touch
            // A video has buttons of its own within.
            role={entry.type === "video" ? "group" : "button"}
            label={`Enlarge picture ${index + 1} of ${list.length}`}
            onPress={() => openGallery(index)}
            style={styles.cell}
          >
            {renderItem(entry, index)}
          </Touch>
        )}
        onTurn={() => setPlaying(undefined)}
      />
      <PDPMediaRenderLabel productData={product} />
      {isScanned ? (
        <View role="img" aria-label="Authentic product" style={styles.corner}>
          <Icon name="IC_POLICIES" size={40} color={colors.authentic} />
        </View>
      ) : (
        <ShareButton icon="IC_SHARE" label="Share" size={20} onPress={share} style={styles.share} />
      )}
      <RatingBadge />
      <SellingPoint />
      {!isScanned && places.similar && <SimilarButton />}
    </View>
  );
}

/** The next page shows at the edge. */
function pageSize() {
  const width = W * 0.85;
  return { width, height: width * AppConstants.PRODUCT_IMAGE_SCALE + 20 };
}

const shadow = { boxShadow: "0px 1px 5px rgba(0, 0, 0, 0.25)", backgroundColor: themeColors.white };
const styles = StyleSheet.create({
  cell: { flex: 1 },
  corner: { position: "absolute", top: 12, end: 12 },
  share: { position: "absolute", top: 10, end: 12, borderRadius: 22, ...shadow },
  pill: { position: "absolute", flexDirection: "row", alignItems: "center", gap: 5, ...shadow },
  rating: { start: 18, bottom: 10, height: 30, paddingHorizontal: 9, borderRadius: 5 },
  divider: { width: 1, height: "80%", backgroundColor: themeColors.lightGray2 },
  point: {
    bottom: 40,
    alignSelf: "center",
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderRadius: 20,
  },
  similar: {
    position: "absolute",
    end: 15,
    bottom: 5,
    width: 60,
    height: 60,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 30,
    ...shadow,
  },
});
