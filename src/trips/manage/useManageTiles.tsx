import type { ReactElement } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import type { CopyId } from '@/core/copy/dictionary';
import { useMinute } from '@/core/dates/useMinute';
import { FLIGHT_STATUS, isEarlyOrDelayed } from '@/core/reservation/flightStatus';
import CustomIcon from '@/icons/CustomIcon';
import { REFUND_OPENS_AFTER } from '@/irops/refund/useRefundsEligibility';
import { useElegibilityIrops } from '@/irops/rules/useElegibilityIrops';
import { useIropsViewModel } from '@/irops/rules/useIropsViewModel';
import { usePaxOffLoadModal } from '@/irops/shell/check-in/PaxOffLoadModal';
import { useVisit } from '@/reservation/data/useVisit';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { hasSeveralTickets } from '@/reservation/model/offers';
import type { PressedButton } from '@/telemetry/trips/pressButtonIropsMetrics';
import { pressButtonIropsMetrics } from '@/telemetry/trips/pressButtonIropsMetrics';
import type { ManageFlow } from './useTripFlows';
import { useTripFlows } from './useTripFlows';

export interface Eligibility {
  isEligible: boolean;
  /** Why the answer is no, for the statistics. */
  reason?: string;
}

/** The check whether the trip may be changed. It tells the traveller if not, as that of a refund does. */
interface VoluntaryChangesEligibility {
  validateVoluntaryChangesEligibility: () => Promise<Eligibility>;
  /** It need not be asked: the trip cannot be changed. */
  disableEligibilityRefetch: boolean;
  /** Why the trip can't be changed. */
  whyNot?: CopyId;
  isValidatingEligibility: boolean;
}

export interface RefundsEligibility {
  isRefundable: () => Promise<Eligibility>;
  isValidatingRefund: boolean;
  /** Whether the traveller gets the refund within the app; all others are led to the web. */
  isLoggedInAndIsNationalCurrency: boolean;
}

export interface ManageSettings {
  /** The disruption of the trip, if any, is still handled by sales. */
  isCommercial?: boolean;
  isLoading?: boolean;
  /** Bags that were held and not paid are being given back: the baggage has to wait. */
  isLoadingRollbackBaggage?: boolean;
  isLoadingSeats?: boolean;
  /** Name of the screen around the tiles, for the statistics. */
  screen?: string;
}

interface ManageTile {
  icon: ReactElement;
  title: CopyId;
  isDisabled: boolean;
  /** Why the tile is disabled, where nothing else on the screen says so. */
  whyNot?: CopyId;
  isLoading: boolean;
  onPress: () => void;
}

interface Check {
  buttonLabel: string;
  ask: () => Promise<Eligibility>;
  /** What opens after a good answer. */
  flow?: ManageFlow;
  /** The least time from the press to the opening of the flow, in milliseconds. */
  wait?: number;
  /** It changes the flights of the whole party, who give up their check-in first. A refund asks for whose ticket it is. */
  isForAll?: boolean;
}

const ICONS = {
  seats: 'SystemManageSeat24',
  bags: 'SystemManageBaggage24',
  extras: 'SystemManageExtras24',
  special: 'SystemManageSpecialRequest24',
  modify: 'SystemControlsEdit24',
  refund: 'SystemManageRefund24',
} as const;

type ManageKey = keyof typeof ICONS;

const REFUND = 'IROPS_REFUNDS_RETURN_FLIGHT';

