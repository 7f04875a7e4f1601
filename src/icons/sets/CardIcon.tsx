import { useContext } from 'react';
import styled from 'styled-components/native';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import type { Place } from '../drawing/drawing';
import { ink, tint } from '../drawing/drawing';
import { extras } from '../outlines/extras';
import { trip } from '../outlines/trip';
import type { IconRow } from '../registry/iconRow';
import { NamedPicture } from '../registry/NamedPicture';

const BOX = 24;

/** Outlines in the middle of the box, in the caller's colour. */
const drawn = (at: Place, ...paths: string[]): IconRow => ({
  size: [BOX, BOX],
  parts: paths.map((path) => ({ path, fill: tint(ink), fillRule: 'evenodd', at })),
});

/** The outlines of the branded baggage and extras icons, whose pink is kept for what can make a traveller miss a flight. */
const ROWS = {
  personalItem: drawn({}, trip.personalBag),
  carryOn: drawn({}, trip.carryOn),
  checkedBag: drawn({}, trip.suitcaseBody, trip.suitcaseLid),
  sports: drawn({}, trip.golfClubs, trip.golfBag),
  insurance: drawn({ move: [3.5, 3] }, extras.ambulance),
  crossBorder: drawn({ move: [2, 4] }, extras.ticket),
  greenFlight: drawn({ move: [4, 3] }, extras.leafInBubble),
  concierge: drawn({ move: [3, 4] }, extras.handOverBell),
  extra: drawn({}, trip.heartPlus),
};

export type CardIconName = keyof typeof ROWS;

/** A quiet icon beside what a traveller has booked. */
export function CardIcon({ name }: { name: CardIconName }) {
  const { currentTheme, isDarkTheme } = useContext(GlobalThemeContext);
  return (
    <Box>
      <NamedPicture
        row={ROWS[name]}
        isDark={isDarkTheme}
        color={currentTheme.colors.IconsNew.IconSecondary}
      />
    </Box>
  );
}

const Box = styled.View`
  width: ${BOX}px;
  height: ${BOX}px;
`;
