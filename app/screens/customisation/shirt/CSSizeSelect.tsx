/*
 * Offers the sizes of this step as boxes, sorted for the brand, and passes a tap straight to the
 * select of useShirt.
 */
import { sortFilterSize } from "../../../utils/catalogue/facets";
import { Heading, SizeBoxes } from "../frame/parts";
import { useShirt } from "./useShirt";

export function CSSizeSelect() {
  const { fonts, options, brandKey, chosen, select } = useShirt();
  const sizes = sortFilterSize(options, brandKey);
  return (
    <>
      <Heading fonts={fonts} text="SELECT SIZE" />
      <SizeBoxes fonts={fonts} look="shirt" sizes={sizes} chosen={chosen} onChoose={select} />
    </>
  );
}
