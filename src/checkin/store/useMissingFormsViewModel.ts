/*
 * Builds the request for missing forms from the trip on each render and lets part of that request
 * decide which cached answer applies. The body is needed even when fetching is off, because the
 * query key is made from it.
 */
import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { MissingFormsDocuments } from '../models/MissingFormsDocuments';
import { fetchMissingDocuments, missingFormsTransform } from '../services/documents';

interface MissingFormsOptions {
  automaticFetch?: boolean;
  currentFlight: FlightDetail;
  currentLegCode: string;
  currentPnrCode: string;
  /** One answer is about everybody, so this changes nothing. */
  passengerNameNumber?: string;
}

/** The forms that the trip's destinations ask for; a passport or residence that changes is asked about anew. */
export function useMissingFormsViewModel(options: MissingFormsOptions) {
  const { automaticFetch = false, currentFlight, currentLegCode, currentPnrCode } = options;
  const lang = useLanguageCode().toUpperCase();
  const body = missingFormsTransform({ currentFlight, lang });
  // Only these three values of each passenger enter the key. If a nationality changes from ES to
  // FR, the key changes and a new request goes out; a change to another field of the body reuses
  // the held answer for up to five minutes.
  const asked = body.passengers.map((each) => [
    each.passengerNameNumber,
    each.nationality,
    each.countryOfResidence,
  ]);
  const { data, isError, isFetching, refetch } = useQuery({
    queryKey: ['missingForms', currentPnrCode, currentLegCode, lang, asked],
    meta: { of: 'trip' },
    // Uses the body of the render that made the key, so the answer stored under a key fits the
    // values in it.
    queryFn: () => fetchMissingDocuments({ body, transactionId: currentFlight.transactionId }),
    enabled: automaticFetch && body.reservationCode !== '',
    staleTime: LIFETIMES.fiveMinutes,
  });
  return {
    missingFormsUIModel: new MissingFormsDocuments(data),
    isLoadingMissingForms: isFetching,
    isErrorMissingForms: isError,
    retrieveMissingForms: refetch,
  };
}
