/*
 * Draws a scrolling column of buttons, each opening one destination with ready-made parameters.
 * Two module-level tables hold the entries as a label, a press function and an optional list of
 * brands. The screen builds one context from its navigation object and the selected brand, filters
 * the entries by that brand and hands the context to whichever is pressed, so the tables need no
 * hooks. Between the tables stand two small forms, one for a scanned product code and one for
 * monogram products, which keep their own text in local state.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { testCleverTap } from "../../analytics/crm/app";
import { ButtonHighlight } from "../../components/buttons/ButtonHighlight";
import { Touch } from "../../components/buttons/Touch";
import { Input } from "../../components/inputs/Input";
import { HomeTitle } from "../../components/toolbar/HomeTitle";
import type { BrandKey } from "../../config/brandKeys";
import { BrandTable } from "../../config/brands";
import { BUILD_VERSION } from "../../config/environment";
import { BRAND_DOMAINS, GAME_DOMAIN, MAKER_DOMAIN } from "../../config/hosts";
import { UIStrings } from "../../config/uiStrings";
import { getAppVersion } from "../../platform/device";
import { useBrandState } from "../../store/accessors";
import { useAppTheme } from "../../theme/brandTheme";
import { themeColors } from "../../theme/palette";
import { handleAEMNavigation } from "../linkRouter";
import { openHomeScreen, openMonogramPDPScreen, openPDPScreen, openPLPScreen } from "../openers";
import { ROUTE_NAMES } from "../routes";
import { type Navigation, NavigationService, type ScreenProps } from "../service";

/**
 * Can be taken off the service because it doesn't use `this`.
 */
const { navigate } = NavigationService;
const INNERWEAR = `https://innerwear.${BRAND_DOMAINS.gr}`;
/**
 * Brands without a sample here make the product button pass an empty string as the id.
 */
const SAMPLE_PRODUCT: Partial<Record<BrandKey, number>> = {
  gr: 600001,
  dv: 300001,
  bn: 200001,
  nq: 500001,
};

/**
 * All that an entry may depend on. It is passed at the press, since the tables are built once at
 * import, before any brand is known.
 */
type Context = {
  navigation: Navigation;
  brandKey: BrandKey;
  shopId: number;
  /**
   * Follows an address the way a link in the app is followed, with the screen's navigation object
   * already bound.
   */
  open: (link: string) => void;
};
/**
 * Without the third element the entry shows for every brand. The label is also the React key, so
 * it must be unique within its table.
 */
type Entry = [label: string, press: (context: Context) => unknown, only?: BrandKey[]];

/**
 * For destinations given as an address or path rather than as a route with parameters.
 */
const link = (label: string, address: string, only?: BrandKey[]): Entry => [
  label,
  ({ open }) => open(address),
  only,
];

/**
 * Picks the path word for brands that name a page differently: with "festive" and `{ znr:
 * "new-arrivals" }`, the key "znr" gives "new-arrivals" and "gr" gives "festive".
 */
const word = (usual: string, others: Partial<Record<BrandKey, string>>, key: BrandKey) =>
  others[key] ?? usual;
/**
 * Returns the press function rather than navigating, so it can stand in a table as it is.
 * `category("men", "topwear")` opens the route with both words, in that order, as the category.
 */
const category =
  (...words: string[]) =>
  ({ navigation }: Context) =>
    navigate(navigation, ROUTE_NAMES.CLP, { category: words });
/**
 * The page key joins page and brand: "discount" under "gr" becomes "discount_gr".
 */
const microsite =
  (pageName: string) =>
  ({ navigation, brandKey }: Context) =>
    navigate(navigation, ROUTE_NAMES.MICROSITE, {
      selectedApp: brandKey,
      storeId: 0,
      pageName,
      pageKey: `${pageName}_${brandKey}`,
    });
/**
 * Opens the same route as `microsite` with another set of parameters: the brand goes under
 * `brandName`, there is no page key, and `isHostGRIW` is false.
 */
const campaign =
  (pageName: string) =>
  ({ navigation, brandKey }: Context) =>
    navigate(navigation, ROUTE_NAMES.MICROSITE, {
      brandName: brandKey,
      storeId: 0,
      pageName,
      isHostGRIW: false,
    });

