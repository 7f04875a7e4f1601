import { useContext } from 'react';
import type { AircraftRecord } from '@/core/cms/aircraft/useAircraftTypes';
import { useAircraftTypes } from '@/core/cms/aircraft/useAircraftTypes';
import { useGetBrandedFares } from '@/core/cms/fares/brandedFares';
import { getLinkToCMSImage } from '@/core/cms/linkToCMSImage';
import { useTranslate } from '@/core/copy/translate';
import { aircraftsData } from '@/core/reservation/aircraftsData';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import { ZQ } from '@/reservation/model/vocabulary';
import { useRegion } from '../search/region';
import { useODBrandedFare } from '../search/routeFares';
import type { BookingLeg, BookingSegment } from './bookingFlight';
import { legsOf } from './bookingFlight';
import { getColorBFCMS, getImageBFCMS } from './brandedFareLooks';

export interface ModalFlightDetailsProps {
  /** A flight of the search, as JSON text. */
  flight: string;
  /** Labels of the flight in the results: "1 stop • 4 h 55 min". */
  stopsData?: { stopsTimeLabel?: string };
  /** Key of the cabin that the traveller looks at. */
  cabinType: string;
  /** The fare family chosen for the flight. */
  fareFamily: string;
  /** Where the flight goes, ready to be shown. */
  route?: string;
  onPress?: () => void;
}

/** Which aircraft stands for a flight with several; the lowest comes first. A search may also name a mere "787". */
const AircraftPriority: ReadonlyMap<string, number> = new Map([
  ['787', 1],
  ...Object.entries(aircraftsData).map(([type, { rank }]): [string, number] => [type, rank]),
]);

const priorityOf = (type: string): number => AircraftPriority.get(type) ?? Number.POSITIVE_INFINITY;

function mainAircraftOf(segments: readonly BookingSegment[], catalogue: readonly AircraftRecord[]) {
  const [main] = segments
    .map(({ aircraftType }) => aircraftType.toUpperCase())
    .filter((type) => AircraftPriority.has(type))
    .sort((one, other) => priorityOf(one) - priorityOf(other));
  return main ? catalogue.find(({ aircraftType }) => aircraftType.toUpperCase() === main) : undefined;
}

/** "4 h 55 min"; empty for a label without a duration. */
const durationOf = (label = ''): string => (label.split('•')[1] ?? '').trim();

/** What the details of a flight on offer say; each catalogue counts as soon as it has arrived. */
export function useModalFlightDetailsController(props: ModalFlightDetailsProps) {
  const { cabinType, fareFamily, flight, onPress, route, stopsData } = props;
  const translateNow = useTranslate();
  const { data: routeFares } = useODBrandedFare({ region: useRegion().data });
  const { data: fares } = useGetBrandedFares({ isNewBF: routeFares.isNewBF });
  const { aircraftTypes } = useAircraftTypes();
  const { currentThemeString } = useContext(GlobalThemeContext);

  const legs = legsOf(flight);
  const segments = legs.flatMap((leg) => leg.segments);
  const ownSegments = segments.filter(({ operatingCarrier }) => operatingCarrier.toUpperCase() === ZQ);
  const cabin = fares?.cabin.find(({ cabinKey }) => cabinKey === cabinType);
  const aircraft = mainAircraftOf(segments, aircraftTypes);
  const totalFlightDuration = durationOf(stopsData?.stopsTimeLabel);
  const fareCabin = routeFares.cabins?.find(({ brandedFares }) =>
    brandedFares.some((fare) => fare.fareFamily === fareFamily),
  );
  const leg: BookingLeg = {
    segments: (legs[0]?.segments ?? []).map((segment) => ({
      ...segment,
      fareFamily,
      bookingCabin: fareCabin?.cabinName || segment.bookingCabin,
    })),
  };

  return {
    FLIGHT_TIME_COPYID:
      totalFlightDuration &&
      translateNow('BKN_FLIGHTDETAILS_FLIGHT_TIME', { totalflighttime: totalFlightDuration }),
    totalFlightDuration,
    cabinType,
    getCabinCopy: (key: string) => fares?.cabin.find(({ cabinKey }) => cabinKey === key)?.title,
    /** The airline flies at least a part of it itself. */
    hasOperatingCarrier: ownSegments.length > 0,
    hasOtherCarrier: ownSegments.length < segments.length,
    /** Address of the picture of a seat in the cabin. */
    imgUrl: getLinkToCMSImage(aircraft?.sections?.[cabin?.section || 'standard']?.seatPhoto),
    leg,
    isNewBF: routeFares.isNewBF,
    fareIcon: getImageBFCMS(fareFamily, fares?.brandedFares),
    fareColor: getColorBFCMS(cabin?.color, currentThemeString),
    route,
    onPress,
  };
}
