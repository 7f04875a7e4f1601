/*
 * Shows the next step of a leg as a card, with the check-in buttons inside it. `useNextStep`
 * supplies the step and, where there is one, a way to pay; the tables here turn the kind and tone
 * of the step into an icon, a colour and the question whether help is offered. Where there is no
 * step, or a banner already tells of it, the check-in buttons stand alone.
 */
import { CheckinButtons } from '@/checkin/trip-card/CheckinButtons';
import { asIs } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { openContact } from '@/core/navigation/openContact';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { NoticeCard } from '@/design-system/components/flow/NoticeCard';
import type { TextColor } from '@/design-system/components/text/textColor';
import type { IconName } from '@/icons/iconNames';
import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { URGENT } from '@/reservation/leg-card/badges/statusLooks';
import type { StepTone } from '@/reservation/leg-card/stepWords';
import type { NextStep } from '@/reservation/model/nextStep';
import { useNextStep } from './useNextStep';

/**
 * A quiet step sets no tone and leaves the card its own look.
 */
const MARKS: Record<StepTone, TextColor | undefined> = {
  urgent: URGENT,
  open: 'TextSuccess',
  quiet: undefined,
};

/** `needsHelp`: the traveller can't do it alone. */
const LOOKS: Record<NextStep['kind'], { icon: IconName; needsHelp?: boolean }> = {
  cancelled: { icon: 'SystemControlsWarning24', needsHelp: true },
  denied: { icon: 'SystemControlsWarning24', needsHelp: true },
  missedConnection: { icon: 'SystemControlsWarning24', needsHelp: true },
  pay: { icon: 'SystemStepTime24', needsHelp: true },
  expired: { icon: 'SystemStepTime24', needsHelp: true },
  unsold: { icon: 'SystemControlsWarning24', needsHelp: true },
  board: { icon: 'SystemStepGate24' },
  checkin: { icon: 'SystemStepCheckin24' },
  checkinClosed: { icon: 'SystemStepCheckin24' },
  wait: { icon: 'SystemStepTime24' },
};

/**
 * These are dropped only while a banner is there; without one the card has to tell of them itself.
 */
const TOLD_BY_BANNER: readonly NextStep['kind'][] = ['cancelled', 'denied', 'missedConnection'];

interface NextStepProps {
  entry: LegEntry;
  /** The banner of a disruption stands above and knows a way on. */
  hasBanner: boolean;
}

/** What the traveller does next; the one thing on the screen that is to be seen first. */
export function NextStepCard({ entry, hasBanner }: NextStepProps) {
  const navigation = useNavigation();
  const { pay, step } = useNextStep(entry);
  const { lastName, reservationCode } = useFlightDetail().currentFlight;
  // Made ahead of the checks because both ways out below draw them, with the card or without it.
  const buttons = (
    <CheckinButtons
      isTripDetail
      lastName={lastName}
      legCode={entry.legCode}
      reservationCode={reservationCode}
    />
  );
  // With a banner, a `cancelled` step gives true and the card is left out, while a `pay` step
  // gives false and keeps its card.
  const isTold = hasBanner && step !== null && TOLD_BY_BANNER.includes(step.kind);
  if (!step || isTold) return buttons;
  const { icon, needsHelp } = LOOKS[step.kind];
  // At most one of the two extra buttons appears, and paying wins. A `pay` step with a known way
  // to pay shows that button; without one, `needsHelp` brings the contact button instead. A `wait`
  // step without a way to pay gets neither.
  return (
    <NoticeCard
      testID="tripDetail_nextStep"
      icon={icon}
      title={asIs(step.title)}
      detail={asIs(step.detail)}
      tone={MARKS[step.tone]}
    >
      {pay && <AppButton copyID={pay.label} onPress={pay.onPress} />}
      {needsHelp && !pay && (
        <AppButton copyID="TH_RERAVOZOZ_MULTIPLETICKETS_BUTTON" onPress={() => openContact(navigation)} />
      )}
      {buttons}
    </NoticeCard>
  );
}
