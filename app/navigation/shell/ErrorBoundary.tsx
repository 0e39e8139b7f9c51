import { Component, type ErrorInfo, type ReactNode } from "react";
import { logInternalErrors } from "../../analytics/crashLog";
import { ErrorBoundaryFallback } from "./ErrorBoundaryFallback";

/** Shows a page with a way on when a screen fails. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    logInternalErrors(error, componentStack ?? "");
  }
  resetError = () => this.setState({ hasFailed: false });
  render() {
    if (!this.state.hasFailed) return this.props.children;
    return <ErrorBoundaryFallback resetError={this.resetError} />;
  }
}
