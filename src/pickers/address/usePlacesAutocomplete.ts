import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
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
    const timer = setTimeout(() => setInput(searchTerm), REST);
    return () => clearTimeout(timer);
  }, [searchTerm]);

  const queryKey = ['places-autocomplete', input, country];
  const { data, error, isFetching } = useQuery({
    queryKey,
    queryFn: () =>
      fetchAddressAutocomplete({
        country,
        input,
        language,
        types: searchByZipcode ? 'postal_code' : 'address',
      }),
    enabled: enable && input.length >= SHORTEST,
  });

  return {
    data: data?.predictions.map(extractAddressData) ?? [],
    isLoading: isFetching,
    error: error?.message ?? null,
    emptyResults: data?.status === 'ZERO_RESULTS',
    getAddressDetails: async (placeId: string): Promise<AddressDetails> =>
      extractDetails({
        details: await fetchAddressDetails({ country, language, placeId }),
        country,
        useSabre: isSabre,
      }),
    clearSearch: (): void => {
      queryClient.setQueryData<Predictions>(queryKey, { predictions: [], status: 'OK' });
    },
  };
}
