/*
 * Checks the text in which the flights are recorded with a press on the filter; the event is sent
 * without being awaited, so each case waits until it has arrived.
 */
import { waitFor } from '@testing-library/react-native';
import { LegUIModel } from '@/reservation/model/LegUIModel';
import { recordedAs } from '@/testing/vendors';
import { filterSortEvents } from './filterSortEvents';

const option = {
  leg: new LegUIModel({
    fareFamily: 'CLASSIC',
    segments: [{ segmentCode: 'MEX_MID', bookingClass: 'Y', farebasis: 'YL' }],
  }),
} as never;
const itineraryOptions = [{ segmentCodes: { MEX_MID: { classOfService: 'Y', fareBasis: 'YL' } } }];

// The empty object has neither `legs` nor `leg`, so summing it up throws and the list is recorded
// as empty.
test.each([
  ['after a disruption', [option], [{ fareFamily: 'CLASSIC', itineraryOptions }]],
  ['for a change by choice', [{ legs: [option] }], [{ itineraryOptions }]],
  ['that cannot be summed up', [{} as never], []],
])('a press on the filter is recorded with the flights %s', async (_, flights, summary) => {
  void filterSortEvents({
    flights,
    isCanceled: true,
    isDelayed: false,
    lastName: 'GARCIA',
    reservationCode: 'CANC04',
    screen: 'Modal',
    section: 'Apply',
  });
  await waitFor(() => expect(recordedAs('filterSort')).toHaveLength(1));
  // The flights are compared as JSON text, so the order of the keys counts as well.
  expect(recordedAs('filterSort')).toMatchObject([{ section: 'Apply', flights: JSON.stringify(summary) }]);
});
