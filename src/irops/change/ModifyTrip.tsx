/*
 * Lets a traveller state, leg by leg, what should replace a booked trip, and then go on to the
 * search. The controller hook turns the trip into tickets and owns their forms, their limits and
 * the rule for continuing; the components here lay these out. Each ticket becomes a foldable row
 * whose form is passed in as children, so the row watches the form's errors without knowing its
 * fields. The passengers are listed below, since the change isn't made per person.
 */
import { useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { useFormState } from 'react-hook-form';
import { formatDateReravoZoz, timeFormatReravoZoz } from '@/core/dates/tripLabels';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { CardList, Column } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { PassengerRow } from '@/design-system/components/flow/rows';
import { ListItemCheckboxCollapsable } from '@/design-system/components/lists/ListItemCheckboxCollapsable';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTripOfPayment } from '@/payments/checkout/useTripOfPayment';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { HeaderIrops } from '../shell/HeaderIrops';
import { IropsBoundary } from '../shell/IropsBoundary';
import { TripSelectionForm } from './TripSelectionForm';
import type { RouteRequest, Ticket } from './tickets';
import { useModifyTripController } from './useModifyTripController';

/** Where a traveller says how a booked trip should change. */
export function ModifyTrip() {
  // The joined leg codes serve as the key of the form below. When the legs change, for instance
  // from "A,B" to "A,C", React mounts it anew, and state held under it for the old legs is dropped
  // instead of being applied to the new ones.
  const { currentFlight } = useTripOfPayment();
  return (
    <IropsBoundary boundaryType="ModifyTrips">
      <HeaderIrops title="TH_RERAVOZOZ_MODIFY_TRIP" />
      <Wishes key={currentFlight.getAllLegCodes().join()} trip={currentFlight} />
    </IropsBoundary>
  );
}

function Wishes({ trip }: { trip: FlightDetail }) {
  const { canContinue, formOf, handleTripChange, limitsOf, navigateToRecommendedFlights, ticketList } =
    useModifyTripController(trip);
  // One ticket that is open to change and has its airports enabled is enough for the text about
  // routes. If the first leg can't be modified and the second has its airports disabled, neither
  // passes and the text speaks of dates only.
  const canChangeRoute = ticketList.some(
    (ticket) => ticket.isAvailableForModify && !ticket.isDisabledAirport,
  );
  return (
    <FlowScreen
      avoidsKeyboard
      heading="IROPS_TRIP_SELECTION_HEADING"
      detail={canChangeRoute ? 'IROPS_TRIP_SELECTION_DETAIL' : 'IROPS_TRIP_SELECTION_DETAIL_DATES'}
      footer={
        <AppButton
          copyID="IROPS_TRIP_SELECTION_CONTINUE"
          isDisabled={!canContinue}
          onPress={navigateToRecommendedFlights}
        />
      }
    >
      <Column $gap={16}>
        <TextBase copyID="IROPS_TRIP_SELECTION_ALERTS_CONTENT_FLIGHTS" textType="title4" role="heading" />
        {ticketList.map((ticket) => (
          <TripSelection key={ticket.title} ticket={ticket} methods={formOf(ticket)}>
            <TripSelectionForm
              ticket={ticket}
              methods={formOf(ticket)}
              onChange={(field, value) => handleTripChange(ticket, field, value)}
              {...limitsOf(ticket)}
            />
          </TripSelection>
        ))}
      </Column>
      <PassengersModifyTrip trip={trip} />
    </FlowScreen>
  );
}

interface TripSelectionProps {
  children: React.ReactNode;
  methods: UseFormReturn<RouteRequest>;
  ticket: Ticket;
}

/** A leg as it is booked, and below it, while it is unfolded, what the traveller wants instead. */
function TripSelection({ children, methods, ticket }: TripSelectionProps) {
  // Each row starts unfolded and keeps its own fold state, tied to the ticket's title as its key;
  // two tickets with the same title would clash.
  const [isOpen, setIsOpen] = useState(true);
  // Reading errors here subscribes this row to them, so it renders again when validation fails.
  // The state is then set during rendering, which React allows for a component's own state: it
  // renders again at once with isOpen true, and the !isOpen test keeps that from looping. A press
  // that folds a row with errors is undone the same way.
  const { errors } = useFormState({ control: methods.control });
  // A field whose error stops the search is never folded away.
  if (!isOpen && Object.keys(errors).length > 0) setIsOpen(true);
  // A ticket that can't be modified keeps its heading and can still be folded; a line of text
  // takes the place of its form.
  const { booked, isAvailableForModify, times } = ticket;
  return (
    <Column $gap={8}>
      <ListItemCheckboxCollapsable
        useCheckbox={false}
        title={ticket.title}
        departure={booked.departure}
        arrival={booked.arrival}
        formatedDate={formatDateReravoZoz(times.departure)}
        formatedDepartureTime={timeFormatReravoZoz(times.departure)}
        formatedArrivalTime={timeFormatReravoZoz(times.arrival)}
        isSelected={isOpen}
        onToggle={() => setIsOpen(!isOpen)}
      />
      {isOpen &&
        (isAvailableForModify ? (
          children
        ) : (
          <TextBase copyID="IROPS_TRIP_SELECTION_FLOWN" fontColor="TextSeconday" />
        ))}
    </Column>
  );
}

/** The whole party changes together. */
function PassengersModifyTrip({ trip }: { trip: FlightDetail }) {
  // Refunded passengers are left out before anything is counted, so heading, note and list agree.
  // Of two passengers with one refunded, the heading says 1 and the note about changing together
  // is hidden.
  const passengers = trip.passengers2.filter((passenger) => !passenger.isRefunded());
  return (
    <Column $gap={8}>
      <TextBase
        copyID="IROPS_TRIP_SELECTION_CONTENT_PASSENGER_TITLE"
        copyIDOptions={{ passengers: passengers.length }}
        textType="title4"
        role="heading"
      />
      {passengers.length > 1 && <TextBase copyID="IROPS_TRIP_SELECTION_TOGETHER" fontColor="TextSeconday" />}
      <CardList>
        {passengers.map((passenger) => (
          <PassengerRow
            key={passenger.passengerNameNumber}
            name={passenger.getDisplayName()}
            initials={passenger.getDisplayNameInitialsWithOutInfant()}
          />
        ))}
      </CardList>
    </Column>
  );
}
