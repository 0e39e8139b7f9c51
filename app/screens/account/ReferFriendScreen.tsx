import { UIStrings } from "../../config/uiStrings";
import { AccountPage } from "./blocks/AccountPage";

/** Has no content yet, and so nothing leads here. */
export const ReferFriendScreen = () => <AccountPage title={UIStrings.REFER_FRIEND} />;
