/*
 * Combines the sale offer, the fare benefits of each leg, the own benefits of each traveller and
 * the company's grant into one TripBaggage. The travellers' questions are built first, reduced to
 * distinct queries and run together; their results then decide whether the company is asked. What
 * is known at a render is kept in one set of sources, which both the returned baggage and askAbout
 * build on. An undefined core means not known, while null means that nothing was asked or that the
 * passenger has no benefits.
 */
import { useQueries, useQueryClient } from '@tanstack/react-query';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { useBenefits } from '@/reservation/benefits/useBenefits';
import { useTripCorporateBenefits } from '@/reservation/benefits/useTripCorporateBenefits';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { benefitsCoreQuery, shouldFetchCorporateAfterVn } from '../benefits/benefitsCore';
import { useCart } from '../cart/useCart';
import { useAncillaries } from '../services/useAncillaries';
import { manageableLegs, TripBaggage, travellersOf } from './TripBaggage';

/**
 * Turns a rejected request into undefined, so one failure in askAbout leaves a gap instead of
 * rejecting the whole Promise.all.
 */
const nothing = () => undefined;

/** Gathers what decides the current trip's baggage. The services are asked side by side, and none about the cart. */
export function useTripBaggage({ startFetching = true }: { startFetching?: boolean } = {}) {
  const client = useQueryClient();
  const now = useMinute();
  const { currentFlight: trip } = useFlightDetail();
  const rules = useStorefront();
  const { cart } = useCart();
  const legs = manageableLegs(now, trip);
  const legCodes = legs.map(({ legCode }) => legCode);

  const offer = useAncillaries({ startFetching });
  const fares = useBenefits({ legCodes, startFetching });
  // One question for each traveller on each leg: two travellers on two legs give four. The first
  // segment stands for its leg.
  const questions = travellersOf(trip).flatMap(({ passengerNameNumber }) =>
    legs.map(({ legCode, segments }) => ({
      nameNumber: passengerNameNumber,
      legCode,
      query: benefitsCoreQuery(
        now,
        trip,
        { passengerNameNumber, segmentCode: segments[0]?.segmentCode },
        startFetching,
      ),
    })),
  );
  // Two legs between the same airports are one question, and a list may hold each query only once.
  const asked = new Map(
    questions
      .filter(({ query }) => query.enabled)
      .map(({ query }) => [JSON.stringify(query.queryKey), query]),
  );
  const cores = useQueries({ queries: [...asked.values()] });
  // Results come back in the order of the queries, so a key's position in the map finds its
  // result. A question that was not enabled has no key: indexOf gives -1 and the result is
  // undefined.
  const resultOf = ({ queryKey }: { queryKey: unknown }) =>
    cores[[...asked.keys()].indexOf(JSON.stringify(queryKey))];
  const corporate = useTripCorporateBenefits(
    startFetching &&
      questions.some(({ query }) => {
        const result = resultOf(query);
        // No result means that this passenger could not be asked, which leaves room for the
        // company at once. One such question is enough, even while others are loading.
        return !result || shouldFetchCorporateAfterVn(true, result);
      }),
  );

  const sources = {
    now,
    trip,
    cart,
    offer: offer.ancillariesOffer,
    fares: Object.fromEntries(legCodes.map((legCode) => [legCode, fares.benefitsData[legCode]?.answer])),
    benefits: questions.map(({ query, ...whose }) => ({
      ...whose,
      core: query.enabled ? resultOf(query)?.data : null,
    })),
    rules,
    showCarryOn: rules.showCarryOn,
  };

  // A company request in progress shows in neither loading flag, and its failure counts only when
  // no passenger question went out.
  return {
    baggage: new TripBaggage(sources),
    corporate: corporate.data,
    isLoadingOffer: offer.isLoading,
    isLoadingBenefits: fares.isLoading || cores.some(({ isLoading }) => isLoading),
    isError:
      offer.isError ||
      fares.isError ||
      cores.some(({ isError }) => isError) ||
      (corporate.isError && cores.length === 0),
    /** Asks again what has failed. */
    retry: (): void => {
      if (offer.isError) offer.refetch();
      fares.refetchBenefits();
      // A refetch goes out even for a fresh answer, so without the check the answered questions
      // would be sent again too.
      for (const core of cores) if (core.isError) core.refetch();
      corporate.retry();
    },
    /** The baggage once what is missing about a passenger has been asked for again. It may be missing still. */
    askAbout: async (passenger: string): Promise<TripBaggage> => {
      // Fares are asked for all legs, but benefits only for this passenger. The enabled check is
      // needed because fetchQuery does not look at that option.
      const [answers, benefits] = await Promise.all([
        Promise.all(
          legCodes.map(async (code) => [code, await fares.getBenefits(code).catch(nothing)] as const),
        ),
        Promise.all(
          questions
            .filter(({ nameNumber }) => nameNumber === passenger)
            .map(async ({ query, ...whose }) => ({
              ...whose,
              core: query.enabled ? await client.fetchQuery(query).catch(nothing) : null,
            })),
        ),
      ]);
      // The new fares and benefits must come after the spread to replace the old ones. The result
      // holds no benefits of other passengers, and its cart and offer are those of the render that
      // made this function.
      return new TripBaggage({ ...sources, fares: Object.fromEntries(answers), benefits });
    },
  };
}
