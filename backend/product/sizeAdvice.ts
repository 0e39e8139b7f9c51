import { Hono } from "hono";
import { DEPARTMENTS, SIZES } from "../catalogue/assortment";
import { catalogue, type Product } from "../catalogue/catalogue";
import { sizeAdvicePage } from "./sizeAdvicePage";

/** What a shopper told of themselves: centimetres, kilograms, and -1 to 1 from tight to loose. */
type Body = { height: number; weight: number; fit: number };

const bodies = new Map<string, Body>();

/** What the service takes for a product when it is asked for a whole product line. */
const LINES: Record<string, Product["department"]> = {
  "virtual-help-1": "men-tshirts",
  "virtual-help-2": "women-tops",
  "virtual-help-3": "boys-clothing",
};

const productOf = (id: string) =>
  catalogue.byId(id) ??
  catalogue.all.find(({ department, stock }) => department === LINES[id] && stock.every(Boolean));

const within = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high);

/** How far up the range of sizes somebody is, from 0 to 1. */
function build({ height, weight }: Body, { department }: Product) {
  const { group, gender } = DEPARTMENTS[department];
  if (gender === "Boys" || gender === "Girls") return (height - 90) / 55;
  if (group === "Footwear") return (height - 150) / 45;
  return (weight / (height / 100) ** 2 - 17) / 16;
}

function advise(body: Body, product: Product) {
  const sizes = SIZES[DEPARTMENTS[product.department].sizes];
  const last = sizes.length - 1;
  const at = Math.round(within(build(body, product), 0, 1) * last + body.fit * 0.6);
  const place = within(at, 0, last);
  return { size: sizes[place] ?? "NONE", inStock: (product.stock[place] ?? 0) > 0, place };
}

/** Another product of the kind that is there in the size. */
const alternative = ({ id, brand, department, cut }: Product, place: number) =>
  catalogue
    .byBrand(brand)
    .find(
      (other) =>
        other.id !== id &&
        other.department === department &&
        other.cut === cut &&
        (other.stock[place] ?? 0) > 0,
    )?.id;

/** The outside service that knows which size fits whom. Its answers are bare words. */
export const sizeAdvice = new Hono()
  .get("/size/getsizerecommendation.php", (c) => {
    const body = bodies.get(c.req.query("customerid") ?? "");
    const product = productOf(c.req.query("productid") ?? "");
    return c.text(body && product ? advise(body, product).size : "-1");
  })
  .get("/size/salesconfirmation.php", (c) => c.text("OK"))
  .get("/size/measure", (c) => {
    const { customerid = "", productid = "", ...answers } = c.req.query();
    const body = {
      height: within(Number(answers.height) || 170, 60, 220),
      weight: within(Number(answers.weight) || 68, 8, 200),
      fit: within(Number(answers.fit) || 0, -1, 1),
    };
    bodies.set(customerid, body);
    const product = productOf(productid);
    if (!product) return c.json({ size: "NONE" });
    const { place, ...advice } = advise(body, product);
    return c.json({ ...advice, other: advice.inStock ? undefined : alternative(product, place) });
  })
  .get("/CUSTOMERS/:maker{[Dd]orvane_mallora}/mobilewidget/size_recommendation_native.php", (c) =>
    c.html(sizeAdvicePage),
  );
