/*
 * Tells the chat's client who is chatting, as the store has it at that moment, and then starts the
 * client. Every setting is made before the start. If one of the client's calls throws, the error
 * is logged and a toast is shown, so callers need not catch it.
 */
import { BrandConstants } from "../../../config/brandConstants";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { sdks } from "../../../platform/sdks/sdks";
import { getState } from "../../../store/holder";
import { getBrandColors } from "../../../theme/brandTheme";
import { showToast } from "../../../utils/device/toast";
import { logError } from "../../../utils/logging/log";

/**
 * Pages that the chat knows by another name. Any other page is told by its route name.
 */
const chatBotPageTypeNames: Record<string, string> = { [ROUTE_NAMES.CONTACT_US]: "CONTACT_US" };

/** Opens the chat with customer care. Its client keeps what it was told last, so each opening says who is chatting. */
export async function openChatBot(pageName: string = ROUTE_NAMES.TAB_HOME) {
  const { CoreUserReducer, CoreReducers, BrandReducer } = getState();
  const { customerId, loginFullName, mobileNo, email } = CoreUserReducer;
  const payload = {
    name: "Integration",
    type: "react-native",
    userName: loginFullName,
    userMobile: mobileNo,
    email,
    pageType: chatBotPageTypeNames[pageName] ?? pageName,
    brand: BrandReducer.selectedApp?.toUpperCase(),
  };
  const { chat } = sdks;
  try {
    chat.setBotId(BrandConstants.ymChatBotID);
    // A visitor gets an empty payload rather than no call at all, which would leave the details of
    // the customer before them.
    chat.setPayload(customerId ? payload : {});
    chat.setVersion(2);
    chat.setStatusBarColor(getBrandColors(BrandReducer.selectedBrandConfig.shop_id).primary);
    chat.setCloseButtonColor("#ffffff");
    // For customer 1001 the token is "1001". `||` passes over an empty or zero id as well, in step
    // with the check for the payload.
    chat.setAuthenticationToken(String(customerId || CoreReducers.ymAuthToken));
    await chat.startChatbot();
  } catch (error) {
    logError(error, "ChatBot", "openChatBot");
    showToast();
  }
}
