/*
 * Shows the size guide as a table in centimetres or inches, with measuring help and a button below
 * it. A pressed row is kept as a local pick that overrides the selection, until the button commits
 * it to the store and hands it to the caller, or closing drops it. Chart, sizes and selection come
 * from the store unless the caller brings its own sizes and selection. The flags change which
 * controls appear and when the store learns of the choice.
 */
import { useState } from "react";
import { ScrollView, Text, View } from "react-native";
import { CTPrimeAiViewSizeChart } from "../../../analytics/crm/products";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { ToggleSwitch } from "../../../components/inputs/ToggleSwitch";
import { LinearGradientView } from "../../../components/media/Gradient";
import { ModalView } from "../../../components/overlays/ModalView";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { showSizeText } from "../../../utils/catalogue/facets";
import type { ProductRecord, ProductSize } from "../../../utils/catalogue/product";
import { useIsInBag } from "../buy/useIsInBag";
import { PrimaryButtonView } from "../notify/PrimaryButtonView";
import { setSelectedUserSize } from "../state/pdpSlice";
import { sizeNamed } from "../state/sizeRules";
import { sizeChartModalStyles } from "./chartStyles";
import { HowToMeasure } from "./HowToMeasure";
import { productSizeChart } from "./productSizeChart";
import { SizeTable } from "./SizeTable";

/** Two brands have a button of their own. */
const BUTTONS = {
  znr: {
    style: "buttonZNR",
    textStyle: "buttonTextZNR",
    underlayColor: themeColors.znr_main_yellow_dark,
    underlayTextColor: themeColors.black,
  },
  ql: {
    style: "buttonQL",
    textStyle: "buttonTextQL",
    underlayColor: themeColors.ql_orange_dark,
    underlayTextColor: themeColors.white,
  },
} as const;

type ButtonProps = { text: string; disabled: boolean; onPress: () => void };

function AddButton({ text, ...button }: ButtonProps) {
  const { selectedPdpApp } = usePDPState();
  const styles = sizeChartModalStyles(usePdpTheme().colors);
  // The comparison also narrows the type, so that the app can index BUTTONS. A third brand with
  // its own button needs an entry there and a place in this condition.
  if (selectedPdpApp !== "znr" && selectedPdpApp !== "ql") {
    return <PrimaryButtonView text={text} {...button} style={styles.button} />;
  }
  // The two style names are taken out because they are keys of the stylesheet; what remains are
  // the pressed colours, which go to the button as props.
  const { style, textStyle, ...pressed } = BUTTONS[selectedPdpApp];
  return (
    <ButtonHighlight
      label={text}
      {...button}
      {...pressed}
      style={[styles.button, styles[style]]}
      textStyle={styles[textStyle]}
    />
  );
}

const SHADOW = [themeColors.transparentBlack2, themeColors.transparent];

type Props = {
  pdpData: ProductRecord;
  visibility: boolean;
  onChangeVisibility: (visible: boolean) => void;
  _onAddtoBag: (size: ProductSize) => void;
  /**
   * Leaves out the button for the bag; the confirm button isn't affected.
   */
  isAddToBagBtnNotRequired?: boolean;
  /** The button hands the size on as a choice, and says nothing of the bag. */
  onlyConfirms?: boolean;
  /**
   * The table is then for reading, as its rows get no handler.
   */
  isSizeSelectorNotRequired?: boolean;
  /** A press on a row chooses its size on the page at once. */
  choosesAtOnce?: boolean;
  /** The button works also for a size that is in the bag. */
  addsAgain?: boolean;
  /** What is chosen isn't reported. */
  isQuiet?: boolean;
  /**
   * Handed on to the building of the chart.
   */
  from?: string;
  /** Away from the product page, the sizes and the choice are the caller's. */
  own?: { productSize: ProductSize[]; selectedUserSize: Partial<ProductSize> };
};

