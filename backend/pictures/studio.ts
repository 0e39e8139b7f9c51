import { createHash } from "node:crypto";
import { availableParallelism } from "node:os";
import { parentPort, Worker, workerData } from "node:worker_threads";
import {
  type CloseUpOptions,
  drawCloseUp,
  drawGarment,
  type GarmentOptions,
} from "./garmentPicture";
import { drawScene, type SceneOptions } from "./scenes/scenePicture";
import { drawOnce } from "./store";
import { drawWorn, type WornOptions } from "./tryOn/clothes";

type Job =
  | { garment: GarmentOptions }
  | { closeUp: CloseUpOptions }
  | { scene: SceneOptions }
  | { worn: WornOptions };
type Result = { id: number; picture?: Uint8Array; error?: unknown };

const PAINTER = "painter";

function draw(job: Job) {
  if ("garment" in job) return drawGarment(job.garment);
  if ("worn" in job) return drawWorn(job.worn);
  return "closeUp" in job ? drawCloseUp(job.closeUp) : drawScene(job.scene);
}

// Drawing takes all of a core for a while, which would hold up every other answer of this server.
// So the same module also runs in a few threads that do nothing else.
if (workerData === PAINTER) {
  parentPort?.on("message", async ({ id, job }: { id: number; job: Job }) => {
    try {
      parentPort?.postMessage({ id, picture: await draw(job) });
    } catch (error) {
      parentPort?.postMessage({ id, error });
    }
  });
}

interface Painter {
  worker: Worker;
  waiting: Map<number, (result: Result) => void>;
}

const painters: Painter[] = [];
const MOST = Math.max(1, Math.min(4, availableParallelism() - 2));

function hire(): Painter {
  const modules = [require.resolve("tsx/cjs"), __filename].map((path) => JSON.stringify(path));
  const worker = new Worker(modules.map((path) => `require(${path});`).join(""), {
    eval: true,
    workerData: PAINTER,
  });
  const painter: Painter = { worker, waiting: new Map() };
  const finish = (result: Result) => {
    painter.waiting.get(result.id)?.(result);
    painter.waiting.delete(result.id);
    // An idle painter doesn't keep the process alive.
    if (!painter.waiting.size) worker.unref();
  };
  worker.on("message", finish);
  worker.on("error", (error) => {
    painters.splice(painters.indexOf(painter), 1);
    for (const id of [...painter.waiting.keys()]) finish({ id, error });
  });
  painters.push(painter);
  return painter;
}

let orders = 0;

function order(job: Job): Promise<Buffer> {
  const [idle] = [...painters].sort((a, b) => a.waiting.size - b.waiting.size);
  const painter = idle && (!idle.waiting.size || painters.length >= MOST) ? idle : hire();
  const id = ++orders;
  return new Promise((resolve, reject) => {
    painter.worker.ref();
    painter.waiting.set(id, ({ picture, error }) =>
      picture ? resolve(Buffer.from(picture)) : reject(error),
    );
    painter.worker.postMessage({ id, job });
  });
}

/** A short name for a file whose full description would be too long. */
export const digest = (value: unknown) =>
  createHash("sha1").update(JSON.stringify(value)).digest("hex").slice(0, 20);

export const wornPicture = (worn: WornOptions) =>
  drawOnce(`worn-${digest(worn)}.png`, () => order({ worn }));

export const closeUpPicture = (closeUp: CloseUpOptions) =>
  drawOnce(`close-${digest(closeUp)}.webp`, () => order({ closeUp }));

/** A product picture, two units wide and three high, as WebP. */
export function garmentPicture(garment: GarmentOptions): Promise<Buffer> {
  const { cut, cloth, colour, art, view, width } = garment;
  const name = `${cut}-${cloth}-${colour.slice(1)}-${view}-${width}${art ? `-${digest(art)}` : ""}.webp`;
  return drawOnce(name, () => order({ garment }));
}

/** A banner in the brand's colours, as WebP. */
export function scenePicture(scene: SceneOptions): Promise<Buffer> {
  const { brand, scene: set, subject = "men", ratio, seed = 0, width } = scene;
  const name = `${brand}-${set}-${subject}-${ratio.toFixed(3)}-${seed}-${width}.webp`;
  return drawOnce(name, () => order({ scene }));
}
