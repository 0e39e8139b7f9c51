import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { pageStyles } from "./styles";

type HeadingProps = {
  title: string;
  /** Stands at the end of the heading's line. */
  action?: ReactNode;
};

export const SectionHeading = ({ title, action }: HeadingProps) => (
  <View style={[pageStyles.apart, styles.heading]}>
    <Text role="heading" style={[pageStyles.heading, styles.title]}>
      {title}
    </Text>
    {action}
  </View>
);

/** A heading over a white panel. */
export const Section = ({ children, ...heading }: HeadingProps & { children: ReactNode }) => (
  <View>
    <SectionHeading {...heading} />
    <View style={pageStyles.panel}>{children}</View>
  </View>
);

type RowProps = { label: string; labelWidth?: `${number}%`; value?: string; children?: ReactNode };

/** A label and its value, which is a text or anything else. */
export const InfoRow = ({ label, labelWidth = "32%", value, children }: RowProps) => (
  <View style={styles.row}>
    <Text style={[pageStyles.label, { width: labelWidth }]}>{label}</Text>
    <View style={pageStyles.grow}>
      {children ?? <Text style={pageStyles.strong}>{value}</Text>}
    </View>
  </View>
);

const styles = StyleSheet.create({
  heading: { minHeight: 44, marginTop: 12, paddingHorizontal: 16 },
  title: { flexShrink: 1 },
  row: { flexDirection: "row" },
});
