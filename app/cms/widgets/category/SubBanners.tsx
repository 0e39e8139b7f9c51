/*
 * Fits CMS data for banners and collections to shared blocks: a pager, a stack of framed banners,
 * rows of tiles with a larger block above, and a dated offer. Each component splits its sheet
 * between the elements it draws itself and the block it fills, picks the fields to show, and turns
 * links into the steps of a press. Those steps differ between the components in what they open and
 * in the name, position and page that they report.
 */
import { View } from "react-native";
import { Pager } from "../../../components/layout/Pager";
import { AppConstants } from "../../../config/appConstants";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeColors as c } from "../../../theme/palette";
import type { AemComponent, AemItem } from "../../../utils/cms";
import type { EngageData } from "../../placements";
import { bannerPressed, buttonPressed, CATEGORY, nameOf, open, track } from "../../press";
import { usable } from "../../sections";
import { KlvBannerButton } from "../hero/KlvBannerButton";
import { DiscountBanner } from "../home/DiscountBanner";
import { StoryBlock } from "../kinds/StoryBlock";
import { TileSection } from "../kinds/TileSection";
import { TitleBlock } from "../kinds/TitleBlock";
import { BannerText } from "../parts/BannerText";
import { HELD } from "../parts/CtaGroup";
import { SectionGate } from "../parts/SectionGate";
import { HELD_NQ } from "../parts/shapes";
import { ctaPressed, tilePressed } from "../parts/steps";
import { TwoColourBar } from "../parts/TwoColourBar";
import { useCmsItems } from "../parts/useCmsItems";
import * as styles from "./subBannerStyles";

type Props = { data: AemComponent };

/** Banners to swipe through. */
export function SubBannersTLM({ data }: Props) {
  const { colors, fonts } = useAppTheme();
  // The two dot styles go to the pager, and the rest dresses each banner inside it.
  const { dotStyleTLM, activestyleTLM, ...s } = styles.subBannersStyleCLP(colors, fonts);
  return (
    <SectionGate of={data}>
      <TitleBlock of={data} s={styles.subBannersHead()} />
      <Pager
        data={data.items ?? []}
        renderItem={(item) => <StoryBlock of={item} s={s} held={HELD.tlm} onCta={ctaPressed()} />}
        dotStyle={dotStyleTLM}
        activeDotStyle={activestyleTLM}
      />
    </SectionGate>
  );
}

/** Reports name the press by its link, not by a label. */
const linkPressed = (link?: string) => [open(link), buttonPressed(link)];

/** Kelvo's banner on a backdrop, over a row of small cards. */
export function SubBannerCLP({ data = {} }: Partial<Props>) {
  // Feeds both sheets below, so the head and the cards have the same text colour. It is white
  // unless the CMS has a usable one.
  const color = usable(data.textColor) ?? c.white;
  const { subbView, ...s } = styles.subBannerStyle(color);
  // Undefined without a usable picture, and a plain view styled by subbView is then drawn as the
  // backdrop.
  const source = usable(data.bgImageApp);
  // Shared by picture and button, so both open the same link and report it. onCta ignores the
  // label it could be given.
  const steps = linkPressed(data.targetLink);
  return (
    <TileSection
      of={data}
      s={s}
      background={{ source, fit: "stretch" }}
      items={data.items ?? []}
      fields={["title"]}
      shows="all"
      onTile={({ targetLink }) => linkPressed(targetLink)}
    >
      {!source && <View style={subbView} />}
      <StoryBlock
        of={data}
        s={styles.subBannerHead(color)}
        Button={KlvBannerButton}
        onPicture={steps}
        onCta={() => steps}
      />
    </TileSection>
  );
}

type ImageBanner = AemItem & { itemsButton?: { ctaLabel?: string; ctaLink?: string }[] };

