/*
 * Offers to delete the account for good, behind a system dialog that asks first. Once confirmed,
 * the deletion, the logout and the move to the home screen run one after the other under the
 * loader. A refused deletion ends the chain with an error toast.
 */
import { Text } from "react-native";
import { ListButton } from "../../../components/buttons/ListButton";
import { Section } from "../../../components/shopperPage/Section";
import { pageStyles } from "../../../components/shopperPage/styles";
import { UIStrings } from "../../../config/uiStrings";
import { openHomeScreen } from "../../../navigation/openers";
import { navigationRef } from "../../../navigation/service";
import { systemAlert } from "../../../platform/alert";
import { useAppDispatch, useCoreUserState } from "../../../store/accessors";
import { underLoader } from "../../../store/requests/underLoader";
import { performLogout } from "../../../store/signIn/logout";
import { showToast } from "../../../utils/device/toast";
import { parseErrfromList } from "../../../utils/text/messages";
import { deleteUserProfileApi } from "../state/accountDetailsCalls";

export function MyAccountDeleteAccount() {
  const dispatch = useAppDispatch();
  const { customerId } = useCoreUserState();

  const deleteAccount = async () => {
    const answer = await dispatch(deleteUserProfileApi(customerId));
    // Stops before the logout, so a shopper whose account still exists stays signed in. A null
    // answer counts as a failure too.
    if (!answer?.success) return showToast(parseErrfromList(answer?.msg), "error");
    // Comes after the deletion, which needs the customer id, and is awaited so that the home
    // screen opens for a guest.
    await dispatch(performLogout());
    openHomeScreen(navigationRef);
  };
  // Only the first button has a handler; "No" just closes the dialog and nothing is sent.
  const showConfirmDialog = () =>
    systemAlert("", "Are you sure you want to permanently delete your account?", [
      { text: "Delete My Account", onPress: () => dispatch(underLoader(deleteAccount)) },
      { text: "No" },
    ]);

  return (
    <Section title={UIStrings.DELETE_ACCOUUNT}>
      <Text style={pageStyles.text}>{UIStrings.DELETE_TEXT}</Text>
      <ListButton
        buttonText={UIStrings.DELETE}
        onPress={showConfirmDialog}
        containerStyle={{ width: "40%" }}
      />
    </Section>
  );
}
