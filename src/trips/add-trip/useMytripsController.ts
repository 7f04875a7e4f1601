/*
 * Runs the add-trip form from typing to leaving. A submit passes the validated values to addTrip,
 * which looks the reservation up, starts the follow-up work with the trip it gets, and then leaves
 * the form. A failed look-up skips all of that and shows an error instead. The same digits-only
 * test decides both how the code is sent and which kind of error is prepared.
 */
import { useForm, useWatch } from 'react-hook-form';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useTranslate } from '@/core/copy/translate';
import { goBack } from '@/core/navigation/leaveScreen';
import { formResolver } from '@/core/validation/fieldRule';
import { lastNameValidationsAddTripForm, pnrCodeValidations } from '@/core/validation/tripRules';
import { useAskBeforeLeaving, useIsTyped } from '@/design-system/components/dialog/useAskBeforeLeaving';
import { nameOnTicket } from '@/design-system/components/forms/cleanUps';
import { useSubmit } from '@/design-system/components/forms/useSubmit';
import { ContactabilityStep } from '@/member/consent/consentBody';
import { recordConsent } from '@/member/consent/useContactability';
import { pnrLookupAnalyticData } from '@/reservation/data/adding/pnrLookupAnalyticData';
import { useAddReservationsFlightCentral } from '@/reservation/data/adding/useAddReservationsFlightCentral';
import { useAddTripErrors } from '@/reservation/data/adding/useAddTripErrors';
import { useAddWheelchairToPassengers } from '@/reservation/data/adding/useAddWheelchairToPassengers';
import { useMutationFlightDetail } from '@/reservation/data/adding/useMutationFlightDetail';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { openTripList } from '../list/openTripList';
import type { AddTripProps } from './AddTripModalComponent';

interface AddTripValues {
  /** A reservation code or a ticket number. */
  pnrCode: string;
  lastName: string;
}

/**
 * The keys have to match the field names of AddTripValues, since each rule is applied to the field
 * of its name.
 */
const addTripValidationSchema = formResolver<AddTripValues>({
  lastName: lastNameValidationsAddTripForm,
  pnrCode: pnrCodeValidations,
});

/** A ticket number from its first digit on: the field has to leave room for the rest. */
export const isTicketNumber = (typed: string): boolean => /^\d+$/.test(typed);

export function useMytripsController({
  isHome = false,
  lastName: givenName = '',
  navigation,
  pnr = '',
  sourceScreen = '',
}: AddTripProps) {
  // A given name is put through nameOnTicket before it fills the field, while a given code goes in
  // as it is. With onTouched a field is first validated when it loses focus, and after that on
  // each change.
  const formMethods = useForm<AddTripValues>({
    defaultValues: { lastName: nameOnTicket(givenName), pnrCode: pnr },
    mode: 'onTouched',
    resolver: addTripValidationSchema,
  });
  // Watching redraws on each keystroke, so the kind of error follows the text: 1399999999999
  // counts as a ticket number, QQQQQQ as a reservation code.
  const { lastName, pnrCode } = useWatch({ control: formMethods.control }) as AddTripValues;
  const { addReservation, isLoading } = useMutationFlightDetail();
  // A look-up goes on when the traveller has left the modal.
  const leaveForm = useAskBeforeLeaving(useIsTyped(formMethods) && !isLoading);
  const { saveFlight } = useAddReservationsFlightCentral();
  const { addWheelchair } = useAddWheelchairToPassengers();
  const { displayAddTripError } = useAddTripErrors({ isOfTicket: isTicketNumber(pnrCode) });
  const { sendAddTripVars } = useStorefront();

  const recordConsentTo = (currentFlight: FlightDetail): void => {
    if (sendAddTripVars) recordConsent({ currentFlight, step: ContactabilityStep.AddTrip });
  };

  /** Back to where the traveller came from, or to the trip in its list. */
  const leave = ({ reservationCode }: FlightDetail): void => {
    if (isHome || sourceScreen) goBack(navigation);
    else openTripList(navigation, reservationCode);
  };

  const addTrip = async (typed: AddTripValues): Promise<void> => {
    // Only one of the two keys is sent. A single letter among the digits is enough to make the
    // whole text a reservation code.
    const code = isTicketNumber(typed.pnrCode)
      ? { eticket: typed.pnrCode }
      : { reservationCode: typed.pnrCode };
    // A blank sourceScreen becomes undefined, so that no empty origin is passed on.
    const lookUp = { ...code, lastName: typed.lastName, isFrom: sourceScreen || undefined };
    try {
      // Everything below needs the trip, so this is the one step that is awaited before the form
      // is left.
      const trip = await addReservation(lookUp);
      // The trip is in the list; none of these is waited for, and none of them fails.
      saveFlight(trip);
      addWheelchair(trip);
      pnrLookupAnalyticData(trip);
      recordConsentTo(trip);
      leaveForm(() => leave(trip));
    } catch (error) {
      // The look-up may outlast the modal. Once the traveller is on another screen, an error about
      // this form would only interrupt them, so it is dropped.
      if (!navigation.isFocused()) return;
      await displayAddTripError(error);
    }
  };

  const onSubmit = useSubmit(formMethods, addTrip);

  return {
    formMethods,
    hasError: Object.keys(formMethods.formState.errors).length > 0,
    isLoading,
    lastName,
    onSubmit,
    pnrCode,
    t: useTranslate(),
  };
}
