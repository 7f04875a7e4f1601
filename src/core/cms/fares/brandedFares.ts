import { useQuery } from '@tanstack/react-query';
import { hasFailed } from '@/telemetry/requests/recordRequest';
import { queryClient } from '../../cache/queryClient';
import { useLanguageCode } from '../../copy/useLanguageCode';
import { service } from '../../requests/service';
import { startUpQuery } from '../startUpQuery';
import { builtInFares, OLDER_GROUPS } from './builtInFares';
import type { FareConfiguration } from './fareConfiguration';
import { cmsSchema } from './fareConfiguration';

const requestBrandedFares = service<string, FareConfiguration[]>({
  name: 'brandedfares',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/brandedfaresapp',
  query: (language) => ({ language }),
  expects: cmsSchema,
  event: {
    recorder: 'booking',
    eventType: 'mobileRequestEventsBKN',
    isError: hasFailed,
    customAttributes: (_language, reply) => ({
      failedFields: (reply.ok && cmsSchema.problemsOf(reply.body).join(', ')) || 'N/A',
    }),
  },
});

const keyOf = (languageCode: string) => ['brandedfaresConfig', languageCode];

/** The fare families of the CMS, else those that are held, else the built-in ones. Never rejects. */
export async function getBrandedFares(languageCode: string): Promise<FareConfiguration> {
  const [configuration] = await requestBrandedFares(languageCode).catch(() => []);
  return configuration ?? queryClient.getQueryData(keyOf(languageCode)) ?? builtInFares(languageCode);
}

const OLD = '_OLD';

/** The main cabin has one key under the older fares and another one under the newer. */
const cabinKeyOf = (key: string, isNewBF: boolean): string =>
  key === 'ECONOMY' || key === 'MAIN' ? (isNewBF ? 'MAIN' : 'ECONOMY') : key;

/** The configuration as one generation of fares reads it. */
export function adaptToGeneration(record: FareConfiguration, isNewBF: boolean): FareConfiguration {
  if (!record.brandedFares) return record;
  const { brandedFares } = record;
  return {
    ...record,
    brandedFares: Object.fromEntries(
      Object.entries(brandedFares)
        .filter(([family]) => !family.endsWith(OLD))
        .map(([family, fare]) => [family, (!isNewBF && brandedFares[family + OLD]) || fare]),
    ),
    cabin: record.cabin.map((cabin) => ({ ...cabin, cabinKey: cabinKeyOf(cabin.cabinKey, isNewBF) })),
    cabinPriority: record.cabinPriority.map((key) => cabinKeyOf(key, isNewBF)),
    combinabilityAndPriorityGroups: isNewBF ? record.combinabilityAndPriorityGroups : OLDER_GROUPS,
    lastPublish: record.lastPublish ?? 'LOCAL_DATA',
    preselectedCabin: cabinKeyOf(record.preselectedCabin, isNewBF),
  };
}

interface BrandedFaresOptions {
  automaticFetch?: boolean;
  /** Which generation of fares is meant; the older one unless the caller says otherwise. */
  isNewBF?: boolean;
}

/** How the fare families look and read in the current language. `data` is undefined until they are known. */
export function useGetBrandedFares({ automaticFetch = false, isNewBF = false }: BrandedFaresOptions = {}) {
  const languageCode = useLanguageCode();
  const { data, failureCount, isError, isFetching, isSuccess, refetch } = useQuery({
    queryKey: keyOf(languageCode),
    queryFn: () => getBrandedFares(languageCode),
    enabled: automaticFetch,
    ...startUpQuery,
  });
  return {
    data: data && adaptToGeneration(data, isNewBF),
    failureCount,
    isError,
    isLoading: isFetching,
    isSuccess,
    refetch,
  };
}
