import {
  captureOwnerStack,
  createContext,
  useContext,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import { type ModalProps, View } from "react-native";

type Window = { within?: Window; owners: string };

/** Milliseconds that a window takes to fade in or out. */
const FADE = 400;

/** The open windows, each of which should stand in the one before it. */
const open = new Set<Window>();
let movesUntil = 0;

const complain = (rule: string, { owners }: Window) => console.error(`${rule}:${owners}`);

function move(window: Window, fades: boolean) {
  if (Date.now() < movesUntil) complain("A window opened or closed while another did", window);
  if (fades) movesUntil = Date.now() + FADE;
}

function present(window: Window, fades: boolean) {
  if ([...open].at(-1) !== window.within) complain("A window opened beside an open one", window);
  move(window, fades);
  open.add(window);
}

function dismiss(window: Window, fades: boolean) {
  open.delete(window);
  move(window, fades);
  // Of windows that are taken away together, the phone begins with the innermost.
  queueMicrotask(() => {
    for (const other of open)
      if (other.within === window) complain("A window closed under an open one", window);
  });
}

const Within = createContext<Window | undefined>(undefined);

/** React Native's window on a model of UIKit: it complains where an iPhone would lose a window or freeze. */
export default function PhoneWindow({
  visible = true,
  animationType,
  onShow,
  children,
}: ModalProps) {
  const within = useContext(Within);
  const [window] = useState<Window>(() => ({ within, owners: captureOwnerStack() ?? "" }));
  const fades = useRef(false);
  const shown = useEffectEvent(() => onShow?.(null as never));
  useLayoutEffect(() => {
    fades.current = animationType === "fade";
    if (visible === open.has(window)) return;
    if (!visible) return dismiss(window, fades.current);
    present(window, fades.current);
    setTimeout(() => open.has(window) && shown());
  }, [visible, animationType, window]);
  useLayoutEffect(
    () => () => {
      if (open.has(window)) dismiss(window, fades.current);
    },
    [window],
  );
  return (
    visible && (
      <Within value={window}>
        <View>{children}</View>
      </Within>
    )
  );
}
