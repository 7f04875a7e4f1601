import { QueryObserver } from '@tanstack/react-query';
import type { PropsWithChildren } from 'react';
import { createContext, useContext, useEffect } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { setLanguageCode } from '@/core/copy/languageSlice';
import { getStore } from '@/core/store/access';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { recordQuery, useLanguageRecord } from '../useLanguageRecord';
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

const STOREFRONT = { name: 'storefront', fetch: fetchStoreFront };

const StorefrontContext = createContext({} as Storefront);

/** Looks at the record once for everybody: hundreds of components read it. */
export function StorefrontProvider({ children }: PropsWithChildren) {
  const dispatch = useAppDispatch();
  const storefrontId = useAppSelector((state) => state.storefrontSlice.storefrontId);
  const { data, isError, isFetching, isSuccess, languageCode } = useLanguageRecord(STOREFRONT, false);
  const storefront: Storefront = {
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
  return <StorefrontContext value={storefront}>{children}</StorefrontContext>;
}

/** Switches, thresholds and links of the storefront. Only the root has them fetched; every other caller reads. */
export function useStorefront(automaticFetch = false): Storefront {
  const storefront = useContext(StorefrontContext);
  const { languageCode } = storefront;
  useEffect(() => {
    if (!automaticFetch) return;
    getStore().dispatch(setStorefrontId(getStorefrontId(languageCode)));
    return new QueryObserver(queryClient, recordQuery(STOREFRONT, languageCode)).subscribe(() => undefined);
  }, [automaticFetch, languageCode]);
  return storefront;
}
