import { type ComponentType, useLayoutEffect, useState } from "react";
import { logError } from "../../utils/logging/log";

/** A component that is loaded when it first shows. */
export type LatePart = {
  load: () => Promise<object>;
  name: string;
  loaded?: ComponentType<object>;
};

/**
 * The component once it is loaded. If that fails, as in a browser without a connection, it is tried again the next time
 * that the part shows, or by `attempt`. This isn't done by Suspense, which in React 19.2 holds back for 300 ms whatever
 * comes after a gap.
 */
export function useLatePart(part: LatePart) {
  const [state, setState] = useState({ Part: part.loaded, isMissing: false });
  const attempt = () => {
    part.load().then(
      (module) => {
        part.loaded = module[part.name as keyof typeof module];
        setState({ Part: part.loaded, isMissing: false });
      },
      (error) => {
        logError(error, "latePart", part.name);
        setState({ Part: undefined, isMissing: true });
      },
    );
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each showing
  useLayoutEffect(() => {
    if (!state.Part) attempt();
  }, []);
  return { ...state, attempt };
}
