// The browser's Back is the phone's back button. For that the page needs entries in the history to go back through,
// and browsers count only those that were made after a press.
const SPARE = 10;

const listeners: (() => boolean)[] = [];
let position: number = window.history.state?.position ?? 0;

const addEntry = () => {
  position += 1;
  window.history.pushState({ position }, "");
};

function closeModal() {
  // A window lies outside of #root, and closes by Escape. What is modal within a screen listens for Back itself.
  if (!document.querySelector('[aria-modal="true"]:not(#root *), dialog[open]')) return false;
  document.dispatchEvent(new KeyboardEvent("keyup", { key: "Escape" }));
  return true;
}

function goTo(next: number) {
  const isBack = next < position;
  position = next;
  if (!isBack) return;
  if (!closeModal()) listeners.findLast((listener) => listener());
  if (position === 0) addEntry();
}

if (position === 0) addEntry();
document.addEventListener("click", () => position < SPARE && addEntry(), true);
window.addEventListener("popstate", ({ state }) => goTo(state?.position ?? 0));

export function onBackButton(listener: () => boolean) {
  listeners.push(listener);
  return () => {
    listeners.splice(listeners.indexOf(listener), 1);
  };
}
