import type { ApiResponse } from "../../../api/http";
import { type Request, runRequest } from "../../../store/requests/request";
import type { AppThunk } from "../../../store/store";

type PageRequest<Results> = Request<Results> & {
  /** Called however the request ended, unless its answer was dropped. */
  onEnd?: (answer: ApiResponse<Results> | null) => unknown;
};

const latest = new Map<string, symbol>();

/**
 * `runRequest` for what a product page shows. The answer is dropped, as if none had come, once the page shows another
 * product or the same thunk has asked again.
 */
export const pageRequest =
  <Results>({
    onEnd,
    ...request
  }: PageRequest<Results>): AppThunk<Promise<ApiResponse<Results> | null>> =>
  async (dispatch, getState) => {
    const turn = Symbol();
    latest.set(request.thunk, turn);
    const { page } = getState().PDPReducers;
    const isCurrent = () =>
      latest.get(request.thunk) === turn && getState().PDPReducers.page === page;
    const call = async () => {
      const reply = await request.call();
      return isCurrent() ? reply : null;
    };
    const answer = await dispatch(runRequest({ ...request, call }));
    if (isCurrent()) onEnd?.(answer);
    return answer;
  };
