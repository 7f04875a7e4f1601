/*
 * Puts a loyalty number on passengers of reservations. The handler normalises the body to a list,
 * checks each item and finds its passenger, and only then writes number, programme and tier level
 * through changeReservation.
 */
import { removeAccentsAndCapitalize } from '@/core/text/removeAccentsAndCapitalize';
import type { PassengerRecord } from '@/reservation/model/record';
import type { FFNAssociation } from '@/reservation/services/fetchAddFFNumber';
import { changeReservation, reservationOf } from '../reservations/reservations';
import type { Endpoint } from '../service';
import { refuse, succeeded } from '../service';
import type { World } from '../world';
import { englishTierOf } from './loyalty';
import { memberOf } from './members';

type Item = Partial<FFNAssociation>;

/**
 * Both names go through the same normalisation before they are compared, and a missing name counts
 * as an empty text.
 */
const same = (a = '', b = ''): boolean => removeAccentsAndCapitalize(a) === removeAccentsAndCapitalize(b);

function passengerOf(item: Item, world: World): PassengerRecord | undefined {
  const passengers = reservationOf(item.pnr ?? '', world)?.passengers ?? [];
  // A given name number decides alone. Only without one is the passenger sought by the member's
  // registered first and last name, and then the first match wins.
  if (item.passengerNameNumber)
    return passengers.find(({ passengerNameNumber }) => passengerNameNumber === item.passengerNameNumber);
  const { firstName, lastName } = memberOf(item.accountNumber ?? '', world) ?? {};
  return passengers.find(
    ({ passengerDetails }) =>
      same(passengerDetails.firstName, firstName) && same(passengerDetails.lastName, lastName),
  );
}

/** Takes one association or a list of them; all are made, or none. */
const associate: Endpoint = {
  service: 'ffnassociation',
  family: 'PROFILE',
  method: 'POST',
  path: 'ub/ffnassociation',
  handle: ({ body, world }) => {
    // A single object becomes a list of one. A missing body becomes a list holding undefined,
    // which the check below refuses.
    const items = [body].flat() as (Item | undefined)[];
    if (
      items.length === 0 ||
      !items.every((item): item is Item => Boolean(item?.accountNumber && item.loyaltyProgram && item.pnr))
    )
      return refuse(400, 'ERR.UB.FFNASSOCIATION.BAD_REQUEST');
    // Each item must find its passenger before the loop writes anything; checking inside the loop
    // could leave earlier items applied.
    if (!items.every((item) => passengerOf(item, world)))
      return refuse(404, 'ERR.UB.FFNASSOCIATION.PASSENGER_NOT_FOUND');

    for (const item of items) {
      // The name number is kept, not the passenger object, because the change below looks the
      // passenger up again in the record it is handed.
      const nameNumber = passengerOf(item, world)?.passengerNameNumber;
      const member = memberOf(item.accountNumber ?? '', world);
      // The number is stored without leading zeros, and the level is empty if no member has that
      // number. When two items name the same passenger, the later one overwrites these fields.
      const loyalty = {
        ffNumber: item.accountNumber?.replace(/^0+/, '') ?? '',
        ffProgram: item.loyaltyProgram ?? '',
        ffTierLevel: member ? englishTierOf(member) : '',
      };
      changeReservation(item.pnr ?? '', world, (record) => ({
        ...record,
        passengers: record.passengers.map((passenger) =>
          passenger.passengerNameNumber === nameNumber
            ? { ...passenger, passengerInfo: { ...passenger.passengerInfo, ...loyalty } }
            : passenger,
        ),
      }));
    }
    return succeeded.withEmptyBody();
  },
};

export const associationEndpoints = [associate];
