/*
 * Holds the FAQ's search text above the page and passes it with its setter to the blocks as
 * inputs, so that they all share one search.
 */
import { useState } from "react";
import { API_CONSTANTS } from "../../api/constants";
import { UIStrings } from "../../config/uiStrings";
import { themeColors } from "../../theme/palette";
import { FAQProvider } from "./faq/faqBlocks";
import { HelpPage } from "./HelpPage";

export function FAQScreen() {
  const [searchTxt, setSearchTxt] = useState("");
  return (
    <HelpPage
      title={UIStrings.FAQ}
      path={API_CONSTANTS.AEM_FAQ}
      table={FAQProvider}
      inputs={{ searchTxt, setSearchTxt }}
      background={themeColors.screenBgGray}
    />
  );
}
