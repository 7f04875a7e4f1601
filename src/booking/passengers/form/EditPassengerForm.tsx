/*
 * Shows one traveller's data in a modal and saves the corrected record. The controller hook takes
 * the passenger once, keeps the edited values in state and works out from them whether saving is
 * allowed; NewPassengerForm starts from those values and reports each change back. Saving runs in
 * a fixed order: the new record goes to the caller, then to the booking's passengers, then to the
 * profile, and only then does the modal leave. A profile save that fails shows a toast and undoes
 * nothing, so the booking keeps the correction.
 */
import { useRef, useState } from 'react';
import { asIs, useTranslate } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useNavigation } from '@/core/navigation/navigation';
import type { ModalParams } from '@/core/navigation/params';
import { isMember } from '@/core/reservation/travelerForms';
import { useAppDispatch } from '@/core/store/hooks';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Screen } from '@/design-system/components/containers/Screen';
import { hasOtherValues, useAskBeforeLeaving } from '@/design-system/components/dialog/useAskBeforeLeaving';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useToastNotification } from '@/design-system/components/toasts/useToastNotification';
import CustomIcon from '@/icons/CustomIcon';
import { useUpdateProfileData } from '@/member/profile/save/useUpdateProfileData';
import { capitalize } from '@/reservation/model/vocabulary';
import { useBookingForm, usePassengersWithProfile } from '../../store/bookingForm';
import { createTravelerPassportForm } from '../passengerBodies';
import type { PassengerDraft } from '../passengerDraft';
import { displayNamePassenger } from '../passengerDraft';
import { updateStorePassengersInEditModal } from '../passengerPicks';
import { datesOf } from '../tripDates';
import { NewPassengerForm } from './NewPassengerForm';
import { formValuesOf, isValidPassengerForm, updateNewPassenger } from './passengerForm';

type Props = ModalParams['BKN_EDIT_PASSENGER'];

/** Completes or corrects a traveller of the profile, for this booking and in the profile. */
export function EditPassengerForm(props: Props) {
  const translate = useTranslate();
  // What is left in `form` goes straight to NewPassengerForm: values, stored, lockedFields,
  // passengerIndex and onChange. A key added to the controller's result without being picked out
  // here becomes a prop of that form.
  const { handleCloseModal, handleEditPassenger, isLoading, isValidForm, passengerName, ...form } =
    useEditPassengerFormController(props);
  // A counter, not a flag: each press must give a new number for the form's effect to run again.
  // At 0 nothing is checked; presses give 1, 2, 3, and each one marks the wrong fields anew.
  const [checks, setChecks] = useState(0);
  const title = (
    <TextBase
      copyID={asIs(passengerName)}
      textType="body2"
      numberOfLines={1}
      role="heading"
      isMasked
      testID="bknEditPassengerForm_lbl_passengerName"
    />
  );
  return (
    <Screen testID="bknEditPassengerForm_modal_modalContainer">
      <CustomHeader
        isModal
        testID="bknEditPassengerForm_pnl_customHeader"
        customGoBack={handleCloseModal}
        customHeaderTitle={{ component: title }}
        customRight={{
          accessibilityLabel: translate('GENERAL_CLOSE'),
          component: <CustomIcon name="SystemControlsClose32" testID="bknEditPassengerForm_btn_close" />,
          onPress: handleCloseModal,
        }}
      />
      <FlowScreen
        avoidsKeyboard
        testID="bknEditPassengerForm_scrl_scrollContainer"
        heading="BKN_PASSENGER_INFO_EDIT_HEADING"
        detail="BKN_PASSENGER_INFO_HINT"
        footer={
          <>
            {!isValidForm && (
              <AppButton
                appearance="text"
                copyID="BKN_PASSENGER_INFO_SHOW_MISSING"
                onPress={() => setChecks(checks + 1)}
              />
            )}
            <AppButton
              copyID="BKN_PASSENGER_INFO_SAVE_PASSENGER_INFO"
              testID="bknEditPassengerForm_btn_footerSingleButton"
              isDisabled={!isValidForm}
              isLoading={isLoading}
              onPress={handleEditPassenger}
            />
          </>
        }
      >
        <NewPassengerForm {...form} checks={checks} testID="bknEditPassengerForm_pnl_newPassengerForm" />
      </FlowScreen>
    </Screen>
  );
}

