/*
 * Runs any flow: it starts the flow on mount, shows the body of the present step and leaves the
 * flow on unmount. The step and the choices live in the flow's state, read through
 * useConfigurator; bodies change them there, and the footer's buttons dispatch thunks that
 * confirm, restart or jump. One index past the last step stands for the preview, where the same
 * two buttons turn into bag and edit.
 */
import { type ComponentType, useEffect, useRef, useState } from "react";
import { ScrollView, Text, View } from "react-native";
import { errScreen } from "../../../components/loading/ErrScreen";
import { Toast } from "../../../components/overlays/Toast";
import { HomeTitle } from "../../../components/toolbar/HomeTitle";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { useAppDispatch } from "../../../store/accessors";
import { addToBagApi, confirmStep, jumpTo, leave, start } from "../state/configuratorThunks";
import type { Flow } from "../state/flows";
import { reportClick, reportGoToBag } from "../state/reports";
import { useConfigurator } from "../state/useConfigurator";
import { CSStickyFooter } from "./CSStickyFooter";
import { CSSelectedFilters, CSType } from "./CSType";
import { frameStyles } from "./styles";

type Props = {
  flow: Flow;
  /** One for each step, and the preview. */
  bodies: readonly ComponentType[];
};

/** The screen on which something is put together step by step. */
export function Configurator({ flow, bodies }: Props) {
  const dispatch = useAppDispatch();
  const { shopId, status, step, chosen, overAllFilters, isAdded, handOvers, fonts } =
    useConfigurator(flow);
  const styles = frameStyles(fonts);
  const column = useRef<ScrollView>(null);
  // Holds the toast's text, or false for no toast; Toast resets it through setShow.
  const [notice, setNotice] = useState<string | false>(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the bag may hand a line to the open screen
  useEffect(() => void dispatch(start(flow)), [dispatch, flow, handOvers]);
  // The effect itself does nothing. Its clean-up dispatches leave on unmount, or for the old flow
  // when another is passed.
  useEffect(() => () => void dispatch(leave(flow)), [dispatch, flow]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each step starts at the top
  useEffect(() => void column.current?.scrollTo({ y: 0 }), [step]);

  // Undefined on the preview, which is what the tests of current below rely on. With four steps,
  // indexes 0 to 3 give a step and 4 gives none.
  const current = flow.steps[step];
  // With four steps, index 3 is the last one that asks for a choice, so its button announces the
  // preview.
  const onwards = step === flow.steps.length - 1 ? "PREVIEW" : UIStrings.NEXT;
  const stepLabel = chosen ? onwards : `SELECT ${current?.typeName.toUpperCase()}`;
  const bagLabel = isAdded ? UIStrings.GO_TO_BAG : UIStrings.ADD_TO_BAG;
  // On a step it confirms the choice; on the preview it adds to the bag, or opens the bag once the
  // product is in it.
  const handleAddButton = async () => {
    if (current) {
      // Reported before the step is confirmed, so the click belongs to the step it was made on.
      reportClick(flow, step, onwards, { customValue: chosen?.value });
      const isTaken = await dispatch(confirmStep(flow));
      // The step and the choice are those of the render in which the button was pressed, so the
      // notice still names the confirmed value if the state has moved on. A refused step gives no
      // notice.
      if (isTaken && current.notice) setNotice(chosen?.value + current.notice);
    } else if (isAdded) {
      NavigationService.navigate(navigationRef, ROUTE_NAMES.CART_SCREEN);
      reportGoToBag(flow);
    } else if (await dispatch(addToBagApi(flow))) setNotice(UIStrings.MSG_ADDED_TO_BAG);
  };
  const handleResetButton = () => {
    reportClick(flow, step, current ? "reset" : "edit");
    // On a step the whole flow starts again, not just the present choice; on the preview it only
    // jumps to the first step.
    dispatch(current ? start(flow) : jumpTo(flow, 0));
  };
  const goBack = () => NavigationService.goBack(navigationRef);
  // The body is rendered with the step as its key, so two steps that shared a component would
  // still not share local state.
  const Body = bodies[step];
  // While the status is neither ready nor failed, only the title bar and the toast are drawn. The
  // toast is keyed by its text, so a new message mounts a new toast instead of changing the one on
  // show.
  return (
    <View style={styles.page}>
      <HomeTitle shopId={shopId} />
      {status === "failed" && errScreen(() => dispatch(start(flow)))}
      {status === "ready" && (
        <>
          <ScrollView
            ref={column}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.column}
          >
            {(current || !flow.titleLeadsBack) && (
              <Text
                role={flow.titleLeadsBack ? "button" : "heading"}
                onPress={flow.titleLeadsBack ? goBack : undefined}
                style={[styles.title, styles.inset]}
              >
                CUSTOMISE
              </Text>
            )}
            <CSType
              shopId={shopId}
              steps={flow.steps}
              done={overAllFilters.length}
              current={step}
              onPress={(to) => dispatch(jumpTo(flow, to))}
            />
            {current && <CSSelectedFilters shopId={shopId} choices={overAllFilters} />}
            {Body && <Body key={step} />}
          </ScrollView>
          <CSStickyFooter
            fonts={fonts}
            main={{
              label: current ? stepLabel : bagLabel,
              onPress: handleAddButton,
              disabled: !!current && !chosen,
            }}
            second={{
              label: current ? "RESET SELECTION" : flow.editLabel,
              onPress: handleResetButton,
              disabled: flow.resetNeedsPick && step === 0 && !chosen,
            }}
          />
        </>
      )}
      <Toast
        key={`${notice}`}
        show={!!notice}
        setShow={setNotice}
        toastDuration={1500}
        containerStyle={[styles.toast, { top: current ? "8%" : "16%" }]}
      >
        <Text style={styles.toastText}>{notice}</Text>
      </Toast>
    </View>
  );
}
