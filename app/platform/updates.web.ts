import type { UpdatePackage } from "./updates";

// A page is always the latest.
export const findUpdate = async (): Promise<UpdatePackage | null> => null;
export const downloadUpdate = async () => {};
export const restartWithUpdate = async () => {};
