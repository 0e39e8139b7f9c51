import { type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet } from "react-native";
import { IconButton } from "../../../components/buttons/IconButton";
import { themeColors } from "../../../theme/palette";

/** It shows once the list is scrolled this far. */
const FAR = 150;
/** react-native-web 0.21 doesn't tell when scrolling ends; a pause this long does. */
const PAUSE = 100;

export type ArrowHandle = { setScrollPosition: (offset: number) => void };

type Props = { ref: Ref<ArrowHandle>; scrollToTop: () => void };

/** Floats over a list and leads back to its start. It keeps to itself how the list scrolls, which draws only it anew. */
export function BottomToTopArrow({ ref, scrollToTop }: Props) {
  const [isScrolling, setIsScrolling] = useState(false);
  const [isFar, setIsFar] = useState(false);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);
  useImperativeHandle(ref, () => ({
    setScrollPosition(offset) {
      clearTimeout(pause.current);
      pause.current = setTimeout(() => setIsScrolling(false), PAUSE);
      setIsScrolling(true);
      setIsFar(offset > FAR);
    },
  }));
  return (
    isFar && (
      <IconButton
        icon="IC_UP"
        label="Back to top"
        area={50}
        color={themeColors.white}
        onPress={scrollToTop}
        style={[
          bottomTopArrowStyles.mainConatinerPLP,
          isScrolling && bottomTopArrowStyles.scrolling,
        ]}
      />
    )
  );
}

const bottomTopArrowStyles = StyleSheet.create({
  mainConatinerPLP: {
    position: "absolute",
    bottom: 10,
    end: 10,
    zIndex: 1000,
    borderRadius: 25,
    backgroundColor: themeColors.black,
  },
  scrolling: { opacity: 0.4, backgroundColor: themeColors.textGray2 },
});
