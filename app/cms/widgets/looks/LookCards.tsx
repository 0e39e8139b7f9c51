import type { ReactNode } from "react";
import {
  type ScrollViewProps,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { shareText } from "../../../analytics/shareText";
import { Touch } from "../../../components/buttons/Touch";
import { withPreventDoubleClick } from "../../../components/buttons/withPreventDoubleClick";
import { Icon } from "../../../components/media/Icon";
import { Picture, type PictureFit } from "../../../components/media/Picture";
import { AppConstants } from "../../../config/appConstants";
import type { AnyBrandName } from "../../../config/brandKeys";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { useBrandState, useConfigState } from "../../../store/accessors";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import type { LookEntry } from "../../../utils/cms";
import { cardPressed, press } from "../../press";
import { usable } from "../../sections";
import { TileList } from "../parts/TileList";

type CardsProps = {
  /** All looks. The screen of an opened look gets them too. */
  data: readonly LookEntry[];
  /** The looks of this row, if these aren't all. */
  row?: readonly LookEntry[];
  /** Which of them get a card. */
  shows?: (look: LookEntry, at: number) => boolean;
  layout?: "rail" | "stack";
  s: { contentContainer?: ViewStyle; imageContainer: ViewStyle; itemImage: ViewStyle };
  pictureOf?: (look: LookEntry) => string | undefined;
  fit?: PictureFit;
  /** More for the screen of the look. */
  params?: (at: number) => { currentTab?: number; lookBookUri?: string; tags?: string };
  scroll?: ScrollViewProps;
  /** On the corner of a card. */
  children: (look: LookEntry) => ReactNode;
};

/** Looks side by side or one below the other, each of which opens. */
export function LookCards({
  data,
  row = data,
  shows = () => true,
  layout,
  s,
  pictureOf = ({ appImage }) => appImage,
  fit,
  params,
  scroll,
  children,
}: CardsProps) {
  const cards = row.map((look, at) => ({ look, at })).filter(({ look, at }) => shows(look, at));
  if (cards.length === 0) return null;
  const openLook = ({ look, at }: (typeof cards)[number]) => {
    const go = () =>
      NavigationService.navigate(navigationRef, ROUTE_NAMES.LOOK_BOOK_SCREEN, {
        id: look.collectionId,
        uniqueID: look.uniqueId,
        items: data,
        ...params?.(at),
      });
    press(go, cardPressed(look.title?.trim(), AppConstants.SHOP_THE_LOOK_BANNER, at));
  };
  return (
    <TileList
      items={cards.map((card) => ({ ...card, title: card.look.title }))}
      layout={layout}
      style={s.contentContainer}
      tileStyle={s.imageContainer}
      scroll={scroll}
      onPress={openLook}
    >
      {({ look }) => (
        <>
          <Picture source={usable(pictureOf(look))} fit={fit} style={s.itemImage} />
          {children(look)}
        </>
      )}
    </TileList>
  );
}

const GuardedTouch = withPreventDoubleClick(Touch);

type ShareProps = {
  look: LookEntry;
  /** The name of its look-book, unless that is the brand's default one. */
  book?: string;
  color?: string;
  style?: ViewStyle;
  /** With it the button has a label and stands in a row; without, on the corner of a picture. */
  labelStyle?: TextStyle;
};

export function ShareButton({
  look: { title = "", uniqueId = "" },
  book,
  color = themeColors.black,
  style,
  labelStyle,
}: ShareProps) {
  const { selectedApp = "" } = useBrandState();
  const { AppConfig } = useConfigState();
  const shop = AppConfig?.WebUrl[selectedApp.toUpperCase() as AnyBrandName];
  const link = `${shop}/lookbook${book ? `/${book}` : ""}/view?uid=${encodeURIComponent(uniqueId)}`;
  return (
    <GuardedTouch
      label={`Share ${title}`}
      hitSlop={10}
      onPress={() => shareText({ Name: title }, title, link)}
      style={[labelStyle ? styles.labelled : styles.corner, style]}
    >
      <Icon name="IC_SHARE" size={18} color={color} />
      {labelStyle && <Text style={labelStyle}>{UIStrings.SHARE}</Text>}
    </GuardedTouch>
  );
}

/** Marks a picture as a look. */
export function LookBadge({
  size,
  color,
  style,
}: {
  size: number;
  color?: string;
  style: ViewStyle;
}) {
  const { colors } = useAppTheme();
  return (
    <View style={[styles.corner, style]}>
      <Icon name="IC_LOOKBOOK" size={size} color={color ?? colors.pdpIcNotify} />
    </View>
  );
}

const styles = StyleSheet.create({
  labelled: { flexDirection: "row", alignItems: "center", gap: 4 },
  corner: {
    position: "absolute",
    top: 10,
    end: 10,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: themeColors.white,
  },
});
