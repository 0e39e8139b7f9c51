/*
 * Supplies the home page and header of a brand whose lists are men's wear, in a quieter voice than
 * the other brands' modules. Each call runs the builders again and returns a new array, with the
 * copy held inline as literals. Prices, percentages and sale names are part of that text and are
 * not computed, so they have to be kept in step by hand with the sale they describe. The header
 * repeats the private sale of home but reads nothing from it.
 */
import { componentsOf, list } from "../components";

/**
 * Bound to the brand key at load time and then reused by home and header. Since the calls on it
 * sit inside those functions, importing this module builds no components, just this one object.
 */
const c = componentsOf("dv");

/**
 * Two separate functions, so that a caller can build the header without building the long home
 * list.
 */
export const dv = {
  // The third hero slide gives neither a shot nor a film, and slides here leave out the text, so
  // both are optional to the builder. The colour pair "#3a2a1c", "#ece3d2" is written out three
  // times, in monthlyColour and in both pair calls, in the same order; a change of palette has to
  // reach all three. The cloth string given to monthlyColour ends in hex digits without "#",
  // unlike that pair. The sisterBrands list names other brands by key and leaves out this one, so
  // a new brand has to be added by hand.
  home: () => [
    c.categories([
      ["Tuxedos", ["tile", "tuxedo", 0], list("men-suits-blazers")],
      ["Bandhgalas", ["tile", "bandhgala", 0], list("men-ethnic")],
      ["Dress shirts", ["tile", "formalShirt", 0], list("men-shirts")],
      ["Overcoats", ["tile", "overcoat", 0], list("men-jackets")],
      ["Shoes", ["tile", "loafer", 0], list("men-footwear")],
      ["Ties", ["tile", "tie", 0], list("men-accessories")],
    ]),
    c.hero([
      {
        shot: ["hero", "men", 3],
        title: "An evening at the opera",
        ctas: [["The black tie edit", list("men-suits-blazers")]],
      },
      {
        shot: ["hero", "men", 6],
        title: "The wedding season",
        ctas: [["Ceremony wear", "/shop/wedding-store"]],
      },
      { title: "Silk, by candlelight", ctas: [["The new collection", list("new-arrivals")]] },
    ]),
    c.discover(
      "The art of arriving",
      "Hand-finished lapels, horn buttons and a lining that only you will ever see.",
      ["hanger", "tuxedo", 0],
      ["Enter the atelier", list("men-suits-blazers")],
    ),
    c.newArrivals("New at the maison", [
      ["Tailoring", list("men-suits-blazers")],
      ["Ceremony", list("men-ethnic")],
    ]),
    c.story(
      "The groom's table",
      "Five fittings, one glass of something cold, and a suit that remembers the day as long as you do.",
      ["flatlay", "men", 3],
      ["Find a store", "/storelocator"],
    ),
    c.looks("Portraits"),
    c.styleUp("Your valet will see to it", ["plain", "men", 1]),
    c.recommended("Selected for you"),
    c.film("Nineteen metres of thread", "One buttonhole, one pair of hands, eleven minutes.", [
      "See the tailoring",
      list("men-suits-blazers"),
    ]),
    c.monthlyColour(["The colour", "Old Bordeaux"], ["#3a2a1c", "#ece3d2"], "blazer/satin/5c1a2b", [
      ["Tuxedos", list("men-suits-blazers")],
      ["Ties", list("men-accessories")],
      ["Shirts", list("men-shirts")],
      ["Shoes", list("men-footwear")],
    ]),
    c.subBanners("Discover", [
      [
        "The evening jacket",
        "Midnight blue, which is blacker than black by candlelight.",
        ["rail", "tuxedo", 0],
        list("men-suits-blazers"),
      ],
      [
        "The ceremony coat",
        "Nine buttons, each covered by hand.",
        ["rail", "bandhgala", 2],
        list("men-ethnic"),
      ],
    ]),
    c.flashDeal("The private sale", 4),
    c.choices(
      "The invitation says",
      "We know what it means.",
      ["hero", "men", 15],
      [
        ["Black tie", list("men-suits-blazers")],
        ["Festive", list("men-ethnic")],
        ["Cocktail", list("men-shirts")],
        ["Country", list("men-jackets")],
      ],
    ),
    c.deals("Private hours", 4, [
      ["Tailoring", "A third less", ["rail", "suit", 0], list("men-suits-blazers")],
      ["Dress shirts", "Three for two", ["rail", "formalShirt", 2], list("men-shirts")],
      ["Shoes", "From ₹6,999", ["shelf", "loafer", 0], list("men-footwear")],
    ]),
    c.pair(
      [
        ["Ceremony", "View", ["hanger", "bandhgala", 0], list("men-ethnic")],
        ["Celebration", "View", ["hanger", "tuxedo", 3], list("men-suits-blazers")],
      ],
      ["#3a2a1c", "#ece3d2"],
    ),
    c.overlay(
      "After eight",
      "Velvet, satin and very little else.",
      ["cloth", "men", 1],
      [["The evening edit", list("men-suits-blazers")]],
    ),
    c.occasions("The house", [
      ["The wedding book", ["rail", "bandhgala", 2], "/campaign/flex"],
      ["Black tie", ["rail", "tuxedo", 0], "/campaign/black-tie"],
      ["The festive sale", ["rail", "men", 7], "/sale/festive"],
      ["Quorrel, our game", ["hanger", "tuxedo", 3], "/sale/quorrel"],
    ]),
    c.offer(
      "An invitation to the archive",
      "Past collections at up to half their price",
      6,
      list("sale"),
      ["rail", "men", 1],
    ),
    c.about(
      "Four generations at one table",
      "The shears have been sharpened so often that they are an inch shorter. Nothing else has changed.",
      ["Read our story", "/b/dravemont"],
      ["store", "men", 0],
    ),
    c.promises(
      ["Delivered in a garment bag", "Alterations for a year", "Gift wrapped by hand"],
      ["cloth", "men", 0],
    ),
    c.blogs("Notes from the atelier"),
    c.pair(
      [
        ["Cut for one", "Customise", ["hanger", "formalShirt", 2], "/customization"],
        ["Initials", "Monogram", ["hanger", "formalShirt", 0], "/monogram"],
      ],
      ["#3a2a1c", "#ece3d2"],
    ),
    c.button("View the full collection", "/c/allproducts"),
    c.lookFeed("As worn by our guests", "#Dravemont", 7),
    c.signUp(
      "By introduction",
      "The salon list",
      "Private previews, a tailor on call and your measurements kept for life.",
      "Request an invitation",
      ["rail", "men", 4],
    ),
    c.sisterBrands("Also of the house", ["gr", "tlm", "bn", "nq"]),
    c.referral(["hero", "men", 18]),
    c.storeFinder("Visit a salon", "A chair by the window is waiting."),
  ],
  // The countdown belongs to the private sale, which home announces with flashDeal. Both pass 4,
  // as does the deals block, whereas the archive offer passes 6 and is a separate promotion. When
  // the private sale changes, change those three numbers together and leave the offer alone. The
  // headline passes no options here, so any strip and text colours are left to the builder.
  header: () => [
    c.headline("<p>Complimentary alterations on all tailoring, for a year</p>"),
    c.countdown("<p>The private sale</p>", list("sale"), "Until the doors close", 4),
  ],
};
