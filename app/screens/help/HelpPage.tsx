/*
 * Lays out a help page from the CMS: title bar, scroll view and blocks. `useCmsPage` gets the page
 * for a path, and `CmsBlocks` renders it through the caller's table, with `NoSuchPage` for when it
 * is empty. The blocks receive the caller's inputs and also `reveal`, by which they can scroll the
 * page to one of their own views.
 */
import { useRef } from "react";
import { type ScrollView, StyleSheet, Text, View } from "react-native";
import { CmsBlocks } from "../../cms/page/CmsPage";
import { useCmsPage } from "../../cms/page/useCmsPage";
import type { PageTable } from "../../cms/pageProvider";
import { SadBag } from "../../components/loading/ErrScreen";
import { ToolbarTitle } from "../../components/toolbar/ToolbarTitle";
import { UIStrings } from "../../config/uiStrings";
import { themeColors } from "../../theme/palette";
import { FormScroll } from "../orders/shared/FormScroll";
import { helpStyles } from "./styles";

/** Scrolls the page to a view in it. */
export type Reveal = { reveal: (view: View | null) => void };

/** What stays in view above a revealed one. */
const LEAD = 100;

export const NoSuchPage = ({ text = UIStrings.PAGE_NOT_FOUND }: { text?: string }) => (
  <View style={styles.missing}>
    <SadBag />
    <Text style={helpStyles.heading}>{text}</Text>
  </View>
);

type Props<Inputs> = {
  title: string;
  path: string;
  table: PageTable<Inputs & Reveal>;
  /**
   * Needed as soon as the blocks in `table` read inputs of their own; without it they get only
   * `reveal`.
   */
  inputs?: Inputs;
  background?: string;
};

/** A title bar over a page of the CMS. All its blocks stay mounted, for they hold forms and open answers. */
export function HelpPage<Inputs>({ title, path, table, inputs, background }: Props<Inputs>) {
  const page = useCmsPage({ path });
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  // Measures against the content and not the window, so `y` can serve as a scroll offset. With
  // `LEAD` taken off, a view at 340 scrolls to 240, and one at 60 stops at 0. A null view does
  // nothing.
  const reveal: Reveal["reveal"] = (view) => {
    if (!content.current) return;
    view?.measureLayout(content.current, (_x, y) =>
      scroll.current?.scrollTo({ y: Math.max(y - LEAD, 0), animated: true }),
    );
  };
  // The key gives each path a fresh scroll view, which starts at the top. `collapsable={false}`
  // keeps Android from flattening away the view that `reveal` measures against. `reveal` is spread
  // in last, so no input of that name can replace it.
  return (
    <View style={[helpStyles.fill, { backgroundColor: background ?? themeColors.screenBgWhite }]}>
      <ToolbarTitle title={title} showBack />
      <FormScroll key={page.path} ref={scroll}>
        <View ref={content} collapsable={false} style={styles.content}>
          <CmsBlocks
            page={page}
            table={table}
            inputs={{ ...(inputs as Inputs), reveal }}
            whenEmpty={<NoSuchPage />}
          />
        </View>
      </FormScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 30 },
  missing: { minHeight: 500, alignItems: "center", justifyContent: "center", gap: 24, padding: 20 },
});
