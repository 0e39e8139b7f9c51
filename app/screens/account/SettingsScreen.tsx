/*
 * Draws two sections: a notification switch, whose state lives in this component, and a list of
 * links to the pages about the shop. The links come from a table of text and route, so a new page
 * takes one more pair there.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { Touch } from "../../components/buttons/Touch";
import { ToggleSwitch } from "../../components/inputs/ToggleSwitch";
import { Icon } from "../../components/media/Icon";
import { AccountPage } from "../../components/shopperPage/AccountPage";
import { Section } from "../../components/shopperPage/Section";
import { pageStyles } from "../../components/shopperPage/styles";
import { UIStrings } from "../../config/uiStrings";
import { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService } from "../../navigation/service";
import { themeColors } from "../../theme/palette";

/**
 * `as const` keeps each pair a tuple with its exact route name, so that `navigate` gets a known
 * route rather than any string. The route is also the row's key, so it must not occur twice.
 */
const ABOUT = [
  [UIStrings.ABOUT_VERSION, ROUTE_NAMES.ABOUT_US],
  [UIStrings.PRIVACY_POLICY, ROUTE_NAMES.PRIVACY_POLICY],
  [UIStrings.PROMOTION_POLICY, ROUTE_NAMES.PROMOTION_POLICY],
  [UIStrings.TERMS_CONDITION, ROUTE_NAMES.TERMS_AND_CONDITION],
] as const;

/**
 * `onPress` may be missing: the row for push notifications passes none and serves as a plain line.
 */
const MenuRow = ({ text, onPress }: { text: string; onPress?: () => void }) => (
  <Touch onPress={onPress} style={[pageStyles.apart, settingsStyles.menuRow]}>
    <Text style={pageStyles.text}>{text}</Text>
    <Icon name="IC_NEXT_LARGE" size={18} color={themeColors.transparentBlack7} />
  </Touch>
);

/** Its notification settings control nothing yet, and so nothing leads here. */
export function SettingsScreen() {
  const navigation = useNavigation();
  // Starts as off each time the screen is mounted.
  const [isActive, setActive] = useState(false);
  // Shared by the row and the switch in it. It flips the current state and takes no argument, so a
  // value handed over by the switch is ignored.
  const toggleSwitch = () => setActive(!isActive);
  return (
    <AccountPage title={UIStrings.SETTINGS}>
      <ScrollView contentContainerStyle={pageStyles.content}>
        <Section title={UIStrings.APP_SETTING}>
          <MenuRow text={UIStrings.PUSH_NOTIFICATION} />
          {/* The switch speaks for the row. */}
          <Touch role="none" accessible={false} onPress={toggleSwitch} style={pageStyles.row}>
            <Icon name="IC_NOTIFICATION_PROMOTIONS" size={36} />
            <View style={pageStyles.grow}>
              <Text style={pageStyles.text}>{UIStrings.PROMOTION}</Text>
              <Text style={pageStyles.hint}>{UIStrings.DONT_MISS}</Text>
            </View>
            <ToggleSwitch
              label={UIStrings.PROMOTION}
              isActive={isActive}
              onValueChange={toggleSwitch}
              gradientColor={["#e18c48", "#bc2729"]}
              gradientAngle={115}
              defaultColor={themeColors.lightGray2}
            />
          </Touch>
        </Section>
        <Section title={UIStrings.ABOUT}>
          {ABOUT.map(([text, route]) => (
            <MenuRow
              key={route}
              text={text}
              onPress={() => NavigationService.navigate(navigation, route)}
            />
          ))}
        </Section>
      </ScrollView>
    </AccountPage>
  );
}

/**
 * A minimum rather than a fixed height, so that a row can grow with larger text.
 */
const settingsStyles = StyleSheet.create({ menuRow: { minHeight: 36 } });
