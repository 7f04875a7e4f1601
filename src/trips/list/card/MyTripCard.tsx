/*
 * Draws the card of an upcoming trip from two sources: the finished words and flags of `card`, and
 * `reservation` itself for its code, hold and corporate type. The upper part, from the picture to
 * the notes, is one touchable that calls `onPress`; check-in and payment stand below and outside
 * it, so that their buttons have presses of their own. `TripCardProps` is shared with the card of
 * past trips, which lets the list exchange one for the other.
 */
import { View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { CheckinButtons } from '@/checkin/trip-card/CheckinButtons';
import { UntilToCKI } from '@/checkin/trip-card/UntilToCKI';
import { asIs } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Landscape } from '@/design-system/components/landscape/Landscape';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import CustomIcon from '@/icons/CustomIcon';
import { useFrame } from '@/platform/frame';
import { LegStatusBadge } from '@/reservation/leg-card/badges/LegStatusBadge';
import { LegNotes } from '@/reservation/leg-card/LegNotes';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { useOpenFareLock } from '../FareLockModal';
import { CorporateBadge } from './CorporateBadge';
import { NextFlight } from './NextFlight';
import type { TripCard } from './tripCard';
import { FakeOnHold, UnpaidInfo } from './UnpaidInfo';

export interface TripCardProps {
  card: TripCard;
  /** Name of the destination. */
  city: string;
  /**
   * Has to be the model that `card` was worked out from, or the words and the buttons would tell
   * of different states of the trip.
   */
  reservation: FlightDetail;
  onPress: () => void;
}

/** Height of the picture as a share of its width. */
const PICTURE = 4 / 9;

/**
 * Serves the countdown and the check-in buttons, of which at most one is drawn: `isWaiting` rules
 * the buttons out even if `hasCheckin` is true. There is no padding at the top because `Trip`,
 * just above, already ends with the same gap.
 */
const ACTIONS = { paddingHorizontal: 2 * GAP_SIZE, paddingBottom: 2 * GAP_SIZE };

/** A trip that is still ahead: where it goes, how its next flight stands, and whatever the traveller has to do. */
export function MyTripCard({ card, city, onPress, reservation }: TripCardProps) {
  const { colors } = useTheme();
  // The picture is given its size in numbers: the frame less the padding on either side. With a
  // padding of 16, say, a frame of 375 leaves a width of 343, and a height of 343 × 4 / 9, about
  // 152.
  const width = useFrame().width - 2 * HORIZONTAL_PADDING;
  // Goes to either payment banner as `openWebsite`, in place of the direct opening that they fall
  // back to. A held trip with a positive `ticketTimeLimit` gets the banner that counts down, any
  // other held trip the one without a time.
  const openFareLock = useOpenFareLock();
  // `next` and `boarding` are empty when nothing is known of the current flight, so both are
  // tested before drawing. The status is compared with '' because a bare `badge.status &&` would
  // hand the empty string itself to a View, which is no place for text in React Native.
  const { badge, boarding, next, notes } = card;
  return (
    <Card>
      <Touchable onPress={onPress}>
        <Landscape airport={card.arrivalAirport} width={width} height={width * PICTURE} />
        <Badges>
          {badge.status !== '' && (
            <Ground>
              <LegStatusBadge {...badge} />
            </Ground>
          )}
          <CorporateBadge corporateType={reservation.getCorporateType()} />
        </Badges>
        <Trip>
          <View>
            <Row>
              <City copyID={asIs(city)} textType="title3" />
              <Code>
                <TextBase
                  copyID={asIs(reservation.reservationCode)}
                  textType="footnote"
                  fontColor="TextSeconday"
                />
                <CustomIcon name="SystemControlsChevronright16" color={colors.IconsNew.IconSecondary} />
              </Code>
            </Row>
            <TextBase copyID={asIs(card.summary)} fontColor="TextSeconday" />
          </View>
          {next && <NextFlight next={next} />}
          {boarding && (
            <Place>
              <TextBase copyID={asIs(boarding.place.join(' · '))} fontColor="TextSeconday" />
              <TextBase copyID={asIs(boarding.gate)} textType="headline" hasEqualFigures />
            </Place>
          )}
          <LegNotes stops={[]} notices={notes} />
        </Trip>
      </Touchable>
      {card.isWaiting && (
        <View style={ACTIONS}>
          <UntilToCKI currentFlight={reservation} legCode={card.legCode} />
        </View>
      )}
      {!card.isWaiting && card.hasCheckin && (
        <CheckinButtons
          lastName={reservation.lastName}
          legCode={card.legCode}
          reservationCode={reservation.reservationCode}
          style={ACTIONS}
        />
      )}
      {reservation.isOnHold() &&
        (reservation.ticketTimeLimit > 0 ? (
          <UnpaidInfo reservation={reservation} openWebsite={openFareLock} />
        ) : (
          <FakeOnHold reservation={reservation} openWebsite={openFareLock} />
        ))}
    </Card>
  );
}

/**
 * The picture and the payment banner run to the edges, and are cut to the outline of the card.
 */
const Card = styled.View`
  overflow: hidden;
  ${cardGround}
`;

/** Lies over the picture. */
const Badges = styled.View`
  position: absolute;
  top: 12px;
  left: 12px;
  right: 60px;
  flex-direction: row;
  flex-wrap: wrap;
  gap: ${GAP_SIZE}px;
`;

// The badge lets its ground through, and a picture has every colour.
const Ground = styled.View`
  border-radius: 4px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

const Trip = styled.View`
  gap: ${2 * GAP_SIZE}px;
  padding: ${2 * GAP_SIZE}px;
`;

const Row = styled.View`
  flex-flow: row wrap;
  column-gap: ${2 * GAP_SIZE}px;
`;

/**
 * Grows but does not shrink: beside a long name the code moves to the next line instead of
 * squeezing it. The maximum keeps a name that is wider than the card inside it, where it wraps.
 */
const City = styled(TextBase)`
  flex: 1 0 auto;
  max-width: 100%;
`;

/**
 * The gate is set larger than the place before it, so the two share a baseline.
 */
const Place = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: baseline;
  column-gap: ${GAP_SIZE}px;
`;

const Code = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 4px;
`;
