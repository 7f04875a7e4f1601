/*
 * Redeems free bags for one passenger of a trip. The request starts from the offer's model, is
 * narrowed to that passenger and gets the bags attached; the service sends it and throws if a bag
 * was refused, so callers that receive an answer need not look for reasons in it.
 */
import { commonHeaders } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import type { RedemptionType } from '@/core/reservation/redemption';
import { getFlowByRedemptionType, RedemptionTypes } from '@/core/reservation/redemption';
import { aRecord, aText, maybe, someOf } from '@/core/validation/expected';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { aPlainYes } from '@/reservation/services/reservationUpdate';
import { toApiModel as toOfferRequest } from './ancillariesOffer';
import { hasAnswered } from './hasAnswered';

interface Redeemed {
  passengerNameNumber: string;
  redemptionType: RedemptionType;
  /**
   * One entry for each bag on each leg: the same code on two legs takes two entries.
   */
  bags: { code: string; legCode: string }[];
}

/** Asks for a passenger's free bags; legs and travellers are described as for the offer. */
export function toApiModel(trip: FlightDetail, { bags, passengerNameNumber, redemptionType }: Redeemed) {
  // The travellers are taken out because they are rebuilt below with their bags; the rest goes on
  // unchanged.
  const { travelerInfo, ...request } = toOfferRequest(trip);
  // The quantity is fixed at 1, so a second bag needs a second entry. A leg of two segments with
  // ids 'a' and 'b' gets the segment code 'a.b'.
  const ancillaries = bags.map(({ code, legCode }) => ({
    ancillary: {
      rficSubcode: code,
      groupCode: 'BG',
      isRedemptionCobrand: redemptionType === RedemptionTypes.COBRAND,
      isRedemptionFF: redemptionType === RedemptionTypes.FRIENDS_AND_FAMILY,
      isRedemptionTier: redemptionType === RedemptionTypes.TIER,
    },
    legCode,
    quantity: 1,
    segmentCode: trip.getSegmentsIdSByLegCode(legCode).join('.'),
  }));
  // A name number that the offer's model lacks, such as that of a passenger without a seat, leaves
  // this list empty.
  return {
    ...request,
    redemptionType,
    travelerInfo: travelerInfo
      .filter(({ nameNumber }) => nameNumber === passengerNameNumber)
      .map((traveller) => ({ ...traveller, ancillaries })),
  };
}

export type RedeemBagsRequest = ReturnType<typeof toApiModel>;

/** What became of the bags of each passenger. */
export type RedeemBagsAnswer = { ancillaries: { code?: string; reason?: string }[] }[];

const outcomes = someOf(
  aRecord({ ancillaries: someOf(aRecord({ code: maybe(aText), reason: maybe(aText) })) }),
);

/** Redeems free bags. The answer names them, or says yes and no more; a reason beside one of them is a no. */
export const putAncillariesUpdate = service<RedeemBagsRequest, RedeemBagsAnswer>({
  name: 'putAncillariesUpdate',
  family: 'ANCILLARIES',
  method: 'PUT',
  path: 'ac/ancillaries/v2',
  // The flow differs from the offer's, which sends 'checkin' to the same path.
  headers: ({ storeFront, transactionId }) => ({
    ...commonHeaders(),
    flow: 'myb',
    store: storeFront,
    'x-transactionId': transactionId,
  }),
  body: ({ legs, redemptionType, reservationCode, travelerInfo }) => ({
    legs,
    redemptionType,
    reservationCode,
    travelerInfo,
  }),
  expects: {
    takesText: true,
    validateSync: (body) => {
      const answer = outcomes.validateSync(body);
      // With no outcomes listed, the body itself has to pass as a plain yes, or this throws.
      if (answer.length === 0) aPlainYes.validateSync(body);
      // One refused bag fails the whole call, even if others were redeemed. An empty reason does
      // not count as a refusal.
      if (answer.some(({ ancillaries }) => ancillaries.some(({ reason }) => reason)))
        throw new Error('A bag was not redeemed');
      return answer;
    },
  },
  event: {
    recorder: 'tripHub',
    recordedAs: 'POST',
    when: hasAnswered,
    names: ({ lastName, reservationCode }) => ({ lastName, reservationCode }),
    transactionId: ({ transactionId }) => transactionId,
    customAttributes: ({ redemptionType }) => ({ flow: getFlowByRedemptionType(redemptionType) }),
  },
});
