/** What react-native-web 0.21.4 doesn't press: it knows Space only for buttons, and leaves Enter on links to browsers. */
const LEFT_OUT: Partial<Record<string, string>> = {
  Enter: '[role="link"]:not([href])',
  " ": '[role="checkbox"], [role="radio"], [role="switch"], [role="tab"], [role="combobox"]',
};

function press(event: KeyboardEvent) {
  const { key, repeat, target } = event;
  const roles = LEFT_OUT[key];
  if (!roles || !(target instanceof HTMLElement) || !target.matches(roles)) return;
  event.preventDefault(); // Space would scroll the page
  if (!repeat) target.click();
}

export const pressByKeys = () => document.addEventListener("keydown", press, true);
