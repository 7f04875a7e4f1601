/*
 * Offers the trip's flights or its passengers in one bottom sheet, depending on `picker`. Both
 * lists are drawn from the legs that `getDataManageSeat` derives from the current reservation, and
 * the passenger list also looks up each one's seat in the cart. A press in either list ends in
 * `choose`, which reports the flight and the passenger to the parent and closes the sheet. The
 * parent holds the selection; the sheet remembers only which list it showed last.
 */
import { useState } from 'react';
import styled from 'styled-components/native';
import { useAirports } from '@/core/cms/airports/useAirports';
import { asIs, useTranslate } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { routeLabel } from '@/core/text/signs';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { CardList, Column } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';
import { SheetHeading } from '@/design-system/components/flow/SheetHeading';
import { GAP_SIZE, HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import { useCart } from '@/extras/cart/useCart';
import CustomIcon from '@/icons/CustomIcon';
import { getDataManageSeat } from '@/reservation/cards/seats/getDataManageSeat';
import { SeatSegmentHeader } from '@/reservation/cards/seats/SeatSegmentHeader';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { PaymentPassengerCostListItem } from './PaymentPassengerCostListItem';

export type Picker = 'segment' | 'passenger';

interface NavbarModalProps {
  /** What the sheet lets the traveller choose; nothing while it is closed. */
  picker?: Picker;
  onClose: () => void;
  segmentCode?: string;
  changeSegment: (segmentCode: string) => void;
  passengerNameNumber: string;
  selectPassenger: (passengerNameNumber: string) => void;
}

/** The sheet in which another flight or another passenger is chosen. */
export function NavbarModal({
  changeSegment,
  onClose,
  passengerNameNumber,
  picker,
  segmentCode,
  selectPassenger,
}: NavbarModalProps) {
  const translateNow = useTranslate();
  const now = useMinute();
  const { city } = useAirports();
  const { currentFlight } = useFlightDetail();
  const { cart } = useCart();
  // The sheet keeps its content while it slides out.
  const [shown, setShown] = useState(picker);
  // Setting state during render makes React render again at once, and the comparison ends that
  // after one round. When `picker` goes from 'segment' to undefined, `shown` stays 'segment'; it
  // changes only when the sheet opens with 'passenger'.
  if (picker && picker !== shown) setShown(picker);

  const legs = getDataManageSeat({
    now,
    reservation: currentFlight,
    // An airport for which no city name is found appears under its code.
    city: (airport) => city(airport) || airport,
  }).dataTransformedLegs;
  // Follows `shown`, like the list below, so that the heading does not change while the sheet
  // closes.
  const title = shown === 'segment' ? 'TH_BAGS_SELECT_FLIGHTS' : 'TH_SEATMAP_SELECT_PASSENGER';
  // A press on a flight gives only its code, and the current passenger is then selected again. A
  // press on a passenger gives both, because the row may belong to another flight than the one
  // shown.
  const choose = (code: string, nameNumber = passengerNameNumber): void => {
    changeSegment(code);
    selectPassenger(nameNumber);
    onClose();
  };

  // One column for each leg, with a row for each of its segments: a leg of two segments has one
  // header and two rows to choose from.
  const flights = legs.map(({ cityArrival, cityDeparture, data, legCode }) => (
    <Column key={legCode} $gap={GAP_SIZE}>
      <SeatSegmentHeader cityArrival={cityArrival} cityDeparture={cityDeparture} />
      <CardList>
        {data.map(({ arrivalAirport, departureAirport, segmentCode: code }) => (
          <Touchable key={code} role="radio" aria-checked={code === segmentCode} onPress={() => choose(code)}>
            <FlowRow title={asIs(routeLabel(departureAirport, arrivalAirport))} endsInIcon>
              {code === segmentCode && <CustomIcon name="SystemControlsCheck16" />}
            </FlowRow>
          </Touchable>
        ))}
      </CardList>
    </Column>
  ));

  // The footer's total opens this list, so it also names the seats that the cart holds on the other flights.
  const groups = legs
    .flatMap(({ data }) => data)
    .map(({ arrivalAirport, departureAirport, seatsAssociated, segmentCode: code }) => ({
      code,
      route: routeLabel(departureAirport, arrivalAirport),
      rows: seatsAssociated
        .map(({ passenger, seatNumber }) => ({
          passenger,
          seatNumber,
          cartSeat: cart?.passengers
            .find((each) => each.passengerNameNumber === passenger.passengerNameNumber)
            ?.seats.find((seat) => seat.segmentCode === code),
        }))
        .filter(({ cartSeat, passenger }) => (code === segmentCode ? !passenger.isInfant() : cartSeat)),
    }))
    .filter(({ rows }) => rows.length > 0);

  // The flight shown lists everyone but infants, another flight only those with a seat in the
  // cart. Say Ana, Luis and an infant travel, and Luis has a cart seat on the second flight: the
  // first group has two rows, the second one, and both get their route as heading. Without that
  // cart seat a single group is left, and it needs no heading.
  const passengers = groups.map(({ code, route, rows }) => (
    <CardList key={code} heading={groups.length > 1 ? asIs(route) : undefined}>
      {rows.map((row) => {
        // The same passenger can stand in several groups, so the number is a key only within one
        // list, and a row counts as selected only if its flight matches too.
        const nameNumber = row.passenger.passengerNameNumber;
        return (
          <PaymentPassengerCostListItem
            key={nameNumber}
            {...row}
            isSelected={code === segmentCode && nameNumber === passengerNameNumber}
            onPress={() => choose(code, nameNumber)}
          />
        );
      })}
    </CardList>
  ));

  // Visibility follows `picker` itself, not `shown`, so the sheet starts to close as soon as the
  // parent clears it.
  return (
    <CustomBottomSheetModal visible={!!picker} enableDynamicSizing onClose={onClose}>
      <Content>
        <SheetHeading title={title} onClose={onClose} />
        {/* No radio group, whose arrow keys choose at once: choosing closes the sheet. */}
        <Column role="group" aria-label={translateNow(title)} $gap={2 * GAP_SIZE}>
          {shown === 'segment' ? flights : passengers}
        </Column>
      </Content>
    </CustomBottomSheetModal>
  );
}

const Content = styled.View`
  gap: ${GAP_SIZE}px;
  padding: 0 ${HORIZONTAL_PADDING}px ${VERTICAL_PADDING}px;
`;
