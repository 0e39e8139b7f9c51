/*
 * Turns logical font names into the family strings that the running platform understands, and
 * leads from regular families to heavier ones. `face` runs once for each entry as the module
 * loads: `heebo_bold` becomes "Heebo-Bold" on iOS, "heebo_bold, sans-serif" in a browser and
 * "heebo_bold" elsewhere. The same strings serve as `fontFamily` in styles and as the names under
 * which the `useThemeFonts` modules register the font files, so both sides must keep reading them
 * from `themeFonts`. The web module cuts each string at its first comma, so a file name here must
 * not contain one.
 */
import { Platform } from "react-native";

// iOS knows a face by its PostScript name, other systems by the name it was loaded under.
// A browser would take a serif face for text until the font arrives.
const face = (file: string, postScript: string) =>
  Platform.select({ ios: postScript, web: `${file}, sans-serif`, default: file });

/** Font families by logical name. Each weight is a family of its own, so styles never set `fontWeight` with one. */
export const themeFonts = {
  babasNeueRegular: face("bebasneue_regular", "BebasNeue-Regular"),
  cabin_bold: face("cabin_bold", "Cabin-Bold"),
  cabin: face("cabin_regular", "Cabin-Regular"),
  gothamBold: face("gotham_bold", "Gotham-Bold"),
  gothamBook: face("gotham_book", "Gotham-Book"),
  gothamMedium: face("gotham_medium", "GothamMedium"),
  heebo_bold: face("heebo_bold", "Heebo-Bold"),
  heebo_medium: face("heebo_medium", "Heebo-Medium"),
  heebo: face("heebo", "Heebo-Regular"),
  interBold: face("inter_bold", "Inter-Bold"),
  interMedium: face("inter_medium", "Inter-Medium"),
  interRegular: face("inter_regular", "Inter-Regular"),
  didot: face("GFSDidot_Regular", "GFSDidot_Regular"),
  kaiseitokuminExtraBold: face("kaiseitokumin_extra_bold", "KaiseiTokumin-ExtraBold"),
  kaiseitokuminRegular: face("kaiseitokumin_regular", "KaiseiTokumin-Regular"),
  lato_bold: face("lato_bold", "Lato-Bold"),
  lato_regular: face("lato_regular", "Lato-Regular"),
  opensans_bold: face("open_sans_bold", "OpenSans-Bold"),
  openSansRegular: face("open_sans_regular", "OpenSans-Regular"),
  openSansSemiBold: face("open_sans_semibold", "OpenSans-SemiBold"),
  oswaldLight: face("oswald_light", "Oswald-Light"),
  oswaldMedium: face("oswald_medium", "Oswald-Medium"),
  oswaldRegular: face("oswald_regular", "Oswald-Regular"),
  avenir_next_lt_pro_bold: face("avenir_nextlt_pro_semibold", "AvenirNextLTPro-Demi"),
  avenir_next_lt_pro_light: face("avenir_nextlt_pro_light", "AvenirNextLTPro-Light"),
  avenir_next_lt_pro_medium: face("avenir_nextlt_pro_medium", "AvenirNextLTPro-Medium"),
  avenir_next_lt_pro_regular: face("avenir_nextlt_pro_regular", "AvenirNextLTPro-Regular"),
  avenir_next_lt_pro_semibold: face("avenir_nextlt_pro_semibold", "AvenirNextLTPro-Demi"),
  avenir_next_lt_pro_thin: face("avenir_nextlt_pro_thin", "AvenirNextLTPro-Thin"),
  neue_plak_black: face("neue_plak_black", "NeuePlak-Black"),
  neue_plak_bold: face("neue_plak_bold", "NeuePlak-Bold"),
  neue_plak_compressed_extrablack: face(
    "neue_plak_compressed_extrablack",
    "NeuePlak-CompExtraBlack",
  ),
  neue_plak_condensed_extraBlack: face("neue_plak_condensed_extraBlack", "NeuePlak-CondExtraBlack"),
  neue_plak_condensed_regular: face("neue_plak_condensed_regular", "NeuePlak-CondRegular"),
  neue_plak_extended_black: face("neue_plak_extended_black", "NeuePlak-ExtendedBlack"),
  neue_plak_extended_extrablack: face(
    "neue_plak_extended_extrablack",
    "NeuePlak-ExtendedExtraBlack",
  ),
  neue_plak_extrablack: face("neue_plak_extrablack", "NeuePlak-ExtraBlack"),
  neue_plak_light: face("neue_plak_light", "NeuePlak-Light"),
  neue_plak_narrow_black: face("neue_plak_narrow_black", "NeuePlak-NarrowBlack"),
  neue_plak_narrow_light: face("neue_plak_narrow_light", "NeuePlak-NarrowLight"),
  neue_plak_regular: face("neue_plak_regular", "NeuePlak-Regular"),
  neue_plak_semibold: face("neue_plak_semibold", "NeuePlak-SemiBold"),
  nunito_sans_black: face("nunito_sans_black", "NunitoSans-Black"),
  din_nextlt_pro_bold: face("din_nextlt_pro_bold", "DINNextLTPro-Bold"),
  din_nextlt_pro_medium: face("din_nextlt_pro_medium", "DINNextLTPro-Medium"),
  din_nextlt_pro_regular: face("din_nextlt_pro_regular", "DINMittelschriftStd"),
  source_sans_pro_bold: face("source_sans_pro_bold", "SourceSansPro-Bold"),
  source_sans_pro_light: face("source_sans_pro_light", "SourceSansPro-Light"),
  source_sans_pro_regular: face("source_sans_pro_regular", "SourceSansPro-Regular"),
  source_sans_pro_semibold: face("source_sans_pro_semibold", "SourceSansPro-Semibold"),
  akshar_bold: face("akshar_bold", "Akshar-Bold"),
  akshar_medium: face("akshar_medium", "Akshar-Medium"),
  akshar_regular: face("akshar_light", "Akshar-Light"),
  roboto_condensed_regular: face("roboto_condensed_regular", "RobotoCondensed-Regular"),
  akshar_pro_bold: face("akshar_bold", "Akshar-Bold"),
  akshar_pro_light: face("akshar_light", "Akshar-Light"),
  akshar_pro_medium: face("akshar_medium", "Akshar-Medium"),
  akshar_pro_regular: face("akshar_light", "Akshar-Light"),
  akshar_pro_semi_bold: face("akshar_bold", "Akshar-Bold"),
  silkscreen_regular: face("silkscreen_regular", "Silkscreen-Regular"),
  silkscreen_bold: face("silkscreen_bold", "Silkscreen-Bold"),
};

