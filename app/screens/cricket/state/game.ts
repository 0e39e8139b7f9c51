import type { ApiResponse } from "../../../api/http";
import { parseErrorMsg } from "../../../utils/text/messages";
import { cricketPredictionTexts } from "./cricketPredictionTexts";

export type GameStep = "predictMatchOne" | "predictMatchTwo" | "predictSuccess";

type Outcome = {
  step: GameStep;
  /** What went wrong: a code of the message list, or a text. */
  toast?: string;
  /** The number of the match whose prediction was taken. */
  entered?: number;
  /** Set when the game is over: the milliseconds until that is reported. */
  registeredAfter?: number;
};

export const matchOf = (step: GameStep) => (step === "predictMatchOne" ? 1 : 2);

/** What follows from the answer to a prediction, or from the lack of one. */
export function afterAnswer(
  step: GameStep,
  games: number,
  answer: Pick<ApiResponse, "success" | "msg"> | null,
): Outcome {
  const match = matchOf(step);
  const hasNext = match === 1 && games > 1;
  if (answer?.success) {
    return hasNext
      ? { step: "predictMatchTwo", entered: match }
      : { step: "predictSuccess", entered: match, registeredAfter: match === 1 ? 2000 : 200 };
  }
  const toast = parseErrorMsg(answer?.msg) || cricketPredictionTexts.PREDICT_LATER;
  return { step: toast === "ALREADY_SUBMITTED" && hasNext ? "predictMatchTwo" : step, toast };
}
