import { useEffect, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Icon } from "../../../components/Icon";
import { Shimmer } from "../../../components/Shimmer";
import { Touch } from "../../../components/Touch";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { logError } from "../../../utils/log";
import { type ProductSize, shopOf } from "../../../utils/product";
import { htmlDecode } from "../../../utils/texts";
import { Block } from "../Block";
import { PDPPrice } from "../info/PDPPrice";
import { NotifySizeModal } from "../notify/NotifySizeModal";
import { usePage } from "../page";
import { setSelectedUserSize } from "../pdpSlice";
import {
  getSizeChartDetails,
  productDetailChartSizeAPI,
  type SizeDetailsDocument,
} from "../productCalls";
import { commonAnalytics, pageClick } from "../reports";
import { isFootwear } from "./isFootwear";
import { measurementsOf } from "./measurements";
import { SizeAdvice } from "./SizeAdvice";
import { SizeChartModal } from "./SizeChartModal";
import { SizeSelectorItem } from "./SizeSelectorItem";
import { isSizeless, sizeText } from "./sizeRules";

const FEW = 10;

/** The chosen size's measurements, which are known once the size guide was opened. */
function useMeasurements() {
  const { pdpData, productChartSize, selectedUserSize, selectedPdpApp } = usePDPState();
  const [details, setDetails] = useState<SizeDetailsDocument | null>();
  const hasGuide = !!productChartSize.sizeguide?.length;
  useEffect(() => {
    if (!hasGuide) return;
    getSizeChartDetails(selectedPdpApp).then(setDetails, (error) =>
      logError(error, "PDPSizeSelector", "getSizeChartDetails"),
    );
  }, [hasGuide, selectedPdpApp]);
  return measurementsOf(pdpData, selectedUserSize.Name ?? "", productChartSize, details);
}

function ChosenSize({ hasError }: { hasError: boolean }) {
  const { pdpData, selectedUserSize } = usePDPState();
  const { options } = usePage();
  const { colors, pdp_style } = usePdpTheme();
  const { garment, ofSize } = useMeasurements();
  const { pdp } = pdp_style;
  const { Name, Quantity } = selectedUserSize;
  const isShoe = isFootwear(pdpData);
  const measured = ofSize?.[`measurement_${options.sizeUnit}_value`];
  const inBrackets =
    measured === undefined ? "" : ` (${ofSize?.measurement_name} ${Math.trunc(Number(measured))})`;
  const left = Number(Quantity);
  const isScarce = Quantity !== undefined && Quantity !== "" && left > 0 && left <= FEW;
  return (
    <>
      <View style={styles.row}>
        <Text style={styles.shrink}>
          <Text style={pdp.sizeSelectedLabel}>
            {`${isShoe ? UIStrings.SIZE_UK : UIStrings.SIZE}: `}
          </Text>
          <Text style={pdp.sizeSelectedValue}>{`${sizeText(Name)}${inBrackets}`}</Text>
        </Text>
        {isScarce && (
          <View style={styles.scarce}>
            <Icon name="IC_CLOCK" size={16} color={colors.pdpLastPieces} />
            <Text style={pdp.lastPiecesLabel}>
              {`${UIStrings.LAST} ${left} ${left === 1 ? UIStrings.PIECE : UIStrings.PIECES}`}
            </Text>
          </View>
        )}
      </View>
      {isShoe && <Text style={pdp.modelWearLabel}>{UIStrings.SIZE_UK_NOTE}</Text>}
      {hasError && !Name && (
        <Text role="alert" style={styles.error}>
          {UIStrings.SIZE_SELECT}
        </Text>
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

/** Leads to the size guide, once it is there. */
function SizeChartLink() {
  const dispatch = useAppDispatch();
  const { addToBag } = usePage();
  const { pdpData, selectedPdpBrandConfig } = usePDPState();
  const { colors, pdp_style } = usePdpTheme();
  const [isOpen, setOpen] = useState(false);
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
    if (!isThere) return;
    commonAnalytics(pdpData, "view size chart cta");
    setOpen(true);
    pageClick(UIStrings.VIEW_SIZE_CHART);
  };
  return (
    <>
      <Touch onPress={open} hitSlop={10} style={styles.chartLink}>
        <Icon name="IC_SIZE_CHART" size={18} color={colors.pdpSizeChartLinksIcon} />
        <Text style={[pdp_style.pdp.sizeChartLinks, styles.underlined]}>
          {UIStrings.VIEW_SIZE_CHART}
        </Text>
      </Touch>
      <SizeChartModal visibility={isOpen} onChangeVisibility={setOpen} onAddToBag={addToBag} />
    </>
  );
}

type Props = {
  /** Of a sheet that asks for a size, it also tells the price. */
  isInSheet?: boolean;
};

/** The sizes, and all that helps to choose one. */
export function PDPSizeSelector({ isInSheet = false }: Props) {
  const dispatch = useAppDispatch();
  const { product, options } = usePage();
  const { productSize, selectedUserSize, pdpSizeLoading } = usePDPState();
  const { pdp } = usePdpTheme().pdp_style;
  const [missed, setMissed] = useState<ProductSize>();
  const [isNotifyOpen, setNotifyOpen] = useState(false);

  const press = (isOut: boolean, size: ProductSize) => {
    if (!isOut) {
      dispatch(setSelectedUserSize(size));
      return;
    }
    setMissed(size);
    setNotifyOpen(true);
  };
  const hasSizes = productSize.length > 0;
  if (!hasSizes && !pdpSizeLoading) return null;
  const canCompare = hasSizes && !isSizeless(selectedUserSize);
  const notes = [product.pdp_size_bottom_text, product.Features?.ModelSize].filter(Boolean);
  return (
    <Block style={[styles.block, isInSheet && styles.inSheet]}>
      {options.hasSizeAdvice && canCompare && <SizeAdvice />}
      <ChosenSize hasError={isInSheet} />
      <View role="radiogroup" aria-label={UIStrings.SIZE} style={styles.sizes}>
        {hasSizes
          ? productSize.map((size) => (
              <SizeSelectorItem
                key={size.ID ?? size.Name}
                item={size}
                selectedUserSize={selectedUserSize}
                onSizeClick={press}
              />
            ))
          : [0, 1, 2, 3, 4].map((at) => <Shimmer key={at} style={styles.waiting} />)}
      </View>
      {canCompare && Number(product.hasSizeChart) === 1 && <SizeChartLink />}
      {notes.map((note) => (
        <Text key={note} style={pdp.modelWearLabel}>
          {htmlDecode(note)}
        </Text>
      ))}
      {isInSheet && <PDPPrice pdpData={product} />}
      <NotifySizeModal
        visibility={isNotifyOpen}
        onChangeVisibility={setNotifyOpen}
        productId={product.ProductID}
        attributeId={missed?.ID}
        shopId={shopOf(product)}
        size={missed?.Name}
        contacts={options.contacts}
      />
    </Block>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  inSheet: { borderTopWidth: 0, paddingTop: 0 },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 10 },
  shrink: { flexShrink: 1 },
  scarce: { flexDirection: "row", alignItems: "center", gap: 4 },
  error: { fontFamily: themeFonts.interRegular, fontSize: 14, color: themeColors.red },
  sizes: { flexDirection: "row", flexWrap: "wrap", gap: 10, paddingVertical: 4 },
  waiting: { width: 50, height: 50 },
  chartLink: { flexDirection: "row", alignItems: "center", gap: 8, alignSelf: "flex-start" },
  underlined: { textDecorationLine: "underline" },
});
