import type { ReactNode } from "react";
import { View } from "react-native";
import { Picture } from "../../../components/media/Picture";
import { HtmlText } from "../../../components/texts/HtmlText";
import type { AemComponent } from "../../../utils/cms";
import { usable } from "../../sections";
import { BannerText } from "../parts/BannerText";
import type { BlockSheet } from "./blockSheet";

type Props = {
  of: AemComponent;
  s: BlockSheet<"container" | "logo", "title" | "contentText">;
  /** The text is HTML, and its links open. */
  isHtml?: boolean;
  /** No text without a title. */
  needsTitle?: boolean;
  /** Closes the block, such as a `CtaGroup`. */
  children?: ReactNode;
};

/**
 * A heading between other blocks: `title`, `contentText` and `logo`, each where the sheet has a style of its name.
 *
 *     <TitleBlock of={data} s={titleStyles()} isHtml />
 */
export function TitleBlock({ of, s, isHtml, needsTitle, children }: Props) {
  const text =
    s.contentText && (!needsTitle || usable(of.title)) ? usable(of.contentText) : undefined;
  return (
    <View style={s.container}>
      {s.title && (
        <BannerText isHeading style={s.title}>
          {of.title}
        </BannerText>
      )}
      {text && isHtml ? (
        <HtmlText html={text} baseStyle={s.contentText} />
      ) : (
        <BannerText style={s.contentText}>{text}</BannerText>
      )}
      {s.logo && <Picture source={usable(of.logo)} fit="contain" style={s.logo} />}
      {children}
    </View>
  );
}
