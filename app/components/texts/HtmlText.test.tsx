/*
 * Checks `HtmlText` by what ends up on the screen: which tags are drawn, how double encoding is
 * undone and where a pressed link leads. The router is mocked, so a link press can be checked
 * without real navigation.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { handleAEMNavigation } from "../../navigation/linkRouter";
import { openUrl } from "../../platform/links";
import { themeFonts } from "../../theme/fonts";
import { HtmlText } from "./HtmlText";

jest.mock("../../navigation/linkRouter");

test("text tags are drawn, whatever else stands there is left out", () => {
  render(
    <HtmlText
      html={`Soft <b>linen</b><p>Slim  fit<br>Long</p><ol><li>Wash</li><li>Dry</li></ol>
        <script>steal()</script><iframe src="https://x.test">frame</iframe><p></p>`}
      baseStyle={{ fontFamily: themeFonts.interRegular }}
    />,
  );
  // Text and the bold tag after it form one run, so they are found as one string.
  expect(screen.getByText("Soft linen")).toBeOnTheScreen();
  expect(screen.getByText("linen")).toHaveStyle({ fontFamily: themeFonts.interBold });
  // The two spaces collapse into one, and `br` becomes a line break.
  expect(screen.getByText("Slim fit\nLong")).toBeOnTheScreen();
  // The second item of an ordered list gets its position as its mark.
  expect(screen.getByText("2.")).toBeOnTheScreen();
  expect(screen.queryByText(/steal|frame/)).toBeNull();
});

test("markup that came encoded twice is markup", () => {
  // The first decoding turns `&amp;lt;` into `&lt;`, the second turns that into `<`.
  render(<HtmlText html="&amp;lt;b&amp;gt;Linen&amp;lt;/b&amp;gt;" />);
  expect(screen.getByText("Linen")).toBeOnTheScreen();
});

test("links go through the app, mail to the mail app", () => {
  render(
    <HtmlText
      html={`<a href="/c/shirts?a=1&amp;region=in">Shirts</a> <a href="mailto:a@b.test">Write</a>`}
    />,
  );
  fireEvent.press(screen.getByRole("link", { name: "Shirts" }));
  expect(handleAEMNavigation).toHaveBeenCalledWith(expect.anything(), "/c/shirts?a=1&region=in");
  fireEvent.press(screen.getByRole("link", { name: "Write" }));
  expect(openUrl).toHaveBeenCalledWith("mailto:a@b.test");
});
