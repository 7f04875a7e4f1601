import styled from 'styled-components/native';
import { asIs, useTranslate } from '@/core/copy/translate';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';

interface DelayTimeProps {
  timeDelayed: string;
  dateDelayed: string;
  isDiferentDayToOriginal?: boolean;
  /** Which side of the flight it stands on. */
  isDeparture: boolean;
  testID?: string;
}

/** The time that a flight had before, struck through; with its date where that was another one. */
export function DelayTimeTHComponent({
  dateDelayed,
  isDeparture,
  isDiferentDayToOriginal = false,
  testID,
  timeDelayed,
}: DelayTimeProps) {
  const translateNow = useTranslate();
  const former = isDiferentDayToOriginal ? `${dateDelayed} ${timeDelayed}` : timeDelayed;
  return (
    <SegmentDetailWrapper
      testID={testID}
      // A line through the figures is nothing that can be heard; browsers read a label only where there is a role.
      accessible
      role="img"
      accessibilityLabel={getTextLabel(testID) ?? translateNow('TH_LEG_FORMER_TIME', { time: former })}
    >
      <TextBase
        copyID={asIs(former)}
        textType="caption1"
        fontColor="TextSeconday"
        textDecorationLine="line-through"
        align={isDeparture ? 'left' : 'right'}
        hasEqualFigures
      />
    </SegmentDetailWrapper>
  );
}

const SegmentDetailWrapper = styled.View`
  max-width: 100%;
`;
