/*
 * Asks for a passenger's member number in a bottom sheet and puts it on the reservation. The
 * controller checks the number against the trip, then hands it to updateFFN. Success goes to
 * onAdded, a refusal becomes an error at the field, and any other failure an alert. Nothing here
 * closes the sheet: that is left to whoever receives onAdded.
 */
import type { Ref } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { showGenericAlert } from '@/core/alerts/alerts';
import { translate } from '@/core/copy/translate';
import { isRefusal } from '@/core/requests/failure';
import { validateFFN } from '@/core/validation/accountRules';
import { formResolver } from '@/core/validation/fieldRule';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { SheetBody } from '@/design-system/components/flow/SheetBody';
import { Input } from '@/design-system/components/forms/Input';
import { useSubmit } from '@/design-system/components/forms/useSubmit';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { EligibilityPassenger } from '@/extras/benefits/eligibilityFF';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { hasNumber } from '@/reservation/services/fetchAddFFNumber';
import { updateFFN } from '../data/addFFN';

interface AddFFNFormProps {
  /** Told once the number is there; of the passenger who shares now, if that has become another one. */
  onAdded: (newSharer?: EligibilityPassenger) => void;
  /**
   * Reaches the form through the sheet's present call; AddFFNModal itself hands on only onAdded.
   */
  passengerNameNumber?: string;
}

/** Asks for the member number of the passenger whom it is presented with. */
export const AddFFNModal = ({ onAdded, ref }: AddFFNFormProps & { ref: Ref<SheetModalControls> }) => (
  <CustomBottomSheetModal ref={ref} enableDynamicSizing renderChildren={<AddFFNForm onAdded={onAdded} />} />
);

function AddFFNForm(props: AddFFNFormProps) {
  const { form, handleAddFFN, passengerName } = useAddFFNFormController(props);
  // react-hook-form follows only those formState fields that are read while rendering, so both are
  // read here. The button is disabled for an invalid number, but not during a submission, when it
  // shows that it is loading.
  const { isSubmitting, isValid } = form.formState;
  return (
    <SheetBody>
      <TextBase
        copyID="TH_F&F_MODAL_ADD_FFN_TITLE"
        copyIDOptions={{ name: passengerName }}
        textType="title3"
        role="heading"
        isMasked
      />
      <FormProvider {...form}>
        <Input
          name="account"
          copyID="ZQR_RECOVER_MEMBER_NUMBER"
          type="number"
          autoFocus
          isRemoveSpaces
          onSubmitEditing={handleAddFFN}
        />
      </FormProvider>
      <AppButton
        copyID="TH_F&F_MODAL_ADD_FFN_BOTON"
        isDisabled={!isValid && !isSubmitting}
        isLoading={isSubmitting}
        onPress={handleAddFFN}
      />
    </SheetBody>
  );
}

function useAddFFNFormController({ onAdded, passengerNameNumber }: AddFFNFormProps) {
  const { currentFlight } = useFlightDetail();
  // Mode "all" validates on change and on blur; delayError holds an error back for 600 ms, so that
  // it does not flash up while the number is still being typed.
  const form = useForm({
    defaultValues: { account: '' },
    delayError: 600,
    mode: 'all',
    resolver: formResolver<{ account: string }>({ account: validateFFN }),
  });

  const showError = (
    copyId: 'TH_ADD_FFN_ZENQORA_REWARDS_ACCOUNT' | 'TH_F&F_MODAL_ADD_FFN_ERROR_FFN_NOT_VALID',
  ) => form.setError('account', { message: copyId });

  const handleAddFFN = useSubmit(form, async ({ account }) => {
    // A number the trip already has ends the submission here, with an error at the field and no
    // request.
    if (hasNumber(currentFlight, account)) {
      showError('TH_ADD_FFN_ZENQORA_REWARDS_ACCOUNT');
      return;
    }
    // The failure handler is the second argument of then, not a catch after it, so an error thrown
    // by onAdded is not reported as a number that failed. Awaiting the whole keeps isSubmitting
    // true until the update has ended.
    await updateFFN({ accountNumber: account, currentFlight, passengerNameNumber }).then(
      onAdded,
      (failure: unknown) => {
        if (isRefusal(failure)) showError('TH_F&F_MODAL_ADD_FFN_ERROR_FFN_NOT_VALID');
        // Without an answer nobody has said that the number is wrong.
        else
          showGenericAlert({
            title: 'GENERAL_ERROR_TITLE',
            description: 'GENERAL_ERROR_GENERAL_MESSAGE',
            confirmText: translate('GENERAL_CLOSE'),
            hasSessionId: false,
          });
      },
    );
  });

  // The name is empty where the trip has no passenger with this name number, so the title can
  // still be drawn.
  return {
    form,
    handleAddFFN,
    passengerName: currentFlight.getPaxByNameNumber2(passengerNameNumber)?.getDisplayFirstName() ?? '',
  };
}
