import type { AppThunk } from "../store";
import { type Request, runRequest } from "./request";

/**
 * `runRequest` for what belongs to a customer: an answer that comes after that customer has left is dropped,
 * as if none had come.
 */
export const customerRequest =
  <Results>(
    request: Request<Results>,
  ): AppThunk<ReturnType<ReturnType<typeof runRequest<Results>>>> =>
  (dispatch, getState) => {
    const customer = () => getState().CoreUserReducer.customerId;
    const asking = customer();
    const call = async () => {
      const reply = await request.call();
      return customer() === asking ? reply : null;
    };
    return dispatch(runRequest({ ...request, call }));
  };
