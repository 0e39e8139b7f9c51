/*
 * Shows whether a brand sells from its entire collection or from one store, and lets that be
 * switched or the store be changed. The brand's entry in `brandStoreData` decides the layout:
 * without a store the whole area opens the chooser, and with one the switch works and an edit
 * button opens it. Switching and choosing go through the store, and the new state comes back from
 * there. Local state holds just whether the chooser is open.
 */
import { useEffect, useState } from "react";
import { Text, View } from "react-native";
import { buttonClick } from "../../../analytics/pages/clicks";
import { getCurrentPage } from "../../../analytics/pages/core";
import { ADOBE_LINK_NAME, EVENT_NAME } from "../../../analytics/pages/vocabulary";
import { IconButton } from "../../../components/buttons/IconButton";
import { Touch } from "../../../components/buttons/Touch";
import { ToggleSwitch } from "../../../components/inputs/ToggleSwitch";
import { lazyWidget } from "../../../components/loading/lazyWidget";
import { Gradient } from "../../../components/media/Gradient";
import { Icon } from "../../../components/media/Icon";
import { Label } from "../../../components/texts/Label";
import { BRANDS } from "../../../config/brandKeys";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, useCoreUserState, useHyperlocalState } from "../../../store/accessors";
import { getState } from "../../../store/holder";
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { useBrandTheme } from "../../../theme/brandTheme";
import { sheet } from "../../../theme/sheet";
import { switchOffLapsed, switchStoreMode } from "../state/storeChoice";

/**
 * Loaded when first shown. It is mounted only while open, so each opening starts from the search
 * with fresh state.
 */
const Chooser = lazyWidget(() => import("./HyperlocalModelHead"), "HyperlocalModelHead");

/**
 * The route is read at the time of the press, so the strip needn't render again when the route
 * changes.
 */
function click(link: string) {
  const { pageName, channel } = getCurrentPage(getState().CoreReducers.currentRouteName);
  buttonClick(link, pageName, channel, { [EVENT_NAME.EVENTS_AMP]: "event81" });
}

type Props = {
  /** Whose store it is about; the selected brand's when left out. */
  shopId?: number;
  isDrawer?: boolean;
};

