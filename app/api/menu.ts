import * as v from "valibot";
import { asSent, listOf, recordOf, requiredListOf, text } from "./reading";

const entry = { link: text, media: recordOf({ menu: listOf(recordOf({ path: text })) }) };

// What has no name can't be offered.
const itemReader = recordOf({ ...entry, categoryid: asSent, categoryname: text }, { name: text });
const subGroupReader = recordOf(
  { ...entry, gender: text, itemsData: listOf(itemReader) },
  { groupName: text },
);
const groupReader = recordOf({ ...entry, groupData: listOf(subGroupReader) }, { name: text });

/** A brand's menu. An answer without one is no reason to lose the one that is there. */
export const menuReader = v.pipe(requiredListOf(groupReader), v.nonEmpty());

export type MenuItem = v.InferOutput<typeof itemReader>;
export type MenuSubGroup = v.InferOutput<typeof subGroupReader>;
export type MenuGroup = v.InferOutput<typeof groupReader>;
