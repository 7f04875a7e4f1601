/*
 * Decides who on a reservation may share a higher loyalty tier with a companion, and records the
 * companions chosen. The eligibility endpoints only read: they pick one sharer for the reservation
 * and label each passenger relative to that one. The remark endpoint writes: it checks the sharing
 * remarks, stores them, and copies the sharer's tier code onto the companions as beneficiaryTier.
 * That field is the link between the two, since a later eligibility call reports such a companion
 * as SELECTED.
 */
import { PassengerType } from '@/core/reservation/passengerType';
import type { EligibilityAnswer, EligibilityBody } from '@/extras/benefits/eligibilityFF';
import type { PassengerRecord, ReservationRecord } from '@/reservation/model/record';
import { isRefunded } from '../checkin/state';
import { TIERS } from '../extras/benefits';
import { englishTierOf } from '../members/loyalty';
import { memberOf } from '../members/members';
import { addRemark } from '../reservations/remarks';
import { changeReservation, reservationOf, shownOf } from '../reservations/reservations';
import type { Endpoint } from '../service';
import { answer, fieldsOf, header, refuse, succeeded } from '../service';
import { setting } from '../settings';
import type { World } from '../world';
import { tripBenefits } from './tripBenefits';

/**
 * Typed as plain strings so that includes accepts whatever passenger type a record holds.
 */
const MINORS: readonly string[] = [PassengerType.CHILD, PassengerType.ADULT_MINOR, PassengerType.INFANT];

/**
 * A number that belongs to no known member, or to a member without a tier, counts as classic.
 */
const tierOf = ({ passengerInfo }: PassengerRecord, world: World) =>
  TIERS[memberOf(passengerInfo.ffNumber, world)?.tier ?? 'classic'];

/**
 * The tier of a known member wins over the level written in the reservation, which serves only for
 * numbers that memberOf doesn't find.
 */
function levelOf({ passengerInfo }: PassengerRecord, world: World): string {
  const member = memberOf(passengerInfo.ffNumber, world);
  return member ? englishTierOf(member) : passengerInfo.ffTierLevel;
}

/** The passenger of the highest tier that is shared. */
function sharerOf({ passengers }: ReservationRecord, world: World): PassengerRecord | undefined {
  const rankOf = (passenger: PassengerRecord): number => tierOf(passenger, world).rank;
  // A rank of 0 is falsy, so such passengers drop out together with the refunded ones. Filtering
  // makes a new array, so the sort leaves the reservation's own order alone. The sort is stable:
  // of two passengers with equal rank, the one listed first shares. The result is undefined when
  // nobody is left.
  return passengers
    .filter((each) => rankOf(each) && !isRefunded(each))
    .sort((one, other) => rankOf(other) - rankOf(one))[0];
}

/**
 * The order of the checks matters: a companion who was chosen and then refunded still carries a
 * beneficiaryTier, yet must come out as NON_ELIGIBLE and not as SELECTED.
 */
function typeOf(passenger: PassengerRecord): string {
  const { passengerInfo } = passenger;
  if (passengerInfo.type === PassengerType.INFANT || isRefunded(passenger)) return 'NON_ELIGIBLE';
  if (passengerInfo.beneficiaryTier) return 'SELECTED';
  return passengerInfo.ffNumber ? 'ELIGIBLE' : 'ADD_FFN';
}

/**
 * One handler serves two paths, uc/elegibility and v2/uc/elegibility.
 */
