/*
 * Holds the form of the first run and passes its answers on. A chosen language goes to the form
 * and the language bundle at once; a valid submit then hands language and region to the storefront
 * and calls onDone.
 */
import { useForm } from 'react-hook-form';
import { useLanguageBundle } from '@/core/cms/bundles/useLanguageBundle';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { checkBoxValidation } from '@/core/validation/accountRules';
import { formResolver, required } from '@/core/validation/fieldRule';
import { countryOfResidenceValidations } from '@/core/validation/travelerRules';

interface CountryAndLanguage {
  language: string;
  /** Alpha-3 code. */
  region: string;
  privacyPolicy: boolean;
  termsAndConditions: boolean;
}

export const countryAndLanguageValidationSchema = {
  language: required('CKI_CHECK_IN_EMPTY'),
  region: countryOfResidenceValidations,
  privacyPolicy: checkBoxValidation,
  termsAndConditions: checkBoxValidation,
};

/** The choices of the first run. A language speaks as soon as it is chosen, so that the rest can be read. */
export function useOnboardingBottomSheetController(onDone: () => void) {
  const { changeLanguage, languageCode } = useLanguageBundle();
  const { handleLanguageChange } = useStorefront();
  // The language starts out filled, so it needs no choice, while region and both consents start
  // unanswered.
  const formMethods = useForm<CountryAndLanguage>({
    defaultValues: { language: languageCode, region: '', privacyPolicy: false, termsAndConditions: false },
    resolver: formResolver<CountryAndLanguage>(countryAndLanguageValidationSchema),
  });

  const chooseLanguage = (code: string): void => {
    // The form reads its default values once, so without this line submit would hand on the
    // language it started with.
    formMethods.setValue('language', code);
    changeLanguage(code);
  };
  // Runs only after the schema has passed; onDone doesn't wait for the storefront.
  const submit = formMethods.handleSubmit(({ language, region }) => {
    handleLanguageChange(language, region);
    onDone();
  });

  // Drops the promise and takes no arguments, so it can serve directly as a press handler.
  return { chooseLanguage, formMethods, languageCode, submit: () => void submit() };
}
