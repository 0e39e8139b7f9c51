/*
 * Shows the products of a campaign collection either one per page under a banner or together as a
 * list with a button. Both components get their hits through useProducts, which fixes the route
 * and the brand and leaves only the number to the caller. The request starts from the component
 * itself, ahead of what it renders, so a SectionGate further down does not hold it back. Presses
 * on slider pictures are reported under the collection name.
 */
import { View } from "react-native";
import { ADOBE_STRING_CONSTANTS } from "../../../analytics/pages/vocabulary";
import { API_CONSTANTS } from "../../../api/constants";
import { Pager } from "../../../components/layout/Pager";
import { Picture } from "../../../components/media/Picture";
import { ProductItemVertical } from "../../../components/product/ProductItemVertical";
import { BrandConstants } from "../../../config/brandConstants";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeColors as c } from "../../../theme/palette";
import type { ProductHit } from "../../../utils/catalogue/product";
import type { AemComponent } from "../../../utils/cms";
import { open } from "../../press";
import { usable } from "../../sections";
import { StoryBlock } from "../kinds/StoryBlock";
import { BannerText } from "../parts/BannerText";
import { CtaGroup, fadingCta, justOpen } from "../parts/CtaGroup";
import { SectionGate } from "../parts/SectionGate";
import { anonymous, useShelf } from "../parts/useCollection";
import { ProductPicture, productClicked } from "../rails/ProductStrip";
import { pictureCollectionStyle, productCollectionStyle } from "./styles";

/**
 * Takes the whole component but reads only its collectionId. As it calls a hook, it must itself be
 * called on every render and outside any condition.
 */
const useProducts = ({ collectionId }: AemComponent, limit: number) =>
  useShelf(API_CONSTANTS.CAMPAIGN_FESTIVAL, collectionId, {
    limit,
    fields: anonymous(BrandConstants.BRAND_KEY_BRENVIK),
  });

/**
 * The sheet's type is derived from its factory, so an entry renamed there fails type checking
 * here.
 */
type SliderProps = { hits: ProductHit[]; s: ReturnType<typeof pictureCollectionStyle> };

/**
 * Expects at least one hit; PictureCollection does not mount it for an empty list. The name is
 * read with a guard, so a hit without _source still gets its page, with no name under the picture.
 */
const PictureCollectionSlider = ({ hits, s }: SliderProps) => (
  <Pager
    data={hits}
    renderItem={(hit, index) => (
      <View style={s.page}>
        <ProductPicture
          hit={hit}
          index={index}
          pixels={500}
          fit="contain"
          pictureStyle={s.bannerCarouselImage}
          report={productClicked(ADOBE_STRING_CONSTANTS.COLLECTION)}
        />
        <BannerText lines={2} style={s.name}>
          {hit._source?.Name}
        </BannerText>
      </View>
    )}
    arrowsOnly
    arrowColor={c.bn_night_blue}
    previousStyle={s.arrow}
    nextStyle={s.arrow}
    dotsStyle={s.dots}
    dotStyle={s.dot}
    activeDotStyle={s.activeDot}
    style={s.slider}
  />
);

/**
 * All three colours are optional. Text and underline have defaults in PictureCollection, while a
 * missing bgcolor stays undefined and sets no ground colour.
 */
type Props = { data: AemComponent; bgcolor?: string; textcolor?: string; underlinecolor?: string };

/** A banner over the products of its collection, one at a time. */
export function PictureCollection({
  data,
  bgcolor,
  textcolor = c.textBlack3,
  underlinecolor = c.bn_bright_pink,
}: Props) {
  // The theme hook is called inside the argument list and still counts as a hook, so this line has
  // to remain unconditional.
  const s = pictureCollectionStyle(useAppTheme().colors, textcolor, underlinecolor);
  const hits = useProducts(data, 6);
  // The picture becomes pressable only with a usable link. The slider test compares with 0 on
  // purpose: a bare hits.length would hand the number 0 to React Native, which fails on a value
  // rendered outside a text element.
  return (
    <Picture
      source={usable(data.bgImage)}
      style={[s.bannerContainer, { backgroundColor: bgcolor }]}
    >
      <StoryBlock
        of={data}
        s={s}
        media={{ image: usable(data.image), video: undefined }}
        onPicture={usable(data.targetLink) ? [open(data.targetLink)] : undefined}
      />
      {hits.length > 0 && <PictureCollectionSlider hits={hits} s={s} />}
    </Picture>
  );
}

export function ProductCollection({ data }: Pick<Props, "data">) {
  const s = productCollectionStyle();
  // Asks for eight products against six in the slider, and the list shows each hit it gets.
  const hits = useProducts(data, 8);
  // Hits are keyed by _id, so the ids have to differ within one answer; two equal ones would
  // confuse React when the list changes.
  return (
    <SectionGate of={data}>
      <View style={s.container}>
        <View style={s.flatlistCont}>
          {hits.map((hit, index) => (
            <ProductItemVertical key={hit._id} data={hit} index={index} sectionName="HomePage" />
          ))}
        </View>
        <CtaGroup ctas={[data]} looks={[fadingCta(s.buttonView, s.buttonText)]} steps={justOpen} />
      </View>
    </SectionGate>
  );
}
