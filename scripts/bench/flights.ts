/*
 * Times turning a large parsed answer into a model and listing its flights by cabin under filters.
 * One day's legs are repeated, priced and written out as text once; each round then parses that
 * text afresh and lists it. The result is a ratio of two medians, which depends less on the
 * machine than milliseconds would.
 */
import { legsOn } from '@backend/booking/legs';
import { tariffsOf } from '@backend/booking/prices';
import { createWorld } from '@backend/world';
import { getCabinListFromCMS } from '@/booking/fares/cabins';
import { Flights } from '@/booking/fares/Flights';
import { flightsOnOffer, listByCabin, NO_FILTERS, PERIODS } from '@/booking/results/filters/filters';
import { builtInFares } from '@/core/cms/fares/builtInFares';

const ROUNDS = 15;

const { cabin: cabins, cabinPriority, combinabilityAndPriorityGroups: groups } = builtInFares('en');
const fareTable = Object.fromEntries(cabins.map((cabin) => [cabin.cabinKey, cabin.cabinFareFamilies]));
const rules = { cabinListFromCMS: getCabinListFromCMS(cabinPriority), cabins, fareTable, groups };

/** A day's flights from Cancún, over and over. */
function answerOf(count: number): string {
  const day = new Date(Date.now() + 30 * 86_400_000).toISOString().slice(0, 10);
  const legs = legsOn(createWorld(), 'CUN', 'MEX', day);
  // The modulo begins the legs again when they run out: with 30 legs, index 30 takes leg 0.
  // Without legs the index is NaN, and `?? []` with `flat` leaves an empty list.
  const inbound = Array.from({ length: count }, (_, index) => legs[index % legs.length] ?? []).flat();
  // Fare ids stay distinct while a flight has at most 20 fares: flight 0 starts at 1, flight 1 at
  // 21.
  return JSON.stringify({
    inbound: inbound.map((leg, index) => ({
      legCollection: [leg],
      fares: tariffsOf(leg, true).map(({ total, ...fare }, place) => ({
        ...fare,
        fareId: index * 20 + place + 1,
        currency: { total, totalPreview: total, totalRT: total + 1200, totalWithoutTUA: total - 600 },
      })),
    })),
  });
}

/**
 * Sorts the given array in place; an empty one gives 0.
 */
const median = (values: number[]): number => values.sort((a, b) => a - b)[values.length >> 1] ?? 0;

/** How many times as long as parsing them it takes to list 200 return flights under every kind of filter. */
export function flightsToText(): number {
  const text = answerOf(200);
  const periods = [PERIODS.MORNING, PERIODS.AFTERNOON, PERIODS.EVENING];
  const filters = { ...NO_FILTERS, periods, priceRange: [0, 9000], stops: 'upTo1' } as const;
  const rounds = Array.from({ length: ROUNDS }, () => {
    const startedAt = performance.now();
    const answer = JSON.parse(text);
    // One reading ends parsing and begins listing, so building the model counts as listing.
    const parsedAt = performance.now();
    const model = new Flights(answer);
    const departure = model.flights[0] && { cabin: 'MAIN', flight: model.flights[0] };
    const { flights } = flightsOnOffer(model, departure, rules);
    const [main] = listByCabin(flights, { filters, isRoundTrip: true, model, rules });
    // Filters that left few flights would make listing look fast, so the round throws instead.
    if (!main || main.flights.length < 100) throw new Error('Too few flights are left to tell anything');
    return { parsing: parsedAt - startedAt, listing: performance.now() - parsedAt };
  });
  return median(rounds.map(({ listing }) => listing)) / median(rounds.map(({ parsing }) => parsing));
}
