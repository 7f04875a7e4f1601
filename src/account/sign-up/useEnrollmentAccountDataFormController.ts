/*
 * Runs the long sign-up form: it validates the names together, asks for a one-time code and then
 * opens the code screen with the submitted values. The form object comes from the caller and is
 * shared, so values survive when a modal closes and is opened again. In a modal the next step is
 * opened on the Profile tab, and its way back rebuilds that modal; otherwise the step goes on the
 * current stack.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { cloneElement, isValidElement, useContext } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { useWatch } from 'react-hook-form';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import type { AuthenticationParams, Nested } from '@/core/navigation/params';
import {
  AuthenticationNavigatorViews,
  BottomTabsScreens,
  ROOT_STACK_ID,
  RootStackScreens,
} from '@/core/navigation/routes';
import { useSubmit } from '@/design-system/components/forms/useSubmit';
import { logCreateAccount } from '@/telemetry/analytics/loginEvents';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import type { ProfileModalParams } from '../routes';
import { isEuropean } from './Consents';
import type { EnrollmentValues } from './enrollmentForm';
import { enrollmentFormDefaultValues } from './enrollmentForm';
import type { FromTrip } from './routes';
import { fullFirstName } from './services';
import { useSignUpCode } from './viewModels';

export interface EnrollmentAccountDataFormProps extends FromTrip {
  /** Made with `enrollmentFormOptions` by whoever shows the form. */
  form: UseFormReturn<EnrollmentValues>;
  /** The loyalty home stands in a modal, not in the Profile tab's stack. */
  isModal?: boolean;
}

/** Beyond it a first name leaves no room for a middle name. */
const LONGEST_FIRST_NAME = 24;

/**
 * The tab that the modal opens on when the traveller comes back from the code screen.
 */
const SIGN_UP_TAB = 1;

const { ENROLLMENT_OTP_CODE, QUICK_SIGN_UP } = AuthenticationNavigatorViews;

export function useEnrollmentAccountDataFormController({
  form,
  isModal,
  reservation,
}: EnrollmentAccountDataFormProps) {
  const navigation = useNavigation<AuthenticationParams>();
  // Params of the route around the form; undefined where there is no such route, hence the
  // optional reads.
  const host = useContext(NavigationRouteContext)?.params as ProfileModalParams | undefined;
  const { clearErrors, control, getValues, reset, setValue, trigger } = form;
  const [hasMiddleName, hasSurname, showEuropeanPrivacy] = useWatch({
    control,
    name: ['hasMiddleName', 'hasSurname', 'showEuropeanPrivacy'],
  });
  const { askForCode, isAsking } = useSignUpCode();
  const root = () => navigation.getParent(ROOT_STACK_ID);

  // The blank country and nationality come after the spread, so they win over whatever the
  // defaults hold for them.
  const resetEnrollmentAccountDataForm = (): void =>
    reset({ ...enrollmentFormDefaultValues, countryCode: '', nationality: '' });

  /** Opens the modal that this form stood in again. */
  const onPressModal = (homeTabIndex: number, formState = form): void => {
    // Without an element to show again there is nothing to reopen, so going back does nothing.
    if (!isValidElement<object>(host?.children)) return;
    // The clone keeps the element's other props; passing the same form object brings back what was
    // typed.
    const children = cloneElement(host.children, {
      homeTabIndex,
      formMethodsEntry: formState,
      origin: SubFunnels.ENROLLMENT,
    } as object);
    root()?.navigate(RootStackScreens.MODAL, { ...host, children, type: ModalCatalog.MODAL_PROFILE });
  };

  const openOnProfileTab = (step: Nested<AuthenticationParams>): void =>
    root()?.popTo(RootStackScreens.BOTTOM_TABS, { screen: BottomTabsScreens.PROFILE, params: step });

  // Clearing the error as well keeps an old message from standing under an emptied field.
  const empty = (name: 'middleName' | 'surName'): void => {
    setValue(name, '');
    clearErrors(name);
  };

  // A first name of 25 characters drops a filled middle name and switches its field off; one of 24
  // keeps it and has it checked. Empty names are not checked, so an untouched field gets no error
  // from here.
  const triggerNameValidation = (): void => {
    const { firstName, middleName } = getValues();
    if (firstName.length > LONGEST_FIRST_NAME && middleName) {
      empty('middleName');
      setValue('hasMiddleName', false);
    } else if (middleName) trigger('middleName');
    if (firstName) trigger('firstName');
  };

  const handleSendOtp = useSubmit(form, async (values) => {
    const asking = askForCode(values.email, fullFirstName(values));
    logCreateAccount({ subFunnel: SubFunnels.PASSENGER_INFORMATION });
    // A failure has been told by askForCode already. The focus check keeps a late answer from
    // pulling a traveller who has moved on to the code screen.
    if (!(await asking) || !navigation.isFocused()) return;
    const params = { values, reservation, onSignedUp: resetEnrollmentAccountDataForm };
    if (!isModal) return navigation.navigate(ENROLLMENT_OTP_CODE, params);
    // With `initial: false` the tab's own first screen stays beneath the code screen.
    openOnProfileTab({
      screen: ENROLLMENT_OTP_CODE,
      initial: false,
      params: { ...params, onBack: () => onPressModal(SIGN_UP_TAB) },
    });
  });

  return {
    handleSendOtp,
    hasMiddleName,
    hasSurname,
    isLoading: isAsking,
    onChangeNationality: (country: string): void => {
      setValue('showEuropeanPrivacy', isEuropean(country));
      // Takes back an acceptance given under an earlier nationality, once the notice no longer
      // applies.
      if (!isEuropean(country)) setValue('privacyEuropeanNotice', false);
    },
    // Emptying comes first: the validation then reads a blank middle name and checks only the
    // first name, which may now be as long as its own rule allows.
    onToggleMiddleName: (): void => {
      empty('middleName');
      triggerNameValidation();
    },
    onToggleSurname: (): void => empty('surName'),
    openQuickSignUp: (): void => {
      if (isModal) openOnProfileTab({ screen: QUICK_SIGN_UP, initial: false, params: { reservation } });
      else navigation.navigate(QUICK_SIGN_UP, { reservation });
    },
    showEuropeanPrivacy,
    triggerNameValidation,
  };
}
