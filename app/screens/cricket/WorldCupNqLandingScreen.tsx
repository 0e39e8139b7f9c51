/*
 * Puts the cricket landing page together: useCmsPage gets the page's blocks, WorldCupProvider
 * tells which widget draws each type, and CmsPage shows the result, or the error page when it is
 * empty.
 */
import { useSelector } from "react-redux";
import { API_CONSTANTS } from "../../api/constants";
import { CmsPage } from "../../cms/page/CmsPage";
import { useCmsPage } from "../../cms/page/useCmsPage";
import { WorldCupCampaignEngage } from "../../cms/placements";
import type { RootState } from "../../store/store";
import { themeColors } from "../../theme/palette";
import { ErrorPage } from "../pageNotFound/ErrorPage";
import { WorldCupProvider } from "./landing/cricketPage";
import { campaignImage } from "./state/cricketPredictionTexts";

/** Norquay's cricket page. */
export function WorldCupNqLandingScreen() {
  // Read up here and closed over, because a hook can't be called inside the engage callback below.
  const rcs = useSelector((state: RootState) => state.HomeReducers.rcsValue);
  const page = useCmsPage({
    path: API_CONSTANTS.AEM_WORLD_CUP_NQ_CAMPAIGN,
    rails: ({ storeId }) => ({ pageName: "halvikLeague", storeId }),
    engage: ({ components, storeId = null }) => ({
      placements: WorldCupCampaignEngage(components),
      pageName: "worldCupNq",
      storeId,
      rcs,
    }),
  });
  // Not on an empty page: on the picture of grass its offer to try again couldn't be read.
  const lawn = page.blocks.length > 0 && {
    background: themeColors.darkGreen,
    backgroundImage: campaignImage("grass.png"),
    tint: themeColors.blackPlceholder,
  };
  // Without blocks lawn is false, and spreading false adds no props, so CmsPage then gets neither
  // background nor tint from here.
  return (
    <CmsPage
      page={page}
      table={WorldCupProvider}
      whenEmpty={<ErrorPage brand={page.selectedApp} />}
      {...lawn}
    />
  );
}
