/*
 * Serves each brand's menu and the small garment pictures in it. `menuOf` starts from the
 * departments that the brand stocks, turns their looks into items that link to a search, and then
 * adds entries for features that the brand has, asking the feature modules themselves. The picture
 * links that `item` writes carry cut, cloth and colour in the path, and the second route reads
 * them back to draw the garment, so the two must agree on that form.
 */
import { Hono } from "hono";
import sharp from "sharp";
import { type BrandKey, isBrandKey } from "../../app/config/brandKeys";
import type { MenuGroup, MenuItem, MenuSubGroup } from "../../app/navigation/menu";
import { DEPARTMENTS, type DepartmentKey, type Look, RANGES } from "../catalogue/assortment";
import { catalogue } from "../catalogue/catalogue";
import { COLOURS, type ColourName } from "../catalogue/colours";
import { CLOTH_FACTS, CUT_FACTS } from "../catalogue/wear";
import { findWords } from "../engine/search";
import { ok, refuse } from "../http/envelope";
import { mediaOrigin } from "../http/origin";
import type { ClothName } from "../pictures/cloths";
import type { WearName } from "../pictures/cuts/table";
import { garmentPicture } from "../pictures/studio";
import { storyLink } from "./features/brandStories";
import { makesToOrder } from "./features/customisation";
import { NAMED_BOOKS } from "./features/lookbook";
import { stitchesMonograms } from "./features/monogram";
import { hasCollections, hasSalePage } from "./features/salePages";
import { hasWeddingStore } from "./features/wedding";
import { LOOK_BRANDS } from "./looks";

/** The departments of each group, in the order of the menu. Groups that a brand doesn't stock are left out. */
const GROUPS: [name: string, link: string, departments: DepartmentKey[]][] = [
  [
    "Men",
    "/shop/men",
    [
      "men-shirts",
      "men-tshirts",
      "men-polos",
      "men-trousers",
      "men-jeans",
      "men-suits-blazers",
      "men-jackets",
      "men-knitwear",
      "men-shorts-joggers",
      "men-ethnic",
      "men-footwear",
      "men-accessories",
    ],
  ],
  [
    "Women",
    "/shop/women",
    [
      "women-dresses",
      "women-tops",
      "women-kurtas",
      "women-bottoms",
      "women-layers",
      "women-footwear",
      "women-accessories",
    ],
  ],
  ["Kids", "/shop/kids", ["boys-clothing", "girls-clothing"]],
  ["Innerwear", "/shop/innerwear", ["men-innerwear", "women-innerwear"]],
];

/** Where the department's own name would say too little, or the app gives it a place of its own. */
const TITLES: Partial<Record<DepartmentKey, string>> = {
  "men-shirts": "Casual & Formal Shirts",
  "men-footwear": "Shoes",
  "women-footwear": "Shoes",
  "men-innerwear": "Men",
  "women-innerwear": "Women",
};

/** What the picture of a group shows. */
const SUBJECTS: Record<string, string> = { Women: "women", Kids: "kids", Innerwear: "trunk" };

/**
 * The first link of each collection also serves as the link of its heading, so the order matters:
 * "Black Tie" opens the search for tuxedos.
 */
const COLLECTIONS: [name: string, looks: [name: string, link: string][]][] = [
  [
    "Black Tie",
    [
      ["Tuxedos", "/c/search?search_query=tuxedo"],
      ["Dress Shirts", "/c/search?search_query=formal%20shirt"],
      ["Derby Shoes", "/c/search?search_query=derby"],
    ],
  ],
  [
    "Linen Club",
    [
      ["Linen Shirts", "/c/search?search_query=linen%20shirt"],
      ["Linen Trousers", "/c/search?search_query=linen%20chinos"],
    ],
  ],
  [
    "Weekend Edit",
    [
      ["Polos", "/c/men-polos"],
      ["Jackets", "/c/men-jackets"],
    ],
  ],
];

/**
 * The second value ends the link, as in "/campaign/monsoon"; the same key may serve two brands, as
 * "flex" does.
 */
const CAMPAIGNS: { [Brand in BrandKey]?: [name: string, key: string][] } = {
  bn: [
    ["Little Colleagues", "kids"],
    ["The Tribe", "tribe"],
    ["Monsoon Edit", "monsoon"],
  ],
  dv: [
    ["The Wedding Book", "flex"],
    ["Black Tie", "black-tie"],
  ],
  gr: [["Gravell Flex", "flex"]],
  nq: [["Regatta Week", "regatta"]],
};

