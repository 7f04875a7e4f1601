/*
 * Draws the fields in which a traveller says where and when to fly instead of on one leg. The
 * values live in the react-hook-form object that comes in as methods, and FormProvider hands it to
 * the fields. A choice made in the airport search or the date field goes out through onChange, and
 * this component itself writes nothing to the form. A ticket with isDisabledAirport leaves just
 * the day open, and a card tells why.
 */
import type { UseFormReturn } from 'react-hook-form';
import { FormProvider } from 'react-hook-form';
import styled from 'styled-components/native';
import { useAirports } from '@/core/cms/airports/useAirports';
import { inLanguage } from '@/core/copy/languages';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { FlightFormat } from '@/core/dates/bookingLabels';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { Card } from '@/design-system/components/flow/cards';
import { Input } from '@/design-system/components/forms/Input';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { CardWithDescription } from '@/design-system/components/sections/CardWithDescription';
import type { RouteEnd } from '@/pickers/airports/routes';
import { DateInput } from '@/pickers/dates/DateInput';
import type { RouteRequest, Ticket } from './tickets';

interface TripSelectionFormProps {
  ticket: Ticket;
  methods: UseFormReturn<RouteRequest>;
  /** Days, "2027-05-10". */
  minimumDate: string;
  maximumDate: string;
  /** Told of the field that the traveller has changed. */
  onChange: (field: keyof RouteRequest, value: string) => void;
}

/** Where and when the traveller would rather fly than on this leg. */
export function TripSelectionForm(props: TripSelectionFormProps) {
  const { maximumDate, methods, minimumDate, onChange, ticket } = props;
  const navigation = useNavigation();
  const language = useLanguageCode();
  const { city } = useAirports();

  // Opens the airport search for one end of the route. The field reported to onChange is the end
  // that the modal hands back with the code, not the title it was opened with.
  const openAirports = (title: RouteEnd): void =>
    navigation.navigate('FullModal', {
      type: ModalCatalog.SEARCH_AIRPORT,
      title,
      onAirportPress: (code, end, done) => {
        // Reported before done() runs, so the caller knows the new code by the time the modal
        // carries on.
        onChange(end, code);
        done();
      },
      useInternalPop: true,
    });

  // One end of the route as a field that cannot be typed into: a press opens the search instead,
  // and a locked ticket gets no press handler. The form holds the bare code, and transformData
  // adds the city: MID reads "Mérida (MID)" if city() knows that name, and plain "MID" if it finds
  // none.
  const airport = (name: RouteEnd) => (
    <Input
      name={name}
      copyID={name === 'departure' ? 'CKI_FLIGHTSTATUS_DEPARTURE' : 'CKI_FLIGHTSTATUS_ARRIVAL'}
      editable={false}
      handleOnBlur={false}
      hideCircledAlertIcon
      isInactive={ticket.isDisabledAirport}
      transformData={(code) => (city(code) ? `${city(code)} (${code})` : code)}
      onPressIn={ticket.isDisabledAirport ? undefined : () => openAirports(name)}
    />
  );

  return (
    <FormProvider {...methods}>
      <Fields>
        {airport('departure')}
        {airport('arrival')}
        {ticket.isDisabledAirport && (
          <CardWithDescription
            icon="SystemControlsInfo24"
            title="IROPS_TRIP_SELECTION_SAME_ROUTE"
            titleTextType="body3"
          />
        )}
        <DateInput
          name="departureDate"
          copyID="CKI_FLIGHTSTATUS_FLIGHT_DATE"
          format="YYYY-MM-DD"
          formatValue={inLanguage(language, FlightFormat)}
          minimumDate={minimumDate}
          maximumDate={maximumDate}
          handleOnChange={(_name, _write, day) => onChange('departureDate', day)}
        />
      </Fields>
    </FormProvider>
  );
}

const Fields = styled(Card)`
  gap: ${2 * GAP_SIZE}px;
`;
