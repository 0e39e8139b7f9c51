/*
 * Draws the two buttons below the preview: one returns to the editor, the other saves the product
 * with its design. The wishlist button changes its look with the state that `useWish` reports,
 * from an outline to the brand's filled button. Both need the design context, as `useDesign`
 * throws outside it.
 */
import { buttonClick } from "../../../analytics/pages/clicks";
import {
  ADOBE_LINK_NAME,
  ADOBE_PAGE_CHANNEL,
  ADOBE_PAGE_NAME,
} from "../../../analytics/pages/vocabulary";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { Label } from "../../../components/texts/Label";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { usePDPState } from "../../../store/accessors";
import { themeColors } from "../../../theme/palette";
import { Block } from "../../productPage/Block";
import { buttonLook } from "../buttonLook";
import { styles } from "../pdp/styles";
import { useWish } from "../pdp/useWish";
import { useDesign } from "./design";

const { twilightblue, black, bn_night_blue } = themeColors;

/** Back to the editor, and onto the wishlist with the design. */
export function PreviewScreenButtonView() {
  const { selectedPdpApp } = usePDPState();
  const { color, backgroundColor, borderRadius } = buttonLook(selectedPdpApp);
  // The function is passed uncalled, so the fields are gathered when the user presses. It is the
  // wishlist's own copy of the picture that is waited for, not the bag's.
  const { isWished, isBusy, label, onWishlistClick } = useWish(useDesign().forWishlist.fields);
  const edit = () => {
    // The editor lies right beneath, with its line and its choices.
    NavigationService.goBack(navigationRef);
    // Reported after the step back; the handler runs on to its end although the screen is being
    // left.
    const link = ADOBE_LINK_NAME.EDIT_MONOGRAM.toLowerCase();
    buttonClick(link, ADOBE_PAGE_NAME.PDP, ADOBE_PAGE_CHANNEL.PRODUCT, {
      brandname: selectedPdpApp,
    });
  };
  // The order matters: the last entry replaces the black border that `outlined` brings. The
  // wishlist button adds its filled colours after this list for the same reason.
  const button = [
    styles.button,
    styles.half,
    styles.outlined,
    { borderRadius, borderColor: twilightblue },
  ];
  const text = [styles.buttonText, styles.small];
  const ink = isWished ? color : black;
  // The heart follows the text except for a wished product of "bn", where it has its own blue. Not
  // wished, both are black, whatever the brand.
  const heart = isWished && selectedPdpApp === "bn" ? bn_night_blue : ink;
  return (
    <Block style={styles.row}>
      <Touch onPress={edit} style={button}>
        <Label style={[text, { color: twilightblue }]}>EDIT MONOGRAM</Label>
      </Touch>
      <Touch
        disabled={isBusy}
        onPress={onWishlistClick}
        style={[
          button,
          isWished && { backgroundColor, borderColor: backgroundColor },
          isBusy && styles.faded,
        ]}
      >
        <Icon name={isWished ? "IC_HEART_FILLED" : "IC_HEART"} size={20} color={heart} />
        <Label style={[text, { color: ink }]}>{label}</Label>
      </Touch>
    </Block>
  );
}
