import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useProfileViewModel } from '@/member/profile/useProfileViewModel';
import type { UpdateRequest } from './updateDocuments';
import { useAddFFNumber } from './useAddFFNumber';
import type { LegDocuments } from './useLegDocuments';
import { useLegDocuments } from './useLegDocuments';
import { useUpdateDocuments } from './useUpdateDocuments';
import { updateDataSeamless, updateDataWithProfile } from './verificationMaps';

type Verification = LegDocuments &
  ReturnType<typeof useUpdateDocuments> &
  ReturnType<typeof useAddFFNumber> & {
    isLoadingSeamlessCKIErrors?: boolean;
    /** On a form the traveller decides what of the profile is used. */
    isForm?: boolean;
  };

/** The airline may take an update and still ask for the same. */
const MOST_TRIES = 3;

/** While its screen is in front, sends without asking what the profile or a partner's records can supply. */
export function useVerifyDocs(input: Verification) {
  const { isErrorMissingDocs, isLoadingMissingDocs, updateDocsIsError, updateDocsUIModel } = input;
  const { profileDataUiModel } = useProfileViewModel();
  const { accountNumber } = profileDataUiModel;
  const isFocused = useIsFocused();
  const [verifyingDocuments, setVerifyingDocuments] = useState(false);
  const last = useRef({ request: '', tries: 0 });

  const hasFailed = !updateDocsUIModel.noFailedField() || updateDocsIsError || isErrorMissingDocs;
  const isBusy = isLoadingMissingDocs || input.updateDocumentsIsLoading;
  const isReady =
    input.isSuccessMissingDocs && !isBusy && !input.pnrIsLoading && !input.isLoadingSeamlessCKIErrors;

  const requestNow = (): UpdateRequest => {
    const isUpdateWithProfile = accountNumber !== '';
    const isSeamless = input.isCodeShareByLeg;
    if (isUpdateWithProfile && !input.isForm) {
      return {
        isUpdateWithProfile,
        passengers: updateDataWithProfile({ ...input, isSeamless, profileDataUiModel }),
      };
    }
    return { isUpdateWithProfile, passengers: isSeamless ? updateDataSeamless(input) : {} };
  };

  /** Whether there is something to wait for. */
  const send = (request: UpdateRequest): boolean => {
    if (Object.keys(request.passengers).length === 0) return false;
    const text = JSON.stringify(request);
    const tries = text === last.current.request ? last.current.tries + 1 : 1;
    last.current = { request: text, tries };
    if (tries > MOST_TRIES) return false;
    if (tries === MOST_TRIES && input.isCodeShareByLeg) {
      input.retrieveDocuments({ ...request, isErrorHandlerSeamlessCKI: true });
      return false;
    }
    input.retrieveDocuments(request);
    if (!input.isErrorFFN) input.handleAddFNNumber(request);
    return true;
  };

  const verify = useEffectEvent((): void => {
    if (hasFailed) setVerifyingDocuments(false);
    else if (isReady) setVerifyingDocuments(send(requestNow()));
    else if (isBusy && last.current.tries < MOST_TRIES) setVerifyingDocuments(true);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer, and the profile's arrival, is a reason to look
  useEffect(() => {
    if (isFocused) verify();
  }, [isFocused, isReady, hasFailed, updateDocsUIModel, accountNumber]);

  return { verifyingDocuments };
}

/** `useVerifyDocs` for the flow's leg, with an update of its own. */
export function useLegVerification({ isForm = false } = {}) {
  const leg = useLegDocuments();
  return useVerifyDocs({ ...leg, ...useUpdateDocuments(leg), ...useAddFFNumber(leg), isForm });
}
