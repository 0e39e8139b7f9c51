/*
 * Draws a component's links as a row of chips. `useCards` gives the items from the component and
 * the engagement data, `TileList` lays them out, and a press opens the link and reports it. The
 * chip's label is copied into `title` on the way in, so the text, the button report and the
 * tracked item all carry the same words.
 */
import { Text } from "react-native";
import { themeFonts as f } from "../../../theme/fonts";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import type { AemComponent } from "../../../utils/cms";
import type { EngageData } from "../../placements";
import { buttonPressed, open, press, track } from "../../press";
import { Section } from "../kinds/Section";
import { button, headingKLV, rail, text } from "../parts/shapes";
import { TileList } from "../parts/TileList";
import { useCards } from "../parts/useCmsItems";

/**
 * Both may be absent; the component then falls back to an empty object, so the code below can read
 * its fields without checks.
 */
type Props = { aemData?: AemComponent; engageData?: EngageData };

/** Links as chips in a row. */
export function CategoryList({ aemData = {}, engageData }: Props) {
  const { items } = useCards(aemData, engageData, { meanwhile: "own" });
  const s = categoryList();
  return (
    <Section of={aemData} s={s} heading={aemData.title}>
      <TileList
        // A tile is named by its `title`, which chips don't have.
        items={items.map((item) => ({ ...item, title: item.ctaLabel }))}
        style={s.list}
        tileStyle={s.tile}
        onPress={(item) => press(open(item.targetLink), buttonPressed(item.title), track(item))}
      >
        {({ title }) => <Text style={s.subTitle}>{title}</Text>}
      </TileList>
    </Section>
  );
}

/**
 * Declared after its use, which works because `CategoryList` calls it only when it renders, after
 * the module has loaded. The chip's height is a minimum, so larger text can stretch it.
 */
const categoryList = sheet(() => ({
  container: { marginTop: 12, marginBottom: 24 },
  heading: { ...headingKLV, color: c.black },
  list: { ...rail(16), marginTop: 20 },
  tile: {
    ...button(undefined, 8),
    minHeight: 36,
    paddingHorizontal: 30,
    borderWidth: 1,
    borderColor: c.klv_navy_blue,
  },
  subTitle: text(f.neue_plak_regular, 11, c.klv_navy_blue),
}));
