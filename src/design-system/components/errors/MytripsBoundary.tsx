import { useEffect } from 'react';
import styled from 'styled-components/native';
import { useNavigationIfAny } from '@/core/navigation/navigation';
import ButtonInitial from '@/design-system/components/buttons/ButtonInitial';
import SpacerStyled from '@/design-system/components/buttons/SpacerStyled';
import SafeAreaLayout from '@/design-system/components/containers/SafeAreaLayout';
import { TextBase } from '@/design-system/components/text/TextBase';
import { EmptyStateIcon } from '@/icons/standalone/laterIcons';
import { FormsFlow, showFormMedallia } from '@/telemetry/surveys/feedback';
import type { ErrorFallbackProps } from './ErrorBoundary';
import { leaveError } from './leaveError';

interface MytripsBoundaryProps {
  /** Names the part of the app that crashed. */
  componentName?: string;
  /** `error` and `resetError` each take the whole of what an error boundary gives its fallback, not a field of it. */
  error?: ErrorFallbackProps;
  resetError?: ErrorFallbackProps;
  testID?: string;
}

/** Stands in for a crashed part of the app, and asks the traveller what happened. */
export function MytripsBoundary({ resetError, testID = '' }: MytripsBoundaryProps) {
  const navigation = useNavigationIfAny();
  useEffect(() => showFormMedallia(FormsFlow.CRASH), []);

  return (
    <SafeAreaLayout reachesTop contentContainerStyle={{ flexGrow: 1 }}>
      <Content testID={testID}>
        <EmptyStateIcon />
        <SpacerStyled spacing={4} />
        <TextBase copyID="GLOBAL_AFTER_CRASH_TITLE" textType="largeTitle3" align="center" role="heading" />
        <SpacerStyled />
        <TextBase
          copyID="GLOBAL_AFTER_CRASH_DESCRIPTION"
          textType="body3"
          fontColor="TextSeconday"
          align="center"
        />
        <SpacerStyled spacing={4} />
        <ButtonInitial
          transparentBackground
          copyID="GENERAL_CRASH_NO_THANK_YOU"
          onPress={() => leaveError(navigation, resetError?.resetError)}
        />
      </Content>
    </SafeAreaLayout>
  );
}

const Content = styled.View`
  flex-grow: 1;
  align-items: center;
  justify-content: center;
`;
