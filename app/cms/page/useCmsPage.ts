import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useMemo, useState } from "react";
import { shallowEqual, useSelector } from "react-redux";
import type { Fields } from "../../api/httpClient";
import { inStoreChoice } from "../../api/standard";
import { useAppDispatch, useBrandState, useCoreUserState } from "../../store/accessors";
import type { RootState } from "../../store/store";
import type { AemComponentMap } from "../../utils/cms";
import { logError } from "../../utils/logging/log";
import { blocksOf } from "../pageProvider";
import { NO_ENGAGE_DATA } from "../placements";
import {
  type EngineAnswers,
  type EnginePart,
  type PageStatus,
  pageClosed,
} from "../state/cmsPageSlice";
import { askEngine, loadPage, openPage } from "../state/cmsPageThunks";
import { type PageLoadReport, usePageLoadReport, usePageTrace } from "./usePageReports";

/** What a page knows when it turns to the engine. */
type Loaded<Own> = {
  components: AemComponentMap;
  own?: Own;
  /** The store from which the shopper orders, if any. */
  storeId?: number | string;
};

/** The fields of a request, or nothing to decline it. Other fields make a new request. */
type EngineRequest<Own> = (page: Loaded<Own>) => Fields | undefined;

/** What a screen loads. It may be written anew at each render. */
export type PageDescription<Own = undefined> = {
  /** Below the CMS's address. Several pages are loaded side by side and shown in this order. */
  path: string | readonly string[];
  /** Milliseconds for which a page that came well serves later screens too. */
  keptFor?: number;
  /** The page's own step between loading it and asking the engine. The page goes on without it when it fails. */
  step?: () => Promise<Own | undefined>;
  rails?: EngineRequest<Own>;
  /** With empty `placements` there is nothing to ask for. */
  engage?: EngineRequest<Own>;
  report?: PageLoadReport;
  /** One of `PERFORM_PAGE_NAME`. */
  trace?: string;
};

export type LoadedCmsPage = Omit<ReturnType<typeof useCmsPage>, "own">;

/** Loads a page of the CMS, then its own step, then its rails and personal banners side by side. */
export function useCmsPage<Own = undefined>(description: PageDescription<Own>) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // A screen under others keeps its page when the brand changes.
  const pathList = useHeld(JSON.stringify([description.path].flat()), isFocused);
  const selectedApp = useHeld(useBrandState().selectedApp, isFocused);
  const { paths, status, components, blocks } = usePages(pathList, description.keptFor);
  const [path = ""] = paths;
  const hasPage = status === "loaded" && blocks.length > 0;
  const { own, isDone } = useStep(hasPage && isFocused, pathList, description.step);

  const { customerId } = useCoreUserState();
  const storeId = useSelector((state: RootState) => inStoreChoice(state)?.store?.storeId);
  const shopper = [selectedApp, customerId, storeId];
  const loaded = hasPage && isDone && isFocused && { components, own, storeId };
  const rails = useEngine("rails", path, shopper, loaded && description.rails?.(loaded));
  const banners = loaded && (description.engage?.(loaded) ?? { placements: "" });
  const engage = useEngine("engage", path, shopper, description.engage && banners);

  usePageLoadReport(path, description.report);
  usePageTrace(status === "loading" && path, description.trace);

  return {
    path,
    status,
    components,
    blocks,
    own,
    selectedApp,
    recomProductsData: rails,
    engageData: description.engage ? (engage ?? STILL_TO_COME) : NO_ENGAGE_DATA,
    retry: () => {
      for (const one of paths) dispatch(loadPage(one, description.keptFor));
    },
  };
}

const STILL_TO_COME = {};

/** A page that needs nothing but its components. */
export function useFetchAemData({ uri }: { uri: string }) {
  const { components, status } = useCmsPage({ path: uri });
  return { aemData: components, isAemLoading: status === "loading" };
}

/** Follows a value only while told to. */
function useHeld<T>(value: T, follows: boolean) {
  const [held, hold] = useState(value);
  if (follows && held !== value) hold(value);
  return follows ? value : held;
}

function usePages(pathList: string, keptFor?: number) {
  const dispatch = useAppDispatch();
  const paths = useMemo((): string[] => JSON.parse(pathList), [pathList]);
  useEffect(() => {
    for (const path of paths) dispatch(openPage(path, keptFor));
    return () => {
      for (const path of paths) dispatch(pageClosed(path));
    };
  }, [dispatch, paths, keptFor]);

  const pages = useSelector(
    ({ CmsPageReducer }: RootState) => paths.map((path) => CmsPageReducer.pages[path]),
    shallowEqual,
  );
  return useMemo(() => {
    const maps = pages.map((page) => page?.components ?? {});
    const states = pages.map((page) => page?.status ?? "loading");
    const blocks = blocksOf(...maps);
    // A page that came empty doesn't make up for one that failed.
    const ranks: PageStatus[] = ["loading", blocks.length > 0 ? "loaded" : "failed", "loaded"];
    const status = ranks.find((one) => states.includes(one)) ?? "failed";
    const components: AemComponentMap = Object.assign({}, ...maps);
    return { paths, status, components, blocks };
  }, [paths, pages]);
}

/** Takes a page's own step once. */
function useStep<Own>(mayStart: boolean, page: string, step: PageDescription<Own>["step"]) {
  const [taken, setTaken] = useState<{ page: string; own?: Own }>();
  const isDone = !step || taken?.page === page;
  const take = useEffectEvent(async () => step?.().catch((error) => void logError(error, page)));
  useEffect(() => {
    if (!mayStart || isDone) return;
    let isWanted = true;
    take().then((own) => isWanted && setTaken({ page, own }));
    return () => {
      isWanted = false;
    };
  }, [mayStart, isDone, page]);
  return { isDone, own: isDone ? taken?.own : undefined };
}

function useEngine<Part extends EnginePart>(
  part: Part,
  path: string,
  shopper: unknown[],
  fields?: Fields | false,
) {
  const dispatch = useAppDispatch();
  const entry = useSelector((state: RootState) => state.CmsPageReducer[part][path]);
  // Each answer brings a new `rcs`, which is no reason to ask again.
  const question = fields ? JSON.stringify([{ ...fields, rcs: undefined }, shopper]) : "";
  const ask = useEffectEvent(() => fields && dispatch(askEngine(part, path, question, fields)));
  // The store drops the answer when its customer leaves: then it is asked for again.
  const isMissing = !entry;
  // biome-ignore lint/correctness/useExhaustiveDependencies: all only trigger
  useEffect(() => void ask(), [path, question, isMissing]);
  return entry?.answer as EngineAnswers[Part] | undefined;
}
