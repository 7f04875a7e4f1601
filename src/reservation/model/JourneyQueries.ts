import type { Ticket } from './legFacts';
import { flightsOf } from './legFacts';
import { hasUsedCoupon, PassengerQueries } from './PassengerQueries';
import type { Passenger } from './reservationPassenger';
import type { SegmentUIModel } from './SegmentUIModel';

/** What of the trip the traveller has flown, and what is still to be flown. */
export class JourneyQueries extends PassengerQueries {
  /** What the reservation knows of its flights beyond their times. */
  getTicket(): Ticket {
    const denied = this.getFlightDenied();
    const refused = this.getLegBySegmentCode(denied?.segmentCode)?.getFlights() ?? [];
    const lost = denied ? refused.slice(refused.indexOf(denied)) : [];
    return {
      isUsed: (flight) => this.hasUsedCouponForSegment(this, flight),
      isGivenUp: (flight) => this.isRefunded || lost.includes(flight),
    };
  }

  private flightsOfLeg(now: number, legCode?: string | null) {
    return flightsOf(now, this.getLegByCode(legCode)?.getFlights() ?? [], this.getTicket());
  }

  /** The traveller has flown it, or is in the air, whatever has become of the flights after it. */
  hasFlown(now: number, flight?: Pick<SegmentUIModel, 'segmentCode'> | null): boolean {
    const codes = this.getCodesOfFlight(flight?.segmentCode);
    return this.flightsOfLeg(now, this.getLegCodeBySegment(flight?.segmentCode)).some(
      ({ isFlown, segment }) => isFlown && segment.bookedCodes.some((code) => codes.includes(code)),
    );
  }

  /**
   * The flights of the leg that the tickets are still good for: to leave, cancelled, refused or missed. They can be
   * exchanged or refunded, and another way starts where the first of them does.
   */
  getOpenFlights(now: number, legCode?: string | null): SegmentUIModel[] {
    if (this.isRefunded) return [];
    return this.flightsOfLeg(now, legCode).flatMap(({ isFlown, segment }) => (isFlown ? [] : segment));
  }

  /** The flights of the leg that the traveller will still board. */
  getFlightsToFly(now: number, legCode?: string | null): SegmentUIModel[] {
    return this.flightsOfLeg(now, legCode).flatMap(({ isFlown, isOff, segment }) =>
      isFlown || isOff ? [] : segment,
    );
  }

  /** No flight of the trip has left, is cancelled or can't be reached: it can be sold as it was held. */
  goesWhole(now: number): boolean {
    return this.legCollection.every(
      (leg) => this.getFlightsToFly(now, leg.legCode).length === leg.getFlights().length,
    );
  }

  /** All that is left of the trip is cancelled, refused or missed: there is no flight to choose seats or bags for. */
  hasNoFlightLeft(now: number): boolean {
    const legCodes = this.legCollection.map(({ legCode }) => legCode);
    return (
      legCodes.some((legCode) => this.getOpenFlights(now, legCode).length > 0) &&
      legCodes.every((legCode) => this.getFlightsToFly(now, legCode).length === 0)
    );
  }

  /**
   * Who has a pass for the next flight of the leg, and who lacks one; infants go with their adults. Whom an earlier
   * flight has left behind is in neither list, nor is anybody of whom no coupon of the leg tells that they have set out.
   */
  getPassesFor(now: number, legCode?: string | null): { holders: Passenger[]; lacking: Passenger[] } {
    const flights = this.getLegByCode(legCode)?.getFlights() ?? [];
    const next = flights.findIndex((flight) => !flight.hasArrived(now));
    if (next < 0) return { holders: [], lacking: [] };
    const isOnBoard = ({ ticketInfo }: Passenger, flight?: SegmentUIModel): boolean =>
      hasUsedCoupon(ticketInfo, this.getCodesOfFlight(flight?.segmentCode));
    // On standby each flight has a check-in of its own.
    const hasSetOut = (passenger: Passenger): boolean =>
      next === 0 ||
      this.isCKIBySegment() ||
      flights.slice(0, next).some((flight) => isOnBoard(passenger, flight));
    const travellers = this.passengers2.filter((passenger) => passenger.takesSeat());
    return {
      holders: travellers.filter((each) => isOnBoard(each, flights[next])),
      lacking: travellers.filter((each) => !isOnBoard(each, flights[next]) && hasSetOut(each)),
    };
  }
}
