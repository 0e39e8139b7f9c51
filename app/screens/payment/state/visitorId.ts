import { sdks } from "../../../platform/sdks/sdks";
import { uuid } from "../../../utils/ids";
import { StorageHelper } from "../../../utils/storage/storage";
import { within } from "../../../utils/timing";

const KEY = "visitorId";
const PATIENCE = 1000;

/** Who pays, for the page reports. Tracking never holds a payment up: without its answer an id of our own serves. */
export async function getVisitorId() {
  const known = await within(PATIENCE, sdks.identity.getExperienceCloudId()).catch(() => {});
  if (known) return known;
  const own = await StorageHelper.readItem(KEY, uuid());
  await StorageHelper.saveItem(KEY, own);
  return own;
}
