import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { leaveError } from './leaveError';
import { ButtonBox, ScreenNotLoaded } from './ScreenNotLoaded';
import { useFullScreenErrorController } from './useFullScreenErrorController';

interface FullScreenErrorProps {
  customTitle?: Copy;
  /** Fills the title's placeholder of that name. */
  operatingCarrier?: string;
  hasDescription?: boolean;
  customMessage?: Copy;
  /** Red for an alert, quiet for less. */
  isAlert?: boolean;
  hasRefreshButton?: boolean;
  onRefresh?: () => void;
  isLoading?: boolean;
  /** Shows the button that resets the error boundary and goes back. */
  hasUpdateButton?: boolean;
  resetError?: () => void;
  /** That button also takes every stored trip off the device. */
  forceDeleteReservations?: boolean;
  testID?: string;
  /** A further button, below the others. */
  children?: ReactNode;
}

/** A `ScreenNotLoaded` that fills the window: for a screen that crashed, with the way out of it. */
export function FullScreenError({
  customTitle = 'GLOBAL_AFTER_CRASH_TITLE',
  operatingCarrier,
  hasDescription = false,
  customMessage,
  isAlert = true,
  hasRefreshButton = false,
  onRefresh,
  isLoading = false,
  hasUpdateButton = false,
  resetError,
  forceDeleteReservations = false,
  testID,
  children,
}: FullScreenErrorProps) {
  const { navigation, removeAllTrips } = useFullScreenErrorController();
  const usualMessage = forceDeleteReservations
    ? 'GLOBAL_AFTER_CRASH_TRIPS_REMOVED'
    : 'GLOBAL_AFTER_CRASH_DESCRIPTION';
  const startOver = () => leaveError(navigation, forceDeleteReservations && removeAllTrips, resetError);

  return (
    <Screen testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <ScreenNotLoaded
          title={customTitle}
          titleOptions={{ operatingCarrier }}
          detail={hasDescription ? (customMessage ?? usualMessage) : undefined}
          isAlert={isAlert}
          isLoading={isLoading}
          retry={hasRefreshButton ? () => onRefresh?.() : undefined}
        >
          {hasUpdateButton && (
            <ButtonBox>
              <AppButton appearance="outline" copyID="GENERAL_UPDATE_APP_UPDATE" onPress={startOver} />
            </ButtonBox>
          )}
          {children}
        </ScreenNotLoaded>
      </ScrollView>
    </Screen>
  );
}

const Screen = styled.View`
  flex: 1;
  padding: 0 ${HORIZONTAL_PADDING}px;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;
