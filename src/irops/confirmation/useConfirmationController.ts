import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAirports } from '@/core/cms/airports/useAirports';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { ModifyTripScreens } from '@/core/navigation/iropsScreens';
import { navigatePaymentConfirmationToReravoZoz } from '@/core/navigation/navigatePayment';
import type { Navigation } from '@/core/navigation/navigation';
import { openContact } from '@/core/navigation/openContact';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { errorsDisclaimerConfirmation } from '@/core/reservation/disruption';
import { routeLabel } from '@/core/text/signs';
import { refreshTrip } from '@/payments/checkout/reloadTrip';
import { useTripOfPayment } from '@/payments/checkout/useTripOfPayment';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { legStateOf } from '@/reservation/model/tripState';
import { useExchangeOutcome } from '../exchange/exchangeOutcome';
import { resetExchange } from '../exchange/session';
import type { ConfirmationParams } from '../routes';
import { useIropsViewModel } from '../rules/useIropsViewModel';
import { useModifyTripMetrics } from '../rules/useModifyTripMetrics';
import { useBonus } from './bonus';

/** The end of both ways to new flights: what was booked, and what came along. */
export function useConfirmationController(
  navigation: Navigation,
  { isElegibleForBonus = false, isVoluntaryFlow = false }: Partial<ConfirmationParams> = {},
) {
  const [outcome] = useState(useExchangeOutcome());
  const { currentFlight } = useTripOfPayment(outcome?.reservationCode);
  const now = useMinute();
  const { city } = useAirports();
  const { showVoucherConfirmationIropsComponent, timeOperatingWindow } = useStorefront();
  const { setSelectedLegCode } = useReservationFlow();
  const { sendMetrics } = useModifyTripMetrics();

  const legs = (outcome?.legCodes ?? []).flatMap((code) => currentFlight.getLegByCode(code) ?? []);
  const { lastName, reservationCode: currentPnrCode } = currentFlight;
  const { isCommercial } = useIropsViewModel({ currentPnrCode, lastName });
  const [first] = legs;
  const traveler = currentFlight.passengers2.find((passenger) => !passenger.isRefunded());
  const legCode = first?.legCode ?? '';
  // Of a leg that was flown in part, the rest is new.
  const flights = currentFlight.getFlightsToFly(now, legCode);
  const origin = flights[0]?.departureAirport ?? first?.getEnds().origin ?? '';
  const destination = flights.at(-1)?.arrivalAirport ?? first?.getEnds().destination ?? '';

  // The promotions at the foot of the screen are those of the leg in progress: that is the new one from now on.
  const follow = useEffectEvent(() => setSelectedLegCode(legCode));
  useEffect(() => {
    if (legCode) follow();
  }, [legCode]);

  const exit = useRef(() => navigatePaymentConfirmationToReravoZoz(navigation));
  const goToTrip = useNoWayBack(() => {
    if (isVoluntaryFlow)
      sendMetrics({ buttonLabel: 'FinishModifyFlow', screen: ModifyTripScreens.CONFIRMATION_MODIFY_TRIP });
    resetExchange();
    // The trip may still be shown with its old flights, as the reload after the exchange may have failed.
    refreshTrip(currentFlight);
    exit.current();
  });

  return {
    outcome,
    currentFlight,
    legs,
    legCode,
    isCommercial,
    isVoluntaryFlow,
    goToTrip,
    /** Leaves for those who can help with what did not come along. */
    contact: (): void => {
      exit.current = () => openContact(navigation);
      goToTrip();
    },
    route: routeLabel(origin, destination),
    cities: { origin: city(origin) || origin, destination: city(destination) || destination },
    firstName: traveler?.getDisplayFirstName() ?? '',
    isCheckinWindow: currentFlight.isCKIAvailableByLeg(now, legCode),
    /** Not once everybody is checked in: the way back from check-in leads here again. */
    canCheckIn: first !== undefined && legStateOf(now, currentFlight, first).step?.kind === 'checkin',
    warnings: outcome
      ? errorsDisclaimerConfirmation(outcome.reattachment).filter(({ hasError }) => hasError)
      : [],
    points: useBonus(currentFlight, legCode, isElegibleForBonus),
    /** Something to eat is for those who leave soon, as they wait at the airport. */
    showVoucher:
      showVoucherConfirmationIropsComponent &&
      !isVoluntaryFlow &&
      legCode !== '' &&
      currentFlight.isLegInOperatingWindow(now, legCode, timeOperatingWindow),
  };
}