/**
 * Shown above the form for product codes, the order here being the order on the page.
 */
const FIRST: Entry[] = [
  link("Customisation", ROUTE_NAMES.CUST_MAIN_PATH),
  link("SPOT LIGHT - STYLE STORIES", ROUTE_NAMES.STYLE_SNIPPETS_PATH, ["bn", "klv"]),
];

/**
 * Shown below both forms. Entries whose word depends on the brand build their press function only
 * when pressed, and so call it with the context at once.
 */
const SECOND: Entry[] = [
  ["Store locator", ({ navigation }) => navigate(navigation, ROUTE_NAMES.NEAREST_STORE)],
  link("GRIW Home", INNERWEAR, ["gr"]),
  link("GRIW CLP - Men", `${INNERWEAR}/shop/men`, ["gr"]),
  link("GRIW CLP - Women", `${INNERWEAR}/shop/women`, ["gr"]),
  link("GRIW CLP - Boys", `${INNERWEAR}/shop/boys`, ["gr"]),
  link("GRIW CLP - Girls", `${INNERWEAR}/shop/girls`, ["gr"]),
  link("GRIW Air", `${INNERWEAR}/air`, ["gr"]),
  link("GRIW Mircrosite - Winter", `${INNERWEAR}/sale/winter`, ["gr"]),
  [UIStrings.HOME, ({ navigation }) => openHomeScreen(navigation)],
  [
    "Microsite",
    (context) => microsite(word("festive", { znr: "new-arrivals" }, context.brandKey))(context),
  ],
  ["Microsite Festive", campaign("festive")],
  ["Microsite Valentine", campaign("the-valentine-store")],
  ["Microsite SALE", microsite("discount")],
  [UIStrings.QUORREL, microsite("quorrel")],
  [
    UIStrings.WEDDING_STORE,
    ({ navigation }) => navigate(navigation, ROUTE_NAMES.WEDDING, ["men", "weddingstore"]),
  ],
  [
    UIStrings.BLP,
    ({ navigation, brandKey }) => {
      // The table's keys are the brand keys in capitals, "gr" being found under "GR". The cast is
      // needed because `toUpperCase` returns a plain string to the type checker.
      const { aem_key_2 } = BrandTable[brandKey.toUpperCase() as Uppercase<BrandKey>];
      navigate(navigation, ROUTE_NAMES.BLP, { aemKey: aem_key_2 });
    },
  ],
  [UIStrings.KLV_CLP, category("icons")],
  [
    UIStrings.MEN_CLP,
    (context) =>
      category(word("men", { tlm: "jeans", dv: "products", klv: "products" }, context.brandKey))(
        context,
      ),
  ],
  [UIStrings.WOMEN_CLP, category("women")],
  [
    UIStrings.KIDS_CLP,
    (context) => {
      // A brand missing here falls back to "products": "dv" opens that, "nq" opens "kids" and
      // "znr" opens "accessories".
      const kids = { gr: "kids", nq: "kids", bn: "kids", znr: "accessories" };
      category(word("products", kids, context.brandKey))(context);
    },
  ],
  [UIStrings.CLP_L2, category("men", "topwear")],
  [
    UIStrings.COLLECION_PAGE,
    ({ navigation }) => navigate(navigation, ROUTE_NAMES.COLLECTION_LANDING),
  ],
  [UIStrings.SALE_PAGE, ({ navigation }) => navigate(navigation, ROUTE_NAMES.SALE_LANDING)],
  [
    UIStrings.LOOKBOOK_CAMPAIGN,
    ({ navigation }) => navigate(navigation, ROUTE_NAMES.LOOKBOOK_CAMPAIGN),
  ],
  [
    UIStrings.LOOKBOOK_GALLERY,
    ({ navigation }) => navigate(navigation, ROUTE_NAMES.LOOK_BOOK_GALLERY),
  ],
  [
    UIStrings.FESTIVAL_PAGE,
    ({ navigation }) => navigate(navigation, ROUTE_NAMES.CAMPAIGN_FESTIVAL),
  ],
  [UIStrings.TRIBE_PAGE, ({ navigation }) => navigate(navigation, ROUTE_NAMES.TRIBE_COLLECTION)],
  [UIStrings.KIDS_PAGE, ({ navigation }) => navigate(navigation, ROUTE_NAMES.CAMPAIGN_KIDS)],
  [UIStrings.PAGE_NOT_FOUND, ({ navigation }) => navigate(navigation, ROUTE_NAMES.PAGE_NOT_FOUND)],
  [
    UIStrings.PDP_PAGE,
    ({ navigation, brandKey, shopId }) =>
      openPDPScreen(navigation, SAMPLE_PRODUCT[brandKey] ?? "", shopId),
  ],
  [UIStrings.PRODUCT_LANDING, ({ navigation }) => openPLPScreen(navigation)],
  [UIStrings.CLEVERTAP, ({ brandKey }) => testCleverTap(brandKey)],
  ["My Reviews", ({ navigation }) => navigate(navigation, ROUTE_NAMES.MY_REVIEWS)],
  link("SALE INTERVIEW", `https://nq-test.${MAKER_DOMAIN}/sale/sample-a`),
  link("SALE ICECREAM", `https://www.${BRAND_DOMAINS.ql}/sale/sample-b`),
  link("Filter orderid test", `https://profile-test.${MAKER_DOMAIN}/orders?orderId=MQ1010001`),
  link("Quorrel beta", `https://${GAME_DOMAIN}/beta/`),
];

