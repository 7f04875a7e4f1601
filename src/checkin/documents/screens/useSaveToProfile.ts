/*
 * Returns a function that takes the passengers' drafts, picks out what is to be kept in the
 * profile and sends it there. The transformer does the picking, and both later steps run on its
 * result: the ticks in the stored drafts are cleared, then the profile is updated. A toast reports
 * the outcome either way.
 */
import { translate } from '@/core/copy/translate';
import { useToastNotification } from '@/design-system/components/toasts/useToastNotification';
import { useUpdateProfileData } from '@/member/profile/save/useUpdateProfileData';
import { useProfileViewModel } from '@/member/profile/useProfileViewModel';
import type { PassengerDrafts } from '../logic/draft';
import { ALL_SAVE_FIELDS } from '../logic/draft';
import { checkinUpdateProfileDocumentsTransformer } from '../logic/saveToProfile';
import { useHandlerStorageDocs } from '../logic/useHandlerStorageDocs';
import type { LegDocuments } from '../logic/useLegDocuments';

const SHORT = { visibilityTime: 3 };

/** Keeps in the profile what a member has ticked, and tells how it went. Gives nothing where there is nothing to keep. */
export function useSaveToProfile(leg: LegDocuments) {
  const { profileDataUiModel } = useProfileViewModel();
  const { updateProfileData } = useUpdateProfileData();
  const { removeDraftDocByPax } = useHandlerStorageDocs(leg);
  const { showToastErrorTry, showToastSuccess } = useToastNotification();

  return (drafts: PassengerDrafts): Promise<unknown> | undefined => {
    // Without an account number there is no profile to write to, so the caller gets `undefined`
    // instead of a promise and must allow for both.
    if (!profileDataUiModel.accountNumber) return undefined;
    const part = checkinUpdateProfileDocumentsTransformer(drafts, { ...leg, profileDataUiModel });
    const { docCopyIDToShowInToast: name, documentsIds, documentsToUpdateToProfile, userIds } = part;
    if (!name) return undefined;
    // Sending the documents to the airline again must not save them again.
    const ticks = Object.keys(drafts).map((nameNumber) => [nameNumber, [...ALL_SAVE_FIELDS]]);
    // This runs after the transformer has read the drafts and before the request is sent. Every
    // passenger in `drafts` is listed with all save fields, so two passengers give two keys, each
    // with its own copy of the array.
    removeDraftDocByPax({ currentPnrCode: leg.currentPnrCode, passengersData: Object.fromEntries(ticks) });

    const showSaveInProfileSuccessToast = () =>
      showToastSuccess(
        part.numOfDocumentsToSave === 1 ? 'CKI_TOAST_SUCCESSFULLY_SAVE' : 'CKI_SAVE_INFO_INTO_PROFILE',
        {
          ...SHORT,
          copyIDOptions: { document: translate(name) },
        },
      );
    const showSaveInProfileErrorToast = () => showToastErrorTry('CKI_CHECK_ERROR_INFO_NOT_SAVED', SHORT);
    // Success and failure are handled in one `then`, so a failed request ends in the error toast
    // and does not reject to the caller.
    return updateProfileData(documentsToUpdateToProfile, userIds, false, documentsIds).then(
      showSaveInProfileSuccessToast,
      showSaveInProfileErrorToast,
    );
  };
}
