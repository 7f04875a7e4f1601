import { FormProvider } from 'react-hook-form';
import styled from 'styled-components/native';
import type { WebPage } from '@/core/config/webPages';
import { webPage } from '@/core/config/webPages';
import type { CopyId } from '@/core/copy/dictionary';
import { getCountryList } from '@/core/places/countries';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Checkbox } from '@/design-system/components/selection/Checkbox';
import { Dropdown } from '@/design-system/components/selection/Dropdown';
import { CustomBottomSheet } from '@/design-system/components/sheets/CustomBottomSheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import { LanguageChoice } from '@/more/display/LanguageChoice';
import { openAddress } from '@/platform/links';
import { useOnboardingBottomSheetController } from './useOnboardingBottomSheetController';

interface Props {
  isOpen: boolean;
  onClose: () => void;
  /** Runs once everything that the app needs to know has been answered. */
  onDone: () => void;
}

/** Asks for country and language, and for the consent without which nobody flies. */
export function OnboardingBottomSheet({ isOpen, onClose, onDone }: Props) {
  const { chooseLanguage, formMethods, languageCode, submit } = useOnboardingBottomSheetController(onDone);

  return (
    <CustomBottomSheet isOpen={isOpen} onClose={onClose} height={0} padding={24}>
      <FormProvider {...formMethods}>
        <Fields>
          <TextBase copyID="GENERAL_ONBOARDING_COUNTRY_TITLE" textType="title3" role="heading" />
          <Dropdown name="region" copyID="GENERAL_ONBOARDING_REGION" items={getCountryList(languageCode)} />
          <LanguageChoice chosen={languageCode} onChoose={chooseLanguage} />
          <Checkbox
            name="privacyPolicy"
            label={<Consent copyID="GENERAL_ONBOARDING_PRIVACY" page="privacy" />}
          />
          <Checkbox
            name="termsAndConditions"
            label={<Consent copyID="GENERAL_ONBOARDING_TERMS" page="terms" />}
          />
          <AppButton copyID="GENERAL_BUTTONS_CONTINUE" onPress={submit} />
        </Fields>
      </FormProvider>
    </CustomBottomSheet>
  );
}

/** Names a text that can be read on the website. */
const Consent = ({ copyID, page }: { copyID: CopyId; page: WebPage }) => (
  <Words copyID={copyID} textType="body1" onPressLinkTag={() => openAddress(webPage(page))} />
);

const Fields = styled.View`
  gap: 16px;
`;

const Words = styled(TextBase)`
  flex: 1;
`;
