import { skipToken, useQuery } from '@tanstack/react-query';

interface AlternativeFare {
  fareId?: string;
  /** Its keys are the codes of the flights that the fare is for. */
  segmentCodes?: Record<string, unknown>;
}

/** What a search for other flights has found. */
export interface AlternativeFlights {
  itineraryOptions?: { fares?: { family?: AlternativeFare[] } }[];
}

export const searchFlightIropsKey = (reservationCode: string) =>
  ['searchFlightIrops', reservationCode] as const;

/** A fare that holds one flight more would book the traveller on it as well. */
function isMadeOf({ segmentCodes = {} }: AlternativeFare, codes: readonly string[]): boolean {
  const own = Object.keys(segmentCodes);
  return own.length > 0 && own.length === codes.length && own.every((code) => codes.includes(code));
}

/** The flights that were found in place of a reservation's own. Starts no search. */
export function useSearchFlightIrops({ currentPnrCode }: { currentPnrCode: string }) {
  const { data } = useQuery<AlternativeFlights>({
    queryKey: searchFlightIropsKey(currentPnrCode),
    queryFn: skipToken,
  });
  const fares = data?.itineraryOptions?.flatMap((option) => option.fares?.family ?? []) ?? [];
  return {
    searchFlight: {
      /** The id by which the alternative with just these flights is taken; undefined when none was found. */
      getFareIdBySegmentsCode: (codes: readonly string[]): string | undefined =>
        fares.find((fare) => isMadeOf(fare, codes))?.fareId,
    },
  };
}
