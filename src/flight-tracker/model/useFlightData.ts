/*
 * Keeps one flight collection for the whole app in module state and hands out operations on it.
 * Each operation of the hook first passes through the selector, which creates, fills or empties
 * the collection as its flags ask, and then calls the collection's own method. The instance is not
 * replaced once created, so holders of it see the same data.
 */
import { FlightTrackerCollectionUIModel } from './FlightTrackerCollectionUIModel';
import type { FlightStatusRecord } from './flightRecords';

type Update = [flights: readonly FlightStatusRecord[], updateFlag?: boolean, clearFlag?: boolean];

let collection: FlightTrackerCollectionUIModel | undefined;
let lastUpdate: Update | undefined;

/** The app's one collection, after taking the flights or being emptied. The same call again changes nothing. */
export function flightTrackerSelector(
  ...[flights, updateFlag, clearFlag]: Update
): FlightTrackerCollectionUIModel {
  const update: Update = [flights, updateFlag, clearFlag];
  // Compares by identity: the same array with the same flags is skipped, while a new array with
  // equal flights counts as a new call.
  if (collection && lastUpdate?.every((value, index) => value === update[index])) return collection;
  lastUpdate = update;
  // The first call takes its flights whatever the flags say. Later, updateFlag wins over
  // clearFlag, and without either the flights are ignored.
  if (!collection) collection = new FlightTrackerCollectionUIModel({ data: flights });
  else if (updateFlag) collection.updateData(flights);
  else if (clearFlag) collection.updateData([]);
  return collection;
}

/** The operations of that collection. */
export function useFlightData(flights?: Update[0], updateFlag?: boolean, clearFlag?: boolean) {
  // Without flights the fallback is a new array each time, so the selector sees a new call, yet
  // with no flag set it leaves an existing collection alone.
  const data = () => flightTrackerSelector(flights ?? [], updateFlag, clearFlag);
  return {
    data,
    addFlightData: (added: Update[0]) => data().addFlightData(added),
    addWatchListData: (watched: Update[0]) => data().addWatchListData(watched),
    getDepartureArrivalAirports: () => data().getFlightInfo(),
    getPercentageBySegmentCode: (now: number, code: string) => data().getFlihgtPercentageBySegment(now, code),
    getSelectedData: () => data().getSelectedData(),
    getSelectedDate: () => data().getSelectedDate(),
    selectFlightBySegmentCode: (code: string) => data().selectFlightData(code),
    setAirplaneName: () => data().setAirplaneName(),
    setFlightNumber: (flightNumber: string) => data().setflightNumber(flightNumber),
    setSelectedDataBySegmentcode: (code: string) => data().setSelectedDataBySegmentCode(code),
    setSelectedDate: (day: string) => data().setSelectedDate(day),
    updateData: (found: Update[0]) => data().updateData(found),
  };
}
