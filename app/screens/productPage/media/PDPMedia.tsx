/*
 * Shows a product's pictures and videos in an endless strip, with the label, sharing, rating,
 * similar items and a selling point laid over it. One state holds the path of the running video,
 * so starting another stops it, and so does turning the strip; a second state remembers for each
 * path whether its sound is on. A touch on a page opens the gallery with the same list and index.
 * The rating and the selling point render nothing when they have no data, while the other controls
 * depend on the page's state.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { productUrl } from "../../../analytics/crm/products";
import { shareText } from "../../../analytics/shareText";
import { Touch } from "../../../components/buttons/Touch";
import { withPreventDoubleClick } from "../../../components/buttons/withPreventDoubleClick";
import { Icon } from "../../../components/media/Icon";
import { SvgUriView } from "../../../components/media/SvgUriView";
import { VideoPlayer } from "../../../components/media/VideoPlayer";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { usePage } from "../page";
import { pageClick, useCommonAnalytics } from "../reports";
import { sellingPoints } from "../sellingPoints";
import { type MediaEntry, mediaListData } from "../state/mediaList";
import { MediaPicture } from "./MediaPicture";
import { MediaStrip } from "./MediaStrip";
import { PDPMediaRenderLabel } from "./PDPMediaRenderLabel";
import { pdpMediaStyles } from "./styles";

/**
 * Wrapped once at module level: a component made during a render would be a new type each time,
 * and React would remount the button.
 */
const OnceTouch = withPreventDoubleClick(Touch);

function ShareButton() {
  const { pdpData } = usePage();
  const { selectedPdpApp, selectedUserSize } = usePDPState();
  const styles = pdpMediaStyles(usePdpTheme().colors);
  const share = () => {
    const { ProductID, Name = "" } = pdpData;
    pageClick("share");
    // When no URL can be made, sharing goes on with an empty link.
    const link = productUrl(selectedPdpApp, ProductID, Name) ?? "";
    shareText(pdpData, Name, link, "", selectedUserSize.Name);
  };
  return (
    <OnceTouch label="Share" onPress={share} style={styles.shareIconContainer}>
      <View style={styles.shareIcon}>
        <Icon name="IC_SHARE" size={20} />
      </View>
    </OnceTouch>
  );
}

/** The average and how many rated; leads to the reviews. */
function RatingBadge() {
  const { scrollTo } = usePage();
  const { colors, pdp_style } = usePdpTheme();
  const { overallrating, ratings } = usePDPState().productRatingsData.ratingcount ?? {};
  // `Number` is needed because an average may come as text: "0" and "0.0" are truthy strings but
  // turn into 0 here. A missing average becomes NaN and hides the badge as well.
  if (!Number(overallrating) || !ratings) return null;
  const styles = pdpMediaStyles(colors);
  return (
    <Touch
      label={`${overallrating} of 5 stars, ${ratings} ratings`}
      hitSlop={8}
      onPress={() => scrollTo("ratingPosition")}
      style={styles.ratingContainer}
    >
      <Text style={pdp_style.pdp.pdpMediaRatingAvg}>{overallrating}</Text>
      <View style={styles.ratingStar}>
        <Icon name="IC_STAR_FILLED" size={14} color={colors.pdpRatingStar} />
      </View>
      <View style={styles.ratingDivider} />
      <Text style={pdp_style.pdp.pdpMediaRatingCount}>{ratings}</Text>
    </Touch>
  );
}

/**
 * Rendered only while the page knows `viewSimilarPosition`, so the scroll below has a place to go
 * to.
 */
function SimilarButton() {
  const commonAnalytics = useCommonAnalytics();
  const { pdpData, scrollTo } = usePage();
  const { colors, pdp_style } = usePdpTheme();
  const styles = pdpMediaStyles(colors);
  const press = () => {
    scrollTo("viewSimilarPosition");
    commonAnalytics(pdpData, "similar items cta");
    pageClick("similar products");
  };
  return (
    <View style={styles.rightButtonContainer}>
      <Touch onPress={press} style={styles.similarButton}>
        <Icon name="IC_SIMILAR" size={22} color={colors.pdpMediaSimilar} />
        <Text style={pdp_style.pdp.pdpMediaSimilar}>{UIStrings.SIMILAR}</Text>
      </Touch>
    </View>
  );
}

