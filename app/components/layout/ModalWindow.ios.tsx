import { createContext, useContext, useEffect, useId, useState } from "react";
import { Modal, type ModalProps } from "react-native";
import { useIsInView } from "./useIsInView";

type Place = { id: string; within: string; setOpen: (isOpen: boolean) => void };

/** Milliseconds until a window has surely come, or gone. */
const TURN = 500;
const wanted = new Map<string, Place>();
/** Each stands in the one before it. */
const open: Place[] = [];
let turn: ReturnType<typeof setTimeout> | undefined;

/**
 * iOS opens a window only from the uppermost one, can't close one in which another stands, and makes up for neither
 * later. So one window at a time opens or closes.
 */
function takeTurn() {
  if (turn) return;
  const top = open.at(-1);
  if (open.some(({ id }) => !wanted.has(id))) {
    open.pop();
    top?.setOpen(false);
  } else {
    const next = [...wanted.values()].find(({ within }) => within === (top?.id ?? ""));
    if (!next) return;
    open.push(next);
    next.setOpen(true);
  }
  turn = setTimeout(() => {
    turn = undefined;
    takeTurn();
  }, TURN);
}

const Within = createContext("");

/** A window of its own over the app. It waits for its turn, and while another page covers its own. */
export function ModalWindow({ visible = true, ...props }: ModalProps) {
  const [isOpen, setOpen] = useState(false);
  const id = useId();
  const within = useContext(Within);
  const isWanted = useIsInView() && visible;
  useEffect(() => {
    if (!isWanted) return;
    wanted.set(id, { id, within, setOpen });
    takeTurn();
    return () => {
      wanted.delete(id);
      takeTurn();
    };
  }, [isWanted, id, within]);
  return (
    <Within value={id}>
      <Modal transparent animationType="fade" {...props} visible={isOpen} />
    </Within>
  );
}
