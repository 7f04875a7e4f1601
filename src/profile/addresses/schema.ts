/*
 * Holds the rules and the shapes behind the address form: `valuesOf` turns a stored address into
 * form values, and the schema checks them before they are saved.
 */
import { formResolver, required } from '@/core/validation/fieldRule';
import { addressCityCustom, addressStreetCustom, addressZipCustom } from '@/core/validation/travelerRules';
import type { DestinationAddress } from '@/member/profile/model/parts';
import { deleting } from '../rows/confirm';

export type AddressValues = Record<
  'addressName' | 'street' | 'city' | 'stateCode' | 'postalCode' | 'countryCode' | 'nearAirport',
  string
>;

/**
 * `nearAirport` has no rule and may stay empty. `stateCode` is required for every country, so one
 * without states has to carry `NO_STATE` to pass.
 */
export const newDestinationAddressValidationSchema = formResolver<AddressValues>({
  addressName: required('ZQR_DESTINATIONS_ADDRESS_NICK_REQUIRED'),
  city: addressCityCustom(
    'ZQR_DESTINATIONS_ADDRESS_CITY_REQUIRED',
    'CKI_DESTINATION_ADDRESS_PROVIDE_VALID_CITY',
  ),
  countryCode: required('ZQR_ACCOUNT_COUNTRY_VALIDATION'),
  postalCode: addressZipCustom(
    'ZQR_ACCOUNT_POSTAL_VALIDATION',
    'CKI_DESTINATION_ADDRESS_PROVIDE_VALID_ZIP_CODE',
  ),
  stateCode: required('ZQR_ACCOUNT_STATE_VALIDATION'),
  street: addressStreetCustom(
    'ZQR_DESTINATIONS_ADDRESS_STREET_REQUIRED',
    'CKI_DESTINATION_ADDRESS_PROVIDE_VALID_STREET',
  ),
});

/** An address must name a state; this is the one of a country that has none. */
export const NO_STATE = 'NA';

/**
 * Picks the form's seven fields by name, so the address's id and its default mark never get into
 * the form's values.
 */
export const valuesOf = (address: DestinationAddress): AddressValues => {
  const { addressName, city, countryCode, nearAirport, postalCode, stateCode, street } = address;
  return { addressName, city, countryCode, nearAirport, postalCode, stateCode, street };
};

export const DELETING_ADDRESS = deleting(
  'ZQR_ADDRESS_DELETE_TITLE',
  'ZQR_ADDRESS_DELETE_MESSAGE',
  'ZQR_ADDRESS_DELETE',
);
