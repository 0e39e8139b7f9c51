/*
 * Builds the full-width picture and video blocks of category pages on top of StoryBlock. Each
 * component reads the CMS fields, picks styles, and turns the link into steps: lists of actions
 * for a press, such as opening a link and reporting the press. What differs between them is where
 * the title lies, whether the picture can be pressed, and when nothing is shown.
 */
import { View } from "react-native";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import { Touch } from "../../../components/buttons/Touch";
import { AppConstants } from "../../../config/appConstants";
import { useAppDispatch, useCoreUserState } from "../../../store/accessors";
import { showLoginModal } from "../../../store/signIn/loginSlice";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeColors as c } from "../../../theme/palette";
import type { AemComponent } from "../../../utils/cms";
import { AemConstants } from "../../aemConstants";
import {
  bannerPressed,
  buttonPressed,
  CATEGORY,
  HOME,
  nameOf,
  open,
  press,
  type Step,
} from "../../press";
import { usable } from "../../sections";
import { KlvBannerButton } from "../hero/KlvBannerButton";
import { StoryBlock } from "../kinds/StoryBlock";
import { BannerText } from "../parts/BannerText";
import { HELD_NQ } from "../parts/shapes";
import { ctaPressed, tilePressed } from "../parts/steps";
import { TwoColourBar } from "../parts/TwoColourBar";
import * as styles from "./storyStyles";

/**
 * The page that a banner press is reported on when FullMediaText is opened from "Monogram".
 */
const MONOGRAM = {
  pageName: ADOBE_PAGE_NAME.MONOGRAM_LANDING_PAGE,
  channel: ADOBE_PAGE_CHANNEL.MONOGRAM,
};

type Props = { data: AemComponent; selectedApp?: string; from?: string };

/** A picture or video across the page, in the look of the brand named. Others have Gravell's. */
export function FullMediaText({ data, selectedApp, from }: Props) {
  // The looks of all the brands are built on every render, and the switch below picks one.
  const { colors, fonts } = useAppTheme();
  const { nq, bn, gr, griw, parts } = styles.fullMediaText(colors, fonts);
  const go = open(data.targetLink);
  // Props common to the brands. They are spread first in each case, so a prop that follows, such
  // as onCta for "nq", replaces the one here.
  const usual = {
    of: data,
    media: { plays: "byItself" } as const,
    onPicture: [go],
    onCta: ctaPressed(),
  };
  // The picture is darkened only for a title without a colour of its own.
  const isShaded = !!usable(data.title) && !usable(data.titleColor);
  const title = (
    <BannerText isHeading color={data.titleColor} style={parts.bannerTitle}>
      {data.title}
    </BannerText>
  );

  switch (selectedApp) {
    // The background view comes before the media so that it is painted behind it. The button
    // follows the component's own link and reports its label in lower case.
    case "nq":
      return (
        <StoryBlock
          {...usual}
          s={nq}
          frame={(media) => (
            <View style={parts.bannerVideoContainer}>
              <View style={parts.mainBackground} />
              {media}
              <TwoColourBar style={parts.lines} />
            </View>
          )}
          held={HELD_NQ}
          onCta={(label) => [go, buttonPressed(label.toLowerCase(), { on: CATEGORY })]}
        />
      );
    // Its sheet has title and text styles, so unlike "griw" and the default it puts no title on
    // the media.
    case "bn":
      return <StoryBlock {...usual} s={bn} />;
    case "griw": {
      // A video has controls of its own, which can't lie in a link: there the title is the link.
      const link = (
        <Touch role="link" label={nameOf(data)} onPress={() => press(go)} style={parts.titleLink}>
          {title}
        </Touch>
      );
      // Without a video the bare title is enough, since a press on the picture already runs go.
      const children = usable(data.appVideoAem) ? link : title;
      return <StoryBlock {...usual} s={griw} media={{ plays: "byItself", isShaded, children }} />;
    }
    // Also taken when selectedApp is undefined or a brand not listed above.
    default: {
      const name = nameOf({ title: data.title, alt: usable(data.altText) });
      // This look's sheet sets no media size, so the shape comes from here: about 1.23 for a video
      // and 0.78 for a picture.
      const ratio = usable(data.appVideoAem) ? 1 / 0.813 : 0.78;
      return (
        <StoryBlock
          {...usual}
          s={gr}
          media={{ plays: "byItself", ratio, isShaded, children: title }}
          onPicture={from === "Monogram" ? [go, bannerPressed({ name, on: MONOGRAM })] : [go]}
        />
      );
    }
  }
}

