/*
 * Edits one destination address, new or stored, on a single form. `ProfileScreen` supplies the
 * traveller, and `AddressForm` draws what `useAddressFormController` returns, which holds the
 * values, look-ups and actions. The form is keyed by traveller and address, so changing either one
 * mounts it afresh instead of carrying typed values over to another address.
 */
import type { ScreenProps } from '@/core/navigation/navigation';
import { Input } from '@/design-system/components/forms/Input';
import { Dropdown } from '@/design-system/components/selection/Dropdown';
import { InputPlacesAutocomplete } from '@/pickers/address/InputPlacesAutocomplete';
import { SuggestionRows } from '@/pickers/address/SuggestionRows';
import { CountryField } from '@/pickers/countries/CountryField';
import { Fields } from '../frame/blocks';
import { FormPage } from '../frame/FormPage';
import { OptionsMenu } from '../frame/OptionsMenu';
import { ProfileScreen } from '../frame/ProfileScreen';
import type { ProfileDataParams } from '../routes';
import type { AddressFormProps } from './useAddressFormController';
import { useAddressFormController } from './useAddressFormController';

/** The form of a new address, and of a stored one. */
export const DestinationAddressNew = ({
  route: { params },
}: ScreenProps<ProfileDataParams, 'DestinationAddressNew'>) => (
  <ProfileScreen
    screen="DestinationAddressNew"
    title="ZQR_ADDRESS_TITLE"
    travelerId={params?.travelerId}
    showsName
  >
    {(traveler) => (
      <AddressForm
        key={`${traveler.id} ${params?.addressId}`}
        traveler={traveler}
        addressId={params?.addressId}
      />
    )}
  </ProfileScreen>
);

/**
 * Runs only once there is a traveller, as it is drawn from the render function of `ProfileScreen`.
 * A missing `addressId` means a new address.
 */
function AddressForm(props: AddressFormProps) {
  const controller = useAddressFormController(props);
  const { countryCode, form, onPressSave, states, stored, suggestions } = controller;
  // What is drawn follows the controller: the menu needs a stored address, the search needs
  // `canSearch`, and the state field needs a country with states. `SET_DEFAULT` gets false instead
  // of a title when the address is the default already. The postal code's suggestions stand right
  // under its field and above the city. Saving can start from the page or from submitting the last
  // field, and both use the same `onPressSave`.
  return (
    <FormPage form={form} heading="ZQR_ADDRESS_HEADING" detail="ZQR_ADDRESS_INTRO" onPressSave={onPressSave}>
      {stored && (
        <OptionsMenu
          headerActions={controller.headerActions}
          titles={{
            CREATE: 'ZQR_REVAMP_TRAVEL_DOCS_ADD_DESTINATION',
            SET_DEFAULT: !stored.primary && 'ZQR_PROFILE_MAKE_DEFAULT',
            DELETE: 'ZQR_ADDRESS_DELETE',
          }}
        />
      )}
      <Fields>
        <Input name="addressName" copyID="ZQR_ADDRESS_NICKNAME" autoComplete="off" maxLength={LONGEST_NAME} />
        <CountryField
          name="countryCode"
          copyID="ZQR_WALLET_COUNTRY"
          onChange={controller.handleCountryCode}
        />
        {controller.canSearch && (
          <InputPlacesAutocomplete
            country={countryCode}
            title="ZQR_ADDRESS_TITLE"
            onSelectAddress={controller.onSelectAddress}
          />
        )}
        <Input name="street" copyID="ZQR_AUTOCOMPLETE_STREET" autoComplete="off" isRemoveAccents />
        <Input name="postalCode" copyID="ZQR_AUTOCOMPLETE_ZIP" autoComplete="off" />
        {suggestions.length > 0 && (
          <SuggestionRows
            suggestions={suggestions}
            highlight={controller.postalCode}
            hasFailed={controller.hasLookUpFailed}
            onSelect={controller.onSelectPostalCode}
          />
        )}
        <Input name="city" copyID="ZQR_AUTOCOMPLETE_CITY" autoComplete="off" isRemoveAccents />
        {states.length > 0 && <Dropdown name="stateCode" copyID="ZQR_AUTOCOMPLETE_STATE" items={states} />}
        <Input
          name="nearAirport"
          copyID="ZQR_ADDRESS_AIRPORT"
          onSubmitEditing={onPressSave}
          autoComplete="off"
          maxLength={LONGEST_NAME}
        />
      </Fields>
    </FormPage>
  );
}

/**
 * Counted in characters, for the address name and the nearby airport alike. It can stand below the
 * components because they read it only when they render, after the module has loaded.
 */
const LONGEST_NAME = 50;
