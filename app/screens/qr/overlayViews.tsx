/*
 * Draws what lies over a product page after a scan: the tiles, the notices about points and the
 * sheet of a store service. The views keep no state of their own; they show what they are given
 * and pass presses to callbacks. The service sheet alone does more, since it may switch the app's
 * brand before it opens the store locator. Fonts and brand name come from the surrounding page, so
 * these views must be rendered where usePage works.
 */
import { useNavigation } from "@react-navigation/native";
import { ScrollView, Text, View } from "react-native";
import { animationSources } from "../../assets/animations/registry";
import { IconButton } from "../../components/buttons/IconButton";
import { ListButton } from "../../components/buttons/ListButton";
import { Touch } from "../../components/buttons/Touch";
import { Animation } from "../../components/media/Animation";
import { Picture } from "../../components/media/Picture";
import { SpokenText, SpokenView } from "../../components/texts/Spoken";
import { UIStrings } from "../../config/uiStrings";
import { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService } from "../../navigation/service";
import { useBackButton } from "../../navigation/useBackButton";
import { useAppDispatch, useBrandState, usePDPState } from "../../store/accessors";
import { setFromUrlFlag } from "../../store/brand/brandSlice";
import { changeAppBrand } from "../../store/brand/brandThunks";
import { getBrandFonts } from "../../theme/brandTheme";
import { getBrandNameById } from "../../utils/brands";
import { usePage } from "../productPage/page";
import type { Notice } from "./state/claimOutcome";
import { eanViewStyles } from "./styles";
import { baseUrl, type StoreService, type Tile } from "./tiles";

const eanViewIcons = { closeIcon: "scan_overlay_close.png", arrowCross: "openOverlayImage.png" };

/**
 * Follows the brand of the page and not the app's selected brand, which ServiceSheet reads
 * separately to compare it with the page's.
 */
function useBrand() {
  const { brandShopId } = usePage();
  return {
    styles: eanViewStyles(getBrandFonts(brandShopId)),
    brandTitle: getBrandNameById(brandShopId),
  };
}

/**
 * The tiles are drawn in the order given, and tile.name serves as the React key, so names must be
 * unique within a list.
 */
type BarProps = {
  tiles: Tile[];
  /**
   * A minimum and not a fixed height: the bar grows if the heading or the rows of tiles need more
   * room.
   */
  height: number;
  /**
   * Blocks the tiles alone. The close button still works, so a shopper can hide the bar while the
   * tiles are held.
   */
  disabled: boolean;
  /**
   * Gets the whole tile, because some handlers need its service text as well as its action.
   */
  onPress: (tile: Tile) => void;
  /** Without it the bar stays. */
  onClose?: () => void;
};

/**
 * Tiles are a quarter of the width and wrap, so eight of them make two rows and four make one.
 * When the points tile changes from claim to view, its name changes and with it the key, so that
 * tile is mounted anew while the others stay.
 */
export function TileBar({ tiles, height, disabled, onPress, onClose }: BarProps) {
  const { styles, brandTitle } = useBrand();
  return (
    <View style={[styles.bar, { minHeight: height }]}>
      <Text role="heading" style={[styles.text, styles.header]}>
        {`${UIStrings.WELCOME_TO_THE_HOUSE_OF} ${brandTitle}`}
      </Text>
      <View style={styles.tiles}>
        {tiles.map((tile) => (
          <Touch
            key={tile.name}
            disabled={disabled}
            onPress={() => onPress(tile)}
            style={styles.tile}
          >
            <Picture
              source={baseUrl + tile.img}
              fit="contain"
              priority="high"
              style={styles.icon}
            />
            <Text style={styles.text}>{tile.name}</Text>
          </Touch>
        ))}
      </View>
      {onClose && (
        <Touch label="Hide benefits" onPress={onClose} style={styles.close}>
          <Picture
            source={baseUrl + eanViewIcons.closeIcon}
            fit="contain"
            style={[styles.icon, styles.closeIcon]}
          />
        </Touch>
      )}
    </View>
  );
}

/**
 * Has no position or visibility logic beyond its style, which pins it to the bottom end corner;
 * whoever renders it decides when it takes the place of the bar.
 */
