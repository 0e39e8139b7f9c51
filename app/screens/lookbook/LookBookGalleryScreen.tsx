/*
 * Shows a look-book's gallery as a CMS page. The brand's key and the route's path make the
 * address, useCmsPage loads it, and CmsPage draws the components with the gallery's own table, or
 * NoLooks when there are none.
 */
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../analytics/pages/vocabulary";
import { CmsPage } from "../../cms/page/CmsPage";
import { useCmsPage } from "../../cms/page/useCmsPage";
import type { ParamsOf } from "../../navigation/params";
import type { ROUTE_NAMES } from "../../navigation/routes";
import { useBrandState, useIsRegistered } from "../../store/accessors";
import { LookBookGalleryProvider } from "./gallery/galleryPage";
import { NoLooks } from "./NoLooks";
import { lookBookModel, lookBookName } from "./state/address";

type Props = { route: { params?: ParamsOf<typeof ROUTE_NAMES.LOOK_BOOK_GALLERY> } };

/** All looks of one of the brand's look-books. */
export function LookBookGalleryScreen({ route }: Props) {
  const { selectedBrandConfig } = useBrandState();
  const isRegistered = useIsRegistered();
  const page = useCmsPage({
    path: lookBookModel(selectedBrandConfig.aem_key, route.params?.lookBookPath),
    // Nothing shows the answer, but the engine learns of the visit.
    rails: () => (isRegistered ? { pageName: "lookbook" } : undefined),
    report: {
      name: ADOBE_PAGE_NAME.LOOKBOOOK_GALLERY_PAGE,
      channel: ADOBE_PAGE_CHANNEL.LOOKBOOK,
      forEachPath: true,
    },
  });
  // The table's widgets get the address without its first character: "/a/b" becomes "a/b". A path
  // in which lookBookName finds no name gives an empty string.
  const lookBookUri = lookBookName(page.path) ? page.path.slice(1) : "";
  return (
    <CmsPage
      page={page}
      table={LookBookGalleryProvider}
      inputs={{ lookBookUri }}
      whenEmpty={<NoLooks />}
    />
  );
}
