/*
 * Supplies the copy, pictures and links for one brand's home page and header. Both are functions
 * that call the component builders at the moment they are called, so nothing date-dependent is
 * fixed when the module loads. The builders come from one shared object bound to the brand key,
 * and the content is passed to them as plain tuples, with links made by list or written as literal
 * paths. The two functions share no data, so an offer that appears in both is written twice and
 * has to be changed twice.
 */
import { componentsOf, list } from "../components";

/**
 * Made once, when the module loads, and used by both functions below. The key is what ties the
 * builders to this brand: a copy of this module that kept "bn" would still compile, but would ask
 * for this brand's components.
 */
const c = componentsOf("bn");

/**
 * Has no type annotation, so the shape is inferred from the builders. Renaming home or header
 * therefore gives no error here, but at the places that read them.
 */
export const bn = {
  // The array order is the order of the page. It matters for names too: pageModel gives a
  // component without a key its type plus its position. The two pair calls stand fifth and
  // eighteenth, so their names would end in _5 and _18 and neither would replace the other.
  // Inserting a block near the top shifts the numbers of those after it. In the hero, a slide
  // takes either a shot or a film, text colour is set on the first slide alone, and a slide may
  // have more than one button.
  home: () => [
    c.categories([
      ["Formal shirts", ["tile", "formalShirt", 1], list("men-shirts")],
      ["Trousers", ["tile", "trousers", 0], list("men-trousers")],
      ["Blazers", ["tile", "blazer", 1], list("men-suits-blazers")],
      ["Kurtas", ["tile", "womenKurta", 1], list("women-kurtas")],
      ["Polos", ["tile", "polo", 0], list("men-polos")],
      ["Dresses", ["tile", "shirtDress", 1], list("women-dresses")],
      ["Shoes", ["tile", "derby", 0], list("men-footwear")],
    ]),
    c.hero([
      {
        shot: ["hero", "men", 3],
        title: "Monday, reconsidered",
        text: "Work wear that moves",
        color: "#ffffff",
        ctas: [["Shop the edit", list("men-shirts")]],
      },
      {
        shot: ["hero", "women", 5],
        title: "The new office",
        text: "Sharp, soft, yours",
        ctas: [
          ["Women", "/shop/women"],
          ["Men", "/shop/men"],
        ],
      },
      {
        film: "bn-office",
        title: "Wrinkles have the day off",
        text: "Easy-care, all week",
        ctas: [["See how", list("new-arrivals")]],
      },
      {
        shot: ["rail", "men", 5],
        title: "Two thousand shirts",
        text: "One is yours",
        ctas: [["Find it", list("men-shirts")]],
      },
    ]),
    c.newArrivals("Trending now", [
      ["Shirts", list("men-shirts")],
      ["Dresses", list("women-dresses")],
      ["Trousers", list("men-trousers")],
    ]),
    c.promises(
      ["Delivered in two days", "Returns from your desk", "Pay as you like"],
      ["cloth", "men", 1],
    ),
    c.pair(
      [
        ["Men", "Shop now", ["hero", "men", 6], "/shop/men"],
        ["Women", "Shop now", ["hero", "women", 8], "/shop/women"],
      ],
      ["#ffdf00", "#0e3051"],
    ),
    c.occasions("The staples", [
      ["White shirts", ["tile", "formalShirt", 0], list("men-shirts")],
      ["Chinos", ["tile", "chinos", 2], list("men-trousers")],
      ["Blazers", ["tile", "blazer", 0], list("men-suits-blazers")],
      ["Polos", ["tile", "polo", 2], list("men-polos")],
    ]),
    c.discover(
      "The festive sale",
      "Up to 50% off, until the last lamp goes out.",
      ["rail", "men", 7],
      ["Shop the festive sale", "/sale/festive"],
    ),
    c.recommended("Because you dress well"),
    c.offer("The Friday deal", "Flat 40% off everything formal", 3, list("sale"), [
      "rail",
      "men",
      3,
    ]),
    c.monthlyColour(
      ["Colour of the month", "Marigold"],
      ["#0e3051", "#ffdf00"],
      "formalShirt/satin/eba21a",
      [
        ["Shirts", list("men-shirts")],
        ["Kurtas", list("women-kurtas")],
        ["Polos", list("men-polos")],
        ["Ties", list("men-accessories")],
      ],
    ),
    c.discoverNew("Discover what's new", "Fresh off the rail this week.", {
      Men: [
        ["Easy-care shirts", ["hanger", "formalShirt", 1], list("men-shirts")],
        ["Travel suits", ["hanger", "suit", 0], list("men-suits-blazers")],
        ["Friday polos", ["hanger", "polo", 2], list("men-polos")],
      ],
      Women: [
        ["Desk dresses", ["hanger", "shirtDress", 0], list("women-dresses")],
        ["Work kurtas", ["hanger", "womenKurta", 2], list("women-kurtas")],
      ],
    }),
    c.looks("Shop the look"),
    c.deals("Deals of the day", 1, [
      ["Formal shirts", "Buy 2, get 1 free", ["rail", "formalShirt", 0], list("men-shirts")],
      ["Trousers", "Flat 30% off", ["rail", "trousers", 2], list("men-trousers")],
      ["Blazers", "From ₹3,999", ["rail", "blazer", 0], list("men-suits-blazers")],
      ["Shoes", "Up to 40% off", ["shelf", "derby", 2], list("men-footwear")],
    ]),
    c.cards("This season", [
      ["Little colleagues", ["rail", "kids", 1], "/campaign/kids"],
      ["Find your tribe", ["rail", "men", 9], "/campaign/tribe"],
      ["The monsoon edit", ["rail", "bomber", 2], "/campaign/monsoon"],
    ]),
    c.choices(
      "What is on today?",
      "Tell us the plan, we have the outfit.",
      ["hero", "men", 12],
      [
        ["Interview", list("men-suits-blazers")],
        ["Meetings", list("men-shirts")],
        ["Travel", list("men-trousers")],
        ["After work", list("men-tshirts")],
      ],
    ),
    c.designerPicks(
      "Designer's picks",
      ["rail", "men", 2],
      ["See the selection", list("new-arrivals")],
    ),
    c.film(
      "The shirt that irons itself",
      "Almost. A look inside the mill where our easy-care cotton is made.",
      ["Shop easy-care", list("men-shirts")],
    ),
    c.pair(
      [
        ["Made by you", "Customise", ["hanger", "formalShirt", 0], "/customization"],
        ["Your initials", "Monogram", ["hanger", "formalShirt", 2], "/monogram"],
      ],
      ["#ffdf00", "#0e3051"],
    ),
    c.about(
      "Dressing Monday since 1989",
      "It began with one shirt that kept its collar until the evening. We have been at it ever since.",
      ["Read our story", "/b/brenvik"],
      ["hero", "men", 4],
    ),
    c.blogs("From the water cooler"),
    c.feed(
      "Seen at work",
      "Tag us, and your Monday may end up here.",
      [
        ["@arjun.at.nine", ["hero", "men", 0], list("men-shirts")],
        ["@meera_meets", ["hero", "women", 2], list("women-dresses")],
        ["@deskside", ["flatlay", "men", 0], list("men-trousers")],
        ["@kabir.commutes", ["shelf", "men", 2], list("men-footwear")],
        ["@priya.presents", ["hero", "women", 5], list("women-kurtas")],
        ["@fridayfit", ["hero", "men", 9], list("men-polos")],
      ],
      { hashtags: "#BrenvikAtWork" },
    ),
    c.title(
      "Made for the working week",
      "Two hundred stores, one promise: <b>it fits, or we alter it.</b>",
      { hasLogo: true },
    ),
    c.button("View all products", "/c/allproducts"),
    c.signUp(
      "Brenvik Circle",
      "Join free",
      "Points on every order, alterations on the house and the sale a day early.",
      "Join now",
      ["rail", "men", 1],
    ),
    c.referral(["hero", "men", 1]),
    c.storeFinder("Right around the corner", "Try it on at lunch, wear it by three."),
  ],
  // The headline and countdown texts are HTML strings. The link inside the headline is a literal
  // path, so a change to list does not reach it, while the countdown's target does go through
  // list. The countdown repeats the Friday deal of home: the same 40%, the same sale list and the
  // same number, 3. Change them together, or the header and the page will announce different
  // things. The strip colours are the pair used in home, there passed as "#ffdf00" then "#0e3051"
  // to pair, but the other way round to monthlyColour.
  header: () => [
    c.headline(
      '<p>A free tie with every blazer this week. <a href="/c/men-suits-blazers">Shop blazers</a></p>',
      { stripColor: "#ffdf00", textColor: "#0e3051" },
    ),
    c.countdown("<p><b>Flat 40% off</b> formal wear</p>", list("sale"), "Ends in", 3),
  ],
};
