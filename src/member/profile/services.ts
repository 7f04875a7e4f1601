/*
 * Defines the requests that read, write and delete a member's profile. They share one address, the
 * headers made from the member's token and one monitoring event, which carries counts in place of
 * a profile's contents. Reads and writes must answer with a profile, which `ofMember` completes
 * with the account number; a deletion only has to succeed, so its caller refreshes the held
 * profile itself.
 */
import { BASEURL, MiddleURL, Services } from '@/core/config/urls';
import type { Method } from '@/core/requests/http';
import { service } from '@/core/requests/service';
import { isNotEmptyString } from '@/core/text/text';
import { aCode, aRecord, aRecordWhere, aSuccess, maybe } from '@/core/validation/expected';
import { isRecord } from '@/core/validation/recordSchema';
import type { RequestEvent } from '@/telemetry/requests/recordRequest';
import type { AsMember } from './asMember';
import { profileHeaders } from './asMember';
import type { ProfileAnswer } from './model/records';
import type { ProfileBody } from './save/mappers';

/**
 * `recordUnsent` uses this name too, so calls that never went out are recorded under the same
 * service.
 */
export const SERVICE_NAME = 'ProfileData';

const address = {
  name: SERVICE_NAME,
  family: BASEURL.PROFILE,
  path: `${MiddleURL.V1_UC}${Services.PROFILE}`,
};

/** A profile says at least whose it is. */
const aProfile = aRecord({
  data: aRecordWhere(
    ({ accountNumber, member }) =>
      isNotEmptyString(accountNumber) || (isRecord(member) && isNotEmptyString(member.name)),
    { accountNumber: maybe(aCode) },
  ),
});

/**
 * The answer is spread last, so its own account number wins; the requested one fills in where the
 * answer has none, as when only the member's name came.
 */
const ofMember = (answer: ProfileAnswer, _reply: unknown, { accountNumber }: AsMember): ProfileAnswer => ({
  ...answer,
  data: { accountNumber, ...answer.data },
});

/** Monitoring learns how many objects of each kind a profile holds, and nothing of what they say. */
function counted(answer: unknown): unknown {
  if (!isRecord(answer) || !isRecord(answer.data)) return answer ?? null;
  // Plain values such as the account number, and nulls, are not objects and drop out here.
  const objects = Object.entries(answer.data).filter(([, value]) => value && typeof value === 'object');
  // `flat` lets a list count its entries and a single record count as one: three travelers give
  // "travelers: 3", one contact "contact: 1", an empty list 0.
  return { counts: objects.map(([kind, value]) => `${kind}: ${[value].flat().length}`) };
}

const event = {
  recorder: 'profile',
  bodyRQ: ({ accountNumber }) => ({ accountNumber }),
  response: counted,
} satisfies RequestEvent<AsMember>;

export const getProfile = service<AsMember, ProfileAnswer, ProfileAnswer>({
  ...address,
  method: 'GET',
  query: ({ accountNumber }) => ({ accountNumber }),
  headers: ({ token }) => profileHeaders(token),
  expects: aProfile,
  answer: ofMember,
  event: { ...event, when: ({ status }) => status !== undefined },
});

/** What a write is called in monitoring. */
export const WRITE_NAMES = { POST: 'PostProfile', PUT: 'UpdateProfile' } satisfies Partial<
  Record<Method, string>
>;

/**
 * `sendProfile` looks up both `WRITE_NAMES` and `writeProfile` by this key, so a new method needs
 * an entry in each.
 */
export type WriteMethod = keyof typeof WRITE_NAMES;

const write = (method: WriteMethod) =>
  service<AsMember & { body: ProfileBody; eventName: string }, ProfileAnswer, ProfileAnswer>({
    ...address,
    method,
    headers: ({ token }) => profileHeaders(token),
    body: ({ body }) => body,
    expects: aProfile,
    answer: ofMember,
    event: ({ accountNumber, body, eventName }) => ({
      ...event,
      eventName,
      // Of the body, only whether `hasNewData` is exactly true is recorded; any other value
      // becomes undefined.
      bodyRQ: () => ({ accountNumber, hasNewData: body.data.hasNewData === true || undefined }),
    }),
  });

/** POST adds objects, PUT replaces them; both answer with the whole profile. */
export const writeProfile = { POST: write('POST'), PUT: write('PUT') };

export const deleteProfileObject = service<AsMember & { id: string; objectType: string }>({
  ...address,
  method: 'DELETE',
  headers: ({ accountNumber, id, objectType, token }) => ({
    ...profileHeaders(token),
    accountNumber,
    objectId: id,
    objectType,
  }),
  expects: aSuccess,
  event,
});
