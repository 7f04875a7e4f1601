/*
 * Typed text becomes address suggestions, and a chosen suggestion becomes full address details.
 * The text first settles into `input`, which together with the country keys a cached query, and
 * its predictions are mapped for the list. `useLookUp` wraps the details request and is given the
 * country and the unsettled text, so an edit makes a running look-up stale without waiting for the
 * pause.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import type { AddressDetails } from './addresses';
import { extractAddressData, extractDetails } from './addresses';
import type { Predictions } from './places';
import { fetchAddressAutocomplete, fetchAddressDetails } from './places';

/** How long typing must rest before the service is asked, in ms. */
const REST = 600;
const SHORTEST = 3;

interface Search {
  searchTerm: string;
  /** Alpha-3 code. */
  country: string;
  searchByZipcode?: boolean;
  enable?: boolean;
  useSabre?: boolean;
}

/** Suggests addresses, or postal codes, while the traveller types. */
export function usePlacesAutocomplete({
  searchTerm,
  country,
  searchByZipcode = false,
  enable = true,
  useSabre: isSabre = false,
}: Search) {
  const language = useLanguageCode();
  const [input, setInput] = useState(searchTerm);
  useEffect(() => {
    // Each change of the text drops the timer before it: three letters typed 200 ms apart set
    // `input` once, 600 ms after the last.
    const timer = setTimeout(() => setInput(searchTerm), REST);
    return () => clearTimeout(timer);
  }, [searchTerm]);

  const queryKey = ['places-autocomplete', input, country];
  const { data, error, isFetching } = useQuery({
    queryKey,
    meta: { of: 'flow' },
    queryFn: () =>
      fetchAddressAutocomplete({
        country,
        input,
        language,
        types: searchByZipcode ? 'postal_code' : 'address',
      }),
    enabled: enable && input.length >= SHORTEST,
  });

  const getAddressDetails = async (placeId: string): Promise<AddressDetails> =>
    extractDetails({
      details: await fetchAddressDetails({ country, language, placeId }),
      country,
      useSabre: isSabre,
    });
  const choice = useLookUp(getAddressDetails, `${country} ${searchTerm}`);

  return {
    data: data?.predictions.map(extractAddressData) ?? [],
    isLoading: isFetching,
    error: error?.message ?? null,
    emptyResults: data?.status === 'ZERO_RESULTS',
    getAddressDetails,
    ...choice,
    // Replaces the cached answer under the current key. The status 'OK' keeps `emptyResults`
    // false, so the list is empty without claiming that nothing was found.
    clearSearch: (): void => {
      queryClient.setQueryData<Predictions>(queryKey, { predictions: [], status: 'OK' });
    },
  };
}

/** Looks up one chosen suggestion at a time. It gives nothing when that fails, or when the search has changed since. */
function useLookUp(getDetails: (placeId: string) => Promise<AddressDetails>, search: string) {
  // A ref, because a second press before the next render would still read the old state and start
  // another look-up.
  const isRunning = useRef(false);
  const latestSearch = useRef(search);
  const [isLookingUp, setIsLookingUp] = useState(false);
  const [failedFor, setFailedFor] = useState<string>();
  useEffect(() => {
    latestSearch.current = search;
  }, [search]);

  const lookUp = async (placeId: string): Promise<AddressDetails | undefined> => {
    if (isRunning.current) return undefined;
    isRunning.current = true;
    setIsLookingUp(true);
    // A failure becomes undefined here, so the lines below still run and release the guard.
    const address = await getDetails(placeId).catch(() => undefined);
    isRunning.current = false;
    setIsLookingUp(false);
    // The failure is kept with its search, so it stops showing once the text or country differs,
    // without a reset.
    setFailedFor(address ? undefined : search);
    // `search` belongs to the render whose `lookUp` was called, while the ref holds the newest
    // one; an address for an edited search is dropped.
    return latestSearch.current === search ? address : undefined;
  };

  return { hasLookUpFailed: !isLookingUp && failedFor === search, isLookingUp, lookUp };
}
