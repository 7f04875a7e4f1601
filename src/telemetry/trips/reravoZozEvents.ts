/*
 * Reports a failed service call and a trip look-up for the trip features. reravoZozEvents binds a
 * reservation and the travel hub funnel, so a screen passes just the varying parts, while the
 * standalone functions let the caller choose them. The failure goes through startFirebaseEvent,
 * the look-up through startEvent.
 */
import type { EventParameters } from '@/platform/vendors';
import { startEvent, startFirebaseEvent } from '../analytics/send';
import { DefaultValues, Events, Funnels, SubFunnels } from '../analytics/vocabulary';
import { FirebaseAnalyticsHelper } from './FirebaseAnalyticsHelper';
import type { AnalysedTrip } from './reservation';

const { NA } = DefaultValues;

interface ErrorBody {
  httpCode?: string | number;
  reason?: string;
  status?: string | number;
}

/** A failure of a service, bare or wrapped. */
type ApiError = (ErrorBody & { data?: ErrorBody | null }) | null | undefined;

interface ApiErrorEvent {
  errorApi: unknown;
  funnel: string;
  screen: string;
}

function apiErrorParameters({ errorApi, funnel, screen }: ApiErrorEvent): EventParameters {
  // This is a cast, not a check: errorApi can be anything, and the optional chaining below turns
  // null, undefined or missing fields into empty strings.
  const error = errorApi as ApiError;
  // Fields of the wrapped error win over the outer ones, and an empty or 0 value falls through to
  // the next. statusCode does not read the inner httpCode: for { httpCode: 500, data: { httpCode:
  // 404 } } error_code is 404 and statusCode is 500.
  const body = error?.data;
  return {
    error_category: NA,
    error_code: body?.httpCode || error?.httpCode || '',
    error_desc: body?.reason || error?.reason || '',
    error_motive: NA,
    error_source: 'App',
    error_type: NA,
    error_url: screen,
    funnel_name: funnel,
    statusCode: body?.status || error?.status || error?.httpCode || '',
    sub_funnel_name: screen === 'ReviewAndPayView' ? SubFunnels.REVIEW_PAY : screen,
  };
}

/** A service failed on a screen. */
export const logErrorApi = (event: ApiErrorEvent): Promise<void> =>
  startFirebaseEvent(Events.ERROR, () => apiErrorParameters(event));

/** A trip was looked up by its code. */
export const logPnrLookup = (reservation: AnalysedTrip): Promise<void> =>
  startEvent(Events.PNR_LOOKUP, () => {
    const facts = new FirebaseAnalyticsHelper(reservation);
    return {
      eticket: reservation.getAllConcatEtickets(),
      funnel_name: Funnels.MYB,
      market_ndod: facts.getMarketNdod(),
      market_od: facts.getMarketOd(),
      market_segment: facts.getMarketSegment(),
      pnr: reservation.reservationCode,
      region: facts.getRegion(),
      sub_funnel_name: SubFunnels.ADD_TRIP,
      zone: facts.getZoneLegs(),
    };
  });

/** The events that the trip features send about their current reservation. */
export const reravoZozEvents = (reservation: AnalysedTrip) => ({
  // The bound reservation plays no part here. The screen comes first, then the error.
  logErrorApi: (screen: string, errorApi: unknown) =>
    logErrorApi({ errorApi, funnel: Funnels.TRAVEL_HUB, screen }),
  logPnrLookup: () => logPnrLookup(reservation),
});
