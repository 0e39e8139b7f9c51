/*
 * Holds the poll's result in a slice of its own, apart from the home page's data. The reader
 * defines both the shape of the answer and the GameInfo type.
 */
import type { PayloadAction } from "@reduxjs/toolkit";
import type { InferOutput } from "valibot";
import type { ApiResponse } from "../../../api/http";
import { asSent, mapOf } from "../../../api/reading";
import { createFeatureSlice } from "../../../store/featureSlice";

/** The result of a poll with two answers: the percentage of each, by its colour. */
export const gameInfoReader = mapOf(asSent);
export type GameInfo = InferOutput<typeof gameInfoReader>;

/**
 * The field keeps the response around the percentages, not just the percentages.
 */
type GameInfoState = { gameInfo: ApiResponse<GameInfo> };

const initialState: GameInfoState = { gameInfo: {} };

export const GameInfoSlice = createFeatureSlice({
  storeKey: "gameInfoReducer",
  initialState,
  reducers: {
    setGameInfo: (state, { payload }: PayloadAction<{ data: GameInfoState["gameInfo"] }>) => {
      // A new result replaces the former one whole; colours of an earlier poll aren't merged in.
      state.gameInfo = payload.data;
    },
  },
});

export const { setGameInfo } = GameInfoSlice.actions;
