/*
 * Defines two lookups about waiting for a seat: a POST about the reservation's passengers on one
 * leg, and a GET for the list of one flight. `transformStandByList` makes the body of the first,
 * and its return type is the type of that body. `flightList` holds the settings for lists of a
 * flight, so a service spreads it and adds just its name and path.
 */
import { BASEURL } from '@/core/config/urls';
import { service } from '@/core/requests/service';
import { aNumber, anAnswer, aRecord, aText, someOf } from '@/core/validation/expected';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { logCheckinErrorEvent } from '@/telemetry/checkin/events';
import type { FlightListRecord, StandByPassengerListRecord } from '../models/StandbyList';
import type { CheckinInput } from './checkinRequest';
import {
  checkinHeaders,
  checkinPost,
  checkinRequestEvent,
  flightInRequest,
  loggedFailure,
  stamped,
} from './checkinRequest';

/**
 * The leg is filtered rather than looked up, so the result stays a list: a leg code that matches
 * nothing gives an empty `bookedLegCollections`. The passengers are not narrowed to the leg and
 * are sent in either case.
 */
export const transformStandByList = ({
  currentFlight,
  currentLegCode,
}: {
  currentFlight: FlightDetail;
  currentLegCode: string;
}) => ({
  // This service alone wants the name in the plural.
  bookedLegCollections: currentFlight.bookedLegCollection
    .filter(({ legCode }) => legCode === currentLegCode)
    .map(({ legCode, legEntity, legRegion, segments }) => ({
      legCode,
      legEntity,
      legRegion,
      segments: segments.map(flightInRequest),
    })),
  passengers: currentFlight.getAllPassengers().map(({ firstName, lastName, nameNumber, passengerType }) => ({
    firstName,
    lastName,
    passengerNameNumber: nameNumber,
    type: passengerType,
  })),
  reservationCode: currentFlight.reservationCode,
  tripType: currentFlight.tripType,
});

type StandByPassengerListBody = ReturnType<typeof transformStandByList>;

/** On which flights of a leg the reservation's passengers wait for a seat. */
export const fetchStandByPassengerList = service<
  CheckinInput<StandByPassengerListBody> & { url: string },
  object,
  StandByPassengerListRecord
>({
  ...checkinPost,
  name: 'standBypassengerList',
  path: 'rc/passengerlist/standby',
  expects: anAnswer({ passengers: someOf(aRecord({ passengerNameNumber: aText })) }),
  // The error event gets the answer before it is stamped, together with the `url` from the input;
  // the caller gets the stamped answer without that `url`.
  answer: (answer, _reply, { url }) => {
    logCheckinErrorEvent({ ...answer, url }, SubFunnels.STAND_BY);
    return stamped(answer);
  },
  failure: loggedFailure(SubFunnels.STAND_BY),
});

export interface FlightListInput {
  departureAirport: string;
  departureDateTime: string;
  operatingCarrier: string;
  operatingFlightCode: string;
  transactionId: string;
  reservationCode: string;
  lastName: string;
}

/** What the services for the standby list and the upgrade list of a flight share. */
export const flightList = {
  family: BASEURL.CHECKIN,
  method: 'GET',
  // Four of the input's seven fields reach the query. `departureDateTime` is passed on unformatted
  // under the name `departureDate`, unlike the flight details request, which formats it first.
  // `transactionId`, `lastName` and `reservationCode` stay out of the query.
  query: ({
    departureAirport,
    departureDateTime,
    operatingCarrier,
    operatingFlightCode,
  }: FlightListInput) => ({
    departureAirport,
    departureDate: departureDateTime,
    operatingCarrier,
    operatingFlightCode,
  }),
  headers: checkinHeaders,
  // A list that nobody is on may be missing.
  expects: anAnswer({
    cabinInfoList: someOf(aRecord({ cabin: aText })),
    passengers: someOf(aRecord({ newPosition: aNumber })),
    warnings: someOf(aRecord({})),
  }),
  answer: (answer: object): FlightListRecord => stamped(answer),
  event: {
    ...checkinRequestEvent,
    // The input of these requests has no body, so the event takes the last name and reservation
    // code straight from the input fields.
    names: ({ lastName, reservationCode }: FlightListInput) => ({ lastName, reservationCode }),
  },
} as const;

export const fetchStandByList = service<FlightListInput, object, FlightListRecord>({
  ...flightList,
  name: 'standByList',
  path: 'rb/passengerliststandby',
});
