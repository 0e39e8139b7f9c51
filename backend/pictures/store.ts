import { createHash } from "node:crypto";
import { mkdir, readdir, readFile, rename, writeFile } from "node:fs/promises";
import { join } from "node:path";

const ROOT = join(__dirname, "../../node_modules/.cache/pictures");
const KEPT = 400;

const kept = new Map<string, Promise<Buffer>>();
let folder: Promise<string> | undefined;

/** Named by the code that draws, so that pictures of an older way of drawing are not found again. */
async function openFolder(): Promise<string> {
  const hash = createHash("sha1");
  for (const folder of [__dirname, join(__dirname, "../catalogue")]) {
    const files = (await readdir(folder, { recursive: true })).filter((f) => f.endsWith(".ts"));
    for (const file of files.sort()) hash.update(await readFile(join(folder, file)));
  }
  const path = join(ROOT, hash.digest("hex").slice(0, 12));
  await mkdir(path, { recursive: true });
  return path;
}

async function readOrDraw(name: string, draw: () => Promise<Buffer>): Promise<Buffer> {
  folder ??= openFolder();
  const path = join(await folder, name);
  try {
    return await readFile(path);
  } catch {
    const picture = await draw();
    // Another process may read at the same time: it finds a whole file or none.
    const draft = `${path}.${process.pid}`;
    await writeFile(draft, picture);
    await rename(draft, path);
    return picture;
  }
}

/** Draws each picture once and keeps it, the latest in memory, all of them on disk. */
export function drawOnce(name: string, draw: () => Promise<Buffer>): Promise<Buffer> {
  const picture = kept.get(name) ?? readOrDraw(name, draw);
  kept.delete(name);
  kept.set(name, picture);
  picture.catch(() => kept.delete(name));
  const oldest = kept.keys().next().value;
  if (kept.size > KEPT && oldest) kept.delete(oldest);
  return picture;
}