/** The first of the points that speak for the product. */
function SellingPoint() {
  const { selectedPdpBrandConfig } = usePDPState();
  const { colors, pdp_style } = usePdpTheme();
  // Takes only the first entry; an empty list leaves `point` undefined, and the pill is left out.
  const [point] = sellingPoints(usePage().pdpData, selectedPdpBrandConfig.aem_key);
  if (!point) return null;
  return (
    <View style={pdpMediaStyles(colors).USPContainer}>
      <SvgUriView uri={point.icon} width={40} height={40} />
      <Text numberOfLines={2} style={[pdp_style.pdp.uspItemName, local.point]}>
        {point.text}
      </Text>
    </View>
  );
}

/** The product's pictures and videos, with what is told about it at first sight. */
export function PDPMedia() {
  const { pdpData, isQrProduct, positions } = usePage();
  const { selectedPdpApp } = usePDPState();
  const { colors } = usePdpTheme();
  // The path of the running video, or undefined when all are paused. Being a single value, it
  // cannot name two videos at once.
  const [playing, setPlaying] = useState<string>();
  // A path without an entry is muted, so each video starts silent. The choice outlasts a pause or
  // a turn of the strip, as neither touches this record.
  const [heard, setHeard] = useState<Record<string, boolean>>({});
  const styles = pdpMediaStyles(colors);
  const media = mediaListData(pdpData.Media);
  // Holds the height that the strip would take, so what follows on the page keeps its place. It
  // also keeps an empty list from the strip, which divides by the number of items.
  if (media.length === 0) return <View style={styles.itemImage} />;

  // The index counts within `media`, not among the places of the strip, so a touch on a copy opens
  // the same page as one on the middle item. The list goes along unchanged to keep that index
  // valid.
  const openGallery = (index: number) =>
    NavigationService.navigate(navigationRef, ROUTE_NAMES.PDP_MEDIA_GALLERY, {
      productId: pdpData.ProductID,
      brandKey: selectedPdpApp,
      media,
      index,
    });
  // The strip calls this for each copy of an item, and the copies of a video share its path.
  // Comparing paths alone would start them all, so `isCopy` keeps the outer ones paused; the muted
  // state may be shared, as a paused copy makes no sound.
  const renderItem = (entry: MediaEntry, index: number, isCopy: boolean) => {
    if (entry.type === "image") {
      return <MediaPicture product={pdpData} image={entry.media} isFirst={index === 0} />;
    }
    const { Path = "" } = entry.media;
    return (
      <VideoPlayer
        video={Path}
        styles={styles}
        isPaused={isCopy || playing !== Path}
        isMute={!heard[Path]}
        setPaused={(isPaused) => setPlaying(isPaused ? undefined : Path)}
        setMute={(isMuted) => setHeard((all) => ({ ...all, [Path]: !isMuted }))}
      />
    );
  };
  // The key gives each product a strip of its own, which begins at the first item instead of
  // keeping the last product's place. The controls come after the strip to be drawn over it, and
  // their container lets touches between them through to the pages.
  return (
    <View style={styles.wrapper}>
      <MediaStrip
        key={pdpData.ProductID}
        data={media}
        itemStyle={styles.itemImage}
        renderItem={(entry, index, isCopy) => (
          <Touch
            // A video has buttons of its own within.
            role={entry.type === "video" ? "group" : "button"}
            label={`Enlarge picture ${index + 1} of ${media.length}`}
            onPress={() => openGallery(index)}
            style={local.cell}
          >
            {renderItem(entry, index, isCopy)}
          </Touch>
        )}
        onTurn={() => setPlaying(undefined)}
      />
      <View style={styles.container}>
        <PDPMediaRenderLabel productData={pdpData} />
        {isQrProduct ? (
          <View role="img" aria-label="Authentic product" style={styles.authenticLogo}>
            <Icon name="IC_POLICIES" size={40} color={colors.authentic} />
          </View>
        ) : (
          <ShareButton />
        )}
        <RatingBadge />
        {!isQrProduct && positions.viewSimilarPosition && <SimilarButton />}
        <SellingPoint />
      </View>
    </View>
  );
}

/**
 * `flexShrink` lets a long text wrap beside the icon; React Native's default of 0 would let it run
 * past the widest the pill may be.
 */
const local = StyleSheet.create({ cell: { flex: 1 }, point: { flexShrink: 1 } });
