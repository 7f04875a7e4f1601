/*
 * Finds the next better fare for the chosen flights, prepares its comparison with the fare in the
 * cart, and switches between the two. The families in the cart lead to the current fares,
 * nextFares picks the offer, and the benefit records of both become the rows. The state taken
 * remembers both sides of a switch, but the cart decides whether the offer counts as added, so
 * toggle works in either direction.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { AircraftRecord } from '@/core/cms/aircraft/useAircraftTypes';
import { useAircraftTypes } from '@/core/cms/aircraft/useAircraftTypes';
import { getLinkToCMSImage } from '@/core/cms/linkToCMSImage';
import { addAmounts } from '@/core/money/addAmounts';
import { formatPriceCurrency } from '@/core/money/money';
import { aircraftsData } from '@/core/reservation/aircraftsData';
import { useProducts } from '../../cart/useProducts';
import type { Fare, FareGroups, Flight } from '../../fares/Flight';
import { tripOf } from '../../fares/references';
import { useBenefits } from '../../fares/useBenefits';
import { useConfirmFares } from '../../fares/useConfirmFares';
import { useFareConfiguration } from '../../fares/useFareConfiguration';
import { useChosenFlights } from '../../funnel/FlightOptionsProvider';
import { useCheckoutEvents } from '../checkoutEvents';
import { getBenefitRowData, getOrderedBenefits, isAlike } from './benefitRows';

/**
 * Stands last in the priority list, so an aircraft with a rank replaces it.
 */
const NO_ZQ = 'NO_ZQ';

/** The aircraft whose cabin makes the best picture comes first. */
const AircraftPriorityList = [
  ...Object.entries(aircraftsData)
    .filter(([, { hasNoUpsellRank }]) => !hasNoUpsellRank)
    .sort(([, one], [, other]) => one.rank - other.rank)
    .map(([type]) => type),
  NO_ZQ,
];

/** The aircraft that stands for a leg. One without a priority never replaces another, and is never replaced. */
export function getAircraftPerLeg(
  segments: readonly { aircraftType: string }[],
  catalogue: readonly AircraftRecord[],
) {
  const types = segments.map(({ aircraftType }) =>
    catalogue.some((known) => known.aircraftType === aircraftType) ? aircraftType : NO_ZQ,
  );
  const rank = (type: string) => AircraftPriorityList.indexOf(type);
  // A type without a rank has index -1, which would win as the smallest number if it were not
  // excluded. As the best so far, -1 cannot be undercut, so it stays. Equal ranks keep the earlier
  // segment.
  return types.reduce(
    (best, type) => (rank(type) >= 0 && rank(type) < rank(best) ? type : best),
    types[0] ?? NO_ZQ,
  );
}

const priceOf = (fares: readonly Fare[]): number => addAmounts(fares.map((fare) => fare.getListedTotal()));

/**
 * A flight that does not sell the family adds nothing, which leaves the list shorter than the
 * flights. nextFares relies on that length.
 */
const faresOf = (flights: readonly Flight[], familyAt: (index: number) => string | undefined): Fare[] =>
  flights.flatMap((flight, index) => flight.getFareByFareFamily(familyAt(index) ?? '') ?? []);

/**
 * Cabins other than these two give -1 and so rank below both.
 */
const cabinOf = ({ cabinClass }: Fare): number => ['ZQ_PLUS', 'SUMMIT'].indexOf(cabinClass);

/** The cheapest family that every flight sells, on none of them a step down in price, level or cabin. */
function nextFares(
  flights: readonly Flight[],
  current: readonly Fare[],
  groups: FareGroups,
): Fare[] | undefined {
  // A family in no group gets -1, the lowest level.
  const level = ({ fareFamily }: Fare) => groups.findIndex((group) => group.includes(fareFamily));
  // Compares flight by flight, so a gain on one cannot hide a loss on the other. A flight without
  // a current fare refuses the offer.
  const isNoLess = (fare: Fare, index: number): boolean => {
    const held = current[index];
    return (
      held !== undefined &&
      fare.getListedTotal() >= held.getListedTotal() &&
      level(fare) >= level(held) &&
      cabinOf(fare) >= cabinOf(held)
    );
  };
  // The first flight's families suffice, since one that another flight lacks fails the length
  // check. With 1000 held on each of two flights, 1200 and 1000 qualify, while 2500 and 900 do
  // not, despite the higher sum. The strict comparison of sums keeps out the current fares
  // themselves.
  return (flights[0]?.fares ?? [])
    .map(({ fareFamily }) => faresOf(flights, () => fareFamily))
    .filter(
      (fares) =>
        fares.length === flights.length && fares.every(isNoLess) && priceOf(fares) > priceOf(current),
    )
    .sort((one, other) => priceOf(one) - priceOf(other))[0];
}

