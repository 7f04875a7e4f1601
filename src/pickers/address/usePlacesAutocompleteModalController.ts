/*
 * Drives the address search modal. A form holds the country and the typed text; both are watched
 * and passed to `usePlacesAutocomplete`, whose results and flags are handed on to the view. The
 * modal ends either with a suggestion that has been looked up or with the traveller's own text for
 * manual entry. Both ways check that the screen still has focus, call the caller back and only
 * then close it.
 */
import { useForm, useWatch } from 'react-hook-form';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { closeScreen } from '@/core/navigation/leaveScreen';
import { ModalCatalog } from '@/core/navigation/modals';
import type { ModalProps } from '@/core/navigation/registry';
import { RootStackScreens } from '@/core/navigation/routes';
import { getCountryList } from '@/core/places/countries';
import { useSessionToken } from '@/member/session/useSessionToken';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { countEvent } from '@/telemetry/screens/countEvent';
import { removeAccentsChars } from './addresses';
import { usePlacesAutocomplete } from './usePlacesAutocomplete';

export function usePlacesAutocompleteModalController({
  countryCode,
  navigation,
  onSelectAddress,
  onSetManually,
  useSabre: isSabre,
}: ModalProps<'PLACES_AUTOCOMPLETE'>) {
  const languageCode = useLanguageCode();
  const { account } = useSessionToken();
  const tier = useProfileTrackerViewModel().profileTrackerUiModel?.englishTier;
  const formMethods = useForm({
    defaultValues: { addressCountry: countryCode, searchAddress: '' },
    mode: 'all',
    delayError: 600,
  });
  const [country, searchValue] = useWatch({
    control: formMethods.control,
    name: ['addressCountry', 'searchAddress'],
  });
  const search = usePlacesAutocomplete({ country, searchTerm: searchValue, useSabre: isSabre });

  const handleSelectAddress = async (placeId: string): Promise<void> => {
    // `country` below comes from the render that was pressed. It still fits the address, because
    // `lookUp` gives undefined when the country or text has changed while it ran, and also when
    // the request fails or another is running.
    const address = await search.lookUp(placeId);
    // Once the search is closed, closing again would take the form below it.
    if (!address || !navigation.isFocused()) return;
    onSelectAddress(address, country);
    closeScreen(navigation);
  };

  return {
    autocompleteError: search.error !== null,
    // Gives undefined for a code that the country list does not hold.
    countryTransform: (code: string): string | undefined =>
      getCountryList(languageCode).find(({ value }) => value === code)?.label,
    emptyAutocompleteResults: search.emptyResults,
    formMethods,
    handleEnterAddressManually: (): void => {
      if (!navigation.isFocused()) return;
      countEvent({ accountNumber: account, eventName: 'EnterAddressManually', tier });
      // The text typed so far goes along, trimmed, so that it need not be typed again; an empty
      // field gives ''.
      onSetManually?.(country, removeAccentsChars(searchValue.trim()) ?? '');
      closeScreen(navigation);
    },
    handleOnPressInCountry: (): void =>
      navigation.push(RootStackScreens.MODAL_FORM, {
        type: ModalCatalog.COUNTRY,
        title: 'ZQR_WALLET_COUNTRY',
        onPress: (chosen: string) => {
          // The text was typed for the country before, so choosing a country starts with an empty
          // field.
          formMethods.setValue('searchAddress', '');
          formMethods.setValue('addressCountry', chosen);
        },
      }),
    handleSelectAddress,
    hasLookUpFailed: search.hasLookUpFailed,
    isSearchingAddress: search.isLoading || search.isLookingUp,
    searchResults: search.data,
    searchValue,
  };
}
