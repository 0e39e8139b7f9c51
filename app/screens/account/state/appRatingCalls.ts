/*
 * Sends an app rating with the shopper's ids and cart from the store, and keeps the server's
 * answer in the review slice. The body is put together before the request is dispatched, so it
 * holds the store's values of that moment. The stars and their date are not recorded here;
 * setRatingData does that.
 */
import { API_CONSTANTS } from "../../../api/constants";
import type { ApiResponse } from "../../../api/http";
import { postDataApi } from "../../../api/requests";
import { AppConstants } from "../../../config/appConstants";
import { BrandConstants } from "../../../config/brandConstants";
import { GET_APP_BRAND_CONFIG } from "../../../config/environment";
import { PLATFORM } from "../../../platform/device";
import { customerRequest } from "../../../store/requests/customerRequest";
import type { AppThunk } from "../../../store/store";
import { AppReviewSlice, setAppReviewData } from "./appReviewSlice";

/**
 * The orderId may be text or missing, and is sent as a number: "1042" becomes 1042, while
 * undefined or text that isn't a number becomes 0.
 */
type Rating = { starRating: number; comment: string; brand: string; orderId?: number | string };

/** Sends what the shopper thinks of the app, together with the order placed before, if there was one. */
export const appRatingViewApi =
  ({ starRating, comment, brand, orderId }: Rating): AppThunk<Promise<ApiResponse | null>> =>
  (dispatch, getState) => {
    const { customerId, cartId, mobileNo } = getState().CoreUserReducer;
    const appName: string | undefined = GET_APP_BRAND_CONFIG()?.brandName;
    const body = {
      customerId,
      cartId,
      orderId: Number(orderId) || 0,
      customerMobileNumber: mobileNo,
      appName: appName === "KLV" ? "KELVO" : appName,
      userAgent: PLATFORM,
      utmSource: "",
      starRating,
      comment,
      brand,
      geoLocation: { latitude: AppConstants.DEFAULT_GEO_LOCATION },
    };
    return dispatch(
      customerRequest({
        slice: "AppReviewSlice",
        thunk: "appRatingViewApi",
        loader: {},
        actions: AppReviewSlice.actions,
        call: () =>
          postDataApi(API_CONSTANTS.APP_RATING_API, body, {
            shopid: BrandConstants.BRAND_ID_ULMORA,
          }),
        // The second argument is taken, not the results, because appReviewData keeps the whole
        // answer under data.
        onSuccess: (_results, data) => dispatch(setAppReviewData({ data })),
      }),
    );
  };
