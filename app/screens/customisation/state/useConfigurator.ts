import { useSelector } from "react-redux";
import { useAppDispatch } from "../../../store/accessors";
import { useBrandTheme } from "../../../theme/brandTheme";
import { stateOf } from "./configuratorThunks";
import type { Flow } from "./flows";
import type { Option } from "./readers";
import { reportClick } from "./reports";

/** A configurator's state as its views need it. */
export function useConfigurator(flow: Flow) {
  const dispatch = useAppDispatch();
  const state = useSelector(stateOf(flow));
  const { fonts, selectedApp: brandKey = "" } = useBrandTheme(state.shopId);
  const { step, pick, overAllFilters, found } = state;
  const { facet = "", typeName } = flow.steps[step] ?? {};
  const setPick = (picked: Option) => void dispatch(flow.slice.actions.picked(picked));
  return {
    ...state,
    fonts,
    brandKey,
    /** The values of this step's facet. */
    options: found.options[facet] ?? [],
    /** What this step shows as chosen. */
    chosen: pick ?? overAllFilters[step],
    setPick,
    /** Like `setPick`, and reports the press. */
    select: (picked: Option) => {
      reportClick(flow, step, `select ${typeName}`);
      setPick(picked);
    },
  };
}
