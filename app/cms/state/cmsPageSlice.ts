import type { PayloadAction } from "@reduxjs/toolkit";
import { createFeatureSlice } from "../../store/featureSlice";
import type { RecomWidgetMap } from "../../utils/catalogue/recommendations";
import type { AemComponentMap } from "../../utils/cms";
import type { EngageData } from "../placements";

export type PageStatus = "loading" | "loaded" | "failed";

type Page = {
  status: PageStatus;
  components: AemComponentMap;
  /** How many screens show it. */
  screens: number;
  /** The newest request, whose answer alone counts. */
  request?: string;
  /** The page outlives its screens, and until this time the next screen needn't load it again. */
  keptUntil?: number;
};

/** What the engine has for a page. */
export type EngineAnswers = { rails: RecomWidgetMap | []; engage: EngageData };
export type EnginePart = keyof EngineAnswers;

/** The answer to the former question serves until the new one is there. */
type Asked<Answer> = { question: string; answer?: Answer; hasFailed?: boolean };

type ByPath<Entry> = { [path: string]: Entry | undefined };
type State = {
  pages: ByPath<Page>;
  /** A value that came with the engine's last rails, and goes back with the next request. */
  rcs: string;
} & {
  [Part in EnginePart]: ByPath<Asked<EngineAnswers[Part]>>;
};

type PageRequest = { path: string; request: string };
type Question = { part: EnginePart; path: string; question: string };

const initialState: State = { pages: {}, rails: {}, engage: {}, rcs: "" };

/** All pages of the CMS that screens show, but for the home page. */
export const CmsPageSlice = createFeatureSlice({
  storeKey: "CmsPageReducer",
  initialState,
  ofCustomer: ["rails", "engage", "rcs"],
  reducers: {
    pageOpened: ({ pages, rails, engage }, { payload: path }: PayloadAction<string>) => {
      // What failed is asked again.
      for (const entries of [rails, engage]) if (entries[path]?.hasFailed) delete entries[path];
      pages[path] ??= { status: "loading", components: {}, screens: 0 };
      pages[path].screens++;
    },
    pageClosed: ({ pages, rails, engage }, { payload: path }: PayloadAction<string>) => {
      const page = pages[path];
      if (page && (--page.screens > 0 || page.keptUntil)) return;
      for (const entries of [pages, rails, engage]) delete entries[path];
    },
    pageAsked: (
      { pages, rails, engage },
      { payload: { path, request } }: PayloadAction<PageRequest>,
    ) => {
      if (pages[path]?.keptUntil) for (const entries of [rails, engage]) delete entries[path];
      Object.assign(pages[path] ?? {}, { status: "loading", request, keptUntil: undefined });
    },
    /** Without components the page has failed. */
    pageAnswered: (
      { pages },
      { payload }: PayloadAction<PageRequest & Partial<Pick<Page, "components" | "keptUntil">>>,
    ) => {
      const page = pages[payload.path];
      if (page?.request !== payload.request) return;
      page.status = payload.components ? "loaded" : "failed";
      page.components = payload.components ?? {};
      if (Object.keys(page.components).length > 0) page.keptUntil = payload.keptUntil;
    },
    setRCSValue: (state, { payload }: PayloadAction<string>) => {
      state.rcs = payload;
    },
    engineAsked: (state, { payload: { part, path, question } }: PayloadAction<Question>) => {
      state[part][path] ??= { question };
      state[part][path].question = question;
    },
    engineAnswered: (
      state,
      { payload }: PayloadAction<Question & Asked<EngineAnswers[EnginePart]>>,
    ) => {
      const entry = state[payload.part][payload.path];
      const { question, answer, hasFailed } = payload;
      if (entry?.question === question) Object.assign(entry, { answer, hasFailed });
    },
  },
});

export const {
  pageOpened,
  pageClosed,
  pageAsked,
  pageAnswered,
  engineAsked,
  engineAnswered,
  setRCSValue,
} = CmsPageSlice.actions;
