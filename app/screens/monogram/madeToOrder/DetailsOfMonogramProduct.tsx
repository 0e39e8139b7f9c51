import type { CartItem } from "../../bag/cartRecords";
import { NoReturnMarks } from "../NoReturnMarks";
import { MadeItem, monogramValues } from "./MadeItem";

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
