/*
 * Runs a form of two pages, the measures first and then hair and skin. The size string decides
 * which one shows: it is unset until submit accepts the measures, and DONE then hands it to the
 * parent along with the looks. Both the measures and the looks are held at this level, so they
 * outlast a step back to the first page.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import { useBackButton } from "../../../navigation/useBackButton";
import { IconButton } from "../../buttons/IconButton";
import { Button, TileRow } from "../controls";
import type { Body } from "../state/body";
import type { Looks } from "../state/flows";
import type { Options } from "../state/service";
import { vtrStyles } from "../styles";
import { vtrConfig } from "../vtrConfig";
import { FormPage, formStyles } from "./FormPage";
import { Measurements } from "./Measurements";
import { type BodyFormInputs, useBodyForm } from "./useBodyForm";

type HairAndSkin = Pick<Looks, "hair" | "skin">;

type Props = BodyFormInputs & {
  options?: Options;
  looks: HairAndSkin;
  /** The form is done, and its measures are stored. */
  onGoBack: (sz: string, looks: HairAndSkin) => void;
  goBack: () => void;
  /**
   * Gets the measures as they stand, saved or not, once the weight has passed its check.
   */
  goToGuideMe: (body: Body) => void;
};

const LOOKS = [
  ["hair", "Hair Style"],
  ["skin", "Skin Tone"],
] as const;

/** The shopper's measures, and on a second page their hair and skin. */
export function BodyDetails({
  options,
  looks: { hair, skin },
  onGoBack,
  goBack,
  goToGuideMe,
  ...inputs
}: Props) {
  const { form, flow } = inputs;
  const state = useBodyForm(inputs);
  const [looks, setLooks] = useState({ hair, skin });
  /** Known once the first page is accepted. */
  const [sz, setSz] = useState<string>();
  // Serves both the arrow in the bar and the device's back button. From the second page it just
  // clears sz; from the first it reports and leaves.
  const back = () => {
    if (sz) return setSz(undefined);
    state.log(vtrConfig.CLOSE_ICON_CLICKED_PERSONALISE);
    goBack();
  };
  useBackButton(true, back);
  // A refused submit gives undefined, which leaves the first page up.
  const onPressButton = () => (sz ? onGoBack(sz, looks) : setSz(state.submit()));
  // The key changes with the page, so the second one gets a fresh scroll view and starts at its
  // top.
  return (
    <FormPage
      key={sz}
      bar={
        <IconButton
          icon="IC_BACK"
          label="Back"
          area={52}
          color={vtrConfig.text_color}
          onPress={back}
        />
      }
      buttons={
        <Button title={sz ? "DONE" : "NEXT"} onPress={onPressButton} style={vtrStyles.fill} />
      }
    >
      {sz ? (
        LOOKS.map(([look, title]) => (
          <View key={look} style={formStyles.section}>
            <Text style={[vtrStyles.label, formStyles.inset]}>{title}</Text>
            <TileRow
              title={title}
              isGrid={look === "hair"}
              options={options?.[form.lists[look]]}
              value={looks[look]}
              onChange={(id) => setLooks({ ...looks, [look]: id })}
            />
          </View>
        ))
      ) : (
        <Measurements
          form={form}
          state={state}
          goToGuideMe={
            flow.isLingerie ? () => state.checkWeight() && goToGuideMe(state.body) : undefined
          }
        />
      )}
    </FormPage>
  );
}
