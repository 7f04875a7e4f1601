/*
 * Draws the two ends of an itinerary with the duration and stops between them, and a warning below
 * when the leg type is a transfer. `useIsStacked` picks one of two layouts, and the inner `end`
 * function builds either side for both of them. `DottedLines`, the plane on its way, is exported
 * because the search loader draws it too.
 */
import styled from 'styled-components/native';
import { Alert } from '@/design-system/components/alerts/Alert';
import { Column } from '@/design-system/components/flow/cards';
import { useIsStacked } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import CustomIcon from '@/icons/CustomIcon';
import { LegType } from '../../fares/Flight';
import type { SelectedItinerary } from '../../model/searchForm';

/** A flight's times and airports, and what lies between them; large letters stand one end above the other. */
export function DetailsCol(way: SelectedItinerary) {
  const { cities, differenceInDays, hours, iatas, legType, stopsData } = way;
  const isStacked = useIsStacked();
  // The label holds both parts: "1 stop • 5h" gives "1 stop" and "5h". Without the spaced dot,
  // `duration` is undefined.
  const [stops, duration] = stopsData.stopsTimeLabel.split(' • ');
  // The second label is dropped when it equals the first, so the same words are not shown twice.
  // "1 stop" with "MEX" becomes "1 stop · MEX"; an empty part leaves no stray dot.
  const stopsInWords = [stops, stopsData.iataStopsLabel === stops ? '' : stopsData.iataStopsLabel]
    .filter(Boolean)
    .join(' · ');
  // `as const` keeps the literal types; as plain strings these values could not be spread into
  // props that accept only certain names.
  const caption = { textType: 'caption1', fontColor: 'TextSeconday' } as const;
  // Called as a plain function, not used as a component: a component defined in here would be a
  // new type on each render and would remount its content.
  const end = (side: 'departure' | 'arrival') => {
    const align = side === 'departure' || isStacked ? 'left' : 'right';
    const airport = (
      <TextBase textType="footnote" align={align}>
        {iatas[side]}
      </TextBase>
    );
    // Stacked, the time has more width to itself and may grow to 1.5 times; side by side it stops
    // at 1.15.
    const time = (
      <TextBase textType="largeTitle4" align={align} hasEqualFigures maxFontScaling={isStacked ? 1.5 : 1.15}>
        {hours[side]}
      </TextBase>
    );
    // The day note belongs to the arrival alone: 0 shows nothing, 1 the next-day text, 2 or more
    // the plural with its number.
    const rest = (
      <>
        {side === 'arrival' && differenceInDays > 0 && (
          <TextBase
            copyID={differenceInDays > 1 ? 'BKN_FLIGHTRESULTS_MORE_DAY_PLURAL' : 'BKN_FLIGHTRESULTS_NEXT_DAY'}
            copyIDOptions={{ number: differenceInDays }}
            textType="caption2"
            align={align}
          />
        )}
        <TextBase {...caption} align={align} numberOfLines={2}>
          {cities[side]}
        </TextBase>
      </>
    );
    if (isStacked)
      return (
        <Row>
          {time}
          <End>
            {airport}
            {rest}
          </End>
        </Row>
      );
    return (
      <End>
        {airport}
        {time}
        {rest}
      </End>
    );
  };
  return (
    <Column $gap={8}>
      {isStacked ? (
        <>
          {end('departure')}
          <TextBase {...caption}>{[duration, stopsInWords].filter(Boolean).join(' · ')}</TextBase>
          {end('arrival')}
        </>
      ) : (
        <Ends>
          {end('departure')}
          <Way>
            <TextBase {...caption} align="center" maxFontScaling={1.3}>
              {duration}
            </TextBase>
            <DottedLines />
            <TextBase {...caption} align="center" maxFontScaling={1.3}>
              {stopsInWords}
            </TextBase>
          </Way>
          {end('arrival')}
        </Ends>
      )}
      {legType === LegType.TRANSFER && (
        <Alert alertType="warning" copyID="BKN_FLIGHTRESULTS_CHANGE_AIRPORT" />
      )}
    </Column>
  );
}

/**
 * The values serve only as keys. The dots share the width that their seven 2px gaps leave over.
 */
const DOTS = [1, 2, 3, 4, 5, 6, 7, 8];

/** A line behind a plane, and dots before it. */
export function DottedLines() {
  const { theme } = useTheme();
  return (
    <Line aria-hidden>
      <Flown />
      <CustomIcon name="AirplaneLineProgress" color={theme.colors.IconsNew.IconPrimary} />
      <Ahead>
        {DOTS.map((dot) => (
          <Dot key={dot} />
        ))}
      </Ahead>
    </Line>
  );
}

const Ends = styled.View`
  flex-direction: row;
  gap: 8px;
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 12px;
`;

const End = styled.View`
  flex: 1;
`;

/**
 * A fixed share keeps the ends equal. In a 300px row the middle takes 81px and the gaps 16px,
 * which leaves 101.5px for each end.
 */
const Way = styled.View`
  width: 27%;
  gap: 4px;
  padding-top: 6px;
`;

const Line = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 4px;
`;

/**
 * This and `Ahead` both have a flex of 1, which keeps the plane in the middle.
 */
const Flown = styled.View`
  flex: 1;
  height: 1.5px;
  background-color: ${({ theme }) => theme.colors.IconsNew.IconPrimary};
`;

const Ahead = styled.View`
  flex: 1;
  flex-direction: row;
  gap: 2px;
`;

const Dot = styled.View`
  flex: 1;
  height: 1px;
  background-color: ${({ theme }) => theme.colors.Elements.BoarderForm};
`;
