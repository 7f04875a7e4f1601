/*
 * Searches by flight number, with one `search` function that is reached from the submit button or
 * from a link. It puts the chosen day into the shared tracker context, asks for the flights, and
 * opens the map for exactly one hit or the list for any other count. A link's values skip the
 * form's own validation, because `linkedSearchOf` has already checked them.
 */
import { useEffect, useEffectEvent } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { useNavigation } from '@/core/navigation/navigation';
import { formResolver } from '@/core/validation/fieldRule';
import { departureDate, flightNumber } from '@/core/validation/tripRules';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Input } from '@/design-system/components/forms/Input';
import { useSubmit } from '@/design-system/components/forms/useSubmit';
import { isWeb } from '@/platform/device';
import { flightNumberOf } from '@/reservation/model/LegUIModel';
import { ZQ } from '@/reservation/model/vocabulary';
import { useFlightTrackerContext } from '../FlightTrackerContext';
import { today } from '../model/searchableDays';
import type { NumberQuery, TrackerParams } from '../routes';
import { CarrierField, DayField } from './fields';
import { useLinkedSearch } from './useFlightTracker';

type Values = Required<NumberQuery>;

export const flightTrackerNumberValidationSchema = formResolver<Values>({
  departureDate,
  flight: flightNumber,
});

/**
 * A function and not a constant, so that the day is worked out when the form is made. Fixed at
 * module load, it would be yesterday's in an app left running past midnight.
 */
const emptyForm = (): Values => ({ airlineCode: ZQ, departureDate: today(Date.now()), flight: '' });

export function FlightTrackerNumberForm() {
  const { isFetching, methods, submit } = useFlightTrackerNumberController();
  return (
    <FormProvider {...methods}>
      <Input
        name="flight"
        copyID="CKI_FLIGHTSTATUS_FLIGHT_N"
        keyboardType="number-pad"
        autoComplete="off"
        // On a phone the key only closes the digits, which cover the day and the airline.
        onSubmitEditing={isWeb ? submit : undefined}
      />
      <DayField />
      <CarrierField />
      <AppButton copyID="CKI_FLIGHTSTATUS_SEARCH_FLIGHTS" isLoading={isFetching} onPress={submit} />
    </FormProvider>
  );
}

function useFlightTrackerNumberController() {
  const navigation = useNavigation<TrackerParams, 'FlightTrackerFormScreen'>();
  const { data, isFetching, retrieveFlightNumber } = useFlightTrackerContext();
  const methods = useForm({ defaultValues: emptyForm(), resolver: flightTrackerNumberValidationSchema });
  const link = useLinkedSearch();

  const search = async (query: Values): Promise<void> => {
    data().setSelectedDate(query.departureDate);
    const { data: found, isOutdated } = await retrieveFlightNumber(query);
    // The traveller may have left the form while the request ran. Without this check a late answer
    // would pull them away from the screen they are on by then.
    if (isOutdated || !navigation.isFocused()) return;
    const only = found.length === 1 ? found[0] : undefined;
    if (!only) return navigation.navigate('FlightTrackerList', query);
    // The map's params carry the query and a count but no segment, so the flight has to be
    // selected in the context before the map opens.
    data().selectFlightData(only.segmentCode);
    navigation.navigate('FlightTrackerMap', { ...query, searchByNumber: true, numResults: 1 });
  };

  // An effect event reads the latest form and `search` while the effect depends on `link` alone.
  // `linkedSearchOf` builds a new object at each call, so `link` can differ from render to render;
  // emptying `action` turns it into undefined and so stops a second search.
  const follow = useEffectEvent(({ airlineCode, departureDate: day, flight }: Values) => {
    // Once: not again when the traveller comes back to the form.
    navigation.setParams({ action: '' });
    const query = { airlineCode, departureDate: day, flight: flightNumberOf(flight) };
    // Fills the fields, so that the form shows what is being searched for.
    methods.reset(query);
    search(query);
  });
  useEffect(() => {
    if (link) follow(link);
  }, [link]);

  return { isFetching, methods, submit: useSubmit(methods, search) };
}
