/*
 * Runs the quick sign-up as one screen with two steps over a single form. The first step validates
 * the personal and contact fields; the second shows them as summaries and adds the password and
 * the consents. Editing a summary opens a sheet on a copy of the values, and saving writes that
 * section back into the main form. Sending asks for a code and, if that works, moves on to the
 * code screen with the typed data. The controller hook holds all of this state, and the component
 * above it draws it.
 */
import { useState } from 'react';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import type { CopyId } from '@/core/copy/dictionary';
import { useTranslate } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import type { ScreenProps } from '@/core/navigation/navigation';
import type { AuthenticationParams } from '@/core/navigation/params';
import { AuthenticationNavigatorViews } from '@/core/navigation/routes';
import { getCountryList } from '@/core/places/countries';
import { phoneLabel } from '@/core/text/phoneLabel';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { useAskBeforeLeaving, useIsTyped } from '@/design-system/components/dialog/useAskBeforeLeaving';
import { useSubmit } from '@/design-system/components/forms/useSubmit';
import { CustomBottomSheet } from '@/design-system/components/sheets/CustomBottomSheet';
import { SheetGround } from '@/design-system/components/sheets/SheetGround';
import { dateText } from '@/pickers/dates/dateText';
import { AccountScreen } from '../steps/AccountScreen';
import { birthDateLook } from '../steps/BirthDateField';
import { NewSecretField, SecretInput } from '../steps/NewSecretField';
import { Fields, Lines, Step } from '../steps/Step';
import { Consents, isEuropean } from './Consents';
import { Group, getGenderLabelCopyID } from './fields';
import type { SummaryItem } from './QuickSections';
import { SectionEditor, SectionFields, VerifyYourInformation } from './QuickSections';
import type { QuickValues, Section } from './quickForm';
import { enrollmentValidationSchema, quickFormDefaultValues, SECTION_FIELDS } from './quickForm';
import { useSignUpCode } from './viewModels';

type Props = ScreenProps<AuthenticationParams, 'QuickSignUp'>;

/**
 * Sets the order of the summary cards. The literal types let each name index the summary and start
 * an edit.
 */
const SECTIONS = ['personal', 'contact'] as const;

/** The short sign-up, in two steps: who the traveller is, then a look at that, a password and the consents. */
export function QuickSignUpForm(props: Props) {
  const { form, ...quick } = useQuickSignUpFormController(props);
  // While this is undefined no editor is mounted, so each opening starts a new one with the
  // current values.
  const { editing } = quick;
  // It stands within the screen, because the list of calling codes has to open above it.
  const sheet = (
    <CustomBottomSheet isOpen={editing !== undefined} onClose={quick.stopEditing} height={0} padding={0}>
      {editing && <SectionEditor {...editing} onSave={quick.save} />}
    </CustomBottomSheet>
  );

  // Both steps are the same component at the same place in the tree. The key on the review makes
  // React mount it afresh instead of carrying over the state of the first step. The typed values
  // survive the switch because the form lives above both.
  return (
    <FormProvider {...form}>
      <SheetGround sheets={sheet}>
        <AccountScreen
          title="ZQR_LOG_IN_SIGN_UP"
          screen={AuthenticationNavigatorViews.QUICK_SIGN_UP}
          view="quicksignupview"
          customGoBack={quick.goBack}
        >
          {quick.isReviewing ? (
            <Step
              key="review"
              heading="ZQR_2_STEPS_SECOND"
              intro="ZQR_2_STEPS_SECOND_DESC"
              action={{
                copyID: 'ZQR_OTP_CODE_SEND',
                isLoading: quick.isLoading,
                onPress: quick.handleSendOtp,
              }}
            >
              <Lines>
                {SECTIONS.map((section) => (
                  <VerifyYourInformation
                    key={section}
                    items={quick.summary[section]}
                    onEditClick={() => quick.edit(section)}
                  />
                ))}
              </Lines>
              <Group title="ZQR_2_STEPS_PASSWORD">
                <NewSecretField name="password" copyID="ZQR_LOGIN_INFO_PASSWORD" checklist="marks" />
                <SecretInput
                  name="confirmPassword"
                  copyID="ZQR_ACCOUNT_CONFIRM_PASSWORD"
                  onSubmitEditing={quick.handleSendOtp}
                />
              </Group>
              <Consents europeanField={quick.isEuropean ? 'privacyPolicyEuropean' : undefined} />
            </Step>
          ) : (
            <Step
              heading="ZQR_2_STEPS_FIRST"
              intro="ZQR_2_STEPS_FIRST_DESC"
              action={{ copyID: 'GENERAL_BUTTONS_CONTINUE', onPress: quick.review }}
            >
              <Fields>
                <SectionFields section="personal" />
                <SectionFields section="contact" />
              </Fields>
              <AppButton appearance="text" copyID="ZQR_2_STEPS_LOG_IN" onPress={quick.logIn} />
            </Step>
          )}
        </AccountScreen>
      </SheetGround>
    </FormProvider>
  );
}

