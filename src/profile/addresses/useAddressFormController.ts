/*
 * Runs the form with which a member adds, changes or deletes one destination address, and hands
 * its view the state and handlers. The country and postal code are watched in the form; together
 * with the settled code they decide whether places are suggested, and a chosen place is written
 * back into the fields. Saving goes from the press through the duplicate check to the update,
 * which is also used directly when only the default mark changes. Whether a stored address was
 * found decides the starting values, the counted event and the header actions that apply.
 */
import { useState } from 'react';
import { useWatch } from 'react-hook-form';
import { useNavigation } from '@/core/navigation/navigation';
import { getStates } from '@/core/places/states';
import { useAppDispatch } from '@/core/store/hooks';
import { useToastNotification } from '@/design-system/components/toasts/useToastNotification';
import type { ProfileDataDocuments } from '@/member/profile/model/ProfileDataDocuments';
import type { DestinationAddress } from '@/member/profile/model/parts';
import { useDeleteProfileData } from '@/member/profile/save/useDeleteProfile';
import { useUpdateProfileData } from '@/member/profile/save/useUpdateProfileData';
import { useSessionToken } from '@/member/session/useSessionToken';
import { setIsUpdateProfileDataExecuting } from '@/member/store/profileSlice';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import type { AddressDetails } from '@/pickers/address/addresses';
import { usePlacesAutocomplete } from '@/pickers/address/usePlacesAutocomplete';
import { countEvent } from '@/telemetry/screens/countEvent';
import { countryCodeOf } from '../frame/countries';
import type { MenuOption } from '../frame/OptionsMenu';
import { useProfileForm } from '../frame/useProfileForm';
import type { ProfileDataParams } from '../routes';
import { confirm, makingDefault } from '../rows/confirm';
import type { AddressValues } from './schema';
import { DELETING_ADDRESS, NO_STATE, newDestinationAddressValidationSchema, valuesOf } from './schema';

/**
 * Without an addressId that the traveler knows, the form starts blank and saving adds an address.
 */
export interface AddressFormProps {
  traveler: ProfileDataDocuments;
  addressId?: string;
}

/** The countries whose addresses can be searched. */
const SEARCHED = ['MEX', 'USA'];

const BLANK: AddressValues = {
  addressName: '',
  countryCode: '',
  nearAirport: '',
  city: '',
  street: '',
  stateCode: '',
  postalCode: '',
};

/**
 * A country with listed states starts empty so that the member has to pick one; a country without
 * any gets NO_STATE, as there is nothing to pick from.
 */
const firstStateOf = (countryCode: string): string => (getStates(countryCode).length > 0 ? '' : NO_STATE);

/**
 * The country is converted before the state is chosen because the fallback looks states up by the
 * converted code. An empty stored state falls back as well as a missing one.
 */
function startOf(address: DestinationAddress): AddressValues {
  const countryCode = countryCodeOf(address.countryCode);
  return { ...valuesOf(address), countryCode, stateCode: address.stateCode || firstStateOf(countryCode) };
}

