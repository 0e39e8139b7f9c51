/*
 * Lets the shopper choose a size and surrounds the choice with advice, measurements, stock hints,
 * the size guide and a way to be notified. The selection lives in the store, so the item list, the
 * chosen size's text and the guide all follow it; what is open and which sold-out size was pressed
 * is local state. Before the stock arrives, the sizes of the product's record hold the layout.
 * Opening the guide loads the chart into the store, which in turn lets the measurements be
 * fetched.
 */
import { useEffect, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Room } from "../../../components/layout/Room";
import { Shimmer } from "../../../components/loading/Shimmer";
import { Icon } from "../../../components/media/Icon";
import { ExpressDeliveryPilot } from "../../../components/product/ExpressDeliveryPilot";
import { SpokenText } from "../../../components/texts/Spoken";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { isSizeless, showSizeText } from "../../../utils/catalogue/facets";
import { deliveryModeOf, isInStock, type ProductSize } from "../../../utils/catalogue/product";
import { showToast } from "../../../utils/device/toast";
import { logError } from "../../../utils/logging/log";
import { htmlDecode } from "../../../utils/text/texts";
import { Block } from "../Block";
import { PDPPrice } from "../info/PDPPrice";
import { NotifySizeModal } from "../notify/NotifySizeModal";
import { usePage } from "../page";
import { pageClick, useCommonAnalytics } from "../reports";
import { setSelectedUserSize } from "../state/pdpSlice";
import {
  getSizeChartDetails,
  productDetailChartSizeAPI,
  type SizeDetailsDocument,
} from "../state/productCalls";
import { settledSize } from "../state/sizeRules";
import { isFootwear } from "./isFootwear";
import { measurementsOf } from "./measurements";
import { SizeAdvice } from "./SizeAdvice";
import { SizeChartModal } from "./SizeChartModal";
import { SizeSelectorItem } from "./SizeSelectorItem";
import { PDPScreenStyles, pdpSizeSelectorStyles } from "./styles";

/**
 * The highest count at which the remaining pieces are still announced.
 */
const FEW = 10;

/** The chosen size's measurements, which are known once the size guide was opened. */
function useMeasurements() {
  const { pdpData, productChartSize, selectedUserSize, selectedPdpApp } = usePDPState();
  const [details, setDetails] = useState<SizeDetailsDocument | null>();
  const hasGuide = !!productChartSize.sizeguide?.length;
  // Waits for a size guide in the store, then asks for the details, and asks again when the
  // brand's app changes. Until they arrive, or if the request fails, the details stay undefined
  // and the measurements are worked out without them.
  useEffect(() => {
    if (!hasGuide) return;
    getSizeChartDetails(selectedPdpApp).then(setDetails, (error) =>
      logError(error, "PDPSizeSelector", "getSizeChartDetails"),
    );
  }, [hasGuide, selectedPdpApp]);
  // An empty name stands for no chosen size.
  return measurementsOf(pdpData, selectedUserSize.Name ?? "", productChartSize, details);
}

function LastPieces() {
  const { Quantity } = usePDPState().selectedUserSize;
  const { colors, pdp_style } = usePdpTheme();
  const styles = pdpSizeSelectorStyles(colors);
  const left = Number(Quantity);
  // Written as a negated range so that a missing quantity, which becomes NaN, is refused along
  // with 0. A quantity of 10 is shown and 11 is not; 1 takes the singular word.
  if (!(left > 0 && left <= FEW)) return null;
  return (
    <View style={styles.lastPiecesContainer}>
      <View style={styles.lastPiecesIcon}>
        <Icon name="IC_CLOCK" size={16} color={colors.pdpLastPieces} />
      </View>
      <Text style={pdp_style.pdp.lastPiecesLabel}>
        {`${UIStrings.LAST} ${left} ${left === 1 ? UIStrings.PIECE : UIStrings.PIECES}`}
      </Text>
    </View>
  );
}

/**
 * The request to choose a size disappears as soon as the selection has a name, even while the
 * caller still passes the error flag.
 */
