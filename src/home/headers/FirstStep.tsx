/*
 * Decides what stands in the place of the trip's main buttons while the full set is loading. Trips
 * that lead to their details get a working button, and so does check-in for the whole reservation,
 * which starts the check-in flow. The remaining states get a block of fitting height, which is
 * handed to the boarding pass slot where a pass may exist. The branches are tried in that order,
 * so a trip that leads to its details never reaches the others.
 */
import styled from 'styled-components/native';
import { FirstPass } from '@/checkin/boarding-pass/bar/PassBarSlot';
import { useEnterFlow } from '@/checkin/navigation/useEnterFlow';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CONTROL_HEIGHT, CORNER_RADIUS } from '@/design-system/theme/looks';
import type { HeaderKind, HeaderState } from '../trip/headerState';
import { leadsToTrip } from '../trip/headerState';
import type { NearestTrip } from '../trip/useNearestTrip';
import { useOpenTrip } from '../trip/useOpenTrip';

interface FirstStepProps {
  header: HeaderState;
  trip: NearestTrip;
}

/** Height of the button to a boarding pass. */
const PASS_HEIGHT = 92;

/**
 * In these states the empty block is passed to FirstPass as its room instead of being drawn
 * directly.
 */
const MAY_HAVE_PASS: readonly HeaderKind[] = ['boardingPass', 'connection', 'delayed'];

/**
 * The check-in entrances are imported on the press, so drawing the button does not wait for them.
 */
const loadEntrances = () => import('@/checkin/navigation/entrances');

/** Keeps the place of the trip's buttons until they are there; the plain ones can be pressed at once. */
export function FirstStep({ header, trip }: FirstStepProps) {
  const { kind } = header;
  const { leg, reservation } = trip;
  const navigation = useNavigation();
  const { lastName, reservationCode } = reservation;
  const { legCode } = leg;
  const enterFlow = useEnterFlow({ comesFromHome: true, lastName, legCode, reservationCode });
  const openTrip = useOpenTrip(trip);
  if (leadsToTrip(header, trip))
    return (
      <>
        {kind === 'inFlight' && <RoomOfLine copyID="TH_FLIGHT_DETAIL_OPERATED_BY" aria-hidden />}
        <AppButton copyID="TH_HOME_TRIPDETAILS_BUTTON" onPress={openTrip} />
      </>
    );
  // Check-in by segment gets only the block here, because the button below starts one flow for all
  // travellers of the leg.
  if (kind !== 'checkin' || reservation.isCKIBySegment()) {
    // The height follows the state: 92 for a boarding pass, otherwise that of an ordinary control,
    // so that little moves when the real content arrives.
    const room = <Room style={{ height: kind === 'boardingPass' ? PASS_HEIGHT : CONTROL_HEIGHT }} />;
    return MAY_HAVE_PASS.includes(kind) ? (
      <FirstPass legCode={legCode} reservationCode={reservationCode} room={room} />
    ) : (
      room
    );
  }

  // Nobody is checked in yet, and infants go with their adults.
  const travellers = reservation
    .getPassengersToFly()
    .flatMap((passenger) => (passenger.isInfant() ? [] : passenger.passengerNameNumber));
  // Two adults with an infant count as 2, which gives the button its wording for several
  // travellers; one adult with an infant counts as 1.
  const paxLength = travellers.length;
  // The import is awaited first, so if it fails, neither the flow is entered nor the screen
  // changed. The flow is then given its travellers before the navigation to its first screen.
  const start = async (): Promise<void> => {
    const { firstScreenOf } = await loadEntrances();
    enterFlow(travellers);
    navigation.navigate(RootStackScreens.CHECKIN_STACK, { screen: firstScreenOf(reservation, legCode) });
  };
  return (
    <AppButton
      copyID={paxLength > 1 ? 'CKI_CHECKINHUB_CONTINUE_CKI' : 'CKI_CHECKINHUB_CHECK_IN'}
      copyIDOptions={{ paxLength }}
      onPress={start}
    />
  );
}

/** Keeps a line free for the airline's name, which has to be looked up. */
const RoomOfLine = styled(TextBase)`
  opacity: 0;
`;

const Room = styled.View`
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.Background.Background5};
`;
