import { changeTrip } from '@backend/control';
import type { FixtureCode } from '@backend/fixtures/trips';
import { findOffers, wishesOf } from '@backend/irops/offers';
import { rebook } from '@backend/irops/rebook';
import { changeReservation, reservationOf } from '@backend/reservations/reservations';
import { fireEvent, screen } from '@testing-library/react-native';
// Loaded here: a test would spend its time limit on it.
import '@/app/navigation/checkinFlow';
import '@/app/navigation/tripFlow';
import '@/trips/list/App';
import { daysBetween } from '@/core/dates/airportTime';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { renderApp } from '@/testing/app';
import { backend } from '@/testing/backend';
import { settle } from '@/testing/lifecycle';
import './screens/road';
import { checkinBody, fetchDoCheckin } from './services/checkin';

/** Checks in for the first leg without the app hearing of it; everybody, unless some are named. */
export async function checkInElsewhere(code: FixtureCode, nameNumbers?: string[]) {
  const currentFlight = new FlightDetail(reservationOf(code, backend.world));
  const currentLegCode = currentFlight.getFirstLegCode();
  const body = checkinBody(
    currentFlight,
    currentLegCode,
    nameNumbers ?? currentFlight.passengers.map(({ passengerNameNumber }) => passengerNameNumber),
    currentFlight.getSegmentsIdSByLegCode(currentLegCode),
  );
  const answer = await fetchDoCheckin({ body, currentFlight, currentLegCode, transactionId: '' });
  return { answer, trip: currentFlight, legCode: currentLegCode };
}

/** Has Luis travel along with who travels alone, on a ticket like theirs. */
export const addLuis = (code: FixtureCode): void =>
  void changeReservation(code, backend.world, (record) => ({
    ...record,
    passengers: record.passengers.flatMap((passenger) => [
      passenger,
      {
        ...passenger,
        id: '2',
        passengerNameNumber: '02.01',
        passengerDetails: { ...passenger.passengerDetails, firstName: 'LUIS' },
        ticketInfo: { ...passenger.ticketInfo, eticket: '1390000000002' },
      },
    ]),
  }));

/** The second flight of a connection is cancelled, and the traveller is put on the first nonstop one of the next day. */
export function rebookConnection(code: FixtureCode): void {
  const { world } = backend;
  changeTrip({ code, flight: 2, isCancelled: true }, world);
  const record = reservationOf(code, world);
  const { departureDateTime = '', segmentCode = '' } = record?.bookedLegCollection[0]?.segments[1] ?? {};
  const search = { segmentCode, departureDate: departureDateTime };
  const { offers } = findOffers(record ? wishesOf(search, record, world) : [], 'involuntary', world);
  const offer = [...offers.values()].find(
    ({ legs: [leg] }) =>
      leg?.segments.length === 1 &&
      daysBetween(departureDateTime, leg.segments[0]?.departureDateTime ?? '') === 1,
  );
  if (!offer) throw new Error('No flight leaves the next day');
  rebook({ reservationCode: code, isInvoluntary: true, offer, remarks: [], seats: [] }, world);
}

/** Starts the whole app on a trip's own screen. */
export async function startOnTrip(code: FixtureCode): Promise<void> {
  await renderApp({ link: `zenqoraapp://reravozoz/${code}/garcia` });
  await screen.findByText('Manage your trip');
  await settle();
}

export async function press(name: string | RegExp): Promise<void> {
  fireEvent.press(await screen.findByRole('button', { name }));
  await settle();
}
