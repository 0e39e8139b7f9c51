import { useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { CTPrimeAiViewSizeChart } from "../../../analytics/crm/products";
import { Icon } from "../../../components/Icon";
import { ImageView } from "../../../components/ImageView";
import { ModalView } from "../../../components/ModalView";
import { SvgUriView } from "../../../components/SvgUriView";
import { ToggleSwitch } from "../../../components/ToggleSwitch";
import { Touch } from "../../../components/Touch";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeFonts } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { getImageSrc } from "../../../utils/images";
import type { ProductSize } from "../../../utils/product";
import { BuyButton } from "../buy/BuyButton";
import { useIsInBag } from "../buy/useIsInBag";
import { setSelectedUserSize } from "../pdpSlice";
import { isFootwear } from "./isFootwear";
import { productSizeChart } from "./productSizeChart";
import { sizeNamed, sizeText } from "./sizeRules";

/** A body with the lines to measure, and its height by its width. */
const SIZE_CHART: Record<string, readonly [file: string, scale: number] | undefined> = {
  [UIStrings.MEN]: ["Icons/sizechart_men.svg", 2.55],
  [UIStrings.WOMEN]: ["Icons/sizechart_women.svg", 2.65],
  [UIStrings.BOYS]: ["Icons/sizechart_kids.svg", 1.6],
  [UIStrings.GIRLS]: ["Icons/sizechart_kids.svg", 1.6],
};

type TableProps = {
  chart: ReturnType<typeof productSizeChart>;
  chosen: string;
  /** Without it the table only informs. */
  onChoose?: (name: string) => void;
};

function SizeTable({ chart, chosen, onChoose }: TableProps) {
  const { colors, pdp_style } = usePdpTheme();
  const look = pdp_style.sizeChart;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      <View role="table" style={styles.table}>
        <View role="row" style={[styles.tableRow, styles.tableHeader]}>
          {onChoose && <View style={styles.pick} />}
          {chart.headings.map((heading) => (
            <Text key={heading} style={[look.sizeTableHeaderTextStyle, styles.cell]}>
              {heading}
            </Text>
          ))}
        </View>
        {chart.rows.map(({ name, isInStock, cells }) => {
          const isChosen = name === chosen;
          const text = isChosen ? look.sizeTableRowTextStyleActive : look.sizeTableRowTextStyle;
          return (
            <Touch
              key={name}
              role="radio"
              label={sizeText(name)}
              aria-checked={isChosen}
              disabled={!isInStock || !onChoose}
              onPress={() => onChoose?.(name)}
              style={[
                styles.tableRow,
                !isInStock && styles.out,
                isChosen && { backgroundColor: colors.sizeChartRowBgActive },
              ]}
            >
              {onChoose && (
                <View style={styles.pick}>
                  <View style={styles.ring}>{isChosen && <View style={styles.dot} />}</View>
                </View>
              )}
              {[sizeText(name), ...cells].map((cell, at) => (
                <Text key={chart.headings[at]} style={[text, styles.cell]}>
                  {cell}
                </Text>
              ))}
            </Touch>
          );
        })}
      </View>
    </ScrollView>
  );
}

function FootwearNotes() {
  const notes = [
    UIStrings.FOOTWEAR_IN_BETWEEN,
    UIStrings.FOOTWEAR_IN_BETWEEN_TIGHT,
    UIStrings.FOOTWEAR_IN_BETWEEN_LOOSE,
  ];
  return (
    <>
      <Text role="heading" style={styles.heading}>
        {UIStrings.FOOTWEAR_MEASUREMENT}
      </Text>
      <View style={styles.hint}>
        <Icon name="IC_BULB" />
        <Text style={styles.text}>{notes.join("\n")}</Text>
      </View>
      <ImageView
        imageSource={getImageSrc("Icons/howtomeasure_desktop.png")}
        resizeMode="contain"
        style={styles.footPicture}
      />
      <View style={styles.hint}>
        <Icon name="IC_BULB" />
        <Text style={styles.text}>{UIStrings.FOOTWEAR_BEST_FIT}</Text>
      </View>
    </>
  );
}

type Props = {
  visibility: boolean;
  onChangeVisibility: (visible: boolean) => void;
  onAddToBag: (size: ProductSize) => void;
  isAddToBagBtnNotRequired?: boolean;
  isSizeSelectorNotRequired?: boolean;
  from?: string;
};

