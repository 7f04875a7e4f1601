/*
 * Steers the address fields of the form around it, which holds their values; the state here is how
 * the address came in and what a look-up last gave. A found address goes through the schema into
 * `filled` and then into the fields, and comparing the watched fields with `filled` tells whether
 * it was changed since. Manual entry opens a search by postal code, whose rows fill in city and
 * state on the same path. It must run below a FormProvider.
 */
import { useEffect, useState } from 'react';
import { useFormContext, useFormState, useWatch } from 'react-hook-form';
import { schema } from '@/core/validation/recordSchema';
import type { AddressDetails } from './addresses';
import { stateOptionsOf } from './addresses';
import { usePlacesAutocomplete } from './usePlacesAutocomplete';

/** How the address came into the form. */
export const FormAddressType = {
  AUTOCOMPLETED: 'AUTOCOMPLETED',
  MANUAL: 'MANUAL',
  UNSPECIFIED: 'UNSPECIFIED',
} as const;

/** How the address came into the form, and whether what a search filled in was changed afterwards. */
export const FormAutocompleteBehaviour = {
  AUTOCOMPLETE_CLEAN: 'AUTOCOMPLETE_CLEAN',
  AUTOCOMPLETE_DIRTY: 'AUTOCOMPLETE_DIRTY',
  MANUAL_CLEAN: 'MANUAL_CLEAN',
  MANUAL_DIRTY: 'MANUAL_DIRTY',
} as const;

type Behaviour = keyof typeof FormAutocompleteBehaviour;

const blank = schema.string().UIFF().default('');

export const schemaAddressInformation = schema
  .object()
  .shape({ city: blank, country: blank, state: blank, street: blank, zipcode: blank });

type Address = Record<keyof AddressDetails | 'country', string>;

/**
 * `useWatch` returns the values in this order and they are taken apart by position below, so a
 * change here has to be made there too.
 */
const FIELDS = ['addressCity', 'addressCountry', 'addressStateIntl', 'addressStreet', 'addressZip'] as const;

export interface AutocompleteSectionProps {
  useSabre?: boolean;
  enableNavigateWithPush?: boolean;
  /** Told whenever it changes; the card form counts it when it saves. */
  onBehaviourChange?: (behaviour: Behaviour) => void;
}

/**
 * After a search, four parts must still equal what was filled in. Otherwise city and state alone
 * count, since street and postal code are the traveller's own typing. Before a look-up has filled
 * anything, `filled` is undefined and equals no text, so the result is 'MANUAL_DIRTY' even for
 * blank fields.
 */
function behaviourOf(mode: keyof typeof FormAddressType, now: Address, filled?: Address): Behaviour {
  const isSame = (...fields: (keyof Address)[]): boolean =>
    fields.every((field) => filled?.[field] === now[field]);
  if (mode === FormAddressType.AUTOCOMPLETED)
    return isSame('city', 'state', 'street', 'zipcode') ? 'AUTOCOMPLETE_CLEAN' : 'AUTOCOMPLETE_DIRTY';
  return isSame('city', 'state') ? 'MANUAL_CLEAN' : 'MANUAL_DIRTY';
}

export function useAutocompleteSectionFormController({
  onBehaviourChange,
  useSabre: isSabre,
}: AutocompleteSectionProps) {
  const { clearErrors, getValues, setValue } = useFormContext();
  const { errors } = useFormState();
  // A field that the form has no value for is watched as undefined; the defaults make it
  // comparable with the filled text.
  const [city = '', country = '', state = '', street = '', zipcode = '']: (string | undefined)[] = useWatch({
    name: FIELDS,
  });
  const [mode, setMode] = useState<keyof typeof FormAddressType>(FormAddressType.UNSPECIFIED);
  const [filled, setFilled] = useState<Address>();
  // Closes once a chosen row has filled in the code: with 06600 both typed and filled nothing is
  // searched, and typing 44100 opens the search again.
  const isZipOpen = mode === FormAddressType.MANUAL && zipcode !== filled?.zipcode;
  const zipSearch = usePlacesAutocomplete({
    country,
    enable: isZipOpen,
    searchByZipcode: true,
    searchTerm: zipcode,
    useSabre: isSabre,
  });

  const behaviour = behaviourOf(mode, { city, country, state, street, zipcode }, filled);
  // Runs when the behaviour changes, not at each keystroke. A new callback runs it too, so a
  // parent that wants to hear of changes alone must pass a stable function.
  useEffect(() => {
    onBehaviourChange?.(behaviour);
  }, [behaviour, onBehaviourChange]);

  /** What the search did not find is left for the traveller, and is no error yet. */
  const write = (field: (typeof FIELDS)[number], value: string): void => {
    const isFound = value !== '';
    clearErrors(field);
    setValue(field, value, { shouldDirty: isFound, shouldTouch: isFound, shouldValidate: isFound });
  };

  const fillAddressFields = (
    details: AddressDetails,
    skip: { skipAddressStreet?: boolean; skipAddressZip?: boolean } = {},
  ): void => {
    // The country is read from the form and not from the watched value, which is still that of the
    // last render when `takeCountry` has just written another.
    const address = schemaAddressInformation.cast({
      ...details,
      country: getValues('addressCountry'),
    }) as Address;
    setFilled(address);
    // A state that the options of the country lack is written as blank, so the dropdown is not
    // given a value it cannot show.
    write(
      'addressStateIntl',
      stateOptionsOf(address.country, isSabre).find(({ value }) => value === address.state)?.value ?? '',
    );
    write('addressCity', address.city);
    if (!skip.skipAddressStreet) write('addressStreet', address.street);
    if (!skip.skipAddressZip) write('addressZip', address.zipcode);
  };

  /** A state is one of its own country only. */
  const onCountryChange = (): void => write('addressStateIntl', '');

  // Choosing the same country again returns early and so spares the state that is already there.
  const takeCountry = (chosen: string): void => {
    if (chosen === getValues('addressCountry')) return;
    write('addressCountry', chosen);
    onCountryChange();
  };

  return {
    country,
    fillAddressFields,
    hasLookUpFailed: zipSearch.hasLookUpFailed,
    onCountryChange,
    // The country goes first, because `fillAddressFields` reads it back from the form to pick the
    // list of states.
    onSelectAddress: (details: AddressDetails, chosen: string): void => {
      takeCountry(chosen);
      fillAddressFields(details);
      setMode(FormAddressType.AUTOCOMPLETED);
    },
    onSelectZip: async (placeId: string): Promise<void> => {
      const details = await zipSearch.lookUp(placeId);
      // Without details nothing is written. The typed street stays, and so does the typed code
      // when the place has none of its own.
      if (details) fillAddressFields(details, { skipAddressStreet: true, skipAddressZip: !details.zipcode });
    },
    onSetManually: (chosen: string, typed: string): void => {
      takeCountry(chosen);
      // An empty text leaves a street that is already in the form alone.
      if (typed) write('addressStreet', typed);
      setMode(FormAddressType.MANUAL);
    },
    /** A stored address, and one that the form finds fault with, must be seen too. */
    showsFields:
      mode !== FormAddressType.UNSPECIFIED || street !== '' || FIELDS.some((field) => errors[field]),
    states: stateOptionsOf(country, isSabre),
    zipcode,
    zipSuggestions: isZipOpen ? zipSearch.data : [],
  };
}
