import { useEffect } from 'react';
import { setLanguageCode } from '@/core/copy/languageSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useLanguageRecord } from '../useLanguageRecord';
import { fetchStoreFront, getStorefrontId } from './fetchStoreFront';
import type { StorefrontFields } from './record';
import { toStorefront } from './record';
import { setStorefrontId } from './storefrontSlice';

export interface Storefront extends StorefrontFields {
  isLoading: boolean;
  isError: boolean;
  isSuccess: boolean;
  languageCode: string;
  storefrontId: string;
  /** Makes the storefront follow a newly chosen language. */
  handleLanguageChange: (languageCode: string, countryCode: string) => void;
}

/** Switches, thresholds and links of the storefront. Only the root fetches them; every other caller reads. */
export function useStorefront(automaticFetch = false): Storefront {
  const dispatch = useAppDispatch();
  const storefrontId = useAppSelector((state) => state.storefrontSlice.storefrontId);
  const { data, isError, isFetching, isSuccess, languageCode } = useLanguageRecord({
    name: 'storefront',
    fetch: fetchStoreFront,
    automaticFetch,
  });

  useEffect(() => {
    if (automaticFetch) dispatch(setStorefrontId(getStorefrontId(languageCode)));
  }, [automaticFetch, dispatch, languageCode]);

  return {
    ...toStorefront(data),
    isLoading: isFetching,
    isError,
    isSuccess,
    languageCode,
    storefrontId,
    // A market has one storefront per language, so the country adds nothing to the choice.
    handleLanguageChange: (next) => {
      dispatch(setLanguageCode(next));
    },
  };
}
