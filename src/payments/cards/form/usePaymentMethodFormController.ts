/*
 * Runs the card form from opening to closing: it picks the start record, sets up the form with its
 * rules, and hands a submitted card on. The start record is chosen once and serves the defaults,
 * the rules and the submit, which must agree on it. On submit `formRecordOf` builds the record,
 * and `hand` counts the address event, saves the card if asked, calls `onSubmit` and `onSuccess`,
 * and closes the form, in that order. A failure inside `hand` skips the steps after it and ends in
 * `onError`.
 */
import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { useNavigation } from '@/core/navigation/navigation';
import { useAskBeforeLeaving, useIsTyped } from '@/design-system/components/dialog/useAskBeforeLeaving';
import { useSubmit } from '@/design-system/components/forms/useSubmit';
import { useToastNotification } from '@/design-system/components/toasts/useToastNotification';
import { useSessionToken } from '@/member/session/useSessionToken';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { CountEventFlowType, countEvent } from '@/telemetry/screens/countEvent';
import type { CardFormRecord } from '../../model/converters';
import { getCardTypeValueForRequest } from '../savedCardBody';
import { usePaymentMethodsUpdateViewModel } from '../useCardWrites';
import { usePaymentMethodsNewViewModel } from '../usePaymentMethods';
import type { CardFormValues } from './paymentCardSchema';
import { FormFlow, formRecordOf, formRecordOfSavedCard, paymentCardSchema } from './paymentCardSchema';

/**
 * Gets the submitted record and the one the form started from, if there was one.
 */
type HandOver = (record: CardFormRecord, start?: CardFormRecord) => unknown;

export interface PaymentMethodProps {
  flow: FormFlow;
  /** A saved card to edit. The list must be there when the form opens. */
  cardId?: string;
  /**
   * Wins over `cardId` when both are given.
   */
  initFormValues?: CardFormRecord;
  /**
   * Billing fields are demanded if either this or the start record says so.
   */
  forceBillingInformation?: boolean;
  /** Offers to save the card in the profile: under the card's own fields, or at the end of the form. */
  showSaveCard?: boolean;
  showSaveCardBottom?: boolean;
  onSubmit?: HandOver;
  onSuccess?: () => unknown;
  /** Without it the form goes back one screen. */
  onClose?: HandOver;
  onError?: () => unknown;
  testID?: string;
}

const ADDRESS_EVENTS = {
  AUTOCOMPLETE_CLEAN: 'SaveAddressAutocomplete',
  MANUAL_CLEAN: 'SaveAddressAutocompleteZip',
  MANUAL_DIRTY: 'SaveAddressManual',
  AUTOCOMPLETE_DIRTY: 'SaveAddressAutocompleteEdited',
};

const EVENT_FLOWS = {
  PROFILE: CountEventFlowType.Profile,
  ANCILLARIES: CountEventFlowType.ReravoZoz,
  BOOKING: CountEventFlowType.Booking,
};

