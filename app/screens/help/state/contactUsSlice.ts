/*
 * Keeps the contact reasons in the store under ContactUsReducer, as an empty list until the
 * reasons action sets them.
 */
import { createFeatureSlice, setter } from "../../../store/featureSlice";
import type { ContactReason } from "./contactUsCalls";

type ContactUsState = { reasonsData: ContactReason[] };
const initialState: ContactUsState = { reasonsData: [] };

export const ContactUsSlice = createFeatureSlice({
  storeKey: "ContactUsReducer",
  initialState,
  reducers: { reasons: setter<ContactUsState>()("reasonsData") },
});
