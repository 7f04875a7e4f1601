/*
 * Shows the error views of the app, from a full screen down to a single card, without anything
 * having failed. Views that need a retry get a function that does nothing. The last sample is
 * interactive: a button swaps itself for the crash view, and the reset of that view brings the
 * button back.
 */
import { NavigationContext } from '@react-navigation/native';
import { useState } from 'react';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { ErrorHandlerRetry } from '@/design-system/components/errors/ErrorHandlerRetry';
import { Failure } from '@/design-system/components/errors/Failure';
import { FullScreenError } from '@/design-system/components/errors/FullScreenError';
import { MytripsBoundary } from '@/design-system/components/errors/MytripsBoundary';
import { ScreenNotLoaded } from '@/design-system/components/errors/ScreenNotLoaded';
import { SectionNotLoaded } from '@/design-system/components/errors/SectionNotLoaded';
import { Sample } from '../Sample';

/**
 * Lets the retry buttons be pressed without loading anything.
 */
const nothing = () => undefined;

export function ErrorsSection() {
  // Their buttons go back, which would leave the gallery.
  return (
    <NavigationContext value={undefined}>
      <Sample name="A crash, and a screen that did not load">
        <Screen>
          <FullScreenError hasDescription hasUpdateButton forceDeleteReservations />
        </Screen>
        <Screen>
          <FullScreenError customTitle="TH_ERROR_MESSAGE_REFRESH" isAlert={false} hasRefreshButton />
        </Screen>
      </Sample>
      <Sample name="In place of a screen, and of a section">
        <ScreenNotLoaded title="TH_TRIP_MISSING_TITLE" detail="TH_TRIP_MISSING_DESC" retry={nothing} />
        <SectionNotLoaded retry={nothing} />
      </Sample>
      <Sample name="A list">
        <ErrorHandlerRetry onRefresh={nothing} />
      </Sample>
      <Sample name="A card, alone and framed">
        <Failure paddingText={2} />
        <Failure paddingText={2} border height={100} />
      </Sample>
      <Sample name="A part of the app that crashed, with a survey">
        <Crash />
      </Sample>
    </NavigationContext>
  );
}

/**
 * Nothing is thrown here: the error is only created and handed over, so the rest of the gallery
 * keeps running while the crash view is shown.
 */
function Crash() {
  const [hasCrashed, setHasCrashed] = useState(false);
  if (!hasCrashed) {
    return <AppButton copyID={asIs('Crash')} appearance="outline" onPress={() => setHasCrashed(true)} />;
  }
  // One object carries both the error and the way back, and the view receives it under both of its
  // props. Resetting sets the flag to false, so the next render shows the button again.
  const boundary = { error: new Error('Crash'), resetError: () => setHasCrashed(false) };
  return (
    <Screen>
      <MytripsBoundary error={boundary} resetError={boundary} />
    </Screen>
  );
}

/**
 * Gives views made for a whole screen some height inside a sample; as a minimum, it lets taller
 * content grow beyond it.
 */
const Screen = styled.View`
  min-height: 420px;
`;
