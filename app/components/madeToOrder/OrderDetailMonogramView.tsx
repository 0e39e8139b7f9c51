/*
 * Shows the made-to-order part of an order line in one of two forms, chosen once by `type`. That
 * choice settles the picture, the subtitle, the listed values and the marks below them, so these
 * can't disagree.
 */
import { UIStrings } from "../../config/uiStrings";
import type { OrderListItem } from "../../screens/orders/state/orderLine";
import { capitalised, MadeItem, monogramValues } from "./MadeItem";
import { MonogramMarks } from "./MonogramPolicy";
import { NoReturnMarks } from "./NoReturnMarks";
import { PersonalisedTag } from "./PersonalisedTag";

const shirtValues = (line: OrderListItem) => ({
  Color: capitalised(line.ColorName),
  Collar: capitalised(line.productCollar),
  Size: line.size,
  Fit: capitalised(line.productFit),
});

/** What the shopper chose for a monogrammed item or, with `type` "CUSTOM SELECTION", for a custom shirt. */
export function OrderDetailMonogramView({ data, type }: { data: OrderListItem; type?: string }) {
  // Any other `type`, also none, is shown as a monogrammed item.
  const isShirt = type === UIStrings.CUSTOM_SELECTION;
  // A monogrammed item without a `monogram_imageurl` falls back to `imagePath`.
  return (
    <MadeItem
      image={(!isShirt && data.monogram_imageurl) || data.imagePath}
      tag={<PersonalisedTag />}
      name={data.ProductName}
      subtitle={isShirt ? "Custom Selection" : undefined}
      values={isShirt ? shirtValues(data) : monogramValues(data)}
    >
      {isShirt ? <NoReturnMarks isShort /> : <MonogramMarks />}
    </MadeItem>
  );
}
