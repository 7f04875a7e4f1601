/*
 * Works out which benefits can pay for the free bags, holds the choice and sends the redemption. A
 * press on confirm runs onAncillariesUpdate, which checks the ticket, raises the busy flags and
 * calls send. That puts the update and waits for it to be confirmed; if this fails, it reloads the
 * trip to see what went through after all. True from send leaves the screen, false opens an alert
 * whose button tries again.
 */
import { useRef, useState } from 'react';
import { showGenericAlert } from '@/core/alerts/alerts';
import type { CopyId } from '@/core/copy/dictionary';
import { translate } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { Status } from '@/core/reservation/bagCodes';
import { useToast } from '@/design-system/components/toasts/useToast';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { ExtraRecord, PassengerRecord } from '@/reservation/model/record';
import { confirmed, soon } from '@/reservation/services/reservationUpdate';
import { logReravoZozEvent } from '@/telemetry/screens/tripHubEvent';
import type { RedeemBagsRequest } from '../../services/ancillariesUpdate';
import { putAncillariesUpdate, toApiModel } from '../../services/ancillariesUpdate';
import type { TripBaggage } from '../TripBaggage';
import type { RedemptionEntry } from './redemptions';
import { redemptionListOf, reedemBagAnalyticData } from './redemptions';

const isRedeemed = (bag: ExtraRecord) =>
  bag.isRedemptionCobrand || bag.isRedemptionFF || bag.isRedemptionTier;

/** The passenger with the bags that were asked for. */
function withRedeemed(passenger: PassengerRecord, { travelerInfo }: RedeemBagsRequest): PassengerRecord {
  // Passengers the request doesn't name are returned as they are.
  const traveller = travelerInfo.find(({ nameNumber }) => nameNumber === passenger.passengerNameNumber);
  if (!traveller) return passenger;
  const bags = traveller.ancillaries.map(
    ({ ancillary: { rficSubcode, ...ancillary }, segmentCode }): ExtraRecord => ({
      ...ancillary,
      id: '',
      code: rficSubcode,
      status: Status.PAID,
      nameDescription: '',
      currency: {},
      emd: '',
      passengerId: passenger.id,
      segmentCode,
    }),
  );
  // Builds a new record instead of pushing into the old one, so the passenger passed in stays
  // unchanged. Missing ancillaries count as an empty list.
  return { ...passenger, ancillaries: [...(passenger.ancillaries ?? []), ...bags] };
}

