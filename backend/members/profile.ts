/*
 * Serves and changes what members have saved in their profiles, each call being limited to the
 * account that its token opens. Saved data lives in one record per account, while name, birth date
 * and e-mail are added from the table of members whenever a profile is answered. Saving works on a
 * copy that replaces the stored record at the end; deleting changes the stored record directly.
 * Objects inside a record are found by the id in their _meta, which is given out here when an
 * entry arrives without one.
 */
import { recordsOf } from '@/core/validation/recordModel';
import { isRecord } from '@/core/validation/recordSchema';
import type { Identified, ProfileRecord } from '@/member/profile/model/records';
import { idOf } from '@/member/profile/model/records';
import type { ProfileBody } from '@/member/profile/save/mappers';
import type { Member } from '../fixtures/members';
import { savedProfiles } from '../fixtures/profiles';
import type { Call, Endpoint } from '../service';
import { answer, fieldsOf, header, refuse, succeeded } from '../service';
import type { World } from '../world';
import { isSignedIn, signedInMember } from './sessions';

type Stored = Identified & Record<string, unknown>;

/**
 * The counter of ids serves all accounts of a world, so two members never get the same new id.
 */
const profiles = (world: World) => ({ lastId: 0, byAccount: savedProfiles(world.now()) });

/** What a member has saved, to be changed in place. Who they are stands in the table of members. */
export function savedProfileOf({ accountNumber, phone }: Member, world: World): ProfileRecord {
  // The first request for an account without a record creates one, from the phone number if there
  // is one, and stores it, so that later changes are made to the same object.
  const { byAccount } = world.of(profiles);
  byAccount[accountNumber] ??= phone
    ? { contact: { countryCode: phone.countryCode, phoneNumber: phone.number, nickname: 'HOME' } }
    : {};
  return byAccount[accountNumber];
}

function profileOf(member: Member, world: World): ProfileRecord {
  const saved = savedProfileOf(member, world);
  // The member part comes after the saved fields and so wins over anything saved under that name.
  // A companion's travel number is given under ctn as well, the short name that write also
  // accepts.
  return {
    ...saved,
    member: {
      name: member.firstName,
      lastName: member.lastName,
      middleName: member.secondLastName ?? '',
      birthdate: member.born,
      gender: member.gender,
      email: member.email,
      emailVerify: member.isEmailVerified,
      ccNotification: false,
    },
    travelers: saved.travelers?.map((traveler) => ({ ...traveler, ctn: traveler.canadianTravelNumber })),
  };
}

/**
 * Both singular and plural names count as lists. The member's own names are stored as they come; a
 * companion's are first translated, so a companion's passport goes into passports.
 */
const LISTS =
  /^(passports?|visas?|residenceDocumentDetails|globalDestinationAddress|rewardsProgram|travelers)$/;
const SINGLES = /^(emergencyContact|personalPreferences|travelDetails|usDestinationAddress)$/;
const COMPANIONS_NAMES: Record<string, string> = {
  passport: 'passports',
  visa: 'visas',
  ctn: 'canadianTravelNumber',
};

class UnknownId extends Error {}

/** Writes the fields that are named into the member's record or a companion's. */
function write(owner: Stored, fields: Stored, newId: () => string, isCompanion = false): void {
  // For a companion, fields that are neither lists nor singles are stored as given, except _meta,
  // which keeps its id. For the member just contact is taken, and other names, such as
  // accountNumber, are passed over.
  for (const [given, value] of Object.entries(fields)) {
    const name = (isCompanion && COMPANIONS_NAMES[given]) || given;
    if (LISTS.test(name) && typeof value === 'object') {
      const list = recordsOf<Stored>(owner[name]);
      for (const entry of recordsOf<Stored>([value].flat())) writeEntry(list, entry, name, newId);
      owner[name] = list;
    } else if (SINGLES.test(name) && isRecord(value)) {
      // A given id must be that of the object held now. Without an id the object is replaced whole
      // and gets a new one.
      if (idOf(value) && idOf(value) !== idOf(owner[name] as Stored)) throw new UnknownId();
      owner[name] = { ...value, _meta: { id: idOf(value) || newId() } };
    } else if (isCompanion ? name !== '_meta' : name === 'contact') owner[name] = value;
  }
}

