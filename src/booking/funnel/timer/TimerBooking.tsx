/*
 * Draws the sheet for one kind of session message, steered by two fields of the booking form's
 * store: whether a sheet is open, and of which kind. An instance shows only while both fit its own
 * kind and no payment is running. The refresh kind takes its two buttons from the timer context,
 * while the timeout kind has a single button that closes the sheet by clearing the flag in the
 * store.
 */
import { useEffect } from 'react';
import styled from 'styled-components/native';
import { readState } from '@/core/store/access';
import { useAppSelector } from '@/core/store/hooks';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Column } from '@/design-system/components/flow/cards';
import { SheetBody } from '@/design-system/components/flow/SheetBody';
import { CustomBottomSheet } from '@/design-system/components/sheets/CustomBottomSheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { useIsPaying } from '@/payments/checkout/paymentState';
import { noteArrival } from '@/platform/arrival';
import { TimerType } from '../../model/searchForm';
import { useItineraryActions } from '../../store/bookingForm';
import { useUnansweredRoute } from '../../store/unansweredBookings';
import { useTimer } from './TimerContext';

const TEXTS = {
  refresh: ['BKN_TIMEOUT_REFRESH_SESSION_TITLE', 'BKN_TIMEOUT_REFRESH_SESSION_ALERT_DESCRIPTION'],
  timeout: ['BKN_TIMEOUT_EXPIRED_TITLE', 'BKN_TIMEOUT_EXPIRED_DESCRIPTION'],
} as const;

/** So long a sheet rises. */
const RISING_MS = 250;

/** The sheet of the session clock. The prompt stands in the booking stack, the notice of the end in the Booking tab. */
export function TimerBooking({ kind }: { kind: TimerType }) {
  const isOpen = useAppSelector(
    ({ bookingForm }) => bookingForm.isTimerOpen && bookingForm.timerType === kind,
  );
  const isLoading = useAppSelector(({ bookingForm }) => bookingForm.isTimerLoading);
  const { updateIsTimerOpen } = useItineraryActions();
  const timer = useTimer();
  // Undefined for the timeout kind, and also for a prompt without a provider above it. The primary
  // button then falls back to the text of the notice and to `close`, and the secondary one is left
  // out.
  const actions = kind === TimerType.REFRESH ? timer?.timerActions : undefined;
  const [title, message] = TEXTS[kind];
  const isPaying = useIsPaying();
  // "Search again" is no advice for somebody who may have paid.
  const route = useUnansweredRoute();
  const mayHavePaid = kind === TimerType.TIMEOUT && route !== '';

  // A prompt that gives way to the notice must not close that too.
  const close = (): void => {
    // Reads the store at the moment of closing, because the kind may have changed since this
    // render.
    if (readState().bookingForm.timerType === kind) updateIsTimerOpen(false);
  };

  // Paying only hides the sheet. The flag in the store stays as it is, so the sheet comes back if
  // the payment stops while the flag is still set.
  const isShown = isOpen && !isPaying;
  // Nobody has asked for it: who was about to press what it covers reads it first.
  useEffect(() => {
    if (!isShown) return;
    noteArrival(true);
    // Called a second time once the sheet has risen; the cleanup cancels that call if the sheet
    // goes away within those 250 ms.
    const timer = setTimeout(noteArrival, RISING_MS, true);
    return () => clearTimeout(timer);
  }, [isShown]);

  // Has to stay below the hooks, which must run on every render, shown or not.
  if (!isShown) return null;
  return (
    <CustomBottomSheet isOpen onClose={close} height={0} padding={0}>
      <SheetBody>
        <Words>
          <CustomIcon name="SystemControlsAlert60" />
          <TextBase
            copyID={title}
            textType="title3"
            align="center"
            role="heading"
            idTest="bknTimer_lbl_title"
          />
          <TextBase
            copyID={mayHavePaid ? 'BKN_PAY_EARLIER_TEXT' : message}
            copyIDOptions={{ route }}
            textType="body1"
            fontColor="TextSeconday"
            align="center"
            idTest="bknTimer_lbl_message"
          />
        </Words>
        <Column $gap={8}>
          <AppButton
            copyID={actions?.primary.text ?? 'BKN_TIMEOUT_EXPIRED_OK'}
            isLoading={isLoading}
            onPress={actions?.primary.onPress ?? close}
            idTest="bknTimer_btn_primary"
          />
          {actions && (
            <AppButton
              appearance="outline"
              copyID={actions.secondary.text}
              onPress={actions.secondary.onPress}
              idTest="bknTimer_btn_secondary"
            />
          )}
        </Column>
      </SheetBody>
    </CustomBottomSheet>
  );
}

const Words = styled.View`
  align-items: center;
  gap: 8px;
  padding: 8px 0;
`;
