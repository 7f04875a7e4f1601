import { useQueries, useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { toFailureOfStep } from '@/core/cms/bookingFailure';
import { commonHeaders, getXTransactionId } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { getItineraryRoute } from '@/core/reservation/itineraryTexts';
import type { FareBenefits } from '@/reservation/fares/fareFamilyBenefits';
import { aBenefitsRecord } from '@/reservation/fares/fareFamilyBenefits';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { useRegion } from '../search/region';
import { useItineraryList } from '../store/bookingForm';

/** What a fare includes; empty until the service has answered. */
export type FareBenefitsRecord = Partial<FareBenefits>;

/** What a fare can include, by the names that the service gives it. */
// Kept, though nothing uses it yet.
export type BenefitType = Exclude<keyof FareBenefits, 'checkedBagsDiscount'>;

interface BenefitsRequest {
  fareFamily: string;
  isNewBF: boolean;
  legRegion: string;
  /** "MEX-CUN" */
  route: string;
}

/** What a fare family includes on the searched route. */
export const getBenefits = service<BenefitsRequest, FareBenefits>({
  name: 'benefits',
  family: 'MYTRIPS',
  method: 'GET',
  path: 'tc/benefits',
  headers: ({ fareFamily, isNewBF, legRegion, route }) => ({
    ...commonHeaders(),
    fareFamily,
    isEmployee: 'false',
    isNewBF: String(isNewBF),
    isStandBy: 'false',
    legRegion,
    route,
    'x-transactionId': getXTransactionId(),
  }),
  expects: aBenefitsRecord,
  failure: (reply, thrown) => toFailureOfStep(SubFunnels.SELECT_FARE, reply, thrown),
  event: { recorder: 'booking', eventType: 'mobileRequestEventsBKN' },
});

export const getBenefitsQueryKey = (fareFamily: string, legRegion: string, route: string) => [
  'benefits',
  fareFamily,
  legRegion,
  route,
];

const NO_RECORD: FareBenefitsRecord = {};

function useBenefitsQuery(isNewBF: boolean, automaticFetch: boolean) {
  const itinerary = useItineraryList()[0];
  const route = itinerary?.departure && itinerary.arrival ? getItineraryRoute(itinerary) : '';
  const legRegion = useRegion().data.subRegionFinal ?? '';
  return (fareFamily: string) => ({
    queryKey: getBenefitsQueryKey(fareFamily, legRegion, route),
    queryFn: () => getBenefits({ fareFamily, isNewBF, legRegion, route }),
    enabled: automaticFetch && fareFamily !== '' && legRegion !== '' && route !== '',
    staleTime: LIFETIMES.untilTheAppCloses,
    gcTime: LIFETIMES.untilTheAppCloses,
  });
}

interface BenefitsOptions {
  automaticFetch?: boolean;
  fareFamily?: string;
  odMigrationCode?: boolean;
}

/** The benefits of one family. `isError` holds as long as there is no record, also before the first answer. */
export function useBenefits({
  automaticFetch = false,
  fareFamily = '',
  odMigrationCode = false,
}: BenefitsOptions) {
  const queryOf = useBenefitsQuery(odMigrationCode, automaticFetch);
  const { data, isFetching, isSuccess, refetch } = useQuery(queryOf(fareFamily));
  const record: FareBenefitsRecord = data ?? NO_RECORD;
  return { data: record, fareFamily, isError: !data, isLoading: isFetching, isSuccess, refetch };
}

/** Fetches the benefits of all families of a list of fare cards, and tells whether every call has failed. */
export function useBenefitsOfAll(families: readonly string[], isNewBF: boolean) {
  const queryOf = useBenefitsQuery(isNewBF, true);
  const results = useQueries({ queries: [...new Set(families)].map(queryOf) });
  return {
    isEachRequestFailed: results.length > 0 && results.every(({ isError }) => isError),
    refetchData: () => {
      for (const { refetch } of results) refetch();
    },
  };
}
