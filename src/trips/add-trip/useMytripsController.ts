import { useEffect, useEffectEvent, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useTranslate } from '@/core/copy/translate';
import { goBack } from '@/core/navigation/leaveScreen';
import { useRoute } from '@/core/navigation/navigation';
import { readState } from '@/core/store/access';
import { formResolver } from '@/core/validation/fieldRule';
import { lastNameValidationsAddTripForm, pnrCodeValidations } from '@/core/validation/tripRules';
import { useAskBeforeLeaving, useIsTyped } from '@/design-system/components/dialog/useAskBeforeLeaving';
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

const addTripValidationSchema = {
  lastName: lastNameValidationsAddTripForm,
  pnrCode: pnrCodeValidations,
};

/**
 * What was typed when the form was closed. The browser's Forward opens the same one again, under the key that it had; any
 * other begins anew, as it does for whoever comes after a logout.
 */
let left: { key: string; visitor: number; typed: AddTripValues } | undefined;

function useTypedBefore(given: AddTripValues) {
  const { key } = useRoute();
  const [visitor] = useState(() => readState().profileSlice.visitor);
  const [start] = useState(left?.key === key && left.visitor === visitor ? left.typed : given);
  const formMethods = useForm<AddTripValues>({
    defaultValues: start,
    mode: 'onTouched',
    resolver: formResolver<AddTripValues>(addTripValidationSchema),
  });
  const keep = useEffectEvent(() => {
    left = { key, visitor, typed: formMethods.getValues() };
  });
  useEffect(() => () => keep(), []);
  return formMethods;
}

/** A ticket number from its first digit on: the field has to leave room for the rest. */
const isTicketNumber = (typed: string): boolean => /^\d+$/.test(typed);

export function useMytripsController({
  isHome = false,
  lastName: givenName = '',
  navigation,
  pnr = '',
  sourceScreen = '',
}: AddTripProps) {
  const formMethods = useTypedBefore({ lastName: givenName, pnrCode: pnr });
  const { lastName, pnrCode } = useWatch({ control: formMethods.control }) as AddTripValues;
  const { addReservation, isLoading } = useMutationFlightDetail();
  // A look-up goes on when the traveller has left the modal.
  const leaveForm = useAskBeforeLeaving(useIsTyped(formMethods) && !isLoading);
  const { saveFlight } = useAddReservationsFlightCentral();
  const { addWheelchair } = useAddWheelchairToPassengers();
  const { displayAddTripError } = useAddTripErrors();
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
    const code = isTicketNumber(typed.pnrCode)
      ? { eticket: typed.pnrCode }
      : { reservationCode: typed.pnrCode };
    const lookUp = { ...code, lastName: typed.lastName, isFrom: sourceScreen || undefined };
    try {
      const trip = await addReservation(lookUp);
      // The trip is in the list; none of these is waited for, and none of them fails.
      saveFlight(trip);
      addWheelchair(trip);
      pnrLookupAnalyticData(trip);
      recordConsentTo(trip);
      leaveForm(() => leave(trip));
    } catch (error) {
      if (!navigation.isFocused()) return;
      await displayAddTripError(error);
    }
  };

  const onSubmit = useSubmit(formMethods, addTrip);

  return {
    formMethods,
    hasError: Object.keys(formMethods.formState.errors).length > 0,
    isETicket: isTicketNumber(pnrCode),
    isLoading,
    lastName,
    onSubmit,
    pnrCode,
    t: useTranslate(),
  };
}
