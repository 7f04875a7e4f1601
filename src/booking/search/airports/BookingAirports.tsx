/*
 * Lets the traveller pick one end of the trip from a searchable list of airports, drawn as a
 * modal. The controller joins three things: the search being edited, the airports that may be
 * offered for this end, and a one-field form for the typed text. Its state decides between the
 * list, a spinner and an error with a retry. A press on a row and the keyboard's search key both
 * end in choose, which writes the code into the route and then closes the modal.
 */
import { useDeferredValue } from 'react';
import type { Control } from 'react-hook-form';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import styled from 'styled-components/native';
import { queryClient } from '@/core/cache/queryClient';
import type { AirportRecord } from '@/core/cms/airports/record';
import { filteredAirports, useAirports } from '@/core/cms/airports/useAirports';
import { useNearAirports } from '@/core/cms/airports/useNearAirports';
import { closeScreen } from '@/core/navigation/leaveScreen';
import type { ModalProps } from '@/core/navigation/registry';
import { byAlphabet } from '@/core/text/byAlphabet';
import { formResolver } from '@/core/validation/fieldRule';
import { searchValidation } from '@/core/validation/tripRules';
import { News } from '@/design-system/components/alerts/News';
import { ScreenNotLoaded } from '@/design-system/components/errors/ScreenNotLoaded';
import { Input } from '@/design-system/components/forms/Input';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { CenteredIndicator } from '@/design-system/components/loaders/CenteredIndicator';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { AirportSection } from '@/pickers/airports/AirportList';
import { AirportList } from '@/pickers/airports/AirportList';
import { normalizeString, searchAirports } from '@/pickers/airports/matchAirports';
import { useArrivalAirports } from '../../start-up/arrivalAirports';
import { useOriginAirports } from '../../start-up/originAirports';
import { useEditedSearch } from '../editCopy';
import { PickerScreen } from '../PickerScreen';
import { useBookerDestinations } from './useBookerDestinations';

type Props = ModalProps<'BOOKING_AIRPORTS'>;

/**
 * Counted after the airports that are not offered have been dropped, so those never use up one of
 * the three places.
 */
const MOST_NEARBY = 3;

interface Typed {
  searchCode: string;
}

/** "São Paulo" is found as it is written, so no accent is a mistake. */
const searchAirportsSchema = formResolver<Typed>({
  // A missing value is checked as an empty string, as normalizeString is given text in either
  // case.
  searchCode: (typed, form) => searchValidation(normalizeString(String(typed ?? '')), form),
});

/** Where the trip starts, or where the airline flies to from there. */
export function BookingAirports(props: Props) {
  const { airports, askAgain, choose, chooseBest, methods, state } = useBookingAirportsController(props);
  return (
    <PickerScreen
      title={
        props.end === 'departure'
          ? 'BKN_AIRPORTSELECTION_TITLE_ORIGIN'
          : 'BKN_AIRPORTSELECTION_TITLE_DESTINATION'
      }
    >
      <Search>
        <FormProvider {...methods}>
          <Input
            name="searchCode"
            copyID="BKN_AIRPORTSELECTION_SEARCH"
            icon="search"
            autoFocus
            autoCorrect={false}
            enterKeyHint="search"
            maxLength={50}
            onSubmitEditing={chooseBest}
          />
        </FormProvider>
      </Search>
      {state === 'listed' && (
        <Matches airports={airports} control={methods.control} end={props.end} onPress={choose} />
      )}
      {state === 'loading' && <CenteredIndicator />}
      {state === 'failed' && (
        <Search>
          <ScreenNotLoaded retry={askAgain} />
        </Search>
      )}
    </PickerScreen>
  );
}

interface MatchesProps extends Pick<Props, 'end'> {
  airports: AirportRecord[];
  /**
   * Handed down in place of the text, so that useWatch subscribes here and typing does not render
   * the whole screen.
   */
  control: Control<Typed>;
  onPress: (code: string) => void;
}

