/*
 * Checks which pages may read the reported events: those on localhost or the server's own host,
 * even under another port.
 */
import { createApp } from "../app";

test.each([
  ["http://bn.localhost:8081", 200],
  ["http://192.168.1.5:8081", 200],
  ["https://localhost.evil.example", 403],
  ["null", 403],
])("a page of %s that asks for the reported events gets %i", async (origin, status) => {
  const answer = await createApp().request("http://192.168.1.5:3000/dev/events", {
    headers: { origin },
  });
  expect(answer.status).toBe(status);
});
