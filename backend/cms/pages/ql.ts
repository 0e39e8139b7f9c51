/*
 * Supplies the home page and the header for the key "ql" as two functions that return arrays of
 * components. Each entry is the result of one builder call, fed with literal wording, picture
 * triples and links. The builders are made once and serve both functions, while the arrays are
 * made anew for whoever calls. The two parts share no data, so a campaign that shows in both, such
 * as the warehouse sale, is worded twice.
 */
import { componentsOf, list } from "../components";

/**
 * Both functions below close over this one set of builders, so the key given here applies to the
 * whole page and to the header alike.
 */
const c = componentsOf("ql");

/**
 * The dark #322f30 and the yellow #efc13f appear in both parts, but in different forms. pair in
 * home takes them by position, yellow first, while the header names them, with the dark one as
 * stripColor and the yellow one as textColor. Swapping the two in pair gives no type error, since
 * both are plain strings.
 */
export const ql = {
  // ctas is a list, so a slide can carry several links: "Own the block" has two and the others one
  // each. discoverNew takes its rows grouped under names, here the single group All. The festive
  // sale section has the same wording, picture and link as the one in tlm.ts, so an edit to that
  // campaign belongs in both files. The last part of "hoodie/knit/b7482a" is separate from the
  // colour pair above it, and need not match #d65f34.
  home: () => [
    c.categories([
      ["Denim", ["tile", "jeans", 1], list("men-jeans")],
      ["Tees", ["tile", "blockTee", 1], list("men-tshirts")],
      ["Cargos", ["tile", "cargo", 1], list("men-shorts-joggers")],
      ["Hoodies", ["tile", "hoodie", 1], list("men-knitwear")],
      ["Sneakers", ["tile", "runner", 1], list("men-footwear")],
      ["Jackets", ["tile", "trucker", 1], list("men-jackets")],
      ["Bags", ["tile", "backpack", 1], list("men-accessories")],
    ]),
    c.hero([
      {
        shot: ["hero", "men", 0],
        title: "Own the block",
        text: "Drop 07. Heavy cotton, loud colour, zero apologies.",
        ctas: [
          ["Shop the drop", list("new-arrivals")],
          ["Denim first", list("men-jeans")],
        ],
      },
      {
        title: "After dark",
        text: "The night shift collection",
        ctas: [["Clock in", list("men-jackets")]],
      },
      {
        shot: ["hero", "men", 6],
        title: "Built in the workshop",
        text: "Raw seams. Real pockets.",
        ctas: [["See the build", list("men-jeans")]],
      },
    ]),
    c.flashDeal("Gone by midnight", 1),
    c.newArrivals("New heat", [
      ["Tees", list("men-tshirts")],
      ["Denim", list("men-jeans")],
      ["Sneakers", list("men-footwear")],
    ]),
    c.choices(
      "Pick a side",
      "North or south, we deliver to both.",
      ["hero", "men", 3],
      [
        ["Baggy", list("men-jeans")],
        ["Slim", list("men-shorts-joggers")],
        ["Loud", list("men-tshirts")],
        ["Quiet", list("men-shirts")],
      ],
    ),
    c.looks("Street files", { slides: [["Shot on the block", ["rail", "men", 8]]] }),
    c.discoverNew("Fresh drops", "Landed this week. Gone by the next.", {
      All: [
        ["Heavy hoodies", ["hanger", "hoodie", 0], list("men-knitwear")],
        ["Wide denim", ["hanger", "wideJeans", 1], list("men-jeans")],
        ["Truckers", ["hanger", "trucker", 0], list("men-jackets")],
      ],
    }),
    c.recommended("Your algorithm has taste"),
    c.monthlyColour(
      ["Colour of the month", "Rust never sleeps"],
      ["#d65f34", "#ffffff"],
      "hoodie/knit/b7482a",
      [
        ["Hoodies", list("men-knitwear")],
        ["Tees", list("men-tshirts")],
        ["Caps", list("men-accessories")],
        ["Kicks", list("men-footwear")],
      ],
    ),
    c.film(
      "Twelve hours of indigo",
      "We filmed a pair of jeans getting dipped. It's weirdly calming.",
      ["Shop denim", list("men-jeans")],
    ),
    c.designerPicks(
      "The studio's picks",
      ["rail", "men", 0],
      ["See what we wear", list("new-arrivals")],
    ),
    c.pair(
      [
        ["Him", "Go", ["hero", "men", 18], "/shop/men"],
        ["Her", "Go", ["hero", "women", 0], "/shop/women"],
      ],
      ["#efc13f", "#322f30"],
    ),
    c.discover(
      "Patch it, don't bin it",
      "Free patches in every store. Bring thread, or borrow ours.",
      ["stack", "men", 1],
      ["Find a bench", "/storelocator"],
    ),
    c.about(
      "Started in a garage",
      "Still think like it. The garage is just a bit bigger now.",
      ["Our story", "/aboutus"],
      ["store", "men", 1],
    ),
    c.discover(
      "The festive sale",
      "Up to 50% off, until the last lamp goes out.",
      ["rail", "men", 7],
      ["Shop the festive sale", "/sale/festive"],
    ),
    c.offer("Warehouse wipeout", "Up to 50% off until the shelves echo", 2, list("sale"), [
      "stack",
      "men",
      4,
    ]),
    c.occasions("The map", [
      ["Uptown", ["rail", "women", 1], list("women-tops")],
      ["Downtown", ["rail", "men", 7], list("men-jackets")],
    ]),
    c.overlay(
      "Your block, your uniform",
      "Built in small runs, worn until it falls apart. It won't.",
      ["rail", "men", 1],
      [["Shop the drop", list("new-arrivals")]],
    ),
    c.promises(
      ["Fast. Like, fast.", "No-drama returns", "UPI, card, cash, whatever"],
      ["cloth", "men", 0],
    ),
    c.signUp(
      "Get on the list",
      "Drops before they drop",
      "Early links, secret colours and zero spam. Promise.",
      "I'm in",
      ["rail", "men", 10],
    ),
    c.feed(
      "On the street",
      "You wore it. We stole the photo.",
      [
        ["@line4", ["hero", "men", 9], list("men-jeans")],
        ["@cornershop", ["hero", "men", 12], list("men-tshirts")],
        ["@rooftop.rae", ["hero", "women", 0], list("women-tops")],
        ["@kickflip", ["shelf", "runner", 1], list("men-footwear")],
        ["@nightbus", ["hero", "men", 15], list("men-jackets")],
        ["@flatlaid", ["flatlay", "men", 1], list("men-shirts")],
      ],
      { hashtags: "#OwnTheBlock" },
    ),
    c.button("View all products", "/c/allproducts"),
    c.referral(["hero", "men", 21]),
    c.storeFinder("Pull up", "There's one on your block."),
  ],
  // The countdown repeats the "Warehouse wipeout" offer of home: the same name, the same "up to
  // 50% off", the number 2 and list("sale"). Nothing links the two calls, so change them together
  // or the header and the page will announce different sales.
  header: () => [
    c.headline("<p>Drop 07 is live. <b>Run.</b></p>", {
      stripColor: "#322f30",
      textColor: "#efc13f",
    }),
    c.countdown("<p>Warehouse wipeout: up to 50% off</p>", list("sale"), "Doors close in", 2),
  ],
};
