import type { CopyId } from '@/core/copy/dictionary';
import type { Copy, CopyOptions, useTranslate } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { dateWithin, getYearOfDate } from '@/core/dates/tripLabels';
import { addAmounts } from '@/core/money/addAmounts';
import { FareFamily, fareFamilyFacts } from '@/core/reservation/fareFamilies';
import { TripType } from '@/core/reservation/tripType';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { flightNumberOf } from '@/reservation/model/LegUIModel';
import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';
import type { CartUpgrade } from '../store/cartUpgradesSlice';
import type { UpgradeOffer } from './data/upgradeOffer';
import { pricesOf } from './data/upgradeOffer';

/** Who has a seat and pays for the upgrade; at least one. */
export const countPassengersExcludingInfants = ({ passengers2 }: Pick<FlightDetail, 'passengers2'>): number =>
  passengers2.filter((passenger) => passenger.takesSeat()).length || 1;

/** The upgrades on offer for the whole party, which moves up together; the offer has the prices for one passenger. */
export function upgradesOf(offer: UpgradeOffer | undefined, trip: FlightDetail): CartUpgrade[] {
  const numberPassenger = countPassengersExcludingInfants(trip);
  const forAll = (amount: number): number => addAmounts([amount * numberPassenger]);
  return pricesOf(offer).map(({ currency, segmentCode }) => {
    const { total, base = total - (currency.tax ?? 0) } = currency;
    return {
      segmentCode,
      base: forAll(base),
      total: forAll(total),
      totalTax: forAll(total - base),
      numberPassenger,
    };
  });
}

/** What the front cabin of a flight is called. */
export const cabinOf = (segment?: Pick<SegmentUIModel, 'isDevuzuDozAvailable'>): CopyId =>
  segment?.isDevuzuDozAvailable
    ? 'TH_UPGRADE_BENEFITS_BOX_HEADER_SUMMIT_ONE'
    : 'TH_UPGRADE_BENEFITS_BOX_HEADER_SUMMIT';

/** The fare that an upgrade of the flight leads to. */
const summitFareOf = (segment?: Pick<SegmentUIModel, 'isDevuzuDozAvailable'>): string =>
  segment?.isDevuzuDozAvailable ? FareFamily.VOVEVEDEZ_UZOZ : FareFamily.SUMMIT;

/** A line of what the front cabin brings. */
export interface CabinBenefit {
  text: Copy;
  options?: CopyOptions;
}

export function bagsInWords([bag]: { quantity?: number; weightKg: number }[]): CabinBenefit | undefined {
  return (
    bag && {
      text: 'TH_UPGRADE_BENEFITS_BOX_BAGS',
      options: { count: bag.quantity, numberbaggage: bag.quantity, weight: bag.weightKg },
    }
  );
}

const routeOf = (segments: readonly SegmentUIModel[]): string =>
  [segments[0]?.departureAirport, segments.at(-1)?.arrivalAirport].filter(Boolean).join(' – ');

function getCopyIdFlight(tripType: string, legIndex: number): CopyId {
  if (tripType === TripType.MULTI_CITY) return 'TH_UPGRADE_MULTICITY_FLIGHT';
  return legIndex === 0 ? 'TH_UPGRADE_RT_DEPARTURE_FLIGHT' : 'TH_UPGRADE_RT_RETURN_FLIGHT';
}

/** The upgrades under the legs that they belong to, in the order in which they are flown, with their words. */
export function groupsOf<Upgrade extends { segmentCode: string }>(
  trip: FlightDetail,
  upgrades: readonly Upgrade[],
  translate: ReturnType<typeof useTranslate>,
) {
  return trip.legCollection
    .map(({ legCode, segments }, index) => ({
      legCode,
      route: routeOf(segments),
      title: translate(getCopyIdFlight(trip.tripType, index), {
        date: dateWithin(segments[0]?.getFlightToday().departureDateTime),
        year: getYearOfDate(segments[0]?.getFlightToday().departureDateTime),
      }),
      rows: segments.flatMap((segment) => {
        const upgrade = upgrades.find(({ segmentCode }) => segmentCode === segment.segmentCode);
        if (!upgrade) return [];
        const { operatingCarrier, operatingFlightCode } = segment.getFlightToday();
        const number = `${operatingCarrier} ${flightNumberOf(operatingFlightCode)}`;
        return {
          ...upgrade,
          title: routeOf([segment]),
          detail: `${number} · ${translate(cabinOf(segment))}`,
        };
      }),
    }))
    .filter(({ rows }) => rows.length > 0);
}

/** The free bags of a leg, in words. */
export interface LegBags extends CabinBenefit {
  legCode: string;
  route: string;
}

/** What `useBenefits` knows of these legs' bags; a leg without any is left out. */
export const bagsByLeg = (
  legs: readonly { legCode: string; route: string }[],
  benefitsData: Record<string, { benefitBaggage: { quantity?: number; weightKg: number }[] } | undefined>,
): LegBags[] =>
  legs.flatMap(({ legCode, route }) => {
    const words = bagsInWords(benefitsData[legCode]?.benefitBaggage ?? []);
    return words ? { legCode, route, ...words } : [];
  });

/** The free bags of legs with these fares, in one line; in a line for each leg where they differ. */
export function includedBags(
  trip: FlightDetail,
  fares: Record<string, string>,
  benefitsData: Parameters<typeof bagsByLeg>[1],
  translate: ReturnType<typeof useTranslate>,
): CabinBenefit[] {
  const legs = trip.legCollection
    .filter(({ legCode }) => legCode in fares)
    .map(({ legCode, segments }) => ({ legCode, route: routeOf(segments) }));
  const bags = bagsByLeg(legs, benefitsData);
  const isSame = new Set(bags.map(({ options, text }) => translate(text, options))).size === 1;
  return isSame && bags.length === legs.length
    ? bags.slice(0, 1)
    : bags.map(({ options, route, text }) => ({ text: asIs(`${route}: ${translate(text, options)}`) }));
}

/** The fares by which the bags of the upgraded legs go: a leg that moves up only in part keeps those of its booked fare. */
export const faresAfter = (trip: FlightDetail, chosen: readonly string[]): Record<string, string> =>
  Object.fromEntries(
    trip.legCollection
      .filter(({ segments }) => segments.some(({ segmentCode }) => chosen.includes(segmentCode)))
      .map((leg) => {
        const isWhole = leg.segments.every(
          (segment) =>
            chosen.includes(segment.segmentCode) || fareFamilyFacts(segment.getFareFamily()).isSummit,
        );
        const booked = leg.getFareFamily() || leg.segments[0]?.getFareFamily() || '';
        return [leg.legCode, isWhole ? summitFareOf(leg.segments[0]) : booked];
      }),
  );

/** Whether the bags come with all flights that could be upgraded, or with none; in between the list has to tell. */
export function baggageSummaryOf(
  flights: readonly string[],
  chosen: readonly string[],
  offered: readonly string[],
): CopyId | undefined {
  if (!flights.some((code) => chosen.includes(code))) return 'TH_UPGRADE_BAGGAGE_NOT_INCLUDED';
  return flights.every((code) => chosen.includes(code) || !offered.includes(code))
    ? 'TH_UPGRADE_BAGGAGE_INCLUDED'
    : undefined;
}
