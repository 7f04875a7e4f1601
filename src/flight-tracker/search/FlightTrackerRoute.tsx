/*
 * Searches by departure and arrival airport. The two airport fields cannot be typed in: they open
 * a modal, and its choice comes back through `handleAirportCodeSelection` into the form. Choosing
 * a departure while the arrival is empty raises a flag, and once this screen has the focus again
 * the modal opens for the arrival. Submitting renames the form's values to those of the query,
 * puts the day into the tracker context and leads to the list, whatever the number of hits.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import Svg, { Path } from 'react-native-svg';
import styled, { useTheme } from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { formResolver } from '@/core/validation/fieldRule';
import { arrivalAirport, departureAirport } from '@/core/validation/tripRules';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Input } from '@/design-system/components/forms/Input';
import { useSubmit } from '@/design-system/components/forms/useSubmit';
import { TOUCH_SIZE } from '@/design-system/theme/looks';
import type { RouteEnd } from '@/pickers/airports/routes';
import { OriginDestinationTypeValues } from '@/pickers/airports/routes';
import { getTimeZone } from '@/platform/device';
import { ZQ } from '@/reservation/model/vocabulary';
import { useFlightTrackerContext } from '../FlightTrackerContext';
import { today } from '../model/searchableDays';
import type { TrackerParams } from '../routes';
import { CarrierField, DayField } from './fields';
import type { Nearby } from './useAirportsAround';

/**
 * These values are used as field names of the form, so they must equal its keys `departure` and
 * `arrival`. The modal also gets them as its title.
 */
const { Departure, Arrival } = OriginDestinationTypeValues;

const emptyForm = () => ({
  airlineCode: ZQ as string,
  departure: '',
  arrival: '',
  departureDate: today(Date.now()),
});

export const flightTrackerRoute = formResolver<ReturnType<typeof emptyForm>>({
  departure: departureAirport,
  arrival: arrivalAirport,
});

/**
 * By default `setValue` neither validates nor marks a field as touched or dirty. With these
 * options a choice made in the modal counts like typed input, and an error shown for the empty
 * field goes away.
 */
const CHOSEN = { shouldDirty: true, shouldTouch: true, shouldValidate: true };

export function FlightTrackerRoute({ isWaiting, nearby }: { isWaiting: boolean; nearby: Nearby }) {
  const { isFetching, methods, openAirports, submit, swap } = useFlightTrackerRouteController(nearby);
  const { colors } = useTheme();
  const translateNow = useTranslate();
  const airport = {
    editable: false,
    handleOnBlur: false,
    hideCircledAlertIcon: true,
    // Shows the city with its code, as in "Rome (FCO)", or the bare code when no city is known for
    // it. The form itself keeps the code, which is what the query needs.
    transformData: (code: string) => (nearby.city(code) ? `${nearby.city(code)} (${code})` : code),
  };

  return (
    <FormProvider {...methods}>
      <Ends>
        <Fields>
          <Input
            {...airport}
            name={Departure}
            copyID="CKI_FLIGHTSTATUS_DEPARTURE"
            placeholderCopyID={isWaiting ? 'CKI_FLIGHTSTATUS_FINDING_AIRPORT' : undefined}
            onPressIn={() => openAirports(Departure)}
          />
          <Input
            {...airport}
            name={Arrival}
            copyID="CKI_FLIGHTSTATUS_ARRIVAL"
            onPressIn={() => openAirports(Arrival)}
          />
        </Fields>
        <Swap aria-label={translateNow('CKI_FLIGHTSTATUS_SWAP')} onPress={swap}>
          <Svg
            width={24}
            height={24}
            fill="none"
            strokeWidth={1.5}
            strokeLinecap="round"
            strokeLinejoin="round"
          >
            <Path
              d="M8 19V5M4.5 8.5 8 5l3.5 3.5M16 5v14m-3.5-3.5L16 19l3.5-3.5"
              stroke={colors.IconsNew.IconPrimary}
            />
          </Svg>
        </Swap>
      </Ends>
      <DayField />
      <CarrierField />
      <AppButton copyID="CKI_FLIGHTSTATUS_SEARCH_FLIGHTS" isLoading={isFetching} onPress={submit} />
    </FormProvider>
  );
}

