/*
 * Checks that a link finds its group by the last word alone, that items count only in a deep
 * search, and that the very same group object comes back, or undefined.
 */
import { getItemsFromMenu } from "./menu";

const shirts = { groupName: "Shirts", link: "/c/men-shirts", itemsData: [] };
const formal = {
  groupName: "Formal",
  link: "/c/men-formal",
  itemsData: [{ name: "White shirts", link: "/c/white-shirts" }],
};
const menu = [{ name: "New" }, { name: "Men", groupData: [shirts, formal] }];

test.each([
  ["/shop/men-shirts", true, shirts],
  ["https://www.brenvik.example/c/white-shirts?x=1", true, formal],
  ["/c/white-shirts", false, undefined],
  ["/c/shoes", true, undefined],
])("%s, deep %s", (link, isDeep, group) => {
  expect(getItemsFromMenu(menu, link, isDeep)).toBe(group);
});
