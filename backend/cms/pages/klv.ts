/*
 * Supplies the home page and header of a brand that sells to men, women and boys. Calling either
 * function runs the builders and gives a fresh array, whose order is the order of display. This
 * page opens on the hero and has no category row; large panels with a keyword, a line and a button
 * do part of that work. Promotions are spread over several blocks with their own numbers, so find
 * out which block a header entry repeats before changing it.
 */
import { componentsOf, list } from "../components";

/**
 * Sets the brand for the builder calls in this module; the content below never names the key again
 * as an argument, except as a prefix in the two film names.
 */
const c = componentsOf("klv");

/**
 * Exported as one object so that the brand's page and header travel together, while each is still
 * built by its own call.
 */
export const klv = {
  // Two films are named, "klv-harbour" in a hero slide and "klv-deck" as the optional fourth
  // argument of film; the other brands call film without one. The "48 hours" in the flashDeal
  // title is fixed text, not worked out from the 2 beside it, so edit both. The blogs options are
  // strings: enableAlgonomy is "true" in quotes, not a boolean, and the placeholder names form one
  // list joined by commas without spaces. The two discover calls stand sixteenth and eighteenth,
  // so position alone tells their generated names apart.
  home: () => [
    c.hero([
      {
        shot: ["hero", "men", 1],
        title: "Set your own course",
        text: "The regatta collection",
        ctas: [["Shop men", "/shop/men"]],
      },
      {
        shot: ["hero", "women", 1],
        title: "Wind in the right places",
        text: "Light layers for women",
        ctas: [["Shop women", "/shop/women"]],
      },
      {
        film: "klv-harbour",
        title: "Fast water",
        text: "New sailing knits",
        ctas: [["See the drop", list("new-arrivals")]],
      },
    ]),
    c.newArrivals("New in", [
      ["Men", list("men-polos")],
      ["Women", list("women-tops")],
      ["Boys", list("boys-clothing")],
    ]),
    c.shout("Up to half off", "The end of season sale. While it lasts, which is never long.", [
      ["Shop the sale", list("sale")],
    ]),
    c.chapters([
      [
        "POLO",
        "The original 1985 piqué",
        "Two buttons, one flag, no reason to change it.",
        ["hanger", "polo", 7],
        ["Shop polos", list("men-polos")],
      ],
      [
        "DENIM",
        "Broken in, not broken",
        "Eleven washes on the dock, so you can skip them.",
        ["rail", "jeans", 1],
        ["Shop jeans", list("men-jeans")],
      ],
      [
        "JACKET",
        "Dry on the inside",
        "Taped seams and a hood that listens to the wind.",
        ["hanger", "puffer", 2],
        ["Shop jackets", list("men-jackets")],
      ],
      [
        "KNIT",
        "For the late watch",
        "Heavy where it is cold, light where it is not.",
        ["hanger", "cableJumper", 7],
        ["Shop knitwear", list("men-knitwear")],
      ],
    ]),
    c.deals("Going fast", 2, [
      ["Polos", "40% off", ["rail", "polo", 0], list("men-polos")],
      ["Denim", "Two for ₹3,999", ["rail", "jeans", 1], list("men-jeans")],
      ["Jackets", "Up to half off", ["rail", "puffer", 0], list("men-jackets")],
    ]),
    c.recommended("On your radar"),
    c.shoppingFor(
      "What are you shopping for?",
      ["rail", "men", 1],
      [
        ["School", list("boys-clothing")],
        ["The dock", list("men-footwear")],
        ["The city", list("men-shirts")],
        ["Date night", list("women-dresses")],
      ],
    ),
    c.looks("Crew looks"),
    c.discoverNew("Just off the boat", "New for the whole crew.", {
      Men: [
        ["Deck polos", ["hanger", "polo", 1], list("men-polos")],
        ["Storm jackets", ["hanger", "puffer", 0], list("men-jackets")],
      ],
      Women: [
        ["Harbour dresses", ["hanger", "dress", 0], list("women-dresses")],
        ["Light layers", ["hero", "women", 3], list("women-layers")],
      ],
    }),
    c.monthlyColour(
      ["Colour of the month", "Signal red"],
      ["#0c2340", "#ffffff"],
      "polo/pique/c8102e",
      [
        ["Polos", list("men-polos")],
        ["Jackets", list("men-jackets")],
        ["Bags", list("women-accessories")],
        ["Sneakers", list("footwear")],
      ],
    ),
    c.film(
      "Seventeen knots",
      "Three days on the water with the people who test our jackets.",
      ["Shop the jackets", list("men-jackets")],
      "klv-deck",
    ),
    c.flashDeal("Tide's out: 48 hours", 2),
    c.pair(
      [
        ["Port", "Men", ["hero", "men", 10], "/shop/men"],
        ["Starboard", "Women", ["hero", "women", 10], "/shop/women"],
      ],
      ["#c40c2f", "#ffffff"],
    ),
    c.choices(
      "Pick your weather",
      "There is no bad kind.",
      ["hero", "men", 13],
      [
        ["Sun", list("men-tshirts")],
        ["Wind", list("men-jackets")],
        ["Rain", list("men-footwear")],
        ["Fog", list("men-knitwear")],
      ],
    ),
    c.title("Built for open water", "Everything below has been out in a force six, and came back."),
    c.discover(
      "Prep, loosened",
      "The blazer kept its crest and lost its manners.",
      ["flatlay", "men", 4],
      ["Shop the edit", list("men-shirts")],
    ),
    c.occasions("Around the harbour", [
      ["The boathouse", ["shelf", "men", 1], list("men-footwear")],
      ["The quad", ["rail", "women", 1], list("women-layers")],
    ]),
    c.discover(
      "The festive sale",
      "Up to 50% off, until the last lamp goes out.",
      ["rail", "men", 7],
      ["Shop the festive sale", "/sale/festive"],
    ),
    c.offer("The regatta sale", "50% off, first come, first dry", 3, list("sale"), [
      "rail",
      "men",
      7,
    ]),
    c.blogs("The logbook", {
      enableAlgonomy: "true",
      algonomyPlaceHolder: "home_page.blog_1,home_page.blog_2,home_page.blog_3",
    }),
    c.promises(["Ships in a day", "Comes back free", "Pays like a breeze"], ["cloth", "men", 3]),
    c.lookFeed("All hands", "#KelvoCrew", 6),
    c.button("View all products", "/c/allproducts"),
    c.signUp(
      "Sign on",
      "The Kelvo crew",
      "Early drops, members' prices and a place on the start line.",
      "Join the crew",
      ["rail", "men", 10],
    ),
    c.referral(["hero", "men", 16]),
    c.storeFinder("Find a harbour", "We are nearer than you think."),
  ],
  // Three entries here, where the other brands have two: the strip for the new collection stands
  // between the headline and the countdown. It leads to the same new-arrivals list as the last
  // hero slide. The countdown repeats the regatta offer in home, with the same 3 and the same sale
  // list, while flashDeal and deals use 2 and run on their own. The red and white of the headline
  // match the pair block; monthlyColour has a dark blue instead, so a change of strip colour need
  // not touch it.
  header: () => [
    c.headline("<p>New crew? <b>15% off</b> your first order</p>", {
      stripColor: "#c40c2f",
      textColor: "#ffffff",
    }),
    c.strip("<p>The regatta collection has landed</p>", list("new-arrivals")),
    c.countdown("<p>The regatta sale is on</p>", list("sale"), "Ends in", 3),
  ],
};
