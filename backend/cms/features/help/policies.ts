/**
 * Holds the legal and service texts of the help pages as plain data. A policy is a banner title
 * with an ordered list of sections, and helpPages.ts turns it into one banner followed by one text
 * component per section, so the order here is the order on the screen. Membership and referral are
 * functions because their wording names the brand. The clauses stand apart from TERMS, since the
 * common page folds them into an accordion while a brand's page appends them as ordinary sections.
 * The 15 days for returns are stated in RETURNS, EXCHANGES, CLAUSES and the FAQ, and have to be
 * changed in all of them.
 */
export type Section = [title: string, html: string];
/** The title on its banner, and its sections. */
export type Policy = [title: string, sections: Section[]];

/**
 * Puts the text into a paragraph as it stands, without escaping. That is what lets a section carry
 * a link, as ASK and PRIVACY do, but it also means that a literal ampersand or angle bracket has
 * to be written as an HTML entity. Texts with a link are in single quotes in the source, because
 * the link's attribute needs the double ones.
 */
const p = (text: string) => `<p>${text}</p>`;
/**
 * Makes a bulleted list with one bullet per argument, in the order given: the three tiers of
 * membership become three bullets. The join needs its empty separator, because an array put into a
 * template string would otherwise show a comma between the bullets. Items are inserted without
 * escaping, as in p, and a call without items would give a list with no bullets.
 */
const points = (...items: string[]) =>
  `<ul>${items.map((item) => `<li>${item}</li>`).join("")}</ul>`;
/**
 * One shared section that PROMOTIONS, RETURNS, SHIPPING, EXCHANGES and referral place last, so a
 * change to the opening hours here reaches all of those at once. The contact page writes its hours
 * separately, in CHANNELS of helpPages.ts, and has to be changed along with this. PRIVACY, TERMS
 * and membership end without it. Being a Section like the others, it becomes an ordinary text
 * component with its own title.
 */
const ASK: Section = [
  "Any questions?",
  p('<a href="/contactus">Contact us</a>. We are there every day from 10 am to 7 pm.'),
];

// biome-ignore format: one line a section
export const PRIVACY: Policy = ["Your privacy", [
  ["What we know of you", points("Your name, mobile number and e-mail address", "Your addresses, orders and wishlist", "How you use this app")],
  ["What we do with it", p("We deliver your orders, answer your questions and suggest what you may like. Couriers and banks get what they need for that. We sell your data to nobody.")],
  ["Your cards", p("Our payment provider keeps the cards that you save. We see only their last four digits.")],
  ["Your rights", p('You can see and correct your details in your profile. For a copy of your data, or to have it deleted, write to <a href="mailto:privacy@mallora.example">privacy@mallora.example</a>.')],
]];

// biome-ignore format: one line a section
export const PROMOTIONS: Policy = ["Promotions", [
  ["Coupons", points("One coupon holds for each brand in your bag.", "A coupon's least amount counts that brand's products only.", "The offer for employees can't be combined with a coupon.")],
  ["Gift vouchers", p("Enter a voucher's number and PIN when you pay. What is left of it stays on the voucher.")],
  ["Sales and deals", p("A reduced price holds while stocks last, and until the time that the offer names.")],
  ["Returns", p("For a returned item you get back what you paid for it after all discounts.")],
  ASK,
]];

// biome-ignore format: one line a section
export const RETURNS: Policy = ["Returns and cancellation", [
  ["15 days to change your mind", p("Choose the item in My orders within 15 days of its delivery, and we pick it up free of charge. It must be unused and unwashed, with its tags and packaging.")],
  ["What we can't take back", points("Innerwear", "Custom shirts and jeans, and garments with a monogram", "Garments whose seal tag was removed")],
  ["Refunds", p("We refund within seven days after the item has reached us: by the way you paid, or as credits. Credits and points that you used go back to your account.")],
  ["Cancelling", p("You can cancel a whole order as long as none of it has been dispatched, unless something in it is made to order.")],
  ASK,
]];

// biome-ignore format: one line a section
export const SHIPPING: Policy = ["Shipping", [
  ["Free across India", p("Delivery costs nothing. Enter your pincode on a product's page to see whether we reach you, and when.")],
  ["How long it takes", points("Standard delivery: about four days", "Express delivery from a store near you: the same day, the next, or in two", "Made to order: the date on the product's page")],
  ["Following your parcel", p("Each brand sends its own parcel. My orders shows where each one is.")],
  ASK,
]];

// biome-ignore format: one line a section
export const EXCHANGES: Policy = ["Exchanges and returns", [
  ["Another size", p("Choose the item in My orders within 15 days of its delivery and pick a size that is in stock. We fetch the one and send the other, free of charge. An item can be exchanged once.")],
  ["Rather have your money back?", p("Return it within the same 15 days, unused and with its tags.")],
  ["In a store", p("Any store of the brand takes it back too. Innerwear and what was made for you can't be exchanged or returned.")],
  ASK,
]];

// biome-ignore format: one line a section
export const TERMS: Policy = ["Terms and conditions", [
  ["Welcome to Mallora", p("These terms hold for all our brands, in this app and on our websites. By placing an order you agree to them.")],
]];

// biome-ignore format: one line an entry
export const CLAUSES: Section[] = [
  ["Your account", "You must be 18 or older. Keep the one-time passwords that we send you to yourself."],
  ["Privacy", p('How we treat your data is told in our <a href="/privacy-policy">privacy policy</a>.')],
  ["Products and prices", "Prices are in rupees and include all taxes. Colours can look different on a screen."],
  ["Orders", "An order is accepted once it is paid. Should an item turn out to be sold out, we cancel and refund it."],
  ["Payment", "We take UPI, credit and debit cards, net banking, wallets, credits, loyalty points and gift vouchers."],
  ["Delivery", "Delivery is free across India. The dates that we name are estimates."],
  ["Returns and refunds", "Unused items can be returned within 15 days of delivery, except innerwear and what was made for you."],
  ["Reviews and photos", "What you post must be your own and fair. We may show it in our shops, or decline it."],
  ["Our brands", "Names, marks, pictures and texts in this app belong to Mallora."],
  ["Liability", "We answer for what we sell as the law demands, and no further."],
  ["Governing law", "Indian law applies. The courts of Bengaluru have jurisdiction."],
  ["NQ Game T and C", "Norquay's prediction game is free, and open to customers who are 18 or older. One prediction counts for each match. Prizes can't be paid out in cash."],
  ["Grievance Officer", "If customer care couldn't help you, write to our grievance officer, Ms A. Sample, at grievance@mallora.example, or call 1800 000 0009. You will hear from her within 48 hours."],
  ["Changes to these terms", "The terms at the time of your order hold for that order."],
];

// biome-ignore format: one line a section
export const membership = (brand: string): Policy => [`${brand} membership`, [
  ["Earning points", p("In the brands that take part you earn a point for every ₹50 that you spend, and points for up to three tags a day that you scan in a store.")],
  ["Spending points", p("A point is worth fifty paise with the brand that gave it, and lasts for a year.")],
  ["Tiers", points("Silver: from your first purchase", "Gold: from ₹10,000", "Platinum: from ₹30,000")],
]];

// biome-ignore format: one line a section
export const referral = (brand: string): Policy => ["Refer and earn", [
  ["How it works", p(`Share your referral code. A friend who is new to ${brand} gets a discount on their first order.`)],
  ["The small print", points("You can't refer yourself.", "A code can't be sold or published.", "We may end the programme at any time.")],
  ASK,
]];
