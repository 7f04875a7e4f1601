import type { ReactNode } from 'react';
import { createContext, isValidElement, useContext } from 'react';
import { ProfileScreens, RecoverDataNavigatorViews } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store/hooks';
import type { ErrorFallbackProps } from '@/design-system/components/errors/ErrorBoundary';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { FullScreenError } from '@/design-system/components/errors/FullScreenError';
import { logProfileCustomEvent } from './profileEvents';
import { useSessionToken } from './session/useSessionToken';

interface ProfileErrorBoundaryProps {
  /** The route id of the screen. */
  screen?: string;
  /** Exactly one element. */
  children?: ReactNode;
  /** Names the view that takes the place of a crashed screen. */
  testID?: string;
}

const NAMED: readonly unknown[] = Object.values({ ...ProfileScreens, ...RecoverDataNavigatorViews });

const CrashID = createContext<string | undefined>(undefined);

const Crash = ({ resetError }: ErrorFallbackProps) => (
  <FullScreenError hasDescription hasUpdateButton resetError={resetError} testID={useContext(CrashID)} />
);

/** Around each screen of the Profile tab: a crash stays on that screen and is counted under its name. */
export function ProfileErrorBoundary({ children, screen = '', testID }: ProfileErrorBoundaryProps) {
  const { account } = useSessionToken();
  const profileData = useAppSelector((state) => state.profileSlice.profileData);
  if (!isValidElement(children)) return null;

  const report = (error: Error, stack: string): void => {
    const boundaryType = NAMED.includes(screen) ? screen : '';
    logProfileCustomEvent(error, stack, { accountNumber: account, boundaryType, modelData: '', profileData });
  };
  return (
    <CrashID value={testID}>
      <ErrorBoundary FallbackComponent={Crash} onError={report}>
        {children}
      </ErrorBoundary>
    </CrashID>
  );
}
