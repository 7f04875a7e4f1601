import { toFailureOfStep } from '@/core/cms/bookingFailure';
import { commonHeaders, getXTransactionId } from '@/core/requests/conventions';
import { aNumber, anAnswer, aRecord, aSuccess, aText, maybe, someOf } from '@/core/validation/expected';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import type { getOtherAncillariesBody } from '../../pay/installments';
import { bookingService } from '../../search/bookingService';
import type { AncillaryUpdateBody, BaggageOffersBody } from './ancillaryBodies';
import type { BaggageOffersAnswer } from './baggageOffers';

export interface AncillaryRequest<Body> {
  body: Body;
  /** Code of the sales point. */
  jipcc?: string;
  store: string;
  /** With `trackId`, the session of the search. */
  trackCookie: string;
  trackId: string;
}

/** The headers of every call about a booking's extras. */
export const ancillaryHeaders = ({ jipcc, store, trackCookie, trackId }: AncillaryRequest<unknown>) => ({
  ...commonHeaders(),
  cityCode: jipcc,
  flow: 'bkn',
  store,
  subflow: 'anc',
  trackCookie,
  trackId,
  'x-transactionId': getXTransactionId(),
});

/** What monitoring learns of these calls: the answer only where one has failed. */
export const ancillaryEvent = {
  recorder: 'booking',
  eventType: 'mobileRequestEventsBKN',
  response: (answer: unknown, { ok }: { ok: boolean }) => (ok ? '-' : answer),
} as const;

const offer = aRecord({
  ancillaryCode: aText,
  operatingCarrier: maybe(aText, ''),
  type: maybe(aText, ''),
  currency: aRecord({
    base: aNumber,
    currencyCode: maybe(aText, 'MXN'),
    legCode: aText,
    total: aNumber,
    totalTax: aNumber,
  }),
});

/** The bags that are sold for the flights in the cart. */
export const ancillaryBaggageOffers = bookingService<
  AncillaryRequest<BaggageOffersBody | undefined> & { subFunnel: string },
  BaggageOffersAnswer
>({
  name: 'ancillaryBaggageOffers',
  family: 'ANCILLARIES',
  method: 'POST',
  path: 'ac/ancillary/offer/dc',
  headers: ancillaryHeaders,
  body: ({ body }) => body,
  expects: anAnswer({
    legs: someOf(
      aRecord({
        legCode: aText,
        offers: someOf(aRecord({ passengerType: aText, ancillaries: someOf(offer) })),
      }),
    ),
  }),
  failure: (reply, thrown, { subFunnel }) => toFailureOfStep(subFunnel, reply, thrown),
  event: ancillaryEvent,
});

/** The products that carry the fee of a plan of installments. */
export const otherAncillaries = bookingService<
  AncillaryRequest<ReturnType<typeof getOtherAncillariesBody>>,
  { ancillaryCollection: unknown[] }
>({
  name: 'othersAncillaries',
  family: 'ANCILLARIES',
  method: 'POST',
  path: 'ac/ancillary/offer/dc/others',
  headers: ancillaryHeaders,
  body: ({ body }) => body,
  expects: anAnswer({ ancillaryCollection: someOf(aRecord({ passengerType: aText })) }),
  failure: (reply, thrown) => toFailureOfStep(SubFunnels.REVIEW_PAY, reply, thrown),
  event: ancillaryEvent,
});

/** Puts bags or a fee into the cart and takes them out. It sets a state: what is added twice is there once. */
export const addAncillaryOfferBaggage = bookingService<AncillaryRequest<AncillaryUpdateBody>>({
  name: 'addAncillaryOfferBaggage',
  family: 'ANCILLARIES',
  method: 'PUT',
  path: 'ac/ancillary/offer/dc',
  headers: ancillaryHeaders,
  body: ({ body }) => body,
  expects: aSuccess,
  failure: (reply, thrown) => toFailureOfStep(SubFunnels.MANAGE_BAGGAGE, reply, thrown),
  event: ancillaryEvent,
});
