/*
 * Turns one CMS component into the look section of the selected brand. The looks are gathered from
 * the component's groups, their collections are counted by a hook, and the brand picks one layout
 * out of a table. Some layouts are in that table from the start, the others only once the count
 * has come back with something; until then those brands show nothing.
 */
import { useBrandState } from "../../../store/accessors";
import type { AemComponent, LookEntry } from "../../../utils/cms";
import { pickByBrand } from "../../pageProvider";
import { SectionGate } from "../parts/SectionGate";
import {
  type LookSlide,
  ShopTheLook,
  ShopTheLookKLV,
  ShopTheLookQL,
  ShopTheLookTLM,
  ShopTheLookZNR,
} from "./ShopTheLook";
import { shoptheLookStyle } from "./shopTheLookStyles";
import { useLookCount } from "./useLookCount";

/**
 * The cast to this type checks nothing at run time, so each field is optional and has to be read
 * that way.
 */
type Looks = AemComponent & {
  data?: { items?: { ichildItems?: LookEntry[] }[] };
  itemsCarousel?: LookSlide[];
  lookBookPath?: string;
  tags?: string;
};
type Props = { dataList: AemComponent; from?: string };

/** Outfits of the brand, and the way to its lookbook. */
export function HomeShopTheLookNQ({ dataList, from }: Props) {
  const { selectedApp } = useBrandState();
  const { title, ctaLabel, data, itemsCarousel, lookBookPath, tags } = dataList as Looks;
  // "bn" takes the looks of all groups, as slice with an undefined end keeps everything; other
  // brands take the first group only.
  const groups = data?.items?.slice(0, selectedApp === "bn" ? undefined : 1) ?? [];
  const looks = {
    data: groups.flatMap(({ ichildItems }) => ichildItems ?? []),
    title,
    ctaLabel,
  };
  // Runs for every brand, even those that ignore the count, because a hook must not depend on a
  // condition.
  const { countCategoryIdArray } = useLookCount(looks.data);
  const counted = { ...looks, countCategoryIdArray };
  const s = shoptheLookStyle();
  const isMicrosite = from === "MicrositeProvider";

  // These are only elements: a layout's own code and hooks run for the one that is picked, not for
  // the whole table.
  const always = {
    ql: <ShopTheLookQL {...looks} dataCarousel={itemsCarousel} />,
    znr: <ShopTheLookZNR {...looks} />,
  };
  // With no counted collection this is false, and spreading false adds no keys, so the brand finds
  // no entry and gets null.
  const onceCounted = countCategoryIdArray.length > 0 && {
    bn: (
      <ShopTheLook
        {...counted}
        titlestyle={s.titlestyle}
        image={s.imagestyle}
        textcontainer={isMicrosite ? s.bntextcontainerMicro : s.bntextcontainer}
        bntext={isMicrosite ? s.titlestyleMicro : s.textStyle}
        containerBN={s.containerBN}
      />
    ),
    dv: (
      <ShopTheLook
        {...counted}
        lookBookPath={lookBookPath}
        titlestyle={s.titlestyleDV}
        image={s.imagestyleDV}
        textcontainer={s.dvtextcontainer}
        bntext={s.shopall}
        containerBN={s.containerDV}
      />
    ),
    nq: <ShopTheLook {...counted} lookBookPath={lookBookPath} bntext={s.nqtextcontainer} />,
    gr: (
      <ShopTheLook
        {...counted}
        titlestyle={s.titlestyleGr}
        textcontainer={s.grtextcontainer}
        bntext={s.buttonStyle}
        containerBN={s.containerGR}
      />
    ),
    tlm: <ShopTheLookTLM {...counted} dataCarousel={itemsCarousel} />,
    klv: <ShopTheLookKLV {...counted} tags={tags} />,
  };
  return (
    <SectionGate of={dataList}>
      {pickByBrand(selectedApp, { ...always, ...onceCounted }, null)}
    </SectionGate>
  );
}
