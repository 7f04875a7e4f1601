/*
 * Draws the first-run form in a bottom sheet. The controller owns the form, and FormProvider hands
 * it down, so the dropdown and the consent boxes are given just a field name. Language goes
 * another way, by value and callback. The button at the end runs submit, which reaches onDone only
 * when the answers are valid.
 */
import { FormProvider } from 'react-hook-form';
import styled from 'styled-components/native';
import { webPage } from '@/core/config/webPages';
import { getCountryList } from '@/core/places/countries';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { ConsentBox } from '@/design-system/components/selection/ConsentBox';
import { Dropdown } from '@/design-system/components/selection/Dropdown';
import { CustomBottomSheet } from '@/design-system/components/sheets/CustomBottomSheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import { LanguageChoice } from '@/more/display/LanguageChoice';
import { openAddress } from '@/platform/links';
import { useOnboardingBottomSheetController } from './useOnboardingBottomSheetController';

interface Props {
  isOpen: boolean;
  /**
   * Neither submit nor onDone calls this, so after a finished form the owner has to take the sheet
   * away itself.
   */
  onClose: () => void;
  /** Runs once everything that the app needs to know has been answered. */
  onDone: () => void;
}

/** Asks for country and language, and for the consent without which nobody flies. */
export function OnboardingBottomSheet({ isOpen, onClose, onDone }: Props) {
  // The languageCode comes from the language bundle, not from the form, so the country list and
  // the marked language change together.
  const { chooseLanguage, formMethods, languageCode, submit } = useOnboardingBottomSheetController(onDone);

  // The field names have to match the keys of the controller's schema; otherwise it would check
  // values that no field here changes.
  return (
    <CustomBottomSheet isOpen={isOpen} onClose={onClose} height={0} padding={24}>
      <FormProvider {...formMethods}>
        <Fields>
          <TextBase copyID="GENERAL_ONBOARDING_COUNTRY_TITLE" textType="title3" role="heading" />
          <Dropdown name="region" copyID="GENERAL_ONBOARDING_REGION" items={getCountryList(languageCode)} />
          <LanguageChoice chosen={languageCode} onChoose={chooseLanguage} />
          <ConsentBox
            name="privacyPolicy"
            copyID="GENERAL_ONBOARDING_PRIVACY"
            title="ZQR_ENROLLMENT_PRIVACY"
            onRead={() => openAddress(webPage('privacy'))}
          />
          <ConsentBox
            name="termsAndConditions"
            copyID="GENERAL_ONBOARDING_TERMS"
            title="ZQR_PROFILE_TERMS_AND_CONDITIONS"
            onRead={() => openAddress(webPage('terms'))}
          />
          <AppButton copyID="GENERAL_BUTTONS_CONTINUE" onPress={submit} />
        </Fields>
      </FormProvider>
    </CustomBottomSheet>
  );
}

const Fields = styled.View`
  gap: 16px;
`;
