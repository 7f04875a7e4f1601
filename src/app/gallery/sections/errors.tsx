import styled from 'styled-components/native';
import { ErrorHandlerRetry } from '@/design-system/components/errors/ErrorHandlerRetry';
import { Failure } from '@/design-system/components/errors/Failure';
import { FullScreenError } from '@/design-system/components/errors/FullScreenError';
import { Sample } from '../Sample';

const nothing = () => undefined;

export function ErrorsSection() {
  return (
    <>
      <Sample name="A crash, and a screen that did not load">
        <Screen>
          <FullScreenError hasDescription hasUpdateButton forceDeleteReservations />
        </Screen>
        <Screen>
          <FullScreenError customTitle="TH_ERROR_MESSAGE_REFRESH" isAlert={false} hasRefreshButton />
        </Screen>
      </Sample>
      <Sample name="A list">
        <ErrorHandlerRetry onRefresh={nothing} />
      </Sample>
      <Sample name="A card, alone and framed">
        <Failure paddingText={2} />
        <Failure paddingText={2} border height={100} />
      </Sample>
    </>
  );
}

const Screen = styled.View`
  height: 420px;
`;
