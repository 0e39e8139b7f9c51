export { openUrl as openBrowserTab } from "./links";