/** Apart from the screen, so that a letter draws nothing but the field and this list. */
function Matches({ airports, control, end, onPress }: MatchesProps) {
  const { nearestAirports } = useNearAirports();
  // The letter shows at once; the list follows.
  const text = useDeferredValue(useWatch({ control, name: 'searchCode' }));
  const { recommendedAirports } = useBookerDestinations();
  // The comparison is by reference: an airport counts as offered only if both lists hold the very
  // same record object, not an equal copy.
  const nearby = end === 'departure' ? nearestAirports.filter((near) => airports.includes(near)) : [];
  // Of the recommended destinations, those that the airline flies to from the chosen origin.
  const recommended =
    end === 'arrival' && !text.trim() ? recommendedAirports.filter((one) => airports.includes(one)) : [];
  // The first two sections are suggestions for an empty field. Once something other than spaces is
  // typed they become empty, and the matches stand alone.
  const sections: AirportSection[] = [
    { title: 'BKN_AIRPORTSELECTION_RECOMMENDED', data: recommended },
    { title: 'CKI_FLIGHT_STATUS_NEARBY_ATO', data: text.trim() ? [] : nearby.slice(0, MOST_NEARBY) },
    {
      title: end === 'departure' ? 'BKN_AIRPORTSELECTION_ORIGINS' : 'BKN_AIRPORTSELECTION_DESTINATIONS',
      data: searchAirports(airports, text),
    },
  ];
  return <AirportList sections={sections} onPress={onPress} empty={NO_MATCH} />;
}

/** Without an origin any airport of the network can be the destination. */
function useOfferedAirports(origin: string) {
  // The table holds the airport records, and the code lists below say which of them may be
  // offered. The result stays empty until both have something to give.
  const table = useAirports({ automaticFetch: true });
  // Both hooks run on every render, as hooks must. The origins are fetched by themselves only
  // without an origin, because that is the one case in which they are read.
  const origins = useOriginAirports({ automaticFetch: origin === '' });
  const arrivals = useArrivalAirports({ automaticFetch: true, origin });
  const codes = origin ? arrivals : origins;
  return {
    airports: byAlphabet(filteredAirports(table.data, codes.data), ({ city }) => city),
    askAgain: (): void => {
      // A table that has loaded is kept, while the codes are asked for again in either case: a
      // list can also be empty because the codes that arrived matched no record.
      if (!table.isSuccess) queryClient.refetchQueries({ queryKey: ['airports'] });
      codes.refetch();
    },
    isLoading: table.isLoading || codes.isLoading,
  };
}

/**
 * The props left over after end and navigation tell useEditedSearch which search is being changed.
 */
function useBookingAirportsController({ end, navigation, ...copy }: Props) {
  const { changeRoute, route } = useEditedSearch(copy);
  // For the departure end the origin is passed as empty, so the departure chosen earlier does not
  // narrow the list.
  const { airports, askAgain, isLoading } = useOfferedAirports(end === 'arrival' ? route.departure : '');
  const methods = useForm({
    defaultValues: { searchCode: '' },
    mode: 'onChange',
    resolver: searchAirportsSchema,
  });

  const choose = (code?: string): void => {
    // The second of two quick presses would close the screen below too.
    if (!code || !navigation.isFocused()) return;
    // The value of end doubles as the field's name in the route: for 'arrival' and 'GRU' the
    // change is { arrival: 'GRU' }.
    changeRoute({ [end]: code });
    closeScreen(navigation);
  };
  // Looked at only when there are no airports. A list that is already there stays in sight during
  // a refetch, and a load that ends with nothing counts as failed, so the retry is offered.
  const withoutList = isLoading ? 'loading' : 'failed';
  return {
    airports,
    askAgain,
    choose,
    chooseBest: (): void => {
      // Takes the first match in the order of searchAirports. Spaces alone choose nothing, and
      // without a match the code is undefined, which choose ignores.
      const typed = methods.getValues('searchCode');
      if (typed.trim()) choose(searchAirports(airports, typed)[0]?.code);
    },
    methods,
    state: airports.length > 0 ? 'listed' : withoutList,
  };
}

const Search = styled.View`
  padding: 16px ${HORIZONTAL_PADDING}px 0px;
`;

const NoMatch = styled(News)`
  gap: 6px;
  padding: 24px 0px;
`;

/**
 * Built once for the module, so the list is given the same element on every render. Matches reads
 * it only while rendering, when the module has long been evaluated.
 */
const NO_MATCH = (
  <NoMatch role="alert">
    <TextBase copyID="BKN_AIRPORTSELECTION_NO_RESULTS" textType="headline" />
    <TextBase copyID="BKN_AIRPORTSELECTION_NO_RESULTS_CHANGESEARCH" fontColor="TextSeconday" />
  </NoMatch>
);
