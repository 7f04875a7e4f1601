import type { ComponentType, PropsWithChildren } from 'react';
import { Component } from 'react';
import { WayBack } from '../screens/WayBack';
import { FullScreenError } from './FullScreenError';

export interface ErrorFallbackProps {
  error: Error;
  /** Draws the children again. */
  resetError: () => void;
}

interface ErrorBoundaryProps {
  FallbackComponent?: ComponentType<ErrorFallbackProps>;
  onError?: (error: Error, componentStack: string) => void;
}

/** Keeps a crash to the part of the app that it happens in, and reports it. */
export class ErrorBoundary extends Component<PropsWithChildren<ErrorBoundaryProps>, { error: Error | null }> {
  state: { error: Error | null } = { error: null };

  static getDerivedStateFromError(thrown: unknown) {
    return { error: thrown instanceof Error ? thrown : new Error(String(thrown)) };
  }

  componentDidCatch(error: Error, { componentStack }: { componentStack?: string | null }): void {
    this.props.onError?.(error, componentStack ?? '');
  }

  resetError = (): void => this.setState({ error: null });

  render() {
    const { children, FallbackComponent = PlainFallback } = this.props;
    const { error } = this.state;
    return error ? <FallbackComponent error={error} resetError={this.resetError} /> : children;
  }
}

/** The error's own text is for monitoring: it may hold anything, and tells a traveller nothing. */
function PlainFallback({ resetError }: ErrorFallbackProps) {
  return (
    <FullScreenError hasDescription hasRefreshButton onRefresh={resetError}>
      <WayBack />
    </FullScreenError>
  );
}
