import { UIStrings } from "../config/uiStrings";
import { sdks } from "../platform/sdks/sdks";
import { addLogToClipboard } from "../store/requests/callLog";
import { reporter } from "./reporter";

// Failed calls and caught errors stay out of the crash reports: the call log has them already.

const report = reporter();

/** A line that a later crash report will show. */
export const addCrashLog = report("addCrashLog", (text: string) => sdks.crash.log(`log_${text}`));

export const logCrashUserId = report("logCrashUserId", (customerId?: number | string) => {
  const id = String(customerId || 0);
  sdks.crash.log(`log_user_id: ${id}`);
  return sdks.crash.setUserId(id);
});

type User = {
  id_customer?: number | string;
  id_default_group?: number | string;
  email?: string;
  customer_mobile?: number | string;
  firstname?: string;
  lastname?: string;
};

export const onSignInLog = report("onSignInLog", (user: User) => {
  const id = String(user.id_customer ?? 0);
  sdks.crash.log("log_user_data");
  return Promise.all([
    sdks.crash.setUserId(id),
    sdks.crash.setAttribute("group", String(user.id_default_group ?? "")),
    sdks.crash.setAttributes({
      customerId: id,
      email: user.email ?? "",
      mobile: String(user.customer_mobile ?? ""),
      username: `${user.firstname ?? ""} ${user.lastname ?? ""}`.trim(),
    }),
  ]);
});

/** Puts an error that a screen died of into the call log. */
export const logInternalErrors = report("logInternalErrors", (reason: unknown, message?: string) =>
  addLogToClipboard({ route: "CRASH", mode: UIStrings.CRASH, reason, message }),
);
