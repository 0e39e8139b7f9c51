import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { shareText } from "../../../analytics/shareText";
import { ButtonHighlight } from "../../../components/ButtonHighlight";
import { Icon } from "../../../components/Icon";
import { Picture } from "../../../components/Picture";
import { ScrollThumb, useRail } from "../../../components/ScrollThumb";
import { Touch } from "../../../components/Touch";
import { withPreventDoubleClick } from "../../../components/withPreventDoubleClick";
import { AppConstants } from "../../../config/appConstants";
import type { AnyBrandName, BrandKey } from "../../../config/brandKeys";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { useBrandState, useConfigState } from "../../../store/accessors";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import type { AemComponent, LookEntry } from "../../../utils/cms";
import { buttonPressed, cardPressed, press } from "../../press";
import { usable } from "../../sections";
import { BannerText } from "../BannerText";
import { CricketBall } from "../CricketBall";
import { SectionGate } from "../SectionGate";
import { TileList } from "../TileList";
import { type LookSlide, StackedSlides, TurningSlides } from "./LookSlides";
import { type LooksLook, SHOP_THE_LOOK } from "./lookLooks";
import { useLookCount } from "./useLookCount";

type Looks = AemComponent & {
  data?: { items?: { ichildItems?: LookEntry[] }[] };
  itemsCarousel?: LookSlide[];
  lookBookPath?: string;
  tags?: string;
};
type Props = { dataList: AemComponent; from?: string };

const ShareButton = withPreventDoubleClick(Touch);

/** On the corner of a look: a button that shares it, or only a mark. */
function Corner({ item, look }: { item: LookEntry; look: LooksLook }) {
  const { colors } = useAppTheme();
  const { selectedApp = "" } = useBrandState();
  const { AppConfig } = useConfigState();
  if (look.badge) {
    return (
      <View style={[styles.corner, { width: look.badge, height: look.badge }]}>
        <Icon name="IC_LOOKBOOK" size={look.badge - 14} color={colors.pdpIcNotify} />
      </View>
    );
  }
  const shop = AppConfig?.WebUrl[selectedApp.toUpperCase() as AnyBrandName];
  const { title = "", uniqueId } = item;
  return (
    <ShareButton
      label={`Share ${title}`}
      hitSlop={10}
      onPress={() => shareText({ Name: title }, title, `${shop}/lookbook/view?uid=${uniqueId}`)}
      style={[styles.corner, { width: 30, height: 30 }]}
    >
      <Icon name="IC_SHARE" size={18} color={look.shareColor} />
    </ShareButton>
  );
}

function ShopTheLook({ dataList, from, look }: Props & { dataList: Looks; look: LooksLook }) {
  const [slide, setSlide] = useState(0);
  const [place, placeProps] = useRail();
  const { title, ctaLabel, data, itemsCarousel, lookBookPath, tags } = dataList;
  const groups = data?.items?.slice(0, look.hasAllGroups ? undefined : 1) ?? [];
  const looks = groups.flatMap(({ ichildItems }) => ichildItems ?? []);
  const hasProducts = useLookCount(looks);
  const slides = (look.slides && itemsCarousel) || [];
  const book = look.hasOwnBook ? lookBookPath : undefined;

  const ofSlide =
    look.slides === "turning"
      ? looks.filter(
          ({ itemsImages }) =>
            itemsImages?.[0] && itemsImages[0].tagCarousel === slides[slide]?.tagCarousel,
        )
      : looks;
  const shown = ofSlide
    .map((item, at) => ({ ...item, at }))
    .slice(0, look.most)
    .filter((item) => !look.isCounted || hasProducts(item));
  // All must know of products before the block opens; later only single looks go.
  if (look.isCounted && !looks.some(hasProducts)) return null;

  const openLook = ({ at, ...item }: (typeof shown)[number]) => {
    const go = () =>
      NavigationService.navigate(navigationRef, ROUTE_NAMES.LOOK_BOOK_SCREEN, {
        id: item.collectionId,
        uniqueID: item.uniqueId,
        items: looks,
        ...(look.most && { currentTab: at + 1, lookBookUri: book ?? "" }),
        ...(look.isTagged && { tags }),
      });
    press(go, cardPressed(item.title?.trim(), AppConstants.SHOP_THE_LOOK_BANNER, at));
  };
  const openBook = (label: string) => {
    const go = () =>
      NavigationService.navigate(navigationRef, ROUTE_NAMES.LOOK_BOOK_GALLERY, {
        lookBookPath: book,
      });
    press(go, buttonPressed(label.toLowerCase()));
  };
  const pictureOf = ({ appImage, itemsImages }: LookEntry) =>
    look.isTagged ? itemsImages?.find((image) => image.tags === tags)?.appLImage : appImage;
  const label = usable(ctaLabel);
  const Button = look.Button ?? ButtonHighlight;
  return (
    <View style={look.style}>
      <View style={styles.head}>
        {look.hasBalls && <CricketBall />}
        <BannerText isHeading style={look.title}>
          {title}
        </BannerText>
        {look.hasBalls && <CricketBall />}
      </View>
      {slides.length > 0 &&
        (look.slides === "turning" ? (
          <TurningSlides slides={slides} onTurn={setSlide} />
        ) : (
          <StackedSlides slides={slides} onPress={openBook} />
        ))}
      {shown.length > 0 && (
        <TileList
          key={slide} // the looks of another slide begin at the start
          items={shown}
          style={styles.list}
          scroll={!!look.thumb && placeProps}
          onPress={openLook}
        >
          {(item) => (
            <>
              <Picture
                source={usable(pictureOf(item))}
                fit={look.isWhole ? "contain" : "cover"}
                style={look.image()}
              />
              <Corner item={item} look={look} />
            </>
          )}
        </TileList>
      )}
      {look.thumb && <ScrollThumb rail={place} {...look.thumb} />}
      {label && (
        <View style={styles.foot}>
          <Button
            {...((from === "MicrositeProvider" && look.micrositeCta) || look.cta)}
            label={label}
            onPress={() => openBook(label)}
          />
        </View>
      )}
    </View>
  );
}

/** Outfits of the brand, and the way to its lookbook. */
export function HomeShopTheLookNQ(props: Props) {
  const { selectedApp } = useBrandState();
  const look = SHOP_THE_LOOK[selectedApp as BrandKey];
  return (
    <SectionGate of={props.dataList}>
      {look && <ShopTheLook {...props} dataList={props.dataList as Looks} look={look} />}
    </SectionGate>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  foot: { alignItems: "center" },
  list: { paddingHorizontal: 20, paddingVertical: 15, gap: 10 },
  corner: {
    position: "absolute",
    top: 10,
    end: 10,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 20,
    backgroundColor: themeColors.white,
  },
});
