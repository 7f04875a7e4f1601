import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import SpacerStyled from '@/design-system/components/buttons/SpacerStyled';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import { AlertRedIcon } from '@/icons/standalone/IconComponents';
import { leaveError } from './leaveError';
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

/** Stands in for a screen that crashed or could not load. */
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
  const { currentTheme, navigation, removeAllTrips } = useFullScreenErrorController();
  const usualMessage = forceDeleteReservations
    ? 'GLOBAL_AFTER_CRASH_TRIPS_REMOVED'
    : 'GLOBAL_AFTER_CRASH_DESCRIPTION';
  const startOver = () => leaveError(navigation, forceDeleteReservations && removeAllTrips, resetError);

  return (
    <Screen testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <IconArea>
          <Mark>
            <AlertRedIcon
              width={32}
              height={33}
              color={isAlert ? undefined : currentTheme.colors.Elements.BoarderForm}
            />
          </Mark>
        </IconArea>
        <SpacerStyled spacing={4} />
        <TextBase
          copyID={customTitle}
          copyIDOptions={{ operatingCarrier }}
          textType="title4"
          align="center"
          role="heading"
        />
        {hasDescription && (
          <>
            <SpacerStyled spacing={2} />
            <TextBase
              copyID={customMessage ?? usualMessage}
              textType="body3"
              fontColor="TextSeconday"
              align="center"
            />
          </>
        )}
        <SpacerStyled spacing={4} />
        <ButtonArea>
          {hasRefreshButton && (
            <ButtonBox>
              <AppButton copyID="TH_ERROR_REFRESH" isLoading={isLoading} onPress={onRefresh} />
            </ButtonBox>
          )}
          {hasUpdateButton && (
            <ButtonBox>
              <AppButton appearance="outline" copyID="GENERAL_UPDATE_APP_UPDATE" onPress={startOver} />
            </ButtonBox>
          )}
          {children}
        </ButtonArea>
      </ScrollView>
    </Screen>
  );
}

const Screen = styled.View`
  flex: 1;
  padding: 0 ${HORIZONTAL_PADDING}px;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;

const IconArea = styled.View`
  flex-grow: 1;
  align-items: center;
  justify-content: flex-end;
`;

/** The disc behind the icon, as large as that of an `Outcome`. */
const Mark = styled.View`
  align-items: center;
  justify-content: center;
  width: 64px;
  height: 64px;
  border-radius: 32px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

const ButtonArea = styled.View`
  flex-grow: 1;
  gap: 16px;
`;

const ButtonBox = styled.View`
  min-height: 50px;
`;
