/*
 * Draws the large captioned pictures that go with looks, in two forms. One is a pager that shows a
 * slide at a time and reports the index of a turn through onTurn; the other stacks all slides and
 * hands the pressed one's caption to onPress. Neither keeps state: what a turn or a press leads to
 * is up to the parent.
 */
import { StyleSheet, Text, View } from "react-native";
import { Pager } from "../../../components/Pager";
import { Picture } from "../../../components/Picture";
import { Touch } from "../../../components/Touch";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { usable } from "../../sections";
import { BannerText } from "../BannerText";

/**
 * In the stack appLImage is also the React key, so it has to differ from slide to slide. The
 * slides here don't read tagCarousel; it is for whoever matches looks to a slide.
 */
export type LookSlide = { appLImage?: string; title?: string; tagCarousel?: string };

type Props = { slides: readonly LookSlide[] };

/** Tolmere's: the looks under them follow the one on show. */
export const TurningSlides = ({ slides, onTurn }: Props & { onTurn: (index: number) => void }) => (
  <Pager
    data={slides}
    width={W - 40}
    renderItem={({ appLImage, title }) => (
      <Picture source={usable(appLImage)} style={{ height: W * 0.9 + 100 }}>
        <BannerText lines={2} style={styles.over}>
          {title}
        </BannerText>
      </Picture>
    )}
    onIndexChange={onTurn}
    dotStyle={styles.dot}
    activeDotStyle={styles.activeDot}
    dotsStyle={styles.dots}
    style={styles.pager}
  />
);

/** Quillan's: each leads to the lookbook. */
export const StackedSlides = ({
  slides,
  onPress,
}: Props & { onPress: (caption: string) => void }) => (
  <View style={styles.stack}>
    {slides.map(({ appLImage, title = "" }) => (
      <Touch key={appLImage} role="link" onPress={() => onPress(title)}>
        <Picture source={usable(appLImage)} style={{ height: W * 0.8 }} />
        <View style={styles.caption}>
          <Text style={styles.captionText}>{usable(title)}</Text>
        </View>
      </Touch>
    ))}
  </View>
);

/**
 * The caption over a picture ends 60 above the lower edge and the dots stand at 10, so the two
 * keep apart. The stacked caption has a fixed height of 100: three lines of 26 take 78 of it, a
 * fourth would not fit.
 */
const styles = StyleSheet.create({
  pager: { alignSelf: "center" },
  over: {
    position: "absolute",
    start: 40,
    end: 40,
    bottom: 60,
    fontFamily: f.nunito_sans_black,
    fontSize: 18,
    lineHeight: 25,
    textAlign: "center",
    color: c.white,
  },
  dots: { position: "absolute", start: 0, end: 0, bottom: 10 },
  dot: { width: 8, height: 8, backgroundColor: c.nq_transparent },
  activeDot: { width: 25, height: 7, backgroundColor: c.white },
  stack: { marginHorizontal: 20, gap: 20 },
  caption: { height: 100, justifyContent: "center", backgroundColor: c.ql_orange },
  captionText: {
    fontFamily: f.akshar_bold,
    fontSize: 18,
    lineHeight: 26,
    textAlign: "center",
    color: c.white,
  },
});
