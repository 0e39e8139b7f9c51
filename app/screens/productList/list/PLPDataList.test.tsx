/*
 * Checks that a failed further page leaves a retry line, and that pressing it loads the same page
 * anew. A real product list runs on a fake source that fails once.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { show } from "../../../../test/show";
import { SORT } from "../../../config/plpConstants";
import { UIStrings } from "../../../config/uiStrings";
import { ListContext } from "../listContext";
import { NO_FILTERS } from "../state/filters";
import { createProductList } from "../state/productList";
import { PLPDataList } from "./PLPDataList";

const noop = () => {};

test("a further page that fails can be asked for again", async () => {
  // Collects the offset of each request; its length also tells the source which call this is, and
  // the second gets null.
  const asked: number[] = [];
  const list = createProductList({
    async loadPage(_, offset) {
      asked.push(offset);
      const hits = Array.from({ length: 32 }, (_, at) => ({ _id: offset + at }));
      return asked.length === 2 ? null : { products: { hits, total: 64 } };
    },
  });
  await list.open(async () => ({ appliedFilters: NO_FILTERS, fp: "", sort: SORT.popular }));
  const about = { plpID: "", plpProductCategory: "" };
  show(
    <ListContext value={{ list, about, from: "", openVtr: noop, openFilters: noop }}>
      <PLPDataList header={null} Card={() => null} />
    </ListContext>,
  );
  // The failed page added no rows, so the retry asks for offset 32 again, not 64.
  await act(list.more);
  await act(async () => fireEvent.press(screen.getByText(UIStrings.PRODUCTS_DID_NOT_COME)));
  expect(asked).toEqual([0, 32, 32]);
  expect(screen.queryByText(UIStrings.PRODUCTS_DID_NOT_COME)).toBeNull();
});
