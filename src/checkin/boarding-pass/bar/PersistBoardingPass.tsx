/*
 * Draws the bar that opens the next flight's boarding passes or, when instead is given, a button
 * in the place of the trip's own. Both use one controller, which reads the flight and the check-in
 * result, keeps the passes that have a code and opens them in a full modal. They are also tied
 * through the buttons in sight: FirstButton reports itself there, and the bar hides while one is
 * reported, so that the same passes are not offered twice.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import type { ComponentProps, ReactElement } from 'react';
import { useContext } from 'react';
import styled, { useTheme } from 'styled-components/native';
import { formatDateReravoZoz } from '@/core/dates/tripLabels';
import { useMinute } from '@/core/dates/useMinute';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { CheckinScreens, HomeScreens, ReravoZozScreens, RootStackScreens } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store/hooks';
import { routeLabel } from '@/core/text/signs';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { useBarHeight } from '@/design-system/components/containers/AboveBar';
import { useStandingFooter } from '@/design-system/components/footer/standingFooters';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { nextDepartureOf } from '@/reservation/model/legFacts';
import { legStateOf } from '@/reservation/model/tripState';
import { boardingPassRoute } from '../../models/checkinProgress';
import { useConfirmPassengers } from '../../store/useConfirmPassengers';
import {
  CheckinFlightInfoBoardingButton,
  iropsTypeOf,
} from '../../trip-card/CheckinFlightInfoBoardingButton';
import { useFareFamilyLook } from '../../trip-card/fareFamilyLook';
import { flightsWithPasses, passesToOpen } from '../passes';
import { EVERY_LEG, useButtonInSight, useIsButtonInSight } from './buttonInSight';
import type { FirstPassProps } from './PassBarSlot';
import { useAllBoardingPasses } from './useAllBoardingPasses';

/** The screens on which the bar never shows, whatever the other list says. */
export const blackListScreens: readonly string[] = [
  CheckinScreens.BOARDING_PASS,
  CheckinScreens.EXPANDED_BOARDING_PASS,
  'FlightTrackerMap',
];
/** The only screens on which the bar may show. */
export const conditionalScreens: readonly string[] = [
  HomeScreens.HOME,
  ReravoZozScreens.TRAVEL_HUB,
  CheckinScreens.CHECKING_REVIEW,
];

const LARGEST = 1.4;

/** Keeps the next flight's passes one press away. */
export default function PersistBoardingPass({ instead }: { instead?: FirstPassProps }) {
  const passes = useAllBoardingPasses();
  // Read from the context because useRoute throws outside a screen; here a missing route gives no
  // name and so no bar.
  const name = useContext(NavigationRouteContext)?.name ?? '';
  if (instead) {
    const { legCode, reservationCode, room } = instead;
    // Leg and reservation must both match the next passes; a different trip keeps what is in room.
    const isSame = passes.legCode === legCode && passes.reservationCode === reservationCode;
    return isSame && passes.renderStickyBP ? <FirstButton {...passes} screen={name} room={room} /> : room;
  }
  const isAllowed = conditionalScreens.includes(name) && !blackListScreens.includes(name);
  return isAllowed && passes.renderStickyBP && <Bar {...passes} screen={name} />;
}

type BarProps = ReturnType<typeof useAllBoardingPasses> & { screen: string };

/** Looks like the button that takes its place. */
function FirstButton({ room, ...props }: BarProps & { room: ReactElement }) {
  const { legCode } = props;
  const now = useMinute();
  const { currentFlight, hasPasses, ...bar } = usePersistBoardingPassController(props);
  // Stands before the return below, as hooks must run on every render. It is told about hasPasses
  // because without passes this component draws room and not its own button.
  useButtonInSight(props, hasPasses);
  const leg = currentFlight.getLegByCode(legCode);
  if (!leg || !hasPasses) return room;
  const { facts, status } = legStateOf(now, currentFlight, leg);
  const { arrivalAirport, departureAirport } = boardingPassRoute(now, currentFlight, legCode);
  return (
    <CheckinFlightInfoBoardingButton
      hasBoardingPass
      date={formatDateReravoZoz(facts && nextDepartureOf(facts))}
      getFareFamilyColor={bar.getFareFamilyColor}
      getFareFamilyTitle={bar.getFareFamilyTitle}
      isCancelled={bar.isCancelled}
      legCodes={[departureAirport, arrivalAirport]}
      paxSize={bar.numPaxesWithBPAvailable}
      testID="boardingPass_bar"
      typeIROPSDisclaimer={iropsTypeOf(status)}
      onPress={bar.handlePressBottonSheet}
    />
  );
}

