/*
 * Checks which addresses count as short links, and that a resolved one leads to the shop of the
 * brand whose short host it has.
 */
import { getBrandConfigData } from "../../config/environment";
import { generateLinkFromAFOnelinkObj, isAFOnelink } from "./links";

test("only the host makes a short link", () => {
  expect(isAFOnelink("https://mallora-bn.onelink.me/abc")).toBe(true);
  // The name stands in the query, and only the host is compared.
  expect(isAFOnelink("https://evil.test/?to=onelink.me")).toBe(false);
  expect(isAFOnelink("onelink.me")).toBe(false);
});

test("a resolved short link stands for a page of the brand's shop", () => {
  // Of these fields only utm_source and orderby reach the query; deep_link_value and
  // deep_link_sub1 make the path.
  const data = {
    link: "https://mallora-tlm.onelink.me/abc",
    af_dp: "app://",
    campaign: "spring",
    deep_link_value: "c",
    deep_link_sub1: "shirts-12",
    utm_source: "mail",
    orderby: "price",
  };
  expect(new URL(generateLinkFromAFOnelinkObj(data)).pathname).toBe("/c/shirts-12");
  expect(generateLinkFromAFOnelinkObj(data)).toMatch(/\?utm_source=mail&orderby=price$/);
  // The host has to equal a brand's short host; a matching end of the address isn't enough.
  expect(generateLinkFromAFOnelinkObj({ ...data, link: "https://evil.test/.onelink.me" })).toBe("");
  expect(generateLinkFromAFOnelinkObj()).toBe("");
});

// The phone hands the app links of these hosts only.
test("each brand's own short links lead to its shop", () => {
  for (const { brandKey, brand_host } of getBrandConfigData()) {
    const short = brand_host.filter((host) => isAFOnelink(`https://${host}/x`));
    expect(short).toHaveLength(1);
    // Without the deep link fields the path is meaningless, but only the host is looked at here.
    const link = generateLinkFromAFOnelinkObj({ link: `https://${short[0]}/x` });
    expect(new URL(link).hostname).toMatch(new RegExp(`^${brandKey}\\.`));
    expect(brand_host).toContain(new URL(link).hostname);
  }
});
