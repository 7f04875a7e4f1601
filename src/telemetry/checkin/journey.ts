/*
 * Turns a check-in answer and its reservation into analytics values. Carriers, cabin, classes,
 * market, region and zone are read for the leg being checked in, whereas the dates come from the
 * first and last leg of the trip. Passenger counts come from the answer, with one group split off
 * by age from the reservation's birth dates. Nothing is stored between calls, so the models have
 * to be complete when the event is logged.
 */
import type { CheckinStep } from '@/checkin/models/CheckinStep';
import type { PassengerDocuments } from '@/checkin/models/PassengerDocuments';
import { dayjs } from '@/core/dates/language';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';
import { formatDateMetrics, getDTD } from '../analytics/dates';
import { logEvent } from '../analytics/send';
import { DefaultValues, Events, Funnels, SubFunnels } from '../analytics/vocabulary';

const { NA } = DefaultValues;

interface BoardingPassCall {
  boardingPassData?: CheckinStep | null;
  currentFlight: FlightDetail;
  currentLegCode: string;
  isError: boolean;
}

/** Whether a known traveller on the way to the United States was left without TSA PreCheck. */
export function customAttributesBoardingPass(call: BoardingPassCall): { isTSAPreError: string } {
  const { boardingPassData, currentFlight, currentLegCode, isError } = call;
  // An answer knows its passengers by name number, not by the reservation's ids.
  const known = currentFlight.getPaxesIDsWithKTN().map((id) => currentFlight.getPassengerNameNumberById(id));
  // One of these is enough for 'N/A': a failed call, no answer, a leg outside the region or no
  // passenger with a KTN. This keeps such calls apart from 'false', which means that the check ran
  // and found nothing amiss.
  if (
    isError ||
    !boardingPassData ||
    !currentFlight.isLegRegionUSAByLegCode(currentLegCode) ||
    known.length === 0
  )
    return { isTSAPreError: 'N/A' };
  // The answer is negated: when everyPaxWithKTNHasTSAPre gives true, the attribute is 'false'.
  return { isTSAPreError: String(!boardingPassData.everyPaxWithKTNHasTSAPre(known)) };
}

interface FrequentFlyerSource {
  getFFN(): string;
  getRewardsProgramCode(): string;
}

/**
 * Shared by journeySuccess and journeyEvents, so the order of the arguments is fixed in one place.
 */
type Journey = [
  answer: CheckinStep,
  trip: FlightDetail,
  legCode: string,
  frequentFlyer: FrequentFlyerSource,
  nameNumbers: readonly string[],
  documents: PassengerDocuments,
];

/** Logs a completed check-in. Throws for a trip whose first departure is no date. */
export function journeySuccess(
  ...[answer, trip, legCode, frequentFlyer, nameNumbers, documents]: Journey
): void {
  // Joins one value per segment in the order of the leg: booking classes Y and B with '-' give
  // 'Y-B'. A leg without segments gives an empty string.
  const ofLeg = (read: (segment: SegmentUIModel) => string, between: string): string =>
    trip.getSegmentsByLegCode(legCode).map(read).join(between);
  const wayOut = trip.getFirstLeg();
  // Any type but 'OW' takes its inbound dates from the last leg; for 'OW' they are formatted from
  // undefined.
  const wayBack = trip.getTripTypeCode() === 'OW' ? undefined : trip.getLastLeg();
  // Counts the reservation's passengers who also appear in the answer and are 16 or 17 at the time
  // of the call, not on the day of the flight. diff drops the fraction, so 17 years and 11 months
  // count as 17. The event takes them off the adults: three adults, one of them 17, are sent as
  // adults 2 and adult_minors 1.
  const adultMinors = trip.passengers.filter(
    ({ passengerInfo, passengerNameNumber }) =>
      answer.getPaxByPassengerNameNumber(passengerNameNumber) &&
      [16, 17].includes(dayjs().diff(passengerInfo.dateOfBirth, 'year')),
  ).length;
  // Either reason makes timatic_status NA, and getTimaticStatus is then not asked.
  const hasNoTimatic = documents.isCodeShareByLeg(legCode) || trip.isAdomesticReserveByLeg(legCode);

  logEvent(Events.JOURNEY_SUCCESS, {
    adult_minors: adultMinors,
    adults: answer.getAdultsLen() - adultMinors,
    cabin: ofLeg((segment) => segment.getCabinClassCode(), '|'),
    change_reason: NA,
    change_type: NA,
    childs: answer.getChildsLen(),
    class: ofLeg(({ bookingClass }) => bookingClass, '-'),
    clid_benefits: NA,
    corp_discount: NA,
    corp_id: NA,
    corp_program: NA,
    corp_spid: NA,
    dtd: getDTD(wayOut?.getFirstSegment()?.departureDateTime),
    ffn_id: frequentFlyer.getFFN() || NA,
    ffn_program: frequentFlyer.getRewardsProgramCode() || NA,
    funnel_name: Funnels.CKI,
    hnd_carrier: NA,
    inbound_arrival_date: formatDateMetrics(wayBack?.getLastSegment()?.arrivalDateTime),
    inbound_departure_date: formatDateMetrics(wayBack?.getFirstSegment()?.departureDateTime),
    infants: answer.getInfantsLen(),
    market_ndod: trip.getMarketNod(),
    market_od: trip.getMarketOd(legCode),
    market_segment: trip.getMarketSegments(),
    mkt_carrier: ofLeg(({ marketingCarrier }) => marketingCarrier, '-'),
    op_carrier: ofLeg(({ operatingCarrier }) => operatingCarrier, '-'),
    outbound_arrival_date: formatDateMetrics(wayOut?.getLastSegment()?.arrivalDateTime),
    outbound_departure_date: formatDateMetrics(wayOut?.getFirstSegment()?.departureDateTime),
    pnr: trip.reservationCode,
    region: trip.getRegion(legCode),
    sub_funnel_name: SubFunnels.CONFIRMATION,
    success_type: answer.getSuccessTypeStatus(nameNumbers),
    timatic_status: hasNoTimatic ? NA : documents.getTimaticStatus(nameNumbers),
    trip_type: trip.getTripTypeCode(),
    zone: trip.getZone(legCode),
  });
}

/**
 * Holds references to the models and not a copy: what changes in them before journeySuccess is
 * called shows in the event.
 */
export const journeyEvents = (...journey: Journey) => ({ journeySuccess: () => journeySuccess(...journey) });
