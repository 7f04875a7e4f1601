import { useAirports } from '@/core/cms/airports/useAirports';
import { useTranslate } from '@/core/copy/translate';
import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useFlightStatus } from '@/reservation/data/useFlightStatus';
import { useTripState } from '@/reservation/data/useTripState';
import { stepWordsOf, toneOfStep } from '@/reservation/leg-card/stepWords';
import { useFakeOnHold, useUnpaidInfoController } from '../../list/card/useUnpaidInfoController';

/** The next thing to do for a leg, and how to pay where that is it and the app knows a way. */
export function useNextStep({ arrivalAirport, legCode }: LegEntry) {
  const translateNow = useTranslate();
  const { city } = useAirports();
  const { currentFlight } = useFlightDetail();
  const unpaid = useUnpaidInfoController({ reservation: currentFlight });
  const { onPressPayNow } = useFakeOnHold({ reservation: currentFlight });
  const step = useTripState().legs.find(({ leg }) => leg.legCode === legCode)?.step;
  // Asks for a fresher word on the gate than other screens need; it reaches the trip by itself.
  useFlightStatus({ legCode, showGate: true });
  if (!step) return { step: null };

  const cityOf = (airport: string): string => city(airport) || airport;
  const words = stepWordsOf(step, cityOf(arrivalAirport), translateNow, cityOf);
  const shown = { ...words, kind: step.kind, tone: toneOfStep(step) };
  if (step.kind !== 'pay') return { step: shown };

  const hasTimeLimit = step.minutesLeft !== null;
  if (hasTimeLimit && !unpaid.showPaidButton) return { step: shown };
  const where = !hasTimeLimit || unpaid.showExternalIcon ? translateNow('TH_NEXT_UNPAID_ON_WEB') : '';
  return {
    step: { ...shown, detail: `${words.detail} ${where}`.trim() },
    pay: { label: unpaid.payLabel, onPress: hasTimeLimit ? unpaid.onPressPay : onPressPayNow },
  };
}
