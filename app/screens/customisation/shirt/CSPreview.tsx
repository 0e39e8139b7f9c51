/*
 * Shows the finished shirt: its pictures in a pager, the marks on returns, and a table of the
 * choices with the price.
 */
import { Pager } from "../../../components/layout/Pager";
import { NoReturnMarks } from "../../../components/madeToOrder/NoReturnMarks";
import { Picture } from "../../../components/media/Picture";
import { Details, Heading } from "../frame/parts";
import { frameStyles } from "../frame/styles";
import { addressOf, imagesOf } from "../pictures";
import { SHIRT } from "../state/flows";
import { shirtStyles } from "./styles";
import { useShirt } from "./useShirt";

export function CSPreview() {
  const { fonts, product, overAllFilters } = useShirt();
  // Stands after the hook, which has to run on every render.
  if (!product) return null;
  const { Color: Colour, Collar, Fit } = product.Features ?? {};
  // The keys are the labels on screen, hence Colour for Color. The size is read from the confirmed
  // choices, because a product lists several sizes and doesn't say which one was picked.
  const rows = { Colour, Collar, Size: overAllFilters[SHIRT.sizeStep]?.key, Fit };
  return (
    <>
      <Heading fonts={fonts} text="YOUR CUSTOMISED SHIRT IS READY !" />
      <Pager
        data={imagesOf(product)}
        renderItem={(image) => (
          <Picture
            source={addressOf(product, image)}
            fit="contain"
            style={shirtStyles(fonts).shot}
          />
        )}
      />
      <NoReturnMarks isShort style={frameStyles(fonts).marks} />
      <Details fonts={fonts} product={product} rows={rows} />
    </>
  );
}
