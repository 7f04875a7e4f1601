/*
 * Holds two forms about the stay: the address at the destination, and the reason for the trip with
 * the return date. Both derive their defaults from the itinerary before they call
 * `useDocumentForm`, the first from the arrival countries of the current leg, the second from the
 * departure dates of this leg and the next. The address can also come from the traveller's
 * profile, when one is saved for that country.
 */
import { getCountriesSabre } from '@/core/places/states';
import { removeAccentsAndCapitalize } from '@/core/text/removeAccentsAndCapitalize';
import { Input } from '@/design-system/components/forms/Input';
import { CountryField } from '@/pickers/countries/CountryField';
import { STAY_TYPES } from '../../logic/choices';
import type { DocumentDraft } from '../../logic/draft';
import { iso3Of, typedDate } from '../../logic/onFile';
import type { ProfileMatch } from '../../logic/profileMatch';
import { destinationValidationSchema, stayAndReturnValidationSchema } from '../../logic/schemas';
import { useLegDocuments } from '../../logic/useLegDocuments';
import { DocumentForm } from '../DocumentForm';
import type { DocumentFormProps } from '../formProps';
import { useDocumentForm } from '../useDocumentForm';
import { ChoiceField, DayField } from './fields';

/** The saved address in that country, the default one first. */
function savedAddress({ globalDestinationAddress = [] }: ProfileMatch, country: string): DocumentDraft {
  // Both sides are compared as `iso3Of` codes, since `country` comes from there too, or is the
  // literal `USA`.
  const there = globalDestinationAddress.filter(({ countryCode }) => iso3Of(countryCode) === country);
  const address = there.find(({ primary }) => primary) ?? there[0];
  // An empty object means the profile has nothing to offer, which differs from offering blank
  // fields.
  if (!address) return {};
  const [city, street] = [address.city, address.street].map(removeAccentsAndCapitalize);
  return { city, country, state: address.stateCode, street, zipCode: address.postalCode };
}

/** Where the passenger stays; who only changes planes in the United States names the city where. */
export function DestinationForm(props: DocumentFormProps) {
  const { currentFlight, currentLegCode } = useLegDocuments();
  const arrivals = currentFlight
    .getSegmentsByLegCode(currentLegCode)
    .map(({ arrivalCountry }) => iso3Of(arrivalCountry));
  // The last arrival is where the leg ends; the ones before it are stops.
  const destination = arrivals.at(-1) ?? '';
  // Arrivals `['USA', 'FRA']` make a connection, `['FRA', 'USA']` don't, because there the United
  // States is the destination itself.
  const connectingFlight = destination !== 'USA' && arrivals.includes('USA');
  // A connection always gives `USA`, as the question is then about the city of transit. Otherwise
  // the destination is used if the Sabre list has it: `['FRA']` gives `FRA` when listed and `USA`
  // when not.
  const country = !connectingFlight && getCountriesSabre().includes(destination) ? destination : 'USA';
  const form = useDocumentForm(props, {
    kind: 'DESTINATION',
    resolver: destinationValidationSchema(!connectingFlight),
    suggestions: { country },
    // No input holds `connectingFlight`, so it is added here; otherwise the draft wouldn't tell a
    // transit city from a place to stay.
    toDraft: (values) => ({ ...values, connectingFlight }),
    // A saved address is no answer to where the passenger changes planes, so a connection takes
    // nothing from the profile.
    fromProfile: (match) => (connectingFlight ? {} : savedAddress(match, country)),
    forAll: connectingFlight ? undefined : 'selectAllPaxes',
  });
  // Keeps the state picker on a country even while the form's own is empty.
  const stayCountry = form.values.country || 'USA';

  // Choosing another country clears the state, which belonged to the old one: from `USA` to `CAN`
  // empties it, while picking `USA` again leaves it alone. For a connection only city and state
  // are asked.
  return (
    <DocumentForm
      form={form}
      heading={connectingFlight ? 'CKI_DOCUMENTS_TRANSIT_HEADING' : 'CKI_DOCUMENTS_DESTINATION_HEADING'}
      detail={connectingFlight ? 'CKI_DOCUMENTS_TRANSIT_DETAIL' : 'CKI_DOCUMENTS_DESTINATION_DETAIL'}
    >
      {!connectingFlight && (
        <>
          <CountryField
            name="country"
            copyID="CKI_DOCUMENTS_COUNTRY"
            useCountry
            filterBySabre
            onChange={(chosen) => chosen !== stayCountry && form.fill({ state: '' })}
          />
          <Input name="street" copyID="CKI_DOCUMENTS_STREET" isRemoveSpecialCharactersAndCapitalize />
        </>
      )}
      <Input name="city" copyID="CKI_DOCUMENTS_CITY" isRemoveSpecialCharactersAndCapitalize />
      <CountryField
        name="state"
        copyID="CKI_DOCUMENTS_STATE"
        useStateByCountry
        filterBySabre
        countryIsoCode={stayCountry}
      />
      {!connectingFlight && <Input name="zipCode" copyID="CKI_DOCUMENTS_ZIP" isRemoveAccentsAndCapitalize />}
    </DocumentForm>
  );
}

/** Why the passenger goes and when they leave again. */
export function StayAndReturnForm(props: DocumentFormProps) {
  const { currentFlight, currentLegCode } = useLegDocuments();
  const legs = currentFlight.legCollection;
  const position = legs.findIndex(({ legCode }) => legCode === currentLegCode);
  // Takes the first segment's departure of this leg and of the following one. On the first of two
  // legs that is legs 0 and 1; on the last leg there is no next one, so `nextDeparture` is
  // undefined.
  const [travelDate, nextDeparture] = [position, position + 1].map(
    (each) => legs[each]?.segments[0]?.departureDateTime,
  );
  // The next leg's departure is only a suggestion for the return date. The schema gets
  // `travelDate`, the same day that limits the picker below.
  const form = useDocumentForm(props, {
    kind: 'STAY_AND_RETURN',
    resolver: stayAndReturnValidationSchema(travelDate),
    suggestions: { returnDate: typedDate(nextDeparture) },
    forAll: 'selectAllPaxes',
  });
  return (
    <DocumentForm form={form} heading="CKI_DOCUMENTS_STAY_HEADING" detail="CKI_DOCUMENTS_STAY_DETAIL">
      <ChoiceField name="stayType" copyID="CKI_DOCUMENTS_STAY_TYPE" choices={STAY_TYPES} />
      <DayField
        name="returnDate"
        copyID="CKI_DOCUMENTS_RETURN_DATE"
        minimumDate={travelDate}
        inputProps={{ date: travelDate }}
      />
    </DocumentForm>
  );
}
