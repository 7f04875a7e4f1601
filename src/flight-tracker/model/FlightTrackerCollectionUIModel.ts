import { useSyncExternalStore } from 'react';
import { shared } from '@/core/store/shared';
import { FlightTrackerUIModel } from '@/reservation/data/status/FlightTrackerUIModel';
import { calculateFlightProgress } from './flightProgress';
import type { FlightStatusRecord } from './flightRecords';

/** What the last search asked for; without a flight number it was a route. */
interface SearchInfo {
  originAirport: string;
  destinationAirport: string;
  flightNumber: string;
}

/** `airplaneName` is what stands beside the logo: "ZQ 47". */
export type FoundFlight = FlightStatusRecord & { airplaneName?: string };

interface Contents {
  flights: readonly FoundFlight[];
  /** Flights of the watch list, which can be selected although no search has found them. */
  watched: readonly FoundFlight[];
  info: SearchInfo;
  selectedDate: string;
  selected?: FoundFlight;
}

/**
 * The flights that the last search found. It keeps its identity for as long as the app runs, so a component reads it
 * through `useCollection`, whose answer is replaced with every change.
 */
export class FlightTrackerCollectionUIModel {
  readonly contents;

  constructor({ data }: { data: readonly FlightStatusRecord[] }) {
    const info = { originAirport: '', destinationAirport: '', flightNumber: '' };
    this.contents = shared<Contents>({ flights: data, watched: [], info, selectedDate: '' });
  }

  private change(changes: Partial<Contents>): void {
    this.contents.replace({ ...this.contents.read(), ...changes });
  }

  get length(): number {
    return this.contents.read().flights.length;
  }

  get selectedDate(): string {
    return this.contents.read().selectedDate;
  }

  updateData(flights: readonly FlightStatusRecord[]): void {
    this.change({ flights });
  }

  addFlightData(flights: readonly FlightStatusRecord[]): void {
    this.change({ flights: [...this.contents.read().flights, ...flights] });
  }

  addWatchListData(watched: readonly FlightStatusRecord[]): void {
    this.change({ watched });
  }

  /** What is left out stays as it was. */
  setFlightInfo(info: Partial<SearchInfo>): void {
    if (Object.keys(info).length > 0) this.change({ info: { ...this.getFlightInfo(), ...info } });
  }

  getFlightInfo(): SearchInfo {
    return this.contents.read().info;
  }

  setflightNumber(flightNumber: string): void {
    this.setFlightInfo({ flightNumber });
  }

  setSelectedDate(selectedDate: string): void {
    this.change({ selectedDate });
  }

  getSelectedDate(): string {
    return this.selectedDate;
  }

  private find(code: string): FoundFlight | undefined {
    const { flights, watched } = this.contents.read();
    return [...flights, ...watched].find(({ segmentCode }) => segmentCode === code);
  }

  selectFlightData(segmentCode: string): void {
    this.change({ selected: this.find(segmentCode) });
  }

  setSelectedDataBySegmentCode(segmentCode: string): void {
    this.selectFlightData(segmentCode);
  }

  getSelectedData(): FoundFlight | undefined {
    return this.contents.read().selected;
  }

  getFlihgtPercentageBySegment(now: number, segmentCode: string): number {
    const { estimatedDepartureTime, estimatedArrivalTime, status } = this.find(segmentCode) ?? {};
    return 100 * calculateFlightProgress(now, estimatedDepartureTime, estimatedArrivalTime, status);
  }

  setAirplaneName(): void {
    this.updateData(this.contents.read().flights.map(named));
  }
}

export const named = (flight: FlightStatusRecord): FoundFlight => ({
  ...flight,
  airplaneName: new FlightTrackerUIModel(flight).getFlightNumber(),
});

export const useCollection = ({ contents }: FlightTrackerCollectionUIModel): Contents =>
  useSyncExternalStore(contents.subscribe, contents.read);