function ChosenSize({ isShowSizeError }: { isShowSizeError: boolean }) {
  const { pdpData, selectedUserSize } = usePDPState();
  const { options } = usePage();
  const { colors, pdp_style } = usePdpTheme();
  const { garment, ofSize } = useMeasurements();
  const { pdp } = pdp_style;
  const styles = pdpSizeSelectorStyles(colors);
  const { Name } = selectedUserSize;
  const isShoe = isFootwear(pdpData);
  // The page's unit is part of the field's name: a unit of "inches" would read
  // measurement_inches_value. A new unit therefore needs a field of that pattern in the details.
  const measured = ofSize?.[`measurement_${options.sizeUnit}_value`];
  // Decimals are cut off, not rounded: a measurement named Chest with 38.9 is shown as " (Chest
  // 38)". Without a value the brackets are left out and the size stands alone.
  const inBrackets =
    measured === undefined ? "" : ` (${ofSize?.measurement_name} ${Math.trunc(Number(measured))})`;
  return (
    <>
      <View style={styles.selectedSizeContainer}>
        <View style={isShoe ? styles.sizeTextContainerKLV : styles.sizeTextContainer}>
          <Text style={pdp.sizeSelectedLabel}>
            {`${isShoe ? UIStrings.SIZE_UK : UIStrings.SIZE}: `}
            <Text style={pdp.sizeSelectedValue}>{`${showSizeText(Name)}${inBrackets}`}</Text>
          </Text>
          {isShoe && <Text style={pdp.modelWearLabel}>{UIStrings.SIZE_UK_NOTE}</Text>}
        </View>
        <LastPieces />
      </View>
      {isShowSizeError && !Name && (
        <SpokenText style={styles.sizeErrorMsg}>{UIStrings.SIZE_SELECT}</SpokenText>
      )}
      {garment && (
        <Text style={pdp.garmentMeasureTitle}>
          {`${UIStrings.GARMENT_MEASUREMENT}: ${garment.measurement_name?.replaceAll("_", " ")} ` +
            `${garment.measurement_inches_value} in`}
        </Text>
      )}
    </>
  );
}

type Buy = { _onAddtoBag: (size: ProductSize) => void };

/** Leads to the size guide, once it is there. */
function SizeChartLink({ _onAddtoBag }: Buy) {
  const dispatch = useAppDispatch();
  const { pdpData, selectedPdpBrandConfig } = usePDPState();
  const { colors, pdp_style } = usePdpTheme();
  const commonAnalytics = useCommonAnalytics();
  const { options } = usePage();
  const [isOpen, setOpen] = useState(false);
  const styles = pdpSizeSelectorStyles(colors);
  // Asks for the chart on each press and waits for the answer before opening, because the modal
  // draws its table from the chart in the store. A failed request ends in a toast with the modal
  // still closed.
  const open = async () => {
    const isThere = await dispatch(
      productDetailChartSizeAPI({
        productId: pdpData.ProductID,
        categoryName: pdpData.DefaultCategoryName,
        gender: pdpData.Gender,
        fit: pdpData.Features?.Fit,
        subBrand: selectedPdpBrandConfig.brandTitle,
        brandShopId: selectedPdpBrandConfig.shop_id,
        isShowLoading: true,
      }),
    );
    if (!isThere) {
      showToast(UIStrings.MSG_SOMETHING_WENT_WRONG, "error");
      return;
    }
    // Reported after the check above, so a press that brought no chart doesn't count as a view.
    commonAnalytics(pdpData, "view size chart cta");
    setOpen(true);
    pageClick(UIStrings.VIEW_SIZE_CHART);
  };
  return (
    <View style={styles.buttonsContainer}>
      <Touch onPress={open} hitSlop={10} style={styles.buttonTouch}>
        <Icon
          name="IC_SIZE_CHART"
          size={18}
          color={colors.pdpSizeChartLinksIcon}
          style={styles.sizeIcon}
        />
        <Text style={[pdp_style.pdp.sizeChartLinks, PDPScreenStyles().sizeChartLinks]}>
          {UIStrings.VIEW_SIZE_CHART}
        </Text>
      </Touch>
      <SizeChartModal
        pdpData={pdpData}
        visibility={isOpen}
        onChangeVisibility={setOpen}
        _onAddtoBag={_onAddtoBag}
        {...options.chart}
      />
    </View>
  );
}

type Props = Partial<Buy> & {
  /** Asks for the size while none is chosen. */
  isShowSizeError?: boolean;
  /** For a sheet, which hides the page's own price. */
  isShowPrice?: boolean;
};

