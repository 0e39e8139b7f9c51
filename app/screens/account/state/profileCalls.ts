/*
 * Loads and updates the shopper's profile, photo and recently viewed products, and a brand's
 * account page. `keepProfile` spreads a loaded profile over several slices, after which the
 * shopper is registered with the brand in view unless the profile already lists it.
 * `ensureUserInfo` and the photo upload both come back to `getUserInfo` for a fresh profile. The
 * account page belongs to a brand and not to a customer, so it does without `customerRequest` and
 * handles loading and errors itself.
 */
import { onSignInLog } from "../../../analytics/crashLog";
import { API_CONSTANTS } from "../../../api/constants";
import type { ApiResponse } from "../../../api/http";
import { aemDataApi, postDataApi, postFormDataApi } from "../../../api/requests";
import { selectedShopId } from "../../../api/standard";
import { BrandConstants } from "../../../config/brandConstants";
import { appendFile, type PickedFile } from "../../../platform/fileParts";
import { customerRequest } from "../../../store/requests/customerRequest";
import { setCapillaryUserId } from "../../../store/signIn/coreUserSlice";
import { setIsProfileVerified } from "../../../store/signIn/loginSlice";
import type { AppThunk } from "../../../store/store";
import { type AemPageModel, componentAemMapping } from "../../../utils/cms";
import { toId } from "../../../utils/ids";
import { logError } from "../../../utils/logging/log";
import {
  askAemAccount,
  ProfileSlice,
  profilesReader,
  recentlyViewedReader,
  setAemAccountData,
  setRecentlyViewedList,
  setUserInfo,
  setUserLoyalty,
  type UserInfo,
  type ViewedProduct,
} from "./profileSlice";

const { BRAND_ID_ULMORA, BRAND_KEY_ULMORA } = BrandConstants;

/** Registers the shopper with a brand. */
async function userInfoBrandMapping(customerId: number, shopId?: number) {
  // Without a positive id there is no customer to register.
  if (customerId <= 0) return;
  try {
    await postDataApi(API_CONSTANTS.USER_BRAND_MAPPING, { customerId }, { shopid: shopId });
  } catch (error) {
    // Logged and not thrown again, so that a failed registration can't reject the `Promise.all` in
    // `getUserInfo`.
    logError(error, "ProfileSlice", "userInfoBrandMapping");
  }
}

// The marketplace wants to hear of every visit.
const isRegistered = ({ registeredBrands = [] }: UserInfo, shopId?: number) =>
  shopId !== BRAND_ID_ULMORA && registeredBrands.some((id) => id === shopId);

/**
 * Hands one profile to each place that keeps a part of it. A missing `profile_verified` counts as
 * 0, and a missing `loyalty` becomes an empty list, which clears what an earlier profile left.
 */
const keepProfile =
  (user: UserInfo): AppThunk =>
  (dispatch) => {
    dispatch(setUserInfo({ data: user }));
    dispatch(setCapillaryUserId(user.capillary_user_id));
    dispatch(setIsProfileVerified(user.profile_verified ? 1 : 0));
    dispatch(setUserLoyalty(user.loyalty ?? []));
    onSignInLog(user);
  };

type ProfileQuery = { customerId?: number | string; shopId?: number; pageName?: string };

