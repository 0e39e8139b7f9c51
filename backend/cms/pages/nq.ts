/*
 * Builds the content of the home page and the header for the key "nq". Both are functions without
 * arguments that put together a fresh array from literals on each call, using component builders
 * bound once to that key. The order of the calls is the order in which the components are handed
 * on, so moving a section means moving its whole call. Link targets come from list() with a key or
 * are written as literal paths, and pictures are named by triples such as ["hero", "men", 0].
 * Prices and percentages in the texts are plain wording and change only by hand.
 */
import { componentsOf, list } from "../components";

/**
 * Bound once, when the module loads, and shared by home and header. The key is the same as the
 * name of the export below, so a page copied for another key needs both changed.
 */
const c = componentsOf("nq");

/**
 * The green is written out by hand each time: in poll, in both calls of pair, in monthlyColour and
 * in the header's stripColor, and once more without its # at the end of "polo/pique/00734a". No
 * constant ties these together, so a new shade takes six edits.
 */
export const nq = {
  // The builders do not share one order of arguments. discover takes the picture before the link,
  // about takes the link before the picture, and offer wants a number and the link ahead of its
  // picture. Labels are free wording, and the key in list() sets the target: "Chinos" leads to
  // men-trousers and "Caps" to men-accessories. A hero slide may leave out shot, as "Spun on the
  // hill" does.
  home: () => [
    c.categories([
      ["Polos", ["tile", "polo", 0], list("men-polos")],
      ["Shirts", ["tile", "shirt", 0], list("men-shirts")],
      ["Chinos", ["tile", "chinos", 0], list("men-trousers")],
      ["Kids", ["tile", "sunTee", 0], list("kids")],
      ["Knitwear", ["tile", "cableJumper", 2], list("men-knitwear")],
      ["Jackets", ["tile", "gilet", 0], list("men-jackets")],
      ["Caps", ["tile", "cap", 2], list("men-accessories")],
    ]),
    c.hero([
      {
        shot: ["hero", "men", 0],
        title: "Sunday at the pavilion",
        text: "The club collection",
        ctas: [["Join the club", list("men-polos")]],
      },
      {
        shot: ["hero", "kids", 2],
        title: "Small boots, big puddles",
        text: "New for kids",
        ctas: [["Shop kids", list("kids")]],
      },
      {
        title: "Spun on the hill",
        text: "Merino, again",
        ctas: [["Shop knitwear", list("men-knitwear")]],
      },
      {
        shot: ["rail", "men", 3],
        title: "The green room",
        text: "Forty shades of it",
        ctas: [["Shop shirts", list("men-shirts")]],
      },
    ]),
    c.poll("Halvik League tonight: green or red?", ["#00734a", "#c9252c"]),
    c.newArrivals("Fresh from the field", [
      ["Just in", list("new-arrivals")],
      ["Polos", list("men-polos")],
      ["Kids", list("kids")],
    ]),
    c.discover(
      "Built like a good gate",
      "Double-stitched where it counts, plain where it does not. Made to be handed down.",
      ["flatlay", "men", 5],
      ["Our heritage range", list("men-jackets")],
    ),
    c.videos("Tales from the pavilion", "Cricket, dogs and long walks.", [
      ["Oiling a bat the old way", ["shelf", "men", 0]],
      ["Ten minutes with a shepherd", ["rail", "men", 5]],
      ["How a polo keeps its collar", ["hanger", "polo", 2]],
    ]),
    c.occasions("Featured collections", [
      ["The Halvik League", ["rail", "polo", 1], "/halvik-league"],
      ["Regatta week", ["rail", "polo", 0], "/campaign/regatta"],
      ["The big fat wedding", ["flatlay", "men", 2], "/bollywood-wedding"],
      ["The festive sale", ["rail", "men", 7], "/sale/festive"],
    ]),
    c.recommended("You might bowl for these"),
    c.pair(
      [
        ["Father", "Shop men", ["hero", "men", 9], "/shop/men"],
        ["Son", "Shop boys", ["hero", "kids", 0], list("boys-clothing")],
      ],
      ["#00734a", "#ffffff"],
    ),
    c.looks("Looks for the season"),
    c.styleUp("Kit yourself out", ["plain", "men", 2], {
      subTitle: "INSPIRATION",
      contentText: "Three questions, and we will lay it out for you.",
    }),
    c.monthlyColour(
      ["Colour of the month", "Pavilion green"],
      ["#00734a", "#ffffff"],
      "polo/pique/00734a",
      [
        ["Polos", list("men-polos")],
        ["Knits", list("men-knitwear")],
        ["Chinos", list("men-trousers")],
        ["Caps", list("men-accessories")],
      ],
    ),
    c.film("One sheep, one sweater", "Follow a fleece from the hill to your shoulders.", [
      "Shop merino",
      list("men-knitwear"),
    ]),
    c.discover(
      "Born on the boundary",
      "How eleven jumpers became a brand.",
      ["rail", "men", 4],
      ["Read our story", "/b/norquay"],
    ),
    c.about(
      "THE NEW CAMPAIGN",
      "Eleven players, one dog<br>and a very long lunch",
      ["See the collection", list("new-arrivals")],
      ["hero", "men", 1],
    ),
    c.choices(
      "How far are we walking?",
      "We have packed accordingly.",
      ["hero", "men", 15],
      [
        ["To the gate", list("men-tshirts")],
        ["Round the lake", list("men-polos")],
        ["Over the hill", list("men-jackets")],
        ["To the pub", list("men-shirts")],
      ],
    ),
    c.deals("Last over", 2, [
      ["Polos", "Two for ₹1,999", ["cloth", "men", 0], list("men-polos")],
      ["Knitwear", "Half price", ["stack", "men", 2], list("men-knitwear")],
      ["Shoes", "30% off", ["shelf", "men", 0], list("men-footwear")],
    ]),
    c.offer("The clubhouse clearance", "Half price on last season's knits", 4, list("sale"), [
      "stack",
      "men",
      1,
    ]),
    c.imageBanners("Who are you shopping for?", [
      ["MEN", ["rail", "men", 0], "/shop/men", ["Polos", "Shirts", "Chinos"]],
      ["KIDS", ["rail", "kids", 1], list("kids"), ["Boys", "Girls"]],
    ]),
    c.blogs("Letters from the pavilion", {
      subTitle: "THE CLUB JOURNAL",
      contentText: "On cloth, care and what to wear when rain stops play.",
    }),
    c.promises(
      ["Home by the weekend", "Thirty days to decide", "Mended for life"],
      ["cloth", "men", 0],
    ),
    c.pair(
      [
        ["Your shirt", "Customise", ["hanger", "formalShirt", 2], "/customization"],
        ["Your initials", "Monogram", ["hanger", "formalShirt", 0], "/monogram"],
      ],
      ["#00734a", "#ffffff"],
    ),
    c.button("View all products", "/c/allproducts"),
    c.signUp(
      "Become a member",
      "Norquay Club",
      "Match-day drops, free mending and a scarf in your first winter.",
      "Join the club",
      ["rail", "men", 3],
    ),
    c.feed(
      "Out in the field",
      "Our members, wherever the weekend took them.",
      [
        ["@longoff", ["hero", "men", 0], list("men-polos")],
        ["@tea.interval", ["flatlay", "men", 2], list("men-shirts")],
        ["@small.boots", ["hero", "kids", 2], list("kids")],
        ["@thirdman", ["shelf", "men", 0], list("men-footwear")],
        ["@hillwalker", ["hero", "men", 6], list("men-jackets")],
        ["@nightwatchman", ["stack", "men", 1], list("men-knitwear")],
        ["@thepavilion", ["rail", "men", 3], list("men-shirts")],
      ],
      { subTitle: "#NorquayClub" },
    ),
    c.referral(["hero", "men", 18]),
    c.storeFinder("The nearest clubhouse", "Dogs welcome, boots too."),
  ],
  // The texts carry their own markup, so a plain < or & in the wording has to be written as an
  // entity. Colours go by name here, while pair and monthlyColour take two unnamed ones whose
  // position counts. The countdown leads to list("sale"), as the clearance offer in home does.
  header: () => [
    c.headline("<p>Match day: a <b>free cap</b> with every polo</p>", {
      stripColor: "#00734a",
      textColor: "#ffffff",
    }),
    c.countdown("<p>Stumps sale: half price knits</p>", list("sale"), "Last ball in", 2),
  ],
};
