/*
 * Checks that `recordOf` keeps what the cart knows of a passenger, such as birth date and gender,
 * only where the name and any birth date in the profile fit the same person. Each row of the table
 * puts somebody into place 1, typed or taken from a profile, while the cart holds one passenger
 * there.
 */
import { ProfileData } from '@/member/profile/model/ProfileData';
import { defaultPaxData } from '../../passengers/defaultPassenger';
import type { Place } from './party';
import { recordOf } from './party';

const born = '1991-02-03';

const held = {
  passengerIndex: 1,
  passengerDetails: { firstName: 'JUAN PABLO', lastName: 'PENA' },
  passengerInfo: { type: 'ADT', dateOfBirth: born, gender: 'MALE', knownTravelerNumber: '77' },
};

const typed = (firstName: string, lastName: string) => ({ pick: { firstName, lastName } });

const ofProfile = (name: string) => ({
  traveler:
    new ProfileData({
      travelers: [{ _meta: { id: 't1' }, dateOfBirth: born, firstName: name, lastName: 'Peña' }],
    }).getTravelerById('t1') ?? undefined,
});

test.each<[string, Partial<Place>, object]>([
  ['the same passenger', typed('Juan Pablo', 'Peña'), held.passengerInfo],
  [
    'another typed over him',
    typed('MIA', 'SOTO'),
    { dateOfBirth: defaultPaxData.dateOfBirth, gender: 'UNKNOWN' },
  ],
  ['a namesake', typed('JUAN PABLO', 'SOTO'), { dateOfBirth: defaultPaxData.dateOfBirth, gender: 'UNKNOWN' }],
  ['himself from the profile', ofProfile('Juan Pablo'), held.passengerInfo],
  ['his twin from the profile', ofProfile('Juan'), { gender: 'UNKNOWN' }],
])('what the cart holds of a passenger goes to him alone: %s', (_who, who, info) => {
  const place: Place = { options: [], passengerIndex: 1, pick: { firstName: '' }, type: 'adults', ...who };
  // Place 1 reads `known[0]`, so the held passenger is the candidate in every row. `toMatchObject`
  // compares only the fields a row lists.
  const record = recordOf(place, { departureDate: '2030-01-01', known: [held], language: 'en' });
  expect(record.passengerInfo).toMatchObject(info);
});
