import type { PropsWithChildren, ReactElement } from 'react';
import { createContext, useContext } from 'react';
import styled from 'styled-components/native';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { logGlobalCustomEvent } from '@/telemetry/screens/crash';
import { ErrorBoundary } from './ErrorBoundary';

/** The `onError` of a boundary that knows nothing of its content but a name. */
export const reportCrashOf =
  (boundaryType: string) =>
  (error: Error, componentStack: string): void => {
    logGlobalCustomEvent(error, componentStack, { boundaryType });
  };

/**
 * The `screenLayout` of a stack: a screen that crashes leaves those below it alone, and offers the way back to them.
 * The root stack has it, so every flow and every modal is guarded as a whole.
 */
export const guardScreen = ({ children, route }: { children: ReactElement; route: { name: string } }) => (
  <ErrorBoundary onError={reportCrashOf(route.name)}>{children}</ErrorBoundary>
);

const Nothing = () => null;

/** Around what a screen can do without: a block or picture of the CMS, an advert, work in the background. */
export function FailsAlone({ children, name }: PropsWithChildren<{ name: string }>) {
  return (
    <ErrorBoundary FallbackComponent={Nothing} onError={reportCrashOf(name)}>
      {children}
    </ErrorBoundary>
  );
}

const CloseSheet = createContext((): void => undefined);

/** Around the content of a sheet, which is drawn above the screens and so outside their boundaries. */
export function SheetBoundary({ children, close }: PropsWithChildren<{ close: () => void }>) {
  return (
    <CloseSheet value={close}>
      <ErrorBoundary FallbackComponent={CrashedSheet} onError={reportCrashOf('Sheet')}>
        {children}
      </ErrorBoundary>
    </CloseSheet>
  );
}

function CrashedSheet() {
  const close = useContext(CloseSheet);
  return (
    <Notice>
      <TextBase copyID="GLOBAL_AFTER_CRASH_TITLE" textType="title4" align="center" role="heading" />
      <AppButton appearance="outline" copyID="GENERAL_CLOSE" onPress={close} />
    </Notice>
  );
}

const Notice = styled.View`
  gap: 24px;
  margin-top: auto;
  padding: 32px ${HORIZONTAL_PADDING}px;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;
