import { useRef, useState } from 'react';
import { logTravelersEvent } from '@/telemetry/analytics/loginEvents';
import { Events, Funnels, SubFunnels } from '@/telemetry/analytics/vocabulary';
import { readAccountNumber } from '../asMember';
import { profileToBuildOn } from '../heldProfile';
import type { ProfileAnswer } from '../model/records';
import type { Save } from './composeSave';
import { composeSave } from './composeSave';
import type { ProfileFormRecord } from './formRecords';
import { formValidationEvent } from './profileEvents';
import { reportFailure, updateProfile } from './useUpdateProfile';

type Ids = readonly (string | null | undefined)[];

type SaveArguments = [
  records: readonly ProfileFormRecord[],
  travelerIds?: Ids,
  isBooking?: boolean,
  documentIds?: Ids,
];

function logSave({ create, update, hasChangedPassport }: Save): void {
  const { event, subFunnel, funnel } = update ?? create ?? {};
  if (!event || !subFunnel) return;
  const log = (name: string): void => logTravelersEvent({ event: name, funnel, subFunnel });
  if (funnel !== Funnels.BKI) {
    log(event);
    return;
  }
  const added = update ? [] : (create?.body.data.travelers ?? []);
  for (const { passports, _meta } of added) {
    if (!_meta) log(Events.ADDPAX_INFO);
    if (passports?.length) log(Events.ADDPAX_PASS);
  }
  // The member travels too, and may have nothing new but a passport.
  if (update || hasChangedPassport) log(Events.EDITPAX_INFO);
  if (hasChangedPassport) log(Events.EDITPAX_PASS);
}

async function saveProfile(
  accountNumber: string,
  ...[records, travelerIds = [], isBooking = false, documentIds = []]: SaveArguments
): Promise<ProfileAnswer> {
  let answer = await profileToBuildOn(accountNumber).catch((error) => {
    reportFailure(accountNumber, error, { subFunnel: SubFunnels.PROFILE, hasBookingError: isBooking });
    throw error;
  });
  const save = await composeSave(accountNumber, answer.data, records, travelerIds, documentIds).catch(
    (error) => {
      const failedCase = records.map(({ type }) => type).join(', ');
      const method = documentIds.some(Boolean) ? 'PUT' : 'POST';
      formValidationEvent({ accountNumber, error, errorDetail: error.name, failedCase, method });
      throw error;
    },
  );
  // A booking's passenger may be the member, with a passport that is stored already.
  if (!save.create && !save.update && !isBooking) throw new Error('There is nothing to save');
  for (const [method, request] of [
    ['POST', save.create],
    ['PUT', save.update],
  ] as const) {
    if (request)
      answer = await updateProfile(accountNumber, { ...request, method, hasBookingError: isBooking });
  }
  logSave(save);
  return answer;
}

/**
 * Saves form records, each for the user ("0" or none: the member) and the stored document at its place in the two
 * lists. One state spans both requests and the refresh of the profile; it belongs to this caller alone.
 */
export function useUpdateProfileData() {
  const [status, setStatus] = useState<'idle' | 'loading' | 'success' | 'error'>('idle');
  const [dataUpdateProfileData, setData] = useState<ProfileAnswer>();
  const running = useRef<{ key: string; saving: Promise<ProfileAnswer> } | null>(null);

  /** A second press joins the save that is under way; a save of something else follows it. */
  function updateProfileData(...save: SaveArguments): Promise<ProfileAnswer> {
    const key = JSON.stringify(save);
    const earlier = running.current;
    if (earlier?.key === key) return earlier.saving;
    setStatus('loading');
    const accountNumber = readAccountNumber();
    const start = () => saveProfile(accountNumber, ...save);
    const saving = earlier ? earlier.saving.then(start, start) : start();
    running.current = { key, saving };
    const end = (answer?: ProfileAnswer): void => {
      if (answer) setData(answer);
      if (running.current?.saving !== saving) return;
      running.current = null;
      setStatus(answer ? 'success' : 'error');
    };
    saving.then(end, () => end());
    return saving;
  }

  return {
    updateProfileData,
    dataUpdateProfileData,
    isLoadingUpdateProfileData: status === 'loading',
    isSuccessUpdateProfileData: status === 'success',
    isErrorUpdateProfileData: status === 'error',
  };
}