/** The menu of a brand, made of what its shop sells. Pictures show the brand's favourite colours. */
function menuOf(brand: BrandKey, server: string): MenuGroup[] {
  const { stock, colours } = RANGES[brand];
  const media = (path: string) => ({ menu: [{ path: `${server}/images${path}` }] });
  const scene = (subject: string, seed: number) =>
    media(`/scene/${brand}/rail/${subject}/2x1/${seed}.webp?w=430`);

  // The name is both the label and the search query, so its words must be ones that the search
  // finds. A cloth without a word of its own leaves just the noun.
  const item = ([cut, cloth, ...made]: Look): MenuItem => {
    const name = [CLOTH_FACTS[cloth].word, CUT_FACTS[cut].noun].filter(Boolean).join(" ");
    // Takes the first colour in the look's own order that the brand favours, and otherwise the
    // look's first colour.
    const colour = made.find((shade) => colours.includes(shade)) ?? (made[0] as ColourName);
    // Drops the "#", which would begin a fragment in a link and never reach the server. The
    // picture route puts it back.
    const hex = COLOURS[colour].hex.slice(1);
    return {
      name,
      link: `/c/search?search_query=${encodeURIComponent(name.toLowerCase())}`,
      media: media(`/menu/${cut}/${cloth}/${hex}.webp`),
    };
  };
  // Runs the words of the label over the brand's products, so an item whose search would come up
  // empty is left out.
  const isSold = ({ name = "" }: MenuItem) => findWords(catalogue.byBrand(brand), name).length > 0;
  // Unsold items go before the cut to ten, so they don't take places from those that are sold.
  const subGroup = (key: DepartmentKey): MenuSubGroup => {
    const { name, looks } = DEPARTMENTS[key];
    return {
      groupName: TITLES[key] ?? name,
      // Shirts have a page that shows their kinds above them.
      link: key === "men-shirts" ? `/shop/${key}` : `/c/${key}`,
      itemsData: looks.map(item).filter(isSold).slice(0, 10),
    };
  };
  const air: MenuSubGroup = {
    groupName: "Air",
    link: "/intimates/air",
    itemsData: [
      {
        name: "The Air range",
        link: "/intimates/air",
        media: media("/menu/camisole/plain/e8b4bc.webp"),
      },
    ],
  };
  // An entry without groups below it. The seed only varies the picture, which shows women where
  // the brand stocks women's tops and men elsewhere.
  const plain = (name: string, link: string, seed: number): MenuGroup => ({
    name,
    link,
    media: scene(stock["women-tops"] ? "women" : "men", seed),
    groupData: [],
  });

  // The seed is the group's place in the full table, so a group keeps its picture when a brand
  // lacks the ones before it.
  const groups = GROUPS.flatMap(([name, link, departments], seed): MenuGroup[] => {
    const own = departments.filter((key) => stock[key]);
    const groupData = [
      ...own.map(subGroup),
      ...(name === "Innerwear" && brand === "gr" ? [air] : []),
    ];
    // Tests the stocked departments and not `groupData`, so the extra Air group can't keep
    // Innerwear in the menu by itself.
    return own.length > 0
      ? [{ name, link, media: scene(SUBJECTS[name] ?? "men", seed), groupData }]
      : [];
  });
  // Borrows the picture of the department's first look. Both footwear departments are reported
  // under the name of their group, while the label keeps the department's own name.
  const department = (key: DepartmentKey): MenuItem => {
    const { name, group, looks } = DEPARTMENTS[key];
    return {
      name,
      link: `/c/${key}`,
      media: looks[0] && item(looks[0]).media,
      categoryid: catalogue.category({ brand, linkRewrite: key })?.id,
      categoryname: group === "Footwear" ? group : name,
    };
  };
  // "Shop by size" offers its items, and finds it by this very name.
  const products: MenuGroup = {
    ...plain("PRODUCTS", "/shop/products", 8),
    groupData: [
      {
        groupName: "Departments",
        link: "/c/allproducts",
        itemsData: (Object.keys(stock) as DepartmentKey[]).map(department),
      },
    ],
  };
  const collections: MenuGroup = {
    name: "Collections",
    link: "/shop/collections",
    groupData: COLLECTIONS.map(([groupName, looks]) => ({
      groupName,
      link: looks[0]?.[1],
      itemsData: looks.map(([name, link]) => ({ name, link })),
    })),
  };
  const story = storyLink(brand);
  const book = NAMED_BOOKS[brand];
  // The order here is the order of the menu. Each condition spreads either its entry or an empty
  // array, so a missing feature leaves no gap. For `gr`, Collections opens into groups; other
  // brands that have it get a plain link.
  return [
    ...groups,
    plain("New Arrivals", "/c/new-arrivals", 11),
    ...(brand === "dv" ? [products] : []),
    ...(hasCollections(brand)
      ? [brand === "gr" ? collections : plain("Collections", "/shop/collections", 9)]
      : []),
    ...(hasWeddingStore(brand) ? [plain("Wedding", "/shop/wedding-store", 10)] : []),
    ...(stitchesMonograms(brand) ? [plain("Monogram", "/monogram", 14)] : []),
    ...(makesToOrder(brand) ? [plain("Customise", "/customization", 13)] : []),
    ...(CAMPAIGNS[brand] ?? []).map(([name, key], i) => plain(name, `/campaign/${key}`, 15 + i)),
    ...(LOOK_BRANDS.includes(brand) ? [plain("Lookbook", "/lookbook", 14)] : []),
    ...(book ? [plain(book.title, `/lookbook/${book.name}`, 15)] : []),
    plain("Sale", hasSalePage(brand) ? "/m/sale" : "/c/sale", 12),
    ...(story ? [plain("Our story", story, 14)] : []),
    { name: "Blog", link: "/blog", groupData: [] },
  ];
}