/**
 * This and the table below read `themeFonts` while the module loads, so they have to stay after
 * it; placed above, they would throw on a constant that isn't initialised yet.
 */
const f = themeFonts;
/**
 * The keys are resolved family strings, not logical names. For `themeFonts.interMedium`,
 * `boldFace` looks up "inter_medium" on Android and gets "inter_bold"; on iOS it goes from
 * "Inter-Medium" to "Inter-Bold". The text "interMedium" itself would find nothing and come back
 * unchanged, as does a family without an entry. No value is also a key, so a second call changes
 * nothing more. Logical names that share a face share a key: an entry for `akshar_regular` would
 * also serve `akshar_pro_light` and `akshar_pro_regular`. Oswald goes to its medium weight, the
 * heaviest listed here.
 */
const BOLD: Readonly<Record<string, string>> = {
  [f.heebo]: f.heebo_bold,
  [f.interRegular]: f.interBold,
  [f.interMedium]: f.interBold,
  [f.openSansRegular]: f.opensans_bold,
  [f.lato_regular]: f.lato_bold,
  [f.cabin]: f.cabin_bold,
  [f.oswaldRegular]: f.oswaldMedium,
  [f.avenir_next_lt_pro_regular]: f.avenir_next_lt_pro_bold,
  [f.neue_plak_regular]: f.neue_plak_bold,
  [f.source_sans_pro_regular]: f.source_sans_pro_bold,
};

/**
 * For bold text in a family: on Android, React Native 0.86 takes another family for a `fontWeight` that isn't loaded.
 */
export const boldFace = (family: string) => BOLD[family] ?? family;
