import type { CartItem } from "../../bag/state/cartRecords";
import { MadeItem, monogramValues } from "./MadeItem";
import { NoReturnMarks } from "./NoReturnMarks";

/** The monogram on a row of the bag. */
export const DetailsOfMonogramProduct = ({ data }: { data: CartItem }) => (
  <MadeItem
    image={data.monogram_imageurl}
    name={data.name}
    values={monogramValues(data, (text = "") => text.toUpperCase())}
  >
    <NoReturnMarks />
  </MadeItem>
);
