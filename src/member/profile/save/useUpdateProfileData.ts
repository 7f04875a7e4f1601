import { useRef, useState } from 'react';
import { handleFirebasePaxEvent } from '@/telemetry/analytics/loginEvents';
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

function logSave({ create, update, hasChangedPassport }: Save): void {
  const { event, subFunnel, funnel } = update ?? create ?? {};
  if (!event || !subFunnel) return;
  const log = (name: string): void => handleFirebasePaxEvent(name, subFunnel, funnel);
  if (funnel === Funnels.BKI && !update) {
    for (const { passports, _meta } of create?.body.data.travelers ?? []) {
      if (!_meta) log(Events.ADDPAX_INFO);
      if (passports?.length) log(Events.ADDPAX_PASS);
    }
    return;
  }
  log(event);
  if (funnel === Funnels.BKI && hasChangedPassport) log(Events.EDITPAX_PASS);
}

async function saveProfile(
  records: readonly ProfileFormRecord[],
  travelerIds: Ids = [],
  isBooking = false,
  documentIds: Ids = [],
): Promise<ProfileAnswer> {
  const accountNumber = readAccountNumber();
  let answer = await profileToBuildOn(accountNumber).catch((error) => {
    reportFailure(error, { subFunnel: SubFunnels.PROFILE, hasBookingError: isBooking });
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
  const running = useRef<Promise<ProfileAnswer> | null>(null);

  /** A second press joins the save that is under way. */
  function updateProfileData(...save: Parameters<typeof saveProfile>): Promise<ProfileAnswer> {
    if (running.current) return running.current;
    setStatus('loading');
    const saving = saveProfile(...save);
    running.current = saving;
    saving.then(
      (answer) => {
        running.current = null;
        setData(answer);
        setStatus('success');
      },
      () => {
        running.current = null;
        setStatus('error');
      },
    );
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
