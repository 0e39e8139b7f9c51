/*
 * Makes a store locator page for every brand, with the same words and layout and that brand's own
 * pictures. The page is a hero banner, a strip for help and two gift cards, in that order. Only
 * two things depend on the brand: the component type that carries the cards, and a closing story
 * that one brand gets.
 */
import { AemConstants as T } from "../../../app/cms/aemConstants";
import { BRANDS, type BrandKey } from "../../../app/config/brandKeys";
import type { AemComponent } from "../../../app/utils/cms";
import { componentsOf, list, type Shot } from "../components";
import type { Page } from "../page";

function storeLocator(brand: BrandKey): AemComponent[] {
  const { picture } = componentsOf(brand);
  const slide = (alt: string, seed: number, targetLink: string) => ({
    alt,
    mobileImage: picture(["store", "men", seed], "4x3"),
    items: [{ targetLink }],
  });
  // Gives the same picture, label and link under several field names, because the cards go out as
  // a flash deal banner for `bn` and as image banners for the others. A change to one name alone
  // would make the two differ.
  const gift = (
    title: string,
    contentText: string,
    shot: Shot,
    ctaLabel: string,
    link: string,
  ) => ({
    title,
    imageAlt: title,
    contentText,
    mobileImage: picture(shot, "1x1"),
    appImage: picture(shot, "1x1"),
    ctaLabel,
    targetLink: link,
    titleLink: link,
    itemsButton: [{ ctaLabel, ctaLink: link }],
  });
  // Made on every call, but only `ql` gets it in the list below.
  const story = {
    ":type": T.AEM_TOP_BOTTOM_IMAGE,
    title: "Made to be tried on",
    contentText: "Feel the cloth, find your fit, and take it home the same day.",
    titleColor: "#322F30",
    appImage: picture(["rail", "men", 44], "4x5"),
    ctaLabelOne: "See what's new",
    targetLinkOne: list("new-arrivals"),
  };
  return [
    {
      ":type": T.AEM_HERO_BANNER,
      data: [
        slide("New in our stores", 21, list("new-arrivals")),
        slide("Our flagship store", 22, ""),
      ],
    },
    { ":type": T.AEM_PROMO_BANNER, title: "Need a hand?", items: [{ ctaLabel: "Contact us" }] },
    {
      ":type": brand === "bn" ? T.AEM_FLASHDEAL_BANNER : T.AEM_IMAGE_BANNERS,
      items: [
        gift(
          "Looking for a gift?",
          "We wrap it while you wait.",
          ["stack", "men", 31],
          "Shop gifts",
          list("men"),
        ),
        gift(
          "Just arrived",
          "In our stores before anywhere else.",
          ["flatlay", "men", 32],
          "Shop new",
          list("new-arrivals"),
        ),
      ],
    },
    ...(brand === "ql" ? [story] : []),
  ];
}

export const storeLocatorPages = BRANDS.map(
  (brand): Page => ({
    path: `/${brand}/store-locator`,
    brand,
    // Wrapped in a function, so the components are built when the page is asked for and not on
    // import.
    components: () => storeLocator(brand),
  }),
);
