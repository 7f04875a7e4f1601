import type { Attributes } from '@/platform/vendors';

interface CheckinSegment {
  fareFamily?: string;
  segmentCode?: string;
  segmentEntity?: string;
  segmentRegion?: string;
}

interface SegmentStatus {
  checkinStatus: boolean;
  segmentCode: string;
}

interface CheckinPassenger {
  passengerNameNumber: string;
  checkinStatusBySegment: readonly SegmentStatus[];
}

/** How far the check-in of a leg has come. */
export interface CheckinMetrics {
  codeShare?: boolean | string;
  isLoggedIn?: boolean;
  passengers?: readonly CheckinPassenger[];
  segments?: readonly CheckinSegment[];
}

interface CheckinContext {
  currentFlight: {
    getAllPassengers(): readonly { nameNumber: string }[];
    getSegmentsByLegCode(legCode: string): readonly CheckinSegment[];
  };
  currentLegCode: string;
  documentsUIModel?: { getCurrentLeg(): { codeShare: boolean } | null | undefined } | null;
  isLoggedIn: boolean;
  /** The segments on which each passenger of this reservation is checked in, by name number. */
  segmentsWithCheckinByPax?: Record<string, readonly string[]> | null;
}

/** Takes down the state of a check-in; services do so when they set up a call. */
export const newRelicDataTransformer = ({
  currentFlight,
  currentLegCode,
  documentsUIModel,
  isLoggedIn,
  segmentsWithCheckinByPax,
}: CheckinContext): CheckinMetrics => ({
  codeShare: documentsUIModel?.getCurrentLeg()?.codeShare ?? 'N/A',
  isLoggedIn,
  passengers: currentFlight.getAllPassengers().map(({ nameNumber }) => ({
    passengerNameNumber: nameNumber,
    checkinStatusBySegment: (segmentsWithCheckinByPax?.[nameNumber] ?? []).map((segmentCode) => ({
      checkinStatus: segmentCode !== '',
      segmentCode,
    })),
  })),
  segments: currentFlight
    .getSegmentsByLegCode(currentLegCode)
    .map(({ fareFamily, segmentCode, segmentEntity, segmentRegion }) => ({
      fareFamily,
      segmentCode,
      segmentEntity,
      segmentRegion,
    })),
});

/**
 * An empty segment code was given the status false by newRelicDataTransformer, so it drops out
 * here.
 */
const checkedIn = ({ checkinStatusBySegment }: CheckinPassenger): SegmentStatus[] =>
  checkinStatusBySegment.filter(({ checkinStatus }) => checkinStatus);

/**
 * Three outcomes for a passenger '1.1': no entries give { '1.1': [{ checkinStatus: false }] },
 * entries without a checked-in one give {}, and otherwise the checked-in segments are listed while
 * the others are left out.
 */
function statusOf(passenger: CheckinPassenger): Record<string, Partial<SegmentStatus>[]> {
  const { checkinStatusBySegment, passengerNameNumber } = passenger;
  if (checkinStatusBySegment.length === 0) return { [passengerNameNumber]: [{ checkinStatus: false }] };
  const segments = checkedIn(passenger);
  if (segments.length === 0) return {};
  return {
    [passengerNameNumber]: segments.map(({ segmentCode }) => ({ checkinStatus: true, segmentCode })),
  };
}

/** The state of a check-in as attributes of a request event. */
export function setExtraMetrics({
  codeShare,
  isLoggedIn,
  passengers = [],
  segments = [],
}: CheckinMetrics): Attributes {
  // Keeps the position of each segment, so the lists can be read side by side: 'A', nothing and
  // 'C' give 'A,,C'. '-' replaces an empty result, as with no segments or a single one without the
  // field; two such segments give ','.
  const all = (field: keyof CheckinSegment): string =>
    segments.map((segment) => segment[field] ?? '').join(',') || '-';
  // Each passenger needs at least one checked-in segment: one of two gives 'false'. The length
  // test is needed because `every` is true for an empty list.
  const hasStarted =
    passengers.length > 0 && passengers.every((passenger) => checkedIn(passenger).length > 0);
  // Login state and attempt are sent as text, with an unknown login as 'false'. codeShare stays as
  // it came, a boolean or a text.
  return {
    codeShare,
    fareFamily: all('fareFamily'),
    segmentCodes: all('segmentCode'),
    segmentEntity: all('segmentEntity'),
    segmentRegion: all('segmentRegion'),
    isLoggedIn: String(isLoggedIn ?? false),
    checkinStatus: passengers.length > 0 ? JSON.stringify(passengers.map(statusOf)) : '-',
    isCheckInAttempt: String(hasStarted),
  };
}
