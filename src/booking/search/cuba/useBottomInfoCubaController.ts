import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useNavigation } from '@/core/navigation/navigation';
import { readState } from '@/core/store/access';
import { useAppSelector } from '@/core/store/hooks';
import { useFlightOptions } from '../../funnel/FlightOptionsProvider';
import { navigateBookerToFlightOptions } from '../../funnel/navigateBooking';
import { useItineraryActions } from '../../store/bookingForm';
import { removeSearchFlight } from '../searchSession';

interface Notice {
  /** Whether the rules of the United States hold for the party; null until it is answered. */
  value: boolean | null;
  /** The step of the licences is on show. */
  isContinue: boolean;
  checked: boolean;
  isToggleDropdown: boolean;
}

const UNANSWERED: Notice = { value: null, isContinue: false, checked: false, isToggleDropdown: false };

export function useBottomInfoCubaController() {
  const navigation = useNavigation();
  const options = useFlightOptions();
  const { resetCubaForms, updateIsHAVOpen } = useItineraryActions();
  const isHAVOpen = useAppSelector(({ bookingForm }) => bookingForm.isHAVOpen);
  // The Book tab and the booking stack each have a notice, and both stay mounted.
  const isFocused = useIsFocused();
  const [notice, setNotice] = useState(UNANSWERED);
  const change = (changes: Partial<Notice>): void => setNotice((now) => ({ ...now, ...changes }));

  const continueToResults = (): void => {
    // The button can be pressed again while the sheet slides away.
    if (!readState().bookingForm.isHAVOpen) return;
    updateIsHAVOpen(false);
    if (options) options.cubaActions.onContinue();
    else {
      removeSearchFlight();
      navigateBookerToFlightOptions(navigation);
    }
  };

  return {
    ...notice,
    isOpen: isHAVOpen && isFocused,
    setValue: (value: boolean): void => change({ value }),
    toggleChecked: (): void => change({ checked: !notice.checked }),
    handleToggleDropdown: (): void => change({ isToggleDropdown: !notice.isToggleDropdown }),
    handleContinue: (): void => {
      change(notice.value ? { isContinue: true } : { value: null });
      if (!notice.value) continueToResults();
    },
    handleSearch: (): void => {
      if (!notice.checked) return;
      setNotice(UNANSWERED);
      resetCubaForms();
      continueToResults();
    },
    onGoBack: (): void => change({ ...UNANSWERED, value: notice.value }),
    onCloseModal: (): void => {
      change({ value: null, isContinue: false });
      updateIsHAVOpen(false);
    },
    onDraggedAway: (): void => void updateIsHAVOpen(false),
  };
}