export function usePaymentMethodFormController(props: PaymentMethodProps) {
  const { cardId, flow, initFormValues, onClose, onError, onSubmit, onSuccess } = props;
  const navigation = useNavigation();
  const { account, isLoggedIn } = useSessionToken();
  const tier = useProfileTrackerViewModel().profileTrackerUiModel?.englishTier;
  const { paymentMethodsUiModel: savedCards } = usePaymentMethodsNewViewModel();
  const { savePaymentMethod } = usePaymentMethodsUpdateViewModel();
  const { showToastErrorTry } = useToastNotification();
  const [behaviour, setBehaviour] = useState<keyof typeof ADDRESS_EVENTS>();
  const [isBusy, setIsBusy] = useState(false);
  // The initializer runs on the first render alone, so a card list that changes later doesn't swap
  // the record under the member's typing.
  const [start] = useState(() => {
    const saved = cardId ? savedCards?.getCardToEdit(cardId) : undefined;
    return initFormValues ?? (saved && formRecordOfSavedCard(saved));
  });
  const isProfile = flow === FormFlow.PROFILE;

  /** A card that is being edited is no copy of itself. */
  const isDuplicate = (number: string): boolean =>
    !(start?.cardId && start.cardNumberMasked.endsWith(number.slice(-4))) &&
    Boolean(savedCards?.getCreditCardExists(number));

  // In the profile flow saving starts switched on, which also brings in the billing and duplicate
  // rules, and no security code is asked for.
  const formMethods = useForm<CardFormValues>({
    defaultValues: { ...paymentCardSchema.cast(start), ...(isProfile && { saveInProfile: true }) },
    mode: 'onTouched',
    resolver: paymentCardSchema.resolver({
      asksForCode: !isProfile,
      forceBillingInformation: Boolean(props.forceBillingInformation || start?.forceBillingInformation),
      isDuplicate,
      start,
    }),
  });
  const { control, getFieldState, setValue, trigger } = formMethods;
  const leave = useAskBeforeLeaving(useIsTyped(formMethods), isBusy);
  const [cardNumber, keepsEmail, keepsNumber, makeDefaultPayment, saveInProfile] = useWatch({
    control,
    name: ['cardNumber', 'keepsEmail', 'keepsNumber', 'makeDefaultPayment', 'saveInProfile'],
  });

  const hand = async (record: CardFormRecord): Promise<void> => {
    // No event is counted until a `behaviour` has been reported, nor without an account or tier.
    if (account && tier && behaviour)
      countEvent({
        accountNumber: account,
        eventName: ADDRESS_EVENTS[behaviour],
        flow: EVENT_FLOWS[flow],
        tier,
      });
    // Without this stop a profile form whose session has ended would skip the save below and still
    // reach `onSuccess`.
    if (isProfile && !isLoggedIn) {
      showToastErrorTry();
      throw new Error('The session has ended');
    }
    if (record.saveInProfile && isLoggedIn) {
      const { cardNumber: ccNumber, isDefaultPayment, phoneCountryCode, phoneNumber } = record;
      // The security code is left out of what is saved, while `record` keeps it for `onSubmit`.
      const { cardSecurityCode: _neverSaved, ...card } = record;
      const phone = { country: phoneCountryCode, number: phoneNumber };
      await savePaymentMethod({ ...card, ccNumber, makeDefaultPayment: isDefaultPayment, phone });
    }
    await onSubmit?.(record, start);
    await onSuccess?.();
    await leave(() => (onClose ? onClose(record, start) : navigation.canGoBack() && navigation.goBack()));
  };

  const submit = useSubmit(formMethods, async (values) => {
    setIsBusy(true);
    // `catch` stands before `finally`, so `isBusy` falls only once `onError` is done.
    await hand(formRecordOf(values, start))
      .catch(() => onError?.())
      .finally(() => setIsBusy(false));
  });

  return {
    cardType: keepsNumber ? start?.cardType : getCardTypeValueForRequest(cardNumber),
    formMethods,
    isBusy,
    isProfile,
    keptEmail: keepsEmail ? start?.emailMasked : undefined,
    keptNumber: keepsNumber ? start?.cardNumberMasked : undefined,
    makeDefaultPayment,
    onBehaviourChange: setBehaviour,
    openEmail: (): void => setValue('keepsEmail', false),
    // From here on the typed number counts: its rules apply, and neither the brand nor the
    // record's number comes from `start` any more.
    openNumber: (): void => setValue('keepsNumber', false),
    saveInProfile,
    setMakeDefault: (isOn: boolean): void => setValue('makeDefaultPayment', isOn),
    setSaveInProfile: (isOn: boolean): void => {
      // The new value has to be set first, because `trigger` runs the duplicate rule, which reads
      // `saveInProfile` from the form.
      setValue('saveInProfile', isOn);
      // Only a card that is to be saved can be one too many.
      if (getFieldState('cardNumber').isTouched) trigger('cardNumber');
    },
    submit,
  };
}
