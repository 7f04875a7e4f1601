/*
 * Draws the same frame around whichever form is passed in as children, with its state and actions
 * arriving ready made in one object. FormProvider shares the form methods, so fields at any depth
 * can work on the same form. Pressing the footer button hands over to onSubmit. For a passport,
 * visa or residence card a sheet is mounted as well; whoever holds its ref can open it, and both
 * of its answers end in finish.
 */
import type { PropsWithChildren } from 'react';
import { FormProvider } from 'react-hook-form';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import type { CopyOptions } from '@/core/copy/translate';
import { Alert } from '@/design-system/components/alerts/Alert';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { Checkbox } from '@/design-system/components/selection/Checkbox';
import { SaveOverwrittenBSModal } from './SaveOverwrittenBSModal';
import type { DocumentFormState } from './useDocumentForm';

interface DocumentFormProps extends PropsWithChildren {
  form: DocumentFormState;
  /**
   * The heading is filled in with the passenger's name, while the detail takes its values from
   * detailOptions, if there are any.
   */
  heading: CopyId;
  detail: CopyId;
  detailOptions?: CopyOptions;
}

/** The frame of a form: its question, its fields, the choices that go with them, and the button. */
export function DocumentForm({ children, detail, detailOptions, form, heading }: DocumentFormProps) {
  // forAll and saveOffer are field names and switches at once: while empty, their checkbox is not
  // drawn. saveOffer is also the key of its box, so a change of offer mounts a new one.
  const { finish, forAll, formMethods, isDraft, kind, match, overwriteSheet, passengerName, saveOffer } =
    form;
  // A contact counts as already there only if it has a first name. An emergency contact without
  // one is offered as a plain save, not as a replacement.
  const replacesContact = kind === 'EMERGENCY_CONTACT' && Boolean(match.emergencyContact?.firstName);
  const saveText = replacesContact ? 'CKI_SAVE_REPLACE_CONTACT' : 'CKI_SAVE_TO_PROFILE';
  return (
    <FormProvider {...formMethods}>
      <FlowScreen
        heading={heading}
        headingOptions={{ name: passengerName }}
        detail={detail}
        detailOptions={detailOptions}
        avoidsKeyboard
        footer={
          <>
            {isDraft && <DraftIndicator />}
            <AppButton
              copyID={form.nextFormText}
              isLoading={form.updateDocumentsIsLoading}
              onPress={form.onSubmit}
            />
          </>
        }
      >
        <Fields>
          {children}
          {forAll && <Checkbox name={forAll} copyID="CKI_DOCUMENTS_FOR_ALL" />}
          {saveOffer && (
            <Checkbox
              key={saveOffer}
              name={saveOffer}
              copyID={saveOffer === 'saveTravelerToProfile' ? 'CKI_SAVE_AS_COMPANION' : saveText}
              copyIDOptions={{ name: passengerName }}
            />
          )}
        </Fields>
      </FlowScreen>
      {(kind === 'PASSPORT' || kind === 'VISA' || kind === 'RESIDENCE') && (
        <SaveOverwrittenBSModal
          ref={overwriteSheet}
          doc={kind}
          onPressOverwriteAndContinue={() => finish(true)}
          onPressContinueWithoutSaving={() => finish(false)}
        />
      )}
    </FormProvider>
  );
}

/**
 * Declared below its use, which works because DocumentForm runs only after the whole module has
 * loaded.
 */
const DraftIndicator = () => (
  <Alert alertType="alert" copyID="CKI_CHECK_IN_UNSAVED_DRAFT" textType="callout1" fontColor="TextSeconday" />
);

const Fields = styled.View`
  gap: ${2 * GAP_SIZE}px;
`;
