/*
 * Builds the loyalty block of the profile tab: one component with the programme's title and an
 * entry for each tier. The tiers are the same for all brands that have a programme; just the title
 * differs.
 */
import { AemConstants } from "../../app/cms/aemConstants";
import type { BrandKey } from "../../app/config/brandKeys";
import type { AemComponent } from "../../app/utils/cms";

const PROGRAMMES: Partial<Record<BrandKey, string>> = {
  bn: "The Brenvik Circle",
  dv: "The House of Dravemont",
  nq: "Norquay Clubhouse",
  gr: "The Gravell Club",
};

/**
 * The tuple types from "as const" are needed: without them each destructured part would be a
 * string or an array, and toLowerCase and map would not compile. A tier's name also picks its
 * icon, so "Gold" asks for tier-gold.png.
 */
const TIERS = [
  [
    "Silver",
    "Yours with your first purchase.",
    ["A point for every ₹50", "A gift on your birthday"],
  ],
  [
    "Gold",
    "From purchases of ₹10,000.",
    ["All that Silver has", "Sales open to you a day early", "Free alterations in our stores"],
  ],
  [
    "Platinum",
    "From purchases of ₹30,000.",
    ["All that Gold has", "A stylist of your own", "Invitations to each season's preview"],
  ],
] as const;

/** What stands below the menus of the profile tab. */
export function myAccountPage(brand: BrandKey, images: string): AemComponent[] {
  const title = PROGRAMMES[brand];
  // Partial lets a brand have no programme; such a brand gets an empty array, not an untitled
  // block.
  if (!title) return [];
  return [
    {
      ":type": AemConstants.AEM_LOYALTY_PROGRAM,
      showSection: AemConstants.SHOW,
      title,
      contentText: "Earn points with all that you buy, online and in our stores.",
      itemsButton: TIERS.map(([tier, contentText, privileges]) => ({
        icon: `${images}/img/app/brands/mallora/Icons/tier-${tier.toLowerCase()}.png`,
        title: tier,
        contentText,
        privilegesTitle: `${tier} privileges`,
        items: privileges.map((offerTitle) => ({ offerTitle })),
      })),
    },
  ];
}
