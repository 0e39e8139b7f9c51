import { type ComponentType, useEffect, useRef, useState } from "react";
import { ScrollView, Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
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
  const { shopId, status, step, chosen, choices, isAdded, handOvers, fonts } =
    useConfigurator(flow);
  const styles = frameStyles(fonts);
  const column = useRef<ScrollView>(null);
  const [notice, setNotice] = useState<string | false>(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the bag may hand a line to the open screen
  useEffect(() => void dispatch(start(flow)), [dispatch, flow, handOvers]);
  useEffect(() => () => void dispatch(leave(flow)), [dispatch, flow]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each step starts at the top
  useEffect(() => void column.current?.scrollTo({ y: 0 }), [step]);

  const current = flow.steps[step];
  const onwards = step === flow.steps.length - 1 ? "PREVIEW" : UIStrings.NEXT;
  const confirm = async () => {
    reportClick(flow, step, onwards, { customValue: chosen?.value });
    const isTaken = await dispatch(confirmStep(flow));
    if (isTaken && current?.notice) setNotice(chosen?.value + current.notice);
  };
  const add = async () => {
    if (await dispatch(addToBagApi(flow))) setNotice(UIStrings.MSG_ADDED_TO_BAG);
  };
  const goToBag = () => {
    NavigationService.navigate(navigationRef, ROUTE_NAMES.CART_SCREEN);
    reportGoToBag(flow);
  };
  const reset = () => {
    reportClick(flow, step, "reset");
    dispatch(start(flow));
  };
  const edit = () => {
    reportClick(flow, step, "edit");
    dispatch(jumpTo(flow, 0));
  };

  const buttons = current
    ? {
        main: {
          label: chosen ? onwards : `SELECT ${current.typeName.toUpperCase()}`,
          onPress: confirm,
          disabled: !chosen,
        },
        second: { label: "RESET SELECTION", onPress: reset, disabled: step === 0 && !chosen },
      }
    : {
        main: isAdded
          ? { label: UIStrings.GO_TO_BAG, onPress: goToBag }
          : { label: UIStrings.ADD_TO_BAG, onPress: add },
        second: { label: flow.editLabel, onPress: edit },
      };
  const Body = bodies[step];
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
            {current && (
              <Touch
                onPress={() => NavigationService.goBack(navigationRef)}
                style={[styles.customise, styles.inset]}
              >
                <Text style={styles.link}>CUSTOMISE</Text>
              </Touch>
            )}
            <CSType
              shopId={shopId}
              steps={flow.steps}
              done={choices.length}
              current={step}
              onPress={(to) => dispatch(jumpTo(flow, to))}
            />
            {current && <CSSelectedFilters shopId={shopId} choices={choices} />}
            {Body && <Body key={step} />}
          </ScrollView>
          <CSStickyFooter fonts={fonts} {...buttons} />
        </>
      )}
      <Toast
        key={`${notice}`}
        show={!!notice}
        setShow={setNotice}
        toastDuration={1500}
        containerStyle={styles.toast}
      >
        <Text style={styles.toastText}>{notice}</Text>
      </Toast>
    </View>
  );
}
