/*
 * Reports events of the app itself: store ratings, over-the-air updates, developers' tests and a
 * campaign game. Ratings and updates go through appEvent straight to the SDK, with no brand
 * involved. The game's reports read the selected brand from the store when they are made. Those
 * without a date take cleverTapFunction, while those with one take sendPrediction, which picks
 * between the SDK and the cross-brand call.
 */
import { GET_BUILD_MODE } from "../../config/environment";
import { UIStrings } from "../../config/uiStrings";
import { PLATFORM } from "../../platform/device";
import type { Fields } from "../../platform/sdks/interfaces";
import { sdks } from "../../platform/sdks/sdks";
import { getState } from "../../store/holder";
import { showToast } from "../../utils/device/toast";
import { reporter } from "../reporter";
import { cleverTapCrossBrandCall, cleverTapFunction, installedApp } from "./engine";
import { type Brand, type EventKey, report } from "./events";
import { plain } from "./names";
import { CLEVERTAP_EVENT_NAME } from "./vocabulary";

// What the installed app did, whatever brand is selected, goes straight to its own account.
const appEvent = <Details extends unknown[]>(
  operation: string,
  event: EventKey,
  data: (...details: Details) => Fields,
) =>
  report(operation, (...details: Details) =>
    sdks.crm.recordEvent(CLEVERTAP_EVENT_NAME[event], data(...details)),
  );

/**
 * Shared by the two rating events, so both carry the same single property.
 */
const rated = (rating: number) => ({ rating });
export const CTStoreInAppReviewComplete = appEvent(
  "CTStoreInAppReviewComplete",
  "StoreInAppReviewCompleted",
  rated,
);
export const CTStoreInAppReviewInvoke = appEvent(
  "CTStoreInAppReviewInvoke",
  "StoreInAppReviewInvoked",
  rated,
);

/**
 * Spread into the update events as it is, so these field names are also the property names in the
 * reports.
 */
type Build = { appVersion: string; apiMode: string; otaVersion: string | number };

export const CTOTAEvent = appEvent(
  "CTOTAEvent",
  "OtaUpdateStatus",
  (status: string, build: Build) => ({ status, ...build }),
);
export const CTOTADownloadEvent = appEvent(
  "CTOTADownloadEvent",
  "OtaDownloadStatus",
  (status: string, receivedBytes: number, totalBytes: number, build: Build) => ({
    status,
    receivedBytes,
    totalBytes,
    ...build,
  }),
);

// For developers' tests, which also work while the service is switched off.
const always = reporter();

/**
 * The brand is just a value inside the event and doesn't choose the account. The toast appears
 * once the call was made, which doesn't show that the event arrived.
 */
export const testCleverTap = always("testCleverTap", (brand: Brand) => {
  sdks.crm.recordEvent(`From mobile test${PLATFORM}`, { selectedApp: brand });
  showToast(`recorded clever tap event ${brand}`, UIStrings.ERROR);
});

type LinkParams = Readonly<Partial<Record<string, string>>>;

/**
 * Production builds record nothing. In others, a link without utm_mcid or gclid gives empty text
 * for it, so both properties are present in each event.
 */
export const trackUtmParams = always("trackUtmParams", (text: string, params: LinkParams) => {
  if (GET_BUILD_MODE() === "PROD") return;
  sdks.crm.recordEvent(`Passing the UTM params for testing purpose${PLATFORM}`, {
    utm_tracking: text,
    utm_mcid: params.utm_mcid ?? "",
    gclid: params.gclid ?? "",
  });
});

// Campaign games

const selected = () => getState().BrandReducer.selectedApp;

export const CTCricketGameClicked = report("CTCricketGameClicked", (previousPage: string) =>
  cleverTapFunction(
    CLEVERTAP_EVENT_NAME.CricketGameCtaClicked,
    plain({ PreviousPageUrl: previousPage }),
    selected(),
  ),
);

export const CTEnteredPredictionPage = report("CTEnteredPredictionPage", () =>
  cleverTapFunction(
    CLEVERTAP_EVENT_NAME.EnteredPredictionPage,
    plain({ Status: "yes" }),
    selected(),
  ),
);

/** Past `cleverTapFunction`, which would turn dates into texts: the SDK takes them as dates. */
function sendPrediction(event: EventKey, data: Fields) {
  // The installed app's brand is served by the SDK. Another brand, or none, goes to the
  // cross-brand call, whose promise is returned so that the caller can wait for it.
  const name = CLEVERTAP_EVENT_NAME[event];
  const brand = selected();
  if (brand && brand === installedApp) sdks.crm.recordEvent(name, data);
  else return cleverTapCrossBrandCall({ event_name: name, event_data: data, brandNow: brand });
}

/**
 * Pass the time as a Date, not as formatted text: nothing on the way through sendPrediction
 * converts it back.
 */
export const CTEnteredPrediction = report(
  "CTEnteredPrediction",
  (sixes: number | string, at: Date, match: number) =>
    sendPrediction(
      "EnteredPrediction",
      plain({ NumberOfSixesEntered: sixes, DateAndTime: at, MatchNumber: match }),
    ),
);

export const CTPredictionRegistered = report("CTPredictionRegistered", (at: Date) =>
  sendPrediction("PredictionRegister", plain({ Status: "yes", DateAndTime: at })),
);
