// `npm run bench` builds the app and a blank page with the same libraries, and measures both side by side.
// `npm run bench -- --built` takes the last builds. The machine should have nothing else to do.
import { spawn, spawnSync } from "node:child_process";
import { readdirSync, statSync } from "node:fs";
import { chromium } from "@playwright/test";
import { warmUp } from "../../backend/pictures/warmUp.ts";
import { browserOptions } from "../../e2e/chromium.ts";
import { cmsPages } from "./cmsPages.mjs";
import { home } from "./home.mjs";
import { lists } from "./lists.mjs";
import { product } from "./product.mjs";

const root = process.env.BENCH_OUT ?? `${process.cwd()}/dist/bench`;
const projects = { app: ".", blank: "scripts/bench/blank" };
const port = Number(process.env.PORT ?? 4174);

if (!process.argv.includes("--built")) {
  const env = {
    ...process.env,
    EXPO_PUBLIC_BUILD_BRAND: "bn", // the app with all brands would begin with the choice of one
    EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: "1", // as in `npm run export:web`
    EXPO_UNSTABLE_TREE_SHAKING: "1",
  };
  for (const [name, cwd] of Object.entries(projects)) {
    for (const platform of ["web", "android"]) {
      const args = ["export", "-p", platform, "--output-dir", `${root}/${name}/${platform}`];
      const { status } = spawnSync("expo", args, { cwd, env, stdio: "inherit" });
      if (status !== 0) process.exit(1);
    }
  }
}

console.log("Drawing the pictures...");
await warmUp();

const servers = [];
/** The local back end with a web export on it. */
async function serve(name, port) {
  const env = { ...process.env, CI: "1", PORT: port, WEB_ROOT: `${root}/${name}/web` };
  const args = ["--env-file=.env", "--import", "tsx", "backend/main.ts"];
  const server = spawn(process.execPath, args, { env, stdio: ["ignore", "pipe", "inherit"] });
  servers.push(server);
  await new Promise((resolve, reject) => {
    server.stdout.once("data", resolve); // it says where it listens
    server.once("exit", () => reject(new Error(`No server on port ${port}`)));
  });
  return `http://localhost:${port}`;
}

function bytecodeOf(name) {
  const folder = `${root}/${name}/android/_expo/static/js/android`;
  const [file] = readdirSync(folder).filter((it) => it.endsWith(".hbc"));
  return statSync(`${folder}/${file}`).size / 2 ** 20;
}

const column = (value = "", unit = "") =>
  (typeof value === "number" ? `${value.toFixed(unit ? 1 : 0)} ${unit}` : value).padStart(12);
let isGood = true;
function print(title, rows) {
  console.log(`\n${title}`);
  for (const { what, unit, app, limit, blank } of rows) {
    const isMissed = app > limit;
    isGood &&= !isMissed;
    const cells = [app, limit, blank].map((value) => column(value, unit)).join("");
    console.log(`${isMissed ? "MISS" : "    "} ${what.padEnd(40)}${cells}`);
  }
}

const browser = await chromium.launch(browserOptions());
try {
  const bench = {
    browser,
    app: await serve("app", port),
    blank: await serve("blank", port + 1),
    rootOf: (name) => `${root}/${name}/web`,
  };
  // The splash screen would stand before the home page for some seconds.
  await fetch(`${bench.app}/dev/faults?path=/cms/bn/splash-screen.model.json&status=500`);
  console.log(
    `\n${" ".repeat(45)}${["app", "limit", "blank page"].map((it) => column(it)).join("")}`,
  );
  const phones = { app: bytecodeOf("app"), blank: bytecodeOf("blank") };
  print("On phones", [{ what: "Android bytecode", unit: "MB", ...phones }]);
  print("Home page", await home(bench));
  print("Category pages", await cmsPages(bench));
  print("Product list", await lists(bench));
  print("Product page", await product(bench));
} finally {
  await browser.close();
  for (const server of servers) server.kill();
}
process.exitCode = isGood ? 0 : 1;
