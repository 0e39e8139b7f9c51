import { test as base, expect } from "@playwright/test";

export { expect, type Page } from "@playwright/test";

/** A journey also fails when the app asks for something that the back end has no route for. */
export const test = base.extend({
  context: async ({ context }, use) => {
    const unknown: string[] = [];
    context.on("response", (response) => {
      if (response.headers()["x-unknown-route"]) unknown.push(response.url());
    });
    await use(context);
    expect(unknown, "requests that the back end has no route for").toEqual([]);
  },
});
