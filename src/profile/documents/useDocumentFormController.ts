/*
 * Runs the form of one travel document, whether it is new or already stored. The stored document
 * is looked up by `id` and seeds the fields; without one the kind's blank does. Saving and marking
 * as default both end in `send`, under the lock of `useProfileForm`, while deleting runs outside
 * that lock and is held apart by its own loading flag. A scan only fills the fields and sets
 * `captured`, so nothing is stored until the member saves.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useNavigation } from '@/core/navigation/navigation';
import { ROOT_STACK_ID } from '@/core/navigation/routes';
import { formResolver, isValidRecord, overStored } from '@/core/validation/fieldRule';
import { useToastNotification } from '@/design-system/components/toasts/useToastNotification';
import type { ProfileDataDocuments } from '@/member/profile/model/ProfileDataDocuments';
import { useDeleteProfileData } from '@/member/profile/save/useDeleteProfile';
import { useUpdateProfileData } from '@/member/profile/save/useUpdateProfileData';
import { openScanner } from '@/pickers/scan/openScanner';
import { formatDateFromPassport } from '@/pickers/scan/scannedDates';
import type { CapturedDocument } from '@/platform/scan';
import { countryCodeOf } from '../frame/countries';
import type { MenuOption } from '../frame/OptionsMenu';
import { tellIncomplete, useProfileForm } from '../frame/useProfileForm';
import type { DocumentParams, ProfileDataParams } from '../routes';
import { confirm, makingDefault } from '../rows/confirm';
import type { DocumentKind } from './kinds';
import { defaultOf } from './kinds';
import type { DocumentValues } from './schemas';

export interface DocumentFormProps extends DocumentParams {
  kind: DocumentKind;
  traveler: ProfileDataDocuments;
  /** Of the stored document that is edited. */
  id?: string;
}

/**
 * `openScanner` is left inside `params` because a variable of that name would hide the imported
 * function that `scan` calls.
 */
export function useDocumentFormController({
  id,
  kind,
  previousScreen,
  traveler,
  ...params
}: DocumentFormProps) {
  const navigation = useNavigation<ProfileDataParams>();
  const { showToastErrorTry } = useToastNotification();
  const { updateProfileData } = useUpdateProfileData();
  const { deleteProfileData, isLoadingDeleteProfileData } = useDeleteProfileData();
  const documents = kind.documentsOf(traveler);
  const stored = documents.find(({ model }) => model.id === id);
  // A document that was good when it was stored may have expired since.
  const good: DocumentValues = { ...stored?.values, expirationDate: '' };
  // `good` is the stored document with its expiration date emptied, so the stored date gets no
  // free pass from the resolver and is checked like a typed one.
  const form = useProfileForm(stored?.values ?? kind.blank, formResolver(kind.rules), good);
  /** What the scanner has read, while it is under review. */
  const [captured, setCaptured] = useState<DocumentValues>();
  const travelerId = traveler.id;

  const send = async (values: DocumentValues, isScanned: boolean): Promise<void> => {
    // The scan mark and the type come after the spread, so they win over fields of the same name
    // in `values`.
    const record = { ...values, [kind.fields.scanned]: isScanned, type: kind.type };
    // For a new document the last list holds `undefined`. A rejection skips `finish`, so the form
    // stays open and `attempt` deals with the failure.
    await updateProfileData([record], [travelerId], false, [stored?.model.id]);
    // Coming from AddDocument, two screens are popped, the form and the one that led to it;
    // otherwise only the form.
    form.finish(previousScreen === 'AddDocument' ? 2 : 1);
  };

  const save = async (values: DocumentValues): Promise<void> => {
    // A duplicate returns normally instead of throwing, so `attempt` just releases its lock and
    // the fields keep what was typed.
    if (kind.exists(traveler, values, id)) {
      showToastErrorTry(kind.texts.duplicate);
      return;
    }
    // A scanned document stays verified until something in it is typed over.
    const isAsScanned =
      stored?.isScanned && Object.keys(values).every((field) => values[field] === stored.values[field]);
    await send(values, Boolean(captured || isAsScanned));
  };

  /** Only the mark of the default changes, whatever the form holds by now. */
  const makeDefault = (): void => {
    if (!stored) return;
    // Tests the stored values, not those in the fields, since they are what gets sent. On success
    // the form closes without asking, and unsaved typing is dropped.
    if (isValidRecord(overStored(kind.rules, good), stored.values)) {
      form.attempt(() => send({ ...stored.values, primary: true }, stored.isScanned));
    } else {
      form.formMethods.trigger();
      tellIncomplete();
    }
  };

  const remove = (): void => {
    if (!stored) return;
    // The failure handler is the second argument of `then`, so it covers the deletion alone and
    // not an error thrown by `leave`.
    deleteProfileData({ kind: kind.type, travelerId, id: stored.model.id }).then(
      () => form.leave(),
      // The member has been told, and the document is still there.
      () => undefined,
    );
  };

  const headerActions = (option: MenuOption): void => {
    // Both flags are needed: a deletion does not go through `attempt`, so `form.isSaving` knows
    // nothing of it.
    if (form.isSaving || isLoadingDeleteProfileData) return;
    // Only the traveller is passed on, without an `id`, so the new form starts blank.
    if (option === 'CREATE') navigation.replace(kind.route, { travelerId });
    else if (option === 'DELETE') confirm(kind.deleting, { isDestructive: true, onConfirm: remove });
    else if (kind.defaultQuestion) confirm(makingDefault(kind.defaultQuestion), { onConfirm: makeDefault });
  };

  const handleOnCapture = (document: CapturedDocument): void => {
    // Starting from the blank clears whatever the scanner did not read, so no old value mixes with
    // the new document.
    const values = {
      ...kind.blank,
      [kind.fields.number]: document.documentNumber ?? '',
      [kind.fields.country]: countryCodeOf(document.issueCountry),
      expirationDate: formatDateFromPassport(document.expirationDate),
      ...(kind.type === 'PASSPORT' && { nationality: countryCodeOf(document.nationality) }),
    };
    for (const [field, value] of Object.entries(values)) {
      form.formMethods.setValue(field, value, { shouldDirty: true, shouldTouch: true, shouldValidate: true });
    }
    setCaptured(values);
  };

  const leaveScannerAndForm = (): void => {
    // Leaves the scanner and then the form, so that backing out of a scanner that opened by itself
    // does not end on an unfilled form.
    navigation.getParent(ROOT_STACK_ID)?.pop();
    navigation.goBack();
  };

  const scan = (customGoBack?: () => void): void =>
    void openScanner(navigation, { documentType: kind.type, onCapture: handleOnCapture, customGoBack });

  // As an effect event it reads the current params without being a dependency, so the effect below
  // runs on mount and not on every render.
  const startWithScanner = useEffectEvent(() => params.openScanner && scan(leaveScannerAndForm));
  useEffect(() => {
    startWithScanner();
  }, []);

  return {
    canBeDefault: Boolean(kind.defaultQuestion) && defaultOf(kind, documents) !== id,
    captured,
    form: { ...form, isSaving: form.isSaving || isLoadingDeleteProfileData },
    // Wrapped so that a press event cannot arrive as `customGoBack`.
    handleCameraScan: (): void => scan(),
    // Ends the review but leaves the scanned text in the fields. From here a save counts as
    // scanned only if it equals a stored scanned document.
    handleEnterManually: (): void => setCaptured(undefined),
    headerActions,
    onPressSave: (): void => form.submit(save),
    stored,
  };
}