export function useAddressFormController({ addressId, traveler }: AddressFormProps) {
  const navigation = useNavigation<ProfileDataParams>();
  const dispatch = useAppDispatch();
  const { account } = useSessionToken();
  const { profileTrackerUiModel } = useProfileTrackerViewModel();
  const { showToastErrorTry } = useToastNotification();
  const { updateProfileData } = useUpdateProfileData();
  const { deleteProfileData, isLoadingDeleteProfileData } = useDeleteProfileData();
  // Undefined for a new address. Later code tests this rather than addressId, so an id that finds
  // nothing is treated as a new address.
  const stored = traveler.getDestinationAddressById(addressId);
  const form = useProfileForm(stored ? startOf(stored) : BLANK, newDestinationAddressValidationSchema);
  const { clearErrors, control, setValue } = form.formMethods;
  const [countryCode, postalCode] = useWatch({ control, name: ['countryCode', 'postalCode'] });
  // Tells how the fields were last filled, and is used here only to name the event counted on
  // saving. Picking a postal code leaves it at its value; picking a whole address makes it
  // 'autocomplete'.
  const [status, setStatus] = useState<'zipcode' | 'autocomplete' | 'manual'>('zipcode');
  /** The postal code for which nothing more is suggested. */
  const [settledCode, setSettledCode] = useState(stored?.postalCode);
  const canSearch = SEARCHED.includes(countryCode);
  // A stored address starts with its own code settled, so opening it suggests nothing until the
  // code is edited. With '06600' settled, typing '06601' turns suggestions on and going back to
  // '06600' turns them off again.
  const suggests = canSearch && postalCode !== settledCode;
  const lookup = usePlacesAutocomplete({
    country: countryCode,
    enable: suggests,
    searchByZipcode: true,
    searchTerm: postalCode,
  });
  const travelerId = traveler.id;

  /** What the search leaves empty is for the member to fill in, and no error yet. */
  const write = (values: Partial<AddressValues>): void => {
    // Old errors are cleared first, since an emptied field is not validated again and would
    // otherwise keep the message about its former value. Each field is marked dirty, so these
    // writes count as changes of the form.
    for (const [field, value] of Object.entries(values) as [keyof AddressValues, string][]) {
      clearErrors(field);
      setValue(field, value, { shouldDirty: true, shouldValidate: value !== '' });
    }
  };

  const handleCountryCode = (chosen: string): void => {
    // Choosing the same country again must not wipe an address that is already typed.
    if (chosen === countryCode) return;
    // All that depends on the country is reset, while addressName stays. The state is worked out
    // from the chosen code, because countryCode still holds the previous one in this render.
    write({ nearAirport: '', city: '', street: '', stateCode: firstStateOf(chosen), postalCode: '' });
    setStatus(SEARCHED.includes(chosen) ? 'zipcode' : 'manual');
  };

  const fill = ({ city, state, zipcode }: AddressDetails): void => {
    // Parts that the place lacks are emptied rather than left over from an earlier choice. The
    // postal code is the exception: without one in the details, the typed code stays.
    write({ city: city ?? '', stateCode: state ?? '', ...(zipcode && { postalCode: zipcode }) });
    // Settling the code that the field now holds closes the suggestions; otherwise the code just
    // written would itself start another search.
    setSettledCode(zipcode ?? postalCode);
  };

  // The flag in the store is lowered whether the update succeeds or fails. A failure still
  // rejects, so finish is reached only after a successful update and the form stays open
  // otherwise.
  const send = async (values: AddressValues, primary: boolean): Promise<void> => {
    dispatch(setIsUpdateProfileDataExecuting(true));
    const record = { ...values, primary, type: 'DESTINATION_ADDRESS' } as const;
    // For a new address the last list holds undefined in place of an id.
    await updateProfileData([record], [travelerId], false, [stored?.id]).finally(() =>
      dispatch(setIsUpdateProfileDataExecuting(false)),
    );
    form.finish();
  };

  const save = async (values: AddressValues): Promise<void> => {
    // A duplicate ends here with a toast: nothing is sent and the form stays as it is. The
    // addressId goes along so that the check knows which address is being edited.
    if (traveler.destinationAddressExists(values, addressId)) {
      showToastErrorTry('ZQR_MULTIPLES_DESTINATION_ADDRESS_DUPE');
      return;
    }
    // The first address is the default by itself.
    await send(values, stored?.primary ?? traveler.destinationAddresses.length === 0);
  };

  const onPressSave = (): void => {
    // Only new addresses are counted, and a press during a running save is not counted again. The
    // count comes before the submit and does not wait for its outcome.
    if (!stored && !form.isSaving) {
      const byCode = lookup.data.length > 0 ? 'SaveAddressAutocompleteZip' : 'SaveAddressManual';
      const eventName = status === 'zipcode' ? byCode : 'SaveAddressAutocomplete';
      countEvent({ accountNumber: account, eventName, tier: profileTrackerUiModel?.englishTier });
    }
    form.submit(save);
  };

  const remove = (id: string): void => {
    deleteProfileData({ kind: 'DESTINATION_ADDRESS', travelerId, id }).then(
      () => form.leave(),
      // The member has been told, and the address is still there.
      () => undefined,
    );
  };

  const headerActions = (option: MenuOption): void => {
    // These actions need a stored address, and none may start while a save or a deletion is still
    // running.
    if (!stored || form.isSaving || isLoadingDeleteProfileData) return;
    // Only the mark of the default changes, whatever the form holds by now.
    const makeDefault = (): void => form.attempt(() => send(valuesOf(stored), true));
    // Replacing the screen means that going back from the blank form does not return to this
    // address.
    if (option === 'CREATE') navigation.replace('DestinationAddressNew', { travelerId });
    else if (option === 'DELETE')
      confirm(DELETING_ADDRESS, { isDestructive: true, onConfirm: () => remove(stored.id) });
    else confirm(makingDefault('ZQR_ADDRESS_DEFAULT_TITLE'), { onConfirm: makeDefault });
  };

  // A running deletion is reported as saving too, so the view has one flag for both. Suggestions
  // are emptied as soon as the search is off, whatever the lookup still holds from before.
  return {
    canSearch,
    countryCode,
    form: { ...form, isSaving: form.isSaving || isLoadingDeleteProfileData },
    handleCountryCode,
    hasLookUpFailed: lookup.hasLookUpFailed,
    headerActions,
    onPressSave,
    onSelectAddress: (details: AddressDetails): void => {
      // The street is written here because fill leaves it alone: picking only a postal code must
      // not erase a street already typed.
      write({ street: details.street ?? '' });
      fill(details);
      setStatus('autocomplete');
    },
    onSelectPostalCode: async (placeId: string): Promise<void> => {
      // When the lookup yields no details the fields and the settled code stay as they were, so
      // the member can pick again or type on.
      const details = await lookup.lookUp(placeId);
      if (details) fill(details);
    },
    postalCode,
    states: getStates(countryCode),
    stored,
    suggestions: suggests ? lookup.data : [],
  };
}
