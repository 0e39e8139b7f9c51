/*
 * Describes the home page and the header for the key "tlm" through calls to shared component
 * builders, in the order in which the sections are to follow. Much of the page is wording, picture
 * and link alone, but the hero and the discoverNew section also pass settings for Algonomy. Both
 * functions take nothing and keep nothing between calls, so a caller may ask for either one, in
 * any order. Women's and men's lists are mixed throughout, with /shop/women and /shop/men as the
 * two general targets.
 */
import { componentsOf, list } from "../components";

/**
 * Made at import, before either function can run. Only the builders are shared: each call of home
 * or header makes new arrays and option objects.
 */
const c = componentsOf("tlm");

/**
 * Option objects come last and may be left out. headline gets no colours here, although nq.ts and
 * ql.ts pass stripColor and textColor, and blogs and styleUp go without the subTitle and
 * contentText that nq.ts gives them.
 */
export const tlm = {
  // enableAlgonomy is the string "true", not a boolean. algonomyPlaceHolder is a single string of
  // names parted by commas, without spaces. Hero has three slides and three names, hero_1 to
  // hero_3, and discoverNew has three rows and the names discover_1 to discover_3, so adding or
  // removing an entry upsets that match unless the string changes too. Amounts such as "from
  // ₹2,999" in pair and "30% off" in deals are fixed text beside a link, not worked out from the
  // products behind it.
  home: () => [
    c.categories([
      ["Shirts", ["tile", "bandShirt", 1], list("men-shirts")],
      ["Dresses", ["tile", "dress", 1], list("women-dresses")],
      ["Knitwear", ["tile", "cableJumper", 0], list("men-knitwear")],
      ["Trousers", ["tile", "chinos", 1], list("men-trousers")],
      ["Bags", ["tile", "handbag", 1], list("women-accessories")],
      ["Jackets", ["tile", "bomber", 0], list("men-jackets")],
      ["Shoes", ["tile", "loafer", 1], list("footwear")],
    ]),
    c.hero(
      [
        {
          shot: ["hero", "women", 3],
          title: "The long summer",
          text: "Washed linen for days that start late.",
          ctas: [
            ["Shop women", "/shop/women"],
            ["Shop men", "/shop/men"],
          ],
        },
        {
          title: "Woven to move",
          text: "The new silks, in motion.",
          ctas: [["See them all", list("new-arrivals")]],
        },
        {
          shot: ["hero", "men", 4],
          title: "Sea level",
          text: "Soft collars and colours of the coast.",
          ctas: [["Shop shirts", list("men-shirts")]],
        },
      ],
      {
        enableAlgonomy: "true",
        algonomyPlaceHolder: "home_page.hero_1,home_page.hero_2,home_page.hero_3",
      },
    ),
    c.newArrivals("Just landed", [
      ["Women", list("women-dresses")],
      ["Men", list("men-shirts")],
      ["Knitwear", list("men-knitwear")],
    ]),
    c.discover(
      "Linen, the slow way",
      "Grown without watering, woven in small batches and washed until it falls as if you had owned it for years.",
      ["flatlay", "men", 2],
      ["Discover linen", list("men-shirts")],
    ),
    c.discoverNew(
      "Discover the new season",
      "Three collections, one coastline.",
      {
        All: [
          ["The linen edit", ["rail", "shirt", 1], list("men-shirts")],
          ["Summer dresses", ["rail", "dress", 0], list("women-dresses")],
          ["Light knits", ["stack", "men", 1], list("men-knitwear")],
        ],
      },
      {
        enableAlgonomy: "true",
        algonomyPlaceHolder: "home_page.discover_1,home_page.discover_2,home_page.discover_3",
      },
    ),
    c.recommended("Picked for you"),
    c.monthlyColour(
      ["Colour of the month", "Sea glass"],
      ["#315470", "#ffffff"],
      "shirtDress/linen/8fb8ac",
      [
        ["Dresses", list("women-dresses")],
        ["Shirts", list("men-shirts")],
        ["Bags", list("women-accessories")],
        ["Knits", list("men-knitwear")],
      ],
    ),
    c.styleUp("Let us find it for you", ["plain", "men", 2]),
    c.looks("Looks for the weekend", {
      slides: [
        ["By the water", ["rail", "women", 5]],
        ["In town", ["shelf", "men", 3]],
      ],
    }),
    c.film(
      "A workshop by the sea",
      "How a shirt gets from the loom to your shoulders in nineteen steps.",
      ["Watch and shop", list("men-shirts")],
    ),
    c.subBanners("Explore", [
      [
        "The coast collection",
        "Cut for salt air and slow afternoons.",
        ["hero", "men", 5],
        list("new-arrivals"),
      ],
      ["Shirts", "Washed until they feel like yours", ["rail", "shirt", 2], list("men-shirts")],
      ["Knitwear", "For when the wind turns", ["rail", "cableJumper", 1], list("men-knitwear")],
      ["Trousers", "Rolled up, mostly", ["rail", "chinos", 1], list("men-trousers")],
    ]),
    c.choices(
      "Dress for the day you planned",
      "Four ways into the new season.",
      ["hero", "women", 7],
      [
        ["Town", list("women-tops")],
        ["Coast", list("women-dresses")],
        ["Desk", list("men-trousers")],
        ["Dinner", list("men-suits-blazers")],
      ],
    ),
    c.deals("Low tide", 2, [
      ["Linen shirts", "30% off", ["rail", "shirt", 0], list("men-shirts")],
      ["Dresses", "From ₹1,999", ["rail", "dress", 1], list("women-dresses")],
      ["Shoes", "Up to 40% off", ["shelf", "men", 1], list("footwear")],
    ]),
    c.pair(
      [
        ["Dresses", "from ₹2,999", ["hero", "women", 1], list("women-dresses")],
        ["Blazers", "from ₹8,999", ["hanger", "blazer", 2], list("men-suits-blazers")],
      ],
      ["#ffffff", "#182c52"],
    ),
    c.overlay(
      "After the swim",
      "Soft layers for the walk home.",
      ["hero", "women", 5],
      [
        ["Shop women", "/shop/women"],
        ["Shop men", "/shop/men"],
      ],
    ),
    c.discover(
      "The festive sale",
      "Up to 50% off, until the last lamp goes out.",
      ["rail", "men", 7],
      ["Shop the festive sale", "/sale/festive"],
    ),
    c.offer("The end of season edit", "Up to 50% off what we loved all summer", 5, list("sale"), [
      "rail",
      "women",
      2,
    ]),
    c.blogs("The journal"),
    c.occasions("Where are you off to?", [
      ["The beach", ["rail", "resortShirt", 0], list("men-shirts")],
      ["A garden party", ["rail", "dress", 3], list("women-dresses")],
      ["The office", ["rail", "blazer", 1], list("men-suits-blazers")],
      ["Nowhere at all", ["stack", "men", 0], list("men-knitwear")],
    ]),
    c.button("View all products", "/c/allproducts"),
    c.promises(
      ["Free delivery across India", "15 days to change your mind", "Safe payment, every way"],
      ["cloth", "men", 3],
    ),
    c.signUp(
      "Members first",
      "See new drops a day early",
      "Sign up for early access, easy returns and a gift on your birthday.",
      "Sign up",
      ["rail", "women", 1],
    ),
    c.referral(["hero", "women", 2]),
    c.storeFinder("Come by", "Coffee is on, and so is the tailor."),
  ],
  // The countdown and the offer "The end of season edit" in home both pass 5 and list("sale") and
  // both promise up to 50% off. They are separate literals, so a change to the sale has to be made
  // in each.
  header: () => [
    c.headline("<p>Free delivery on your first order with the code <b>HELLO</b></p>"),
    c.countdown("<p>End of season: up to <b>50% off</b></p>", list("sale"), "Ends in", 5),
  ],
};
