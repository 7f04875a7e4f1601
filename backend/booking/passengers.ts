/*
 * Stores the names, contact data and documents sent for the passengers of a booking. The whole
 * list is matched against the session's passengers before any is written, so a request that fails
 * the match changes nothing. Unknown member numbers do not fail it: they are dropped and the
 * answer carries a warning instead.
 */
import type { SavedPassenger } from '@/booking/model/cartAnswer';
import type { PassengersBody } from '@/booking/passengers/passengerBodies';
import { memberOf } from '../members/members';
import type { Endpoint } from '../service';
import { answer, fieldsOf, refuse, succeeded } from '../service';
import type { World } from '../world';
import { releaseBarredSeats } from './seats';
import { inSession } from './session';

/** Of our own numbers only a member's can be linked; those of other programmes are taken as they come. */
const isStrangeNumber = ({ passengerInfo: { ffNumber, ffProgram } }: SavedPassenger, world: World): boolean =>
  ffProgram === 'ZQ' && Boolean(ffNumber) && !memberOf(ffNumber ?? '', world);

/** Takes placeholders as it takes names: it is the payment that refuses them. */
export const savePassengers: Endpoint = {
  service: 'savePassengers',
  family: 'BOOKING',
  method: 'PUT',
  path: 'bc/passenger',
  handle: inSession((call, session) => {
    const sent = fieldsOf<PassengersBody>(call).passengers ?? [];
    // An entry pairs up only if its index and type match a held passenger and both names are
    // filled in.
    const pairs = session.passengers.flatMap((held) =>
      sent
        .filter(
          ({ passengerDetails, passengerIndex, passengerInfo }) =>
            passengerIndex === held.passengerIndex &&
            passengerInfo?.type === held.passengerInfo.type &&
            passengerDetails?.firstName &&
            passengerDetails.lastName,
        )
        .map((passenger) => ({ held, passenger })),
    );
    // An entry without a match makes the pairs fewer than the entries sent, and leaving passengers
    // out fails the last comparison, so partial lists are refused.
    if (sent.length === 0 || pairs.length !== sent.length || sent.length !== session.passengers.length)
      return refuse(400, 'INVALID_PASSENGERS');

    for (const { held, passenger } of pairs) {
      // For a number in order this is false, and spreading false adds nothing. Otherwise the
      // undefined values overwrite what was sent.
      const unlinked = isStrangeNumber(passenger, call.world) && {
        ffNumber: undefined,
        ffProgram: undefined,
      };
      // The held objects are the session's own, so these assignments are the saving itself; seats
      // and ancillaries are left alone here.
      held.passengerDetails = passenger.passengerDetails;
      held.passengerInfo = { ...passenger.passengerInfo, ...unlinked };
      held.documentInfo = passenger.documentInfo ?? {};
    }
    // Runs once all the new details are in place, so that it works on the passengers as just
    // saved.
    releaseBarredSeats(session);
    // Asks the data as sent, because the rejected numbers have already been cleared from the
    // session's copy.
    const isLinked = !sent.some((passenger) => isStrangeNumber(passenger, call.world));
    return isLinked ? succeeded.withEmptyRecord() : answer({ warning: 'FFN_NOT_ASSOCIATED' });
  }),
};
