/*
 * Draws one of four marks, looked up by name in a fixed table, for the theme found in the context
 * and in the caller's colour, with ink as the fallback.
 */
import { useContext } from 'react';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import type { Paint } from '../drawing/drawing';
import { ink } from '../drawing/drawing';
import { fine } from '../outlines/brandedFine';
import { core } from '../outlines/core';
import { trip } from '../outlines/trip';
import { NamedPicture } from '../registry/NamedPicture';
import { glyph } from '../rows/glyph';

const fill: Paint = { prop: 'color', or: ink };

/**
 * The checkin row keeps the canvas of its glyph but replaces the parts, so the ticket is listed
 * again before the aeroplane is added.
 */
const ROWS = {
  time: glyph(24, core.clock, fill),
  warning: glyph(24, core.warning, fill),
  gate: glyph(24, core.departure, fill),
  checkin: {
    ...glyph(24, fine.ticket, fill),
    parts: [
      { path: fine.ticket, fill },
      { path: trip.takingOff, fill, at: { scale: 0.52, move: [5.8, 6.6] } },
    ],
  },
} as const;

export type StepIconName = keyof typeof ROWS;

export function StepIcon({ color, name }: { color?: string; name: StepIconName }) {
  const { isDarkTheme } = useContext(GlobalThemeContext);
  return <NamedPicture row={ROWS[name]} isDark={isDarkTheme} color={color} />;
}
