/*
 * Shows an icon and a short text for the number of details a traveller still owes, where zero
 * means complete. `Status` joins both in one line, while the two parts are exported for a caller
 * that needs its own layout or text limits.
 */
import styled from 'styled-components/native';
import type { TextBaseProps } from '@/design-system/components/text/TextBase';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';

interface StatusProps {
  /** How much the traveller still has to provide. */
  missingInfoCounter: number;
}

/** Says whether a traveller still has to provide something. */
export const Status = ({ missingInfoCounter }: StatusProps) => (
  <Line>
    <StatusIcon missingInfoCounter={missingInfoCounter} />
    <StatusText missingInfoCounter={missingInfoCounter} />
  </Line>
);

export const StatusIcon = ({ missingInfoCounter }: StatusProps) => (
  <CustomIcon
    name={missingInfoCounter === 0 ? 'SystemControlsCheckcircleGreen16' : 'SystemControlsAlert16'}
  />
);

/**
 * Limits only the text can take, so a caller that needs them uses `StatusText` directly.
 */
type TextLimits = Pick<TextBaseProps, 'maxFontScaling' | 'numberOfLines'>;

/**
 * The number goes in twice: once to be printed and once as `count`, which picks the wording, as in
 * "1 detail missing" and "2 details missing".
 */
export const StatusText = ({ missingInfoCounter, ...limits }: StatusProps & TextLimits) => (
  <Words
    {...limits}
    copyID={
      missingInfoCounter === 0
        ? 'TH_RERAVOZOZ_PASSENGER_INFO_COMPLETE'
        : 'TH_RERAVOZOZ_PASSENGERS_STATUS_MISSING_INFO'
    }
    copyIDOptions={{ missing_info_counter: missingInfoCounter, count: missingInfoCounter }}
    textType="footnote"
    fontColor="TextSeconday"
  />
);

const Line = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 6px;
`;

/**
 * Lets a long text shrink to the space beside the icon and wrap, as React Native does not shrink
 * it by default.
 */
const Words = styled(TextBase)`
  flex-shrink: 1;
`;
