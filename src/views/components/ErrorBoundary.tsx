import { Component, type ReactNode } from 'react';
import { captureException } from '#/platform/reporting/crashReports';
import { Text } from './text/Text';

type Props = {
  children?: ReactNode;
  showError?: boolean;
  /** Stands in the place of the children that failed. */
  fallback?: ReactNode;
  onFailure?: () => void;
};
type State = { message?: string };

/** Keeps a failure to draw its children from the rest of the screen. It never tries them again. */
export class ErrorBoundary extends Component<Props, State> {
  state: State = {};

  static getDerivedStateFromError(error: unknown): State {
    return { message: error instanceof Error ? error.message : String(error) };
  }

  componentDidCatch(error: unknown) {
    captureException(error);
    this.props.onFailure?.();
  }

  render() {
    if (this.state.message === undefined) return this.props.children;
    return this.props.showError ? <Text>{this.state.message}</Text> : this.props.fallback;
  }
}
