/*
 * Draws the header of the upgrade screen: a title, a line with the trip's route and dates, and a
 * back action that is logged before it navigates. The controller hook reads the current flight and
 * the upgrade offer, and flightDateOf turns the flight into a copy id with matching options. The
 * component only translates that pair and hands it to the header.
 */
import { useTranslate } from '@/core/copy/translate';
import { formatMonthDay } from '@/core/dates/tripLabels';
import { useNavigation } from '@/core/navigation/navigation';
import { TripType } from '@/core/reservation/tripType';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { logUpgradeBackEvent } from '../data/upgradeEvents';
import { pricesOf } from '../data/upgradeOffer';
import { useUpgradeOffer } from '../data/useUpgradeOffer';

/** The way back, and the route and dates of the trip. */
export function HeaderUpgradeComponent() {
  const { customGoBack, flightDate } = useHeaderUpgradeController();
  const translate = useTranslate();
  return (
    <CustomHeader
      setHeaderColorWithTheme
      customGoBack={customGoBack}
      customHeaderTitle={{
        component: (
          <HeaderTitle
            title="TH_UPGRADE_SCREEN_UPGRADE_TITLE"
            detail={translate(flightDate.copyID, flightDate.copyIDOptions)}
          />
        ),
      }}
    />
  );
}

function useHeaderUpgradeController() {
  const navigation = useNavigation();
  const { currentFlight } = useFlightDetail();
  // Called with startFetching set to false here, while the screen's own controller calls the same
  // hook with the traveller's name and code.
  const { upgradeOfferData } = useUpgradeOffer({ startFetching: false });
  return {
    customGoBack: (): void => {
      const { reservationCode, transactionId } = currentFlight;
      // These are the codes of every flight with a price, ticked or not; the continue event in
      // useUpgradeController reports only the chosen ones.
      const offered = pricesOf(upgradeOfferData).map(({ segmentCode }) => segmentCode);
      const segments = currentFlight.getSegmentSelectedToUpgrade(offered);
      logUpgradeBackEvent({ reservationCode, segments, transactionId });
      navigation.goBack();
    },
    flightDate: flightDateOf(currentFlight),
  };
}

/** Both dates are departures. */
function flightDateOf(trip: FlightDetail) {
  // A trip without a first leg leaves both names undefined instead of throwing.
  const { origin: Departure, destination: Destination } = trip.getFirstLeg()?.getEnds() ?? {};
  const dateFirstFlight = formatMonthDay(
    trip.getFirstLeg()?.getFirstSegment()?.getFlightToday().departureDateTime,
  );
  // The last leg's first segment, so a return by way of a stop is dated by the day it sets out.
  const dateLastFlight = formatMonthDay(
    trip.getLastLeg()?.getFirstSegment()?.getFlightToday().departureDateTime,
  );
  if (trip.tripType === TripType.MULTI_CITY)
    return {
      copyID: 'TH_UPGRADE_SCREEN_UPGRADE_MULTICITY_DATE',
      copyIDOptions: { dateFirstFlight, dateLastFlight },
    } as const;
  // Out and back on one day is one date.
  if (trip.tripType === TripType.ROUND_TRIP && dateFirstFlight !== dateLastFlight)
    return {
      copyID: 'TH_UPGRADE_SCREEN_UPGRADE_RT_DATE',
      copyIDOptions: {
        Departure,
        Destination,
        dateDeparture: dateFirstFlight,
        dateReturn: dateLastFlight,
      },
    } as const;
  // Also reached by a round trip whose two formatted dates are equal, which then shows just the
  // first.
  return {
    copyID: 'TH_UPGRADE_SCREEN_UPGRADE_OW_DATE',
    copyIDOptions: { Departure, Destination, dateFlight: dateFirstFlight },
  } as const;
}
