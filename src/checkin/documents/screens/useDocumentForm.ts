import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Resolver } from 'react-hook-form';
import { useForm, useFormState, useWatch } from 'react-hook-form';
import { useSubmit } from '@/design-system/components/forms/useSubmit';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { useToastNotification } from '@/design-system/components/toasts/useToastNotification';
import { useProfileViewModel } from '@/member/profile/useProfileViewModel';
import type { DocumentDraft, DraftField, FormKind } from '../logic/draft';
import { ALL_SAVE_FIELDS, dirtyValuesByForm, FORM_FIELDS, hasEntries, pickFields } from '../logic/draft';
import { draftOnFileForLeg, withDerivedFields } from '../logic/onFile';
import type { ProfileMatch } from '../logic/profileMatch';
import { profileMatchOf } from '../logic/profileMatch';
import { overwritesDocument, SAVINGS, shouldShowSaveToProfile } from '../logic/saveToProfile';
import { useDrafts, useHandlerStorageDocs } from '../logic/useHandlerStorageDocs';
import { useLegDocuments } from '../logic/useLegDocuments';
import { useStorageDocs } from '../logic/useStorageDocs';
import { draftFromProfile } from '../logic/verificationMaps';
import { formsOwed, kindsOf } from '../logic/walk';
import type { DocumentFormProps } from './formProps';

type Convert = (values: DocumentDraft) => DocumentDraft;

interface FormShape {
  kind: FormKind;
  resolver: Resolver<DocumentDraft, DocumentDraft | undefined>;
  /** For the fields of which nothing is on file. */
  suggestions?: DocumentDraft;
  /** Where the form's values and the draft's fields differ. */
  toDraft?: Convert;
  fromDraft?: Convert;
  /** What the profile offers, where that is more than would be sent without asking. */
  fromProfile?: (match: ProfileMatch) => DocumentDraft;
  /** The check box that gives the values to all passengers. */
  forAll?: 'selectAllPaxes' | 'useAllPassengers' | 'applyAllPaxesStayInHavana';
  /** Runs with the checked values, before the walk goes on. */
  onDone?: (values: DocumentDraft) => void;
}

const same: Convert = (values) => values;

const entriesOf = (values: DocumentDraft) => Object.entries(values) as [DraftField, string | boolean][];

const isText = ([, value]: [DraftField, unknown]): boolean => typeof value === 'string' && value !== '';

/** What was good for an earlier trip may run out before the end of this one. */
const isDay = ([field]: [DraftField, unknown]): boolean => /date$/i.test(field);