export const menus = new Hono().on(["GET", "POST"], "/menu/:key", (c) => {
  const { key } = c.req.param();
  // The refusal goes out in the JSON envelope without a status of its own, so the HTTP status
  // stays 200.
  if (!isBrandKey(key)) return c.json(refuse("NOT_FOUND"));
  const menu = menuOf(key, mediaOrigin(c));
  // In store mode the app posts the id of the store, which sells clothes only and has no sale.
  const isOfStore = ({ name }: MenuGroup) => ["New Arrivals", "Men", "Women"].includes(name ?? "");
  // The method alone decides: a POST gets the shorter menu, and its body isn't read here. The
  // filter looks at top entries only, so what is below Men and Women stays whole.
  return c.json(ok(c.req.method === "POST" ? menu.filter(isOfStore) : menu));
});

const WIDTH = 240;

/** The garments of the menu: the shop's pictures, made as wide as they are high. */
export const menuPictures = new Hono().get("/menu/:cut/:cloth/:colour", async (c) => {
  const { cut, cloth, colour } = c.req.param();
  // The colour must be six lower-case hex digits followed by ".webp", the form that the menu's
  // links have. Checking first means that a path of another form ends as a 404 before a picture is
  // drawn.
  if (!(cut in CUT_FACTS && cloth in CLOTH_FACTS && /^[0-9a-f]{6}\.webp$/.test(colour))) {
    return c.notFound();
  }
  const picture = await garmentPicture({
    cut: cut as WearName,
    cloth: cloth as ClothName,
    colour: `#${colour.slice(0, 6)}`,
    view: "front",
    width: WIDTH,
  });
  // The ground above and below is more than a small picture needs.
  const { height = WIDTH } = await sharp(picture).metadata();
  // Half of what the trimmed height has over the width, to be added on both sides. For a height of
  // 320: 320 * 0.94 is 300.8, less 240 is 60.8, and half of it rounded down is 30. The picture
  // must be at least 256 high, or this falls below zero.
  const side = Math.floor((height * 0.94 - WIDTH) / 2);
  // At a height of 320 this cuts out 240 by 300 from row 9 down, then widens it by 30 on each side
  // to 300 by 300. Using twice the rounded side for the height, and not the height itself, is what
  // makes it exactly square. "copy" repeats the edge pixels, so the ground runs on without a
  // border.
  const square = await sharp(picture)
    .extract({ left: 0, top: Math.floor(height * 0.03), width: WIDTH, height: WIDTH + 2 * side })
    .extend({ left: side, right: side, extendWith: "copy" })
    .webp()
    .toBuffer();
  // Clients and shared caches may keep it for 604800 seconds, a week, so a change in the drawing
  // can take that long to show under the same link.
  return c.body(new Uint8Array(square), 200, {
    "Content-Type": "image/webp",
    "Cache-Control": "public, max-age=604800",
  });
});
