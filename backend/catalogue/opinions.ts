/*
 * Holds ready-made review texts for each group of departments, and a list of names to sign them
 * with. An opinion carries its stars, fit, title and words together, so that they agree: a tight
 * fit goes with a text about tightness. `OPINIONS` is the way in, keyed by group, with the shoe
 * and accessory lists defined ahead of it. The module only supplies data; choosing and pairing are
 * left to its callers. Both imports are types and vanish at run time, so loading it doesn't load
 * the assortment.
 */
import type { howItFitArr } from "../../app/config/selectionLists";
import type { DEPARTMENTS } from "./assortment";

/**
 * Taken from the departments themselves. As long as their groups are literal types, `OPINIONS`
 * doesn't compile until a new group has a list of its own.
 */
type Group = (typeof DEPARTMENTS)[keyof typeof DEPARTMENTS]["group"];
/**
 * The ids that the app offers for how something fitted. Reworded there, they have to be reworded
 * in the lists below as well, because an opinion stores the id itself and not a position.
 */
type Fit = (typeof howItFitArr)[number]["id"];

/** What somebody says of a product: stars, how it fitted, a title and the words. */
type Opinion = readonly [stars: number, fit: Fit, title: string, comment: string];

/**
 * Speaks of feet, soles and laces, so it suits the footwear group alone. The order counts: the
 * first two give 5 stars each, while the whole list averages 4, so a product that shows only a few
 * reviews looks better than one that shows all eight. A new text in front changes what such
 * products show.
 */
const SHOES: readonly Opinion[] = [
  [
    5,
    "true to size",
    "No breaking in",
    "Walked 12,000 steps on the first day and not one blister.",
  ],
  [
    5,
    "true to size",
    "Smart and light",
    "Everyone at work asked where I got these. Very light on the foot.",
  ],
  [
    4,
    "tight",
    "Go up half a size",
    "A little narrow across the toes at first. They gave way after a week.",
  ],
  [4, "true to size", "Good grip", "Held up well in the rain. The laces could be longer."],
  [
    5,
    "true to size",
    "Second pair",
    "My last pair lasted three years, so I bought the same again.",
  ],
  [
    3,
    "loose",
    "Heel slips a bit",
    "Looks exactly like the picture, but my heel lifts when I walk fast. Needs an insole.",
  ],
  [
    4,
    "true to size",
    "Worth it in the sale",
    "Solid stitching and a sole that doesn't feel like plastic.",
  ],
  [
    2,
    "very tight",
    "Too narrow for me",
    "Lovely to look at, but I could not get my foot in. The exchange was quick.",
  ],
];

/**
 * Worded without naming a kind of product, because one list serves the whole accessories group; a
 * text about a strap or a buckle would be wrong for some of them. The fit can't be left out of an
 * opinion, so "true to size" stands even where size hardly matters. These seven also average 4
 * stars, with the least happy one last.
 */
const THINGS: readonly Opinion[] = [
  [
    5,
    "true to size",
    "Looks twice the price",
    "The finish is neat down to the edges. It came well packed, too.",
  ],
  [5, "true to size", "Gift for my brother", "He has used it every day since his birthday."],
  [
    4,
    "true to size",
    "Handsome and simple",
    "The colour is a shade darker than on my screen, which I like better.",
  ],
  [
    4,
    "true to size",
    "Does its job",
    "Six months in and it still looks new. Wish it came in more colours.",
  ],
  [3, "loose", "Good, not great", "Nice material, but one thread was loose when it arrived."],
  [5, "true to size", "Everyday favourite", "Goes with everything I own."],
  [
    2,
    "true to size",
    "Smaller than I thought",
    "Check the measurements before you order. Quality is fine.",
  ],
];

/** The most telling ones first: a product with few reviews shows these. */
export const OPINIONS: Record<Group, readonly Opinion[]> = {
  Clothing: [
    [
      5,
      "true to size",
      "My new favourite",
      "Sits well on the shoulders and hasn't lost its shape after five washes. I've ordered it in a second colour.",
    ],
    [
      4,
      "true to size",
      "Lovely cloth",
      "Soft from the first wear and easy to iron. The colour is a touch deeper than in the pictures.",
    ],
    [
      5,
      "true to size",
      "Compliments all day",
      "Wore it to a family lunch and three people asked for the link.",
    ],
    [
      4,
      "loose",
      "Roomy, in a good way",
      "I'm between two sizes and took the smaller one. Right choice, there's still room to move.",
    ],
    [
      3,
      "tight",
      "Size up if you like it easy",
      "Beautifully made, but snug around the chest. The exchange took four days.",
    ],
    [
      5,
      "true to size",
      "Worth every rupee",
      "The stitching is clean inside as well. You don't see that often at this price.",
    ],
    [
      4,
      "true to size",
      "Works for office and evenings",
      "Wrinkles a little on long drives, otherwise no complaints.",
    ],
    [
      2,
      "very loose",
      "Not for slim people",
      "I ordered my usual size and could have fitted in twice. Nice fabric, though.",
    ],
    [
      5,
      "true to size",
      "Bought it for the holidays",
      "Light enough for Goa in May, and it dries overnight.",
    ],
    [
      4,
      "tight",
      "Good after the first wash",
      "Felt stiff out of the box. One wash and it softened up nicely.",
    ],
    [
      5,
      "true to size",
      "Finally the right length",
      "I'm 6'1\" and most brands end too soon on me. This one doesn't.",
    ],
    [
      3,
      "true to size",
      "Nice, with one wish",
      "Looks just like the photos. I'd have liked a spare button with it.",
    ],
    [5, "loose", "So comfortable", "I live in this at the weekend."],
    [
      1,
      "true to size",
      "Arrived with a mark",
      "There was a stain near the hem. They replaced it without any fuss, hence not zero stars.",
    ],
  ],
  Footwear: SHOES,
  Accessories: THINGS,
  Innerwear: [
    [
      5,
      "true to size",
      "Forgot I was wearing it",
      "No seams to feel, no riding up. Threw out my old ones.",
    ],
    [4, "true to size", "Soft and breathable", "Kept its stretch after a month of machine washes."],
    [5, "true to size", "Reordered at once", "Best cotton I've had against the skin in years."],
    [
      3,
      "tight",
      "Waistband is firm",
      "Good quality, but take one size larger if you are in between.",
    ],
    [4, "true to size", "Good for summer", "Dries fast and doesn't show under white."],
    [2, "loose", "Lost some shape", "Comfortable, but a little slack at the end of the day."],
  ],
};

/**
 * Twenty names against at most 14 opinions in a group, so a caller that steps through both lists
 * together repeats a text before it repeats a name. `as const` makes the list read-only and keeps
 * each name as a literal type.
 */
export const REVIEWERS = [
  "Ananya Iyer",
  "Rohan Mehra",
  "Priya Nair",
  "Arjun Khanna",
  "Sneha Kulkarni",
  "Vikram Reddy",
  "Fatima Sheikh",
  "Karan Malhotra",
  "Divya Pillai",
  "Siddharth Joshi",
  "Meera Banerjee",
  "Aditya Rao",
  "Tara D'Souza",
  "Imran Qureshi",
  "Nisha Agarwal",
  "Joseph Mathew",
  "Ritika Sen",
  "Harsh Vora",
  "Lakshmi Menon",
  "Gurpreet Singh",
] as const;
