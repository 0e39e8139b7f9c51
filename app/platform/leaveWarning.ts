/** Has the shopper asked before the app is closed or reloaded. Only a browser can do that. */
export function warnBeforeLeaving(_isWanted: boolean) {}
