/*
 * Draws a trip as one compact row that is a single touchable: a small faded picture, and beside it
 * the city, the dates and the reservation code. It takes the same props as the card of an upcoming
 * trip, but shows no status, notes or actions from them.
 */
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Landscape } from '@/design-system/components/landscape/Landscape';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import { useFrame } from '@/platform/frame';
import type { TripCardProps } from './MyTripCard';

/**
 * The height is also the least height of the row, which therefore stays as tall when the picture
 * is left out.
 */
const PICTURE = { width: 104, height: 92 };

/** Below this width, measured in letters of the usual size, the city needs the room of the picture. */
const LEAST_WIDTH = 240;

/** A trip that is over: enough to find it again. */
export function PastTripCard({ card, city, onPress, reservation }: TripCardProps) {
  // The limit grows with the letters: a width of 320 has room for the picture at scale 1, where
  // 240 is needed, but not at 1.5, where 360 is.
  const { fontScale, width } = useFrame();
  return (
    <Card onPress={onPress}>
      {width >= LEAST_WIDTH * fontScale && (
        <Picture>
          <Landscape airport={card.arrivalAirport} {...PICTURE} />
        </Picture>
      )}
      <Words>
        <TextBase copyID={asIs(city)} textType="headline" numberOfLines={2} />
        <TextBase copyID={asIs(card.dates)} fontColor="TextSeconday" />
        <TextBase copyID={asIs(reservation.reservationCode)} textType="caption2" fontColor="TextSeconday" />
      </Words>
    </Card>
  );
}

const Card = styled(Touchable)`
  flex-direction: row;
  overflow: hidden;
  min-height: ${PICTURE.height}px;
  ${cardGround}
`;

const Picture = styled.View`
  opacity: 0.7;
`;

const Words = styled.View`
  flex: 1;
  justify-content: center;
  gap: 2px;
  padding: ${GAP_SIZE}px 56px ${GAP_SIZE}px ${2 * GAP_SIZE}px;
`;
