/*
 * Lays out a made-to-order article as a picture with its chosen options beside it, one line for
 * each entry of a record. monogramValues builds such a record from a bag line, with the labels as
 * keys, and MadeItem prints it in the order of those keys.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { RowMonogram } from "../../screens/bag/state/cartRecords";
import { fontLabel } from "../../screens/monogram/state/monogramFonts";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { Picture } from "../media/Picture";

/**
 * Lowers everything first, so "NAVY BLUE" becomes "Navy Blue". The default covers undefined but
 * not null, which is why monogramValues puts "" in place of nullable fields.
 */
export const capitalised = (text = "") =>
  text.toLowerCase().replace(/\b\w/g, (it) => it.toUpperCase());

/** A line's monogram in words. */
export const monogramValues = (line: RowMonogram) => ({
  Monogram: capitalised(String(line.monogram_placement ?? "")),
  Initials: line.monogram_initials?.toUpperCase(),
  "Font Style": capitalised(fontLabel(line.monogram_font)),
  Color: capitalised(line.monogram_color ?? ""),
});

type Props = {
  image?: string;
  /** Stands under the picture. */
  tag?: ReactNode;
  /**
   * Drawn even when missing, as an empty line; an empty subtitle is left out altogether.
   */
  name?: string;
  subtitle?: string;
  /**
   * The keys are the visible labels. An undefined value still gets its line, with nothing after
   * the colon.
   */
  values: Record<string, string | undefined>;
  /** Its marks. */
  children: ReactNode;
};

/** The picture of something made to order, and beside it what was chosen. */
export const MadeItem = ({ image, tag, name, subtitle, values, children }: Props) => (
  <View style={styles.row}>
    <View style={styles.left}>
      <Picture source={image} fit="contain" style={styles.image} />
      {tag}
    </View>
    <View style={styles.values}>
      <Text style={[styles.text, styles.name]}>{name}</Text>
      {!!subtitle && <Text style={styles.text}>{subtitle}</Text>}
      {Object.entries(values).map(([label, value]) => (
        <Text key={label} style={styles.text}>
          {`${label} : `}
          <Text style={styles.name}>{value}</Text>
        </Text>
      ))}
      {children}
    </View>
  </View>
);

/**
 * The name style changes just font and colour, so it is laid over text or nested in it and takes
 * the size from there. The values column fills the width that the picture of 150 leaves.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start", gap: 14 },
  left: { gap: 4 },
  image: { width: 150, height: 150, borderWidth: 1, borderColor: themeColors.faintGray },
  values: { flex: 1, gap: 2 },
  text: { fontFamily: themeFonts.heebo, fontSize: 13, color: themeColors.lightGray5 },
  name: { fontFamily: themeFonts.heebo_medium, color: themeColors.textBlack1 },
});
