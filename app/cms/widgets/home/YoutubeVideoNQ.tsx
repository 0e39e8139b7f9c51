/*
 * Shows a row of video tiles, with headings above and a button for more videos below, and plays a
 * pressed video in a modal over the page. The press takes the id out of the tile's link with
 * videoId and stores it in playing. That one state both opens ModalViewYoutube and tells it what
 * to play, and closing the modal clears it. The button for more videos leaves playing alone and
 * hands its link to openWebPage.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { Icon } from "../../../components/media/Icon";
import { Picture } from "../../../components/media/Picture";
import { ModalViewYoutube } from "../../../components/overlays/ModalViewYoutube";
import { themeFonts as f } from "../../../theme/fonts";
import { themeColors as c } from "../../../theme/palette";
import type { AemComponent, AemItem } from "../../../utils/cms";
import { openWebPage } from "../../../utils/device/contact";
import { usable } from "../../sections";
import { BannerText } from "../parts/BannerText";
import { SectionGate } from "../parts/SectionGate";
import { TileList } from "../parts/TileList";
import { TwoColourBar } from "../parts/TwoColourBar";

/**
 * Both fields are optional, and the cast of the CMS items to this type checks neither.
 */
type Video = AemItem & { appvideoThumbnail?: string; videoText?: string };
type Props = { data: AemComponent & { header?: string; seeMoreVideosLink?: string } };

/** The id in the address of a video's page. */
const videoId = (link = "") => /[?&]v=([\w-]+)/.exec(link)?.[1] ?? "";

/** Films in a row. They play over the page. */
export function YoutubeVideoNQ({ data }: Props) {
  // The id of the video in the modal, or undefined while the modal is closed. For a link that ends
  // in "watch?v=abc-1&t=5", videoId gives "abc-1": it takes the letters, digits, underscores and
  // hyphens behind the v parameter and stops at the next sign, here the &.
  const [playing, setPlaying] = useState<string>();
  // The default gives openWebPage a string even when the CMS sends no link.
  const { sectionHeader, header, contentText, seeMoreVideosLink = "" } = data;
  // title is set after the spread, so videoText replaces a title the item may already have.
  // videoText itself stays on the item, and the tile's text is drawn from it. A missing list
  // becomes an empty one.
  const videos = (data.items ?? []).map((video) => ({
    ...video,
    title: video.videoText,
  })) as Video[];
  // The !! turns the checked text into a boolean. Otherwise an empty string could be left as a
  // bare child of a View, and React Native wants strings inside a Text. The thumbnail is checked
  // the same way, so a tile without one still shows its text and can be pressed. The modal stays
  // mounted between videos and gets an empty id while it is closed.
  return (
    <SectionGate of={data}>
      <View style={styles.titleTextContainer}>
        {!!usable(sectionHeader) && (
          <View>
            <BannerText style={styles.sectionHeader}>{sectionHeader}</BannerText>
            <TwoColourBar height={4} />
          </View>
        )}
        <BannerText isHeading style={styles.header}>
          {header}
        </BannerText>
        <BannerText style={styles.contentText}>{contentText}</BannerText>
      </View>
      <TileList
        items={videos}
        style={styles.list}
        onPress={({ targetLink }) => setPlaying(videoId(targetLink))}
      >
        {({ appvideoThumbnail, videoText }) => (
          <>
            {!!usable(appvideoThumbnail) && (
              <Picture source={appvideoThumbnail} style={styles.backgroundImageContainer}>
                <View style={styles.playStyle}>
                  <Icon name="IC_PLAY" size={40} color={c.white} />
                </View>
                <View style={styles.foot}>
                  <TwoColourBar height={5} />
                </View>
              </Picture>
            )}
            <BannerText lines={2} style={styles.videoText}>
              {videoText}
            </BannerText>
          </>
        )}
      </TileList>
      <ButtonHighlight
        label={usable(data.ctaLabel)}
        style={styles.ctaLabelContainer}
        textStyle={styles.ctaLabel}
        underlayColor={c.fullTransparent}
        underlayTextColor={c.nq_green}
        onPress={() => openWebPage(seeMoreVideosLink)}
      />
      <ModalViewYoutube
        visibility={playing !== undefined}
        onChangeVisibility={() => setPlaying(undefined)}
        data={playing ?? ""}
      />
    </SectionGate>
  );
}

/**
 * Thumbnail and text are both 276 wide, so the text wraps at the picture's edge. At 276 by 155 the
 * thumbnail is close to 16:9, which would be 155.25 high. The play mark is centred by its
 * container, while foot is absolute and so lies along the bottom edge without shifting the mark.
 * The line under the button's text is the bottom border of its container.
 */
const styles = StyleSheet.create({
  titleTextContainer: { alignItems: "flex-start", marginTop: 10, marginHorizontal: 21 },
  sectionHeader: { fontFamily: f.cabin_bold, fontSize: 12, color: c.black },
  header: { marginTop: 10, fontFamily: f.cabin_bold, fontSize: 18, color: c.black },
  contentText: { marginVertical: 10, fontFamily: f.lato_regular, fontSize: 14, color: c.black },
  list: { paddingHorizontal: 15, gap: 10 },
  backgroundImageContainer: {
    width: 276,
    height: 155,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 8,
  },
  playStyle: { borderRadius: 50, backgroundColor: c.darkGreen },
  foot: { position: "absolute", start: 0, end: 0, bottom: 0 },
  videoText: {
    width: 276,
    marginTop: 6,
    fontFamily: f.cabin_bold,
    fontSize: 16,
    textTransform: "uppercase",
    color: c.black,
  },
  ctaLabelContainer: {
    alignSelf: "flex-start",
    marginTop: 8,
    marginBottom: 20,
    marginStart: 21,
    borderBottomWidth: 1,
  },
  ctaLabel: { fontFamily: f.lato_bold, fontSize: 12, lineHeight: 20, color: c.black },
});