/**
 * A string compares by content, where two arrays of the same families would not be equal.
 */
const familiesOf = (fares: readonly Fare[] = []): string => fares.map(({ fareFamily }) => fareFamily).join();

/** The chosen fare beside the next better one; null where there is nothing better to offer. */
export function useUpsellController() {
  const { inbound, outbound } = tripOf(useChosenFlights());
  const { products } = useProducts();
  const { aircraftTypes } = useAircraftTypes();
  const { cabins, fareTitle, groups, isNewBF } = useFareConfiguration();
  const { checkAncillaries, isSaving } = useConfirmFares();
  /** The offer that was taken stays on show, so that it can be given back. */
  const [taken, setTaken] = useState<{ from: Fare[]; to: Fare[] }>();

  const flights = inbound ? [outbound, inbound] : [outbound];
  const inCart = faresOf(flights, (index) => products.legCollection[index]?.fare.fareFamily);
  // Read from the cart instead of a flag: if the fares change elsewhere or the switch does not go
  // through, the offer no longer counts as taken.
  const isAdded = taken !== undefined && familiesOf(taken.to) === familiesOf(inCart);
  const from = isAdded ? taken.from : inCart;
  const to = isAdded ? taken.to : nextFares(flights, from, groups);

  // Of two different fares the table shows the one that gains most.
  const gains = from.map((fare, index) => (to?.[index]?.getListedTotal() ?? 0) - fare.getListedTotal());
  // Going from 1000 and 1500 to 1400 and 1600 gains 400 and 100, so the first fare is shown. Equal
  // gains also show the first. Without current fares nothing is found and the family is empty.
  const actualFamily = from[gains.indexOf(Math.max(...gains))]?.fareFamily ?? '';
  // nextFares offers one family for all flights, so the first fare speaks for them all.
  const upsellFamily = to?.[0]?.fareFamily ?? '';
  // With no offer there is nothing to fetch, but the hooks below still have to run on each render,
  // which is why the null comes only after them.
  const settings = { automaticFetch: to !== undefined, odMigrationCode: isNewBF };
  const actual = useBenefits({ ...settings, fareFamily: actualFamily });
  const upsell = useBenefits({ ...settings, fareFamily: upsellFamily });
  const difference = to ? addAmounts([priceOf(to), -priceOf(from)]) : 0;

  const { fileUpsell } = useCheckoutEvents();
  const file = useEffectEvent(fileUpsell);
  // Reports the extra price while the offer is in the cart and 0 otherwise, again whenever either
  // changes. The effect event keeps a new fileUpsell from causing another report.
  useEffect(() => file(isAdded ? difference : 0), [difference, isAdded]);
  const rows = getBenefitRowData(actual.data, upsell.data);
  // A record that failed or is missing proves nothing about the benefits, so the offer is then
  // neither withdrawn as equal nor reordered.
  const isUnknown = actual.isError || upsell.isError;
  // A better cabin on any flight justifies the offer even if all the rows are alike.
  const isSameCabin = from.every((fare, index) => fare.cabinClass === to?.[index]?.cabinClass);
  // Nobody is asked to pay more for the same.
  if (!to || (!isAdded && !isUnknown && isSameCabin && rows.every(isAlike))) return null;

  // The picture follows the first leg of the outbound flight alone, in the cabin section that
  // lists the offered family.
  const aircraft = getAircraftPerLeg(outbound.getFirstLeg()?.segments ?? [], aircraftTypes);
  const section =
    cabins.find(({ cabinFareFamilies }) => cabinFareFamilies.includes(upsellFamily))?.section ?? '';
  const photo = aircraftTypes.find(({ aircraftType }) => aircraftType === aircraft)?.sections?.[section]
    ?.upsellPhoto;

  return {
    actual: { ...actual, name: fareTitle(actualFamily) },
    upsell: { ...upsell, name: fareTitle(upsellFamily) },
    destination: outbound.getFlightDetails().arrivalAirport,
    isAdded,
    isSaving,
    photo: photo && getLinkToCMSImage(photo),
    price: formatPriceCurrency(difference, products.currencyTotal.currencyCode ?? 'MXN'),
    rows: getOrderedBenefits(rows, isUnknown, actualFamily),
    // Stores the same pair in both directions, so that after an undo the offer is still known
    // until the cart shows the old fares. On a one-way trip back is undefined.
    toggle: (): void => {
      const [there, back] = isAdded ? from : to;
      setTaken({ from, to });
      if (there) checkAncillaries({ outbound: there, inbound: back });
    },
  };
}
