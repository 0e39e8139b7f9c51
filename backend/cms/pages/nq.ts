import { componentsOf, list } from "../components";

const c = componentsOf("nq");

export const nq = {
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
    c.poll("Halvik League: who takes it tonight?", ["#00734a", "#c9252c"]),
    c.newArrivals("Fresh from the field", [
      ["Polos", list("men-polos")],
      ["Shirts", list("men-shirts")],
      ["Kids", list("kids")],
    ]),
    c.discover(
      "Built like a good gate",
      "Double-stitched where it counts, plain where it does not. Made to be handed down.",
      ["flatlay", "men", 5],
      ["Our heritage range", list("men-jackets")],
    ),
    c.discover(
      "The Halvik League",
      "Kit for the stands, and a prize for whoever calls tomorrow's sixes.",
      ["rail", "polo", 1],
      ["To the ground", "/halvik-league"],
    ),
    c.videos("Tales from the pavilion", "Cricket, dogs and long walks.", [
      ["Oiling a bat the old way", ["shelf", "men", 0]],
      ["Ten minutes with a shepherd", ["rail", "men", 5]],
      ["How a polo keeps its collar", ["hanger", "polo", 2]],
    ]),
    c.occasions("Featured collections", [
      ["The match-day edit", ["rail", "polo", 0], list("men-polos")],
      ["Hill knits", ["stack", "men", 2], list("men-knitwear")],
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
    c.flashDeal("Stumps sale: two days only", 2),
    c.discover(
      "Born on the boundary",
      "How eleven jumpers became a brand.",
      ["rail", "men", 4],
      ["Read our story", "/b/norquay"],
    ),
    c.discover(
      "Regatta week",
      "Seven days on the water, and what to wear ashore.",
      ["rail", "polo", 0],
      ["Come aboard", "/campaign/regatta"],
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
    c.cards("The grounds", [
      ["The boot room", ["shelf", "men", 3], list("men-footwear")],
      ["The nursery", ["rail", "kids", 0], list("kids")],
    ]),
    c.deals("Last over", 2, [
      ["Polos", "Two for ₹1,999", ["cloth", "men", 0], list("men-polos")],
      ["Knitwear", "Half price", ["cloth", "men", 4], list("men-knitwear")],
      ["Jackets", "30% off", ["cloth", "men", 5], list("men-jackets")],
    ]),
    c.discover(
      "The festive sale",
      "Up to 50% off, until the last lamp goes out.",
      ["rail", "men", 7],
      ["Shop the festive sale", "/sale/festive"],
    ),
    c.discover(
      "The big fat wedding",
      "Five days, nine outfits, and your story on our wall.",
      ["flatlay", "men", 2],
      ["Join the party", "/bollywood-wedding"],
    ),
    c.offer("The clubhouse clearance", "Half price on last season's knits", 4, list("sale"), [
      "stack",
      "men",
      1,
    ]),
    c.discover(
      "Mended here, free",
      "Bring it with a hole, take it home with a story. Elbow patches in eleven tweeds.",
      ["stack", "men", 3],
      ["Find a workroom", "/storelocator"],
    ),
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
    c.discover(
      "Your shirt, your call",
      "Your colour, your collar, your fit.",
      ["hanger", "formalShirt", 2],
      ["Customise", "/customization"],
    ),
    c.discover(
      "Initially yours",
      "Your initials, embroidered for free.",
      ["stack", "men", 3],
      ["Monogram", "/monogram"],
    ),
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
    c.button("View all products", "/c/allproducts"),
    c.storeFinder("The nearest clubhouse", "Dogs welcome, boots too."),
  ],
  header: () => [
    c.headline("<p>Match day: a <b>free cap</b> with every polo</p>", {
      stripColor: "#00734a",
      textColor: "#ffffff",
    }),
    c.countdown("<p>Stumps sale: half price knits</p>", list("sale"), "Last ball in", 2),
  ],
};
