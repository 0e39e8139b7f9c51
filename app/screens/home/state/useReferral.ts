import { shareText } from "../../../analytics/shareText";
import { AppConstants } from "../../../config/appConstants";
import { useBrandState, useHomeState } from "../../../store/accessors";
import { copyTextToClipboard } from "../../../utils/device/contact";

/** The customer's code for friends, once it has come, and the ways to hand it on. */
export function useReferral() {
  const { brandTitle = "", host_url = "" } = useBrandState().selectedBrandConfig;
  const code = useHomeState().referralCodeData.results?.referralCode;
  const message = [
    AppConstants.REFER_EARN_TEXT_PART_1,
    brandTitle,
    AppConstants.REFER_EARN_TEXT_PART_2,
    code,
    AppConstants.REFER_EARN_TEXT_PART_3,
  ].join("");
  return {
    code,
    copy: () => copyTextToClipboard(code),
    share: (title?: string) => shareText({}, message, host_url, title),
  };
}
