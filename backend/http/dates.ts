/** "2026-12-05 09:30:00", as the services write a time. */
export const stamp = (time: number | string) =>
  new Date(time).toISOString().slice(0, 19).replace("T", " ");
