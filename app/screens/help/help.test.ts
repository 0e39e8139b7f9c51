/*
 * Checks two parts of the help pages that need no screen: how a channel's text turns into pieces
 * that can be pressed, and which questions a search finds. Both are tables with one case to a row.
 */
import { SUPPORT_SURVEY } from "../../config/hosts";
import { supportChatLink } from "../../utils/device/contact";
import { channelLines, GRIEVANCE } from "./contact/channelLines";
import { matchesOf, topicsOf } from "./faq/topics";

// biome-ignore format: a table
test.each<[position: number, text: string, pieces: (string | undefined)[][]]>([
  [0, "1800 123 4567\r\n\r\nDAILY\r\nCHAT WITH US", [["link", "tel:18001234567"], ["plain", undefined], ["chat", supportChatLink]]],
  [0, "MAIL: CARE@SHOP.COM", [["link", "mailto:care@shop.com"]]],
  [1, "+91 80-1234\r\nOR A@SHOP.IN", [["link", "tel:+91801234"], ["link", "mailto:a@shop.in"]]],
  [2, "A@SHOP.IN\r\nANY TIME", [["link", "mailto:a@shop.in"]]],
  [2, "care@shop.com", [["plain", undefined]]],
  [2, "CLICK HERE", [["link", GRIEVANCE]]],
  [3, "CLICK HERE", [["link", undefined]]],
  [3, "CALL: 080 1234: DAILY\r\nA@SHOP.COM", [["plain", undefined], ["link", "tel:0801234"], ["plain", undefined], ["link", "mailto:a@shop.com"]]],
  [4, "SURVEY: 1800-1", [["link", SUPPORT_SURVEY], ["link", "tel:18001"]]],
  [5, "1800 123", [["plain", undefined]]],
  [0, "", []],
])("the channel at %i with %j", (position, text, pieces) => {
  const lines = channelLines(text, position);
  // Rows are flattened first, so the table fixes the order, look and target of the pieces, but
  // neither their text nor the row they stand in.
  expect(lines.flat().map(({ look, target }) => [look, target])).toEqual(pieces);
});

// Two letters are too few, and spaces around them do not count, so " zz  " finds as much as an
// empty search. " RET " has three letters once trimmed and finds "Return it" whatever the
// capitals.
test.each([
  ["", ["Track", "Return it"]],
  ["zz", ["Track", "Return it"]],
  [" zz  ", ["Track", "Return it"]],
  [" RET ", ["Return it"]],
  ["zzz", []],
])("searching the FAQ for %j", (typed, found) => {
  // The question without a title has to be dropped in reading, as a search needs a title to look
  // in. The topic itself may lack a title and an icon.
  const topics = topicsOf({
    items: [{ itemsButton: [{ title: "Track" }, {}, { title: "Return it" }] }],
  });
  expect(topics.flatMap((topic) => matchesOf(topic, typed)).map(({ title }) => title)).toEqual(
    found,
  );
});
