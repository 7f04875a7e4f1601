/*
 * Reports how check-in calls end, with a row of facts for passengers and flights drawn from the
 * query cache. A service call is wrapped in `throughFunnel`, which waits for it, reports the
 * result and passes on the answer or the error unchanged. The rows come from the cache and not
 * from the answer, so the wrapped work must store its answer before it resolves.
 */
import type { QueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { queryClient as appCache } from '@/core/cache/queryClient';
import { ServiceFailure } from '@/core/requests/failure';
import type { FunnelBody, FunnelCall, FunnelRow } from '@/telemetry/checkin/funnel';
import { getFallbackMetricsFromBodyRQ, mergeRows, recordFunnel } from '@/telemetry/checkin/funnel';
import { CheckinStep } from '../models/CheckinStep';
import type { CheckinRecord } from '../models/checkinRecord';
import type { ElegibilityRecord } from '../models/Elegibility';
import { Elegibility } from '../models/Elegibility';
import type { PassengerDocumentsRecord } from '../models/PassengerDocuments';
import { PassengerDocuments } from '../models/PassengerDocuments';
import type { LegKey } from './checkinKeys';
import { confirmPassengersKey, elegibilityKey, missingDocumentsKey } from './checkinKeys';

type FunnelLeg = LegKey & { currentLastName: string };

/** What the held answers say of each passenger on each flight. */
export function getCustomParamsFromCache(
  asked: LegKey & { bodyRQ?: FunnelBody; queryClient: QueryClient; service?: string },
): FunnelRow[] {
  // The request body is used only when none of the three answers is held. A single held answer is
  // enough to build the rows from the cache, where the models of the other two start from
  // undefined.
  const { bodyRQ, queryClient, service = '' } = asked;
  const elegibility = queryClient.getQueryData<ElegibilityRecord>(elegibilityKey(asked));
  const documents = queryClient.getQueryData<PassengerDocumentsRecord>(missingDocumentsKey(asked));
  const checkin = queryClient.getQueryData<CheckinRecord>(confirmPassengersKey(asked));
  if (!elegibility && !documents && !checkin) return getFallbackMetricsFromBodyRQ(service, bodyRQ);
  return mergeRows([
    ...new Elegibility(elegibility).getFunnelCKIMetricData(),
    ...new PassengerDocuments(documents).getFunnelCKIMetricData(),
    ...new CheckinStep(checkin).getFunnelCKIMetricData(),
  ]);
}

/**
 * The rows are handed over as a function, so the cache is read when `recordFunnel` calls it and
 * not when the call is put together.
 */
const triggerFunnel = (leg: FunnelLeg, call: FunnelCall): Promise<void> =>
  recordFunnel({ lastName: leg.currentLastName, reservationCode: leg.currentPnrCode }, call, () =>
    getCustomParamsFromCache({ ...leg, bodyRQ: call.bodyRQ, queryClient: appCache, service: call.service }),
  );

/** Waits for a call that puts its answer into the cache, and tells the funnel how it ended. */
export async function throughFunnel<Answer>(
  leg: FunnelLeg,
  call: Pick<FunnelCall, 'bodyRQ' | 'customAttributes' | 'includedPassengerNameNumbers' | 'service'>,
  work: Promise<Answer>,
): Promise<Answer> {
  try {
    const answer = await work;
    // Not awaited: the caller gets the answer without waiting for the report.
    triggerFunnel(leg, { ...call, isError: false, statusCode: 200 });
    return answer;
  } catch (error) {
    // Only a `ServiceFailure` carries a status; for other errors the code stays undefined. The
    // error is thrown on afterwards, so that the query still sees the failure.
    const statusCode = error instanceof ServiceFailure ? error.status : undefined;
    triggerFunnel(leg, { ...call, isError: true, statusCode });
    throw error;
  }
}

/** Reports calls about the leg that it was first given. */
// Kept, though nothing uses it yet.
export function useFunnelCheckin(leg: FunnelLeg) {
  const [funnel] = useState(() => ({
    triggerFunnelCheckinMetric: (call: FunnelCall) => triggerFunnel(leg, call),
  }));
  return funnel;
}