/** Loads the shopper's profile, and registers them with the brand that they look at. */
export const getUserInfo =
  (query: ProfileQuery): AppThunk<Promise<ApiResponse<UserInfo[]> | null>> =>
  async (dispatch, getState) => {
    const customerId = toId(query.customerId);
    // No request goes out without a customer, and the last shopper's data is cleared away. The
    // null makes `ensureUserInfo` answer false.
    if (customerId <= 0) {
      dispatch(ProfileSlice.actions.clearAll());
      return null;
    }
    const shopId = query.shopId ?? selectedShopId(getState());
    return dispatch(
      customerRequest<UserInfo[]>({
        slice: "ProfileSlice",
        thunk: "getUserInfo",
        actions: ProfileSlice.actions,
        reader: profilesReader,
        call: () =>
          postDataApi(API_CONSTANTS.GET_USER_INFO, {
            customerId,
            brand: BRAND_KEY_ULMORA,
            brandShopIds: [shopId],
            pagename: query.pageName ?? "homepage",
          }),
        onSuccess: async (users) => {
          // The profiles share one place in the store, so the last of several stays. An empty list
          // changes nothing.
          for (const user of users) dispatch(keepProfile(user));
          // With `registeredBrands` of [1, 3], shop 4 in view leads to a registration; shop 3
          // doesn't, unless it is the marketplace.
          const strangers = users.filter((user) => !isRegistered(user, shopId));
          await Promise.all(strangers.map(() => userInfoBrandMapping(customerId, shopId)));
        },
      }),
    );
  };

/** Loads the profile unless it is there. Tells whether it is. */
export const ensureUserInfo =
  (customerId: number): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) =>
    !!getState().ProfileReducer.userInfo.id_customer ||
    !!(await dispatch(getUserInfo({ customerId })))?.success;

export const updateUserProfilePhotoApi =
  (customerId: number, photo: PickedFile): AppThunk<Promise<ApiResponse | null>> =>
  (dispatch, getState) =>
    dispatch(
      customerRequest({
        slice: "ProfileSlice",
        thunk: "updateUserPhotoApi",
        // The file is appended asynchronously and has to be awaited, or the form would be sent
        // without it.
        call: async () => {
          const form = new FormData();
          await appendFile(form, "profileImage", photo);
          form.append("customerId", String(customerId));
          return postFormDataApi(API_CONSTANTS.USER_PROFILE_UPDATE_PIC, form);
        },
        onSuccess: (_, { profileImage }: ApiResponse & { profileImage?: string }) => {
          // Read after the upload, so that the copy below starts from the profile as it is now and
          // not from an older one.
          const { userInfo } = getState().ProfileReducer;
          // Shows the new picture at once when the answer names it, without waiting for the
          // reload.
          if (profileImage)
            dispatch(setUserInfo({ data: { ...userInfo, profile_image: profileImage } }));
          // Runs whether or not a picture was named, and isn't awaited: the upload's outcome
          // doesn't hang on it.
          dispatch(getUserInfo({ customerId }));
        },
      }),
    );

export const getRecentlyViewed =
  (customerId: number): AppThunk<Promise<unknown>> =>
  (dispatch) =>
    dispatch(
      customerRequest<ViewedProduct[]>({
        reader: recentlyViewedReader,
        slice: "ProfileSlice",
        thunk: "RecentlyViewed",
        call: () =>
          postDataApi(API_CONSTANTS.GET_RECENTLY_VIEWED, { customerId, brand: BRAND_KEY_ULMORA }),
        // The reader has already unwrapped each product from `productDetails._source`, so the list
        // is stored as it comes.
        onSuccess: (data) => dispatch(setRecentlyViewedList({ data })),
      }),
    );

/** Loads the account page of a brand, named by its CMS key. */
export const fetchAemAccount =
  (cmsKey: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Must come before the request, because it records which brand is wanted and
    // `setAemAccountData` takes a page only under that key. If the page of brand A arrives after B
    // was asked for, it is dropped.
    dispatch(askAemAccount(cmsKey));
    dispatch(ProfileSlice.actions.startLoading());
    try {
      const page = await aemDataApi<AemPageModel>(`/${cmsKey}${API_CONSTANTS.AEM_MY_ACCOUNT}`);
      // An empty answer leaves `data` falsy, and the slice then keeps what it has.
      const data = page && componentAemMapping(page.data);
      if (data) dispatch(setAemAccountData({ key: cmsKey, data }));
    } catch (error) {
      logError(error, "ProfileSlice", "fetchAemAccount");
    } finally {
      // In `finally`, so that the loading flag is lowered after a failure too.
      dispatch(ProfileSlice.actions.stopLoading());
    }
  };
