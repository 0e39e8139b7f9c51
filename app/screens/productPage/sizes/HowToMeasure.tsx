/*
 * Draws what follows the table of sizes: notes for shoes, or a body picture for other products,
 * and then the measuring steps that came with the size chart. The steps and the preferred gender
 * are read from the chart in the store, the rest from the product handed in. The kind of product
 * decides the upper part alone, so shoes can have written steps below their notes too.
 */
import { Fragment } from "react";
import { Text, View } from "react-native";
import { Icon } from "../../../components/media/Icon";
import { ImageView } from "../../../components/media/ImageView";
import { SvgUriView } from "../../../components/media/SvgUriView";
import { UIStrings } from "../../../config/uiStrings";
import { usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { getImageSrc } from "../../../utils/catalogue/images";
import type { ProductRecord } from "../../../utils/catalogue/product";
import { sizeChartModalStyles } from "./chartStyles";
import { isFootwear } from "./isFootwear";

const { BOYS, GIRLS, MEN, WOMEN, HOW_TO_MEASURE } = UIStrings;

/** A body with the lines along which to measure, and how it is drawn. */
const SIZE_CHART = {
  [MEN]: ["Icons/sizechart_men.svg", "chartImageMen"],
  [WOMEN]: ["Icons/sizechart_women.svg", "chartImageWomen"],
  [BOYS]: ["Icons/sizechart_kids.svg", "chartImageKids"],
  [GIRLS]: ["Icons/sizechart_kids.svg", "chartImageKids"],
} as const;

function BodyPicture({ gender = "" }: { gender?: string }) {
  const styles = sizeChartModalStyles(usePdpTheme().colors);
  // The cast merely satisfies the type checker. A gender that isn't spelled exactly like one of
  // the four texts, or is left out, finds no entry, and the next line then draws nothing.
  const picture = SIZE_CHART[gender as keyof typeof SIZE_CHART];
  if (!picture) return null;
  const [file, look] = picture;
  // The look's entries go in both as props and as a style, so a change to one of them in the
  // stylesheet reaches the drawing both ways.
  return <SvgUriView uri={getImageSrc(file)} {...styles[look]} style={styles[look]} />;
}

function FootwearNotes() {
  const styles = sizeChartModalStyles(usePdpTheme().colors);
  // The first text takes the stronger label and the others follow below it in the second style.
  // Those others serve as React keys, so they must differ within one hint.
  const hint = (...[first, ...more]: string[]) => (
    <View style={styles.footwearMeasureSubContainer}>
      <Icon name="IC_BULB" />
      <View style={styles.footwearMeasureText}>
        <Text style={styles.footwearMeasureLabel1}>{first}</Text>
        {more.map((text) => (
          <Text key={text} style={styles.footwearMeasureLabel2}>
            {text}
          </Text>
        ))}
      </View>
    </View>
  );
  const heading = (text: string) => (
    <Text role="heading" style={styles.footwearMeasureHeadingText}>
      {text}
    </Text>
  );
  return (
    <View style={styles.footwearMeasureContainer}>
      {heading(UIStrings.FOOTWEAR_MEASUREMENT)}
      {hint(
        UIStrings.FOOTWEAR_IN_BETWEEN,
        UIStrings.FOOTWEAR_IN_BETWEEN_TIGHT,
        UIStrings.FOOTWEAR_IN_BETWEEN_LOOSE,
      )}
      {heading(HOW_TO_MEASURE)}
      <ImageView
        imageSource={getImageSrc("Icons/howtomeasure_desktop.png?w=800")}
        resizeMode="contain"
        style={styles.chartImageFootwear}
      />
      {hint(UIStrings.FOOTWEAR_BEST_FIT)}
    </View>
  );
}

/** What belongs to the table of sizes: where to put the tape. */
export function HowToMeasure({ pdpData }: { pdpData: ProductRecord }) {
  // The chart's gender goes before the product's, which steps in when the chart gives none.
  // Without steps the list is empty and the whole block below, heading included, is left out.
  // Titles are the keys of the steps, so they must differ.
  const { gender = pdpData.Gender, HowToMeasurecontent = [] } = usePDPState().productChartSize;
  const styles = sizeChartModalStyles(usePdpTheme().colors);
  return (
    <>
      {isFootwear(pdpData) ? <FootwearNotes /> : <BodyPicture gender={gender} />}
      {HowToMeasurecontent.length > 0 && (
        <View style={styles.measureContainer}>
          <Text role="heading" style={styles.measureHeadingText}>
            {HOW_TO_MEASURE}
          </Text>
          {HowToMeasurecontent.map(({ title, content }) => (
            <Fragment key={title}>
              <View style={styles.measureSeparator} />
              <View style={styles.measureSubContainer}>
                <Text style={styles.measureTitleText}>{title}</Text>
                <Text style={styles.measureContentText}>{content}</Text>
              </View>
            </Fragment>
          ))}
        </View>
      )}
    </>
  );
}
