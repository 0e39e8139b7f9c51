import { createContext, type ReactNode, use, useState } from "react";
import { type AemComponent, checkValidity } from "../../../utils/cms";
import { showSection } from "../../sections";

const EndSection = createContext(() => {});
/** For a countdown: at its end the section that it stands in goes. */
export const useEndSection = () => use(EndSection);

type Props = {
  of?: AemComponent | null;
  /** Only between the component's dates; without them it never shows. */
  dated?: boolean;
  children: ReactNode;
};

/** Draws a widget while its component is to be shown. */
export function SectionGate({ of: component, dated = false, children }: Props) {
  // Another deal in its place starts afresh.
  const [ended, setEnded] = useState<string>();
  if (!component || !showSection(component)) return null;
  if (ended && ended === component.endDate) return null;
  if (dated && !checkValidity(component.startDate, component.endDate)) return null;
  return <EndSection value={() => setEnded(component.endDate)}>{children}</EndSection>;
}
