/*
 * Signs in against a test back end, loads the open games and predicts for the first two, checking
 * each answer's message and what the back end has stored.
 */
import { customerById } from "../../../../backend/state";
import { startWithBackEnd } from "../../../../test/backEnd";
import { callgameInfo, sendPrediction } from "./gameCalls";

test("each match takes one prediction of its list", async () => {
  const app = await startWithBackEnd();
  await app.signIn();
  const { customerId } = app.store.getState().CoreUserReducer;
  const info = await app.store.dispatch(callgameInfo(customerId));
  const [first = 0, second = 0] = info?.gameInfo.map(({ id_game }) => id_game) ?? [];
  // Gives the first message code of an answer, or undefined when there is none, which is how an
  // accepted prediction shows.
  const predict = async (game: string | number, value: string) =>
    (await app.store.dispatch(sendPrediction(game, value)))?.msg?.at(0);

  // No sixes at all is a prediction too.
  expect(await predict(first, "00")).toBeUndefined();
  expect(await predict(first, "07")).toBe("ALREADY_SUBMITTED");
  expect(await predict(second, "99")).toBe("INVALID_PREDICTION");
  // The refused "07" must leave the stored "00" as it was.
  expect(customerById(customerId)?.predictions).toMatchObject({ [first]: { sixes: "00" } });
});
