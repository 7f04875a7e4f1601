import type { Attributes } from '@/platform/vendors';
import { SubFunnels } from '../analytics/vocabulary';
import { recordCustomEvent } from '../monitoring';
import { getFullStorySessionURL } from '../replay';
import { startTelemetry } from '../start';

export const SERVICE_NAMES = {
  DOCHECKIN: 'docheckin',
  ELEGIBILITY: 'elegibility',
  FFN_ASSOCIATION: 'ffnassociation',
  GET_BOARDING_PASS: 'getBoardingPass',
  GET_VIEW_DOCUMENTS: 'getViewDocuments',
  VALIDATE_DOCUMENTS: 'validateDocuments',
  UPDATE_DOCUMENTS: 'updateDocuments',
} as const;

/** The screens that a check-in is counted on. Reads both ways: a name gives its sub-funnel, a sub-funnel its name. */
// Kept, though nothing uses it yet.
export const Screen = {
  TRIP_DETAILS: SubFunnels.TRIP_DETAILS,
  BOARDING_PASS: SubFunnels.BOARDING_PASS,
  CONFIRMATION: SubFunnels.CONFIRMATION,
  [SubFunnels.TRIP_DETAILS]: 'TRIP_DETAILS',
  [SubFunnels.BOARDING_PASS]: 'BOARDING_PASS',
  [SubFunnels.CONFIRMATION]: 'CONFIRMATION',
} as const;

/** Two of `SERVICE_NAMES`, for whoever only tells a check-in from the documents that come before it. */
// Kept, though nothing uses it yet.
export const Service = { DOCHECKIN: 'docheckin', GETVIEWDOCS: 'getViewDocuments' } as const;

export const UserAction = {
  REPRINT: 'reprint',
  CONFIRMATION_CHECKIN: 'confirmationCheckin',
  DOCUMENTS_CHECKIN: 'documentsCheckin',
} as const;

/** One passenger on one flight. */
export interface FunnelRow {
  legCode: string;
  passengerNameNumber: string;
  segmentCode: string;
  checkinStatus?: boolean;
  isElegibleBP?: boolean;
  isElegibleCKI?: boolean;
  isSeamless?: boolean;
  timaticStatus?: string;
}

type Passengers = readonly { passengerNameNumber: string }[];

export interface FunnelBody {
  bookedLegCollection?: readonly {
    legCode: string;
    selectedLeg?: boolean;
    segments?: readonly { segmentCode: string; passengers?: Passengers }[];
  }[];
  passengers?: Passengers;
}

/** A call that has ended; any further field becomes an attribute. */
export interface FunnelCall {
  service: string;
  isError: boolean;
  statusCode?: number | null;
  bodyRQ?: FunnelBody;
  customAttributes?: Attributes;
  /** Only these passengers count; all of them when empty. */
  includedPassengerNameNumbers?: readonly string[];
  [attribute: string]: unknown;
}

const {
  DOCHECKIN,
  ELEGIBILITY,
  GET_BOARDING_PASS,
  GET_VIEW_DOCUMENTS,
  UPDATE_DOCUMENTS,
  VALIDATE_DOCUMENTS,
} = SERVICE_NAMES;

const OF_SELECTED_LEG: readonly string[] = [
  GET_VIEW_DOCUMENTS,
  VALIDATE_DOCUMENTS,
  UPDATE_DOCUMENTS,
  DOCHECKIN,
];

/** The rows of a call while no answer is held. */
export function getFallbackMetricsFromBodyRQ(service: string, bodyRQ?: FunnelBody | null): FunnelRow[] {
  const isOfAllLegs = service === ELEGIBILITY || service === GET_BOARDING_PASS;
  return (bodyRQ?.bookedLegCollection ?? [])
    .filter(({ selectedLeg }) => isOfAllLegs || (selectedLeg && OF_SELECTED_LEG.includes(service)))
    .flatMap(({ legCode, segments = [] }) =>
      segments.flatMap(({ passengers, segmentCode }) =>
        ((service === GET_BOARDING_PASS ? passengers : bodyRQ?.passengers) ?? []).map(
          ({ passengerNameNumber }) => ({ legCode, passengerNameNumber, segmentCode }),
        ),
      ),
    );
}

/** One row for each passenger and flight; a later one's fields win. */
export function mergeRows(rows: readonly FunnelRow[]): FunnelRow[] {
  const merged = new Map<string, FunnelRow>();
  for (const row of rows) {
    const key = `${row.passengerNameNumber}-${row.segmentCode}`;
    merged.set(key, { ...merged.get(key), ...row });
  }
  return [...merged.values()];
}

/** Records an event for each row. The rows are read once the link to the recording is there. */
export const recordFunnel = (
  trip: { lastName: string; reservationCode: string },
  call: FunnelCall,
  readRows: () => FunnelRow[],
): Promise<void> =>
  startTelemetry('funnelCheckin', async () => {
    const {
      bodyRQ: _forTheRows,
      customAttributes,
      includedPassengerNameNumbers: included = [],
      isError,
      service,
      statusCode,
      ...further
    } = call;
    const fullstoryUrl = await getFullStorySessionURL();
    const base = { fullstoryUrl, isError, ...trip, service, statusCode: statusCode ?? 'unknown' };
    for (const { checkinStatus = false, timaticStatus = 'N/A', ...row } of readRows()) {
      if (included.length > 0 && !included.includes(row.passengerNameNumber)) continue;
      recordCustomEvent('mobileCustomEventsCKI', 'funnelCheckin', {
        isElegibleBP: 'N/A',
        isElegibleCKI: 'N/A',
        ...base,
        ...customAttributes,
        ...(further as Attributes),
        ...row,
        ...((service === DOCHECKIN || service === GET_BOARDING_PASS) && { checkinStatus, timaticStatus }),
      });
    }
  });
