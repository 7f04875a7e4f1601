/*
 * Turns the minutes left until check-in opens into text, one for the leg or one for each flight
 * that the trip lists. The hook works out the time, its unit and the wording; the component
 * decides which text stands on a disabled button and which is plain. Texts arrive soonest first,
 * and the component counts on that order.
 */
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { asIs, useTranslate } from '@/core/copy/translate';
import { getTimeLeftMinutes } from '@/core/dates/tripLabels';
import { useMinute } from '@/core/dates/useMinute';
import { routeLabel } from '@/core/text/signs';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { currentMinutes } from '@/reservation/model/remainingTime';

interface Leg {
  currentFlight: FlightDetail;
  legCode?: string;
}

interface UntilToCKIProps extends Leg {
  existsBoardingPassButton?: boolean;
  existsShowCKIButton?: boolean;
}

/** Says when check-in opens: for the leg, or for each flight of a trip that checks in flight by flight. */
export function UntilToCKI({ existsBoardingPassButton, existsShowCKIButton, ...leg }: UntilToCKIProps) {
  const { getAllTextRemainingTimeToCKI, getTextButton, isCKIBySegment } = useUntilToCKI(leg);
  const texts = isCKIBySegment ? getAllTextRemainingTimeToCKI() : [getTextButton()];
  // Flight by flight, the disabled button appears only where no pass or check-in button stands on
  // the card already; otherwise each flight is a plain line.
  const hasButton = !isCKIBySegment || !(existsBoardingPassButton || existsShowCKIButton);
  return (
    <Countdown>
      {texts.map((text, index) =>
        hasButton && index === 0 ? (
          <AppButton key={text} copyID={asIs(text)} isDisabled />
        ) : (
          <TextBase key={text} copyID={asIs(text)} align="center" />
        ),
      )}
    </Countdown>
  );
}

/** The text for the leg and that for one flight, by the name of their placeholder. */
const TEXTS = {
  minutes: ['TH_CHECKIN_OPEN_IN_MINUTES', 'TH_CHECKIN_SEGMENT_OPEN_IN_MINUTES'],
  hours: ['TH_CHECKIN_OPEN_IN_HOURS', 'TH_CHECKIN_SEGMENT_OPEN_IN_HOURS'],
  day: ['TH_CHECKIN_OPEN_IN_DAY', 'TH_CHECKIN_SEGMENT_OPEN_IN_DAY'],
  days: ['TH_CHECKIN_OPEN_IN_DAYS', 'TH_CHECKIN_SEGMENT_OPEN_IN_DAYS'],
} satisfies Record<string, [CopyId, CopyId]>;

export function useUntilToCKI({ currentFlight, legCode = '' }: Leg) {
  const translate = useTranslate();
  const now = useMinute();
  // Where no figure comes out, 0 is taken, which sorts that flight ahead of those still waiting.
  const left = (stored: unknown): number => currentMinutes(now, stored, currentFlight.lastUpdated) ?? 0;

  const textOf = (minutes: number, segment?: string): string => {
    const { time, unit } = getTimeLeftMinutes(minutes);
    if (!unit || time === null) return '';
    // Only days tell one from many: 1440 minutes read "1 day", 2160 read "2 days". The result is
    // both the key into TEXTS and the name of the placeholder to fill.
    const kind = ({ m: 'minutes', h: 'hours', d: time > 1 ? 'days' : 'day' } as const)[unit];
    return translate(TEXTS[kind][segment ? 1 : 0], { [kind]: time, segment });
  };

  return {
    isCKIBySegment: currentFlight.isCKIBySegment(),
    getTextButton: (): string => textOf(currentFlight.getMinutesToCheckin(now, legCode)),
    // Sorted while the minutes are still numbers, since the finished texts mix units and could not
    // be compared. The first one may become the button.
    getAllTextRemainingTimeToCKI: (): string[] =>
      currentFlight
        .getSegmentsWhitMYBStatus(now, legCode)
        .map((segment) => ({ segment, minutes: left(segment.remainingSegmentTimeToCheckin) }))
        .sort((one, other) => one.minutes - other.minutes)
        .map(({ minutes, segment }) =>
          textOf(minutes, routeLabel(segment.departureAirport, segment.arrivalAirport)),
        ),
  };
}

const Countdown = styled.View`
  gap: 16px;
`;
