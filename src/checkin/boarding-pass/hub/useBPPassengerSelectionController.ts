/*
 * Works out who can be chosen on the hub and what its controls show and do. Pass holders are
 * listed first, then narrowed by the search term for display, while counts and toggle go by the
 * full list. The selection lives in the reservation flow, where the rows change it too; it is
 * emptied when the screen mounts, and opening the passes leaves it there.
 */
import { useEffect, useEffectEvent } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { asIs, useTranslate } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { navigateToBoardingPass } from '@/core/navigation/navigateCheckin';
import { useNavigation, useRoute } from '@/core/navigation/navigation';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { passHolders } from '../../models/checkinProgress';
import type { CheckinParams } from '../../routes';
import { useMostPasses } from '../useMostPasses';

export function useBPPassengerSelectionController() {
  const navigation = useNavigation();
  const translate = useTranslate();
  const { params } = useRoute<CheckinParams, 'BoardingPassHub'>();
  const { currentFlight } = useFlightDetail();
  const { currentLastName, currentLegCode, currentPassengers, currentPnrCode, setSelectedPassengers } =
    useReservationFlow();
  const mostPasses = useMostPasses();
  const formMethods = useForm({ defaultValues: { searchTerm: '' } });
  const searchTerm = useWatch({ control: formMethods.control, name: 'searchTerm' }) ?? '';

  // The effect event lets the effect run on mount alone and still call the current setter. Without
  // this step, passengers chosen earlier in the flow would arrive already ticked.
  const chooseNobody = useEffectEvent(() => setSelectedPassengers([]));
  useEffect(() => chooseNobody(), []);

  const passengers = passHolders(useMinute(), currentFlight, currentLegCode).map((passengerNameNumber) => ({
    passengerNameNumber,
    fullName: currentFlight.getPassengerBasicInfoByNameNumber(passengerNameNumber).fullName,
  }));
  // An empty term is part of every name, so it keeps everybody. Filtering doesn't touch the
  // selection: a ticked passenger who is filtered out still counts.
  const filteredPassengers = passengers.filter(({ fullName }) =>
    fullName.toLowerCase().includes(searchTerm.toLowerCase()),
  );
  // Taken from the full list, so the toggle ignores the search. With twelve passengers and a limit
  // of nine it holds the first nine; with four passengers, all four.
  const most = passengers.slice(0, mostPasses).map(({ passengerNameNumber }) => passengerNameNumber);
  // Compares numbers, not names: any nine ticked out of those twelve turn the toggle on, and the
  // next press clears them.
  const isAllPaxesToggleEnabled = currentPassengers.length === most.length;

  return {
    boardingPassesLength: passengers.length,
    filteredPassengers,
    formMethods,
    isAllPaxesToggleEnabled,
    isViewBPsButtonEnabled: currentPassengers.length > 0,
    numPaxesAllowedForBPPerAttempt: most.length,
    paxesSelected: currentPassengers.length,
    showAllPaxesToggle: passengers.length > 1,
    showEmptyResultMessage: filteredPassengers.length === 0,
    showViewBPsButton: filteredPassengers.length > 0,
    toggleTitle: asIs(
      translate(most.length < passengers.length ? 'CKI_GRUPOS_REPRINT_FIRST' : 'CKI_GRUPOS_REPRINT_ALL', {
        limit: most.length,
      }),
    ),
    // Switching on replaces the ticks set by hand with the first passengers in the list, rather
    // than adding to them.
    handleTogglePress: (): void => setSelectedPassengers(isAllPaxesToggleEnabled ? [] : most),
    // The values from the flow come after `params` so that they win over route parameters of the
    // same name.
    handleOnViewBPsPress: (): void =>
      navigateToBoardingPass(navigation, {
        ...params,
        currentLastName,
        legCode: currentLegCode,
        reservationCode: currentPnrCode,
      }),
  };
}
