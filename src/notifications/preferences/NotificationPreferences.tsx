/*
 * Lays out the preference screen: a header, an instruction, and a group of cards for each section
 * that the controller hook returns. The hook decides what is shown and what a press does; this
 * code only maps sections to a push card and channel cards. All of it sits in an error boundary
 * with a full-screen fallback.
 */
import styled from 'styled-components/native';
import SafeAreaLayout from '@/design-system/components/containers/SafeAreaLayout';
import { reportCrashOf } from '@/design-system/components/errors/boundaries';
import type { ErrorFallbackProps } from '@/design-system/components/errors/ErrorBoundary';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { FullScreenError } from '@/design-system/components/errors/FullScreenError';
import { TitleHeader } from '@/design-system/components/header/TitleHeader';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CardToggle, CardToggleWithButton } from './CardToggle';
import { useNotificationPreferencesController } from './useNotificationPreferencesController';

/**
 * Hands `resetError` on to the error screen, so the failed content can be tried again from there.
 */
const Crash = ({ resetError }: ErrorFallbackProps) => (
  <FullScreenError hasDescription hasUpdateButton resetError={resetError} />
);

/** Which kinds of notification the traveller wants. */
export function NotificationPreferences() {
  return (
    <ErrorBoundary FallbackComponent={Crash} onError={reportCrashOf('NotificationPreferencesApp')}>
      <TitleHeader title="IROPS_NOTIFICATION_PREFERENCE_TITLE" />
      <NotificationPreferencesComponent />
    </ErrorBoundary>
  );
}

/**
 * Separate from the exported component because a boundary catches only what is thrown below it: an
 * error from the controller hook would escape if the hook were called beside the boundary.
 */
function NotificationPreferencesComponent() {
  const { sections } = useNotificationPreferencesController();
  // A section's title serves as its key, as the heading's id and as the label of the group, so no
  // two sections may share one. Channel titles need to differ only within their section.
  return (
    <SafeAreaLayout contentContainerStyle={{ gap: 32 }}>
      <TextBase copyID="IROPS_PREFERENCE_CENTER_INSTRUCTIONS" textType="largeTitle3" maxFontScaling={1.5} />
      {sections.map(({ channels, details, hasPush, isEnabled, title, toggleSwitch }) => (
        <Section key={title} role="group" aria-labelledby={title}>
          <TextBase id={title} copyID={title} textType="headline" role="heading" maxFontScaling={1.5} />
          <TextBase copyID={details} fontColor="TextSeconday" maxFontScaling={1.5} />
          {hasPush && (
            <CardToggle
              title="IROPS_PREFERENCE_CENTER_PUSH"
              isEnabled={isEnabled}
              toggleSwitch={toggleSwitch}
            />
          )}
          {channels.map((channel) => (
            <CardToggleWithButton key={channel.title} {...channel} />
          ))}
        </Section>
      ))}
    </SafeAreaLayout>
  );
}

const Section = styled.View`
  gap: 8px;
`;