/** The size guide. A size that is picked in it can go right into the bag. */
export function SizeChartModal({
  visibility,
  onChangeVisibility,
  onAddToBag,
  isAddToBagBtnNotRequired = false,
  isSizeSelectorNotRequired = false,
  from,
}: Props) {
  const dispatch = useAppDispatch();
  const { pdpData: product, productSize, productChartSize, selectedUserSize } = usePDPState();
  const { colors, pdp_style } = usePdpTheme();
  const look = pdp_style.sizeChart;
  const [picked, setPicked] = useState<string>();
  const [inInches, setInInches] = useState(false);
  const chosen = picked ?? selectedUserSize.Name ?? "";
  const isInBag = useIsInBag(product.ProductID, chosen);

  const chart = productSizeChart(productChartSize, productSize, { inInches, from });
  const measures = productChartSize.HowToMeasurecontent ?? [];
  const [picture, scale] = SIZE_CHART[productChartSize.gender ?? product.Gender ?? ""] ?? [];
  const isShoe = isFootwear(product);

  const close = () => {
    setPicked(undefined);
    setInInches(false);
    onChangeVisibility(false);
  };
  const pick = (name: string) => {
    setPicked(name);
    CTPrimeAiViewSizeChart(product);
  };
  const add = () => {
    const size = sizeNamed(productSize, chosen);
    close();
    if (!size) return;
    CTPrimeAiViewSizeChart(product, size);
    dispatch(setSelectedUserSize(size));
    onAddToBag(size);
  };
  return (
    <ModalView visibility={visibility} onChangeVisibility={close} title={UIStrings.SIZE_CHART}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.titleRow}>
          <Text style={[look.sizeChartProductName, styles.name]}>{product.Name}</Text>
          {chart.rows.length > 0 && (
            <ToggleSwitch
              isActive={inInches}
              onValueChange={setInInches}
              gradientColor={colors.pdpSizeChartSwitch}
              gradientAngle={colors.pdpSizeChartSwitchAngle}
              defaultColor={colors.pdpSizeChartSwitchDefault}
              switchLeftText={UIStrings.CM}
              switchRightText={UIStrings.IN}
              switchLeftTextStyle={look.sizeChartSwitchText}
              switchRightTextStyle={look.sizeChartSwitchText}
            />
          )}
        </View>
        {chart.rows.length > 0 ? (
          <SizeTable
            chart={chart}
            chosen={chosen}
            onChoose={isSizeSelectorNotRequired ? undefined : pick}
          />
        ) : (
          <Text style={[look.noSizeChartText, styles.none]}>
            {UIStrings.MSG_SIZEGUIDE_NOT_AVAILABLE}
          </Text>
        )}
        {isShoe && <FootwearNotes />}
        {!isShoe && picture && scale && (
          <SvgUriView
            uri={getImageSrc(picture)}
            width={W / 2}
            height={(W / 2) * scale}
            style={styles.body}
          />
        )}
        {measures.length > 0 && (
          <View style={styles.measures}>
            <Text role="heading" style={styles.measureHeading}>
              {UIStrings.HOW_TO_MEASURE}
            </Text>
            {measures.map(({ title, content }) => (
              <View key={title} style={styles.measure}>
                <Text style={styles.measureTitle}>{title}</Text>
                <Text style={styles.text}>{content}</Text>
              </View>
            ))}
          </View>
        )}
      </ScrollView>
      {!isAddToBagBtnNotRequired && (
        <BuyButton
          isFilled
          label={
            chosen && isInBag
              ? UIStrings.ALREADY_ADDED_TO_CART
              : [UIStrings.ADD_SIZE, sizeText(chosen), UIStrings.TO_BAG].join(" ")
          }
          disabled={!chosen || isInBag}
          onPress={add}
          style={styles.button}
        />
      )}
    </ModalView>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingBottom: 20, gap: 16 },
  titleRow: { flexDirection: "row", alignItems: "center", gap: 12 },
  name: { flex: 1 },
  table: { minWidth: W - 40 },
  tableHeader: { borderTopWidth: 1, borderTopColor: themeColors.lightGray2 },
  tableRow: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 44,
    borderBottomWidth: 1,
    borderBottomColor: themeColors.lightGray2,
  },
  out: { opacity: 0.5 },
  pick: { width: 44, alignItems: "center" },
  ring: {
    width: 20,
    height: 20,
    padding: 4,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: themeColors.black,
  },
  dot: { flex: 1, borderRadius: 6, backgroundColor: themeColors.black },
  cell: { flex: 1, minWidth: 60, paddingHorizontal: 3 },
  none: { paddingVertical: 20, textAlign: "center", letterSpacing: 0.15 },
  body: { alignSelf: "center" },
  heading: { fontFamily: themeFonts.neue_plak_semibold, fontSize: 21, color: themeColors.black },
  hint: { flexDirection: "row", gap: 10 },
  footPicture: { height: W * 0.6 },
  text: {
    flex: 1,
    fontFamily: themeFonts.avenir_next_lt_pro_regular,
    fontSize: 14,
    lineHeight: 20,
    color: themeColors.textBlack3,
  },
  measures: { borderWidth: 1, borderColor: themeColors.black },
  measureHeading: {
    padding: 12,
    fontFamily: themeFonts.avenir_next_lt_pro_medium,
    fontSize: 16,
    color: themeColors.black,
    backgroundColor: themeColors.grayTextInput,
  },
  measure: { gap: 4, padding: 12 },
  measureTitle: {
    fontFamily: themeFonts.avenir_next_lt_pro_medium,
    fontSize: 14,
    color: themeColors.black,
  },
  button: { marginHorizontal: 20, marginTop: 12 },
});
