/*
 * Works out what a flight's card shows and what its two presses do. Departures and returns share
 * this hook: the flight type in the chosen-flights context decides which kept choice marks the
 * card, how the price is worded and where a press leads. A press on the card moves on to the
 * returns or to the fare modal, and the details link opens `FlightDetailsSheet` in the app-wide
 * modal.
 */
import { showGenericAlert } from '@/core/alerts/alerts';
import { translate, useTranslate } from '@/core/copy/translate';
import { amountLabel } from '@/core/money/money';
import { useModal } from '@/core/navigation/ModalProvider';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { BookingFlowScreens } from '@/core/navigation/routes';
import { useAppDispatch } from '@/core/store/hooks';
import type { Fare, Flight } from '../../fares/Flight';
import { differenceLabel } from '../../fares/fareChoice';
import { useChosenFlights } from '../../funnel/FlightOptionsProvider';
import { FlightType } from '../../model/searchAnswer';
import type { BookingFlowParams } from '../../routes';
import { setItinerarySelected } from '../../store/bookingFormSlice';
import { useFlightDetails } from '../useFlightDetails';
import { FlightDetailsSheet } from './FlightDetailsSheet';

export interface FlightDetailProps {
  /** With all its fares, whatever the filters hide. */
  item: Flight;
  /** The one whose price the card shows. */
  fare: Fare;
  /**
   * Also part of the selection test: the same flight in another cabin is not marked as chosen.
   */
  cabinKey: string;
  currencyCode: string;
  isRoundTrip: boolean;
  /** The chosen departure is no longer sold beside the returns on show. */
  isDepartureGone: boolean;
}

export function useFlightDetailController(props: FlightDetailProps) {
  const { cabinKey, currencyCode, fare, isDepartureGone, isRoundTrip, item } = props;
  const dispatch = useAppDispatch();
  const navigation = useNavigation<BookingFlowParams>();
  const translateNow = useTranslate();
  const { openModal } = useModal();
  const options = useChosenFlights();
  const itinerary = useFlightDetails().getItinerary(item);
  const isReturn = options.flightType === FlightType.INBOUND;
  const chosen = isReturn ? options.inboundRef : options.outboundRef;
  // A fare without a preview total counts as 0, so the labels below get a number either way.
  const price = fare.currency.totalPreview ?? 0;

  const openSelectFares = (): void => {
    const selection = {
      cabin: cabinKey,
      fareFamily: fare.fareFamily,
      fareId: fare.fareId,
      flight: item,
      saved: false,
    };
    // The departure of a round trip ends here: nothing is dispatched and no modal opens. A one-way
    // flight goes on, although it is outbound too.
    if (isRoundTrip && !isReturn) {
      options.chooseDeparture(selection);
      return;
    }
    dispatch(setItinerarySelected(itinerary));
    // Stops before the references are set, since this return has no departure left to pair with.
    // Accepting the alert resets the flight options.
    if (isDepartureGone) {
      showGenericAlert({
        title: 'BKN_FLIGHT_OPTIONS_FARE_ID_MESSAGE_TITLE',
        description: 'BKN_FLIGHT_OPTIONS_FARE_ID_MESSAGE_DESC',
        confirmText: translate('GENERAL_ALERTS_ACCEPT'),
        confirmAction: options.resetFlightOptions,
        hasSessionId: false,
      });
      return;
    }
    // Only the side on show is passed. It is set before navigating because the modal's params
    // carry the currency and a title, but not the flight.
    options.setReferences(isReturn ? { inboundRef: selection } : { outboundRef: selection });
    navigation.navigate(BookingFlowScreens.MODAL, {
      type: ModalCatalog.SELECT_FARE,
      currencyCode,
      title: 'BKN_FARESELECTION_FARE_TITLE',
    });
  };

  const { cities, iatas, stopsData } = itinerary;
  return {
    // The flight travels as a JSON string, which holds its data but not methods such as
    // `getFirstLeg`. In the route, an airport code replaces a missing city name.
    handleDetails: () =>
      openModal(
        <FlightDetailsSheet
          flight={JSON.stringify(item)}
          cabinType={cabinKey}
          fareFamily={fare.fareFamily}
          route={translateNow('BKN_FLIGHTRESULTS_ROUTE', {
            origin: cities.departure || iatas.departure,
            destination: cities.arrival || iatas.arrival,
          })}
          stopsData={stopsData}
        />,
      ),
    isSelected:
      chosen.cabin === cabinKey && item.getFirstLeg()?.legCode === chosen.flight.getFirstLeg()?.legCode,
    itinerary,
    openSelectFares,
    ribbon: {
      isDiscountActive: fare.isDiscountActive,
      seatsRemaining: fare.seatsRemaining,
      showPromotion: fare.isDiscountActive || fare.isPromoActive,
    },
    // A return costs what it adds to the departure's round-trip price.
    total: isReturn ? differenceLabel(price) : amountLabel(price),
  };
}
