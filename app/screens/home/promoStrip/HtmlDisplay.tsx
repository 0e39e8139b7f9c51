import type { ComponentProps } from "react";
import { HtmlpParseDisplay } from "../../../cms/widgets/parts/HtmlpParseDisplay";

type Props = Omit<ComponentProps<typeof HtmlpParseDisplay>, "textAlign">;

/** A short centred message of the CMS, in which links may stand. */
export const HtmlDisplay = (props: Props) => <HtmlpParseDisplay {...props} textAlign="center" />;
