/*
 * Builds the bodies that change a member's profile and sends them. An action reads the profile it
 * builds on, puts new objects into a POST body and stored ones into a PUT body, and sends the two
 * one after the other through `sendProfile`; deletions go through `removeObject`, those of several
 * companions side by side. `recorded` adds the analytics event, and `action` wraps the outermost
 * call. The hook's `isSuccess` is shared by its saves, but `updateDocuments` and the deletions
 * don't touch it.
 */
import { useState } from 'react';
import { ObjectTypes } from '@/core/reservation/travelerForms';
import { useToastNotification } from '@/design-system/components/toasts/useToastNotification';
import { NO_TOKEN, readAccountNumber } from '../asMember';
import { profileToBuildOn } from '../heldProfile';
import { ProfileData } from '../model/ProfileData';
import type { Identified } from '../model/records';
import { idOf } from '../model/records';
import { composeSave } from './composeSave';
import { editTransforms } from './editTransforms';
import type { PartForm } from './formRecords';
import type { ProfileBody } from './mappers';
import * as mappers from './mappers';
import { profileFailedEvent, profileUpdateEvent } from './profileEvents';
import { removeObject } from './useDeleteProfile';
import { sendProfile } from './useUpdateProfile';

export interface BasicInformation {
  phoneCode?: string;
  phone?: string;
  countryOfResidence?: string;
  nickname?: string;
  rewardsNumber?: string;
  rewardsProgram?: string;
  ktn?: string;
  redress?: string;
}

/** A document and whose it is, as `updateProfileData` takes them. */
interface PassengerDocument {
  record: PartForm;
  travelerId?: string;
  documentId?: string;
}

const BASIC_INFORMATION = 'basic information';

const readProfileModel = async (): Promise<ProfileData> =>
  new ProfileData((await profileToBuildOn(readAccountNumber())).data);

/** Only a request with an event type is recorded. */
async function recorded(request: Promise<unknown>, method: string, eventType: string, bodyRQ?: ProfileBody) {
  // The account number is read before the wait, so the event keeps the account the request began
  // with, even if that changes while it runs.
  const event = { accountNumber: readAccountNumber(), bodyRQ, eventType, method };
  await request.catch((error) => {
    if (eventType) profileFailedEvent({ ...event, error });
    throw error;
  });
  if (eventType) profileUpdateEvent(event);
}

const send = (method: 'POST' | 'PUT', body: ProfileBody, eventType = '') =>
  recorded(sendProfile(readAccountNumber(), { body, method }), method, eventType, body);

/** What is new goes into the one body, the contact and what is stored into the other. */
function basicInformationBodies(profile: ProfileData, values: BasicInformation) {
  const create = mappers.toApiModel(readAccountNumber());
  const update = mappers.toApiModel(readAccountNumber());
  update.data.contact = mappers.toApiModelContact(values);
  const detailsId = profile.getIdTravelDetails();
  // Stored details are sent even when both numbers are empty; without stored details, one of the
  // numbers is needed to create them.
  if (detailsId || values.ktn || values.redress) {
    // The form has no field for this number, so it is copied from the stored details; a PUT that
    // replaces them would lose it otherwise.
    const { canadianTravelNumber } = profile.travelDetails;
    // With the id of stored details a new `ktn` goes into `update`; without one the same `ktn`
    // goes into `create`.
    (detailsId ? update : create).data.travelDetails = {
      canadianTravelNumber,
      ...mappers.toApiModelTravelerDetails(values, detailsId),
    };
  }
  // An emptied rewards number sends nothing, so the stored program stays.
  if (values.rewardsNumber) {
    const id = profile.getIdReward();
    (id ? update : create).data.rewardsProgram = [mappers.toApiModelRewardsProgram(values, id)];
  }
  // A single key in `data` counts as nothing to create: `create` is then undefined and
  // `updateProfileData` skips the POST.
  return { create: Object.keys(create.data).length > 1 ? create : undefined, update };
}

async function getDataTransform(documents: PassengerDocument[]) {
  const accountNumber = readAccountNumber();
  // The three lists are matched by position, so none of them may be filtered or sorted on its own.
  const { create, update } = await composeSave(
    accountNumber,
    (await profileToBuildOn(accountNumber)).data,
    documents.map(({ record }) => record),
    documents.map(({ travelerId }) => travelerId),
    documents.map(({ documentId }) => documentId),
  );
  return { dataPostTransformBase: create?.body, dataUpdateTransformBase: update?.body };
}

/** Whatever goes wrong, an action fails with the one text; the true failure is its cause. */
const action =
  <Arguments extends unknown[]>(work: (...given: Arguments) => Promise<unknown>) =>
  async (...given: Arguments): Promise<void> => {
    await work(...given).catch((cause) => {
      throw new Error(NO_TOKEN, { cause });
    });
  };

/** Edits of the profile that show no alert of their own; the form of the basic information saves through them. */
export function useProfileActions() {
  const [isSuccess, setIsSuccess] = useState(false);
  const { showToastSuccess } = useToastNotification();

  // Left unwrapped because `updateProfileData` calls it inside an action, where a second wrapping
  // would bury the true cause one level deeper.
  async function update(body: ProfileBody, _subFunnel?: string, eventType = '') {
    await send('PUT', body, eventType);
    setIsSuccess(true);
  }

  return {
    isSuccess,
    update: action(update),
    updateDocument: action((body: ProfileBody, eventType?: string) => update(body, undefined, eventType)),

    add: action(
      async (body: ProfileBody, countryOfResidence?: string, eventType?: string, _subFunnel?: string) => {
        // The country goes first, in a PUT of its own. If that fails nothing is added; if the POST
        // fails after it, the new country stays stored.
        if (countryOfResidence) {
          const { memberContactTransform } = editTransforms(readAccountNumber(), await readProfileModel());
          await send('PUT', memberContactTransform(countryOfResidence), eventType);
        }
        await send('POST', body, eventType);
        showToastSuccess();
        setIsSuccess(true);
      },
    ),

    /** Success is told only once both requests are through. */
    updateProfileData: action(async (values: BasicInformation) => {
      // Clears an earlier success, which would otherwise still show while this save runs or after
      // it fails.
      setIsSuccess(false);
      const bodies = basicInformationBodies(await readProfileModel(), values);
      if (bodies.create) await send('POST', bodies.create, BASIC_INFORMATION);
      await update(bodies.update, undefined, BASIC_INFORMATION);
    }),

    updateDocuments: action(async (documents: PassengerDocument[]) => {
      const { dataPostTransformBase, dataUpdateTransformBase } = await getDataTransform(documents);
      // A failed PUT keeps the POST from being sent. Without an event type, `recorded` adds no
      // event for either.
      if (dataUpdateTransformBase) await send('PUT', dataUpdateTransformBase);
      if (dataPostTransformBase) await send('POST', dataPostTransformBase);
    }),

    remove: action((companions: Identified[], eventType?: string) =>
      Promise.all(
        companions
          .map(idOf)
          .filter(Boolean)
          .map((id) =>
            recorded(
              removeObject(readAccountNumber(), { id, objectType: ObjectTypes.TRAVELERS }),
              'DELETE',
              eventType ?? '',
            ),
          ),
      ),
    ),

    removeDocument: action((id: string, objectType: string) =>
      removeObject(readAccountNumber(), { id, objectType }),
    ),
  };
}
