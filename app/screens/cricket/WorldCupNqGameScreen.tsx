/*
 * Lays out the screen of the prediction game: the title bar, the picture of the pitch and,
 * scrolling over it, the heading, the game, its notes and the link to the terms. The game's own
 * state lives below GameContent; this screen supplies the customer's id and reports the visit.
 */
import { useEffect } from "react";
import { ScrollView, Text, View } from "react-native";
import { CTEnteredPredictionPage } from "../../analytics/crm/app";
import { Touch } from "../../components/buttons/Touch";
import { Picture } from "../../components/media/Picture";
import { SvgUriView } from "../../components/media/SvgUriView";
import { HomeTitle } from "../../components/toolbar/HomeTitle";
import { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService, navigationRef } from "../../navigation/service";
import { useCoreUserState } from "../../store/accessors";
import { GameContent } from "./game/GameContent";
import { gameStyles } from "./game/styles";
import { campaignImage, cricketPredictionTexts as texts } from "./state/cricketPredictionTexts";

const openTerms = () =>
  NavigationService.navigate(navigationRef, ROUTE_NAMES.TERMS_AND_CONDITION, {
    nqTncVisibility: true,
  });

/** The game of the cricket campaign: how many sixes will be hit tomorrow? */
export function WorldCupNqGameScreen() {
  // Serves both as key and as prop of GameContent. A guest who signs in while the screen is open
  // changes it too, so React mounts a fresh GameContent and what the old one held is dropped.
  const { customerId } = useCoreUserState();
  const s = gameStyles();
  // The void matters: React takes what an effect returns for its cleanup, so the call's result
  // must not get out. The empty list keeps it to one report per mount, also when the customer
  // changes.
  useEffect(() => void CTEnteredPredictionPage(), []);
  return (
    <View style={s.screen}>
      <HomeTitle />
      <Picture source={campaignImage("background-pitch-mobile.png")} style={s.screen}>
        <ScrollView contentContainerStyle={s.page} showsVerticalScrollIndicator={false}>
          <SvgUriView uri={campaignImage("logoAndHeading.svg")} style={s.topImage} />
          {/* Another customer begins anew. */}
          <GameContent key={customerId} customerId={customerId} />
          <View style={s.end}>
            <Text style={s.endText}>{texts.SUBMIT_YOUR_PRED}</Text>
            <Text style={s.endText}>{texts.BOTH_INNINGS}</Text>
          </View>
          <Touch role="link" hitSlop={10} onPress={openTerms} style={s.terms}>
            <Text style={s.endText}>{texts.TNC_APPLY}</Text>
          </Touch>
        </ScrollView>
      </Picture>
    </View>
  );
}
