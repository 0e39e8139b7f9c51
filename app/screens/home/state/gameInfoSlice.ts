import type { PayloadAction } from "@reduxjs/toolkit";
import type { ApiResponse } from "../../../api/http";
import { createFeatureSlice } from "../../../store/featureSlice";

type GameInfoState = {
  /** How many shoppers in a hundred stand on each side, by the side's colour. */
  gameInfo: ApiResponse<Record<string, number | string>>;
};

const initialState: GameInfoState = { gameInfo: {} };

export const GameInfoSlice = createFeatureSlice({
  storeKey: "gameInfoReducer",
  initialState,
  reducers: {
    setGameInfo: (state, { payload }: PayloadAction<{ data: GameInfoState["gameInfo"] }>) => {
      state.gameInfo = payload.data;
    },
  },
});

export const { setGameInfo } = GameInfoSlice.actions;
