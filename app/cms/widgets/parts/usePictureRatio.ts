/*
 * Measures the picture at an address and returns its ratio, or undefined until one above zero has
 * come.
 */
import { useEffect, useState } from "react";
import { measurePicture } from "../../../platform/picture";
import { logDebug } from "../../../utils/logging/log";
import { isNotEmptyAem } from "../../sections";

/** Width to height of a picture, once it is known. */
export function usePictureRatio(address?: string) {
  const [ratio, setRatio] = useState<number>();
  useEffect(() => {
    if (!isNotEmptyAem(address)) return;
    // Cleared when the address changes or the widget goes, so a late answer can't set the ratio.
    let isWanted = true;
    measurePicture(address).then(
      (measured) => isWanted && measured > 0 && setRatio(measured),
      (error) => logDebug("Error fetching image dimensions", error),
    );
    return () => {
      isWanted = false;
    };
  }, [address]);
  return ratio;
}
