import { createAction } from "@reduxjs/toolkit";

/** The customer signed out or another one signed in: every slice that belongs to a customer starts afresh. */
export const customerLeft = createAction("customerLeft");

/** The slices of the last run were read back. */
export const stateRestored = createAction<Record<string, unknown>>("stateRestored");
