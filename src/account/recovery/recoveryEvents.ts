import { matches, regExps } from '@/core/validation/regExps';
import { startEvent } from '@/telemetry/analytics/send';
import {
  DefaultValues,
  Events,
  Funnels,
  JOURNEY_SUCCESS_TYPES,
  Methods,
} from '@/telemetry/analytics/vocabulary';

/** Whether a member is known by e-mail address or by number, in the words of analytics. */
export function checkTypeRecover(identifier?: string | null): string {
  if (!identifier) return '';
  return matches(regExps.EMAIL, identifier) ? Methods.EMAIL : Methods.ZQR;
}

const all = (names: string, value: string) =>
  Object.fromEntries(names.split(/\s+/).map((name) => [name, value]));

/** The event is that of a journey with a trip, of which a recovery has none. */
const NO_TRIP = {
  ...all('adult_minors adults childs infants', DefaultValues.ZERO),
  ...all(
    `cabin change_reason change_type class clid_benefits corp_discount corp_id corp_program corp_spid dtd hnd_carrier
    inbound_arrival_date inbound_departure_date market_ndod market_od market_segment mkt_carrier op_carrier
    outbound_arrival_date outbound_departure_date pnr region timatic_status trip_type zone`,
    DefaultValues.NA,
  ),
};

export function logJourneySuccess(journey: {
  accountNumber?: string;
  isJourneySuccess: boolean;
  subFunnelName: string;
}): void {
  startEvent(Events.JOURNEY_SUCCESS, () => ({
    ...NO_TRIP,
    ffn_id: journey.accountNumber ?? DefaultValues.NA,
    ffn_program: DefaultValues.ZQ,
    funnel_name: Funnels.ZQR,
    sub_funnel_name: journey.subFunnelName,
    success_type: journey.isJourneySuccess ? JOURNEY_SUCCESS_TYPES.SUCCESS : JOURNEY_SUCCESS_TYPES.UNSUCCESS,
  }));
}
