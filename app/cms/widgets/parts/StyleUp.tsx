import { type ReactNode, useState } from "react";
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { DropDown } from "../../../components/inputs/DropDown";
import { openPLPScreen } from "../../../navigation/openers";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { navigationRef } from "../../../navigation/service";
import type { AemComponent } from "../../../utils/cms";
import { buttonPressed, HOME, onAnalyticsPress, press, type Step } from "../../press";
import { isNotEmptyAem } from "../../sections";
import type { CtaLook } from "./CtaGroup";

type StyleUpOption = {
  label?: string;
  value: string;
  /** The second level lies under the first, the third under the second. */
  ichildItems?: StyleUpOption[];
  childItems?: StyleUpOption[];
};

/** The choices of each level. An option without any below it offers those of the first one. */
export function styleUpLists(
  options: readonly StyleUpOption[],
  chosen: readonly (string | undefined)[],
) {
  const find = (list: readonly StyleUpOption[], value?: string) =>
    list.find((option) => option.value === value) ?? list[0];
  const first = find(options, chosen[0]);
  const second = first?.ichildItems ?? options[0]?.ichildItems ?? [];
  const third =
    find(second, chosen[1])?.childItems ??
    second[0]?.childItems ??
    options[0]?.ichildItems?.[0]?.childItems ??
    [];
  return [options, second, third].map((list, level) => ({
    list,
    option: find(list, chosen[level]),
  }));
}

type Levels = ReturnType<typeof styleUpLists>;

/** The same where a level offers nothing until the one above it is chosen. */
function listsInTurn(
  options: readonly StyleUpOption[],
  chosen: readonly (string | undefined)[],
): Levels {
  const find = (list: readonly StyleUpOption[], level: number) =>
    list.find(({ value }) => value === chosen[level]);
  const second = find(options, 0)?.ichildItems ?? [];
  const third = find(second, 1)?.childItems ?? [];
  return [options, second, third].map((list, level) => ({
    list,
    option: find(list, level) ?? list[0],
  }));
}

/** The choices once one is made at `level`. Above it they stay as shown, below it the first options show again. */
export const setOptionsValue = (levels: Levels, level: number, value: string) => [
  ...levels.slice(0, level).map(({ option }) => option?.value),
  value,
];

/** All that a press on the button does, around the step that opens the list. */
type SearchSteps = (openList: Step, ctaLabel: string) => Step[];

const fromHome: SearchSteps = (openList, ctaLabel) => [
  onAnalyticsPress("style_up_cta"),
  openList,
  buttonPressed(ctaLabel.toLowerCase(), { on: HOME }),
];

type Search = {
  /** The first word of the search. */
  categoryName?: string;
  /** Left out, the home page's. */
  steps?: SearchSteps;
};

/** Opens the products that fit the choices. */
export function styleUpBtnClick(
  levels: Levels,
  ctaLabel: string,
  { categoryName, steps = fromHome }: Search = {},
) {
  const options = levels.flatMap(({ option }) => option ?? []);
  const searchWords = [categoryName, ...options.map(({ value }) => value)]
    .filter(Boolean)
    .join(" ");
  const openList = () =>
    openPLPScreen(navigationRef, {
      searchProduct: searchWords.replace(/[-/]/g, " "),
      pageTitle: options.map(({ label }) => label).join(" "),
      pageName: ROUTE_NAMES.PLP_STYLE_UP,
    });
  press(...steps(openList, ctaLabel));
}

type StyleUpLook = {
  /** Of all rows together. */
  style?: StyleProp<ViewStyle>;
  /** A caption with its field. */
  rowStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  fieldStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Of the choices in the open list. */
  optionStyle?: StyleProp<TextStyle>;
  activeColor?: string;
  activeOptionStyle?: StyleProp<TextStyle>;
  iconColor?: string;
  /** Follows each caption. */
  colon?: string;
  isUpperCase?: boolean;
  /** Under each row. */
  line?: ReactNode;
  cta: CtaLook;
};

export type StyleUpProps = Search & {
  component: AemComponent;
  look: StyleUpLook;
  /** A level asks for a choice until one is made, and only then fills the next. */
  isInTurn?: boolean;
};

/** Up to three choices, each depending on the one before, and the products that fit them. */
export function StyleUp({ component, look, isInTurn, ...search }: StyleUpProps) {
  const [chosen, setChosen] = useState<(string | undefined)[]>([]);
  const levels = (isInTurn ? listsInTurn : styleUpLists)(
    (component.items ?? []) as unknown as StyleUpOption[],
    chosen,
  );
  const { filterLabelOne, filterLabelTwo, filterLabelThree, ctaLabel } = component;
  const captions = [filterLabelOne, filterLabelTwo, filterLabelThree];
  const shown = ({ label = "", value }: StyleUpOption) => ({
    label: look.isUpperCase ? label.toUpperCase() : label,
    value,
  });

  return (
    <>
      <View style={look.style}>
        {levels.map(({ list, option }, level) => {
          const caption = captions[level];
          const prompt = `Select ${caption}`;
          return (
            isNotEmptyAem(caption) && (
              <View key={caption}>
                <View style={look.rowStyle}>
                  <Text style={look.labelStyle}>
                    {caption}
                    {look.colon}
                  </Text>
                  <DropDown
                    data={[...(isInTurn ? [{ label: prompt, value: "" }] : []), ...list.map(shown)]}
                    value={isInTurn ? (chosen[level] ?? "") : option?.value}
                    placeholder={caption}
                    position="bottom"
                    activeColor={look.activeColor}
                    iconColor={look.iconColor}
                    iconSize={22}
                    renderItem={({ label }, isChosen) => (
                      <Text style={[look.optionStyle, isChosen && look.activeOptionStyle]}>
                        {label}
                      </Text>
                    )}
                    style={look.fieldStyle}
                    textStyle={look.textStyle}
                    onChange={(value) => setChosen(setOptionsValue(levels, level, value))}
                  />
                </View>
                {look.line}
              </View>
            )
          );
        })}
      </View>
      {isNotEmptyAem(ctaLabel) && (
        <ButtonHighlight
          {...look.cta}
          label={ctaLabel}
          onPress={() => styleUpBtnClick(levels, ctaLabel, search)}
        />
      )}
    </>
  );
}
