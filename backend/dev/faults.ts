/*
 * Makes chosen requests slow or broken. `faultSwitch` adds to a list in memory, and `withFaults`
 * looks there for a fault whose `path` is part of the request's path; faults stay listed until
 * `/clear`, even when used up.
 */
import { Hono, type MiddlewareHandler } from "hono";
import { ok } from "../http/envelope";

type Fault = {
  path: string;
  delay: number;
  status: number;
  garbled: boolean;
  empty: boolean;
  times: number;
};

let faults: Fault[] = [];
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Lets people and tests see what the app does when an answer is slow, fails, is empty or can't be read. */
export const faultSwitch = new Hono()
  .get("/clear", (c) => {
    faults = [];
    return c.json(faults);
  })
  .get("/", (c) => {
    const { path, delay, status, garbled, empty, times } = c.req.query();
    if (path) {
      faults.push({
        path,
        delay: Number(delay ?? 0),
        status: Number(status ?? 0),
        garbled: garbled === "1",
        empty: empty === "1",
        times: Number(times ?? Number.POSITIVE_INFINITY),
      });
    }
    return c.json(faults);
  });

export const withFaults: MiddlewareHandler = async (c, next) => {
  // The first fault with turns left wins, so a second one for the same path starts when the first
  // is used up.
  const fault = faults.find(({ path, times }) => times > 0 && c.req.path.includes(path));
  if (!fault || c.req.method === "OPTIONS" || c.req.path.startsWith("/dev/")) return next();
  // Counted before the wait, so that requests arriving meanwhile don't take the same turn.
  fault.times--;
  await wait(fault.delay);
  // Garbled goes before empty, and empty before a status. A fault with a delay alone ends in the
  // real answer.
  if (fault.garbled) return c.body("}{ not what was asked", 200);
  if (fault.empty) return c.json(ok({}));
  if (fault.status) return c.json({ success: false, msg: ["TRY_AGAIN"] }, fault.status as 500);
  return next();
};
