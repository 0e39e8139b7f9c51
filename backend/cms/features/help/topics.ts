/**
 * Holds the questions and answers of the help pages, grouped by topic. helpPages.ts converts the
 * groups once and uses the result on three pages, so an edit here shows on all of them. The first
 * entry of a topic is the file name of its icon, to which helpPages.ts adds the folder. A question
 * and its answer form the same pair of strings as a Section in policies.ts, which is why one
 * helper can convert both.
 */
type Topic = [icon: string, title: string, questions: [question: string, answer: string][]];

/** The FAQ, its answers and the contact page all list these, in this order. */
// biome-ignore format: one line a question
export const TOPICS: Topic[] = [
  ["delivery", "Orders and delivery", [
    ["How do I track my order?", "Open My orders and choose the item. Once it has left our warehouse you see each step of its way."],
    ["What does delivery cost?", "Nothing. We deliver free of charge across India."],
    ["How long does delivery take?", "Usually about four days. Enter your pincode on a product's page for the date at your address."],
    ["Can I cancel my order?", "Yes, as a whole and as long as none of it has been dispatched. What is made to order can't be cancelled."],
    ["Why did my order come in several parcels?", "Each brand sends its own parcel, so that none has to wait for another."],
    ["What is express delivery?", "In some cities a store near you sends what it has in stock, often on the same day."],
  ]],
  ["returns", "Returns and exchanges", [
    ["How do I return an item?", "Choose the item in My orders within 15 days of its delivery. We pick it up free of charge."],
    ["Can I exchange an item for another size?", "Yes, once, within 15 days of its delivery and while that size is in stock."],
    ["What can't be returned?", "Innerwear, and whatever was made or monogrammed for you."],
    ["When will I get my refund?", "Within seven days after the item has reached us: by the way you paid or, if you prefer, as credits."],
  ]],
  ["payment", "Payments and offers", [
    ["How can I pay?", "By UPI, credit or debit card, net banking or wallet, and with credits, loyalty points and gift vouchers."],
    ["My payment failed. What now?", "Open the order in My orders and complete its payment. Money that was taken for a failed payment comes back by itself."],
    ["Can I use more than one coupon?", "One for each brand in your bag."],
  ]],
  ["points", "Account and loyalty points", [
    ["How do I earn loyalty points?", "Brenvik, Dravemont, Norquay and Gravell give a point for every ₹50 that you spend, and points for scanning a garment's tag in a store."],
    ["What is a point worth?", "Fifty paise, with the brand that gave it. Points last for a year."],
    ["How do you use my data?", "Only to serve you &amp; to improve our shops. Read more at https://www.ulmora.example/privacy-policy."],
  ]],
];

/**
 * Each line repeats a question of TOPICS word for word: the first from the deliveries, the other
 * two from the returns. The FAQ page sends these as titles without an answer, and nothing checks
 * that they match, so whoever rewords one of them in TOPICS has to reword it here too.
 */
export const POPULAR = [
  "How do I track my order?",
  "How do I return an item?",
  "When will I get my refund?",
];