/** A developer's switchboard. Nothing in the app leads here but its route. */
export function DemoScreen({ navigation }: ScreenProps<typeof ROUTE_NAMES.ALL_NAVIGATION>) {
  // The defaults step in only for undefined, and give the buttons a brand to work with before one
  // is chosen.
  const { selectedApp = "bn", selectedStoreId = 2 } = useBrandState();
  // Both fields hold text, as that is what an input reports. The code stays text up to the product
  // page, which also keeps any leading zeros, while the shop id is made a number on the press.
  const [ean, setEan] = useState("8901234567894");
  const [brandShopId, setBrandShopId] = useState("2");

  // Built anew at each render, so a press after a switch of brand uses the new brand and shop.
  const context: Context = {
    navigation,
    brandKey: selectedApp,
    shopId: selectedStoreId,
    open: (address) => handleAEMNavigation(navigation, address),
  };
  // Gives false for an entry that isn't meant for the selected brand, and React draws nothing for
  // that. An entry limited to "bn" and "klv" is therefore missing under "gr".
  const button = ([label, press, only]: Entry) =>
    (!only || only.includes(selectedApp)) && (
      <DemoButton key={label} label={label} onPress={() => press(context)} />
    );
  const scan = () => {
    // An emptied field makes the button do nothing, rather than open a product page without a
    // code.
    if (!ean) return;
    // The product is named by its code within `urlParams` and not by an id. The shop id "2" goes
    // along as the number 2.
    const params = { urlParams: { ean }, isQrProduct: true, brandShopId: Number(brandShopId) };
    navigate(navigation, ROUTE_NAMES.PDP, params);
  };

  return (
    <View style={demoScreenStyle.page}>
      <HomeTitle shopId={selectedStoreId} />
      <ScrollView contentContainerStyle={demoScreenStyle.column}>
        <Text
          style={demoScreenStyle.version}
        >{`Version: v${getAppVersion()} (${BUILD_VERSION})`}</Text>
        {FIRST.map(button)}
        <Field placeholder="Enter EAN" value={ean} onChangeText={setEan} />
        <Field
          placeholder="Enter Shop id number"
          maxLength={2}
          value={brandShopId}
          onChangeText={setBrandShopId}
        />
        <DemoButton label={UIStrings.QR_PDP} onPress={scan} />
        <RenderMonogram navigation={navigation} />
        {SECOND.map(button)}
      </ScrollView>
    </View>
  );
}

/**
 * The properties are passed on to the input, except `isText`, which only chooses the input mode.
 */
type FieldProps = {
  placeholder: string;
  value: string;
  maxLength?: number;
  onChangeText: (text: string) => void;
  isText?: boolean;
};
/**
 * Numeric unless told otherwise, since all fields but the monogram link take ids or codes.
 * `isText` is taken out first so that it doesn't reach the input.
 */
const Field = ({ isText = false, ...field }: FieldProps) => (
  <Input {...field} inputMode={isText ? "text" : "numeric"} style={demoScreenStyle.field} />
);

