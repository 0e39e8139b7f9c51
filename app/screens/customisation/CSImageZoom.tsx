/*
 * Pages through the options handed over in the route's params, keeping the index of the one on
 * show in local state. The footer's button passes that option to setPick and goes back, while the
 * two icons in the bar go back without picking. Swiping alone therefore leaves the shopper's pick
 * as it was.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import { IconButton } from "../../components/buttons/IconButton";
import type { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService, type ScreenProps } from "../../navigation/service";
import { CSStickyFooter } from "./frame/CSStickyFooter";
import { OptionPager, OptionPicture } from "./shirt/parts";
import { shirtStyles } from "./shirt/styles";
import { useShirt } from "./shirt/useShirt";

/** The options of a shirt's step in large pictures. The one on show can be picked. */
export function CSImageZoom({ navigation, route }: ScreenProps<typeof ROUTE_NAMES.CS_IMAGE_ZOOM>) {
  const { index, totalData, topTitle, buttonName } = route.params;
  const { fonts, pictureOf, setPick } = useShirt();
  const styles = shirtStyles(fonts);
  // Starts at the option that was opened and follows the pager: opened at 2 and swiped to 4, the
  // button picks totalData[4].
  const [shown, setShown] = useState(index);
  const close = () => NavigationService.goBack(navigation);
  const handleZoomAddButton = () => {
    // With an empty list or an index outside it there is nothing to pick, and the screen just
    // closes.
    if (totalData[shown]) setPick(totalData[shown]);
    close();
  };
  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <IconButton icon="IC_BACK" label="Back" onPress={close} />
        <Text role="heading" style={styles.title}>
          {topTitle}
        </Text>
        <IconButton icon="IC_CROSS" label="Close" onPress={close} />
      </View>
      <View style={styles.stage}>
        <OptionPager
          fonts={fonts}
          data={totalData}
          startIndex={index}
          shown={shown}
          inset={20}
          onIndexChange={setShown}
          renderItem={(option) => (
            <>
              <OptionPicture source={pictureOf(option)} style={styles.large} />
              <Text style={styles.largeName}>{option.key}</Text>
            </>
          )}
        />
      </View>
      <CSStickyFooter fonts={fonts} main={{ label: buttonName, onPress: handleZoomAddButton }} />
    </View>
  );
}