export function BenefitsButton({ onPress }: { onPress: () => void }) {
  const { styles } = useBrand();
  return (
    <Touch onPress={onPress} style={styles.benefits}>
      <Picture
        source={baseUrl + eanViewIcons.arrowCross}
        fit="contain"
        style={[styles.icon, styles.benefitsIcon]}
      />
      <Text style={styles.text}>{UIStrings.VIEW_BENEFITS}</Text>
    </Touch>
  );
}

/**
 * Both animations play once and stop at their last frame. Nothing here takes the celebration away:
 * it lasts as long as the notice is passed in, and useClaim drops that after three seconds.
 * Touches go through it to the page, as its style ignores pointer events.
 */
function LoyaltySuccess({ points }: { points: number }) {
  const { styles } = useBrand();
  return (
    <View style={styles.celebration}>
      <Animation
        source={animationSources.qrLoyaltySucessCelebration}
        loop={false}
        style={styles.confetti}
      />
      <Animation
        source={animationSources.qrLoyaltySucessGiftBox}
        loop={false}
        style={styles.giftBox}
      />
      <SpokenText style={[styles.text, styles.points]}>
        {`${points} ${UIStrings.LOYALTY_POINTS_CREDITED}`}
      </SpokenText>
    </View>
  );
}

/**
 * The double negation matters for an empty symbol: React Native throws on a bare string outside a
 * Text, and false renders nothing.
 */
function AlertContainer({ message, symbol }: { message: string; symbol?: string }) {
  const { styles } = useBrand();
  return (
    <SpokenView style={styles.alert}>
      {!!symbol && <Text style={[styles.text, styles.symbol]}>{symbol}</Text>}
      <Text style={[styles.text, styles.message]}>{message}</Text>
    </SpokenView>
  );
}

/** What came of a claim: a celebration, or a line above the bar. */
export const ClaimNotice = ({ notice }: { notice: Notice }) =>
  "points" in notice ? <LoyaltySuccess {...notice} /> : <AlertContainer {...notice} />;

/** It is part of the page and no modal, so that the store locator can open over it. */
export function ServiceSheet({ service, onClose }: { service: StoreService; onClose: () => void }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // The name fills the placeholder in the service's description. A replace with a string pattern
  // changes the first occurrence only, so a description may hold the placeholder once.
  const { styles, brandTitle } = useBrand();
  const { selectedApp } = useBrandState();
  const { selectedPdpApp } = usePDPState();
  // The back button gets the same callback as the cross, so both ways out of the sheet end alike.
  useBackButton(true, onClose);
  // The locator works for the app's selected brand, so a page of another brand makes that brand
  // the selected one first. With no page brand, or with the same one on both sides, nothing is
  // dispatched and the press just navigates.
  const modalBtnAction = () => {
    if (selectedPdpApp && selectedPdpApp !== selectedApp) {
      // Not awaited: the navigation below follows at once, whether or not the brand change has
      // finished.
      dispatch(changeAppBrand(selectedPdpApp));
      dispatch(setFromUrlFlag(false));
    }
    // onClose isn't called, so the sheet is still open when the shopper comes back from the
    // locator.
    NavigationService.navigate(navigation, ROUTE_NAMES.NEAREST_STORE);
  };
  return (
    <View style={styles.sheet}>
      <IconButton icon="IC_CROSS" label="Close" onPress={onClose} style={styles.sheetClose} />
      <ScrollView contentContainerStyle={styles.sheetBody}>
        <Text role="heading" style={[styles.text, styles.sheetTitle]}>
          {service.title}
        </Text>
        <Picture
          source={`${baseUrl}${service.modalImg}?w=450`}
          fit="contain"
          style={styles.sheetPicture}
        />
        <Text style={[styles.text, styles.sheetText]}>
          {service.description.replace(UIStrings.BRAND_TEXT, brandTitle)}
        </Text>
        <ListButton
          buttonText="STORE LOCATOR"
          onPress={modalBtnAction}
          containerStyle={styles.sheetButton}
          buttonStyle={styles.sheetButtonText}
        />
      </ScrollView>
    </View>
  );
}
