import { isNotEmptyAem } from "../../../cms/sections";
import { SUPPORT_SURVEY } from "../../../config/hosts";
import { UIStrings } from "../../../config/uiStrings";
import { supportChatLink } from "../../../utils/device/contact";

/** The one target within the app. All others are addresses for other apps. */
export const GRIEVANCE = "grievance";

export type Piece = { text: string; look: "plain" | "link" | "chat"; target?: string };

const plain = (text: string, target?: string): Piece => ({ text, look: "plain", target });
const link = (text: string, target?: string): Piece => ({ text, look: "link", target });

function dial(text: string) {
  const number = text.replace(/[^\d+]/g, "").replace(/(?!^)\+/g, "");
  return /\d/.test(number) ? `tel:${number}` : undefined;
}

function mail(text: string) {
  const address = /[\w.+-]+@[\w-]+(\.[\w-]+)+/.exec(text)?.[0];
  return address && UIStrings.MAIL_TO + address.toLowerCase();
}

const hasMail = (text: string) => text.includes(".COM") || text.includes(".IN");

const SURVEY_AT = 4;

/** "LABEL: number". The last channel's label leads to the survey. */
const labelled = (line: string, position: number) =>
  line.split(":").map((part, at) => {
    const text = part.trim();
    if (at > 0) return at === 1 ? link(text, dial(text)) : plain(text);
    return position === SURVEY_AT ? link(text, SUPPORT_SURVEY) : plain(`${text} : `);
  });

/**
 * The lines of a channel of customer care, each a row of pieces. Its editors write plain text: what can be pressed
 * follows from marks in capitals and from the channel's position on the page.
 */
export function channelLines(text: string, position: number): Piece[][] {
  if (!isNotEmptyAem(text)) return [];
  const hasLabel = position === 3 || position === SURVEY_AT;
  const isGrievance = text.includes("CLICK HERE");
  const ownTarget = isGrievance ? GRIEVANCE : hasMail(text) ? mail(text) : undefined;
  const whole = hasLabel ? undefined : ownTarget;

  const isOneLink =
    (text.includes(".COM") && !hasLabel) ||
    (text.includes(".IN") && position !== 1) ||
    (isGrievance && position !== SURVEY_AT);
  if (isOneLink) return [[link(text, whole)]];
  if (position > 1 && !hasLabel) return [[plain(text)]];

  const piecesOf = (line: string, at: number): Piece[] => {
    if (!line) return [];
    if (at === 0 && hasLabel) return labelled(line, position);
    if (hasMail(line)) return [link(line, mail(line))];
    if (at === 0) return [link(line, dial(line))];
    if (line.includes("CHAT WITH US"))
      return [{ text: line, look: "chat", target: supportChatLink }];
    return [plain(line, whole)];
  };
  return text
    .split("\r\n")
    .map(piecesOf)
    .filter((pieces) => pieces.length > 0);
}
