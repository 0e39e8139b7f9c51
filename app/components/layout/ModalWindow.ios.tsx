import { createContext, useContext, useEffect, useId, useSyncExternalStore } from "react";
import { Modal, type ModalProps } from "react-native";
import { systemWindow } from "../../platform/systemWindow";
import { FadeIn } from "./FadeIn";
import { useIsInView } from "./useIsInView";

/** Milliseconds until a closed window has surely faded out. */
const FADE = 500;
/** iOS refuses a window while one of its own, such as the share sheet, is open: after so long it is asked for again. */
const LOST = 2000;

/** The windows that are wanted, each with the one in which it stands. */
const wanted = new Map<string, string>();
/** The open windows, each of which stands in the one before it. */
let open: readonly string[] = [];
let turn: ReturnType<typeof setTimeout> | undefined;
const readers = new Set<() => void>();

function change(windows: readonly string[], wait: number, next: () => void) {
  open = windows;
  // The time runs only once React has drawn the change.
  turn = setTimeout(() => {
    turn = setTimeout(next, wait);
  });
  for (const tell of readers) tell();
}

const closeTop = () => change(open.slice(0, -1), FADE, endTurn);

function endTurn() {
  clearTimeout(turn);
  turn = undefined;
  takeTurn();
}

/**
 * iOS opens a window only from the uppermost one, and can't close one in which another stands. React Native 0.86 makes
 * up for neither later. So one window at a time opens or closes.
 */
function takeTurn() {
  if (turn) return;
  const system = systemWindow();
  if (system) return void system.then(takeTurn);
  if (open.some((id) => !wanted.has(id))) return closeTop();
  const top = open.at(-1) ?? "";
  const next = [...wanted.keys()].find((id) => wanted.get(id) === top);
  if (next) change([...open, next], LOST, closeTop);
}

function watch(reader: () => void) {
  readers.add(reader);
  return () => void readers.delete(reader);
}

const Within = createContext("");

/** A window of its own over the app. It waits for its turn, and while something covers its page. */
export function ModalWindow({ visible = true, children, ...props }: ModalProps) {
  const id = useId();
  const within = useContext(Within);
  const isWanted = useIsInView() && visible;
  const isOpen = useSyncExternalStore(watch, () => open.includes(id));
  useEffect(() => {
    if (!isWanted) return;
    wanted.set(id, within);
    takeTurn();
    return () => {
      wanted.delete(id);
      takeTurn();
    };
  }, [isWanted, id, within]);
  return (
    <Within value={id}>
      <Modal
        transparent
        {...props}
        visible={isOpen}
        onShow={() => open.at(-1) === id && endTurn()}
        // A page may go with all its windows. They can leave in one moment only without a fade, the innermost first.
        animationType={isOpen || within ? "none" : "fade"}
      >
        {/* VoiceOver's gesture for Back is told only to views, the focused one first and then those around it. */}
        <FadeIn onAccessibilityEscape={props.onRequestClose as () => void}>{children}</FadeIn>
      </Modal>
    </Within>
  );
}
