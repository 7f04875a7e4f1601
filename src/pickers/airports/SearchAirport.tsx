/*
 * Shows a searchable list of airports and reports the chosen one to the caller. The airports are
 * sorted by city and go to the view controller with the nearby codes, and it returns the sections
 * that match the typed text. A tap on a row and the search key both end in `choose`, which passes
 * the code on with a callback for closing. The list, the loading indicator and the error with its
 * retry depend on the state of the airports query alone.
 */
import { useLayoutEffect } from 'react';
import { FormProvider } from 'react-hook-form';
import styled from 'styled-components/native';
import { queryClient } from '@/core/cache/queryClient';
import { useAirports } from '@/core/cms/airports/useAirports';
import { useNearAirports } from '@/core/cms/airports/useNearAirports';
import type { ModalProps } from '@/core/navigation/registry';
import { byAlphabet } from '@/core/text/byAlphabet';
import { Screen } from '@/design-system/components/containers/Screen';
import { ScreenNotLoaded } from '@/design-system/components/errors/ScreenNotLoaded';
import { Input } from '@/design-system/components/forms/Input';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { CenteredIndicator } from '@/design-system/components/loaders/CenteredIndicator';
import { TextBase } from '@/design-system/components/text/TextBase';
import { AirportList } from './AirportList';
import { OriginDestinationTypeValues } from './routes';
import { useSearchAirportViewController } from './useSearchAirportViewController';

/**
 * Query keys match by their beginning, so this refetches every query whose key starts with
 * 'airports'.
 */
const askAgain = () => queryClient.refetchQueries({ queryKey: ['airports'] });

/** The full-screen list from which one end of a route is chosen. */
export default function SearchAirport(props: ModalProps<'SEARCH_AIRPORT'>) {
  const { navigation, nearAirportsData: given, onAirportPress, title, useInternalPop: closesItself } = props;
  const { data, isLoading, isSuccess } = useAirports({ automaticFetch: true });
  // Nearby airports are fetched only when the caller passed none; an empty list counts as passed
  // and stops the fetch.
  const { nearAirportsData: nearby } = useNearAirports({ automaticFetch: given === undefined });
  // Missing entries are dropped before their city is read. The order matters beyond the full list:
  // sorting by score is stable, so equally good matches stay in order of city.
  const byCity = byAlphabet(Object.values(data).filter(Boolean), ({ city }) => city);
  const { airports, methods, clearSearchInput, onDismiss, airportCopy, departureCopy, arrivalCopy } =
    useSearchAirportViewController(byCity, given ?? nearby, navigation);
  // Anything but 'arrival' gets the departure heading.
  const heading = title === OriginDestinationTypeValues.Arrival ? arrivalCopy : departureCopy;

  // The route's own `title` is no text for the browser's page.
  useLayoutEffect(() => navigation.setOptions({ title: heading }), [heading, navigation]);

  // The code may be undefined, since the search key passes on the first listed airport even when
  // nothing matches. The screen does not close here: the caller gets a callback, which closes it
  // only if `useInternalPop` is set.
  const choose = (code?: string): void => {
    // The second of two quick presses would close the screen below too.
    if (code && navigation.isFocused()) onAirportPress(code, title, () => closesItself && onDismiss());
  };

  return (
    <Screen>
      <CustomHeader
        isModal
        showBackButton={false}
        showCross
        customGoBack={clearSearchInput}
        customHeaderTitle={{
          component: (
            <TextBase textType="body2" role="heading">
              {heading}
            </TextBase>
          ),
        }}
      />
      <Search>
        <FormProvider {...methods}>
          <Input
            name="searchCode"
            label={airportCopy}
            placeholderCopyID="CKI_FLIGHT_STATUS_SEARCH_ATO"
            icon="search"
            autoFocus
            autoCorrect={false}
            enterKeyHint="search"
            maxLength={50}
            onSubmitEditing={() => methods.getValues('searchCode') && choose(airports[0]?.data[0]?.code)}
          />
        </FormProvider>
      </Search>
      {isSuccess && <AirportList sections={airports} onPress={choose} />}
      {isLoading && <CenteredIndicator />}
      {!isSuccess && !isLoading && (
        <Search>
          <ScreenNotLoaded retry={askAgain} />
        </Search>
      )}
    </Screen>
  );
}

const Search = styled.View`
  padding: 16px ${HORIZONTAL_PADDING}px 0px;
`;
