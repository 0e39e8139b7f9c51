/*
 * Checks that htmlDecode makes plain lines of tags, double bars and entities that were encoded
 * twice.
 */
import { htmlDecode } from "./texts";

test.each([
  ["<p>Soft jersey</p><ul><li>Slim fit</li><li>Navy</li></ul>", "Soft jersey\nSlim fit\nNavy"],
  ["Slim fit<br/>Short sleeves||Navy", "Slim fit\nShort sleeves\nNavy"],
  ["Wash &amp;amp; wear&amp;lt;br /&amp;gt;Hang to dry", "Wash & wear\nHang to dry"],
])("%s becomes plain lines", (html, text) => {
  expect(htmlDecode(html)).toBe(text);
});
