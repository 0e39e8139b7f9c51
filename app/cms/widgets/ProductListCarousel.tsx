/*
 * Shows recommended products under a heading, either as a scrolling rail or as a wrapping grid.
 * The CMS component supplies link, label, background and timer, and the recommendation data
 * supplies products, heading and click data. One `head` element is built first and then placed in
 * whichever layout applies. `SectionGate` surrounds everything and receives null when
 * `showRecommendationSection` turns the pair down.
 */
import { StyleSheet, Text, type TextStyle, View } from "react-native";
import { ImageBackgroundView } from "../../components/ImageView";
import { ProductItemVertical } from "../../components/product/ProductItemVertical";
import { Touch } from "../../components/Touch";
import { AppConstants } from "../../config/appConstants";
import { useBrandTheme } from "../../theme/brandTheme";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import type { AemComponent } from "../../utils/cms";
import { getIconSrc } from "../../utils/images";
import { getClickUrl, getProductLabelData } from "../../utils/product";
import type { RecomWidget } from "../../utils/recommendations";
import { AemConstants } from "../aemConstants";
import { buttonPressed, open, press, track } from "../press";
import { isNotEmptyAem, showRecommendationSection, usable } from "../sections";
import { BannerText } from "./BannerText";
import { DealCountdown } from "./DealCountdown";
import { ProductRail } from "./ProductRail";
import { SectionGate } from "./SectionGate";
import { oneList } from "./useRailTabs";
import { useViewMoreLook } from "./ViewMoreButtonView";

/**
 * Typed as `unknown[]` so that `includes` accepts any `componentSelection`, undefined among them.
 */
const WITH_BUTTON: readonly unknown[] = [AemConstants.NEW_ARRIVAL, AemConstants.PRODUCT_LIST];
/**
 * Used for `dv` when the component brings no link of its own.
 */
const DV_NEW_ARRIVALS = "/c/new-arrivals?page=1&orderway=asc&orderby=position";

type Props = {
  carouselData?: AemComponent;
  productData?: RecomWidget;
  imageWidth?: number;
  imageScale?: number;
  /** Two columns in place of a rail. */
  isVertical?: boolean;
  /** The innerwear line has its link in the heading. */
  isGRIW?: boolean;
  fontFamily?: string;
};

