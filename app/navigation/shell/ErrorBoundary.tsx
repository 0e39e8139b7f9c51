import { Component, type ErrorInfo, type ReactNode } from "react";
import { logInternalErrors } from "../../analytics/crashLog";
import { ROUTE_NAMES } from "../routes";
import { NavigationService, navigationRef } from "../service";
import { ErrorBoundaryFallback } from "./ErrorBoundaryFallback";

type Props = { children: ReactNode; brand?: string };

/** Shows a page with a way on in place of a screen or tab that fails; the others stay within reach. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    logInternalErrors(error, componentStack ?? "");
  }
  componentDidUpdate({ brand }: Props) {
    // The page may well work in another brand.
    if (brand !== this.props.brand) this.setState({ hasFailed: false });
  }
  resetError = () => {
    this.setState({ hasFailed: false });
    // When the navigator itself has failed, it begins at the home page anyway.
    if (navigationRef.isReady()) NavigationService.reset(navigationRef, ROUTE_NAMES.TAB_HOME);
  };
  render() {
    if (!this.state.hasFailed) return this.props.children;
    return <ErrorBoundaryFallback resetError={this.resetError} />;
  }
}
