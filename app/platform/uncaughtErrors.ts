type Handler = (error: unknown, isFatal?: boolean) => void;
declare const ErrorUtils: {
  getGlobalHandler(): Handler;
  setGlobalHandler(handler: Handler): void;
};

/** Reports errors that nothing caught, before the platform deals with them. */
export function onUncaughtError(report: Handler) {
  const platform = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    report(error, isFatal);
    platform(error, isFatal);
  });
}