const eligibility = ['', 'v2/'].map(
  (version): Endpoint => ({
    service: 'sharingEligibility',
    family: 'PROFILE',
    method: 'POST',
    path: `${version}uc/elegibility`,
    handle: (call) => {
      if (header(call, 'token') !== setting('SHARING_ELIGIBILITY_TOKEN')) return refuse(401, 'INVALID_TOKEN');
      const held = reservationOf(fieldsOf<EligibilityBody>(call).reservationCode ?? '', call.world);
      if (!held) return refuse(404, 'ERR.UC.ELEGIBILITY.NOT_FOUND');
      const record = shownOf(held, call.world);
      // Must come from the same record that is mapped below, because each passenger is compared
      // with the sharer by identity.
      const sharer = sharerOf(record, call.world);
      // The sharer test comes before typeOf, so the sharer is TOP_TIER even with a beneficiaryTier
      // of their own. Numbers go out without leading zeros: "0070" becomes "70".
      const passengers = record.passengers.map((passenger) => ({
        passengerNameNumber: passenger.passengerNameNumber,
        passengerInfo: {
          ffNumber: passenger.passengerInfo.ffNumber.replace(/^0+/, ''),
          ffProgram: passenger.passengerInfo.ffProgram,
          ffTierLevel: levelOf(passenger, call.world),
        },
        minor: MINORS.includes(passenger.passengerInfo.type),
        friendsAndFamilyType: passenger === sharer ? 'TOP_TIER' : typeOf(passenger),
        topTier: passenger === sharer,
      }));
      return answer({
        reservationCode: record.reservationCode,
        friendsAndFamily: sharer !== undefined,
        beneficiariesSelected: passengers.some(
          ({ friendsAndFamilyType }) => friendsAndFamilyType === 'SELECTED',
        ),
        passengerNumbers: record.passengerNumbers,
        passengers,
      } satisfies EligibilityAnswer);
    },
  }),
);

/** "FF/PLAA1/20270301/02.01": the first of the two companions with whom a platinum member shares. */
const BENEFICIARY = /^FF\/\w{1,3}A(\d+)\/\d{8}\/(\d\d\.\d\d)$/;
/**
 * The pattern above accepts any digits as the position, so the handler enforces this bound itself:
 * A2 passes, A3 is refused.
 */
const MOST_BENEFICIARIES = 2;

/** Takes remarks for a reservation. Those that share benefits give the companion the sharer's tier on the trip. */
const updateReservation: Endpoint = {
  service: 'updateRemarks',
  family: 'ANCILLARIES',
  method: 'POST',
  path: 'ab/update-reservation',
  // Each check stands before the first write, so a refused request leaves both the remarks and the
  // passengers as they were.
  handle: (call) => {
    const { remarks } = fieldsOf<{ remarks: unknown }>(call);
    const code = header(call, 'reservationCode');
    const record = reservationOf(code, call.world);
    if (!record) return refuse(404, 'ERR.AB.UPDATE.NOT_FOUND');
    if (!Array.isArray(remarks) || !remarks.every((text) => typeof text === 'string'))
      return refuse(400, 'ERR.AB.UPDATE.BAD_REQUEST');

    // Stored and new remarks are judged together, so a position taken by an earlier call stays
    // taken and sending the same sharing remark twice is a conflict. Remarks of another form yield
    // an empty list, which flatMap drops.
    const named = [...record.remarks.map(({ text }) => text), ...remarks].flatMap((text) => {
      const [, position, nameNumber] = BENEFICIARY.exec(text ?? '') ?? [];
      // The position is still text here, so "0" is truthy and reaches the range check instead of
      // being passed over.
      return position && nameNumber ? { nameNumber, position: Number(position) } : [];
    });
    // A set smaller than the list means a repeat. A1 for 02.01 and A1 for 03.01 give one position
    // for two entries, hence a conflict; so does one companion in two positions.
    const isTaken =
      new Set(named.map(({ position }) => position)).size < named.length ||
      new Set(named.map(({ nameNumber }) => nameNumber)).size < named.length;
    if (isTaken || named.some(({ position }) => position < 1 || position > MOST_BENEFICIARIES))
      return refuse(409, 'ERR.AB.UPDATE.BENEFICIARY_NOT_ALLOWED');

    const sharer = sharerOf(record, call.world);
    for (const text of remarks) addRemark(code, text, call.world);
    // Without a sharer the remarks are still kept, but no passenger gets a tier.
    if (sharer)
      changeReservation(code, call.world, (kept) => ({
        ...kept,
        passengers: kept.passengers.map((passenger) =>
          named.some(({ nameNumber }) => nameNumber === passenger.passengerNameNumber)
            ? {
                ...passenger,
                passengerInfo: {
                  ...passenger.passengerInfo,
                  beneficiaryTier: tierOf(sharer, call.world).code,
                },
              }
            : passenger,
        ),
      }));
    return succeeded.withEmptyRecord();
  },
};

export const sharingEndpoints = [...eligibility, updateReservation, tripBenefits];
