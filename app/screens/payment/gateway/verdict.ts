/** What the gateway says by the last piece of an address's path. Host and query say nothing. */
export function verdictIn(url: string) {
  const path = /^\w+:\/\/[^/?#]*([^?#]*)/.exec(url)?.[1] ?? "";
  const last = path.replace(/\/$/, "").split("/").at(-1);
  return (["pgSuccess", "pgFailure"] as const).find((word) => last?.includes(word));
}
