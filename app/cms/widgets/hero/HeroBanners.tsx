import { useRef, useState } from "react";
import { Pager } from "../../../components/Pager";
import { Shimmer } from "../../../components/Shimmer";
import type { BrandKey } from "../../../config/brandKeys";
import type { AemComponent } from "../../../utils/cms";
import type { EngageData } from "../../placements";
import { showSection } from "../../sections";
import { SectionGate } from "../SectionGate";
import { useCmsItems } from "../useCmsItems";
import { HeroSlide } from "./HeroSlide";
import { type HeroPage, heroHeight, heroLook, isSlide } from "./heroLooks";

type Props = {
  dataList?: AemComponent;
  engageData?: EngageData;
  page?: HeroPage;
  /** The campaign of the page, where it has one. */
  icid?: string;
  subBrand?: string;
};

/** Reports count a carousel's turns through five rounds; the last two then repeat. */
export function useTurns(count: number) {
  const position = useRef(0);
  const turnedTo = (index: number) => {
    const steps = (index - (position.current % count) + count) % count;
    const isBack = count > 2 && steps === count - 1;
    position.current = isBack ? (position.current || count) - 1 : position.current + steps;
    if (position.current >= 5 * count - 1) position.current -= 2 * count;
  };
  return [() => position.current, turnedTo] as const;
}

/** The slides that open a page. They turn by themselves, except while a video plays. */
function HeroBanners({
  brand,
  dataList = {},
  engageData,
  page = "home",
  icid,
  subBrand,
}: Props & { brand: BrandKey }) {
  const look = heroLook(brand, page, dataList.bannerType);
  const height = heroHeight(brand, page, dataList.bannerType);
  const { items, isPending } = useCmsItems(dataList, engageData);
  const slides = items.filter(showSection).filter(isSlide(look));
  const [isPlaying, setPlaying] = useState(false);
  const [position, turnedTo] = useTurns(slides.length);
  const isStill = isPlaying || (page === "category" && (brand === "tlm" || brand === "ql"));
  return (
    <SectionGate of={dataList}>
      {isPending && <Shimmer style={{ height }} />}
      {slides.length > 0 && (
        <Pager
          key={slides.length}
          data={slides}
          renderItem={(item, index, isShown) => (
            <HeroSlide
              item={item}
              look={look}
              height={height}
              isShown={isShown}
              isFirst={index === 0}
              position={position}
              icid={icid}
              subBrand={subBrand}
              onPlayChange={setPlaying}
            />
          )}
          loop
          autoPlay={isStill ? 0 : look.stays}
          onIndexChange={turnedTo}
          showDots={!!look.dots}
          {...look.dots}
          dotsStyle={{ position: "absolute", start: 0, end: 0, bottom: look.dots?.bottom }}
          showArrows={!!look.arrows}
          arrowColor={look.arrows}
          style={{ height: height + (look.foot ?? 0) }}
        />
      )}
    </SectionGate>
  );
}

export const HomeBannersTLM = (props: Props) => <HeroBanners brand="tlm" {...props} />;
export const HomeBannersDV = (props: Props) => <HeroBanners brand="dv" {...props} />;
export const HomeBannerNQ = (props: Props) => <HeroBanners brand="nq" {...props} />;
export const HomeBannersKlv = (props: Props) => <HeroBanners brand="klv" {...props} />;
export const HomeBannersQL = (props: Props) => <HeroBanners brand="ql" {...props} />;
export const HomeBannersGR = (props: Props) => <HeroBanners brand="gr" {...props} />;
/** Also for brands without slides of their own. */
export const HomeBannersBN = ({ selectedApp, ...props }: Props & { selectedApp?: string }) => (
  <HeroBanners brand={selectedApp === "znr" ? "znr" : "bn"} {...props} />
);
