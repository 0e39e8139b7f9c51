/*
 * Shows the app's components on one long page, in titled blocks, to be looked at and tried by
 * hand. Sections is the entry: it sets the groups one below another, and the groups keep their
 * state to themselves, so typing or opening something in one leaves the others alone. Colours,
 * fonts and button styles come from useBrandTheme, products and pictures from the samples. Several
 * handlers answer with a toast, which shows that they ran and with what value.
 */
import { type ReactNode, useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { animationSources } from "../app/assets/animations/registry";
import {
  IC_CARD_AMERICAN,
  IC_CARD_MASTER,
  IC_CARD_RUPAY,
  IC_CARD_VISA,
} from "../app/assets/icons/cards";
import { ERROR_IMAGE } from "../app/assets/icons/errorImage";
import { type IconName, iconRegistry } from "../app/assets/icons/registry";
import { CLASSIC_DIAMOND, GOLD_DIAMOND, PLATINUM_DIAMOND } from "../app/assets/icons/tiers";
import { brandMarks } from "../app/assets/logos/marks";
import { IC_LOGO_BIG_GR } from "../app/assets/logos/wordmarks";
import { ButtonHighlight } from "../app/components/buttons/ButtonHighlight";
import { ButtonKLV } from "../app/components/buttons/ButtonKLV";
import { ButtonTLM } from "../app/components/buttons/ButtonTLM";
import { ListButton } from "../app/components/buttons/ListButton";
import { Checkbox, RadioCheckbox } from "../app/components/inputs/Checkbox";
import { CheckBox, RadioButton } from "../app/components/inputs/ChoiceGroups";
import { DatePicker } from "../app/components/inputs/DatePicker";
import { DropDown } from "../app/components/inputs/DropDown";
import { Input } from "../app/components/inputs/Input";
import { SearchBar } from "../app/components/inputs/SearchBar";
import { StarRating } from "../app/components/inputs/StarRating";
import { Stepper } from "../app/components/inputs/Stepper";
import { Switch } from "../app/components/inputs/SystemSwitch";
import { TabStrip } from "../app/components/inputs/TabStrip";
import { ToggleSwitch } from "../app/components/inputs/ToggleSwitch";
import { Pager } from "../app/components/layout/Pager";
import { ScrollThumb, useRail } from "../app/components/layout/ScrollThumb";
import { ErrorFallback, ErrorView } from "../app/components/loading/ErrorView";
import { Loader, PLPLoader } from "../app/components/loading/Loader";
import { ProgressRing } from "../app/components/loading/ProgressRing";
import { Shimmer } from "../app/components/loading/Shimmer";
import { Animation } from "../app/components/media/Animation";
import { Gradient, LinearGradientView } from "../app/components/media/Gradient";
import { Icon } from "../app/components/media/Icon";
import { ImageBackgroundView, ImageView } from "../app/components/media/ImageView";
import { SvgUriView } from "../app/components/media/SvgUriView";
import { VideoPlayer } from "../app/components/media/VideoPlayer";
import { VideoPlayer2 } from "../app/components/media/VideoPlayer2";
import { WebView } from "../app/components/media/WebView";
import { AlertView } from "../app/components/overlays/AlertView";
import { ImagePickerModal } from "../app/components/overlays/ImagePickerModal";
import { ModalView } from "../app/components/overlays/ModalView";
import { ModalViewNoHeader } from "../app/components/overlays/ModalViewNoHeader";
import { ModalViewYoutube } from "../app/components/overlays/ModalViewYoutube";
import { SideSheet } from "../app/components/overlays/Sheet";
import { Toast } from "../app/components/overlays/Toast";
import { ZoomViewer } from "../app/components/overlays/ZoomViewer";
import { ProductItemHorizontal } from "../app/components/product/ProductItemHorizontal";
import { ProductItemRenderLabel } from "../app/components/product/ProductItemRenderLabel";
import { ProductItemRenderPrice } from "../app/components/product/ProductItemRenderPrice";
import { SimilarIcon } from "../app/components/product/SimilarIcon";
import { SimilarProducts } from "../app/components/product/SimilarProducts";
import { WishlistButton } from "../app/components/product/WishlistButton";
import { HtmlText } from "../app/components/texts/HtmlText";
import { Marquee } from "../app/components/texts/Marquee";
import { HomeTitle } from "../app/components/toolbar/HomeTitle";
import { Toolbar } from "../app/components/toolbar/Toolbar";
import { DeliveryDateChangeModal } from "../app/screens/location/address/PopUps";
import { OrderStatusPaymentDelivered } from "../app/screens/orders/detail/StatusCards";
import {
  NonModalView,
  PaymentLoadingComponent,
  PaymentWebView,
} from "../app/screens/payment/gateway/PaymentWebView";
import { useBrandTheme } from "../app/theme/brandTheme";
import { themeColors } from "../app/theme/palette";
import { showToast } from "../app/utils/device/toast";
import { DAY } from "../app/utils/text/times";
import { CategoryBlocks } from "./categoryBlocks";
import { HomeBlocks } from "./homeBlocks";
import { LandingBlocks } from "./landingBlocks";
import { hits, PICTURE } from "./sample";
import { TryOnSample } from "./tryOn";

const VIDEO: string = require("../backend/cms/media/silk.mp4");

/**
 * isWide is for contents that run to the block's edges, such as rows of products that scroll
 * sideways.
 */
type BlockProps = { title: string; isWide?: boolean; children: ReactNode };

/**
 * In a wide block paddingHorizontal: 0 overrules padding: 16 at the sides, for the title as well
 * as the children, while top and bottom keep their 16. Without isWide the list holds undefined,
 * which React Native skips.
 */
const Block = ({ title, isWide, children }: BlockProps) => (
  <View style={[styles.block, isWide && styles.wide]}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

/**
 * Wraps onto further lines, so a button added to a row needs no change of layout.
 */
const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

/**
 * These are components, not image sources: Icons draws each at the same 48 by 32. The brand marks
 * are spread in from their own registry, so a new mark shows up here by itself.
 */
const PICTURES = [
  CLASSIC_DIAMOND,
  GOLD_DIAMOND,
  PLATINUM_DIAMOND,
  IC_CARD_VISA,
  IC_CARD_MASTER,
  IC_CARD_RUPAY,
  IC_CARD_AMERICAN,
  ...Object.values(brandMarks),
];

/**
 * The drawings carry no name, so their place in the list is the key, which is enough because the
 * list never changes while the app runs. Icons and animations are keyed by their names in the
 * registries. Object.keys gives plain strings, hence the cast to IconName. The wordmark is filled
 * with white and needs the coloured background of styles.pictures to stand out.
 */
const Icons = () => (
  <Block title="Icons and animations">
    <View style={styles.pictures}>
      {[...PICTURES.entries()].map(([at, Drawing]) => (
        <Drawing key={at} width={48} height={32} />
      ))}
      <IC_LOGO_BIG_GR width={91} height={65} fill={themeColors.white} />
    </View>
    <ERROR_IMAGE />
    <Row>
      {(Object.keys(iconRegistry) as IconName[]).map((name) => (
        <Icon key={name} name={name} size={28} />
      ))}
    </Row>
    <Row>
      {Object.entries(animationSources).map(([name, source]) => (
        <Animation key={name} source={source} style={{ width: 100, height: 100 }} />
      ))}
    </Row>
  </Block>
);

function Buttons() {
  const { colors, selectedBrand } = useBrandTheme();
  // A brand without styles leaves both undefined. The optional chaining below then hands undefined
  // on, and textOf falls back to an empty object, so reading the styles doesn't throw.
  const { common, styleUp } = selectedBrand?.brand_style ?? {};
  // Shared by the two ButtonKLV samples, which differ in label, mode and text colour only. It is
  // spread first, so a prop written after it would win.
  const two = { buttonStyle: styles.padded, buttonColor: themeColors.klv_navy_blue };
  // common.button describes box and text in one entry, so it is passed twice: whole as the style,
  // and through textOf for the label. The entries for "Shop the look" and "View more" keep box and
  // text apart and need no such step.
  return (
    <Block title="Buttons">
      <ButtonHighlight label="Shop now" style={common?.button} textStyle={textOf(common?.button)} />
      <View style={{ backgroundColor: themeColors.textBlack2 }}>
        <ButtonHighlight
          label="Shop the look"
          style={styleUp?.button}
          textStyle={styleUp?.buttonText}
        />
      </View>
      <ButtonHighlight
        label="View more"
        style={common?.viewMoreButtonContainer}
        textStyle={common?.viewMoreButton}
      />
      <ButtonTLM
        label="Rounded"
        buttonStyle={styles.padded}
        buttonColor={colors.toolbar_counter_bg}
        buttonTextColor={colors.toolbar_counter_text}
      />
      <Row>
        <ButtonKLV {...two} label="Two layers" buttonTextColor={themeColors.white} />
        <ButtonKLV
          {...two}
          label="Outlined"
          mode="outlined"
          buttonTextColor={themeColors.klv_navy_blue}
        />
      </Row>
      <Row>
        <ListButton buttonText="Cancel" />
        <ListButton buttonText="Continue" mode="filled" />
        <ListButton buttonText="Off" mode="filled" disabled />
      </Row>
    </Block>
  );
}

/** A button's entry also holds its text's look. */
const textOf = ({ color, fontFamily, fontSize, textTransform }: Record<string, unknown> = {}) =>
  ({ color, fontFamily, fontSize, textTransform }) as object;

/**
 * The label doubles as the value, so what setSize stores is the text of the chosen entry.
 */
const SIZES = ["S", "M", "L", "XL"].map((size) => ({ label: size, value: size }));

function Inputs() {
  const { colors, selectedApp } = useBrandTheme();
  // One text for both Input and SearchBar: typing in either shows in the other, and submitting the
  // search shows it in a toast.
  const [text, setText] = useState("");
  // Shared by ToggleSwitch and Switch, so each also has to follow a change that was made in the
  // other.
  const [isOn, setOn] = useState(true);
  const [size, setSize] = useState("");
  // Until a day is chosen, the picker's child shows "Date of birth" in its place.
  const [day, setDay] = useState("");
  // Belongs to the first StarRating only. The second has a fixed 3.6 and no handler, which tries a
  // rating between two whole stars.
  const [stars, setStars] = useState(3);
  // Checkbox and RadioCheckbox get a fixed isChecked and no handler, so they show looks, not
  // behaviour. CheckBox and RadioButton take a list of sections, each with a title and its own
  // choices, and are given neither a value nor a handler from here.
  return (
    <Block title="Inputs">
      <Input placeholder="Name" value={text} onChangeText={setText} />
      <SearchBar
        value={text}
        handleChange={setText}
        handleSubmit={() => showToast(text)}
        setModalVisible={() => showToast("Voice")}
      />
      <DropDown data={SIZES} value={size} onChange={setSize} placeholder="Select size" />
      <DatePicker label="Date of birth" value={day} onChange={setDay} maximum="2008-12-31">
        <Text>{day || "Date of birth"}</Text>
      </DatePicker>
      <Row>
        <ToggleSwitch
          isActive={isOn}
          onValueChange={setOn}
          gradientColor={colors.pdpSizeChartSwitch}
          defaultColor={colors.pdpSizeChartSwitchDefault}
          switchLeftText="CM"
          switchRightText="IN"
        />
        {[true, false].map((isChecked) => (
          <Checkbox
            key={String(isChecked)}
            label="Linen"
            isChecked={isChecked}
            selectedApp={selectedApp}
            backgroundColor={colors.toolbar_counter_bg}
            fill={colors.toolbar_counter_text}
          />
        ))}
        {["#ffffff", "#c0332d"].map((colour) => (
          <View key={colour} style={styles.ring}>
            <RadioCheckbox bgColor={colour} isChecked />
          </View>
        ))}
        <StarRating rating={stars} onChange={setStars} size={24} />
        <StarRating rating={3.6} />
      </Row>
      <Switch text="Notifications" value={isOn} onToggle={setOn} />
      <CheckBox data={[{ title: "Sizes", data: [{ size: "S", label: "Small" }] }]} />
      <RadioButton dataList={[{ title: "Gender", data: [{ id: "Male", label: "Male" }] }]} />
    </Block>
  );
}

/**
 * Each name is a button's label and also the word that one overlay below compares with open. A
 * name added here without such an overlay gives a button that opens nothing. "box" isn't in the
 * list because its button stands in the row of toasts.
 */
const OVERLAYS = ["sheet", "bare", "centre", "side", "alert", "photo", "video", "date"];

function Overlays() {
  // Holds the name of the overlay that is open. As one string serves them all, opening one closes
  // another. The toasts of showToast don't pass through it, so they can appear while a sheet is
  // open.
  const [open, setOpen] = useState("");
  // Kept apart from open, because the loaders are ended by a timer and not by the user.
  const [isLoading, setLoading] = useState("");
  const close = () => setOpen("");
  // Props for the overlays that take visibility and onChangeVisibility: modal("sheet") is visible
  // while open is "sheet". Whatever value an overlay reports, close ignores it and closes.
  // SideSheet, AlertView and Toast name their props differently, so they are wired by hand.
  const modal = (name: string) => ({ visibility: open === name, onChangeVisibility: close });
  // The loaders get no handler that could end them, so the timer does it after 3000 ms. A press on
  // "layer" stores that word, which turns PLPLoader's comparison true until the word is reset.
  const load = (name: string) => {
    setLoading(name);
    setTimeout(() => setLoading(""), 3000);
  };
  // DeliveryDateChangeModal is given no prop for its visibility, so it is mounted only while
  // "date" is open and begins afresh each time; the other overlays stay mounted and are told when
  // to show. "Toast and close" makes both calls in one press, and the array merely joins them into
  // one expression. In the alert, "Keep" has a callback and "Remove" has none, which tries both
  // kinds of button.
  return (
    <Block title="Overlays">
      <Row>
        {OVERLAYS.map((name) => (
          <ListButton key={name} buttonText={name} onPress={() => setOpen(name)} />
        ))}
      </Row>
      <Row>
        {(["success", "error", "warning"] as const).map((type) => (
          <ListButton
            key={type}
            buttonText={type}
            onPress={() => showToast(`This is how a toast of type "${type}" looks`, type)}
          />
        ))}
        <ListButton buttonText="box" onPress={() => setOpen("box")} />
      </Row>
      <Row>
        {["modal", "common", "layer", "spinner"].map((name) => (
          <ListButton key={name} buttonText={name} onPress={() => load(name)} />
        ))}
      </Row>
      <ModalView title="Select size" {...modal("sheet")}>
        <Text style={styles.padded}>A toast shows above the sheet.</Text>
        <ListButton buttonText="Toast and close" onPress={() => [showToast("Saved"), close()]} />
      </ModalView>
      <ModalView title="Your location" isCommon isCentered {...modal("centre")}>
        <Text style={styles.padded}>In the middle of the screen.</Text>
      </ModalView>
      <ModalViewNoHeader {...modal("bare")}>
        <Text style={styles.padded}>A sheet without a header.</Text>
      </ModalViewNoHeader>
      <SideSheet visible={open === "side"} onClose={close}>
        <Text style={styles.padded}>From the side.</Text>
      </SideSheet>
      <AlertView
        title="Remove this address?"
        message="It can't be brought back."
        isOpen={open === "alert"}
        onClose={close}
        buttons={[{ title: "Keep", callback: close }, { title: "Remove" }]}
      />
      <ImagePickerModal title="Add a photo" {...modal("photo")} onImageSelect={() => {}} />
      {open === "date" && <DeliveryDateChangeModal showModal={close} updateAddress={close} />}
      <ModalViewYoutube data="aaaaaaaaaaa" {...modal("video")} />
      <Loader loading={isLoading === "modal"} />
      <Loader loading={isLoading === "common"} common />
      <View style={styles.stage}>
        <PLPLoader loading={isLoading === "layer"} />
        <Loader loading={isLoading === "spinner"} type="webViewLoader" />
        <Toast show={open === "box"} setShow={close} toastDuration={2000}>
          <Text>A box of the screen's own</Text>
        </Toast>
      </View>
    </Block>
  );
}

/**
 * Used twice: as the stages of the Stepper, whose position of 1.5 falls between two of them, and
 * as keys for the pictures in the rail. The labels must therefore stay distinct, and a fifth stage
 * would add a fifth picture.
 */
const STEPS = ["Placed", "Packed", "On its way", "Delivered"].map((label) => ({ label }));
/**
 * Gives HtmlText the cases that a renderer has to treat differently: bold text, a link relative to
 * the site, a list, and a script element.
 */
const HTML = `<p>Washed <b>linen</b> with a <a href="/c/shirts">soft</a> hand.</p>
  <ul><li>Slim fit</li><li>Machine wash</li></ul><script>alert(1)</script>`;

function Displays() {
  const { colors, fonts } = useBrandTheme();
  const [tab, setTab] = useState(0);
  // The two halves belong together: railProps go on the ScrollView that is watched, and rail goes
  // to the ScrollThumb that follows it. Another rail needs its own call of useRail. The ScrollView
  // hides its own indicator, as the thumb takes over that part.
  const [rail, railProps] = useRail();
  // The Pager's pages are plain colours, so it is easy to see which one is showing. The caption's
  // gradient runs from clear to solid black, the last two digits of #00000000 being the opacity.
  // SvgUriView can take the same PICTURE as the image views because that address holds an SVG. The
  // ring stands at 16 of 24, two thirds of the way round.
  return (
    <Block title="Displays">
      <TabStrip
        tabs={["New in", "Shirts", "Trousers", "Jackets", "Shoes"]}
        index={tab}
        onChange={setTab}
      />
      <Pager
        data={["#AFCDD7", "#c59a37", "#315470"]}
        width={358}
        loop
        autoPlay={4000}
        showArrows
        renderItem={(colour) => <View style={{ height: 120, backgroundColor: colour }} />}
      />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} {...railProps}>
        {STEPS.map(({ label }) => (
          <ImageView key={label} imageSource={{ uri: PICTURE }} style={styles.card} />
        ))}
      </ScrollView>
      <ScrollThumb rail={rail} thumbStyle={{ backgroundColor: colors.toolbar_counter_bg }} />
      <Row>
        <ImageBackgroundView imageSource={{ uri: PICTURE }} style={styles.card}>
          <Gradient colors={["#00000000", "#000000"]} style={styles.caption}>
            <Text style={{ color: colors.white, fontFamily: fonts.font1 }}>Linen</Text>
          </Gradient>
        </ImageBackgroundView>
        <LinearGradientView
          colors={colors.pdpBuyNowGradient}
          useAngle
          angle={90}
          style={styles.card}
        />
        <Shimmer style={styles.card} />
        <SvgUriView uri={PICTURE} width={60} height={90} />
        <ProgressRing value={16} maximum={24} color={colors.toolbar_counter_bg}>
          <Text>16</Text>
        </ProgressRing>
      </Row>
      <Stepper steps={STEPS} position={1.5} />
      <Marquee>
        <Text>Free delivery on all orders this week</Text>
      </Marquee>
      <HtmlText html={HTML} baseStyle={{ fontFamily: fonts.font1, fontSize: 14, lineHeight: 20 }} />
    </Block>
  );
}

function Products() {
  const { colors, selectedApp } = useBrandTheme();
  // Starts as wished, so the first press takes the mark away. It drives the single WishlistButton
  // only; the product cards aren't given it.
  const [isWished, setWished] = useState(true);
  // The cards take one hit each, while SimilarProducts takes the whole list wrapped in an object.
  // The first hit serves the price sample because it has a discount, with 2499 as its price and
  // 1749 as its selling price. If the sample list were empty, the optional chaining would pass
  // undefined.
  return (
    <Block title="Products" isWide>
      <ScrollView horizontal style={{ backgroundColor: colors.homepageBackground }}>
        {hits.map((hit, index) => (
          <ProductItemHorizontal key={hit._id} data={hit} index={index} />
        ))}
      </ScrollView>
      <SimilarProducts similarProducts={{ hits }} brand={selectedApp} />
      <Row>
        <WishlistButton isActive={isWished} onStatucChange={setWished} size={40} />
        <SimilarIcon showIcon productID={1} source={hits[0]?._source} />
        <View style={styles.card}>
          <ProductItemRenderLabel isOutOfStock />
        </View>
        <ProductItemRenderPrice productData={hits[0]?._source} isCommon />
      </Row>
    </Block>
  );
}

/**
 * A small page whose buttons report to the window that frames it. Each word is used twice:
 * "pgSuccess" is the label of its button and the end of the address that a press posts. The
 * handler sits in an attribute with double quotes, so the script inside it has to keep to single
 * ones.
 */
const GATEWAY = `<body style="background:white"><h1>A gateway</h1>${["pgSuccess", "pgFailure"]
  .map(
    (word) =>
      `<button onclick="parent.postMessage({address:'https://bank.example/${word}'},'*')">${word}</button>`,
  )
  .join(" ")}`;

function Gateway() {
  // One name for all three views, so at most one of them is open.
  const [open, setOpen] = useState("");
  const close = () => setOpen("");
  // A second press on the same button closes its view. "in place" depends on this, since
  // NonModalView is given no handler to close itself. showToast serves as callbackURL, so what
  // PaymentWebView hands to that callback can be read on the screen.
  return (
    <Block title="Payment gateway">
      <Row>
        {["page", "waiting", "in place"].map((name) => (
          <ListButton
            key={name}
            buttonText={name}
            onPress={() => setOpen(open === name ? "" : name)}
          />
        ))}
      </Row>
      <PaymentWebView
        visible={open === "page"}
        html={GATEWAY}
        onRequestClose={close}
        callbackURL={showToast}
      />
      <PaymentLoadingComponent
        modalVisible={open === "waiting"}
        onRequestClose={close}
        msg="Waiting for the bank"
      />
      <NonModalView visibility={open === "in place"} style={styles.padded}>
        <Text>What a sheet would show</Text>
      </NonModalView>
    </Block>
  );
}

function Media() {
  // Both start as true, so this player is silent until someone presses play and turns the sound
  // on. The state lives here because VideoPlayer is given the values together with their setters;
  // VideoPlayer2 gets neither.
  const [isPaused, setPaused] = useState(true);
  const [isMuted, setMuted] = useState(true);
  // ZoomViewer takes a function that finds an item's address. The items here are addresses
  // already, and String returns a string unchanged. Its width and height repeat those of
  // styles.video, the box around it, so the two should change together.
  return (
    <Block title="Media">
      <VideoPlayer
        video={VIDEO}
        poster={PICTURE}
        isPaused={isPaused}
        setPaused={setPaused}
        isMute={isMuted}
        setMute={setMuted}
        styles={{ bannerVideoStyle: styles.video }}
      />
      <VideoPlayer2 videoUri={VIDEO} containerStyle={styles.video} repeat />
      <View style={styles.video}>
        <ZoomViewer data={[PICTURE, PICTURE]} addressOf={String} width={358} height={200} />
      </View>
      <WebView source={{ html: "<h1>A page</h1>" }} style={styles.stage} />
    </Block>
  );
}

/**
 * The time for returns is counted from the clock on import: it opens at that moment and closes 15
 * days later, so the sample doesn't expire as fixed dates would. DAY has to be in milliseconds to
 * be added to Date.now().
 */
const delivered = {
  OrderId: 1070012,
  orderItemId: 1070012001,
  groupByOrderStatus: "Delivered",
  isReturnable: true,
  returnAvailableFromDate: new Date().toISOString(),
  returnAvailableTillDate: new Date(Date.now() + 15 * DAY).toISOString(),
};

/** All components. They follow the selected brand. */
export const Sections = () => (
  <>
    <HomeTitle showDrawer />
    <Toolbar title="A title that is too long for one line of the bar" onBackPress={() => {}} />
    <Products />
    <Buttons />
    <Inputs />
    <Overlays />
    <Gateway />
    <Displays />
    <Media />
    <HomeBlocks />
    <CategoryBlocks />
    <LandingBlocks />
    <Block title="Delivered item" isWide>
      <OrderStatusPaymentDelivered line={delivered} />
    </Block>
    <Block title="Virtual try-on" isWide>
      <TryOnSample />
    </Block>
    <Icons />
    <ErrorFallback error={new Error("It broke")} resetError={() => showToast("Again")} />
    <ErrorView error="No answer" resetScreen={() => {}} closeScreen={() => {}} />
  </>
);

/**
 * The components above read these styles while they render, after the whole module has run. Code
 * that used them at module level above this line would throw, as a const can't be read before its
 * declaration. In card, flex-end moves the contents to the bottom, which is where the caption
 * belongs.
 */
const styles = StyleSheet.create({
  block: { padding: 16, gap: 12 },
  wide: { paddingHorizontal: 0 },
  title: { fontSize: 18, fontWeight: "bold" },
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
  padded: { padding: 12 },
  ring: { padding: 2, borderWidth: 1, borderRadius: 12 },
  stage: { height: 120, backgroundColor: themeColors.screenBgGray },
  pictures: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    gap: 8,
    padding: 8,
    backgroundColor: themeColors.gr_brown,
  },
  card: { width: 80, height: 120, marginEnd: 8, justifyContent: "flex-end" },
  caption: { padding: 6 },
  video: { width: 358, height: 200, backgroundColor: themeColors.black },
});
