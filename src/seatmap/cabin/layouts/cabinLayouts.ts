import type { AircraftType } from '@/core/reservation/aircraftsData';
import { SeatSectionCode } from '@/core/reservation/seatSections';
import { layout7M7 } from './7M7';
import { layout7M8 } from './7M8';
import { layout7M9 } from './7M9';
import { layout7S8 } from './7S8';
import { layout738 } from './738';
import { layout788 } from './788';
import { layout789 } from './789';
import { layoutE90 } from './E90';
import type { CabinLayout } from './layout';

const LAYOUTS: Record<AircraftType, CabinLayout> = {
  '738': layout738,
  '788': layout788,
  '789': layout789,
  '7M7': layout7M7,
  '7M8': layout7M8,
  '7M9': layout7M9,
  '7S8': layout7S8,
  E90: layoutE90,
};

/** The cabins of the fleet, by aircraft type. */
export const CABIN_LAYOUTS: ReadonlyMap<string, CabinLayout> = new Map(Object.entries(LAYOUTS));

/** The letters of a section's rows as `Seating` writes them: "A_C|D_F"; "" for an aircraft without a layout. */
export function columnsOf(aircraftType: string, sectionCode: string): string {
  const layout = CABIN_LAYOUTS.get(aircraftType);
  const seating = sectionCode === SeatSectionCode.FIRST_CLASS ? layout?.firstClass : layout?.economy;
  return seating?.columns ?? '';
}
