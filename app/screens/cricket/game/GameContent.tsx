/*
 * Draws the prediction game inside its oval. useGame holds the step, the chosen value and the
 * values on offer; only whether the popup is open is kept here. A press on the value box opens the
 * list, a choice there goes to game.choose and closes it, and the button calls game.handleSubmit.
 * Once the step is predictSuccess, the form gives way to the closing panel. For a guest, both the
 * box and the button open the login instead.
 */
import { useState } from "react";
import { ScrollView, Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { Picture } from "../../../components/media/Picture";
import { Overlay } from "../../../components/overlays/Overlay";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { useAppDispatch } from "../../../store/accessors";
import { showLoginModal } from "../../../store/signIn/loginSlice";
import { themeColors } from "../../../theme/palette";
import { campaignImage, cricketPredictionTexts as texts } from "../state/cricketPredictionTexts";
import { matchOf } from "../state/game";
import { type Game, useGame } from "../state/useGame";
import { gameStyles, WC_DROPDOWN_STYLES } from "./styles";

/** The oval, and in it the step that the shopper is at. */
export function GameContent({ customerId }: { customerId: number }) {
  // The only call of useGame here: RenderPredict gets the result as a prop, so box, list and
  // button work on one state. An id of 0 counts as a guest.
  const game = useGame(customerId);
  return (
    <View style={gameStyles().oval}>
      {game.step === "predictSuccess" ? (
        <RenderPredictSuccess />
      ) : (
        <RenderPredict game={game} isGuest={!customerId} />
      )}
    </View>
  );
}

type ButtonProps = { label: string; disabled?: boolean; onPress: () => void };

/**
 * What remains of the props, disabled and onPress, goes to Touch as it is; only the label is used
 * here.
 */
const RedButton = ({ label, ...button }: ButtonProps) => (
  <Touch {...button} style={gameStyles().button}>
    <Text style={gameStyles().buttonText}>{label}</Text>
  </Touch>
);

/**
 * Asks about one match at a time. With two matches the question is joined from pieces around a
 * raised ending: the step predictMatchOne gives "1" and "st", predictMatchTwo gives "2" and "nd".
 * With one match the question is a single text and the number isn't shown.
 */
function RenderPredict({ game, isGuest }: { game: Game; isGuest: boolean }) {
  const dispatch = useAppDispatch();
  const [isOpen, setOpen] = useState(false);
  const s = gameStyles();
  const { chosen, values } = game;
  // Compared with undefined so that a chosen 0 would still count as chosen. The ?? in the box and
  // its label follow the same rule, and "00" stands only where nothing is chosen.
  const hasChosen = chosen !== undefined;
  // matchOf gives 2 for each step but the first, predictSuccess included; that step doesn't get
  // here, since GameContent draws the other panel for it.
  const match = matchOf(game.step);

  const signIn = () => dispatch(showLoginModal({}));
  // With no values there is nothing to list, so the press asks the game to load again and the
  // popup stays closed.
  const showValues = () => (values.length > 0 ? setOpen(true) : game.reload());
  return (
    <>
      <View accessible aria-label="Predict" style={s.row}>
        <View style={s.strip}>
          {texts.PREDICT_ARRAY.map((letter) => (
            <Text key={letter} style={s.letter}>
              {letter}
            </Text>
          ))}
        </View>
        <Text style={s.question}>*</Text>
      </View>
      <Text role="heading" style={s.question}>
        {game.hasTwoMatches ? (
          <>
            {texts.HOW_MANY_SIXES_2}
            {match}
            <View style={s.raised}>
              <Text style={s.superscript}>
                {match === 1 ? texts.SUPERSCRIPT_ST : texts.SUPERSCRIPT_ND}
              </Text>
            </View>
            {texts.MATCH}
          </>
        ) : (
          texts.HOW_MANY_SIXES
        )}
      </Text>
      <Touch
        label={`Your prediction: ${chosen ?? "none"}`}
        onPress={isGuest ? signIn : showValues}
        style={[s.valueBox, WC_DROPDOWN_STYLES(game.isWarning, hasChosen)]}
      >
        <Text style={s.value}>{chosen ?? "00"}</Text>
        <Icon name="IC_DOWN" color={hasChosen ? themeColors.white : themeColors.darkgreen} />
      </Touch>
      <RedButton
        label={isGuest ? texts.LOGIN : texts.SUBMIT}
        disabled={game.isBusy}
        onPress={isGuest ? signIn : game.handleSubmit}
      />
      <Overlay visible={isOpen} onClose={() => setOpen(false)} place="bottom" dim={0.4}>
        <ScrollView style={s.popup}>
          {values.map((value) => (
            <Touch
              key={value}
              onPress={() => {
                // Choosing closes the popup as well. Closing it through onClose leaves the earlier
                // choice as it was.
                game.choose(value);
                setOpen(false);
              }}
              style={[s.option, value === chosen && s.chosenOption]}
            >
              <Text style={s.optionText}>{value}</Text>
            </Touch>
          ))}
        </ScrollView>
      </Overlay>
    </>
  );
}

/**
 * The end of the game: nothing more can be sent from here, and the button goes back to the screen
 * before.
 */
function RenderPredictSuccess() {
  const s = gameStyles();
  return (
    <>
      <Text role="heading" style={s.question}>
        {texts.REGISTERED}
      </Text>
      <View style={s.row}>
        <View style={s.rule} />
        <Picture source={campaignImage(texts.BALL_HEADING_IMAGE)} fit="contain" style={s.ball} />
        <View style={s.rule} />
      </View>
      <Text style={s.note}>{texts.UPDATE_ON_CONTACT}</Text>
      <RedButton label={texts.CLOSE} onPress={() => NavigationService.goBack(navigationRef)} />
    </>
  );
}
