import { adaptToGeneration, useGetBrandedFares } from '@/core/cms/fares/brandedFares';
import { builtInFares } from '@/core/cms/fares/builtInFares';
import { asIs, useTranslate } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useODBrandedFare } from '../search/routeFares';
import { filterBrandedFaresFromOD, getCabinListFromCMS, getFareListFromCMS, getFlexFares } from './cabins';

/** Fare families, cabins and levels in the generation that the searched route sells, or in that of a booked trip. */
export function useFareConfiguration(isTripNewBF?: boolean) {
  const translateNow = useTranslate();
  const language = useLanguageCode();
  const { data: route } = useODBrandedFare();
  const isNewBF = isTripNewBF ?? route.isNewBF === true;
  const { data } = useGetBrandedFares({ isNewBF });
  const configuration = data ?? adaptToGeneration(builtInFares(language), isNewBF);
  const { brandedFares, cabin, cabinPriority, combinabilityAndPriorityGroups: groups } = configuration;
  return {
    brandedFares,
    /** The CMS's record of each cabin. */
    cabins: cabin,
    cabinListFromCMS: getCabinListFromCMS(cabinPriority),
    fareListFromCMS: getFareListFromCMS(groups),
    flexFares: getFlexFares(brandedFares),
    fareTable: filterBrandedFaresFromOD(route.cabins),
    groups,
    isNewBF,
    preselectedCabin: configuration.preselectedCabin,
    /** The name of a family, translated; empty for one that the CMS does not know. */
    fareTitle: (fareFamily: string): string => translateNow(asIs(brandedFares[fareFamily]?.title ?? '')),
  };
}

export type Fares = ReturnType<typeof useFareConfiguration>;
