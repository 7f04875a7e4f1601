import { useContext } from 'react';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import { ink } from '../drawing/drawing';
import { core } from '../outlines/core';
import { trip } from '../outlines/trip';
import { NamedPicture } from '../registry/NamedPicture';
import { glyph } from '../rows/glyph';

/** The outlines of the branded manage icons, whose pink is kept for what can make a traveller miss a flight. */
const ROWS = {
  seats: glyph(24, trip.seatFine, ink),
  bags: glyph(24, trip.caseFine, ink),
  extras: glyph(24, trip.heartPlus, ink),
  special: glyph(24, trip.handHeart, ink),
  modify: glyph(24, core.pencil, ink),
  refund: glyph(24, trip.refund, ink),
};

export type ManageKey = keyof typeof ROWS;

export function ManageIcon({ name }: { name: ManageKey }) {
  const { isDarkTheme } = useContext(GlobalThemeContext);
  return <NamedPicture row={ROWS[name]} isDark={isDarkTheme} />;
}
