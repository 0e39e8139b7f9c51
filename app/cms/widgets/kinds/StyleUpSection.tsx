import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Picture } from "../../../components/media/Picture";
import { themeColors } from "../../../theme/palette";
import { usable } from "../../sections";
import { BannerText } from "../parts/BannerText";
import { SectionGate } from "../parts/SectionGate";
import { StyleUp, type StyleUpProps } from "../parts/StyleUp";
import type { BlockSheet } from "./blockSheet";

type Props = StyleUpProps & {
  s: BlockSheet<"background" | "container", "subTitle" | "title" | "contentText">;
  /** Closes the block. */
  children?: ReactNode;
};

/**
 * The choices of a `StyleUp` on the component's `bgImage`, under those of its texts for which the sheet has a style:
 *
 *     <StyleUpSection component={data} s={s} look={{ rowStyle: s.row, line: <DashedLine />, cta }} />
 */
export function StyleUpSection({ s, children, ...choices }: Props) {
  const { component } = choices;
  return (
    <SectionGate of={component}>
      <Picture source={usable(component.bgImage)} style={s.background}>
        <View style={s.container}>
          {(["subTitle", "title", "contentText"] as const).map(
            (field) =>
              s[field] && (
                <BannerText key={field} isHeading={field === "title"} style={s[field]}>
                  {component[field]}
                </BannerText>
              ),
          )}
          <StyleUp {...choices} />
        </View>
        {children}
      </Picture>
    </SectionGate>
  );
}

// Drawn dash by dash: on iOS, React Native 0.86 dashes a border only where it runs all around.
const DASHES = Array.from({ length: 25 }, (_, at) => at);

/** For under each choice. */
export const DashedLine = () => (
  <View style={styles.line}>
    {DASHES.map((at) => (
      <View key={at} style={styles.dash} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: "row", gap: 3, paddingTop: 5, paddingBottom: 25 },
  dash: { flex: 1, height: 1, backgroundColor: themeColors.textGray3 },
});
