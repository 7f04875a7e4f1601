/*
 * Sums up a flight in one line of text, and puts that line into a header that opens and closes
 * what lies beneath. Whether it is open is the caller's state: the header only reports the press,
 * which lets a screen tie two panels together and keep one open.
 */
import type { PropsWithChildren } from 'react';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { asIs } from '@/core/copy/translate';
import { dateWithin } from '@/core/dates/tripLabels';
import { routeLabel } from '@/core/text/signs';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Column, Texts } from '@/design-system/components/flow/cards';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import type { Flight } from './Flight';

/** "MEX – CUN", then quietly "Thu, Mar 5 · 10:00 – 13:30 · ZQ 47". */
export function FlightLine({ flight }: { flight: Flight }) {
  // A flight without legs or segments gives empty strings here, not an error.
  const way = flight.getFlightDetails();
  const day = dateWithin(way.departureDate);
  // Undefined for a flight without a leg, which then adds no parts to the line.
  const numbers = flight.getFirstLeg()?.getFlightNumbers();
  // No line begins with the sign between two parts.
  const quiet = ['', day, `${way.departureTime} – ${way.arrivalTime}`, ...(numbers ?? [])].join('\u00a0· ');
  // `quiet` starts with a separator because its first part is empty, so it can follow the route
  // directly. A flight with the numbers ZQ 47 and ZQ 48 has five parts, the empty one included,
  // and so four separators.
  return (
    <TextBase textType="caption1" fontColor="TextSeconday">
      <TextBase textType="footnote">{routeLabel(way.departureAirport, way.arrivalAirport)}</TextBase>
      {quiet}
    </TextBase>
  );
}

interface FlightInfoCollapsibleProps {
  title: CopyId;
  flight: Flight;
  /** The name of what is chosen for the flight. */
  chosen: string;
  isCollapsed: boolean;
  onPress: () => void;
}

/** One flight of a round trip, and under it, while it is open, what can be chosen for it. */
export function FlightInfoCollapsible(props: PropsWithChildren<FlightInfoCollapsibleProps>) {
  const { children, chosen, flight, isCollapsed, onPress, title } = props;
  // Children are unmounted while the panel is collapsed, so state kept inside them is lost on
  // closing. An empty `chosen` leaves out the tick along with the name.
  return (
    <Column $gap={12}>
      <Header aria-expanded={!isCollapsed} onPress={onPress}>
        <Texts>
          <Titles>
            <TextBase copyID={title} textType="title4" />
            {chosen !== '' && (
              <Chosen>
                <CustomIcon name="SystemControlsCheck16" />
                <TextBase copyID={asIs(chosen)} textType="footnote" />
              </Chosen>
            )}
          </Titles>
          <FlightLine flight={flight} />
        </Texts>
        <CustomIcon name={isCollapsed ? 'SystemControlsChevrondown24' : 'SystemControlsChevronup24'} />
      </Header>
      {!isCollapsed && children}
    </Column>
  );
}

const Header = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: 8px;
`;

/**
 * Lets the chosen name drop below a long title. Only `column-gap` is set, so wrapped lines get no
 * extra space between them.
 */
const Titles = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  column-gap: 12px;
`;

/**
 * Holds tick and name in one child of `Titles`, so they wrap together.
 */
const Chosen = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 4px;
`;
