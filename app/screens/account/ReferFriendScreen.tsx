import { AccountPage } from "../../components/shopperPage/AccountPage";
import { UIStrings } from "../../config/uiStrings";

/** Has no content yet, and so nothing leads here. */
export const ReferFriendScreen = () => <AccountPage title={UIStrings.REFER_FRIEND} />;
