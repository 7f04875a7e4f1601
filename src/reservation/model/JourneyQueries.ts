import { momentAt } from '@/core/dates/airportTime';
import { hasFlown } from './DisruptionQueries';
import type { LegUIModel } from './LegUIModel';
import type { Ticket } from './legFacts';
import { flightsOf } from './legFacts';
import { hasUsedCoupon, PassengerQueries } from './PassengerQueries';
import type { Passenger } from './reservationPassenger';
import type { SegmentUIModel } from './SegmentUIModel';

/** What of the trip the traveller has flown, and what is still to be flown. */
export class JourneyQueries extends PassengerQueries {
  /**
   * The flight for which the gate has refused somebody: the first that had not arrived by then, unless all have flown it.
   * The airline doesn't say who of a party it was: `refused` is there where one alone has not flown it, or has no pass.
   */
  getDenial(): { flight?: SegmentUIModel; isOfAll: boolean; refused?: Passenger } | undefined {
    const deniedAt = momentAt(`${this.getDenialStamp()}Z`);
    if (Number.isNaN(deniedAt)) return undefined;
    const flights = this.allFlights();
    const flight = flights.find((each) => deniedAt < each.arrivesAt()) ?? flights.at(-1);
    const codes = flight?.bookedCodes ?? [];
    const travellers = this.getPassengersToFly().filter((passenger) => !passenger.isInfant());
    const notFlown = travellers.filter((passenger) => !hasFlown(passenger, codes));
    if (notFlown.length === 0) return undefined;
    const isKnown = notFlown.length < travellers.length || travellers.length === 1;
    const left = isKnown ? notFlown : notFlown.filter(({ ticketInfo }) => !hasUsedCoupon(ticketInfo, codes));
    const isOfAll = left.length === travellers.length;
    return { flight, isOfAll, refused: !isOfAll && left.length === 1 ? left[0] : undefined };
  }

  /** The flight that the whole party was refused for. */
  getFlightDenied(): SegmentUIModel | undefined {
    const denial = this.getDenial();
    return denial?.isOfAll ? denial.flight : undefined;
  }

  getLegDenied(): LegUIModel | undefined {
    return this.getLegBySegmentCode(this.getFlightDenied()?.segmentCode);
  }

  protected override isStranded(leg: LegUIModel): boolean {
    return super.isStranded(leg) || leg === this.getLegDenied();
  }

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
   * Who has a pass for the flight of the leg that leaves next, and who lacks one; infants go with their adults. Whom the
   * flight before it has left behind lacks none, nor does anybody of whom no coupon tells that they were on it.
   */
  getPassesFor(now: number, legCode?: string | null): { holders: Passenger[]; lacking: Passenger[] } {
    const flights = this.getLegByCode(legCode)?.getFlights() ?? [];
    const index = flights.findIndex((flight) => flight.isBeforeDepartureDate(now));
    const [before, next] = [flights[index - 1], flights[index]];
    if (!next) return { holders: [], lacking: [] };
    const hasPass = ({ ticketInfo }: Passenger, { segmentCode }: SegmentUIModel): boolean =>
      hasUsedCoupon(ticketInfo, this.getCodesOfFlight(segmentCode));
    // Two flights in the place of a booked one share its coupon, which then tells of the next.
    const isShared = before?.bookedCodes.some((code) => next.bookedCodes.includes(code));
    // On standby each flight has a check-in of its own.
    const mayLack = (passenger: Passenger): boolean =>
      !before || isShared || this.isCKIBySegment() || hasPass(passenger, before);
    const travellers = this.passengers2.filter((passenger) => passenger.takesSeat());
    return {
      holders: travellers.filter((each) => hasPass(each, next)),
      lacking: travellers.filter((each) => !hasPass(each, next) && mayLack(each)),
    };
  }
}