function useQuickSignUpFormController({ navigation, route }: Props) {
  const translateNow = useTranslate();
  const languageCode = useLanguageCode();
  const form = useForm<QuickValues>({
    defaultValues: quickFormDefaultValues,
    mode: 'onTouched',
    // An error line that came at once would push away what is being pressed next.
    delayError: 600,
    resolver: enrollmentValidationSchema,
  });
  useAskBeforeLeaving(useIsTyped(form));
  // useWatch may leave fields out, and the defaults fill those gaps. Watching the form also
  // redraws the summaries after a save.
  const values = { ...quickFormDefaultValues, ...useWatch({ control: form.control }) };
  const [isReviewing, setIsReviewing] = useState(false);
  // Holds the section being edited with its copy of the values; undefined means that the sheet is
  // closed.
  const [editing, setEditing] = useState<{ section: Section; values: QuickValues }>();
  const { askForCode, isAsking } = useSignUpCode();

  // A missing value becomes an empty text, so a line without a gender or a known country still
  // shows its label.
  const item = (label: CopyId, value = ''): SummaryItem => ({ label: translateNow(label), value });
  const gender = getGenderLabelCopyID(values.gender);

  const handleSendOtp = useSubmit(form, async (data) => {
    const isSent = await askForCode(data.email, data.firstName);
    // Asking for a code takes time. If the member has left the screen meanwhile, the answer must
    // not pull them on to the code screen. A reservation given to this screen travels along.
    if (isSent && navigation.isFocused())
      navigation.navigate(AuthenticationNavigatorViews.ENROLLMENT_OTP_CODE_NEW, {
        data,
        reservation: route.params?.reservation,
      });
  });

  // On the review, going back returns to the first step with its values kept. On the first step
  // goBack is undefined, so no custom way back is set.
  return {
    // Reads the values at the moment of the press, so the sheet starts from what the form holds
    // then.
    edit: (section: Section): void => setEditing({ section, values: form.getValues() }),
    editing,
    form,
    goBack: isReviewing ? () => setIsReviewing(false) : undefined,
    handleSendOtp,
    isEuropean: isEuropean(values.nationality),
    isLoading: isAsking,
    isReviewing,
    logIn: (): void => navigation.navigate(AuthenticationNavigatorViews.LOGIN),
    review: async (): Promise<void> => {
      // Password and consents belong to the second step and aren't on screen yet, so the check is
      // limited to these two lists. A check of the whole form would hold the member here over
      // fields they can't see.
      const fields = [...SECTION_FIELDS.personal, ...SECTION_FIELDS.contact];
      // The fields count as touched, so that each error goes as soon as it is mended.
      for (const name of fields) form.setValue(name, form.getValues(name), { shouldTouch: true });
      // The result of the check is the new step: true shows the review, false stays here and puts
      // the focus on a field in error.
      setIsReviewing(await form.trigger(fields, { shouldFocus: true }));
    },
    save: (saved: QuickValues): void => {
      // Copies back the fields of the edited section alone. After an edit of the contact section,
      // for instance, the email is written and the first name is left as it was. No validation is
      // asked for, because the editor has checked these fields before it calls this.
      for (const name of editing ? SECTION_FIELDS[editing.section] : []) form.setValue(name, saved[name]);
      // Comes after the copying, and closes the sheet by unmounting the editor.
      setEditing(undefined);
    },
    // Drops the copy, and with it whatever was changed in the sheet but not saved.
    stopEditing: (): void => setEditing(undefined),
    summary: {
      personal: [
        item('ZQR_ACCOUNT_FIRST_NAME', values.firstName),
        item('ZQR_ACCOUNT_LAST_NAME', values.lastName),
        item(
          'ZQR_ACCOUNT_DATE_OF_BIRTH',
          dateText(values.dateOfBirth, languageCode, birthDateLook(languageCode)),
        ),
      ],
      contact: [
        item('ZQR_ACCOUNT_EMAIL', values.email),
        item('GENERAL_PASSENGERINFO_PHONE', phoneLabel(values.phoneCode, values.phone)),
        item('ZQR_ACCOUNT_GENDER', gender && translateNow(gender)),
        item(
          'GENERAL_PICKER_NATIONALITY',
          getCountryList(languageCode).find(({ value }) => value === values.nationality)?.label,
        ),
      ],
    },
  };
}