/** The strip that switches a brand between its entire collection and one store. */
export function HyperlocalStore({ shopId, isDrawer = false }: Props) {
  const dispatch = useAppDispatch();
  const { colors, fonts, selectedApp } = useBrandTheme(shopId);
  const { brandStoreData } = useHyperlocalState();
  const [isChoosing, setChoosing] = useState(false);
  // Read only to set off the effect below: a new bag, like a changed choice, may mean that store
  // mode has to be switched off.
  const { cartId } = useCoreUserState();
  // biome-ignore lint/correctness/useExhaustiveDependencies: another choice or bag only triggers
  useEffect(() => dispatch(switchOffLapsed()), [dispatch, brandStoreData, cartId]);

  const brand = BRANDS.find((key) => key === selectedApp);
  // The strip has nothing to show when the selected app isn't one of `BRANDS`. React needs the
  // same hooks at every render, so a new hook must go above this return.
  if (!brand) return null;
  const styles = hyperlocalStoreStyles(colors, fonts, isDrawer);
  // A brand without an entry counts as switched off and without a store.
  const { enabled = false, store } = brandStoreData[brand] ?? {};
  // What counts is the store's id. An entry with `enabled` set but no such id still shows the
  // switch as off and disabled.
  const hasStore = Boolean(store?.storeId);

  // The same chooser serves a first choice and a change; just the reported link tells them apart.
  const open = () => {
    setChoosing(true);
    click(hasStore ? ADOBE_LINK_NAME.EDIT_STORE : ADOBE_LINK_NAME.EXPRESS_DELIVERY);
  };
  // Can be reached only when there is a store, since the switch is disabled otherwise. The change
  // is dispatched before the click is reported.
  const _onSwitch = (isOn: boolean) => {
    dispatch(switchStoreMode(brand, isOn));
    click(`${isOn ? "enable" : "disable"} express delivery`);
  };

  // Stands in for the strip in a drawer that has no store yet, so no switch is shown there.
  const prompt = (
    <Touch onPress={open} style={styles.drawerContainer}>
      <Icon name="IC_EXPRESS" size={32} color={colors.expressDeliveryIconDrawer} />
      <View>
        <Text style={styles.menuExpress}>{UIStrings.EXPRESS_DELIVERY}</Text>
        <View style={styles.rowContainer}>
          <Text style={styles.selectStoreText}>{UIStrings.SELECT_NEAREST_STORE}</Text>
          <Icon name="IC_NEXT_LARGE" size={12} color={colors.storeNameDeliveryDesc} />
        </View>
      </View>
    </Touch>
  );
  // Takes the place of the store's name for as long as there is none.
  const offer = isDrawer ? UIStrings.EXPRESS_NEW_DELIVERY : UIStrings.EXPREE_HOME_DELIVERY;
  // Shared by two wrappers below. Without a store it sits inside one large button, which works
  // because the switch is disabled then. With a store it sits in a plain view, so that pressing
  // the switch can't open the chooser too.
  const strip = (
    <>
      {!isDrawer && <Icon name="IC_STORE" size={18} color={colors.storeIcon} />}
      <Label style={styles.entireCollection}>
        {isDrawer ? UIStrings.ENTIRE_NEW_COLLECTION : UIStrings.ENTIRE_COLLECTION}
      </Label>
      <ToggleSwitch
        label={UIStrings.EXPRESS_DELIVERY}
        isActive={enabled && hasStore}
        disabled={!hasStore}
        onValueChange={_onSwitch}
        buttonSize={15}
        switchWidth={34}
        gradientColor={colors.hyperLocalSwitch}
        defaultColor={colors.hyperLocalSwitchDefault}
        gradientAngle={colors.hyperLocalSwitchAngle}
        style={styles.switch}
      />
      <Icon name="IC_EXPRESS" size={20} color={colors.expressDeliveryIcon} />
      <Label numberOfLines={isDrawer ? 2 : 1} style={styles.locStore}>
        {store?.store_name?.toUpperCase() ?? offer}
      </Label>
    </>
  );

  // Exactly one of three layouts is drawn: the prompt, the strip as a button, or the strip with
  // its edit button. Outside the drawer the first can't occur.
  const isPrompt = isDrawer && !hasStore;
  return (
    <Gradient colors={isPrompt ? colors.hyperlocalBgDrawer : colors.hyperlocalBg} angle={90}>
      {isPrompt && prompt}
      {!isPrompt && !hasStore && (
        <Touch onPress={open} style={styles.headhyperlocal}>
          {strip}
        </Touch>
      )}
      {hasStore && (
        <View style={styles.headhyperlocal}>
          {strip}
          <View style={styles.editDivider} />
          <IconButton
            icon="IC_EDIT"
            label={UIStrings.CHANGE_STORE}
            size={18}
            area={40}
            color={colors.storeIcon}
            onPress={open}
          />
        </View>
      )}
      {isChoosing && <Chooser brand={brand} onClose={() => setChoosing(false)} />}
    </Gradient>
  );
}

const hyperlocalStoreStyles = sheet((colors: BrandColors, fonts: BrandFonts, isDrawer: boolean) => {
  // The gap adds to the margins of the children. The switch thus stands 4 + 6 = 10 from its
  // neighbours in the drawer and 10 + 6 = 16 elsewhere, and the divider's -4 leaves 2 before the
  // edit button.
  const rowContainer = { flexDirection: "row", alignItems: "center", gap: 6 } as const;
  const text = { fontFamily: fonts.hyperlocalStripText, fontSize: 10, color: colors.storeIcon };
  return {
    rowContainer,
    headhyperlocal: {
      ...rowContainer,
      height: isDrawer ? 70 : 40,
      paddingStart: isDrawer ? 20 : 14,
    },
    entireCollection: { ...text, maxWidth: isDrawer ? 66 : undefined },
    switch: { marginHorizontal: isDrawer ? 4 : 10 },
    locStore: { ...text, flex: 1 },
    editDivider: { width: 1, height: 24, marginEnd: -4, backgroundColor: colors.borderleftclr },
    drawerContainer: { ...rowContainer, gap: 14, paddingVertical: 18, paddingHorizontal: 20 },
    menuExpress: {
      fontFamily: fonts.storeNameDelivery,
      fontSize: 14,
      color: colors.storeNameDelivery,
      textTransform: "uppercase",
    },
    selectStoreText: {
      fontFamily: fonts.storeNameDeliveryDesc,
      fontSize: 12,
      color: colors.storeNameDeliveryDesc,
    },
  };
});
