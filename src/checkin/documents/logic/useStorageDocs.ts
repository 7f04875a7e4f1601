import { useEffect, useEffectEvent, useRef } from 'react';
import type { DocumentDraft, FormKind } from './draft';
import { FORM_FIELDS, fieldsOf, hasEntries, passengerDraftsOf, pickFields } from './draft';
import { useDrafts, useHandlerStorageDocs } from './useHandlerStorageDocs';

interface FormDraft {
  currentPnrCode: string;
  doc: FormKind;
  elegiblesPaxIds: readonly string[];
  passengerNameNumber: string;
  /** The form's values as the draft holds them; nothing while it is as it was opened. */
  getValuesChanged: DocumentDraft | undefined;
  isValid: boolean;
  /** Puts a draft back into the form. */
  restore: (draft: DocumentDraft) => void;
}

/** Ties a form to its passenger's draft: what is typed outlives the screen, and shows again. */
export function useStorageDocs(form: FormDraft) {
  const { currentPnrCode, doc, elegiblesPaxIds, getValuesChanged, isValid, passengerNameNumber } = form;
  const { getChangedData, removeDraftDocByPax, writeDrafts } = useHandlerStorageDocs({ currentPnrCode });
  const draft = useDrafts(currentPnrCode)[passengerNameNumber];
  const hasWritten = useRef(false);

  const draftOf = (nameNumber: string) => passengerDraftsOf(getChangedData())[nameNumber] ?? {};
  const otherInvalidForms = (nameNumber: string) =>
    draftOf(nameNumber).invalidForms?.filter((kind) => kind !== doc) ?? [];

  const write = (nameNumber: string, values: DocumentDraft, isWhole: boolean): void => {
    const invalidForms = [...otherInvalidForms(nameNumber), ...(isWhole ? [] : [doc])];
    const writtenBy = { ...draftOf(nameNumber).writtenBy, [doc]: passengerNameNumber };
    writeDrafts({ [nameNumber]: { ...pickFields(values, FORM_FIELDS[doc]), invalidForms, writtenBy } });
  };

  const discard = (nameNumber: string): void => {
    write(nameNumber, {}, true);
    removeDraftDocByPax({ currentPnrCode, passengersData: { [nameNumber]: fieldsOf([doc]) } });
  };

  const restore = useEffectEvent((): void => {
    const held = draftOf(passengerNameNumber);
    if (hasEntries(held, doc)) form.restore(pickFields(held, FORM_FIELDS[doc]));
  });
  useEffect(() => restore(), []);

  const follow = useEffectEvent((): void => {
    if (getValuesChanged) write(passengerNameNumber, getValuesChanged, isValid);
    else if (hasWritten.current) discard(passengerNameNumber);
    hasWritten.current = getValuesChanged !== undefined;
  });
  const changes = JSON.stringify(getValuesChanged);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the text stands for the values
  useEffect(() => follow(), [changes, isValid]);

  return {
    isDraft: hasEntries(draft, doc),
    /** Takes the checked values of the form, for its passenger or for all who may check in. */
    keep: (values: DocumentDraft, isForAll = false): void => {
      // What it gave to all before, and has not been sent, is no longer meant for them.
      for (const nameNumber of Object.keys(passengerDraftsOf(getChangedData())))
        if (
          nameNumber !== passengerNameNumber &&
          draftOf(nameNumber).writtenBy?.[doc] === passengerNameNumber
        )
          discard(nameNumber);
      const meant = new Set([passengerNameNumber, ...(isForAll ? elegiblesPaxIds : [])]);
      for (const nameNumber of meant) write(nameNumber, values, true);
    },
  };
}
