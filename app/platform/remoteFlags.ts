import { SERVER } from "../config/hosts";

/** A switch that is set without a new version of the app. */
export type Flag = { value: string; source: "remote" | "default" };
export type Flags = Partial<Record<string, Flag>>;

/** The flags as they are now; nothing is taken from a cache. */
export async function fetchFlags(): Promise<Flags> {
  const reply = await fetch(`${SERVER}/user/remoteFlags`, { cache: "no-store" });
  if (!reply.ok) throw new Error(`The flag service answered ${reply.status}`);
  const values: Record<string, unknown> = await reply.json();
  return Object.fromEntries(
    Object.entries(values).map(([name, value]) => [
      name,
      { value: String(value), source: "remote" },
    ]),
  );
}
