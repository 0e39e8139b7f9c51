/*
 * Posts forms to the contact routes from a freshly registered phone on which nobody has signed in.
 */
import { addDevice, resetState } from "../state";
import { contact } from "./contact";

beforeEach(resetState);

async function post(path: string, fields: Record<string, string | Blob>) {
  const body = new FormData();
  body.append("deviceToken", addDevice("phone").token);
  for (const [name, value] of Object.entries(fields)) body.append(name, value);
  return (await contact.request(path, { method: "POST", body })).json();
}

test("a guest learns nothing of where an order goes", async () => {
  const { results } = await post("/contact/guestOrderDetails", {
    orderId: "1070012",
    mobile: "9876543210",
  });
  // Comes first because an empty list would also pass the check below.
  expect(results).toHaveLength(3);
  // The whole answer as text, so that names of fields are searched as well as values.
  expect(JSON.stringify(results)).not.toMatch(/address|Indiranagar|Asha|tracking|cp_key/i);
});

// The size limit itself is already too much: one byte less passes.
test.each([
  ["image/png", 1_999_999, "QUERY_POSTED_SUCCESSFULLY"],
  ["image/png", 2_000_000, "PICTURE_REFUSED"],
  ["image/svg+xml", 100, "PICTURE_REFUSED"],
])("a case with %s of %i bytes", async (type, size, code) => {
  const productImage = new Blob([new Uint8Array(size)], { type });
  const { msg } = await post("/contact", { orderId: "0", issueDetails: "Look!", productImage });
  expect(msg).toEqual([code]);
});
