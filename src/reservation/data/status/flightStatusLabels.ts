import type { CopyId } from '@/core/copy/dictionary';
import type { Copy } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import type { FlightStatus } from '@/core/reservation/flightStatus';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';

type Labels = Partial<Record<FlightStatus, CopyId>>;

/** Statuses about which the cards of trips and the flight status say the same. */
const SHARED: Labels = {
  [FLIGHT_STATUS.CANCELLED]: 'CKI_FLIGHTSTATUS_CANCELLED',
  [FLIGHT_STATUS.DELAYED]: 'CKI_FLIGHTSTATUS_DELAYED',
  [FLIGHT_STATUS.EARLY]: 'TH_FLIGHTSTATUS_EARLY',
  [FLIGHT_STATUS.EXPECTED]: 'CKI_FLIGHTSTATUS_EXPECTED',
  [FLIGHT_STATUS.IN_AIR]: 'CKI_FLIGHTSTATUS_IN_AIR',
  [FLIGHT_STATUS.LANDED]: 'CKI_FLIGHTSTATUS_LANDED',
  [FLIGHT_STATUS.ON_TIME]: 'CKI_FLIGHTSTATUS_ON_TIME',
};

/** To a traveller, a flight at its gate is on time. */
const ON_CARDS: Labels = {
  ...SHARED,
  [FLIGHT_STATUS.ARRIVED]: 'CKI_FLIGHTSTATUS_ARRIVED',
  [FLIGHT_STATUS.DEPARTED]: 'CKI_FLIGHTSTATUS_DEPARTED',
  [FLIGHT_STATUS.FLOWN]: 'CKI_FLIGHTSTATUS_FLOWN',
  [FLIGHT_STATUS.IN_GATE]: 'CKI_FLIGHTSTATUS_ON_TIME',
  [FLIGHT_STATUS.OUT_GATE]: 'CKI_FLIGHTSTATUS_ON_TIME',
  [FLIGHT_STATUS.UNAVAILABLE]: 'IROPS_DENIEDBOARDING_STATUS',
};

/** Who follows a flight wants to know where it is. */
const IN_FLIGHT_STATUS: Labels = {
  ...SHARED,
  [FLIGHT_STATUS.IN_GATE]: 'CKI_FLIGHTSTATUS_ARRIVED',
  [FLIGHT_STATUS.NO_TAKEOFF_INFO]: 'CKI_FLIGHTSTATUS_NO_TAKE_OFF_INFO',
  [FLIGHT_STATUS.OUT_GATE]: 'CKI_FLIGHTSTATUS_DEPARTED',
  [FLIGHT_STATUS.PAST_FLIGHT]: 'CKI_FLIGHTSTATUS_PAST_FLIGHT',
  [FLIGHT_STATUS.PROPOSED]: 'CKI_FLIGHTSTATUS_SCHEDULED',
  [FLIGHT_STATUS.SCHEDULED]: 'CKI_FLIGHTSTATUS_SCHEDULED',
  [FLIGHT_STATUS.UNKNOWN]: 'CKI_FLIGHTSTATUS_UNKNOWN',
};

const find = (labels: Labels, status?: string | null): CopyId | undefined => labels[status as FlightStatus];

/** The word for a flight status on the cards of trips. */
export const getFlightStatusLabel = (status?: string | null): CopyId =>
  find(ON_CARDS, status) ?? 'CKI_FLIGHTSTATUS_SCHEDULED';

/** The word for it where somebody follows a flight; "--" for a status without one. */
export const getFlightStatusLabelFS = (status?: string | null): Copy =>
  find(IN_FLIGHT_STATUS, status) ?? asIs('--');
