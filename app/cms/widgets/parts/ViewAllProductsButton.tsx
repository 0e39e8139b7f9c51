/*
 * Draws one centred button that opens the component's link and reports the press as made on the
 * home page. The sheet below turns the brand's colours and key into styles, and the component adds
 * underlay colours for `ql` alone.
 */
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import type { BrandKey } from "../../../config/brandKeys";
import { useBrandState } from "../../../store/accessors";
import type { BrandColors } from "../../../theme/brands";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeFonts } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import type { AemComponent } from "../../../utils/cms";
import { buttonPressed, HOME, open, press } from "../../press";
import { isNotEmptyAem } from "../../sections";

type Props = { data: AemComponent & { text?: string; link?: string } };

/** The wide button at the end of a page. */
export function ViewAllProductsButton({ data: { text, link } }: Props) {
  const { selectedApp } = useBrandState();
  const { colors } = useAppTheme();
  // Stands after both hooks, because React needs the same hooks in the same order on each render.
  // Past it `text` is filled, so it can serve as label and as reported name.
  if (!isNotEmptyAem(text)) return null;
  const styles = viewAllProductsButton(colors, selectedApp);
  return (
    <ButtonHighlight
      label={text}
      style={styles.buttonContainer}
      textStyle={styles.text}
      {...(selectedApp === "ql" && {
        underlayColor: themeColors.ql_yellow,
        underlayTextColor: themeColors.textBlack1,
      })}
      onPress={() => press(open(link), buttonPressed(text, { on: HOME }))}
    />
  );
}

const viewAllProductsButton = sheet((colors: BrandColors, brand?: BrandKey) => {
  // Other brands write in `secondary` on `primary` with an outline in `secondary`; `ql` fills with
  // `selected` and has no outline. The size is shared: a `W` of 350 gives a button 320 wide and 50
  // high.
  const isQL = brand === "ql";
  return {
    buttonContainer: {
      alignSelf: "center",
      justifyContent: "center",
      width: W - 30,
      height: W / 7,
      marginTop: 40,
      marginBottom: isQL ? 40 : 60,
      borderRadius: 10,
      // On a white page a white button needs its outline.
      borderWidth: isQL ? 0 : 1,
      borderColor: colors.secondary,
      backgroundColor: isQL ? colors.selected : colors.primary,
    },
    text: {
      fontFamily: isQL ? themeFonts.akshar_bold : themeFonts.interBold,
      fontSize: isQL ? 16 : 12,
      color: isQL ? colors.primary : colors.secondary,
    },
  };
});
