/*
 * Draws the channels of customer care over a banner picture, each with an icon, a title and lines
 * of text, parts of which can be pressed. The page's data goes through `channelsReader`,
 * `channelLines` turns a channel's text into rows of pieces, and `ChannelPiece` draws a piece and
 * decides where a press leads. A channel's position in the list has a meaning for `channelLines`,
 * so reordering or filtering the list changes what can be pressed.
 */
import { useNavigation } from "@react-navigation/native";
import { StyleSheet, Text, View } from "react-native";
import * as v from "valibot";
import { listOf, recordOf, text } from "../../../api/reading";
import { usable } from "../../../cms/sections";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { Picture } from "../../../components/media/Picture";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService } from "../../../navigation/service";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import type { AemComponent } from "../../../utils/cms";
import { openLink } from "../../../utils/device/contact";
import { helpStyles } from "../styles";
import { channelLines, GRIEVANCE, type Piece } from "./channelLines";

/**
 * A channel may list several contacts, but the banner shows the first one alone.
 */
const channelsReader = listOf(
  recordOf({ icon: text, itemsContact: listOf(recordOf({ title: text, contentText: text })) }),
);

/**
 * `look` sets the color, the underline and the chat icon, while `target` alone decides whether the
 * piece can be pressed. A plain piece may have a target too.
 */
function ChannelPiece({ text, look, target }: Piece) {
  const navigation = useNavigation();
  // `styles.link` comes last so that its gold replaces the white of `styles.text`.
  const words = (
    <Text style={[helpStyles.text, styles.text, look !== "plain" && styles.link]}>{text}</Text>
  );
  // This return has to stay below the hook, which must run at every render.
  if (!target) return words;
  // `GRIEVANCE` is a mark and not an address, so it is sorted out before `openLink`, which takes
  // addresses such as "tel:18001234567".
  const open = () =>
    target === GRIEVANCE
      ? NavigationService.navigate(navigation, ROUTE_NAMES.TERMS_AND_CONDITION, {
          grievanceVisibility: true,
        })
      : openLink(target);
  return (
    <Touch role="link" hitSlop={4} onPress={open} style={[helpStyles.row, styles.piece]}>
      {words}
      {look === "chat" && <Icon name="IC_CHAT" size={22} color={themeColors.gr_gold} />}
    </Touch>
  );
}

/**
 * Rows have nothing of their own to tell them apart, so their position is the key. Pieces are
 * keyed by their text, which should differ within a row.
 */
const SeparateNoView = ({ lines }: { lines: Piece[][] }) =>
  [...lines.entries()].map(([at, pieces]) => (
    <View key={at} style={styles.line}>
      {pieces.map((piece) => (
        <ChannelPiece key={piece.text} {...piece} />
      ))}
    </View>
  ));

/** The channels of customer care. */
export function ContactUsDetailHeroBanner({ data }: { data: AemComponent }) {
  const { fonts } = useAppTheme();
  // Without a usable picture nothing is drawn, the channels included, since they lie on top of it.
  const picture = usable(data.appBgImage);
  if (!picture) return null;
  // Positions count from 0 over this list. Those at 3 and 4 have a label before a colon, and the
  // label at 4 leads to the survey.
  const channels = v.parse(channelsReader, data.items);
  return (
    <Picture source={picture} priority="high">
      <View style={styles.shade}>
        {usable(data.title) && (
          <Text role="heading" style={[helpStyles.bannerTitle, { fontFamily: fonts.font2 }]}>
            {data.title}
          </Text>
        )}
        {[...channels.entries()].map(([position, { icon, itemsContact }]) => (
          <View key={position} style={styles.channel}>
            <View style={styles.iconColumn}>
              <Picture
                source={icon && icon + UIStrings.IMG_EXTENSION_CONTACTUS}
                fit="contain"
                style={styles.icon}
              />
            </View>
            <View style={[helpStyles.fill, styles.lines]}>
              <Text style={[helpStyles.text, styles.text, styles.title]}>
                {itemsContact?.[0]?.title}
              </Text>
              <SeparateNoView
                lines={channelLines(itemsContact?.[0]?.contentText ?? "", position)}
              />
            </View>
          </View>
        ))}
      </View>
    </Picture>
  );
}

const styles = StyleSheet.create({
  shade: { gap: 24, paddingTop: 30, paddingBottom: 47, backgroundColor: "rgba(0, 0, 0, 0.78)" },
  channel: { flexDirection: "row", paddingEnd: 16 },
  iconColumn: { width: "30%", alignItems: "center" },
  icon: { width: 64, height: 64 },
  lines: { gap: 4 },
  line: { flexDirection: "row", flexWrap: "wrap", columnGap: 8 },
  piece: { flexShrink: 1 },
  title: { fontSize: 16 },
  text: { flexShrink: 1, textTransform: "uppercase", color: themeColors.white },
  link: { textDecorationLine: "underline", color: themeColors.gr_gold },
});