/** The size guide. A size that is picked in it can go right into the bag. */
export function SizeChartModal({
  pdpData,
  visibility,
  onChangeVisibility,
  _onAddtoBag,
  isAddToBagBtnNotRequired = false,
  onlyConfirms = false,
  isSizeSelectorNotRequired = false,
  choosesAtOnce = false,
  addsAgain = false,
  isQuiet = false,
  from,
  own,
}: Props) {
  const dispatch = useAppDispatch();
  // The caller's values are spread last to replace the store's. The chart itself isn't part of
  // them and still comes from the store.
  const { productSize, productChartSize, selectedUserSize } = { ...usePDPState(), ...own };
  const { colors, pdp_style } = usePdpTheme();
  const look = pdp_style.sizeChart;
  const styles = sizeChartModalStyles(colors);
  const [picked, setPicked] = useState<string>();
  const [inInches, setInInches] = useState(false);
  // With M selected and L pressed, this is L; after closing, the pick is gone and M counts again.
  // An empty text means that nothing is chosen, which disables the button.
  const chosen = picked ?? selectedUserSize.Name ?? "";
  // The hook stands on the left so that it runs in each render. Behind the flag it would be
  // skipped at times and break the order of hooks.
  const isInBag = useIsInBag(pdpData.ProductID, chosen) && !addsAgain;
  const chart = productSizeChart(productChartSize, productSize, { inInches, from });

  // The modal stays mounted while hidden, so the pick and the unit must be reset here or they
  // would greet the shopper at the next opening.
  const close = () => {
    setPicked(undefined);
    setInInches(false);
    onChangeVisibility(false);
  };
  const pick = (name: string) => {
    setPicked(name);
    // A name that matches none of the sizes empties the selection instead of leaving the previous
    // size chosen.
    if (choosesAtOnce) dispatch(setSelectedUserSize(sizeNamed(productSize, name) ?? {}));
    if (!isQuiet) CTPrimeAiViewSizeChart(pdpData);
  };
  // Serves both buttons, so confirming also sets the selection and calls the same callback; what
  // happens to the size there is the caller's matter.
  const add = () => {
    const size = sizeNamed(productSize, chosen);
    close();
    // The modal has closed by now even when no size bears the name; in that case nothing is
    // reported, selected or handed on.
    if (!size) return;
    if (!isQuiet) CTPrimeAiViewSizeChart(pdpData, size);
    // Selected before the callback runs, so that code reading the store from there already finds
    // this size.
    dispatch(setSelectedUserSize(size));
    _onAddtoBag(size);
  };
  // Dismissing the modal goes through close as well, for the same reset. In the button's label
  // empty parts are dropped before joining, so a missing size leaves no double space.
  return (
    <ModalView visibility={visibility} onChangeVisibility={close} title={UIStrings.SIZE_CHART}>
      <ScrollView>
        <View style={styles.titleContainer}>
          <Text style={[look.sizeChartProductName, styles.textStyle]}>{pdpData.Name}</Text>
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
              style={styles.toggleContainer}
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
          <Text style={[look.noSizeChartText, styles.noSizeChartText]}>
            {UIStrings.MSG_SIZEGUIDE_NOT_AVAILABLE}
          </Text>
        )}
        <LinearGradientView colors={SHADOW} style={styles.stepperShadow} />
        <HowToMeasure pdpData={pdpData} />
      </ScrollView>
      {onlyConfirms && <AddButton text={UIStrings.CONFIRM} disabled={!chosen} onPress={add} />}
      {!isAddToBagBtnNotRequired && !onlyConfirms && (
        <AddButton
          text={
            chosen && isInBag
              ? UIStrings.ALREADY_ADDED_TO_CART
              : [UIStrings.ADD_SIZE, showSizeText(chosen), UIStrings.TO_BAG]
                  .filter(Boolean)
                  .join(" ")
          }
          disabled={!chosen || isInBag}
          onPress={add}
        />
      )}
    </ModalView>
  );
}
