/*
 * Works out which flight and which passenger are in front, whether seats can be chosen there, and
 * what happens when one is taken, and hands this to the screen as one flow. The state of the
 * flight decides whether map and benefits are fetched; these and the cart then decide what is
 * offered for a seat. Taking a seat leads to a corporate redemption, a benefit redemption or the
 * cart, and paying first looks for anything in the cart that a benefit covers. Once a map has
 * arrived, its flight is stored as the picked one.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { addAmounts } from '@/core/money/addAmounts';
import { useNavigation } from '@/core/navigation/navigation';
import { useBenefitsUnified } from '@/extras/benefits/useBenefitsUnified';
import { payWithCardAlert } from '@/extras/cart/payWithCardAlert';
import { useCart } from '@/extras/cart/useCart';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { CorporateType } from '@/reservation/model/vocabulary';
import { reravoZozQualtric } from '@/telemetry/surveys/tripSurvey';
import {
  navigateSeatMapToRedeemBaggage,
  navigateSeatMapToReviewAndPay,
} from '../../manage-seats/navigateSeats';
import { getFareFamilyClass } from '../../model/fareRules';
import { cartSeatEntry, partyOfTrip } from '../../model/party';
import type { SectionSeat } from '../../model/SeatMapDetail';
import type { SeatMapParams } from '../../routes';
import { seatBenefitOf } from '../../select-seat/seatBenefit';
import { replacedSeatOf } from '../../services/seatSelectionRequestModel';
import { useSeatMapViewModel } from '../../services/useSeatMapViewModel';
import type { SeatFlow, SeatOffer, TakenSeat } from '../seatFlow';
import { notLoaded, TypeFlowSeatmap } from '../seatFlow';
import { firstToSeat, segmentsOf, tripProblemOf } from './tripProblem';
import { useFreeInCart } from './useFreeInCart';
import { useLostSeats } from './useLostSeats';
import { useSaveSeats } from './useSaveSeats';
import { useSeatMapBalanceViewController } from './useSeatMapBalanceViewController';

/** The seats of the trip in progress: who chooses on which flight, and what becomes of a seat that is taken. */
export function useSeatmapViewController(params: SeatMapParams, isSectionList: boolean) {
  const navigation = useNavigation();
  const now = useMinute();
  const rules = useStorefront();
  const { currentFlight, isLoading, reravoZozEvents } = useFlightDetail();
  const { addLoyalty, cart, changeOrAddSeat, removeSeatFromCart } = useCart();
  const { isMember, userPoints } = useSeatMapBalanceViewController();

  // The state holds only codes, so that flight and passenger are always those of the reservation as it is now.
  const [openedAt] = useState(now);
  const [pickedSegment, changeSegment] = useState<string>();
  const [pickedPassenger, selectPassenger] = useState<string>();
  const { arrivalAirport = '', departureAirport = '' } = params;
  // The flight to start with: the one named by its code, else by its airports, else the first that
  // can be chosen. That last search uses the time of opening, so the passing minutes alone cannot
  // move the user to another flight.
  const opening =
    currentFlight.getSegmentBySegmentCode(params.segmentCode) ??
    currentFlight.getSegmentByAirports(departureAirport, arrivalAirport) ??
    firstToSeat(openedAt, currentFlight, { isSectionList, rules });
  const segment = currentFlight.getSegmentBySegmentCode(pickedSegment) ?? opening;
  const segmentCode = segment?.segmentCode ?? '';
  const party = partyOfTrip(currentFlight);
  // currentPassenger is a position in the reservation and not a name number; a pick made on the
  // screen wins over it.
  const asked =
    pickedPassenger ?? currentFlight.passengers[params.currentPassenger ?? 0]?.passengerNameNumber;
  // Somebody who is not in the party gives way to its first member, and an empty party gives an
  // empty string.
  const passengerNameNumber =
    (party.find((member) => member.passengerNameNumber === asked) ?? party[0])?.passengerNameNumber ?? '';

  // The timetable of a flight that another one has replaced closes nothing.
  const isErrorDate = params.isErrorDate && segmentCode === opening?.segmentCode && !segment?.isReplaced();
  const legCode = currentFlight.getLegCodeBySegment(segmentCode);
  const closed = tripProblemOf(now, currentFlight, segment, { isErrorDate, isSectionList, rules });
  const segments = segmentsOf(currentFlight);
  // With the second of three flights in front, findIndex gives 1 and the search starts at index 2.
  // A flight that is not found gives -1, so the search then covers the whole trip. isErrorDate is
  // left out, as it concerns only the opening flight.
  const next = segments
    .slice(segments.findIndex((each) => each.segmentCode === segmentCode) + 1)
    .find((each) => !tripProblemOf(now, currentFlight, each, { isSectionList, rules }));
  const {
    data: map,
    error,
    isFetching,
    retrieveSeatMap,
  } = useSeatMapViewModel(currentFlight, segmentCode, { enabled: !closed, isSectionList });
  // A flight whose seats are on show stays in front, whatever becomes of it.
  if (map && !pickedSegment) changeSegment(segmentCode);
  const logError = useEffectEvent((failure: unknown) => reravoZozEvents.logErrorApi('SEAT_MAP', failure));
  useEffect(() => {
    if (error) logError(error);
  }, [error]);

  useLostSeats(map, segmentCode);
  const freeInCart = useFreeInCart();
  const { isSavingCart, offerFreeSeat, onRedeeemSeatCorporate, onRedeemSeat, selectSeat } =
    useSaveSeats(retrieveSeatMap);

  // Each press settles one thing: a free seat first, then a free bag, and the payment only when
  // neither is left.
  function reviewAndPay(): void {
    const freeSeat = freeInCart.freeSeat();
    if (freeSeat) {
      offerFreeSeat(freeSeat);
      return;
    }
    const freeBagOwner = freeInCart.freeBagOwner();
    if (freeBagOwner) {
      navigateSeatMapToRedeemBaggage(freeBagOwner, navigation);
      return;
    }
    // The seat maps are asked for again on the way back from the payment, which may have found a seat gone.
    const stop = navigation.addListener('focus', () => {
      // Removes the listener on its first call, so that later returns to the map do not fetch
      // again because of it.
      stop();
      queryClient.invalidateQueries({ queryKey: ['getSeatmap'] });
    });
    navigateSeatMapToReviewAndPay(segmentCode, navigation);
  }

  // Once the cart has its rates this is false, and the effect below does nothing more.
  const lacksRates = cart !== undefined && !cart.loyalty;
  const setRates = useEffectEvent(addLoyalty);
  useEffect(() => {
    if (!map?.seatMap.length || !lacksRates) return;
    const { localToUSDcurrencyRate = 0, rateUsdMxn = 0, rateUsdPP = 0 } = map;
    setRates({ localToUSDcurrencyRate, rateUsdMxn, rateUsdPP });
  }, [lacksRates, map]);

  const benefits = useBenefitsUnified({
    isBag: false,
    isSeat: true,
    passengerNameNumber,
    segmentCode,
    startFetching: !closed,
  });

  const cartSeats = (cart?.passengers ?? []).flatMap(({ passengerNameNumber: nameNumber, seats }) =>
    seats.map((seat) => ({ nameNumber, seat })),
  );
  const own = cartSeats.find(
    ({ nameNumber, seat }) => nameNumber === passengerNameNumber && seat.segmentCode === segmentCode,
  );
  const pointsAvailable = isMember && map?.seatMap[0]?.pointsAvailable === true;
  // A new seat takes the place of the one in the cart, and the points for that one come back.
  const freed = own && !own.seat.isCashPayment ? own.seat.totalCPPoints : 0;
  // With 10,000 points and a cart of 6,000, of which 4,000 are for the seat to be replaced, 8,000
  // remain. An unknown balance stays undefined, so that it is not taken for zero.
  const remaining =
    userPoints === undefined
      ? undefined
      : Math.max(0, addAmounts([userPoints, -(cart?.totalPoints ?? 0), freed]));

  // A seat with a price does not count as corporate, even on a corporate trip.
  const isCorporate = ({ seat }: SectionSeat): boolean =>
    !seat.choice?.currency?.total && currentFlight.getCorporateType() === CorporateType.CORPORATE;
  // Zero stands for a seat that cannot be paid with points.
  const pointsOf = ({ seat }: SectionSeat): number =>
    (pointsAvailable && seat.choice?.currency?.totalCPPoints) || 0;

  // Puts corporate before benefit before price, as takeSeat does. Keep the two in step, or the
  // user gets something other than what was offered.
  function offerOf(tapped: SectionSeat): SeatOffer {
    if (isCorporate(tapped)) return { benefit: 'TH_CORPORATE_TRIP' };
    if (benefits.isLoading) return { isLoading: true };
    const benefit = seatBenefitOf(benefits.benefitsCore, tapped.sectionCode);
    if (benefit) return { benefit: benefit.name };
    return {
      points: pointsOf(tapped) > 0 ? { remaining } : undefined,
      retryBenefits: benefits.isError ? benefits.refetch : undefined,
    };
  }

  // Returns false when the alert has to ask about the card first, as the seat is not in the cart
  // then. If a seat needs 5,000 points, a remaining balance of 4,999 leads to the alert and 5,000
  // does not.
  function selectSeatPaymentMethod(taken: TakenSeat): boolean {
    const { isCashPayment, payWithCard, seat, sectionCode } = taken;
    const points = pointsOf(taken);
    // Too few points lead to the card. An unknown balance does not: the payment checks it.
    if (!isCashPayment && (points === 0 || (remaining !== undefined && remaining < points))) {
      payWithCardAlert({ onPress: payWithCard });
      return false;
    }
    changeOrAddSeat({
      ...replacedSeatOf(currentFlight, passengerNameNumber, segmentCode),
      currentLegCode: legCode,
      currentSegmentCode: segmentCode,
      isCashPayment,
      passengerId: passengerNameNumber,
      seat,
      sectionCode,
      subcodeProductZqr: seat.subcodeProductZqr,
    });
    reravoZozQualtric({ currentFlight, legCode });
    return true;
  }

  // A map that is already there outlives a failed refetch, and while a new attempt runs the error
  // is withdrawn. In the flow, a closed flight takes precedence over this problem.
  const failed = error && !map && !isFetching ? notLoaded(retrieveSeatMap) : undefined;
  const flow: SeatFlow = {
    flow: TypeFlowSeatmap.TRAVEL_HUB,
    segment: segment && {
      segmentCode,
      aircraftType: segment.getFlightToday().aircraftType,
      bookingClass: segment.bookingClass,
      fareFamily: segment.fareFamily,
      operatingCarrier: segment.getFlightToday().operatingCarrier,
    },
    fareClass: getFareFamilyClass(currentFlight, segmentCode, legCode),
    map,
    problem: isLoading ? undefined : (closed ?? failed),
    isNewBF: currentFlight.isNewBF,
    showPointsAvailable: pointsAvailable,
    party,
    passengerNameNumber,
    selectPassenger,
    allSeatsinCart: cartSeats.map(({ nameNumber, seat }) =>
      cartSeatEntry(nameNumber, seat.segmentCode, seat.seatCode),
    ),
    isLocked: isSavingCart,
    offerOf,
    takeSeat: async (taken) => {
      const { retry, seat, sectionCode } = taken;
      const placed = { nameNumber: passengerNameNumber, seat, sectionCode, segmentCode };
      if (isCorporate(taken)) return onRedeeemSeatCorporate(placed);
      const benefit = seatBenefitOf(benefits.benefitsCore, sectionCode);
      return benefit ? onRedeemSeat(placed, benefit.redemptionType, retry) : selectSeatPaymentMethod(taken);
    },
    // Takes out only the seat in the cart; one that the reservation holds is not touched.
    removeSeat: () => own && removeSeatFromCart(own),
  };
  return {
    flow,
    segment,
    changeSegment,
    /** Missing on the last flight whose seats can be chosen. */
    showNextFlight: next && (() => changeSegment(next.segmentCode)),
    reviewAndPay,
    selectSeat,
    isSavingCart,
  };
}
