/*
 * Draws a look-book as a stack of look cards, with filter tabs above them for brands that have
 * tabs. The CMS component is split into tabs, the chosen tab is kept as an index in state, and
 * that index decides which looks go to the cards as the row. The brand's settings choose sizes,
 * fit, corner content and whether share buttons name the book.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { buttonPressed, HOME, press } from "../../../cms/press";
import { usable } from "../../../cms/sections";
import { face } from "../../../cms/widgets/kinds/blockSheet";
import { LookCards, ShareButton } from "../../../cms/widgets/looks/LookCards";
import { BannerText } from "../../../cms/widgets/parts/BannerText";
import { FilterTabBN } from "../../../cms/widgets/rails/FilterTabs";
import { Picture } from "../../../components/media/Picture";
import { UIStrings } from "../../../config/uiStrings";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import type { AemComponent, LookEntry } from "../../../utils/cms";
import type { BrandLook } from "../brandLooks";
import { lookBookName } from "../state/address";
import { tabsOf } from "../state/looks";

type Props = { data: AemComponent; brand?: BrandLook; lookBookUri: string };

/**
 * Drops looks whose collectionId is the empty string; the strict comparison keeps a look with no
 * collectionId at all. A missing list counts as empty.
 */
const listed = (looks: readonly LookEntry[] = []) =>
  looks.filter(({ collectionId }) => collectionId !== "");

/**
 * Only an empty itemsImages list makes the alignment decide. One picture passes (1 !== 0), and so
 * does a look without the list (undefined !== 0).
 */
const isTagged = ({ itemsImages, alignment }: LookEntry) =>
  itemsImages?.length !== 0 || alignment === UIStrings.DEFAULT;

/** Looks one below the other, each of which opens. Without tabs only the first category shows. */
export function LookBookGallery({ data, brand, lookBookUri }: Props) {
  const [currentTab, setCurrentTab] = useState(0);
  // The empty gallery default lets the reads below work when a brand has no look settings.
  const { hasTabs, sharesBook, corner, gallery = {} } = brand ?? {};
  // With tabs of 1, 3 and 2 looks, the full list holds the 3 and then the 2; a look that stands in
  // two tabs appears twice.
  const tabs = tabsOf(data);
  // The first tab has no looks of its own: it stands for all others.
  const all = hasTabs ? tabs.slice(1).flatMap(({ looks }) => looks) : listed(tabs[0]?.looks);
  const book = sharesBook ? lookBookName(lookBookUri) : undefined;
  // The cards' params carry currentTab only for brands with tabs, and 0 is passed on like any
  // other index.
  return (
    <View>
      {hasTabs && tabs.length > 0 && (
        <FilterTabBN
          tabs={tabs.map(({ title }) => title)}
          defaultTab={tabs[currentTab]?.title}
          onTabChange={(title, index) => {
            setCurrentTab(index);
            press(buttonPressed(title.toLowerCase(), { on: HOME }));
          }}
          style={styles.tabs}
        />
      )}
      <LookCards
        layout="stack"
        data={all}
        row={listed(currentTab > 0 ? tabs[currentTab]?.looks : all)}
        shows={gallery.needsTagged ? isTagged : undefined}
        s={{
          imageContainer: { marginBottom: 10, ...gallery.row },
          itemImage: { aspectRatio: 1, ...gallery.picture },
        }}
        fit={gallery.fit}
        params={() => ({ lookBookUri, ...(hasTabs && { currentTab }) })}
      >
        {(look) => (
          <>
            {corner ? (
              <ShareButton look={look} book={book} color={corner.color} style={corner.box} />
            ) : (
              <Picture source={usable(look.bagIcon)} fit="contain" style={styles.bagIcon} />
            )}
            {hasTabs && usable(look.title) && (
              <View style={styles.pill}>
                <BannerText lines={1} style={styles.pillText}>
                  {look.title}
                </BannerText>
              </View>
            )}
          </>
        )}
      </LookCards>
    </View>
  );
}

/**
 * The bag icon's border lies inside its 40 points, so 40 - 2 * 8 leaves 24 for the picture. The
 * pill's opacity dims its text as well as its background.
 */
const styles = StyleSheet.create({
  tabs: { marginBottom: 12 },
  bagIcon: {
    position: "absolute",
    top: 10,
    end: 10,
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 8,
    borderColor: themeColors.white,
    backgroundColor: themeColors.white,
  },
  pill: {
    position: "absolute",
    start: 20,
    bottom: 20,
    minWidth: 140,
    height: 30,
    justifyContent: "center",
    paddingHorizontal: 12,
    borderRadius: 20,
    opacity: 0.7,
    backgroundColor: themeColors.black,
  },
  pillText: { ...face(themeFonts.interMedium, 13, 18, themeColors.white), textAlign: "center" },
});
