import { NoResultTitle } from "../../components/NoResultTitle";
import { UIStrings } from "../../config/uiStrings";

export const NoLooks = () => (
  <NoResultTitle componentData={{ title: UIStrings.SORRY, contentText: UIStrings.NO_LOOKS }} />
);
