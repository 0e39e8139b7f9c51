import { act, screen } from "@testing-library/react-native";
import { show } from "../../../../test/show";
import { dispatch } from "../../../store/holder";
import { startLocInsModal } from "../state/locationModalSlice";
import { EnableInstructionModal } from "./LocationEnableModal";

test("the instructions open once, also with a sheet over a page that has them too", async () => {
  await show(
    <>
      <EnableInstructionModal />
      <EnableInstructionModal />
    </>,
  );
  await act(async () => void dispatch(startLocInsModal()));
  expect(
    screen.getAllByText(/Turn location from off to on/, { includeHiddenElements: true }),
  ).toHaveLength(1);
});
