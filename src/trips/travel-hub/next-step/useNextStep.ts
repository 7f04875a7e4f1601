import { useAirports } from '@/core/cms/airports/useAirports';
import { useTranslate } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useFlightStatus } from '@/reservation/data/useFlightStatus';
import { useSimpleReravoZozController } from '@/reservation/leg-card/useSimpleReravoZozController';
import { useFakeOnHold, useUnpaidInfoController } from '../../list/card/useUnpaidInfoController';
import { nextStepOf } from './nextStep';

/** The next thing to do for a leg, and how to pay where that is it. */
export function useNextStep(entry: LegEntry) {
  const translateNow = useTranslate();
  const { city } = useAirports();
  const { currentFlight } = useFlightDetail();
  const unpaid = useUnpaidInfoController({ reservation: currentFlight });
  const { onPressPayNow } = useFakeOnHold({ reservation: currentFlight });
  const { status } = useSimpleReravoZozController({ legInfo: entry });
  const { flightStatus } = useFlightStatus({ legCode: entry.legCode, showGate: true });
  const hasTimeLimit = currentFlight.ticketTimeLimit > 0;
  const pay = hasTimeLimit ? (unpaid.showPaidButton ? unpaid.onPressPay : undefined) : onPressPayNow;
  const isPaidOnWeb = !hasTimeLimit || unpaid.showExternalIcon;
  return {
    step: nextStepOf({
      flight: currentFlight,
      leg: entry.leg,
      status,
      live: flightStatus,
      city: city(entry.arrivalAirport) || entry.arrivalAirport,
      timeToPay: hasTimeLimit ? unpaid.displayRemainingTime : '',
      paidIn: pay && (isPaidOnWeb ? 'web' : 'app'),
      now: useMinute(),
      translateNow,
    }),
    pay,
  };
}
