/*
 * Shows the monogram saved on one row of the bag and offers to open the editor for it. The row
 * arrives in the route params and is drawn as it is, but the editor also needs the full product,
 * so the button looks that up by the row's product and shop ids. While the look-up runs the button
 * is disabled, and after a failure the same button runs it again. Both header buttons go back and
 * are reported to analytics under their own link texts.
 */
import { ActivityIndicator, Text, View } from "react-native";
import { adobeClickPopUp } from "../../analytics/pages/clicks";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../analytics/pages/vocabulary";
import { IconButton } from "../../components/buttons/IconButton";
import { Touch } from "../../components/buttons/Touch";
import { NoReturnMarks } from "../../components/madeToOrder/NoReturnMarks";
import { Picture } from "../../components/media/Picture";
import { Label } from "../../components/texts/Label";
import { SpokenText } from "../../components/texts/Spoken";
import { UIStrings } from "../../config/uiStrings";
import { lookUpProduct } from "../../navigation/openers";
import { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService, type ScreenProps } from "../../navigation/service";
import { useOwnRequest } from "../../store/requests/useOwnRequest";
import { getBrandKeyById } from "../../utils/brands";
import { toId } from "../../utils/ids";
import type { CartItem } from "../bag/state/cartRecords";
import { buttonLook } from "./buttonLook";
import { monogramTexts } from "./monogramTexts";
import { styles } from "./pdp/styles";
import { fontLabel, getFontAndPlacementDetails } from "./state/monogramFonts";

/**
 * Everything shown comes from the row itself, so the details appear without waiting for the
 * product look-up below them.
 */
function DetailsOfMonogramProduct({ data }: { data: CartItem }) {
  const { placementName } = getFontAndPlacementDetails({
    parentCategoryName: data.ParentCategoryName,
    placement: data.monogram_placement,
  });
  // The keys are the labels on screen, in this order. The pattern lowers all but the first letter
  // of each word, so "LEFT CHEST" becomes "Left Chest". A field the row lacks stays undefined here
  // and is shown as its label with nothing after the colon.
  const facts = {
    Monogram: placementName?.replace(/\B\w+/g, (rest) => rest.toLowerCase()),
    Initials: data.monogram_initials?.toUpperCase(),
    "Font Style": fontLabel(data.monogram_font).toUpperCase(),
    Color: data.monogram_color?.toUpperCase(),
  };
  return (
    <View style={styles.summary}>
      <Picture
        source={data.monogram_imageurl}
        fit="contain"
        label="Your monogram"
        style={styles.thumbnail}
      />
      <View style={styles.facts}>
        <Text style={styles.strong}>{data.name}</Text>
        {Object.entries(facts).map(([label, value = ""]) => (
          <Text key={label} style={styles.fact}>{`${label} : ${value}`}</Text>
        ))}
        <NoReturnMarks />
      </View>
    </View>
  );
}

/** The product of a row. The look-up gives an empty record when it didn't come. */
const useProductOf = ({ id_product, id_shop }: CartItem) =>
  useOwnRequest({ id_product, id_shop }, async () => {
    // Both ids are needed, since the look-up is made for a product within a shop. They are also
    // the key of the request.
    const product = await lookUpProduct(id_product, toId(id_shop));
    // An empty record has no ProductID and is turned into undefined, so that it can't reach the
    // editor as if it were a product.
    return product.ProductID ? product : undefined;
  });

/**
 * The link is lower-cased here, so callers can pass the very text that the button shows.
 */
function report(link: string) {
  const { MONOGRAM_PAGE, CART_PAGE } = ADOBE_PAGE_NAME;
  adobeClickPopUp(MONOGRAM_PAGE, CART_PAGE, ADOBE_PAGE_CHANNEL.CART, {}, link.toLowerCase());
}

type Props = ScreenProps<typeof ROUTE_NAMES.EDIT_MONOGRAM>;

/**
 * One button serves three states: loading with a spinner, failed with "Try again", and ready. The
 * screen keys it by id_product, so a row with another product mounts it afresh instead of reusing
 * the earlier state.
 */
function EditButton({ navigation, route: { params } }: Props) {
  const { data, shopId } = params;
  const { answer: product, status, retry } = useProductOf(data);
  // The look follows the shop of the row, not the shopId param. The text colour is split off
  // because the label and the spinner take it, while the background and corners go to the button.
  const { color, ...look } = buttonLook(getBrandKeyById(toId(data.id_shop)));
  const hasFailed = status === "failed";
  const handleEditMonogram = () => {
    // Only "loading" disables the button, so a press can still come without a product. Then
    // nothing is opened and nothing is reported.
    if (!product) return;
    NavigationService.push(navigation, ROUTE_NAMES.MONOGRAM_UI_SCREEN, {
      cartData: data,
      imagePosition: data.monogram_placement,
      pdpData: product,
      shopId,
    });
    report(monogramTexts.EDIT_MONOGRAM);
  };
  return (
    <>
      {hasFailed && (
        <SpokenText style={[styles.note, styles.error]}>
          {UIStrings.MSG_SOMETHING_WENT_WRONG}
        </SpokenText>
      )}
      <Touch
        disabled={status === "loading"}
        onPress={hasFailed ? retry : handleEditMonogram}
        style={[styles.button, look]}
      >
        {status === "loading" && <ActivityIndicator color={color} />}
        <Label style={[styles.buttonText, { color }]}>
          {hasFailed ? "Try again" : monogramTexts.EDIT_MONOGRAM}
        </Label>
      </Touch>
    </>
  );
}

/** The monogram of a row of the bag, and the way to change it. */
export function EditMonogramScreen(props: Props) {
  const { data } = props.route.params;
  // Called during render with a link text, it gives back the press handler, so Back and Close
  // share one path and differ only in what they report.
  const handleClose = (link: string) => () => {
    NavigationService.goBack(props.navigation);
    report(link);
  };
  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        <IconButton icon="IC_BACK" label="Back" area={50} onPress={handleClose(UIStrings.BACK)} />
        <Text role="heading" style={styles.buttonText}>
          {monogramTexts.MONOGRAM}
        </Text>
        <IconButton
          icon="IC_CROSS"
          label="Close"
          size={16}
          area={50}
          onPress={handleClose(UIStrings.CLOSE)}
        />
      </View>
      <View style={[styles.entries, { gap: 20 }]}>
        <DetailsOfMonogramProduct data={data} />
        <EditButton key={data.id_product} {...props} />
      </View>
    </View>
  );
}
