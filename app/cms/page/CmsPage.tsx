import type { ReactElement, ReactNode } from "react";
import { View } from "react-native";
import { errScreen } from "../../components/loading/ErrScreen";
import { HomeTitle } from "../../components/toolbar/HomeTitle";
import { useAppTheme } from "../../theme/brandTheme";
import { themeStyles } from "../../theme/themeStyles";
import type { PageTable } from "../pageProvider";
import { type BlocksProps, type ListLook, PageBlock, PageComing, PageList } from "./PageList";
import type { LoadedCmsPage } from "./useCmsPage";

type Props<Inputs> = {
  /** What `useCmsPage` gives. */
  page: LoadedCmsPage;
  table: PageTable<Inputs>;
  /** What the table's builders get beyond that of every page. `selectedApp` among them sets the page's brand. */
  inputs?: Inputs;
  buildsHidden?: boolean;
  /** For a page that came without components, in place of the offer to try again. */
  whenEmpty?: ReactElement;
  /** Shows whenever there are no blocks, in place of all the frame's own views. */
  standIn?: ReactElement;
};

type ScreenProps<Inputs> = Props<Inputs> &
  ListLook & {
    toolbar?: ReactNode;
    /** A colour; that of the brand's pages when left out. */
    background?: string;
  };

/** A screen that shows a page of the CMS. */
export function CmsPage<Inputs>(props: ScreenProps<Inputs>) {
  const { colors } = useAppTheme();
  const { toolbar = <HomeTitle />, background = colors.homepageBackground, ...list } = props;
  return (
    <View style={[themeStyles.aemPage, !!background && { backgroundColor: background }]}>
      {toolbar}
      {/* Another page starts at its top. */}
      <PageList key={props.page.path} {...list} {...blocksProps(props)} empty={standInOf(props)} />
    </View>
  );
}

/** The blocks alone, for a page inside something else that scrolls. */
export function CmsBlocks<Inputs>(props: Props<Inputs>) {
  const { blocks, ...page } = blocksProps(props);
  if (blocks.length === 0) return standInOf(props);
  return blocks.map((block, i) => (
    <PageBlock key={block.id} {...page} block={block} position={i} />
  ));
}

function blocksProps<Inputs>({ page, table, inputs, buildsHidden }: Props<Inputs>) {
  const { blocks, selectedApp, engageData, recomProductsData } = page;
  const all = { selectedApp, engageData, recomProductsData, ...(inputs as Inputs) };
  return { blocks, table, inputs: all, buildsHidden } satisfies BlocksProps<Inputs>;
}

/** What shows as long as there are no blocks. */
function standInOf<Inputs>({ page, whenEmpty, standIn }: Props<Inputs>) {
  if (standIn) return standIn;
  if (page.status === "loading") return <PageComing />;
  return (page.status === "loaded" && whenEmpty) || errScreen(page.retry);
}
