import { useQueries, useQueryClient } from '@tanstack/react-query';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { useFlightDetail } from '../data/useFlightDetail';
import type { FareBenefits } from '../fares/fareFamilyBenefits';
import { fetchBenefits, toApiModel } from '../fares/fareFamilyBenefits';
import { fareBenefitsQuery } from '../fares/useFareFamilyBenefits';
import { carryOnOf, formatBenefitBaggage, formatBenefitInfantBaggage } from './includedBags';

interface Legs {
  /** One leg, or else several. */
  legCode?: string;
  legCodes?: string[];
  /** Asks about the fares of an upgrade in place of the booked ones: for each of these legs, or `legFare`. */
  isBenefitsUpgrade?: boolean;
  faresByLegCode?: Record<string, string>;
  legFare?: string;
  startFetching?: boolean;
}

const bagsOf = (answer: FareBenefits | undefined, legCode: string) => ({
  /** Missing until it is known. */
  answer,
  benefitBaggage: formatBenefitBaggage(answer, legCode),
  benefitInfantBaggage: formatBenefitInfantBaggage(answer),
  carryOn: answer && carryOnOf(answer),
  personalItem: answer?.personalItem,
});

/** The bags that the fare includes on legs of the current trip: in `benefitsData` by leg, and at the top for `legCode`. */
export function useBenefits({
  faresByLegCode,
  isBenefitsUpgrade = false,
  legCode = '',
  legCodes,
  legFare,
  startFetching = true,
}: Legs = {}) {
  const client = useQueryClient();
  const { currentFlight } = useFlightDetail();
  const { timeOperatingWindow } = useStorefront();
  const now = useMinute();
  const legs = legCode ? [legCode] : (legCodes ?? Object.keys(faresByLegCode ?? {}));
  const requestOf = (code: string) => toApiModel(now, currentFlight, code, timeOperatingWindow);

  const results = useQueries({
    queries: legs.map((code) => ({
      ...fareBenefitsQuery(
        {
          ...requestOf(code),
          ...(isBenefitsUpgrade && { fareFamily: faresByLegCode?.[code] ?? legFare }),
        },
        fetchBenefits,
      ),
      enabled: startFetching,
    })),
  });

  return {
    ...bagsOf(legCode ? results[0]?.data : undefined, legCode),
    benefitsData: Object.fromEntries(legs.map((code, index) => [code, bagsOf(results[index]?.data, code)])),
    isError: results.some(({ isError }) => isError),
    isLoading: results.some(({ isFetching }) => isFetching),
    isSuccess: results.every(({ isSuccess }) => isSuccess),
    /** What the booked fare of a leg includes. It asks only for what isn't known, and rejects when it can't be had. */
    getBenefits: (code: string): Promise<FareBenefits> =>
      client.fetchQuery(fareBenefitsQuery(requestOf(code), fetchBenefits)),
    /** Asks again what has failed. */
    refetchBenefits: (): Promise<unknown> =>
      Promise.all(results.filter(({ isError }) => isError).map(({ refetch }) => refetch())),
  };
}
