/*
 * Picks the locator's parts out of the brand's CMS page and draws two of them, the sliding banners
 * and the promotion. useLocatorContent sorts the page's components by type, and its `slides` and
 * `promotion` have the shapes that HeroSlides and Promotion take. Banners follow their CMS links,
 * while the promotion goes to a fixed route.
 */
import { useRef, useState } from "react";
import { Text, View } from "react-native";
import { API_CONSTANTS } from "../../../api/constants";
import { AemConstants } from "../../../cms/aemConstants";
import { useFetchAemData } from "../../../cms/page/useCmsPage";
import { usable } from "../../../cms/sections";
import { BrandButton } from "../../../components/buttons/BrandButton";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { IconButton } from "../../../components/buttons/IconButton";
import { Touch } from "../../../components/buttons/Touch";
import { Pager, type PagerHandle } from "../../../components/layout/Pager";
import { Picture } from "../../../components/media/Picture";
import { handleAEMNavigation } from "../../../navigation/linkRouter";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import type { AemComponent, AemItem } from "../../../utils/cms";
import { useLocatorStyles } from "./locatorStyles";
import { adobeClick } from "./reports";

/** What the brand's CMS has for its locator. The locator works without it. */
export function useLocatorContent(brandKey?: string) {
  const { aemData } = useFetchAemData({ uri: `/${brandKey}${API_CONSTANTS.AEM_STORE_LOCATOR}` });
  // Finds the last component that has one of the given types, in the order of aemData's values.
  // With two types the later component wins, whichever type was named first.
  const last = (...types: string[]) =>
    Object.values(aemData).findLast((component) => types.includes(component[":type"] ?? ""));
  // Slides come from a component's `data`, gifts from its `items`, and both fall back to an empty
  // list. The promotion and the bottom story can be undefined, so a caller has to check for the
  // promotion before it renders Promotion, whose `data` is required.
  return {
    slides: last(AemConstants.AEM_HERO_BANNER)?.data ?? [],
    promotion: last(AemConstants.AEM_PROMO_BANNER),
    gifts: last(AemConstants.AEM_FLASHDEAL_BANNER, AemConstants.AEM_IMAGE_BANNERS)?.items ?? [],
    bottomStory: last(AemConstants.AEM_TOP_BOTTOM_IMAGE),
  };
}

export function HeroSlides({ slides }: { slides: readonly AemItem[] }) {
  const styles = useLocatorStyles();
  const { colors } = useBrandTheme();
  const pager = useRef<PagerHandle>(null);
  // Follows the pager through onIndexChange. The arrows only ask the pager to move and never set
  // the index, so swipes and arrow presses keep it right in the same way.
  const [index, setIndex] = useState(0);
  // `way` is also the name of the method called on the pager's handle, so its two values have to
  // match the methods of PagerHandle.
  const arrow = (way: "previous" | "next", disabled: boolean) => (
    <IconButton
      icon={way === "next" ? "IC_NEXT_LARGE" : "IC_PREVIOUS_LARGE"}
      label={way === "next" ? "Next" : "Previous"}
      color={disabled ? themeColors.lightGray : colors.counterColor}
      disabled={disabled}
      onPress={() => pager.current?.[way]()}
      style={[styles.arrow, way === "next" ? { end: 8 } : { start: 8 }]}
    />
  );
  // A single slide gets no arrows. With three slides, "previous" is disabled at index 0 and "next"
  // at index 2, so the arrows stop at the ends.
  return (
    <View>
      <Pager
        ref={pager}
        data={slides}
        onIndexChange={setIndex}
        dotsStyle={styles.dots}
        dotStyle={{ backgroundColor: colors.callMe, opacity: 0.4 }}
        activeDotStyle={{ backgroundColor: themeColors.activecolor, opacity: 1 }}
        renderItem={({ mobileImage, alt, items }) => {
          // Only the first item's link counts. Without a usable one the banner is still shown, but
          // can't be pressed.
          const link = usable(items?.[0]?.targetLink);
          return (
            <Touch
              label={alt}
              disabled={!link}
              onPress={() => handleAEMNavigation(navigationRef, link)}
            >
              <Picture
                source={usable(mobileImage)}
                priority="high"
                style={styles.bannerContainer}
              />
            </Touch>
          );
        }}
      />
      {slides.length > 1 && arrow("previous", index === 0)}
      {slides.length > 1 && arrow("next", index === slides.length - 1)}
    </View>
  );
}

/** It leads to the contact page, whatever link the CMS gives it. */
export function Promotion({ data: { title, items } }: { data: AemComponent }) {
  const styles = useLocatorStyles();
  const { colors, selectedApp } = useBrandTheme();
  const label = usable(items?.[0]?.ctaLabel);
  // The route is opened before the click is reported. If the label is undefined, adobeClick's
  // default for the link text steps in.
  const contact = () => {
    NavigationService.navigate(navigationRef, ROUTE_NAMES.CONTACT_US);
    adobeClick(label);
  };
  return (
    <>
      <Text role="heading" style={styles.youNeed}>
        {title}
      </Text>
      {selectedApp === "klv" ? (
        <BrandButton label={label} onPress={contact} style={styles.ctaKLVContainer} />
      ) : (
        <ButtonHighlight
          label={label}
          onPress={contact}
          style={styles.buttonView}
          textStyle={styles.buttonText}
          underlayColor={colors.findStoreButtonHover}
          underlayTextColor={colors.findStoreButtonTextHover}
        />
      )}
    </>
  );
}