/** The tiles of a trip, given what the checks for changes and refunds say. */
export function useManageTiles(
  trip: FlightDetail,
  settings: ManageSettings,
  changes: VoluntaryChangesEligibility,
  refunds: RefundsEligibility,
): Partial<Record<ManageKey, ManageTile>> {
  const { isCommercial, isLoading = false, isLoadingRollbackBaggage, isLoadingSeats, screen } = settings;
  const storefront = useStorefront();
  const now = useMinute();
  const openFlow = useTripFlows();
  const { lastName, reservationCode } = trip;
  const startVisit = useVisit(reservationCode);
  const checkinRemoval = usePaxOffLoadModal();

  // Nobody pays to change what the airline has changed: the way to other flights is the disruption's own.
  const disruption = useIropsViewModel({ currentPnrCode: reservationCode, lastName });
  const effect = disruption.isOnlyPolicy ? '' : disruption.typeDisclaimerEffect;
  const isCanceled = effect === FLIGHT_STATUS.CANCELLED;
  const isDelayed = isEarlyOrDelayed(effect);
  // The notice asks, and says itself why nothing can be changed.
  const { reason: refusal } = useElegibilityIrops({
    currentPnrCode: reservationCode,
    involuntaryExchange: true,
    lastName,
  });
  const hasMultipleTickets = hasSeveralTickets(trip, storefront);
  const hasBagsOnHold = trip.getAncillariesONHOLD().totalOnHold > 0;

  const trackMetrics = (buttonLabel: string, answer: PressedButton = {}): void => {
    const isRefund = buttonLabel === REFUND;
    pressButtonIropsMetrics({
      buttonLabel,
      flow: 'Irops',
      isCanceled,
      isDelayed,
      isCommercialWindow: isCommercial,
      isNativeRefundFlow: isRefund && !storefront.redirectRefundsToWeb,
      redirectRefundsToWeb: isRefund && storefront.redirectRefundsToWeb,
      lastName,
      reservationCode,
      screen,
      transactionId: trip.transactionId,
      ...answer,
    });
  };

  /** Asks whether a flow may be used, and opens it unless the traveller has left the trip by then. */
  const validateEligibility = async ({
    ask,
    buttonLabel,
    flow,
    isForAll,
    wait = 0,
  }: Check): Promise<void> => {
    const ifStillHere = startVisit();
    const pressedAt = Date.now();
    const isDomestic = trip.getFirstLegAvailable(now)?.legEntity === 'DOM';
    // A check that fails has told the traveller what went wrong.
    const answer = await ask().catch(() => undefined);
    if (!answer) return;
    const { isEligible, reason } = answer;
    trackMetrics(buttonLabel, { isEligibleToRefund: isEligible, reason, isDomestic });
    if (!isEligible || !flow) return;
    const removal = { trip, involuntaryExchange: isCanceled || isDelayed, metrics: { screen } };
    const isFree = !isForAll || ((await checkinRemoval?.showPaxOffLoadModal(removal)) ?? true);
    if (isFree) ifStillHere(() => openFlow(flow), pressedAt + wait - Date.now());
  };

  const tile = (key: ManageKey, title: CopyId, flow: ManageFlow): ManageTile => ({
    icon: <CustomIcon name={ICONS[key]} />,
    title,
    isDisabled: false,
    isLoading,
    onPress: () => {
      trackMetrics(title);
      openFlow(flow);
    },
  });

  const refund: ManageTile = {
    ...tile('refund', REFUND, 'REFUND_TRIP'),
    isLoading: isLoading || refunds.isValidatingRefund,
    onPress: () =>
      validateEligibility({
        ask: refunds.isRefundable,
        buttonLabel: REFUND,
        // The check shows all others where they get their refund.
        flow: refunds.isLoggedInAndIsNationalCurrency ? 'REFUND_TRIP' : undefined,
        wait: REFUND_OPENS_AFTER,
      }),
  };

  const whyNoChange = (): CopyId | undefined => {
    if (!storefront.showVoluntaryChanges) return 'TH_MANAGE_OFF';
    if (!isDelayed && !isCanceled) return changes.whyNot;
    return refusal ? undefined : 'TH_MANAGE_CHANGE_ABOVE';
  };

  const closed = trip.hasNoFlightLeft(now) && ({ isDisabled: true, whyNot: 'TH_MANAGE_NO_FLIGHT' } as const);

  return {
    seats: {
      ...tile('seats', 'TH_RERAVOZOZ_MANAGE_SEATS', 'MANAGE_SEATS'),
      isDisabled: !storefront.showManageSeats || hasMultipleTickets,
      whyNot: storefront.showManageSeats ? undefined : 'TH_MANAGE_OFF',
      isLoading: isLoading || isLoadingSeats === true,
      ...closed,
    },
    bags: {
      ...tile('bags', 'TH_RERAVOZOZ_MANAGE_BAGGAGE', 'MANAGE_BAGGAGE'),
      isDisabled: !storefront.showManageBaggage || hasMultipleTickets,
      whyNot: storefront.showManageBaggage ? undefined : 'TH_MANAGE_OFF',
      isLoading: isLoading || (hasBagsOnHold && isLoadingRollbackBaggage === true),
      ...closed,
    },
    extras: { ...tile('extras', 'TH_RERAVOZOZ_MANAGE_EXTRAS', 'MANAGE_EXTRAS'), ...closed },
    special: { ...tile('special', 'TH_SPECIAL_SERVICES_SR_TITLE', 'SPECIAL_REQUEST'), ...closed },
    modify: {
      ...tile('modify', 'TH_RERAVOZOZ_MODIFY_TRIP', 'MODIFY_TRIP'),
      isDisabled:
        !storefront.showVoluntaryChanges || changes.disableEligibilityRefetch || isDelayed || isCanceled,
      whyNot: whyNoChange(),
      isLoading: isLoading || changes.isValidatingEligibility,
      onPress: () =>
        validateEligibility({
          ask: changes.validateVoluntaryChangesEligibility,
          buttonLabel: 'ModifyTrip',
          flow: 'MODIFY_TRIP',
          isForAll: true,
        }),
      ...closed,
    },
    // Nothing was paid yet for a trip that is only held.
    ...(storefront.showRefundButton && !trip.isOnHold() && { refund }),
  };
}
