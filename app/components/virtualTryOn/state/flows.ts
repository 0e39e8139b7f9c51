import { type BodyForm, MAN, WOMAN } from "./body";
import type { Options } from "./service";

/** Woman, man, boy, girl. */
export type Gender = "0" | "1" | "2" | "3";
export type Looks = { skin: string; hair: string; lips: string; backdrop: string };

/** A tab of the customise sheet: the options that it lists, the look that they set, and its name in reports. */
export type Tab = { title: string; list: keyof Options; look: keyof Looks; key: string };

const tab = (title: string, list: keyof Options, look: keyof Looks, key: string): Tab => ({
  title,
  list,
  look,
  key,
});

const keysOf = (name: string, more?: Partial<Flow["keys"]>): Flow["keys"] => ({
  request: `getVData_body${name && `_${name.toLowerCase()}`}`,
  pictures: `modelPrev${name}`,
  previousStyle: `previousStyle${name}`,
  placement: "modelDim",
  firstLaunch: "firstLaunch",
  backdropId: "theme",
  backdrop: "themeResp",
  ...more,
});

export type Flow = {
  /** The gender in reports. */
  word: string;
  keys: Record<
    | "request"
    | "pictures"
    | "previousStyle"
    | "placement"
    | "firstLaunch"
    | "backdropId"
    | "backdrop",
    string
  >;
  looks: Looks;
  /** Sent in place of what the shopper may have chosen. */
  fixedLooks?: Partial<Looks>;
  tabs: Tab[];
  tabsWithoutBody?: Tab[];
  /** Children have an age range instead. */
  form?: BodyForm;
  /** There is no model before the shopper has given her measures. */
  needsBody?: boolean;
  /** The lipsticks depend on the skin tone. */
  hasShades?: boolean;
  hasFirstVisitCard?: boolean;
  /** Where the model stands, unless the service says so. */
  placement?: { height: `${number}%`; margin: `${number}%` };
  restoresPlacement?: boolean;
  /** The stored backdrop is fetched anew at each opening. */
  renewsBackdrop?: boolean;
  isLingerie?: boolean;
};

const LOOKS = { skin: "3", hair: "6", lips: "4", backdrop: "14" };
const HAIR = tab("Hair Style", "hair", "hair", "hairIndex");
const BACKDROP = tab("Backdrop", "themes", "backdrop", "backDropIndex");
const UPRIGHT = { height: "80%", margin: "20%" } as const;
const CHILD = { looks: LOOKS, fixedLooks: { skin: "", hair: "", lips: "" }, tabs: [BACKDROP] };

const FLOWS: Record<"woman" | "lingerie" | "man" | "boy" | "girl", Flow> = {
  woman: {
    word: "Female",
    keys: keysOf(""),
    looks: LOOKS,
    tabs: [
      tab("Skin Tone", "skin", "skin", "skinIndex"),
      HAIR,
      tab("Lip Color", "lipstick", "lips", "lipsIndex"),
      BACKDROP,
    ],
    tabsWithoutBody: [
      tab("Hair Color", "celeb_hair", "hair", "hairIndex"),
      tab("Lip Color", "celeb_lipstick", "lips", "lipsIndex"),
      { ...BACKDROP, list: "celeb_themes" },
    ],
    form: WOMAN,
    needsBody: true,
    hasShades: true,
    hasFirstVisitCard: true,
    restoresPlacement: true,
    renewsBackdrop: true,
  },
  lingerie: {
    word: "Female",
    keys: keysOf("Lingerie", { backdropId: "theme_lingerie", backdrop: "themeRespLingerie" }),
    looks: LOOKS,
    fixedLooks: { skin: "1" },
    tabs: [HAIR, { ...BACKDROP, key: "backDropIndexLingerie" }],
    form: WOMAN,
    renewsBackdrop: true,
    isLingerie: true,
  },
  man: {
    word: "Male",
    keys: keysOf("Male", { placement: "modelDimMale", firstLaunch: "firstLaunchMale" }),
    looks: { ...LOOKS, hair: "1" },
    fixedLooks: { lips: "" },
    tabs: [
      tab("Skin Tone", "skin_male", "skin", "skinIndexMale"),
      tab("Hair Style", "hair_male", "hair", "hairIndexMale"),
      BACKDROP,
    ],
    form: MAN,
    hasFirstVisitCard: true,
    placement: UPRIGHT,
  },
  boy: { ...CHILD, word: "Boy", keys: keysOf("Boy"), placement: UPRIGHT },
  girl: { ...CHILD, word: "Girl", keys: keysOf("Girl") },
};

/** The keys under which the flows store something. */
export const FLOW_KEYS = Object.values(FLOWS).flatMap(({ keys }) => Object.values(keys));

export function flowOf(gender: Gender, category?: string | number) {
  const woman = String(category) === "1" ? FLOWS.lingerie : FLOWS.woman;
  return { 0: woman, 1: FLOWS.man, 2: FLOWS.boy, 3: FLOWS.girl }[gender];
}

export const AGE_RANGES = ["2-3 YEARS", "4-6 YEARS", "7-9 YEARS", "10-12 YEARS", "13-16 YEARS"];
