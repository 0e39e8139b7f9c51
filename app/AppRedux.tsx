import { useEffect, useState } from "react";
import { Provider } from "react-redux";
import { AwsCheck } from "./AwsCheck";
import { keepSplash } from "./platform/splash";
import { initAwsDetails } from "./startup/remoteConfig";
import { stateRestored } from "./store/actions";
import { injectStore } from "./store/holder";
import { keepStored, restoreState } from "./store/persistence";
import { createStore } from "./store/store";

keepSplash();
const store = createStore();
injectStore(store);

async function restore() {
  store.dispatch(stateRestored(await restoreState(store.getState())));
  keepStored(store);
}
const restored = restore();
const configured = initAwsDetails();

export type LaunchProps = {
  /** The encrypted login that the maker's other apps share; the native shell passes it in. */
  userIdentity?: string;
};

/** The registered root: nothing renders before the stored state is back. */
export function AppRedux({ userIdentity }: LaunchProps) {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    restored.then(() => setReady(true));
  }, []);
  return ready ? (
    <Provider store={store}>
      <AwsCheck userIdentity={userIdentity} configured={configured} />
    </Provider>
  ) : null;
}
