import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import type { RecomWidget } from "../../../utils/catalogue/recommendations";
import type { AemComponent } from "../../../utils/cms";
import { press, type Step } from "../../press";
import { usable } from "../../sections";
import { BannerText } from "../parts/BannerText";
import { CtaGroup, fadingCta } from "../parts/CtaGroup";
import { MediaBlock } from "../parts/MediaBlock";
import { SectionGate } from "../parts/SectionGate";
import type { CardLook } from "../rails/ProductCard";
import { ProductRail } from "../rails/ProductRail";
import { oneList } from "../rails/useRailTabs";
import type { BlockSheet } from "./blockSheet";

type Props = {
  of: AemComponent;
  /** What the engine has for the component. Without a product nothing shows. */
  products?: RecomWidget;
  s: BlockSheet<
    "container" | "picture" | "panel" | "titleRow" | "cta" | "list" | "track" | "thumb",
    "title" | "ctaText"
  >;
  /** Left out, the component's. Reports name the rail by it. */
  title?: string;
  /** Of the picture, where the sheet gives it no height. */
  ratio?: number;
  /** A mark before the title alone, or before title and button. */
  titleMark?: ReactNode;
  panelMark?: ReactNode;
  card?: CardLook;
  onPicture: Step[];
  /** Left out, the title, or the panel around it, takes no press. */
  onTitle?: Step[];
  onPanel?: Step[];
  onCta: Step[];
};

/**
 * The component's `image` with a panel under it, over the products that the engine chose. A row gives the sheet and
 * the steps of each press:
 *
 *     <DesignerPicks of={data} products={recomProducts} s={picksStyles()} onPicture={[go]} onCta={[go, report]} />
 */
export function DesignerPicks(props: Props) {
  const { of, products, s, title = of.title, onTitle, onPanel } = props;
  if (!products?.hits?.length) return null;
  const heading = (
    <View pointerEvents="none" style={s.titleRow}>
      {props.titleMark}
      <BannerText isHeading style={s.title}>
        {title}
      </BannerText>
    </View>
  );
  return (
    <SectionGate of={of}>
      <View style={s.container}>
        <MediaBlock
          image={usable(of.image)}
          ratio={props.ratio}
          style={s.picture}
          label={title}
          onPress={() => press(...props.onPicture)}
        />
        <View style={s.panel}>
          {onPanel && (
            <Touch
              role="link"
              label={title}
              onPress={() => press(...onPanel)}
              style={StyleSheet.absoluteFill}
            />
          )}
          {props.panelMark}
          <View pointerEvents="box-none" style={styles.words}>
            {onTitle ? (
              <Touch role="link" onPress={() => press(...onTitle)}>
                {heading}
              </Touch>
            ) : (
              heading
            )}
            <CtaGroup ctas={[of]} looks={[fadingCta(s.cta, s.ctaText)]} steps={() => props.onCta} />
          </View>
        </View>
        <ProductRail
          rail={oneList(products)}
          section={title}
          look={{
            listStyle: s.list,
            card: props.card,
            thumb: { style: s.track, thumbStyle: s.thumb },
          }}
        />
      </View>
    </SectionGate>
  );
}

const styles = StyleSheet.create({ words: { flexShrink: 1 } });
