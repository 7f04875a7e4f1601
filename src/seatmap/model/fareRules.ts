import {
  FARE_FAMILY_CLASS_BASIC,
  FARE_FAMILY_CLASS_CLASSIC,
  FARE_FAMILY_CLASS_SUMMIT,
  FARE_FAMILY_CLASS_ZQ_PLUS_FLEX,
} from '@/core/reservation/bookingClasses';
import { plainSectionCode, SeatSectionCode } from '@/core/reservation/seatSections';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { SeatMapResponse, SeatmapSection } from './seatMapResponse';
import { Status, seatsOf, sectionsOf, TitleStatus } from './seatMapResponse';

const { COACH, EXIT_ROW, FIRST_CLASS, PREFERRED, ZQ_PLUS } = SeatSectionCode;

/** Fares by the sections that they open. */
export const FARE_FAMILY_CLASS = {
  SummitClass: 'SummitClass',
  ZqPlus_ZqPlusFlex: 'ZqPlus_ZqPlusFlex',
  Classic_ClassicFlex: 'Classic_ClassicFlex',
  Basic: 'Basic',
  WithOutFare: 'WithOutFare',
} as const;

export type FareFamilyClass = keyof typeof FARE_FAMILY_CLASS;

const CLASSES: [readonly string[], FareFamilyClass][] = [
  [FARE_FAMILY_CLASS_SUMMIT, 'SummitClass'],
  [FARE_FAMILY_CLASS_ZQ_PLUS_FLEX, 'ZqPlus_ZqPlusFlex'],
  [FARE_FAMILY_CLASS_CLASSIC, 'Classic_ClassicFlex'],
  [FARE_FAMILY_CLASS_BASIC, 'Basic'],
];

/** The class of a one-letter booking class. */
export const fareClassOf = (bookingClass?: string | null): FareFamilyClass =>
  CLASSES.find(([letters]) => letters.includes(bookingClass ?? ''))?.[1] ?? 'WithOutFare';

/** The class in which a segment of a trip was booked. */
export const getFareFamilyClass = (
  reservation: Pick<FlightDetail, 'bookedLegCollection'>,
  segmentCode: string,
  legCode = '',
): FareFamilyClass =>
  fareClassOf(
    reservation.bookedLegCollection.find((leg) => leg.legCode === legCode)?.getSegmentByCode(segmentCode)
      ?.bookingClass,
  );

/** What a rule makes of a section: `isClosed` goes for its seats too, a status for the section alone. */
type Verdict = Pick<SeatmapSection, 'statusSection' | 'showTitleExitRow'> & { isClosed?: boolean };

type Rule = (sectionCode: string) => Verdict;

const OPEN: Verdict = { statusSection: Status.Available };
const CLOSED: Verdict = { statusSection: Status.Unavailable, isClosed: true };
const NO_RECLINE: Verdict = { showTitleExitRow: TitleStatus.SEATS_NOT_RECLINE };

const ECONOMY: readonly string[] = [ZQ_PLUS, PREFERRED, COACH];

const summitRule: Rule = (code) => (code === FIRST_CLASS ? OPEN : CLOSED);

const economyRule: Rule = (code) => {
  if (code === EXIT_ROW) return NO_RECLINE;
  return ECONOMY.includes(code) ? {} : CLOSED;
};

/** The rest of the cabin opens, at no charge, only when ZQ Plus has no room for the whole party. */
const zqPlusRule =
  (freeSeats: number, passengerCount: number): Rule =>
  (code) => {
    if (code === FIRST_CLASS) return OPEN;
    if (code === ZQ_PLUS) return freeSeats > 0 ? OPEN : { statusSection: Status.Unavailable };
    if (freeSeats >= passengerCount) return CLOSED;
    return { statusSection: Status.IsFree, ...(freeSeats === 0 && code === EXIT_ROW ? NO_RECLINE : {}) };
  };

/** How many ZQ Plus seats are free. */
export const getSeatZqPlusAvailable = (answer?: SeatMapResponse | null): number =>
  sectionsOf(answer)
    .filter(({ code }) => plainSectionCode(code) === ZQ_PLUS)
    .flatMap(seatsOf)
    .filter(({ status }) => status === Status.Available).length;

/** What a fare makes of each section of this map. */
export function fareRuleOf(
  answer: SeatMapResponse | null | undefined,
  fareClass: FareFamilyClass,
  passengerCount: number,
): Rule {
  if (fareClass === 'SummitClass') return summitRule;
  if (fareClass === 'ZqPlus_ZqPlusFlex') return zqPlusRule(getSeatZqPlusAvailable(answer), passengerCount);
  return fareClass === 'WithOutFare' ? () => ({}) : economyRule;
}

/** Whether a passenger with an infant could sit anywhere at all. */
// Kept, though nothing uses it yet.
export const haveInfantSeats = (answer?: SeatMapResponse | null): boolean =>
  sectionsOf(answer).some((section) => section.code && seatsOf(section).some(({ noInfant }) => !noInfant));