/** Products under the name of the strategy that chose them. A deal counts its time and goes when that is over. */
export function ProductListCarousel({
  carouselData = {},
  productData = {},
  imageWidth,
  imageScale,
  isVertical = false,
  isGRIW = false,
  fontFamily = "",
}: Props) {
  const { selectedApp, selectedBrand } = useBrandTheme();
  // The empty default for `ctaLabel` lets `toLowerCase` below run when the CMS sends no label.
  const { bgImage, bgColor, componentSelection, ctaLabel = "", enablePromoTimer } = carouselData;
  // `strategyMessage` has three uses: it is the heading, the `pfm` value in the press report, and
  // the section name passed to the rail.
  const { hits = [], strategyMessage, productsClickAndLabelData } = productData;
  const isDV = selectedApp === "dv";
  const isGR = selectedApp === "gr";
  // Stays undefined when no font is given, so spreading it into the card look or listing it among
  // styles adds nothing and the existing font remains.
  const ownFont = isNotEmptyAem(fontFamily) ? { fontFamily } : undefined;
  const link = carouselData.targetLink ?? (isDV ? DV_NEW_ARRIVALS : undefined);
  // For `dv` a running promo timer takes precedence over the picture from the CMS; in every other
  // case `bgImage` is used.
  const background = isDV && enablePromoTimer ? getIconSrc(AppConstants.PATTERN_BG) : bgImage;
  const viewMore = useViewMoreLook([styles.button, isDV && styles.buttonDV]);

  const report = buttonPressed(ctaLabel.toLowerCase(), { pfm: strategyMessage });
  // Used by the rail's button. The first product stands for the whole list in the tracked click
  // URL. The link in the `isGRIW` heading goes without that tracking and passes only the link and
  // the report.
  const openAll = () =>
    press(track({ clickURL: getClickUrl(hits[0], productsClickAndLabelData) }), open(link), report);

  // What stands beside the heading is decided in order. `isGRIW` comes first and gives the link,
  // even when the app is `gr`. Otherwise `gr` gets nothing, and the other brands get the
  // countdown, provided there is a heading for it to stand next to.
  const head = (
    <View style={[styles.head, isGR && styles.headGR, isGRIW && styles.headGRIW]}>
      <BannerText
        isHeading
        style={
          isGRIW
            ? styles.headingGRIW
            : [selectedBrand?.brand_style.homepage.sectionHeading as TextStyle, ownFont]
        }
      >
        {strategyMessage}
      </BannerText>
      {isGRIW ? (
        <Touch role="link" onPress={() => press(open(link), report)}>
          <Text style={styles.linkGRIW}>{ctaLabel}</Text>
        </Touch>
      ) : (
        !isGR &&
        isNotEmptyAem(strategyMessage) && (
          <DealCountdown
            of={carouselData}
            size={38}
            labelStyle={styles.endIn}
            style={styles.countdown}
          />
        )
      )}
    </View>
  );
  // Dates count for the gate only when the promo timer is enabled. The grid uses just `head` and
  // the products: `imageWidth`, `imageScale`, the card font, `viewMore` and `openAll` reach the
  // rail alone. The rail gets a button label only for the selections in `WITH_BUTTON`; for the
  // others it is undefined.
  return (
    <SectionGate
      of={showRecommendationSection(carouselData, productData) ? carouselData : null}
      dated={!!enablePromoTimer}
    >
      <ImageBackgroundView
        imageSource={usable(background)}
        resizeMode="center"
        style={{ backgroundColor: usable(bgColor) }}
      >
        <View style={[styles.container, isDV && styles.containerDV]}>
          {isVertical ? (
            <>
              {head}
              <View style={styles.grid}>
                {hits.map((hit, index) => (
                  <ProductItemVertical
                    key={hit._id}
                    data={hit}
                    productsClickAndLabelData={getProductLabelData(hit, productsClickAndLabelData)}
                    index={index}
                  />
                ))}
              </View>
            </>
          ) : (
            <ProductRail
              look={{ card: { imageWidth, imageScale, ...ownFont }, cta: viewMore }}
              rail={oneList(productData, link)}
              section={strategyMessage}
              ctaLabel={WITH_BUTTON.includes(componentSelection) ? ctaLabel : undefined}
              onCtaPress={openAll}
            >
              {head}
            </ProductRail>
          )}
        </View>
      </ImageBackgroundView>
    </SectionGate>
  );
}

/**
 * Later entries in a style array win, so the order at the point of use matters. With both `isGR`
 * and `isGRIW` set, the head's bottom margin goes from 10 to 0 and ends at 15.
 */
const styles = StyleSheet.create({
  container: { paddingTop: 30, paddingBottom: 15, backgroundColor: themeColors.white },
  containerDV: { paddingTop: 0 },
  head: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    marginBottom: 10,
  },
  headGR: { marginBottom: 0 },
  headGRIW: { marginBottom: 15, paddingStart: 20, paddingEnd: 16 },
  headingGRIW: {
    fontFamily: themeFonts.oswaldRegular,
    fontSize: 20,
    textTransform: "uppercase",
    color: themeColors.black,
  },
  linkGRIW: {
    fontFamily: themeFonts.oswaldRegular,
    fontSize: 10,
    textTransform: "uppercase",
    textDecorationLine: "underline",
    color: themeColors.black,
  },
  countdown: { marginHorizontal: 20 },
  endIn: {
    fontFamily: themeFonts.openSansRegular,
    fontSize: 14,
    lineHeight: 28,
    color: themeColors.textBlack3,
  },
  grid: { flexDirection: "row", flexWrap: "wrap" },
  button: { marginHorizontal: 20, marginTop: 20, marginBottom: 10 },
  buttonDV: { marginBottom: 0 },
});
