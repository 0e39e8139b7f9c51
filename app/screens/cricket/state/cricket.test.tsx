/*
 * Checks the two parts of the campaign that decide something without a screen: afterAnswer, which
 * picks the next step, and WorldCupProvider, which picks the widget. Both run as tables of cases,
 * and no component is rendered.
 */
import type { ReactElement } from "react";
import { AemConstants as T } from "../../../cms/aemConstants";
import { buildWidget } from "../../../cms/pageProvider";
import { WorldCupProvider } from "../landing/cricketPage";
import { cricketPredictionTexts } from "./cricketPredictionTexts";
import { afterAnswer } from "./game";

const ONE = "predictMatchOne";
const TWO = "predictMatchTwo";
const DONE = "predictSuccess";
const TAKEN = { success: true };
const AGAIN = "ALREADY_SUBMITTED";
const refused = (code: string) => ({ success: false, msg: [code] });

// The row type is derived from afterAnswer, so a change of its signature shows up here. The
// telling pair is ALREADY_SUBMITTED at the first match: with two games it moves on to the second,
// with one it stays. The null stands for no answer at all.
test.each<[...Parameters<typeof afterAnswer>, ReturnType<typeof afterAnswer>]>([
  [ONE, 1, TAKEN, { step: DONE, entered: 1, registeredAfter: 2000 }],
  [ONE, 2, TAKEN, { step: TWO, entered: 1 }],
  [TWO, 3, TAKEN, { step: DONE, entered: 2, registeredAfter: 200 }],
  [ONE, 1, refused(AGAIN), { step: ONE, toast: AGAIN }],
  [ONE, 2, refused(AGAIN), { step: TWO, toast: AGAIN }],
  [TWO, 2, refused(AGAIN), { step: TWO, toast: AGAIN }],
  [ONE, 2, refused("GAME_CLOSED"), { step: ONE, toast: "GAME_CLOSED" }],
  [TWO, 2, null, { step: TWO, toast: cricketPredictionTexts.PREDICT_LATER }],
])("at %s of %d games, the answer %j", (step, games, answer, outcome) => {
  expect(afterAnswer(step, games, answer)).toEqual(outcome);
});

// The "bn" row tests the app check of inNorquay; the last row tests the recommendation builder's
// own refusal of another kind.
test.each([
  ["nq", T.AEM_TOP_BOTTOM_IMAGE, undefined, "BannerImageWorldCup"],
  ["bn", T.AEM_TOP_BOTTOM_IMAGE, undefined, undefined],
  ["nq", T.AEM_RECOMMENDATION, T.RECOMMENDED_YOU, "RecommendationWorldCup"],
  ["nq", T.AEM_RECOMMENDATION, T.FLASH_DEAL, undefined],
])("in %s, %s of the kind %s is %s", (selectedApp, type, componentSelection, name) => {
  const component = { ":type": type, componentSelection };
  // The element is only created, so its name can be read without mounting it. Where nothing is
  // built, the optional chain gives the undefined that the table expects.
  const built = buildWidget(WorldCupProvider, { component, selectedApp }) as ReactElement | null;
  expect((built?.type as { displayName?: string } | undefined)?.displayName).toBe(name);
});
