import { useTheme } from 'styled-components/native';
import { useAircraftTypes } from '@/core/cms/aircraft/useAircraftTypes';
import type { CopyId } from '@/core/copy/dictionary';
import type { Copy } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { FARE_FAMILY_CLASS_SUMMIT, FARE_FAMILY_CLASS_ZQ_PLUS_FLEX } from '@/core/reservation/bookingClasses';
import type { ColorToken } from '@/design-system/theme/themes';
import { useFlightDetail } from '../../data/useFlightDetail';
import { ZQ } from '../../model/vocabulary';
import { aircraftPictureOf, getAircraftType } from '../aircraft';

/** What a seat map says about the flight that it belongs to. */
export interface SeatMapInfoParams {
  aircraftType: string;
  bookingClass: string;
  fareFamily: string;
  operatingCarrier: string;
  /** The generation of fares under which the flight is sold; that of the trip in progress unless given. */
  isNewBF?: boolean;
}

interface LegendRow {
  name: Copy;
  color: string;
  isOwnCabin?: boolean;
}

type SectionKey = 'summit' | 'zqPlus' | 'preferred' | 'exitRow' | 'standard';

/** From the nose to the tail; names and colours for an aircraft that the CMS does not describe. */
const SECTIONS: [key: SectionKey, name: CopyId, color: ColorToken<'Seats'>][] = [
  ['summit', 'TH_SEATMAP_INFO_SUMMIT', 'Summit'],
  ['zqPlus', 'TH_SEATMAP_INFO_ZQ_PLUS', 'ZqPlus'],
  ['preferred', 'TH_SEATMAP_INFO_PREFERRED', 'Classic'],
  ['exitRow', 'TH_SEATMAP_INFO_EXIT_ROW', 'ZqPlus'],
  ['standard', 'TH_SEATMAP_INFO_MAIN', 'Basic'],
];

function cabinOf(bookingClass: string): SectionKey {
  if (FARE_FAMILY_CLASS_SUMMIT.includes(bookingClass)) return 'summit';
  return FARE_FAMILY_CLASS_ZQ_PLUS_FLEX.includes(bookingClass) ? 'zqPlus' : 'standard';
}

/** What the colours of a flight's seat map mean. */
export function useSeatMapInfoController({
  aircraftType,
  bookingClass,
  operatingCarrier,
  ...flight
}: SeatMapInfoParams) {
  const { currentFlight } = useFlightDetail();
  const isNewBF = flight.isNewBF ?? currentFlight.isNewBF;
  const { aircraftTypes } = useAircraftTypes();
  const { colors } = useTheme();
  const described = aircraftTypes.find((aircraft) => aircraft.aircraftType === aircraftType)?.sections;
  const legend = SECTIONS.flatMap(([key, name, token]): LegendRow[] => {
    const section = described?.[key];
    // The CMS lists the sections that the aircraft has.
    if (described && !section) return [];
    const color = isNewBF ? section?.seatNewColorBf : section?.seatCurrentColorBf;
    return [
      {
        name: section?.sectionTitle ? asIs(section.sectionTitle) : name,
        color: color || colors.Seats[token],
        isOwnCabin: key === cabinOf(bookingClass),
      },
    ];
  });
  return {
    aircraftName: getAircraftType(aircraftType, aircraftTypes),
    picture: aircraftPictureOf(aircraftType),
    legend,
    isNewBF,
    otherCarrier: operatingCarrier === ZQ ? '' : operatingCarrier,
  };
}
