/*
 * Shows the consent boxes of a sign-up form and opens the text behind each in a modal. Boxes and
 * modals meet in the enclosing react-hook-form: accepting a text sets the field of the same name,
 * so the component must stand within a FormProvider. The European box appears when the caller
 * names a field for it, since the forms name that field differently.
 */
import type { ReactElement } from 'react';
import { useFormContext } from 'react-hook-form';
import type { CopyId } from '@/core/copy/dictionary';
import { goBack } from '@/core/navigation/leaveScreen';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { ROOT_STACK_ID, RootStackScreens } from '@/core/navigation/routes';
import { ConsentBox } from '@/design-system/components/selection/ConsentBox';
import { Card } from '../steps/Step';
import {
  PrivacyEuropeanNoticeComponent,
  PrivacyNoticeComponent,
  TermsAndConditionsComponent,
} from './consentTexts';

/** The European Economic Area, Switzerland and the United Kingdom. */
const EUROPE =
  'AUT BEL BGR CHE CYP CZE DEU DNK ESP EST FIN FRA GBR GRC HRV HUN IRL ISL ITA LIE LTU LUX LVA MLT NLD NOR POL PRT ROU SVK SVN SWE'.split(
    ' ',
  );

/** Whether the European privacy notice is for members from this alpha-3 country. */
export const isEuropean = (country = ''): boolean => EUROPE.includes(country);

/** The consents of a sign-up form, each with the way to its text. The European one stands where its field is named. */
export function Consents({ europeanField }: { europeanField?: string }) {
  // Hooks can't be called conditionally, so this runs without a European field too; the opener
  // that would use the empty name is then bound to no box.
  const { openAcceptPrivacyEuropeanModal, openAcceptPrivacyModal, openAcceptTermsModal } = useConsentModals(
    europeanField ?? '',
  );
  return (
    <Card>
      <ConsentBox
        name="termsAndConditions"
        copyID="ZQR_ENROLLMENT_ACCEPT_TERMS"
        title="ZQR_PROFILE_TERMS_AND_CONDITIONS"
        onRead={openAcceptTermsModal}
      />
      <ConsentBox
        name="privacyPolicy"
        copyID="ZQR_ENROLLMENT_ACCEPT_PRIVACY"
        title="ZQR_ENROLLMENT_PRIVACY"
        onRead={openAcceptPrivacyModal}
      />
      {europeanField && (
        <ConsentBox
          name={europeanField}
          copyID="ZQR_ENROLLMENT_ACCEPT_EUROPEAN"
          title="ZQR_PROFILE_PRIVACY_NOTICE"
          onRead={openAcceptPrivacyEuropeanModal}
        />
      )}
    </Card>
  );
}

function useConsentModals(europeanField: string) {
  const navigation = useNavigation();
  const { setValue } = useFormContext();

  // Opens one text in the modal. The text is built by a function, because it needs the accept
  // handler that is made in here.
  const open = (field: string, title: CopyId, text: (accept: () => void) => ReactElement): void => {
    const root = navigation.getParent(ROOT_STACK_ID);
    // Once the modal is up the form has lost focus, so a quick second press doesn't push a second
    // one.
    if (!root || !navigation.isFocused()) return;
    const closeModal = (): void => {
      // Goes back just while something covers the form. Without the check, a second call after the
      // modal has closed would take the form itself off the stack.
      if (!navigation.isFocused()) goBack(root);
    };
    // Ticks the box as if the member had pressed it: the form counts as changed, and an error for
    // the missing consent goes at once. The modal closes after that.
    const accept = (): void => {
      setValue(field, true, { shouldDirty: true, shouldValidate: true });
      closeModal();
    };
    // Pushed: the form may stand in that modal itself.
    root.push(RootStackScreens.MODAL, {
      type: ModalCatalog.MODAL_PROFILE,
      title,
      showClose: false,
      closeModal,
      children: text(accept),
    });
  };

  return {
    // The field names here must match those of the boxes above, or accepting would tick nothing
    // that is visible.
    openAcceptTermsModal: () =>
      open('termsAndConditions', 'ZQR_PROFILE_TERMS_AND_CONDITIONS', (accept) => (
        <TermsAndConditionsComponent onAcceptTerms={accept} />
      )),
    openAcceptPrivacyModal: () =>
      open('privacyPolicy', 'ZQR_ENROLLMENT_PRIVACY', (accept) => (
        <PrivacyNoticeComponent onAcceptPrivacyNotice={accept} />
      )),
    openAcceptPrivacyEuropeanModal: () =>
      open(europeanField, 'ZQR_PROFILE_PRIVACY_NOTICE', (accept) => (
        <PrivacyEuropeanNoticeComponent onAcceptPrivacyEuropeanNotice={accept} />
      )),
  };
}
