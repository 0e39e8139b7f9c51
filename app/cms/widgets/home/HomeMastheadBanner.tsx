/*
 * Draws a horizontally scrolling row of CMS items over a background picture, each a pressable
 * image with a caption under it. The items come from dataList.items, and SectionGate is given the
 * same dataList around them. A press on an image goes through openItem, which pairs opening the
 * item's link with a report of the press. A press on a long caption touches nothing but that
 * caption's own open state.
 */
import { useState } from "react";
import { ScrollView, Text, type TextStyle, View } from "react-native";
import { ADOBE_LINK_NAME } from "../../../analytics/pages/vocabulary";
import { Touch } from "../../../components/buttons/Touch";
import { ImageBackgroundView } from "../../../components/media/ImageView";
import { Picture } from "../../../components/media/Picture";
import type { BrandColors } from "../../../theme/brands";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeFonts } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { withAlpha } from "../../../utils/catalogue/images";
import type { AemComponent, AemItem } from "../../../utils/cms";
import { bannerPressed, HOME, open, press } from "../../press";
import { isNotEmptyAem, usable } from "../../sections";
import { SectionGate } from "../parts/SectionGate";

/**
 * The greatest length at which a caption is shown whole. A text of 45 characters stays as it is;
 * one of 46 is cut to its first 42 and three dots, so the short form is 45 long again.
 */
const LONGEST = 45;

/** A long text opens when it is pressed, and closes again. */
function Caption({ text, style }: { text: string; style: TextStyle }) {
  // Kept per caption, so opening one leaves its neighbours closed. The list keys its items by
  // contentText, so an item with a new text is mounted afresh and starts closed.
  const [isOpen, setOpen] = useState(false);
  const isLong = text.length > LONGEST;
  const shown = isLong && !isOpen ? `${text.slice(0, LONGEST - 3)}...` : text;
  const name = <Text style={style}>{shown}</Text>;
  // A short text is returned without a Touch, so it offers nothing to press or expand.
  return isLong ? (
    <Touch aria-expanded={isOpen} onPress={() => setOpen(!isOpen)}>
      {name}
    </Touch>
  ) : (
    name
  );
}

type Props = { dataList?: AemComponent; icid?: string };

/** What the brand promises its shoppers, each with a mark that leads to more about it. */
export function HomeMastheadBanner({ dataList = {}, icid }: Props) {
  const s = homeMastheadBannerstyles(useAppTheme().colors, W / 3);
  // The reported index counts from 0 in dataList.items. Nothing is filtered out before the map, so
  // items without an image count too.
  const openItem = ({ targetLink, contentText }: AemItem, index: number) =>
    press(
      open(targetLink),
      bannerPressed({
        name: contentText?.trim(),
        index,
        icid,
        link: ADOBE_LINK_NAME.IMAGE_CLICK,
        on: HOME,
      }),
    );
  // Image and caption are checked apart: an item with just one of them shows that one, and an item
  // with neither still takes up its third of W in the row. The key is contentText, so the texts
  // have to differ within one list.
  return (
    <SectionGate of={dataList}>
      <ImageBackgroundView imageSource={usable(dataList.bgImage)} style={s.container}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          {dataList.items?.map((item, index) => (
            <View key={item.contentText} style={s.itemContainer}>
              {isNotEmptyAem(item.image) && (
                <Touch role="link" label={item.contentText} onPress={() => openItem(item, index)}>
                  <Picture source={withAlpha(item.image)} style={s.itemImage} />
                </Touch>
              )}
              {isNotEmptyAem(item.contentText) && (
                <Caption text={item.contentText} style={s.itemName} />
              )}
            </View>
          ))}
        </ScrollView>
      </ImageBackgroundView>
    </SectionGate>
  );
}

const homeMastheadBannerstyles = sheet((colors: BrandColors, width: number) => ({
  container: { marginBottom: 40, paddingVertical: 15, backgroundColor: colors.placeholder },
  itemContainer: { width, alignItems: "center", paddingVertical: 10, paddingHorizontal: 15 },
  itemImage: { width: 80, height: 80 },
  itemName: {
    marginVertical: 5,
    fontFamily: themeFonts.kaiseitokuminRegular,
    fontSize: 12,
    textAlign: "center",
    color: themeColors.white,
  },
}));
