/*
 * Draws the blocks of three policy pages from content components, and exports a table for each
 * page that maps a component's key to its builder. A builder takes the page's props with the
 * component in them; the terms page adds its route parameters and `reveal`, by which the accordion
 * decides what starts open and hands over the opened entry. A banner without a usable image is
 * left out, and so is a section heading without a usable title.
 */
import { useRef, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { AemConstants } from "../../../cms/aemConstants";
import type { Builder, PageTable } from "../../../cms/pageProvider";
import { usable } from "../../../cms/sections";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { Picture } from "../../../components/media/Picture";
import { HtmlText } from "../../../components/texts/HtmlText";
import { TnCHtmlText } from "../../../components/texts/TnCHtmlText";
import type { ParamsOf } from "../../../navigation/params";
import type { ROUTE_NAMES } from "../../../navigation/routes";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { htmlDecode } from "../../../utils/text/texts";
import { type FaqQuestion, topicsOf } from "../faq/topics";
import type { Reveal } from "../HelpPage";
import { helpStyles } from "../styles";

export type TermsParams = NonNullable<ParamsOf<typeof ROUTE_NAMES.TERMS_AND_CONDITION>>;

const { AEM_DETAIL_HEROBANNER, AEM_TITLE_TEXT, AEM_ACCORDION_COMPONENT } = AemConstants;

/**
 * The outer call runs while the tables below are being made, before `styles` is initialised, so it
 * may only keep the style's name. `styles[look]` has to be read in the inner function, which runs
 * when the block is drawn.
 */
const banner =
  (look: "FixedCardPoilcy" | "TnCDetailHeroBanner"): Builder =>
  ({ component: { appBgImage, title } }) =>
    usable(appBgImage) && (
      <Picture source={usable(appBgImage)} priority="high" style={styles[look]}>
        <View style={helpStyles.shade}>
          <Text role="heading" style={[helpStyles.bannerTitle, styles.capitals]}>
            {usable(title)}
          </Text>
        </View>
      </Picture>
    );

const PoilcyTextTitle: Builder = ({ component: { title, contentText } }) => (
  <View style={[styles.section, styles.privacy]}>
    {usable(title) && (
      <Text role="heading" style={[styles.text, styles.title, styles.large]}>
        {title}
      </Text>
    )}
    <HtmlText html={usable(contentText)} baseStyle={styles.text} />
  </View>
);

/**
 * The HTML falls back to an empty string, so this text component gets a string even when the
 * content has none.
 */
const TnCTitleText: Builder = ({ component: { title, contentText, logo } }) => (
  <>
    <View style={styles.section}>
      {usable(title) && (
        <Text role="heading" style={[styles.text, styles.title]}>
          {title}
        </Text>
      )}
      <TnCHtmlText
        html={usable(contentText) ?? ""}
        fontFamily={themeFonts.heebo}
        fontSize={14}
        lineHeight={26}
      />
    </View>
    <Picture source={usable(logo)} style={styles.logo} />
  </>
);

function TnCAccordion({
  entry,
  startsOpen,
  reveal,
}: { entry: FaqQuestion; startsOpen: boolean } & Reveal) {
  // `startsOpen` counts only on mount, as the initial state; after that the shopper's presses
  // decide. New parameters can therefore open an entry only by mounting it again, which the
  // container brings about through the key.
  const [isOpen, setOpen] = useState(startsOpen);
  // Holds title and text together, so that `reveal` gets the whole entry. `collapsable={false}`
  // keeps React Native from flattening this view away, which would leave the ref without a native
  // view to measure. The call comes from the text's layout, when the opened text has its size.
  const whole = useRef<View>(null);
  const { title, contentText } = entry;
  return (
    <View ref={whole} collapsable={false} style={styles.entry}>
      <Touch
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={[helpStyles.row, styles.entryTitle]}
      >
        <Text style={[styles.text, styles.medium, helpStyles.fill]}>{usable(title)}</Text>
        <Icon name={isOpen ? "IC_UP" : "IC_DOWN"} size={18} />
      </Touch>
      {isOpen && (
        <View onLayout={() => reveal(whole.current)} style={styles.entryText}>
          {title === "Privacy" ? (
            <HtmlText html={contentText} baseStyle={styles.text} tagsStyles={{ a: styles.link }} />
          ) : (
            <Text style={styles.text}>{htmlDecode(contentText)}</Text>
          )}
        </View>
      )}
    </View>
  );
}

const TnCAccordionContainer: Builder<TermsParams & Reveal> = (page) => {
  // Only the first topic that has entries is shown. If there is none, the block is an empty view.
  const entries = topicsOf(page.component).find(({ itemsButton }) => itemsButton.length > 0);
  // Titles must match exactly. When `grievanceVisibility` becomes true on an open page, the key
  // goes from "Grievance Officer false" to "Grievance Officer true": that entry mounts again,
  // open, while the others keep their state.
  const isAskedFor = ({ title }: FaqQuestion) =>
    (title === "Grievance Officer" && !!page.grievanceVisibility) ||
    (title === "NQ Game T and C" && !!page.nqTncVisibility);
  return (
    <View style={styles.accordion}>
      {entries?.itemsButton.map((entry) => (
        <TnCAccordion
          // An open page follows new parameters.
          key={`${entry.title} ${isAskedFor(entry)}`}
          entry={entry}
          startsOpen={isAskedFor(entry)}
          reveal={page.reveal}
        />
      ))}
    </View>
  );
};

export const PrivacyPolicyProvider: PageTable = {
  [AEM_DETAIL_HEROBANNER]: banner("FixedCardPoilcy"),
  [AEM_TITLE_TEXT]: PoilcyTextTitle,
};

export const ReturnCancelPolicyProvider: PageTable = {
  [AEM_DETAIL_HEROBANNER]: banner("TnCDetailHeroBanner"),
  [AEM_TITLE_TEXT]: TnCTitleText,
};

export const TermsAndConditionProvider: PageTable<TermsParams & Reveal> = {
  ...ReturnCancelPolicyProvider,
  [AEM_ACCORDION_COMPONENT]: TnCAccordionContainer,
};

/**
 * In a style array the later entry wins: `text`, `title`, `large` gives a font size of 21 over 18
 * over 14, while the line height of 26 from `text` stays.
 */
const styles = StyleSheet.create({
  FixedCardPoilcy: { height: 280 },
  TnCDetailHeroBanner: { aspectRatio: 4 / 3 },
  capitals: { textTransform: "uppercase" },
  section: { gap: 10, marginTop: 20, marginHorizontal: 20 },
  privacy: { gap: 20 },
  text: { fontFamily: themeFonts.heebo, fontSize: 14, lineHeight: 26, color: themeColors.black },
  medium: { fontFamily: themeFonts.heebo_medium },
  title: { fontFamily: themeFonts.heebo_bold, fontSize: 18 },
  large: { fontSize: 21 },
  link: { color: themeColors.hyperlink },
  logo: { aspectRatio: 1, marginTop: 40 },
  accordion: { marginTop: 30, marginHorizontal: 20 },
  entry: { borderTopWidth: 1, borderTopColor: themeColors.lightGray2 },
  entryTitle: { minHeight: 56, paddingVertical: 8 },
  entryText: { paddingBottom: 20 },
});
