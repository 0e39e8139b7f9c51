/*
 * Builds a modal dialog out of plain DOM elements for each call, lays it over the page and takes
 * it out of the document again once it has closed. The shopper leaves it by one of the buttons,
 * whose handler runs after the dialog is closed.
 */
import type { AlertButton } from "./alert";

const FONT = "16px system-ui, sans-serif";

function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  text: string,
  style: Partial<CSSStyleDeclaration>,
) {
  const made = document.createElement(tag);
  // Set as text, not as HTML: a "<" in a title or message shows up as that character.
  made.textContent = text;
  Object.assign(made.style, style);
  return made;
}

/** React Native's own alert does nothing in react-native-web 0.21. */
export function systemAlert(title: string, message: string, buttons: AlertButton[]) {
  const dialog = element("dialog", "", {
    width: "280px",
    boxSizing: "border-box",
    margin: "auto",
    padding: "24px 24px 12px",
    border: "0",
    borderRadius: "4px",
    boxShadow: "0 8px 24px #0004",
    font: FONT,
  });
  const row = element("div", "", { display: "flex", flexWrap: "wrap", justifyContent: "flex-end" });
  for (const { text, onPress } of buttons) {
    const button = element("button", text, {
      padding: "12px",
      whiteSpace: "nowrap",
      border: "0",
      background: "none",
      cursor: "pointer",
      font: FONT,
      fontWeight: "600",
    });
    button.onclick = () => {
      // Closed first, so that a handler which opens another alert doesn't find this one still
      // modal.
      dialog.close();
      onPress?.();
    };
    row.append(button);
  }
  if (title) dialog.append(element("h2", title, { margin: "0 0 12px", fontSize: "20px" }));
  // With "pre-line" a "\n" in the message breaks the line, while the spaces that follow it vanish.
  dialog.append(element("p", message, { margin: "0 0 16px", whiteSpace: "pre-line" }), row);
  // Refusing the "cancel" event isn't enough: browsers close on the second Escape all the same.
  dialog.onkeydown = (event) => {
    if (event.key === "Escape") event.preventDefault();
  };
  dialog.onclose = () => dialog.remove();
  // It has to be in the document by now: showModal throws for a dialog that isn't.
  document.body.append(dialog);
  dialog.showModal();
}
