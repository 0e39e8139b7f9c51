import { BRANDS, type BrandKey } from "../../app/config/brandKeys";
import { homeComponents } from "../cms/cms";
import { railsOfPage } from "../engine/rails";
import { pictures } from "./pictures";

/** The addresses of a home page's banners and of the first products in its rails. */
function picturesOf(brand: BrandKey): string[] {
  const components = homeComponents(brand);
  const banners = JSON.stringify(components).match(/(?<="\/images)\/scene\/[^"]+/g) ?? [];
  const products = railsOfPage(brand, components)
    .flatMap(({ hits }) => hits.slice(0, 6))
    .map(({ _id }) => `/img/app/product/${_id[0]}/${_id}-1.jpg?auto=format&w=390`);
  return [...banners, ...products];
}

/** Draws what the home pages show before anybody opens them; drawn pictures are only looked up. */
export async function warmUp(brands: readonly BrandKey[] = BRANDS) {
  const waiting = [...new Set(brands.flatMap(picturesOf))].reverse();
  const draw = async () => {
    for (let path = waiting.pop(); path; path = waiting.pop()) await pictures.request(path);
  };
  await Promise.all([draw(), draw(), draw(), draw()]);
}
