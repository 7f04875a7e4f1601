import { useRef, useState } from 'react';
import { ObjectTypes } from '@/core/reservation/travelerForms';
import { isRecord } from '@/core/validation/recordSchema';
import type { DocumentType } from '@/platform/scan';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { asMember, readAccountNumber } from '../asMember';
import { lookAfter, refreshProfile } from '../heldProfile';
import type { ProfileAnswer } from '../model/records';
import { idOf } from '../model/records';
import { deleteProfileObject } from '../services';
import { isCompanionId } from './transforms';
import { recordUnsent, reportFailure } from './useUpdateProfile';

interface ProfileObject {
  id: string;
  /** One of `ObjectTypes`, or any other kind behind "travelers.". */
  objectType: string;
}

/** The profile without the object, wherever that stands: no two of an account share an id. */
const without = (answer: ProfileAnswer, id: string): ProfileAnswer => {
  const isIt = (value: unknown): boolean => isRecord(value) && idOf(value) === id;
  return JSON.parse(JSON.stringify(answer), (_name, value) => {
    if (Array.isArray(value)) return value.filter((entry) => entry !== undefined);
    return isIt(value) ? undefined : value;
  });
};

/** Deletes one object, after which the held profile is up to date. Where the answer is lost, the profile tells. */
export async function removeObject(
  accountNumber: string,
  { id, objectType }: ProfileObject,
): Promise<unknown> {
  try {
    const answer = await asMember(
      accountNumber,
      (member) => deleteProfileObject({ ...member, id, objectType }),
      {
        refused: 'DeleteProfile',
      },
    );
    await refreshProfile(accountNumber, (held) => held && without(held, id));
    return answer;
  } catch (error) {
    recordUnsent(error, accountNumber, 'DELETE');
    const now = await lookAfter(error, accountNumber);
    if (now && JSON.stringify(without(now, id)) === JSON.stringify(now)) return now;
    throw error;
  }
}

/** Deletes one object, and tells the member of a failure. */
const deleteProfile = (
  accountNumber: string,
  object: ProfileObject & { subFunnel: string },
): Promise<unknown> =>
  removeObject(accountNumber, object).catch((error) => {
    reportFailure(accountNumber, error, object);
    throw error;
  });

/** `deleteProfile` for any kind of object; screens take `useDeleteProfileData`. */
// Kept, though nothing uses it yet.
export const useDeleteProfile = () => ({ deleteProfile });

const KINDS = {
  PASSPORT: { objectType: ObjectTypes.PASSPORT, subFunnel: SubFunnels.PASSPORT },
  VISA: { objectType: ObjectTypes.VISA, subFunnel: SubFunnels.VISA },
  RESIDENCE: { objectType: ObjectTypes.RESIDENCE, subFunnel: SubFunnels.DOC_RESIDENCE },
  DESTINATION_ADDRESS: {
    objectType: ObjectTypes.DESTINATION_ADDRESS,
    subFunnel: SubFunnels.DESTINATION_ADDRESS,
  },
  TRAVELER: { objectType: ObjectTypes.TRAVELERS, subFunnel: SubFunnels.PASSENGER_INFORMATION },
};

interface Deletion {
  kind: DocumentType | 'DESTINATION_ADDRESS' | 'TRAVELER';
  /** Whose document it is; none for the member's. */
  travelerId?: string;
  id: string;
}

/** Deletes a document, an address or a companion. A failure has been told in an alert by the time it rejects. */
export function useDeleteProfileData() {
  const [count, setCount] = useState(0);
  const running = useRef(new Map<string, Promise<unknown>>());

  function deleteProfileData({ kind, travelerId, id }: Deletion): Promise<unknown> {
    const deletions = running.current;
    const { objectType, subFunnel } = KINDS[kind];
    const owner = kind !== 'TRAVELER' && isCompanionId(travelerId) ? `${ObjectTypes.TRAVELERS}.` : '';
    const deletion =
      deletions.get(id) ??
      deleteProfile(readAccountNumber(), { id, objectType: owner + objectType, subFunnel }).finally(() => {
        deletions.delete(id);
        setCount(deletions.size);
      });
    deletions.set(id, deletion);
    setCount(deletions.size);
    return deletion;
  }

  return { deleteProfileData, isLoadingDeleteProfileData: count > 0 };
}