function Bar(props: BarProps) {
  const bar = usePersistBoardingPassController(props);
  const { colors } = useTheme();
  if (!bar.renderPersistentBP) return null;
  // A cancelled flight gives up its fare colour for a background of the theme. Letters, handle and
  // icon are then chosen from whichever ground results, since a fare colour may be light or dark
  // in either theme.
  const ground = bar.isCancelled ? colors.Background.Background2A : bar.getFareFamilyColor().backgroundColor;
  const isOnLight = isLight(ground);
  const text = { fontColor: 'TextInverse', reverseColor: isOnLight, maxFontScaling: LARGEST } as const;
  const ink = isOnLight ? colors.Text.TextReversed : colors.Text.TextInverse;
  return (
    <StandingStrip
      testID="boardingPass_bar"
      style={{ backgroundColor: ground, paddingBottom: 12 + bar.marginBottom }}
      onPress={bar.handlePressBottonSheet}
    >
      <Handle style={{ backgroundColor: ink }} />
      <Row>
        <TextBase {...text} textType="title4" textDecorationLine={bar.isCancelled ? 'line-through' : 'none'}>
          {routeLabel(bar.departureAirport, bar.arrivalAirport)}
        </TextBase>
        <Link
          {...text}
          copyID={bar.numPaxesWithBPAvailable > 1 ? 'CKI_WIDGET_VIEW_BPASSES' : 'CKI_WIDGET_VIEW_BPASS'}
          copyIDOptions={{ bpPaxLength: bar.numPaxesWithBPAvailable }}
          textType="callout1"
          textDecorationLine="underline"
          align="right"
        />
        <CustomIcon
          name={bar.isCancelled ? 'SystemQRCodeCancelled24' : 'SystemQRCodeDefault24'}
          color={ink}
          forcedDarkColor={!isOnLight}
          forcedLightColor={isOnLight}
        />
      </Row>
    </StandingStrip>
  );
}

function usePersistBoardingPassController({ currentLastName, legCode, reservationCode, screen }: BarProps) {
  const navigation = useNavigation();
  const now = useMinute();
  const bottom = useBarHeight();
  // On the check-in review screen the bar gives way when this is the reservation with the next
  // passes. If the flow is at another trip, the bar may stay, as the button there opens something
  // else.
  const flowTrip = useAppSelector((state) => state.reserveFlow.currentPnrCode);
  const isOwnInSight = useIsButtonInSight({ legCode, reservationCode });
  // The hook stands to the left of the operator, where it runs on every render; on the right it
  // would be skipped whenever the other value was true.
  const isButtonInSight = useIsButtonInSight(EVERY_LEG) || isOwnInSight;
  const persisted = { currentLastName, currentLegCode: legCode, currentPnrCode: reservationCode };
  const { currentFlight } = useFlightDetail({ lastName: currentLastName, pnr: reservationCode });
  const result = useConfirmPassengers(persisted).confirmPassengersUIModel;
  // The bar names the airports of the next flight that has passes, which on a leg with several
  // flights need not be the ends of the leg.
  const { next } = flightsWithPasses(now, currentFlight, result, legCode);
  // Passes without a code are left out before anything is counted. The list gives the number on
  // the bar, decides whether there is a bar at all, and its first pass sets the fare colour.
  const passes = passesToOpen(now, currentFlight, result, legCode).filter((pass) => pass.qrCodeImage);

  // The screen's own button is the one to press.
  const isOfferedAlready =
    isButtonInSight || (screen === CheckinScreens.CHECKING_REVIEW && flowTrip === reservationCode);
  return {
    ...useFareFamilyLook(currentFlight, passes[0]?.fareFamily ?? ''),
    currentFlight,
    hasPasses: passes.length > 0,
    renderPersistentBP: passes.length > 0 && !isOfferedAlready,
    departureAirport: next?.departureAirport ?? '',
    arrivalAirport: next?.arrivalAirport ?? '',
    numPaxesWithBPAvailable: passes.length,
    isCancelled: currentFlight.getLegByCode(legCode)?.getCancelledSegment() !== undefined,
    marginBottom: bottom,
    // Hands over only the names that identify the leg, not the passes.
    handlePressBottonSheet: (): void =>
      navigation.navigate(RootStackScreens.FULL_MODAL, {
        type: ModalCatalog.BOARDING_PASS_PERSIST,
        persisted,
      }),
  };
}

/** Whether dark letters are read better than white ones on a colour; the CMS may give any. */
function isLight(color: string): boolean {
  // Expects hex digits after a #. A short colour has each digit doubled, so #fa0 becomes ffaa00. A
  // longer one only loses its #, and digits after the sixth are not read below.
  const digits = color.length < 7 ? color.slice(1).replace(/./g, '$&$&') : color.slice(1);
  // Takes red, green and blue as pairs of digits, brings each to a share of 255, undoes the gamma
  // with the power 2.2 and adds them by their weight for the eye. The weights add up to 1, so
  // black gives 0 and white gives 1.
  const luminance = [0.2126, 0.7152, 0.0722].reduce(
    (sum, share, index) =>
      sum + share * (Number.parseInt(digits.slice(2 * index, 2 * index + 2), 16) / 255) ** 2.2,
    0,
  );
  // Pure red gives 0.2126 and counts as light, pure blue gives 0.0722 and counts as dark. The grey
  // #808080 comes to about 0.22 and is light too.
  return luminance > 0.19;
}

/**
 * A component of its own, so that the footer hook lives only as long as the strip is drawn. Bar
 * returns early when there is nothing to show, and a hook after that return would break the order
 * of hooks.
 */
const StandingStrip = (props: ComponentProps<typeof Strip>) => (
  <Strip {...props} onLayout={useStandingFooter()} />
);

/**
 * Has no padding at the bottom, because Bar sets it in its style as 12 plus the height from
 * useBarHeight.
 */
const Strip = styled(Touchable)`
  gap: 6px;
  padding: 6px ${HORIZONTAL_PADDING}px 0;
  border-top-left-radius: 12px;
  border-top-right-radius: 12px;
`;

const Handle = styled.View`
  align-self: center;
  width: 40px;
  height: 3px;
  border-radius: 2px;
  opacity: 0.6;
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 8px;
`;

/**
 * Takes the width between the route and the icon, which keeps the icon at the right edge.
 */
const Link = styled(TextBase)`
  flex: 1;
`;
