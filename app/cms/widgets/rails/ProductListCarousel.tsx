/*
 * Shows the products of one engine list as a rail or in two columns, with a heading above and, for
 * some components, a button below that opens the full list. The CMS component supplies the
 * settings and the link, the engine's list the heading, the products and their click data. The
 * heading is built once and placed in whichever layout is drawn. `SectionGate` wraps it all and
 * decides whether anything shows.
 */
import { Text, type TextStyle, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { ImageBackgroundView } from "../../../components/media/ImageView";
import { ProductItemVertical } from "../../../components/product/ProductItemVertical";
import { AppConstants } from "../../../config/appConstants";
import { useBrandTheme } from "../../../theme/brandTheme";
import { getIconSrc } from "../../../utils/catalogue/images";
import { getClickUrl, getProductLabelData } from "../../../utils/catalogue/product";
import type { RecomWidget } from "../../../utils/catalogue/recommendations";
import type { AemComponent } from "../../../utils/cms";
import { AemConstants } from "../../aemConstants";
import { buttonPressed, open, press, track } from "../../press";
import { isNotEmptyAem, showRecommendationSection, usable } from "../../sections";
import { BannerText } from "../parts/BannerText";
import { DealCountdown } from "../parts/DealCountdown";
import { SectionGate } from "../parts/SectionGate";
import { ViewMoreButtonView } from "../parts/ViewMoreButtonView";
import { ProductRail } from "./ProductRail";
import { productListCarouselStyles } from "./railStyles";
import { oneList } from "./useRailTabs";

/**
 * Typed as `unknown[]` so that `includes` accepts whatever the component holds, also undefined.
 */
const WITH_BUTTON: readonly unknown[] = [AemConstants.NEW_ARRIVAL, AemConstants.PRODUCT_LIST];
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
  const homepage = selectedBrand?.brand_style.homepage;
  const { bgImage, bgColor, componentSelection, ctaLabel = "", enablePromoTimer } = carouselData;
  const { hits = [], strategyMessage, productsClickAndLabelData } = productData;
  const isDV = selectedApp === "dv";
  // The styles depend on whether the component is a deal, not only on the brand.
  const styles = productListCarouselStyles(selectedApp, !!enablePromoTimer);
  // Left undefined when no font is given, so that the default "" never replaces the theme's font.
  // Spreading undefined into the card's look adds nothing.
  const ownFont = isNotEmptyAem(fontFamily) ? { fontFamily } : undefined;
  // The fallback is for a link that is missing altogether, and for "dv" alone; elsewhere a missing
  // link leaves the button out.
  const link = carouselData.targetLink ?? (isDV ? DV_NEW_ARRIVALS : undefined);
  // A "dv" deal gets the pattern even if the component names a picture of its own.
  const background = isDV && enablePromoTimer ? getIconSrc(AppConstants.PATTERN_BG) : bgImage;
  // The selection, the label and the link must all be there. If one is missing, a spacer takes the
  // button's place below the products.
  const hasButton =
    WITH_BUTTON.includes(componentSelection) && isNotEmptyAem(ctaLabel) && isNotEmptyAem(link);

  // Shared by the button and the innerwear heading's link, so both report the label in lower case
  // and the strategy.
  const report = buttonPressed(ctaLabel.toLowerCase(), { pfm: strategyMessage });
  // The button has no click address of its own and tracks that of the first product. The heading's
  // link opens and reports without this tracking.
  const openAll = () =>
    press(track({ clickURL: getClickUrl(hits[0], productsClickAndLabelData) }), open(link), report);

  // Without a strategy message the whole head goes, and with it the countdown and the innerwear
  // link. The countdown is also left out for "gr" and for innerwear, though the gate still ends
  // such a deal on time.
  const head = isNotEmptyAem(strategyMessage) && (
    <View style={isGRIW ? styles.headerContainer : [styles.titleContainer, homepage?.sectionHead]}>
      <BannerText
        isHeading
        style={
          isGRIW ? styles.sectionHeadingGRIW : [homepage?.sectionHeading as TextStyle, ownFont]
        }
      >
        {strategyMessage}
      </BannerText>
      {isGRIW && isNotEmptyAem(ctaLabel) && (
        <Touch role="link" onPress={() => press(open(link), report)}>
          <Text style={styles.ctaTextGRIW}>{ctaLabel}</Text>
        </Touch>
      )}
      {!isGRIW && selectedApp !== "gr" && (
        <DealCountdown
          of={carouselData}
          size={38}
          labelStyle={styles.endIn}
          style={styles.endInContainer}
        />
      )}
    </View>
  );
  // A null component keeps the section closed. Dates count only for a deal: with an end date of
  // yesterday the section is hidden while `enablePromoTimer` is on, but still shows when it is
  // off.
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
        <View style={styles.container}>
          {isVertical ? (
            <>
              {head}
              <View style={{ flexDirection: "row", flexWrap: "wrap" }}>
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
              look={{ card: { imageWidth, imageScale, ...ownFont } }}
              rail={oneList(productData)}
              section={strategyMessage}
            >
              {head}
            </ProductRail>
          )}
          {hasButton ? (
            <ViewMoreButtonView
              text={ctaLabel}
              onPress={openAll}
              style={styles.viewMoreButtonView}
            />
          ) : (
            <View style={styles.buttonAlternate} />
          )}
        </View>
      </ImageBackgroundView>
    </SectionGate>
  );
}
