import { Component, type ComponentType, lazy, type ReactNode, Suspense, useState } from "react";
import { logError } from "../utils/log";

/** A broken widget is logged and draws nothing; the page around it stays. */
class Boundary extends Component<{ name: string; children: ReactNode }, { isBroken: boolean }> {
  state = { isBroken: false };
  static getDerivedStateFromError = () => ({ isBroken: true });
  componentDidCatch(error: unknown) {
    logError(error, this.props.name);
  }
  render() {
    return this.state.isBroken ? null : this.props.children;
  }
}

type Latest = { name: string; Widget: ComponentType<object> };

function Loaded({ latest, props }: { latest: Latest; props: object }) {
  const [Widget] = useState(() => latest.Widget);
  return (
    <Boundary name={latest.name}>
      <Suspense fallback={null}>
        <Widget {...props} />
      </Suspense>
    </Boundary>
  );
}

type PropsOf<Widget> = Widget extends (props: infer Props extends object) => ReactNode
  ? Props
  : never;

/** A widget whose code is loaded when a page first shows it: `lazyWidget(() => import("./Hero"), "Hero")`. */
export function lazyWidget<Module extends object, Name extends keyof Module & string>(
  load: () => Promise<Module>,
  name: Name,
) {
  // A browser may be offline just then; the next time that the widget shows, it is tried again.
  const attempt = () =>
    lazy(() =>
      load().then(
        (module) => ({ default: module[name] as ComponentType<object> }),
        (error) => {
          latest.Widget = attempt();
          throw error;
        },
      ),
    );
  const latest: Latest = { name, Widget: attempt() };
  return Object.assign((props: PropsOf<Module[Name]>) => <Loaded latest={latest} props={props} />, {
    displayName: latest.name,
  });
}