/** Framed banners below each other. */
export function ImageBanners({ data }: Props) {
  // list and newText dress elements that are drawn here; what is left goes to each StoryBlock.
  const { list, newText, ...s } = styles.imageBannersStyle();
  // Common to the banners of this widget. Each one adds its own index when it builds its steps.
  const report = { name: nameOf(data), widget: AppConstants.CHILD_CONTAINER_BANNER, on: CATEGORY };
  const banner = (item: ImageBanner, index: number) => {
    // Reads the first button alone. Without itemsButton both names are undefined, and the banner
    // gets an entry in ctas with neither label nor link.
    const { ctaLabel, ctaLink } = item.itemsButton?.[0] ?? {};
    // The picture opens titleLink and the button ctaLink, so one banner can lead to two places.
    // The coloured bar is added just where there is a usable picture for it to lie on.
    return (
      <StoryBlock
        key={index}
        of={item}
        s={s}
        media={{ children: usable(item.appImage) && <TwoColourBar isOnEdge /> }}
        frame={(media) => (
          <>
            {media}
            <BannerText style={newText}>{usable(item.newLabel)}</BannerText>
          </>
        )}
        ctas={[{ ctaLabel, targetLink: ctaLink }]}
        held={HELD_NQ}
        onPicture={[open(usable(item.titleLink)), bannerPressed({ ...report, index })]}
        onCta={ctaPressed({ pfm: item.title })}
      />
    );
  };
  // map hands banner the item and its index, which serves as the key and as the reported position.
  // Missing items leave the list empty.
  return (
    <SectionGate of={data}>
      <View style={list}>{data.items?.map(banner)}</View>
    </SectionGate>
  );
}

/** An offer between its dates, which leads nowhere. */
export const PromoStipBanner = ({ aemData = {} }: { aemData?: AemComponent }) => (
  <DiscountBanner
    data={{ ...aemData, text: usable(aemData.text), endInLabel: undefined }}
    look={styles.promoStipBannerStyle()}
    counter={{
      label: undefined,
      labelStyle: styles.promoStipBannerStyle().endsIn,
      size: 40,
      numberTextStyle: undefined,
      labelTextStyle: undefined,
    }}
    isLink={false}
  />
);

/**
 * Used by both collection widgets below, so their cards show the same fields.
 */
const CARD_TEXTS = ["title", "contentText"];

export function CollectionsCLP({ data, engageData }: Props & { engageData?: EngageData }) {
  const { colors, fonts } = useAppTheme();
  // The filter lets each item through, so cards aren't dropped for a missing picture at this
  // point.
  const { items } = useCmsItems(data, engageData, { shows: () => true, meanwhile: "own" });
  // track(item) stands at the head of a tile's steps, before those from tilePressed. The third
  // argument of the sheet is false here and true in CollectionsCardCLP, which is how one sheet
  // serves both.
  return (
    <TileSection
      of={data}
      s={styles.collectionStyleCLP(colors, fonts, false)}
      heading={data.title}
      text={data.contentText}
      items={items}
      fields={CARD_TEXTS}
      shows="all"
      onTile={(item, index) => [track(item), ...tilePressed({ widget: data.title })(item, index)]}
      held={HELD.tlm}
      onCta={ctaPressed()}
    />
  );
}

/** The same cards under a large one. */
export function CollectionsCardCLP({ data }: Props) {
  const { colors, fonts } = useAppTheme();
  // The large card is made from the same component as the row of cards. Its copy of the data keeps
  // the other fields but takes its title from titleThumbnail, and its button comes from
  // ctaLabelThum and targetLinkThum. The section itself still gets the unchanged data.
  return (
    <TileSection
      of={data}
      s={styles.collectionStyleCLP(colors, fonts, true)}
      fields={CARD_TEXTS}
      shows="all"
      cta={{}}
      onTile={tilePressed({ widget: undefined })}
    >
      <StoryBlock
        of={{ ...data, title: usable(data.titleThumbnail) }}
        s={styles.collectionCardStyleCLP(colors, fonts)}
        caption="on"
        media={{ isShaded: true, children: <View /> }}
        ctas={[{ ctaLabel: usable(data.ctaLabelThum), targetLink: usable(data.targetLinkThum) }]}
        held={HELD.tlm}
        onCta={ctaPressed()}
      />
    </TileSection>
  );
}
