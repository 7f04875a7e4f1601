/*
 * Subscribes to the dialogs of the platform module and draws the current one as a modal card. A
 * press on a button, or on the back button, ends in the same `press`, which dismisses the dialog
 * and then runs the button's action. An error boundary around the card swaps in a plain one if
 * drawing fails, and that card's button also resets the boundary.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { View } from 'react-native';
import { Modal } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { asIs, useTranslate } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { reportCrashOf } from '@/design-system/components/errors/boundaries';
import type { ErrorFallbackProps } from '@/design-system/components/errors/ErrorBoundary';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { SHEET_BACKDROP_OPACITY, SHEET_RADIUS } from '@/design-system/components/sheets/sheetLooks';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useReducedMotion } from '@/design-system/theme/useReducedMotion';
import { subscribeBackButton } from '@/platform/backButton';
import type { Dialog, DialogButton } from '@/platform/dialog';
import { dismissDialog, subscribeDialogs } from '@/platform/dialog';
import { holdFocus } from '@/platform/holdFocus';

/** Draws the alerts of the browser, which has none with buttons of their own; phones never ask it to. */
export function DialogHost() {
  const [dialog, setDialog] = useState<Dialog>();
  // `subscribeDialogs` hands back its own clean-up, which the effect returns, so the host stops
  // listening when it unmounts.
  useEffect(() => subscribeDialogs(setDialog), []);
  if (!dialog) return null;
  return (
    <ErrorBoundary key={dialog.title} FallbackComponent={CrashedDialog} onError={reportCrashOf('Dialog')}>
      <DialogCard dialog={dialog} />
    </ErrorBoundary>
  );
}

/** In the place of a dialog whose texts cannot be drawn. Its buttons go too: nobody should answer an unread question. */
function CrashedDialog({ resetError }: ErrorFallbackProps) {
  // The new dialog has a single button, which therefore counts as the way out: the back button
  // resets the boundary as well.
  const translateNow = useTranslate();
  const dialog = {
    title: translateNow('GLOBAL_AFTER_CRASH_TITLE'),
    buttons: [{ text: translateNow('GENERAL_ALERTS_ACCEPT'), onPress: resetError }],
  };
  return <DialogCard dialog={dialog} />;
}

/**
 * The boundary's key is the title, so a dialog with another title mounts a new card, while one
 * with the same title can reuse this card and its effects.
 */
function DialogCard({ dialog }: { dialog: Dialog }) {
  const translateNow = useTranslate();
  const isStill = useReducedMotion();
  const { colors } = useTheme();
  const card = useRef<View>(null);
  const { title, message, buttons = [{ text: translateNow('GENERAL_ALERTS_ACCEPT') }] } = dialog;

  // Without a button nothing happens, which keeps a question open that has no way out. Dismissing
  // comes first, so the dialog is given up even if the button's action throws.
  const press = (button?: DialogButton) => {
    if (!button) return;
    dismissDialog();
    button.onPress?.();
  };

  // A question without a way out has to be answered. A button that does nothing else is one, whatever its style.
  const wayOut =
    buttons.find(({ style }) => style === 'cancel') ??
    buttons.find(({ onPress }) => !onPress) ??
    (buttons.length === 1 ? buttons[0] : undefined);

  // In a browser the ref holds the DOM element, hence the cast. What `holdFocus` returns is the
  // effect's clean-up.
  useEffect(() => holdFocus(card.current as unknown as HTMLElement), []);
  // The subscription below is made once per mount. As an effect event, `leave` still sees the way
  // out of the latest render, also when a card is reused for another dialog.
  const leave = useEffectEvent(() => press(wayOut));
  useEffect(
    () =>
      subscribeBackButton(() => {
        leave();
        return true;
      }),
    [],
  );

  // What to do stands first, the way out last. Whatever its style, that destroys nothing.
  const ordered = [...buttons.filter((button) => button !== wayOut), ...(wayOut ? [wayOut] : [])];

  // Cancel and a destructive Remove, given in that order, are drawn as a filled Remove in the
  // alert colour above an outlined Cancel. A lone button is filled and keeps the default colour.
  return (
    <Modal transparent animationType={isStill ? 'none' : 'fade'} aria-label={title}>
      <Ground>
        <Shade />
        <Card ref={card}>
          <TextBase copyID={asIs(title)} textType="title4" align="center" role="heading" />
          {message && (
            <TextBase copyID={asIs(message)} textType="body1" fontColor="TextSeconday" align="center" />
          )}
          <Buttons>
            {ordered.map((button, index) => (
              <AppButton
                key={index}
                copyID={asIs(button.text)}
                appearance={index === 0 ? 'filled' : 'outline'}
                color={
                  button.style === 'destructive' && button !== wayOut ? colors.Helpers.AlertBadge : undefined
                }
                onPress={() => press(button)}
              />
            ))}
          </Buttons>
        </Card>
      </Ground>
    </Modal>
  );
}

const Ground = styled.View`
  flex: 1;
  justify-content: center;
  padding: ${HORIZONTAL_PADDING}px;
`;

/**
 * A layer of its own beneath the card: opacity on `Ground` would fade the card too.
 */
const Shade = styled.View`
  position: absolute;
  inset: 0;
  background-color: ${({ theme }) => theme.colors.System.SystemBlack};
  opacity: ${SHEET_BACKDROP_OPACITY};
`;

/**
 * Long texts scroll inside the card, which grows no higher than the room within the padding.
 */
const Card = styled.View`
  gap: 8px;
  max-height: 100%;
  overflow: auto;
  padding: 24px;
  border-radius: ${SHEET_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

/**
 * The margin adds to the card's gap of 8, so 24 points part the buttons from the text.
 */
const Buttons = styled.View`
  gap: 8px;
  margin-top: 16px;
`;
