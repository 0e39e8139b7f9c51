/*
 * Loads a customer's games and holds the state of the form: the step, the chosen value, and the
 * warning and busy flags. A submit finds the match of the present step, sends the choice, and has
 * afterAnswer decide on the toast, the analytics events and the next step.
 */
import { useState } from "react";
import { CTEnteredPrediction, CTPredictionRegistered } from "../../../analytics/crm/app";
import { useAppDispatch } from "../../../store/accessors";
import { useOwnRequest } from "../../../store/requests/useOwnRequest";
import { cricketPredictionTexts } from "./cricketPredictionTexts";
import { afterAnswer, type GameStep, matchOf } from "./game";
import { callgameInfo, complain, type Prediction, sendPrediction } from "./gameCalls";

const WARNS_FOR = 4000;

export type Game = ReturnType<typeof useGame>;

/** One customer's way through the game. A guest's has no matches. */
export function useGame(customerId: number) {
  const dispatch = useAppDispatch();
  const info = useOwnRequest(customerId ? { customerId } : undefined, callgameInfo(customerId));
  const { filterData: values = [], gameInfo: games = [] } = info.answer ?? {};
  const [step, setStep] = useState<GameStep>("predictMatchOne");
  const [chosen, choose] = useState<Prediction>();
  const [isWarning, setWarning] = useState(false);
  const [isBusy, setBusy] = useState(false);

  async function handleSubmit() {
    // Compared with undefined, so that a falsy value such as 0 would still count as a choice.
    if (chosen === undefined) {
      setWarning(true);
      setTimeout(() => setWarning(false), WARNS_FOR);
      return complain(cricketPredictionTexts.PREDICTION_MANDATORY);
    }
    // Matches are counted from 1 and the list from 0, so match 2 reads games[1].
    const game = games[matchOf(step) - 1];
    if (!game) return complain(cricketPredictionTexts.PREDICT_LATER);
    setBusy(true);
    const answer = await dispatch(sendPrediction(game.id_game, chosen));
    setBusy(false);

    const { step: next, toast, entered, registeredAfter } = afterAnswer(step, games.length, answer);
    if (toast) complain(toast);
    if (entered) CTEnteredPrediction(chosen, new Date(), entered);
    if (registeredAfter) setTimeout(() => CTPredictionRegistered(new Date()), registeredAfter);
    // The choice is dropped only when the step moves on; after an answer that keeps the step, it
    // stays for another try.
    if (next !== step) choose(undefined);
    setStep(next);
  }
  const hasTwoMatches = games.length > 1;
  const reload = info.retry;
  return { step, hasTwoMatches, values, chosen, isWarning, isBusy, choose, handleSubmit, reload };
}
