import { useQuery } from '@tanstack/react-query';
import { service } from '@/core/requests/service';
import { inShell } from '@/core/requests/shells';
import { aList, aRecord, aText, maybe } from '@/core/validation/expected';
import type { Carrier } from './operatingCarriersList';
import { operatingCarriersList } from './operatingCarriersList';

/** Anything may be missing, because editors save entries that they have only begun. */
type CarrierAnswer = (Partial<Carrier> | null)[];

export const operatingCarrierTransform = (answer?: CarrierAnswer): Carrier[] =>
  (answer ?? []).filter((entry): entry is Carrier => Boolean(entry?.airline && entry.code && entry.icon));

const operatingCarrier = service<void, CarrierAnswer>({
  name: 'operatingCarrier',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/operatingcarrier/airlines',
  expects: aList(maybe(aRecord({ airline: maybe(aText), code: aText, icon: maybe(aText) }))),
  event: null,
  // The built-in list is better than a screen that waits.
  timeout: 3000,
});

export const useOperatingCarrierQuery = () =>
  useQuery({
    queryKey: ['operatingCarrier'],
    queryFn: async () => operatingCarrierTransform(await operatingCarrier()),
    ...inShell('cmsCalls'),
  });

/** The carriers of the CMS, even if it names none; the built-in ones while it has not answered. */
export function useOperatingCarrierViewModel() {
  const { data, isError, isFetched, isFetching, isLoading, isSuccess } = useOperatingCarrierQuery();
  return {
    operatingCarriersList: data ?? operatingCarriersList,
    isError,
    isFetched,
    isFetching,
    isLoading,
    isSuccess,
  };
}
