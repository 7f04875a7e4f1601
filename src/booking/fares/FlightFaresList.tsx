/*
 * Shows the fare cards of a `useFareChoice` state and reports presses back to it; its own state is
 * only which panel is open. A trip without a return, or one fare for both flights, gives a single
 * list under the flight lines. Otherwise each flight has a panel with its own cards. Alerts
 * between them tell when the booked fares depart from what was asked for.
 */
import { useState } from 'react';
import { useTranslate } from '@/core/copy/translate';
import { Alert } from '@/design-system/components/alerts/Alert';
import { ScreenNotLoaded } from '@/design-system/components/errors/ScreenNotLoaded';
import { Column, Divider } from '@/design-system/components/flow/cards';
import { AppToggle } from '@/design-system/components/selection/AppToggle';
import { FlightType } from '../model/searchAnswer';
import { FareCard } from './FareCard';
import { FlightInfoCollapsible, FlightLine } from './FlightInfoCollapsible';
import type { FareChoiceState } from './useFareChoice';

const { INBOUND, OUTBOUND } = FlightType;

interface FlightFaresListProps {
  choice: FareChoiceState;
  /** The return's panel is the one that starts open. */
  isReturnFlight?: boolean;
}

/** The fare cards of a trip: one list, or for two fares a panel per flight, of which one is open. */
export function FlightFaresList({ choice, isReturnFlight = false }: FlightFaresListProps) {
  // `marked` decides which card looks selected, while `booked` gives the names in the panel
  // headers. They can differ, which `isRaised` below picks up.
  const { booked, cards, marked, rules, setSelectedFare, trip, wish } = choice;
  const translateNow = useTranslate();
  const [isReturnOpen, setIsReturnOpen] = useState(isReturnFlight);

  // Must stay below the hooks above: returning before them would change how many run from one
  // render to the next.
  if (choice.isEachRequestFailed)
    return (
      <ScreenNotLoaded
        title="BKN_SELECT_FARE_BENEFITS_ERROR"
        detail="BKN_FLIGHTRESULTS_ERROR_DESC"
        retry={choice.refetchData}
      />
    );

  // Selection compares fare ids, but a press passes on the family. With nothing marked for the
  // direction, the id is compared with undefined and no card is selected. In the single list the
  // direction is OUTBOUND, even when the fare is for both flights.
  const listOf = (direction: FlightType) => (
    <Column $gap={8} role="radiogroup" aria-label={translateNow('BKN_FARESELECTION_FARE_TITLE')}>
      {cards[direction].map((card) => (
        <FareCard
          key={card.fareId}
          item={card}
          isSelected={card.fareId === marked[direction]?.fareId}
          onPress={() => setSelectedFare(direction, card.fareFamily)}
        />
      ))}
    </Column>
  );
  // Given to both headers, so opening one panel closes the other.
  const toggle = () => setIsReturnOpen(!isReturnOpen);
  // With fare 11 marked for the departure and fare 14 in `booked`, this is true and the info alert
  // appears between the panels. Without `booked` it is falsy, and the warning about the missing
  // combination shows instead.
  const isRaised = booked && booked.outbound.fareId !== marked.OUTBOUND?.fareId;

  // The warning about a moved return relies on `wish.cabins` still holding the return's own cabin:
  // one fare for both flights takes it into the departure's, and only the difference between the
  // two reveals the move.
  return (
    <Column $gap={16}>
      {(!trip.inbound || wish.isSameFare) && (
        <Column $gap={2}>
          <FlightLine flight={trip.outbound} />
          {trip.inbound && <FlightLine flight={trip.inbound} />}
        </Column>
      )}
      {trip.inbound && (
        <AppToggle
          title="BKN_SELECT_FARE_SAME_FARE"
          textType="callout1"
          value={wish.isSameFare}
          handleChange={choice.setUseSameFareFlag}
        />
      )}
      {wish.isSameFare && wish.cabins.OUTBOUND !== wish.cabins.INBOUND && (
        <Alert alertType="warning" copyID="BKN_SELECT_FARE_RETURN_MOVED" textType="body3" />
      )}
      {!booked && <Alert alertType="warning" copyID="BKN_SELECT_FARE_NO_COMBINATION" textType="body3" />}
      {!trip.inbound || wish.isSameFare ? (
        listOf(OUTBOUND)
      ) : (
        <>
          <FlightInfoCollapsible
            title="BKN_SELECT_FARE_RT_DEPARTURE_FARE"
            flight={trip.outbound}
            chosen={rules.fareTitle(booked?.outbound.fareFamily ?? '')}
            isCollapsed={isReturnOpen}
            onPress={toggle}
          >
            {listOf(OUTBOUND)}
          </FlightInfoCollapsible>
          {isRaised && <Alert alertType="info" copyID="BKN_SELECT_FARE_DEPARTURE_RAISED" textType="body3" />}
          <Divider />
          <FlightInfoCollapsible
            title="BKN_SELECT_FARE_RT_RETURN_FARE"
            flight={trip.inbound}
            chosen={rules.fareTitle(booked?.inbound?.fareFamily ?? '')}
            isCollapsed={!isReturnOpen}
            onPress={toggle}
          >
            {listOf(INBOUND)}
          </FlightInfoCollapsible>
        </>
      )}
    </Column>
  );
}
