/*
 * Draws the apology that both look-book screens show when there are no looks.
 */
import { NoResultTitle } from "../../components/loading/NoResultTitle";
import { UIStrings } from "../../config/uiStrings";

export const NoLooks = () => (
  <NoResultTitle componentData={{ title: UIStrings.SORRY, contentText: UIStrings.NO_LOOKS }} />
);
