/*
 * Holds the search field of the airport picker and works out its sections. Each change of the
 * field renders the hook again, and `sectionsOf` then builds the sections afresh from the
 * airports, the nearby codes and the text. Lists that have not arrived count as empty.
 */
import { useForm, useWatch } from 'react-hook-form';
import type { AirportRecord } from '@/core/cms/airports/record';
import { useTranslate } from '@/core/copy/translate';
import { goBack } from '@/core/navigation/leaveScreen';
import type { Navigation } from '@/core/navigation/navigation';
import type { AirportSection } from './AirportList';
import { isMexicanAirport, matchAirports } from './matchAirports';

const MOST_NEARBY = 3;

/** What the search lists for a text; without one the airports nearby lead. */
export function sectionsOf(
  airports: readonly AirportRecord[],
  nearbyCodes: readonly string[],
  text: string,
): AirportSection[] {
  const all: AirportSection = { title: 'CKI_FLIGHT_STATUS_ALL_ATOS', data: matchAirports(airports, text) };
  if (text.trim() || nearbyCodes.length === 0) return [all];
  // Going through the codes first keeps their nearest-first order; a code that matches no airport
  // adds nothing. With MEX, XXX, CUN, YUL and CAN, four may be found and the first three are
  // shown.
  const nearby = nearbyCodes.flatMap((near) =>
    airports.filter(({ code }) => code.includes(near.toUpperCase())),
  );
  // Nearby airports stay in the full list too, so one can appear twice.
  return [{ title: 'CKI_FLIGHT_STATUS_NEARBY_ATO', data: nearby.slice(0, MOST_NEARBY) }, all];
}

export function useSearchAirportViewController(
  airportList: readonly AirportRecord[] | undefined,
  nearbyCodes: readonly string[] | undefined,
  navigation: Navigation,
) {
  const translateNow = useTranslate();
  const methods = useForm({ defaultValues: { searchCode: '' } });
  const searchCode = useWatch({ control: methods.control, name: 'searchCode' });
  const onSearch = (text: string): void => methods.setValue('searchCode', text);
  const onDismiss = (): void => goBack(navigation);

  return {
    airports: sectionsOf(airportList ?? [], nearbyCodes ?? [], searchCode),
    methods,
    onSearch,
    onDismiss,
    clearSearchInput: (): void => {
      onSearch('');
      onDismiss();
    },
    isMexicanAirport,
    airportCopy: translateNow('CKI_FLIGHTSTATUS_AIRPORT'),
    departureCopy: translateNow('CKI_FLIGHTSTATUS_DEPARTURE'),
    arrivalCopy: translateNow('CKI_FLIGHTSTATUS_ARRIVAL'),
  };
}