/** What all forms share: their values, the draft, the profile, and the button that goes on. */
export function useDocumentForm(props: DocumentFormProps, shape: FormShape) {
  const { elegiblesPaxIds, isEndNavigation, passengerNameNumber, savePaxInfoData } = props;
  const { kind, forAll, resolver } = shape;
  const toDraft = shape.toDraft ?? same;
  const fromDraft = shape.fromDraft ?? same;
  const leg = useLegDocuments();
  const { currentPnrCode } = leg;
  const { profileDataUiModel } = useProfileViewModel();
  const { showToastSuccess } = useToastNotification();
  const { writeDrafts } = useHandlerStorageDocs({ currentPnrCode });
  const draft = useDrafts(currentPnrCode)[passengerNameNumber];
  const overwriteSheet = useRef<SheetModalControls>(null);

  const [{ defaultValues, isOnFile, stored }] = useState(() => {
    const onFile = pickFields(draftOnFileForLeg(leg, passengerNameNumber), FORM_FIELDS[kind]);
    const known = Object.fromEntries(entriesOf(onFile).filter(isText));
    // A companion is saved once for the whole walk, so that tick goes from form to form.
    const ticks = pickFields(draft ?? {}, ALL_SAVE_FIELDS);
    const { countryResidence: _, ...own } = known as DocumentDraft;
    return {
      defaultValues: fromDraft({ ...onFile, ...shape.suggestions, ...known, ...ticks }),
      isOnFile: hasEntries(own, kind),
      stored: fromDraft(Object.fromEntries(entriesOf(known).filter((entry) => !isDay(entry)))),
    };
  });
  const formMethods = useForm<DocumentDraft, DocumentDraft | undefined>({
    context: stored,
    defaultValues,
    mode: 'onTouched',
    resolver,
  });
  const { control, getValues, setValue } = formMethods;
  const values = useWatch({ control }) as DocumentDraft;
  const { isValid } = useFormState({ control });

  const changesIn = (typed: DocumentDraft): DocumentDraft | undefined => {
    const dirty = entriesOf(typed).map(([field, value]) => [
      field,
      (value || '') !== (defaultValues[field] || ''),
    ]);
    return dirtyValuesByForm(Object.fromEntries(dirty), toDraft(typed));
  };
  const changes = changesIn(values);

  /** Writes into the form as the traveller would. An empty field is not complained of before they have been in it. */
  const fill = (given: DocumentDraft): void => {
    for (const [field, value] of entriesOf(given)) {
      if (typeof value !== 'string') continue;
      setValue(field, value, { shouldDirty: true, shouldTouch: value !== '', shouldValidate: value !== '' });
    }
  };

  const { isDraft, keep } = useStorageDocs({
    currentPnrCode,
    doc: kind,
    elegiblesPaxIds,
    getValuesChanged: changes,
    isValid,
    passengerNameNumber,
    restore: (held) => fill(fromDraft(held)),
  });

  const match = profileMatchOf(leg, profileDataUiModel, passengerNameNumber);
  const inProfile = shape.fromProfile?.(match) ?? draftFromProfile(leg, passengerNameNumber, match);
  const saved = pickFields(inProfile, FORM_FIELDS[kind]);
  const isAsSaved =
    hasEntries(saved, kind) &&
    entriesOf(saved)
      .filter(isText)
      .every(([field, value]) => changes?.[field] === value);
  const fillFromProfile = useEffectEvent((): void => {
    if (isOnFile || isDraft || !hasEntries(saved, kind)) return;
    fill(fromDraft(saved));
    showToastSuccess('CKI_RECOVERED_INFO_FROM_PROFILE', { visibilityTime: 3 });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the profile may come later than the form
  useEffect(() => fillFromProfile(), [match.isMatch]);

  const saveField = SAVINGS[kind]?.field;
  const isNewCompanion =
    (saveField !== undefined || kind === 'BASIC_DETAILS') &&
    profileDataUiModel.accountNumber !== '' &&
    !match.isMatch &&
    shouldShowSaveToProfile({
      ...leg,
      getChangedData: draft,
      isDom: !leg.isInternational,
      passengerNameNumber,
      profileDataUiModel,
    });

  const finish = (savesToProfile: boolean): void => {
    const typed = getValues();
    const isOwed = formsOwed(leg, passengerNameNumber).flatMap(kindsOf).includes(kind);
    if (isOwed || changesIn(typed)) {
      keep(toDraft(typed), forAll && typed[forAll]);
      const saves =
        savesToProfile &&
        (isNewCompanion ? typed.saveTravelerToProfile : saveField && !isAsSaved && typed[saveField]);
      const ticks = {
        ...(saveField && { [saveField]: saves }),
        ...(isNewCompanion && { saveTravelerToProfile: saves }),
      };
      writeDrafts({ [passengerNameNumber]: ticks });
    }
    shape.onDone?.(typed);
    savePaxInfoData({ updateInService: isEndNavigation });
  };

  const onSubmit = useSubmit(formMethods, async (typed) => {
    const whole = withDerivedFields(leg, passengerNameNumber, toDraft(typed));
    if (saveField && typed[saveField] && overwritesDocument(kind, whole, match))
      overwriteSheet.current?.present();
    else finish(true);
  });

  const offer = isNewCompanion ? 'saveTravelerToProfile' : match.isMatch ? saveField : undefined;
  return {
    ...props,
    fill,
    finish,
    formMethods,
    isDraft,
    isOnFile,
    kind,
    match,
    onSubmit,
    overwriteSheet,
    values,
    /** The check box for all passengers, where there are others. */
    forAll: elegiblesPaxIds.some((nameNumber) => nameNumber !== passengerNameNumber) ? forAll : undefined,
    /** The check box for the profile, once there is something new to keep. */
    saveOffer: changes && !isAsSaved ? offer : undefined,
    passengerName: leg.currentFlight.getPassengerBasicInfoByNameNumber(passengerNameNumber).firstName,
  };
}

export type DocumentFormState = ReturnType<typeof useDocumentForm>;