/** Which benefits can pay for a passenger's free bags, and the redeeming of the chosen one. */
export function useRedeemBaggageController(baggage: TripBaggage, passengerNameNumber: string) {
  const navigation = useNavigation();
  const { addToast } = useToast();
  const { refetchAddTrip } = useFlightDetail();
  const { trip } = baggage.sources;
  const passenger = trip.getPaxByNameNumber2(passengerNameNumber);
  const free = baggage.freeBags(passengerNameNumber);
  const listOn = (legCode = '') =>
    redemptionListOf(baggage.coreOf(passengerNameNumber, legCode), passenger?.getBeneficiaryTier());
  // The options come from the leg of the first free bag; other legs may offer fewer, which the
  // filter on bags below deals with.
  const redemptionList = listOn(free[0]?.legCode);

  // Using up one of several benefits is the traveller's choice to make.
  const [chosenType, setChosenType] = useState(
    redemptionList.length === 1 ? redemptionList[0]?.redemptionType : undefined,
  );
  const chosen = redemptionList.find(({ redemptionType }) => redemptionType === chosenType);
  // Keeps the legs where the chosen benefit is on offer, and all of them while nothing is chosen.
  // If leg A offers card and tier but leg B only tier, choosing the card leaves A, and choosing
  // the tier leaves both.
  const bags = free.filter(
    ({ legCode }) =>
      !chosenType || listOn(legCode).some(({ redemptionType }) => redemptionType === chosenType),
  );
  const [isBusy, setIsBusy] = useState(false);
  // Checked by the press itself, since isBusy from an earlier render may still be false.
  const isAtWork = useRef(false);

  const leave = (): void => {
    // The traveller may have gone back during the request; another goBack would then close a
    // different screen.
    if (navigation.isFocused()) navigation.goBack();
  };

  const showError = (description: CopyId, retry: () => void): void =>
    showGenericAlert({
      title: 'GENERAL_ALERT_ERROROCCURRED',
      description,
      confirmText: translate('GENERAL_ERROR_BUTTON_TRY'),
      confirmAction: retry,
      cancelText: translate('GENERAL_CLOSE'),
      cancelStyle: 'cancel',
      hasSessionId: false,
    });

  /** Redeems the bags; true once the traveller has nothing left to do here. */
  const send = async ({ redemption, redemptionType }: RedemptionEntry): Promise<boolean> => {
    const request = toApiModel(trip, { bags, passengerNameNumber, redemptionType });
    const redeem = async (): Promise<void> => {
      const travellers = await putAncillariesUpdate(request);
      const named = travellers.flatMap(({ ancillaries }) => ancillaries);
      // An answer that names travellers must have at least as many ancillaries as bags were asked
      // for: 1 for 2 bags throws. An answer with no travellers passes here and is left to the
      // confirmation.
      if (travellers.length > 0 && named.length < bags.length) throw new Error('The answer lacks a bag');
    };
    // Each leg asked for needs at least one paid bag marked as redeemed. If the passenger isn't
    // found the result is undefined, which counts as not there.
    const areThere = (now: FlightDetail): boolean =>
      bags.every(({ legCode }) =>
        now
          .getPaxByNameNumber2(passengerNameNumber)
          ?.getAllPaidBaggageByLegCode(now.getSegmentsIdSByLegCode(legCode))
          .some(isRedeemed),
      );
    const isDone = await confirmed({
      trip,
      changes: `free bags ${passengerNameNumber} ${bags.map(({ legCode }) => legCode)}`,
      send: redeem,
      shows: areThere,
      put: (held) => withRedeemed(held, request),
    }).then(
      () => true,
      () => false,
    );
    // The trip is reloaded only after a failure. On success this is built from undefined and isn't
    // looked at, because isDone settles the next condition.
    const after = new FlightDetail(isDone ? undefined : (await soon(refetchAddTrip()))?.data);

    // The second half covers a request that failed on its way back although the bags were booked.
    if (isDone || areThere(after)) {
      const card = baggage.coreOf(passengerNameNumber, bags[0]?.legCode ?? '')?.cobrandCode;
      // Not awaited, so the toast and the way out don't wait for analytics.
      reedemBagAnalyticData(trip, redemption, card, passengerNameNumber);
      addToast({ text2: 'TH_BAGS_REDEEM_DONE' });
      return true;
    }
    // Not every bag is there by now. If the trip shows no redeemed bag for the passenger, false
    // lets the caller offer another try. If it shows some, say 1 of 2, a retry would ask for the
    // booked one again, so the alert below has only a close button and the screen is left.
    if (!after.hasRedeemBags(passengerNameNumber)) return false;
    showGenericAlert({
      title: 'GENERAL_ALERT_ERROROCCURRED',
      description: 'TH_BAGS_REDEEM_PARTLY',
      confirmText: translate('GENERAL_CLOSE'),
      hasSessionId: false,
    });
    return true;
  };

  async function onAncillariesUpdate(): Promise<void> {
    if (isAtWork.current || !chosen) return;
    // A passenger who wasn't found counts as having no ticket. This comes before the flags are
    // raised, so the alert's retry isn't turned away by isAtWork.
    if (!passenger?.ticketInfo.eticket) {
      const { lastName, reservationCode, transactionId } = trip;
      const customAttributes = { flow: 'reedemBaggage' };
      logReravoZozEvent({
        name: 'ticketInfoError',
        customAttributes,
        lastName,
        reservationCode,
        transactionId,
      });
      showError('TH_BAGS_REDEEM_NO_TICKET', onAncillariesUpdate);
      return;
    }
    isAtWork.current = true;
    setIsBusy(true);
    // On true both flags stay up, so a press during the way out can't send the request twice.
    if (await send(chosen)) return leave();
    isAtWork.current = false;
    setIsBusy(false);
    // The retry runs this same closure, with the bags and benefit of the failed attempt. The flags
    // have to be lowered first, or it would return at once.
    showError('TH_BAGS_REDEEM_FAILED', onAncillariesUpdate);
  }

  return {
    redemptionList,
    chosen,
    choose: ({ redemptionType }: RedemptionEntry): void => setChosenType(redemptionType),
    legs: bags.flatMap(({ legCode }) => trip.getLegByCode(legCode) ?? []),
    isBusy,
    onAncillariesUpdate,
  };
}
