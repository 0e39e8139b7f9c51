import type { ComponentType } from "react";
import { StyleSheet, View } from "react-native";
import { IconButton } from "../../components/buttons/IconButton";
import { errScreen } from "../../components/loading/ErrScreen";
import { type LatePart, useLatePart } from "../../components/loading/latePart";
import { themeColors } from "../../theme/palette";
import { NavigationService, navigationRef } from "../service";

function OnDemand({ part, screenProps }: { part: LatePart; screenProps: object }) {
  const { Part, isMissing, attempt } = useLatePart(part);
  if (Part) return <Part {...screenProps} />;
  // Only a browser can fail to load a screen: when it is offline, or the site has been renewed since.
  return (
    <View style={styles.page}>
      {isMissing && navigationRef.canGoBack() && (
        <IconButton
          icon="IC_BACK"
          label="Back"
          area={50}
          onPress={() => NavigationService.goBack(navigationRef)}
        />
      )}
      {isMissing && errScreen(attempt)}
    </View>
  );
}

/** A screen whose code is loaded when it first opens. */
export function onDemand<Name extends string>(
  load: () => Promise<{ [K in Name]: ComponentType<never> }>,
  name: Name,
) {
  const part: LatePart = { load, name };
  return (screenProps: object) => <OnDemand part={part} screenProps={screenProps} />;
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: themeColors.white } });
