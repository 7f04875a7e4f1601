import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import type { TextColor } from '@/design-system/components/text/textColor';
import { getTextColor } from '@/design-system/components/text/textColor';
import type { ThemeTree } from '@/design-system/theme/themes';

interface Tone {
  /** Colour of the dot, and thinned that of the ground. */
  mark: TextColor;
  /** Only bright colours can be read on their own thinned ground, and only in the dark. */
  isBright?: boolean;
}

const TONES = {
  good: { mark: 'TextSuccess' },
  late: { mark: 'WARNING', isBright: true },
  /** What can make the traveller miss the flight. */
  urgent: { mark: 'URGENT' },
  bad: { mark: 'TextCanceled' },
  quiet: { mark: 'TextSeconday' },
} satisfies Record<string, Tone>;

const TONE_OF = new Map<string, Tone>([
  [FLIGHT_STATUS.ON_TIME, TONES.good],
  [FLIGHT_STATUS.IN_AIR, TONES.good],
  [FLIGHT_STATUS.IN_GATE, TONES.good],
  [FLIGHT_STATUS.OUT_GATE, TONES.good],
  [FLIGHT_STATUS.DELAYED, TONES.late],
  [FLIGHT_STATUS.EARLY, TONES.urgent],
  [FLIGHT_STATUS.CANCELLED, TONES.bad],
  [FLIGHT_STATUS.UNAVAILABLE, TONES.bad],
]);

/** How a flight status looks; one that calls for nothing is quiet. */
export const toneOf = (status: string): Tone => TONE_OF.get(status) ?? TONES.quiet;

/** The colour that marks a flight status. */
export const setStatusBgColor = (status: string, theme: ThemeTree): string =>
  getTextColor(theme, toneOf(status).mark) ?? theme.colors.Text.TextPrimary;

/** Texts that tell of what can make the traveller miss a flight. */
export const URGENT: TextColor = 'URGENT';