/** What the member is known by in the programme. */
const IDENTITY = ['name', 'lastName', 'dateOfBirth'] as const;

function useEditPassengerFormController({ getPassenger, onEdited, savedPaxRadio: id }: Props) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const language = useLanguageCode();
  const dates = datesOf(useBookingForm());
  const passengersWithProfile = usePassengersWithProfile();
  const { showToastErrorTry } = useToastNotification();
  const { isLoadingUpdateProfileData, updateProfileData } = useUpdateProfileData();
  // The function itself is passed, so React calls it for the first state only. Later changes in
  // the store do not replace the record under the member's hands, and `start` comes out with the
  // same contents on each render.
  const [currentPax] = useState(getPassenger);
  const start = formValuesOf(currentPax);
  const [values, setValues] = useState(start);
  const leave = useAskBeforeLeaving(hasOtherValues(values, start), isLoadingUpdateProfileData);
  // A ref changes at once, while `isLoading` needs a render and covers only the profile update.
  // Without it, two quick presses could both get through and save twice.
  const isAtWork = useRef(false);
  const { passengerDetails, passengerIndex } = currentPax;
  // Only what the profile already has is locked. A member with both names but no birth date gets
  // two locked fields and can still type the date; anyone who is not the member gets none.
  const lockedFields = isMember(id) ? IDENTITY.filter((field) => start[field] !== '') : [];

  // Once the modal has lost focus, as when a second press comes while it closes, going back again
  // would take away the screen beneath it.
  const handleCloseModal = (): void => {
    if (navigation.isFocused()) navigation.goBack();
  };

  // Its early return concerns the profile alone: with two of the three identity fields known, 2 <
  // 3 holds and nothing is sent there, though the booking has been updated by then.
  const saveInProfile = async (passengerData: PassengerDraft): Promise<void> => {
    // A member whom the profile does not know in full would be saved as a companion of their own.
    if (isMember(id) && lockedFields.length < IDENTITY.length) return;
    const form = createTravelerPassportForm({ ...dates, isEditMode: true, language, passengerData });
    // The booking does not show these as the profile has them, so an empty one clears nothing.
    const record = {
      ...form,
      accountNumber: undefined,
      email: form.email || undefined,
      frequentFlyerNumber: form.frequentFlyerNumber || undefined,
      phone: form.phone || undefined,
    };
    // Catching here lets the promise resolve after a failure, so handleEditPassenger still reaches
    // `leave()`.
    await updateProfileData([record], [id], true).catch(() =>
      showToastErrorTry('BKN_WHO_IS_TRAVELING_PROFILE_ERROR'),
    );
  };

  const handleEditPassenger = async (): Promise<void> => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    // In edit mode the record carries no `isSave`, and the passenger's type is worked out again
    // only if the birth date differs from the one held.
    const data = updateNewPassenger({ ...dates, currentPax, isEditMode: true, values });
    onEdited(data);
    updateStorePassengersInEditModal({ currentSavedPax: { data, id }, dispatch, passengersWithProfile });
    await saveInProfile(data);
    leave();
  };

  // `isValidForm` tidies the values and uses the same rules as the form's own resolver, so the
  // save button and the field errors go by one standard. Changing the rules in one place only
  // would part them.
  return {
    handleCloseModal,
    handleEditPassenger,
    isLoading: isLoadingUpdateProfileData,
    isValidForm: isValidPassengerForm(values, passengerIndex, dates.departureDate, start),
    lockedFields,
    onChange: setValues,
    passengerIndex,
    passengerName: capitalize(displayNamePassenger(passengerDetails, passengerIndex, translate)),
    stored: start,
    values,
  };
}
