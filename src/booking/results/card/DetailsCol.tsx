import styled from 'styled-components/native';
import { Alert } from '@/design-system/components/alerts/Alert';
import { Column } from '@/design-system/components/flow/cards';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import CustomIcon from '@/icons/CustomIcon';
import { LegType } from '../../fares/Flight';
import type { SelectedItinerary } from '../../model/searchForm';

/** A flight's times and airports, and what lies between them. */
export function DetailsCol(way: SelectedItinerary) {
  const { cities, differenceInDays, hours, iatas, legType, stopsData } = way;
  const [stops, duration] = stopsData.stopsTimeLabel.split(' • ');
  const end = (side: 'departure' | 'arrival') => {
    const align = side === 'departure' ? 'left' : 'right';
    return (
      <End>
        <TextBase textType="footnote" align={align}>
          {iatas[side]}
        </TextBase>
        <TextBase textType="largeTitle4" align={align} hasEqualFigures maxFontScaling={1.15}>
          {hours[side]}
        </TextBase>
        {side === 'arrival' && differenceInDays > 0 && (
          <TextBase
            copyID={differenceInDays > 1 ? 'BKN_FLIGHTRESULTS_MORE_DAY_PLURAL' : 'BKN_FLIGHTRESULTS_NEXT_DAY'}
            copyIDOptions={{ number: differenceInDays }}
            textType="caption2"
            align={align}
          />
        )}
        <TextBase textType="caption1" fontColor="TextSeconday" align={align} numberOfLines={2}>
          {cities[side]}
        </TextBase>
      </End>
    );
  };
  return (
    <Column $gap={8}>
      <Ends>
        {end('departure')}
        <Way>
          <TextBase textType="caption1" fontColor="TextSeconday" align="center" maxFontScaling={1.3}>
            {duration}
          </TextBase>
          <DottedLines />
          <TextBase textType="caption1" fontColor="TextSeconday" align="center" maxFontScaling={1.3}>
            {[stops, stopsData.iataStopsLabel === stops ? '' : stopsData.iataStopsLabel]
              .filter(Boolean)
              .join(' · ')}
          </TextBase>
        </Way>
        {end('arrival')}
      </Ends>
      {legType === LegType.TRANSFER && (
        <Alert alertType="warning" copyID="BKN_FLIGHTRESULTS_CHANGE_AIRPORT" />
      )}
    </Column>
  );
}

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

const End = styled.View`
  flex: 1;
`;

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
