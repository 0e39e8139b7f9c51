/*
 * Ties CMS component types to what a gallery page draws for them. Each entry looks up the settings
 * of the selected brand and hands down the part its widget needs.
 */
import { AemConstants as T } from "../../../cms/aemConstants";
import { DiscoverOverlayQL } from "../../../cms/namedWidgets/home";
import type { PageTable } from "../../../cms/pageProvider";
import { safeWidget } from "../../../components/loading/lazyWidget";
import { brandLookOf } from "../brandLooks";
import { LookBookGallery } from "./LookBookGallery";
import { LookBookSubTitle, LookBookTitle } from "./Titles";

/**
 * Wrapped once at module level: wrapping during a render would make a new component type each
 * time, and React would remount the gallery and lose its chosen tab.
 */
const Gallery = safeWidget(LookBookGallery, "LookBookGallery");

/** What a gallery shows for each type of component. */
export const LookBookGalleryProvider: PageTable<{ lookBookUri: string }> = {
  // A brand without settings gives an undefined style, on which the title draws nothing.
  [T.AEM_LOOKBOOK_TITLE]: ({ component, selectedApp }) => (
    <LookBookTitle data={component} style={brandLookOf(selectedApp)?.gallery.title} />
  ),
  [T.AEM_LOOKBOOK_TITLE_TEXT]: ({ component, selectedApp }) => (
    <LookBookSubTitle data={component} look={brandLookOf(selectedApp)?.gallery.subTitle} />
  ),
  [T.AEM_LOOKBOOK]: ({ component, selectedApp, lookBookUri }) => (
    <Gallery data={component} brand={brandLookOf(selectedApp)} lookBookUri={lookBookUri} />
  ),
  [T.AEM_TOP_BOTTOM_IMAGE]: ({ component, selectedApp }) =>
    brandLookOf(selectedApp)?.hasBanner && <DiscoverOverlayQL data={component} />,
};
