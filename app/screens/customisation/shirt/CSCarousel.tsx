/*
 * Shows one option per page as a card with its picture, a zoom button and a SELECT button. The
 * options and the choice come from useShirt, while the page on show is local state that the pager
 * reports back. Swiping only browses: the choice changes through select, and the pager then
 * follows it.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import type { PagerHandle } from "../../../components/layout/Pager";
import { Heading } from "../frame/parts";
import type { Option } from "../state/readers";
import { OptionPager, OptionPicture, Tick, ZoomButton } from "./parts";
import { shirtStyles } from "./styles";
import { useShirt } from "./useShirt";

/** The collars or the fits, one at a time. */
export function CSCarousel({ heading }: { heading: string }) {
  const { fonts, options, chosen, select, pictureOf, zoom } = useShirt();
  const styles = shirtStyles(fonts);
  // It is -1 when nothing is chosen or the choice isn't on offer, and then no card gets a border
  // or a tick.
  const chosenAt = options.findIndex(({ key }) => key === chosen?.key);
  // Kept from the first render, so a later choice doesn't alter the start page. Those moves go
  // through the ref.
  const [startIndex] = useState(Math.max(0, chosenAt));
  const [shown, setShown] = useState(startIndex);
  const pager = useRef<PagerHandle>(null);

  // The choice may have been made on the zoom screen.
  const isFocused = useIsFocused();
  // Focus is a dependency too: coming back from the zoom screen brings the chosen card into view
  // even if the choice is the same as before.
  useEffect(() => {
    if (isFocused && chosenAt >= 0) pager.current?.goTo(chosenAt);
  }, [isFocused, chosenAt]);

  const card = (option: Option, index: number) => (
    <View style={[styles.card, index === chosenAt && styles.cardChosen]}>
      <View style={styles.cardTop}>
        <View style={styles.zoom}>{index === chosenAt && <Tick fonts={fonts} />}</View>
        <Text style={styles.name}>{option.key}</Text>
        <ZoomButton fonts={fonts} name={option.key} onPress={() => zoom(index, heading)} />
      </View>
      <Touch accessible={false} onPress={() => zoom(index, heading)} style={styles.fill}>
        <OptionPicture source={pictureOf(option)} style={styles.fill} />
      </Touch>
      <Touch
        role="radio"
        label={option.key}
        aria-checked={index === chosenAt}
        onPress={() => select(option)}
        style={styles.select}
      >
        <Text style={styles.selectText}>SELECT</Text>
      </Touch>
    </View>
  );
  return (
    <>
      <Heading fonts={fonts} text={heading} />
      <OptionPager
        ref={pager}
        fonts={fonts}
        data={options}
        renderItem={card}
        startIndex={startIndex}
        shown={shown}
        inset={40}
        onIndexChange={setShown}
      />
    </>
  );
}
