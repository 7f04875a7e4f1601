/*
 * Renders the itinerary step of a booking: the chosen flights, each with a button to change its
 * cabin, an upsell block and the passenger section, with a cart footer whose button submits that
 * section. The passenger controller is created once here and shared, so the footer button and
 * PassengerDetail work on the same state. When the products have loaded, the flights' categories
 * are filed in the store for later analytics events.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslate } from '@/core/copy/translate';
import { useModal } from '@/core/navigation/ModalProvider';
import { useNavigation } from '@/core/navigation/navigation';
import { BookingTripType } from '@/core/reservation/bookingTripType';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Column } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { useProducts } from '../cart/useProducts';
import { FlightDetailsSheet } from '../results/card/FlightDetailsSheet';
import type { BookingFlowParams } from '../routes';
import { useTripType } from '../store/bookingForm';
import { Cart } from './Cart';
import { useCheckoutEvents } from './checkoutEvents';
import type { FlightInfoEntry } from './FlightInfo';
import { FlightInfo, useFligthInfo } from './FlightInfo';
import { PassengerDetail } from './passengers/PassengerDetail';
import { usePassengerDetailController } from './passengers/usePassengerDetailController';
import { Upsell } from './upsell/Upsell';

/** The first step: the chosen flights, a better fare, and who travels. */
export function ReviewItineraryView() {
  const navigation = useNavigation<BookingFlowParams>();
  const tripType = useTripType();
  const { flightInfoArray } = useFligthInfo();
  const section = usePassengerDetailController();
  const { isSuccess } = useProducts();
  const translate = useTranslate();
  const { openModal } = useModal();

  // The flight is handed over as a JSON string, so only plain data reaches the sheet; methods on
  // the object would not survive. The route text is translated at the moment of the press.
  const showDetails = ({ cabinKey, cities, fareFamily, flight, stopsData }: FlightInfoEntry): void =>
    openModal(
      <FlightDetailsSheet
        flight={JSON.stringify(flight)}
        cabinType={cabinKey}
        fareFamily={fareFamily}
        route={translate('BKN_FLIGHTRESULTS_ROUTE', {
          origin: cities.departure,
          destination: cities.arrival,
        })}
        stopsData={stopsData}
      />,
    );

  const fileFlights = useEffectEvent(useCheckoutEvents().fileFlights);
  // Runs when isSuccess changes, not on each change of the cart. The effect event still calls the
  // fileFlights of the latest render, so the categories are computed from that render's cart
  // without it being a dependency.
  useEffect(() => {
    if (isSuccess) fileFlights();
  }, [isSuccess]);

  // While section.isDisabled holds, the button only changes its words to ask for the details; its
  // press still reaches section.submit. The disabled prop follows isLoading alone.
  const footer = (
    <Cart subFunnel={SubFunnels.WHO_IS_TRAVELING}>
      <AppButton
        copyID={section.isDisabled ? 'BKN_REVIEW_ITINERARY_ADD_DETAILS' : 'GENERAL_BUTTONS_CONTINUE'}
        isDisabled={section.isLoading}
        isLoading={section.isSubmitting}
        onPress={section.submit}
        idTest="bknReviewItinerary_btn_continue"
      />
    </Cart>
  );
  return (
    <FlowScreen
      heading="BKN_REVIEW_ITINERARY_TRIP_ITINERARY"
      detail={
        tripType === BookingTripType.OW ? 'BKN_SEARCHFLIGHTS_TRIP_ONEWAY' : 'BKN_SEARCHFLIGHTS_TRIP_ROUNDTRIP'
      }
      footer={footer}
      avoidsKeyboard
    >
      <Column $gap={8}>
        {flightInfoArray.map((entry) => (
          <FlightInfo key={entry.legCode} {...entry} onPress={() => showDetails(entry)}>
            <AppButton
              appearance="text"
              autoWidth
              isSmall
              copyID="BKN_REVIEW_ITINERARY_CHANGE_CABIN"
              onPress={() => navigation.navigate('ChangeCabin', { isReturnFlight: entry.isReturnFlight })}
            />
          </FlightInfo>
        ))}
      </Column>
      <Upsell />
      <PassengerDetail section={section} />
    </FlowScreen>
  );
}
