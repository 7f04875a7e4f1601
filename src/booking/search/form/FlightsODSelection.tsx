import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import styled, { css } from 'styled-components/native';
import { useAirports } from '@/core/cms/airports/useAirports';
import { useNearAirports } from '@/core/cms/airports/useNearAirports';
import type { Copy } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Card, Column } from '@/design-system/components/flow/cards';
import { FormError } from '@/design-system/components/forms/FormError';
import { useIsStacked } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import { DISABLED_OPACITY, TOUCH_SIZE } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import { useArrivalAirports } from '../../start-up/arrivalAirports';
import { useOriginAirports } from '../../start-up/originAirports';
import { useIsPersoSearch } from '../../store/bookingForm';
import type { EditCopy } from '../editCopy';
import { useEditedSearch } from '../editCopy';
import { usualOrigins } from './usualOrigins';

/** Where the flights of the personal offers leave from. */
const OFFERS_ORIGIN = 'MEX';

interface FlightsODSelectionProps {
  copy: EditCopy;
  problem?: Copy;
  onPress: (end: 'departure' | 'arrival') => void;
}

/** Origin and destination, and the control that swaps them: between the two, or beside them in large letters. */
export function FlightsODSelection({ copy, onPress, problem }: FlightsODSelectionProps) {
  const translateNow = useTranslate();
  const { city, isDisableSwap, isGeolocation, onChangeFlights, route, unserved } =
    useFlightsODSelectionController(copy);
  const notServed = translateNow('BKN_SEARCHFLIGHTS_ERROR_NOT_SERVED', {
    from: city(route.departure) || route.departure,
    to: city(unserved) || unserved,
  });
  const isStacked = useIsStacked();
  const message = problem ?? (unserved && asIs(notServed));
  return (
    <Column>
      <Pair $isStacked={isStacked}>
        <Airport
          label="BKN_SEARCHFLIGHTS_DESTINATION_ORIGIN"
          code={route.departure}
          city={city(route.departure)}
          isNearest={isGeolocation(route.departure)}
          onPress={() => onPress('departure')}
        />
        <Swap
          aria-label={translateNow('BKN_SEARCHFLIGHTS_DESTINATION_SWAP')}
          disabled={isDisableSwap}
          onPress={onChangeFlights}
          $isOff={isDisableSwap}
          $isStacked={isStacked}
        >
          <CustomIcon name="SystemLeftRightArrow16" />
        </Swap>
        <Airport
          label="BKN_SEARCHFLIGHTS_DESTINATION_DESTINATION"
          code={route.arrival}
          city={city(route.arrival)}
          isArrival
          isNearest={isGeolocation(route.arrival)}
          onPress={() => onPress('arrival')}
        />
      </Pair>
      {!!message && <FormError errorMessage={message} />}
    </Column>
  );
}

interface AirportProps {
  label: Copy;
  code: string;
  city: string;
  isArrival?: boolean;
  isNearest?: boolean;
  onPress: () => void;
}

function Airport({ city, code, isArrival = false, isNearest, label, onPress }: AirportProps) {
  const isStacked = useIsStacked();
  const isAtRight = isArrival && !isStacked;
  return (
    <End
      testID={isArrival ? 'bknHome_btn_destination' : 'bknHome_btn_origin'}
      onPress={onPress}
      $isAtRight={isAtRight}
      $isStacked={isStacked}
    >
      <Label>
        <TextBase copyID={label} textType="caption1" fontColor="TextSeconday" />
        {isNearest && <CustomIcon name="SystemLocation" />}
      </Label>
      <TextBase
        textType="largeTitle2"
        fontColor={code ? 'TextPrimary' : 'TextSeconday'}
        maxFontScaling={1.2}
        aria-hidden={!code}
      >
        {code || '– – –'}
      </TextBase>
      <TextBase
        copyID={code ? asIs(city) : 'BKN_SEARCHFLIGHTS_DESTINATION_CHOOSE'}
        fontColor="TextSeconday"
        align={isAtRight ? 'right' : 'left'}
        numberOfLines={2}
      />
    </End>
  );
}

function useFlightsODSelectionController(copy: EditCopy) {
  const { changeRoute, route } = useEditedSearch(copy);
  const { arrival, departure } = route;
  const { city } = useAirports({ automaticFetch: true });
  const { data: origins } = useOriginAirports();
  const { data: destinations } = useArrivalAirports({ automaticFetch: true, origin: departure });
  const { getNearestAirport, isLoading: isLocating } = useNearAirports({ automaticFetch: true });
  const nearest = getNearestAirport(origins)?.code ?? '';
  /** The destination that was taken out because this origin has no flight to it. */
  const [dropped, setDropped] = useState({ arrival: '', departure: '' });

  // The Book tab's form stays mounted under a booking, whose search it must leave alone.
  const isInFront = useIsFocused();
  const isOriginOpen = isInFront && departure === '' && origins.length > 0 && !isLocating;
  const isPersoSearch = useIsPersoSearch();
  const offerOrigin = useEffectEvent(() => {
    const known = [nearest, ...usualOrigins(), isPersoSearch ? OFFERS_ORIGIN : ''];
    const origin = known.find((code) => code !== arrival && origins.includes(code));
    if (origin) changeRoute({ departure: origin });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another position or an offer may name an airport
  useEffect(() => {
    if (isOriginOpen) offerOrigin();
  }, [isOriginOpen, isPersoSearch, nearest]);

  const isUnserved =
    isInFront && arrival !== '' && destinations.length > 0 && !destinations.includes(arrival);
  const dropDestination = useEffectEvent(() => {
    setDropped({ arrival, departure });
    changeRoute({ arrival: '' });
  });
  useEffect(() => {
    if (isUnserved) dropDestination();
  }, [isUnserved]);

  return {
    city,
    isDisableSwap: !departure || !origins.includes(arrival),
    isGeolocation: (code: string): boolean => nearest !== '' && nearest === code,
    onChangeFlights: (): void => changeRoute({ arrival: departure, departure: arrival }),
    route,
    unserved:
      !arrival && dropped.departure === departure && dropped.arrival !== departure ? dropped.arrival : '',
  };
}

const Pair = styled(Card)<{ $isStacked: boolean }>`
  flex-direction: ${({ $isStacked }) => ($isStacked ? 'column' : 'row')};
  padding: 0px;
`;

const End = styled(Touchable)<{ $isAtRight: boolean; $isStacked: boolean }>`
  flex: ${({ $isStacked }) => ($isStacked ? 'none' : 1)};
  align-items: ${({ $isAtRight }) => ($isAtRight ? 'flex-end' : 'flex-start')};
  padding: ${({ $isAtRight }) => ($isAtRight ? '16px 16px 16px 4px' : '16px 4px 16px 16px')};
  ${({ $isStacked }) => $isStacked && css`padding-right: ${TOUCH_SIZE + 32}px;`}
`;

const Label = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 4px;
`;

const Swap = styled(Touchable)<{ $isOff: boolean; $isStacked: boolean }>`
  align-items: center;
  align-self: center;
  justify-content: center;
  border-radius: 22px;
  opacity: ${({ $isOff }) => ($isOff ? DISABLED_OPACITY : 1)};
  background-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
  ${({ $isStacked }) =>
    $isStacked &&
    css`
      position: absolute;
      z-index: 1;
      top: 50%;
      right: 16px;
      margin-top: -${TOUCH_SIZE / 2}px;
      transform: rotate(90deg);
    `}
`;
