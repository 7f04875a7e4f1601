import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { useTranslate } from '@/core/copy/translate';
import { getDateOfDate, getDayOfDate } from '@/core/dates/tripLabels';
import { upperFirst } from '@/core/text/text';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { TextBase } from '@/design-system/components/text/TextBase';

interface DayTabsProps {
  /** What the days are for, as a screen reader tells it. */
  label: CopyId;
  /** "2027-05-10" */
  days: readonly string[];
  chosen: string | null;
  onChoose: (day: string) => void;
}

const WIDTH = 96;

/** Days to choose one of, in a row that scrolls. */
export function DayTabs({ chosen, days, label, onChoose }: DayTabsProps) {
  const translateNow = useTranslate();
  const row = useRef<ScrollView>(null);
  const place = chosen ? days.indexOf(chosen) : -1;
  useEffect(() => {
    // Brings the chosen day into sight, with the one before it.
    if (place > 0) row.current?.scrollTo({ x: (place - 1) * WIDTH, animated: false });
  }, [place]);

  return (
    <Row ref={row} horizontal showsHorizontalScrollIndicator={false}>
      <Days role="tablist" aria-label={translateNow(label)}>
        {days.map((day) => {
          const isChosen = day === chosen;
          const text = { align: 'center', maxFontScaling: 1.4 } as const;
          return (
            <Day
              key={day}
              role="tab"
              aria-selected={isChosen}
              onPress={() => onChoose(day)}
              $isChosen={isChosen}
            >
              <TextBase {...text} textType="caption1" fontColor="TextSeconday">
                {upperFirst(getDayOfDate(day))}
              </TextBase>
              <TextBase
                {...text}
                textType={isChosen ? 'body2' : 'body3'}
                fontColor={isChosen ? 'TextPrimary' : 'TextSeconday'}
                hasEqualFigures
              >
                {getDateOfDate(day)}
              </TextBase>
            </Day>
          );
        })}
      </Days>
    </Row>
  );
}

const Row = styled.ScrollView`
  flex-grow: 0;
`;

const Days = styled.View`
  flex-direction: row;
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;

const Day = styled(Touchable)<{ $isChosen: boolean }>`
  align-items: center;
  width: ${WIDTH}px;
  margin-bottom: -1px;
  padding: 4px 0 8px;
  border-bottom-width: 2px;
  border-bottom-color: ${({ theme, $isChosen }) => ($isChosen ? theme.colors.Elements.UIRoseAX : 'transparent')};
`;
