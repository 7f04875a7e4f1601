/*
 * Asks which bags a trip can buy and checks the answer. `toApiModel` picks the legs and
 * travellers, the service splits that model between headers, body and monitoring, and `anOffer`
 * describes the answer that is accepted. The request type is derived from `toApiModel`, so a new
 * field there reaches the types by itself, but it is sent only once `body` or `headers` names it.
 */
import { commonHeaders } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { SSRCodes } from '@/core/reservation/bagCodes';
import { aFlag, aList, aNumber, anAnswerWithAny, aRecord, aText, maybe } from '@/core/validation/expected';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { WINDOW_LEG_STATUS } from '@/reservation/model/vocabulary';
import { fragmentStringToNewRelic } from '@/telemetry/requests/attributes';
import { toSafeText } from '@/telemetry/requests/redact';
import type { OfferAnswer } from '../model/Ancillaries';
import { flightOnOffer } from './flightOnOffer';
import { hasAnswered } from './hasAnswered';

/**
 * Typed as plain strings so that `includes` accepts whatever status a leg has; a leg with any
 * other status is not asked about.
 */
const OPEN_WINDOWS: readonly string[] = [WINDOW_LEG_STATUS.CKI, WINDOW_LEG_STATUS.MYB];

/** Asks for the bags of the open legs that the airline flies, for everybody with a seat. */
export const toApiModel = (trip: FlightDetail) => ({
  lastName: trip.lastName,
  legs: trip.legCollection
    .filter(
      ({ legCode, windowLegStatus }) =>
        trip.isSomeOperatedByZq(legCode) && OPEN_WINDOWS.includes(windowLegStatus),
    )
    .map(({ legCode, legRegion, segments, windowLegStatus }) => ({
      legCode,
      legRegion,
      segments: segments.map((segment) => ({
        ...flightOnOffer(segment),
        bookingCabin: segment.cabinClass.includes('PREMIUM') ? 'J' : 'Y',
        segmentNumber: trip.getSegmentNumberByCode(segment.segmentCode),
      })),
      windowLegStatus,
    })),
  reservationCode: trip.reservationCode,
  storeFront: 'mx',
  transactionId: trip.transactionId,
  travelerInfo: trip.passengers2
    .filter((passenger) => passenger.takesSeat())
    .map(({ passengerDetails, passengerInfo, passengerNameNumber, ssrs, ticketInfo }) => ({
      dateOfBirth: passengerInfo.dateOfBirth,
      firstName: passengerDetails.firstName,
      lastName: passengerDetails.lastName,
      loyaltyAccount: {
        frequentFlyerNumber: passengerInfo.ffNumber,
        frequentFlyerProgram: passengerInfo.ffProgram,
      },
      nameNumber: passengerNameNumber,
      ssrs: ssrs.some(({ code }) => code === SSRCodes.TKNE) ? SSRCodes.TKNE : '',
      ...(ticketInfo.eticket && { ticketNumber: ticketInfo.eticket }),
      type: passengerInfo.type,
    })),
});

export type OfferRequest = ReturnType<typeof toApiModel>;

/** A price without its total is left out: the bag is then not for sale on that leg. */
const legPrice = aRecord({
  legCode: aText,
  pointsAvailable: maybe(aFlag, false),
  currency: aRecord({
    currencyCode: maybe(aText, 'MXN'),
    total: aNumber,
    base: maybe(aNumber),
    totalTax: maybe(aNumber),
    totalCPPoints: maybe(aNumber),
  }),
});

/**
 * `maybe` stands around each bag and each price, so that one bad entry need not cost the whole
 * list. A bag without prices gets an empty list.
 */
const bags = aList(maybe(aRecord({ rficSubcode: aText, currencyPerLeg: maybe(aList(maybe(legPrice)), []) })));

/**
 * These names are both keys of the answer and the labels under which monitoring records it.
 */
const LISTS = ['carryOn', 'extraBags', 'extraBagsLight'] as const;

const anOffer = anAnswerWithAny(
  {
    carryOn: bags,
    extraBags: bags,
    extraBagsLight: bags,
    localToUSDcurrencyRate: aNumber,
    rateUsdMxn: aNumber,
    rateUsdPP: aNumber,
  },
  ['othersAncillaries', 'specialBags', 'upgrades'],
);

/** The bags that can be bought for a trip, with their prices leg by leg. */
export const fetchAncillariesOffer = service<OfferRequest, OfferAnswer>({
  name: 'getAncillaries',
  family: 'ANCILLARIES',
  method: 'POST',
  path: 'ac/ancillaries/v2',
  // The store and the transaction travel here and are therefore missing from the body.
  headers: ({ storeFront, transactionId }) => ({
    ...commonHeaders(),
    flow: 'checkin',
    store: storeFront,
    'x-transactionId': transactionId,
  }),
  // The last name is left out as well; the model carries it for the monitoring event only.
  body: ({ legs, reservationCode, travelerInfo }) => ({ legs, reservationCode, travelerInfo }),
  expects: anOffer,
  event: {
    recorder: 'tripHub',
    when: hasAnswered,
    names: ({ lastName, reservationCode }) => ({ lastName, reservationCode }),
    transactionId: ({ transactionId }) => transactionId,
    // The fragments of the three lists are merged into one flat object. A failed call may have no
    // body, and then each list is recorded as '-' instead of throwing here.
    customAttributes: (_request, { body }) =>
      Object.assign(
        {},
        ...LISTS.map((list) =>
          fragmentStringToNewRelic(list, toSafeText((body as OfferAnswer | undefined)?.[list] ?? '-')),
        ),
      ),
  },
});
