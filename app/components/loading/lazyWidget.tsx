import { Component, type ComponentType, type ReactNode } from "react";
import { View } from "react-native";
import { logError } from "../../utils/logging/log";
import { type LatePart, useLatePart } from "./latePart";

/** A broken widget is logged and draws nothing; the page around it stays. */
export class Boundary extends Component<
  { name: string; children: ReactNode },
  { isBroken: boolean }
> {
  state = { isBroken: false };
  static getDerivedStateFromError = () => ({ isBroken: true });
  componentDidCatch(error: unknown) {
    logError(error, this.props.name);
  }
  render() {
    return this.state.isBroken ? null : this.props.children;
  }
}

/** A widget whose code comes with its page's. Tests know it by its name, like those that are loaded later. */
export const safeWidget = <Props extends object>(Part: ComponentType<Props>, name: string) =>
  Object.assign(
    (props: Props) => (
      <Boundary name={name}>
        <Part {...props} />
      </Boundary>
    ),
    { displayName: name },
  );

type WidgetProps = { part: LatePart; height?: number; props: object };

function Widget({ part, height, props }: WidgetProps) {
  const { Part, isMissing } = useLatePart(part);
  if (!Part) return height && !isMissing ? <View style={{ height }} /> : null;
  return (
    <Boundary name={part.name}>
      <Part {...props} />
    </Boundary>
  );
}

type PropsOf<Widget> = Widget extends (props: infer Props extends object) => ReactNode
  ? Props
  : never;

/**
 * A widget whose code is loaded when a page first shows it: `lazyWidget(() => import("./Hero"), "Hero")`. Until then it
 * can keep some height free.
 */
export function lazyWidget<Module extends object, Name extends keyof Module & string>(
  load: () => Promise<Module>,
  name: Name,
  height?: number,
) {
  const part: LatePart = { load, name };
  return Object.assign(
    (props: PropsOf<Module[Name]>) => <Widget part={part} height={height} props={props} />,
    { displayName: part.name },
  );
}
