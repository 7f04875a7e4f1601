/*
 * Finds the cheapest segment price in the first upgrade of a trip's offer and derives from it what
 * the banner shows and what a press does. The segment code of that price picks the segment and the
 * leg out of the current flight, and these give title, route and destination. Storefront flags
 * decide whether an offer counts at all and whether a press stays in the app. A return to the
 * screen fetches the trip again, to log an upgrade added in the meantime.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAircraftTypes } from '@/core/cms/aircraft/useAircraftTypes';
import { useAirports } from '@/core/cms/airports/useAirports';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { webPage } from '@/core/config/webPages';
import type { CopyId } from '@/core/copy/dictionary';
import { navigateHomeToUpgrade } from '@/core/navigation/navigateCheckin';
import { useNavigation } from '@/core/navigation/navigation';
import { TripType } from '@/core/reservation/tripType';
import { routeLabel } from '@/core/text/signs';
import { getAircraftInfo } from '@/extras/upgrades/data/aircraftInfo';
import { useUpgradeOffer } from '@/extras/upgrades/data/useUpgradeOffer';
import { useExternalNavigation } from '@/irops/shell/useExternalNavigation';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegUIModel } from '@/reservation/model/LegUIModel';
import { WINDOW_LEG_STATUS } from '@/reservation/model/vocabulary';
import { useUpgradeBanner } from '@/seatmap/manage-seats/useUpgradeBanner';
import { logReravoZozEvent } from '@/telemetry/screens/tripHubEvent';

/** The offer may be one flight on the way, or on the way back, and the screen speaks of the trip's own destination. */
function titleOf(trip: FlightDetail, leg?: LegUIModel): CopyId {
  // The leg is compared by identity, so it has to be the very object that legCollection holds.
  if (trip.tripType === TripType.ROUND_TRIP && leg && leg !== trip.legCollection[0])
    return 'TH_UPGRADE_HOME_TITLE_BACK';
  // A leg of two segments gets the on-the-way title; a missing leg counts 0 segments and gets the
  // plain one.
  return (leg?.segments.length ?? 0) > 1 ? 'TH_UPGRADE_HOME_TITLE_ON_THE_WAY' : 'TH_UPGRADE_HOME_TITLE';
}

/** The cheapest upgrade of a trip, and where a press on it leads: into the app's own flow, or to the website. */
export function useUpgradeController(trip: { lastName: string; reservationCode: string }) {
  const { lastName, reservationCode } = trip;
  const navigation = useNavigation();
  const storefront = useStorefront();
  const { setReservationKey } = useReservationFlow();
  const { city } = useAirports();
  const { aircraftTypes } = useAircraftTypes();
  const { currentFlight, refetchAddTrip } = useFlightDetail({ lastName, pnr: reservationCode });
  const { upgradeOfferData } = useUpgradeOffer(trip);
  const { hasSeats } = useUpgradeBanner(upgradeOfferData, trip);
  const query = `last-name=${encodeURIComponent(lastName)}&pnr=${encodeURIComponent(reservationCode)}`;
  const { showAlertRedirect } = useExternalNavigation(`${webPage('manageTrip')}?${query}`);

  const isShown = storefront.showUpgradeBannerInApp || storefront.showUpgradeBannerInWeb;
  // A hidden banner, an empty upgrades list and absent data all end as an empty array, which
  // leaves cheapest undefined. The sort below takes a copy, since sorting in place would reorder
  // the offer data itself.
  const offered = (isShown && upgradeOfferData?.upgrades[0]?.currencyPerSegment) || [];
  // The sort keeps the order of equal prices.
  const [cheapest] = [...offered].sort((one, other) => one.currency.total - other.currency.total);
  const segmentCode = cheapest?.segmentCode ?? '';
  const segment = currentFlight.getSegmentBySegmentCode(segmentCode);
  const leg = currentFlight.getLegBySegmentCode(segmentCode);
  const destination = leg?.getLastSegment()?.arrivalAirport ?? '';

  const log = (name: string, customAttributes?: Record<string, string>): void =>
    void logReravoZozEvent({ ...trip, name, customAttributes, transactionId: currentFlight.transactionId });

  // Where it was bought on the website, the trip shows it at the next visit.
  const onFocused = useEffectEvent(async () => {
    // The closure keeps currentFlight across the await, so the trip from before the refetch is
    // compared with the fresh one.
    const { data, isError } = await refetchAddTrip();
    if (data && !isError && currentFlight.hasUpgrade(new FlightDetail(data))) log('upgradeWebAdded');
  });
  const isFocused = useIsFocused();
  // Starts false, so the first focus fetches nothing. Leaving sets it to true, and the next focus
  // refetches and sets it back.
  const wasLeft = useRef(false);
  useEffect(() => {
    if (isFocused && wasLeft.current) onFocused();
    wasLeft.current = !isFocused;
  }, [isFocused]);

  const goToNativeUpgrade = (): void => {
    // The reservation is handed over here because the navigation below carries only the segment
    // code.
    setReservationKey({ lastName, pnr: reservationCode });
    navigateHomeToUpgrade(navigation, segmentCode);
    log('goToUpgradeInApp', {
      aircraftType: segment?.aircraftType ?? '',
      fareFamily: segment?.getFareFamily() ?? '',
      segmentCode,
    });
  };

  // Without an offer the other fields hold fallbacks such as a total of 0, so read
  // showUpgradeOffer first.
  return {
    showUpgradeOffer: cheapest !== undefined,
    aircraftImage: getAircraftInfo(aircraftTypes, segment).urlImage,
    /** Where the traveller goes; of a connection the offer may be one flight on the way there. */
    arrivalAirport: city(destination) || destination,
    title: titleOf(currentFlight, leg),
    route: routeLabel(segment?.departureAirport ?? '', segment?.arrivalAirport ?? ''),
    currencyCode: cheapest?.currency.currencyCode ?? '',
    total: cheapest?.currency.total ?? 0,
    // The first case that fits wins: in-app upgrades switched off, then paid extras or seats, then
    // the CKI window, each leading to the website. The last two need their own storefront flag,
    // and a missing leg doesn't count as being in the window, so it goes to the native flow.
    onPress: (): void => {
      const { showUpgradeBannerInApp, upgradeReservasConAncillaries, upgradeVentanaCKI } = storefront;
      if (!showUpgradeBannerInApp) showAlertRedirect();
      else if (upgradeReservasConAncillaries && (currentFlight.hasAncillariesPaid() || hasSeats)) {
        showAlertRedirect();
        log('upgradeWithAncillaries');
      } else if (!upgradeVentanaCKI || leg?.windowLegStatus !== WINDOW_LEG_STATUS.CKI) goToNativeUpgrade();
      else {
        showAlertRedirect();
        log('upgradeWithCKIWindow');
      }
    },
  };
}
