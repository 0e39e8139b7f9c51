/*
 * Renders the loyalty block of the account page from CMS data: a heading, an introduction and a
 * row of tier tabs with a panel for the chosen tier. The outer component reads the raw tiers
 * through a valibot schema before the tabs see them, and reports its own vertical offset to the
 * parent on each layout so that the page can scroll to it. Which tab is open is local state of the
 * tab component.
 */
import { useEffect, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import * as v from "valibot";
import { listOf, textOrEmpty } from "../../../api/reading";
import { Touch } from "../../../components/buttons/Touch";
import { Picture } from "../../../components/media/Picture";
import { pageStyles, raised } from "../../../components/shopperPage/styles";
import { themeColors } from "../../../theme/palette";
import type { AemComponent } from "../../../utils/cms";

/**
 * Describes the raw itemsButton value field by field, down to the offers nested in each tier. The
 * loose objects let through keys that are not named here, so extra CMS fields do not make the
 * parse fail.
 */
const tiersReader = listOf(
  v.looseObject({
    icon: textOrEmpty,
    title: textOrEmpty,
    contentText: textOrEmpty,
    privilegesTitle: textOrEmpty,
    items: listOf(v.looseObject({ offerTitle: textOrEmpty })),
  }),
);
/**
 * Derived from the schema, so a field added there reaches the components without a second
 * declaration.
 */
type Tier = v.InferOutput<typeof tiersReader>[number];

type Props = {
  data: AemComponent;
  /** Hears where the block lies in its parent; 0 once it is gone. */
  setLoyaltyPosition: (offset: number) => void;
};

/** The brand's tiers and what each brings. */
export function ProfileLoyaltyProgram({ data, setLoyaltyPosition }: Props) {
  // The cleanup runs on unmount, and also whenever the setter's identity changes. The parent
  // should therefore pass a stable function: a new one on each render would put the position back
  // to 0, and no new layout event need follow to restore it.
  useEffect(() => () => setLoyaltyPosition(0), [setLoyaltyPosition]);
  return (
    <View
      style={profileLoyaltyStyles.container}
      onLayout={({ nativeEvent }) => setLoyaltyPosition(nativeEvent.layout.y)}
    >
      {!!data.title && (
        <Text role="heading" style={pageStyles.heading}>
          {data.title}
        </Text>
      )}
      {!!data.contentText && <Text style={pageStyles.text}>{data.contentText}</Text>}
      <ProfileLoyaltyTab tabItems={v.parse(tiersReader, data.itemsButton)} />
    </View>
  );
}

/**
 * An empty icon is passed on as it is, without the query, since the query alone would make a
 * source that points to no picture. The radius of 15 is half of the tab's size of 30 and more than
 * half of the panel's 23, so both logos come out round.
 */
const LogoView = ({ icon, size }: { icon: string; size: number }) => (
  <Picture
    source={icon && `${icon}?fmt=png8-alpha`}
    fit="contain"
    style={{ width: size, height: size, borderRadius: 15 }}
  />
);

/**
 * Titles serve as keys for the tabs and offer titles as keys for the rows, so each must be unique
 * within its list. The panel repeats the open tier's icon beside every offer.
 */
function ProfileLoyaltyTab({ tabItems }: { tabItems: Tier[] }) {
  // Counts from 0, so the second tier is open at first.
  const [selected, setSelected] = useState(1);
  // Undefined when the index lies past the end, as with an empty list; the panel is then left out.
  const tier = tabItems[selected];
  return (
    <View>
      <View role="tablist" style={profileLoyaltyTabStyles.cardTabContainer}>
        {tabItems.map(({ icon, title }, at) => (
          <Touch
            key={title}
            role="tab"
            aria-selected={at === selected}
            onPress={() => setSelected(at)}
            style={[pageStyles.grow, at === selected && profileLoyaltyTabStyles.front]}
          >
            <View
              style={[
                profileLoyaltyTabStyles.strip,
                at === selected && profileLoyaltyTabStyles.subtab,
              ]}
            />
            <View
              style={[
                profileLoyaltyTabStyles.tabItemsSubContainer,
                at === 0 && profileLoyaltyTabStyles.first,
                at === tabItems.length - 1 && profileLoyaltyTabStyles.last,
                at === selected && profileLoyaltyTabStyles.tabItemsSubContainerActive,
              ]}
            >
              <LogoView icon={icon} size={30} />
              <Text style={pageStyles.label}>{title}</Text>
            </View>
          </Touch>
        ))}
      </View>
      {tier && (
        <View style={[pageStyles.panel, profileLoyaltyTabStyles.cardMainContainer]}>
          {!!tier.contentText && <Text style={pageStyles.text}>{tier.contentText}</Text>}
          {!!tier.privilegesTitle && <Text style={pageStyles.strong}>{tier.privilegesTitle}</Text>}
          {tier.items.map(({ offerTitle }) => (
            <View key={offerTitle} style={pageStyles.row}>
              <LogoView icon={tier.icon} size={23} />
              <Text style={[pageStyles.text, pageStyles.grow]}>{offerTitle}</Text>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const profileLoyaltyStyles = StyleSheet.create({
  container: {
    gap: 10,
    padding: 16,
    paddingVertical: 20,
    borderBottomWidth: 10,
    borderBottomColor: themeColors.textWhite1,
  },
});

/**
 * The order in which the tab applies these matters. The first tab gets a start radius of 10, but
 * the active style comes later and sets it back to 0, so an open tab has square corners under its
 * coloured strip.
 */
const profileLoyaltyTabStyles = StyleSheet.create({
  cardTabContainer: { flexDirection: "row" },
  front: { zIndex: 1 },
  strip: { height: 3, borderTopLeftRadius: 50, borderTopRightRadius: 50 },
  subtab: { backgroundColor: themeColors.darkOrange2 },
  tabItemsSubContainer: {
    alignItems: "center",
    gap: 4,
    padding: 10,
    backgroundColor: themeColors.faintGray,
  },
  first: { borderTopStartRadius: 10 },
  last: { borderTopEndRadius: 10 },
  tabItemsSubContainerActive: { ...raised, borderTopStartRadius: 0, borderTopEndRadius: 0 },
  cardMainContainer: { borderBottomLeftRadius: 10, borderBottomRightRadius: 10 },
});
