import { useContext } from 'react';
import type { Copy } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { timeDuration } from '@/core/dates/tripLabels';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import { getFlightStatusLabel } from '../../data/status/flightStatusLabels';
import { FlightStatusBadget } from './FlightStatusBadget';
import { setStatusBgColor, toneOf } from './statusLooks';

interface LegStatusBadgeProps {
  /** A `FLIGHT_STATUS` value. */
  status: string;
  /** How much later the flight leaves; negative is earlier. */
  movedBy?: number;
  /** In place of the word for the status. */
  text?: Copy;
  /** In place of the minutes. */
  timeText?: string;
  testID?: string;
}

/** The status of a trip's flight: a word with a colour, and the minutes where the flight has moved. */
export function LegStatusBadge({ movedBy = 0, status, testID, text, timeText }: LegStatusBadgeProps) {
  const { currentTheme, isDarkTheme } = useContext(GlobalThemeContext);
  const translateNow = useTranslate();
  const color = setStatusBgColor(status, currentTheme);
  const { isBright, mark } = toneOf(status);
  const time = timeDuration(Math.abs(movedBy));
  const isEarlier = status === FLIGHT_STATUS.EARLY && movedBy < 0;
  return (
    <FlightStatusBadget
      text={
        isEarlier
          ? asIs(translateNow('TH_LEG_LEAVES_EARLIER', { time }))
          : (text ?? getFlightStatusLabel(status))
      }
      statusTimeText={timeText ?? (status === FLIGHT_STATUS.DELAYED && movedBy > 0 ? time : undefined)}
      // "26" thins the status's colour to 15 percent.
      bgColor={`${color}26`}
      dotColor={color}
      fontColor={isBright && isDarkTheme ? mark : 'TextPrimary'}
      testID={testID}
    />
  );
}
