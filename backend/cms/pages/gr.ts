/*
 * Supplies the home page and header of a brand that sells men's wear and innerwear. As in the
 * modules beside it, both are functions that build their components on each call from inline copy.
 * The difference is the extra import: one link comes from the sale feature instead of being
 * written here, so that module must load before this one can be used. The annual sale appears in
 * both home and header, and its details are repeated, not shared.
 */
import { componentsOf, list } from "../components";
import { innerwearLink } from "../features/sale/links";

/**
 * The one object through which this module makes components. It is created on import and kept, so
 * home and header work with the same instance for as long as the module is loaded.
 */
const c = componentsOf("gr");

/**
 * The property names are the contract with whatever imports this object; the order of the two does
 * not matter, as neither calls the other.
 */
export const gr = {
  // Several builders are used more than once: discover is fourth and ninth, occasions fifth and
  // seventeenth, pair tenth and twentieth. Where pageModel names them by position, they stay apart
  // as _4 and _9 and so on; giving two of them the same explicit key would make the later one
  // replace the earlier. The innerwearLink call sits inside the function, so its result is asked
  // for on each build and not fixed at import. Unlike the other brands' calls, categories gets a
  // heading as second argument here, and it follows the hero.
  home: () => [
    c.hero([
      {
        shot: ["hero", "men", 0],
        title: "A good day's work",
        ctas: [
          ["Shop shirts", list("men-shirts")],
          ["Shop suits", list("men-suits-blazers")],
        ],
      },
      {
        shot: ["hero", "men", 3],
        title: "The chairman's wardrobe",
        ctas: [["Take a seat", list("men-suits-blazers")]],
      },
      { title: "Midnight lining", ctas: [["New arrivals", list("new-arrivals")]] },
    ]),
    c.categories(
      [
        ["Shirts", ["rail", "formalShirt", 0], list("men-shirts")],
        ["Suits", ["rail", "suit", 0], list("men-suits-blazers")],
        ["Trousers", ["tile", "trousers", 0], list("men-trousers")],
        ["Innerwear", ["tile", "trunk", 0], list("innerwear")],
        ["Shoes", ["shelf", "derby", 0], list("men-footwear")],
        ["Polos", ["rail", "polo", 0], list("men-polos")],
        ["Belts", ["tile", "belt", 0], list("men-accessories")],
        ["Kurtas", ["rail", "kurta", 0], list("men-ethnic")],
      ],
      "Shop by category",
    ),
    c.newArrivals("New arrivals", [
      ["Shirts", list("men-shirts")],
      ["Trousers", list("men-trousers")],
    ]),
    c.discover(
      "Since your father's father",
      "The same oak table, the same shears, the same way of saying good morning.",
      ["flatlay", "men", 1],
      ["The classics", list("men-shirts")],
    ),
    c.occasions("Shop by occasion", [
      ["The boardroom", ["rail", "suit", 0], list("men-suits-blazers")],
      ["The wedding", ["rail", "kurta", 2], "/shop/wedding-store"],
      ["The club", ["rail", "polo", 0], list("men-polos")],
      ["The long weekend", ["stack", "men", 2], list("men-trousers")],
    ]),
    c.recommended("A gentleman's selection"),
    c.looks("Dressed for it"),
    c.styleUp("What shall it be, sir?", ["plain", "men", 0], { filterLabelThree: "Colour" }),
    c.discover(
      "Comfort, all the way in",
      "Innerwear in cotton so fine that you will forget it. That is the idea.",
      ["stack", "men", 1],
      ["Shop innerwear", innerwearLink()],
    ),
    c.pair(
      [
        ["By day", "Shirts", ["hanger", "formalShirt", 1], list("men-shirts")],
        ["By night", "Suits", ["hanger", "doubleBlazer", 0], list("men-suits-blazers")],
      ],
      ["#1b1a18", "#c59a37"],
    ),
    c.monthlyColour(
      ["The colour of the month", "Tobacco"],
      ["#1b1a18", "#c59a37"],
      "blazer/herringbone/7a5230",
      [
        ["Trousers", list("men-trousers")],
        ["Belts", list("men-accessories")],
        ["Shoes", list("men-footwear")],
        ["Jackets", list("men-jackets")],
      ],
    ),
    c.designerPicks(
      "The cutter's choice",
      ["rail", "men", 2],
      ["View the selection", list("men-suits-blazers")],
    ),
    c.flashDeal("The members' hours", 3),
    c.film("A cloth with a memory", "It falls back into line when you stand up. We asked it how.", [
      "Shop suits",
      list("men-suits-blazers"),
    ]),
    c.choices(
      "What does the diary say?",
      "We have already pressed it.",
      ["hero", "men", 15],
      [
        ["Board", list("men-suits-blazers")],
        ["Golf", list("men-polos")],
        ["Dinner", list("men-shirts")],
        ["Nothing", list("men-innerwear")],
      ],
    ),
    c.deals("This week only", 3, [
      ["Shirts", "Three for ₹4,999", ["rail", "formalShirt", 0], list("men-shirts")],
      ["Suits", "A quarter less", ["rail", "suit", 2], list("men-suits-blazers")],
      ["Shoes", "From ₹3,499", ["shelf", "derby", 0], list("men-footwear")],
    ]),
    c.occasions("Rooms at the club", [
      ["The oak room", ["shelf", "men", 0], list("men-accessories")],
      ["The fitting room", ["rail", "men", 3], list("men-suits-blazers")],
      ["Gravell Flex", ["hero", "men", 6], "/campaign/flex"],
      ["The festive sale", ["rail", "men", 7], "/sale/festive"],
    ]),
    c.offer("The annual sale", "Once a year, up to 50% off", 5, list("sale"), ["rail", "men", 6]),
    c.about(
      "Sixty years of good mornings",
      "",
      ["Read our story", "/b/gravell"],
      ["store", "men", 2],
    ),
    c.pair(
      [
        ["Made to order", "Customise", ["hanger", "formalShirt", 2], "/customization"],
        ["Your initials", "Monogram", ["hanger", "formalShirt", 1], "/monogram"],
      ],
      ["#1b1a18", "#c59a37"],
    ),
    c.button("View all products", "/c/allproducts"),
    c.promises(
      ["Delivered by name", "Returned without a word", "Paid as agreed"],
      ["cloth", "men", 2],
    ),
    c.signUp(
      "The Gravell Guild",
      "Membership is free",
      "Alterations, early sales and your name in the book.",
      "Sign the book",
      ["rail", "men", 9],
    ),
    c.referral(["hero", "men", 18]),
    c.storeFinder("Visit us", "Ask for the good chair."),
  ],
  // The countdown is for the annual sale, which home shows through offer; both pass 5 and point to
  // the sale list. The 3 given to flashDeal and deals belongs to other promotions, so it does not
  // have to follow. "Up to half price" here and "up to 50% off" there are separate texts for one
  // claim and should change together. The strip uses the same two colours as pair and
  // monthlyColour in home, in the same order.
  header: () => [
    c.headline("<p>Free alterations on every suit</p>", {
      stripColor: "#1b1a18",
      textColor: "#c59a37",
    }),
    c.countdown("<p>The annual sale: up to half price</p>", list("sale"), "Closes in", 5),
  ],
};
