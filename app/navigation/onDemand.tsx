import { type ComponentType, lazy, Suspense, useState } from "react";
import { StyleSheet, View } from "react-native";
import { errScreen } from "../components/ErrScreen";
import { themeColors } from "../theme/palette";
import { logError } from "../utils/log";

type Retry = { onRetry: () => void };

/** Only a browser can fail to load a screen: when it is offline, or the site has been renewed since. */
const NotLoaded = ({ onRetry }: Retry) => <View style={styles.page}>{errScreen(onRetry)}</View>;

type Latest = { Screen: ComponentType<object> };

function OnDemand({ latest, screenProps }: { latest: Latest; screenProps: object }) {
  const [Screen, setScreen] = useState(() => latest.Screen);
  const retry: Retry = {
    onRetry: () => setScreen(() => latest.Screen),
  };
  return (
    <Suspense fallback={<View style={styles.page} />}>
      <Screen {...screenProps} {...retry} />
    </Suspense>
  );
}

/** A screen whose code is loaded when it first opens. */
export function onDemand<Name extends string>(
  load: () => Promise<{ [K in Name]: ComponentType<never> }>,
  name: Name,
) {
  const found = (module: { [K in Name]: ComponentType<never> }) =>
    module[name] as unknown as ComponentType<object>;
  const missed = (error: unknown) => {
    logError(error, "onDemand", name);
    latest.Screen = attempt(); // for the next time that it opens
    return NotLoaded as ComponentType<object>;
  };
  const attempt = () => lazy(async () => ({ default: await load().then(found, missed) }));
  const latest: Latest = { Screen: attempt() };
  return (screenProps: object) => <OnDemand latest={latest} screenProps={screenProps} />;
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: themeColors.white } });
