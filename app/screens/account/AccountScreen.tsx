/*
 * Gathers the shopper's wishlist, arriving parcels and user info for one page. A single load
 * starts all three requests, but it succeeds or fails by the user info alone. The answers aren't
 * passed down from the load: the page reads user info and parcels from the store. Sections without
 * data, such as the greeting or the parcels, are left out.
 */
import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { ScrollView, StyleSheet, Text } from "react-native";
import { PERFORM_PAGE_NAME, startTraceLoadTime } from "../../analytics/performance";
import { AccountPage } from "../../components/shopperPage/AccountPage";
import { Loaded, useCustomerLoad } from "../../components/shopperPage/Loaded";
import { accountReports } from "../../components/shopperPage/pageReports";
import { pageStyles } from "../../components/shopperPage/styles";
import { AppConstants } from "../../config/appConstants";
import { UIStrings } from "../../config/uiStrings";
import { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService } from "../../navigation/service";
import { useAccountDetailsState, useAppDispatch, useProfileState } from "../../store/accessors";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { within } from "../../utils/timing";
import { MyAccountWishlist } from "../wishlist/cards/MyAccountWishlist";
import { getWishlistApi } from "../wishlist/state/wishlistCalls";
import { MyAccountDeleteAccount } from "./details/MyAccountDeleteAccount";
import { MyAccountContactInfo, MyAccountPersonalInfo } from "./details/MyAccountInfo";
import { MyAccountParcelData } from "./details/MyAccountParcelData";
import { getArrivingOrderListApi } from "./state/accountDetailsCalls";
import { getUserInfo } from "./state/profileCalls";

/** Milliseconds for which the details wait for the parcels: a slow courier mustn't keep shoppers from their account. */
const PATIENCE = 2000;

/** The shopper's own page: parcels on their way, details, and a few favourites. */
export function AccountScreen() {
  const began = Date.now();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { userInfo } = useProfileState();
  const { arrivingOrderList } = useAccountDetailsState();
  const load = useCustomerLoad(async (customerId) => {
    // Not awaited, so a slow wishlist doesn't hold up the page.
    dispatch(getWishlistApi(customerId));
    // Started before the user info is awaited, so that both requests run side by side. The wait
    // for parcels begins after the user info has answered: if that takes 500 ms, the parcels have
    // until about 2500 ms.
    const parcels = dispatch(getArrivingOrderListApi(customerId));
    const answer = await dispatch(getUserInfo({ customerId }));
    // They stand above the details, which would slide away under a press on EDIT.
    await within(PATIENCE, parcels);
    // A missing answer counts as a failure, just like one without success.
    return !!answer?.success;
  });
  useEffect(() => {
    startTraceLoadTime(PERFORM_PAGE_NAME.PROFILE_PAGE, Date.now() - began);
  });

  const { firstname, lastname = "" } = userInfo;
  // A missing last name leaves a trailing space, which `trim` removes: "Mary  Ann" alone becomes
  // "Mary Ann". Without a first name the result is empty, even if there is a last name, and the
  // greeting isn't shown.
  const fullName = firstname ? `${firstname} ${lastname}`.replace(/\s+/g, " ").trim() : "";
  // Shared by the personal and the contact section, so both report the same press and lead to the
  // same form.
  const editButtonClick = () => {
    accountReports.press("edit cta", "edit");
    NavigationService.navigate(navigation, ROUTE_NAMES.MY_ACCOUNT_EDIT);
  };

  // An empty parcel list counts as known, since an empty array is truthy; just a missing one
  // doesn't. After a failed load the list is no longer asked for, so user info already in the
  // store is enough.
  return (
    <AccountPage title={UIStrings.MY_ACCOUNT} reports={accountReports}>
      <Loaded
        load={load}
        isKnown={!!userInfo.id_customer && (!!arrivingOrderList || load.status === "failed")}
      >
        <ScrollView contentContainerStyle={pageStyles.content}>
          {!!fullName && (
            <Text style={myAccountStyles.userName}>{`${UIStrings.HELLO}, ${fullName}!`}</Text>
          )}
          {!!arrivingOrderList?.length && <MyAccountParcelData parcelData={arrivingOrderList} />}
          <MyAccountPersonalInfo {...{ userInfo, fullName, editButtonClick }} />
          <MyAccountContactInfo {...{ userInfo, editButtonClick }} />
          {AppConstants.SHOW_DELETE_ACCOUNT && <MyAccountDeleteAccount />}
          <MyAccountWishlist />
        </ScrollView>
      </Loaded>
    </AccountPage>
  );
}

const myAccountStyles = StyleSheet.create({
  userName: {
    marginTop: 20,
    marginHorizontal: 16,
    fontFamily: themeFonts.heebo_medium,
    fontSize: 22,
    color: themeColors.textOrange,
  },
});
