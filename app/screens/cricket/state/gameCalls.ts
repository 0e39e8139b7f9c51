/*
 * Two thunks for the cricket campaign: one loads the open games with the values that may be
 * predicted, the other sends one prediction. Both go through customerRequest under the same slice
 * name. A failed load is reported here by a toast, while a sent prediction's answer goes back to
 * the caller, who judges it and can use complain for its own messages.
 */
import * as v from "valibot";
import { API_CONSTANTS } from "../../../api/constants";
import type { ApiResponse } from "../../../api/http";
import { asSent, requiredListOf } from "../../../api/reading";
import { postDataApi } from "../../../api/requests";
import { customerRequest } from "../../../store/requests/customerRequest";
import type { AppThunk } from "../../../store/store";
import { showToast } from "../../../utils/device/toast";
import { parseErrfromList } from "../../../utils/text/messages";
import { cricketPredictionTexts } from "./cricketPredictionTexts";

const gameInfoReader = v.looseObject({
  /** The values that may be predicted. */
  filterData: requiredListOf(asSent),
  /** The open games, in the order of their matches. */
  gameInfo: v.array(v.looseObject({ id_game: asSent })),
});
type GameInfo = v.InferOutput<typeof gameInfoReader>;
/**
 * Follows from the reader, so a change to filterData's entries reaches the callers' types too.
 */
export type Prediction = GameInfo["filterData"][number];

const slice = "cricket";

export const complain = (code: string) => showToast(parseErrfromList(code), "error");

export const callgameInfo =
  (customerId: number): AppThunk<Promise<GameInfo | undefined>> =>
  async (dispatch) => {
    const answer = await dispatch(
      customerRequest<GameInfo>({
        slice,
        thunk: "callgameInfo",
        loader: {},
        reader: gameInfoReader,
        call: () => postDataApi(API_CONSTANTS.WORLD_CUP_CAMPAIGN_NQ_GAME_INFO, { customerId }),
      }),
    );
    // Without success the thunk shows the toast and resolves to undefined, so callers must allow
    // for missing info.
    if (answer?.success) return answer.results;
    complain(cricketPredictionTexts.PREDICT_LATER);
  };

export const sendPrediction =
  (
    gameId: string | number,
    customerPrediction: Prediction,
  ): AppThunk<Promise<ApiResponse | null>> =>
  (dispatch, getState) => {
    const { customerId, mobileNo } = getState().CoreUserReducer;
    // The customer and number are fixed when the thunk is dispatched, but expressDelivery is read
    // when this function runs.
    const call = () =>
      postDataApi(API_CONSTANTS.WORLD_CUP_CAMPAIGN_NQ_ADD_GAME_SIXES, {
        customerId,
        gameId,
        mobileNo,
        socialLogin: 0,
        socialLoginType: "",
        socialLoginId: "",
        customerPrediction,
        expressDelivery: getState().CoreReducers.expressDelivery,
        cricketCampaign: true,
      });
    return dispatch(customerRequest({ slice, thunk: "sendPrediction", loader: {}, call }));
  };
