import type { ComponentType, PropsWithChildren } from 'react';
import { Component } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';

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

function PlainFallback({ error, resetError }: ErrorFallbackProps) {
  return (
    <Fallback>
      <TextBase textType="largeTitle3">{asIs('Oops!')}</TextBase>
      <TextBase textType="headline">{asIs("There's an error")}</TextBase>
      <TextBase>{asIs(String(error))}</TextBase>
      <AppButton copyID={asIs('Try again')} onPress={resetError} />
    </Fallback>
  );
}

const Fallback = styled(SafeAreaView)`
  flex: 1;
  gap: 16px;
  justify-content: center;
  padding: ${HORIZONTAL_PADDING}px;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;