/** A tall picture or video; as an overlay, a strip that leads somewhere. */
export function ShopNowZNR({ componentData: of }: { componentData: AemComponent }) {
  // videoView is the tall size for the plain form; the media style left in s is the low strip of
  // the overlay.
  const { videoView, ...s } = styles.shopNowZNR();
  const steps = ctaPressed({ on: HOME });
  if (!usable(of.appImage)) return null;
  // Outside the overlay style no text or button styles are handed over, and the block leads
  // nowhere.
  if (of.style !== AemConstants.OVERLAY) {
    const media = { plays: "endlessly" } as const;
    return <StoryBlock of={of} s={{ container: s.container, media: videoView }} media={media} />;
  }
  // A strip with neither a label nor a link would have nothing to offer, so it is left out.
  if (!usable(of.ctaLabel) && !usable(of.targetLink)) return null;
  // With a label the button carries the link; without one the picture takes it over, with an empty
  // label in the steps.
  return (
    <StoryBlock
      of={of}
      s={s}
      caption="on"
      media={{ video: undefined }}
      held={{ underlayColor: c.black, underlayTextColor: c.white }}
      onPicture={usable(of.ctaLabel) ? undefined : steps("", of.targetLink)}
      onCta={steps}
    />
  );
}

export function TextOnImageCLPContainer({ aemData: of = {} }: { aemData?: AemComponent }) {
  const { colors, fonts } = useAppTheme();
  const { imageText, ...s } = styles.textOnImageCLPContainer(colors, fonts);
  // The title lies on the picture, so without a picture it isn't drawn.
  const title = usable(of.appImage) && (
    <BannerText isHeading style={imageText}>
      {of.title}
    </BannerText>
  );
  // tilePressed returns a function of item and position; it is called here at once to get the
  // steps for this single block.
  return (
    <StoryBlock
      of={of}
      s={s}
      media={{ video: undefined, isShaded: true, children: title }}
      onPicture={tilePressed({ name: of.title })(of, 1)}
      onCta={ctaPressed({ pfm: of.title })}
    />
  );
}

/** With the link "/signup" it invites guests, and customers don't see it. */
export function IVTSectionKLV({ data }: { data: AemComponent }) {
  // Both hooks stand before the early return below, so that their order is the same on every
  // render.
  const dispatch = useAppDispatch();
  const { isLoggedIn } = useCoreUserState();
  const isSignUp = data.targetLink === AppConstants.SIGN_UP_LINK;
  if (isSignUp && isLoggedIn) return null;
  const hasVideo = !!usable(data.appVideoAem);
  // The caption and text styles are taken out of s because the return below puts them back
  // differently for a video and a picture.
  const { title, contentText, videoContent, ...s } = styles.discoverMore(data.size === "full");
  // The sign-up link is a marker here: it opens the login modal and is never passed to open().
  const go: Step = isSignUp ? () => dispatch(showLoginModal()) : open(data.targetLink);
  const name = data.contentText?.trim();
  const report = bannerPressed({ name, widget: AppConstants.HERO_BANNER, index: 1 });
  // Over a video the caption sits at the foot and the title and text get no styles from here; over
  // a picture the media is dimmed instead. The picture's press runs go and the report, the
  // button's go alone, and without a usable link the picture can't be pressed.
  return (
    <StoryBlock
      of={data}
      s={hasVideo ? { ...s, caption: videoContent } : { ...s, title, contentText }}
      caption="on"
      media={{ plays: "byItself", isDimmed: !hasVideo }}
      Button={KlvBannerButton}
      onPicture={usable(data.targetLink) ? [go, report] : undefined}
      onCta={() => [go]}
    />
  );
}