/** The sizes, and all that helps to choose one. */
export function PDPSizeSelector({
  isShowSizeError = false,
  isShowPrice = false,
  _onAddtoBag,
}: Props) {
  const dispatch = useAppDispatch();
  const page = usePage();
  const { pdpData, options, brandShopId, isExpressReached } = page;
  const { productSize, selectedUserSize, pdpSizeLoading, errorMessage } = usePDPState();
  const { colors, pdp_style } = usePdpTheme();
  const [missed, setMissed] = useState<ProductSize>();
  const [isNotifyOpen, setNotifyOpen] = useState(false);

  // A size in stock becomes the selection. A sold-out one is merely remembered for the notify
  // sheet, so the earlier selection stays as it was and can still be bought.
  const press = (isOut: boolean, size: ProductSize) => {
    if (!isOut) {
      dispatch(setSelectedUserSize(size));
      return;
    }
    setMissed(size);
    setNotifyOpen(true);
  };
  const hasSizes = productSize.length > 0;
  // With neither sizes nor a request under way the block takes no room. The return has to stay
  // below the hooks, since this condition changes while the page is open.
  if (!hasSizes && !pdpSizeLoading) return null;
  const styles = pdpSizeSelectorStyles(colors);
  // The sizes' stock comes late. Until then the sizes of the product's record keep the room, invisible.
  const sizes = hasSizes ? productSize : (pdpData.Sizes ?? []);
  const { size, needsAdvice } = settledSize(sizes, selectedUserSize.Name);
  // Advice and the size guide make sense where there is something to compare, so an empty list or
  // a sizeless product gets neither.
  const canCompare = sizes.length > 0 && !isSizeless(size);
  // Gives false for a missing or empty text, which React leaves undrawn. HTML entities are decoded
  // because the text goes into a plain Text.
  const note = (text?: string) =>
    !!text && <Text style={pdp_style.pdp.modelWearLabel}>{htmlDecode(text)}</Text>;
  // While the stock is awaited, the group of sizes is laid out unseen and five placeholders lie
  // over it without adding height, so the content below needn't move when the sizes arrive. The
  // advice's placeholder is held only while the sizes load without an error; otherwise a failed
  // request would leave it standing. A handler from the caller goes before the page's own when the
  // guide adds to the bag.
  return (
    <Block style={[styles.container, isShowPrice && local.inSheet]}>
      {options.hasSizeAdvice && canCompare && (
        <SizeAdvice willBeAsked={needsAdvice && pdpSizeLoading && !errorMessage} />
      )}
      <ChosenSize isShowSizeError={isShowSizeError} />
      <View>
        <Room
          isAwaited={!hasSizes}
          role="radiogroup"
          aria-label={UIStrings.SIZE}
          style={[styles.sizeContainer, local.sizes]}
        >
          {sizes.map((size) => (
            <SizeSelectorItem
              key={size.ID ?? size.Name}
              item={size}
              selectedUserSize={selectedUserSize}
              onSizeClick={press}
            />
          ))}
        </Room>
        {!hasSizes && (
          <View style={[styles.sizeContainer, StyleSheet.absoluteFill]}>
            {[0, 1, 2, 3, 4].map((at) => (
              <Shimmer key={at} style={local.waiting} />
            ))}
          </View>
        )}
      </View>
      {options.hasSizeNotes && note(pdpData.pdp_size_bottom_text)}
      {canCompare && Number(pdpData.hasSizeChart) === 1 && (
        <Room isAwaited={!hasSizes}>
          <SizeChartLink _onAddtoBag={_onAddtoBag ?? page._onAddtoBag} />
        </Room>
      )}
      {note(pdpData.Features?.ModelSize)}
      {isShowPrice && (
        <PDPPrice pdpData={pdpData} containerStyle={styles.priceContainer} Tag={options.PriceTag} />
      )}
      {options.hasSizeNotes && isExpressReached && sizes.some(isInStock) && (
        <Room isAwaited={!hasSizes}>
          <ExpressDeliveryPilot
            storeDetail={deliveryModeOf(sizes, selectedUserSize)}
            shopId={brandShopId}
          />
        </Room>
      )}
      <NotifySizeModal
        visibility={isNotifyOpen}
        onChangeVisibility={setNotifyOpen}
        productDetail={pdpData}
        outOfStockAttrId={missed?.ID}
        size={options.proposesInstead ? missed?.Name : undefined}
        contacts={options.contacts}
      />
    </Block>
  );
}

/**
 * The minimum height of 53 leaves room for the placeholders of 50 even when the product's record
 * lists no sizes. In a sheet the block loses its top border and padding.
 */
const local = StyleSheet.create({
  inSheet: { borderTopWidth: 0, paddingTop: 0 },
  sizes: { minHeight: 53 },
  waiting: { width: 50, height: 50, marginEnd: 10 },
});