function writeEntry(list: Stored[], entry: Stored, kind: string, newId: () => string): void {
  const id = idOf(entry);
  // An entry without an id first gets a place of its own: push returns the new length, so one less
  // is its index. An unknown id gives -1, where the list holds nothing, and that ends in
  // UnknownId.
  const position = id
    ? list.findIndex((held) => idOf(held) === id)
    : list.push({ _meta: { id: newId() } }) - 1;
  const held = list[position];
  if (!held) throw new UnknownId();
  // A companion is merged field by field, so what the request leaves out stays. Other entries are
  // replaced whole and keep just their _meta.
  if (kind === 'travelers') write(held, entry, newId, true);
  else {
    // One entry at most stays primary: the flag is cleared on the whole list before the new entry
    // is put in.
    if (entry.primary === true) for (const other of list) other.primary = false;
    list[position] = { ...entry, _meta: held._meta };
  }
}

/** Takes the object of that id out; false when the owner holds none under that name. */
function remove(owner: Stored, name: string, id: string): boolean {
  const held = owner[name];
  // Wrapping and flattening lets a list and a single object be searched alike. Nothing has changed
  // yet when this gives false.
  if (!recordsOf<Stored>([held].flat()).some((entry) => idOf(entry) === id)) return false;
  owner[name] = Array.isArray(held) ? held.filter((entry) => idOf(entry) !== id) : undefined;
  return true;
}

/** For a service that only the owner of the account may call. */
export const forOwner =
  (
    accountOf: (call: Call) => unknown,
    handle: (member: Member, call: Call) => Response,
  ): Endpoint['handle'] =>
  (call) => {
    // A call that names no account is refused too: undefined becomes the text "undefined", which
    // matches no member's number.
    const member = signedInMember(call);
    return member && isSignedIn(call, String(accountOf(call)))
      ? handle(member, call)
      : refuse(401, 'ERR.UC.PROFILE.UNAUTHORIZED');
  };

export const accountInQuery = ({ query }: Call) => query.get('accountNumber');

const notFound = () => refuse(404, 'ERR.UC.PROFILE.OBJECT_NOT_FOUND');

const save = forOwner(
  (call) => fieldsOf<ProfileBody>(call).data?.accountNumber,
  (member, call) => {
    const state = call.world.of(profiles);
    // All of a request is stored, or nothing.
    const changed = structuredClone(savedProfileOf(member, call.world));
    try {
      // The counter moves on even when the request fails later, so ids may have gaps but do not
      // repeat.
      write(changed as Stored, { ...fieldsOf<ProfileBody>(call).data }, () => `n${++state.lastId}`);
    } catch (error) {
      if (error instanceof UnknownId) return notFound();
      throw error;
    }
    // The record is exchanged here, so one fetched with savedProfileOf before this no longer
    // receives changes.
    state.byAccount[member.accountNumber] = changed;
    return answer({ data: profileOf(member, call.world) });
  },
);

const address = { family: 'PROFILE', path: 'v1/uc/profile' } as const;

export const profileEndpoints: Endpoint[] = [
  {
    ...address,
    service: 'fetchProfile',
    method: 'GET',
    handle: forOwner(accountInQuery, (member, { world }) => answer({ data: profileOf(member, world) })),
  },
  { ...address, service: 'postProfile', method: 'POST', handle: save },
  { ...address, service: 'updateProfile', method: 'PUT', handle: save },
  {
    ...address,
    service: 'deleteProfile',
    method: 'DELETE',
    handle: forOwner(
      (call) => header(call, 'accountNumber'),
      (member, call) => {
        const saved = savedProfileOf(member, call.world) as Stored;
        const id = header(call, 'objectId');
        // The type "travelers.passport" searches the passports of each companion until one holds
        // the id; "visas" searches the member's own.
        const [kind = '', inCompanion] = header(call, 'objectType').split('.');
        const isRemoved = inCompanion
          ? recordsOf<Stored>(saved.travelers).some((traveler) =>
              remove(traveler, COMPANIONS_NAMES[inCompanion] ?? inCompanion, id),
            )
          : remove(saved, kind, id);
        return isRemoved ? succeeded.withoutContent() : notFound();
      },
    ),
  },
];
