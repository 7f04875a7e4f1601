import { fareFamilyFacts } from '@/core/reservation/fareFamilies';
import type { Products } from '../../cart/Products';

/**
 * The flights of ZQ Plus fares on which somebody has no seat. With `mapped`, the codes of the flights whose seat maps
 * are there, only those of them that the airline flies itself.
 */
export function hasZqplusFareAndPassengerWithoutSeat(cart: Products, mapped: readonly string[] = []) {
  const passengers = cart.getPaxWithoutInfants();
  return cart.legCollection
    .filter(({ fare }) => fareFamilyFacts(fare.fareFamily).stem === 'ZQPLUS')
    .flatMap(({ legCode, segments }) => segments.map((segment) => ({ legCode, segment })))
    .filter(
      ({ segment }) =>
        mapped.length === 0 || (mapped.includes(segment.segmentCode) && segment.getIsOperatedByZQ()),
    )
    .filter(({ segment }) =>
      passengers.some(({ seat }) =>
        segment.getIsOperatedByZQ()
          ? !seat.some(({ segmentCode }) => segmentCode === segment.segmentCode)
          : seat.length === 0,
      ),
    )
    .map(({ legCode, segment: { segmentCode } }) => ({ legCode, segmentCode }));
}

export const checkIfFlightIsZQPlusBasic = (...families: (string | undefined)[]): boolean =>
  families.includes('ZQPLUS_BASIC');