export function useFlightTrackerRouteController({ filterNearAirportsData, nearAirportCode }: Nearby) {
  const navigation = useNavigation<TrackerParams>();
  const isFocused = useIsFocused();
  const { data, isFetching, retrieveFlightRoute } = useFlightTrackerContext();
  const methods = useForm({ defaultValues: emptyForm(), resolver: flightTrackerRoute });
  const [isArrivalNext, setIsArrivalNext] = useState(false);

  useEffect(() => {
    // The nearby airport may arrive late, after the traveller has chosen one. Only an empty
    // departure is filled, so their choice stands.
    if (nearAirportCode && !methods.getValues(Departure))
      methods.setValue(Departure, nearAirportCode, CHOSEN);
  }, [methods, nearAirportCode]);

  // The first word of `label` tells which field the choice is for: a label of "departure" and
  // further words sets the departure. With any other first word nothing happens, and `done` is not
  // called either.
  const handleAirportCodeSelection = (code: string, label: string, done?: () => void): void => {
    const [field] = label.split(' ');
    if (field !== Departure && field !== Arrival) return;
    methods.setValue(field, code, CHOSEN);
    done?.();
    // Read after the new value is set. With departure FCO just chosen and no arrival, the flag
    // goes up; with JFK already there as arrival, or when the arrival itself was chosen, it goes
    // down.
    setIsArrivalNext(field === Departure && !methods.getValues(Arrival));
  };

  const openAirports = (title: RouteEnd): void =>
    navigation.navigate('FullModal', {
      type: ModalCatalog.SEARCH_AIRPORT,
      title,
      nearAirportsData: filterNearAirportsData,
      onAirportPress: handleAirportCodeSelection,
      useInternalPop: true,
    });

  // Both searches are one route: the second opens when the first has gone.
  const goOnToArrival = useEffectEvent(() => {
    // Lowered before the modal opens. If it stayed up, closing the arrival search without a choice
    // would bring the focus back here and open it again, without end.
    setIsArrivalNext(false);
    openAirports(Arrival);
  });
  useEffect(() => {
    if (isArrivalNext && isFocused) goOnToArrival();
  }, [isArrivalNext, isFocused]);

  const submit = useSubmit(methods, async ({ airlineCode, arrival, departure, departureDate }) => {
    // The service's names differ from the form's: `departure` is sent as `origin` and `arrival` as
    // `destination`. The same object goes on to the list as its params.
    const query = {
      airlineCode,
      departureDate,
      destination: arrival,
      origin: departure,
      timeZoneId: getTimeZone(),
    };
    data().setSelectedDate(departureDate);
    const { isOutdated } = await retrieveFlightRoute(query);
    // The list opens only if this screen still has the focus when the answer comes, so a slow
    // reply cannot interrupt what the traveller has moved on to.
    if (!isOutdated && navigation.isFocused()) navigation.navigate('FlightTrackerList', query);
  });

  return {
    handleAirportCodeSelection,
    isFetching,
    methods,
    openAirports,
    submit,
    swap: (): void => {
      // Both values are read before either is written. With FCO and JFK, writing JFK into the
      // departure first and reading it afterwards would leave JFK in both fields.
      const { arrival, departure } = methods.getValues();
      methods.setValue(Departure, arrival);
      methods.setValue(Arrival, departure);
      // These `setValue` calls do not validate, so an old error would stay under a field that now
      // holds another value. Swapping an empty field is allowed and shows no error by itself.
      methods.clearErrors();
    },
  };
}

/**
 * `Swap` is placed against this box. Half its height is the middle of the gap when both fields are
 * equally tall, and the negative margin of half the button's size centres the button there: a size
 * of 44 would move it up by 22.
 */
const Ends = styled.View``;

const Fields = styled.View`
  gap: 16px;
`;

/** Lies over the gap between the two fields. */
const Swap = styled(Touchable)`
  position: absolute;
  top: 50%;
  right: 16px;
  align-items: center;
  justify-content: center;
  margin-top: -${TOUCH_SIZE / 2}px;
  border: 1px solid ${({ theme }) => theme.colors.Text.TextSeconday};
  border-radius: ${TOUCH_SIZE / 2}px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;
