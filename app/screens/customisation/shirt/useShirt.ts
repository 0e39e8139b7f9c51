/*
 * Adds to the configurator's state a way to find an option's picture and a way to open the zoom
 * screen on this step's options.
 */
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { fetchImageLink } from "../pictures";
import { SHIRT } from "../state/flows";
import type { Option } from "../state/readers";
import { useConfigurator } from "../state/useConfigurator";

/** The shirt's state, with the pictures of this step's options. */
export function useShirt() {
  const shirt = useConfigurator(SHIRT);
  const { brandKey, overAllFilters, step, options } = shirt;
  // The size is no folder of the pictures. On the fit step, Mid blue, Button Down, 40 and Slim Fit
  // give midblue/buttondown/slimfit.png.
  const before = overAllFilters.slice(0, step).filter((_, at) => at !== SHIRT.sizeStep);
  return {
    ...shirt,
    pictureOf: (option: Option) =>
      fetchImageLink(
        brandKey,
        [...before, option].map(({ key }) => key),
      ),
    // Without a buttonName, the button repeats the title.
    zoom: (index: number, topTitle: string, buttonName = topTitle) =>
      NavigationService.navigate(navigationRef, ROUTE_NAMES.CS_IMAGE_ZOOM, {
        index,
        totalData: options,
        topTitle,
        buttonName,
      }),
  };
}