/**
 * Size and border width come from the fixed styles, colours from the theme of the brand. The theme
 * is read here by a hook, so the buttons change colour along with the brand.
 */
function DemoButton({ label, onPress }: { label: string; onPress: () => void }) {
  const { colors } = useAppTheme();
  return (
    <ButtonHighlight
      label={label}
      style={[
        demoScreenStyle.button,
        { borderColor: colors.buttonBorderColor, backgroundColor: colors.buttonBackground },
      ]}
      textStyle={{ color: colors.buttonTextColor }}
      underlayColor={colors.buttonBackgroundHover}
      underlayTextColor={colors.buttonTextColorHover}
      onPress={onPress}
    />
  );
}

/** Opens a product that takes a monogram, by its id or by a link. */
function RenderMonogram({ navigation }: { navigation: Navigation }) {
  const { colors } = useAppTheme();
  // Decides both which fields are shown and which of them `submit` reads.
  const [mode, setMode] = useState<"PRODUCTID" | "LINK">("PRODUCTID");
  // The values live here and not in the fields, so what was typed under one tab is still there
  // after a look at the other.
  const [form, setForm] = useState({
    monProdId: "300001",
    monShopId: "3",
    monLink: "monogram/men-t-shirts",
  });
  const { monProdId, monShopId, monLink } = form;
  // Makes a handler for one field. The other two are copied over, because setting state replaces
  // the whole object: `edit("monShopId")("4")` leaves the product id and the link as they were.
  const edit = (field: keyof typeof form) => (text: string) => setForm({ ...form, [field]: text });
  // A link is passed on as typed, whereas the other mode needs both ids and otherwise does
  // nothing. The product id stays text and the shop id becomes a number, "3" being passed as 3.
  const submit = () => {
    if (mode === "LINK") handleAEMNavigation(navigation, monLink);
    else if (monProdId && monShopId) {
      openMonogramPDPScreen(navigation, monProdId, Number(monShopId));
    }
  };
  // One comparison with the mode drives the selected state, the background and the text colour, so
  // they can't disagree. An unselected tab adds no background of its own and keeps the one from
  // the fixed styles.
  const tab = (title: string, to: typeof mode) => (
    <Touch
      role="tab"
      aria-selected={mode === to}
      style={[demoScreenStyle.tab, mode === to && { backgroundColor: colors.buttonBackground }]}
      onPress={() => setMode(to)}
    >
      <Text style={{ color: mode === to ? colors.buttonTextColor : themeColors.black }}>
        {title}
      </Text>
    </Touch>
  );
  return (
    <View style={demoScreenStyle.monogram}>
      <View role="tablist" style={demoScreenStyle.tabs}>
        {tab(UIStrings.MONOGRAM, "PRODUCTID")}
        {tab("Custom Link", "LINK")}
      </View>
      {mode === "PRODUCTID" ? (
        <>
          <Field placeholder="Enter ProductId" value={monProdId} onChangeText={edit("monProdId")} />
          <Field placeholder="Enter ShopId" value={monShopId} onChangeText={edit("monShopId")} />
        </>
      ) : (
        <Field
          isText
          placeholder="Enter Monogram Link"
          value={monLink}
          onChangeText={edit("monLink")}
        />
      )}
      <DemoButton label="Submit" onPress={submit} />
    </View>
  );
}

/**
 * Stands below the components that use it, which works because they read it only when they render,
 * after the module has run. The `monogram` block stretches because the column centres its
 * children: without that it would shrink to its content, and the 80% widths inside would no longer
 * match those of the buttons and fields outside.
 */
const demoScreenStyle = StyleSheet.create({
  page: { flex: 1, backgroundColor: themeColors.white },
  column: { alignItems: "center", gap: 10, paddingVertical: 20 },
  version: { fontSize: 13, color: themeColors.textBlack3 },
  button: { width: "80%", minHeight: 44, justifyContent: "center", borderWidth: 1 },
  field: { width: "80%" },
  monogram: { alignSelf: "stretch", alignItems: "center", gap: 10, paddingVertical: 10 },
  tabs: { flexDirection: "row", width: "80%", borderWidth: 1 },
  tab: { flex: 1, alignItems: "center", padding: 12, backgroundColor: "antiquewhite" },
});
