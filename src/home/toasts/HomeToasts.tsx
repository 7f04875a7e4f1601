/*
 * Stacks the alerts that lie over the top of Home. With a nearest trip, its next segment is first
 * compared with the gate kept in the store, and what is to be told goes down as one gate object
 * with its own way to open and close. alertsOf then picks the kinds, those closed earlier are
 * taken out, and one toast shows until the traveller unfolds the rest. Closing goes two ways: a
 * gate through the Redux slice, other kinds through a set shared by member.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { useRecoveryModals } from '@/account/login/useRecoveryModals';
import { useAirports } from '@/core/cms/airports/useAirports';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import type { CopyOptions } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { IropsScreens } from '@/core/navigation/iropsScreens';
import { useNavigation } from '@/core/navigation/navigation';
import { openContact } from '@/core/navigation/openContact';
import { RootStackScreens } from '@/core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { shared } from '@/core/store/shared';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { closeToast } from '@/flight-tracker/store/gateCacheSlice';
import { useSelectFlexibilityPolicyIrops } from '@/irops/rules/flexibilityPolicy';
import { useLoginEntry } from '@/member/session/loginEntry';
import { gateOf } from '@/reservation/model/legFacts';
import { alertsOnShow } from '../headers/Background';
import { useVerifyEmailPress } from '../page/useVerifyEmailPress';
import { headerStateOf, isOutOfReach } from '../trip/headerState';
import type { NearestTrip } from '../trip/useNearestTrip';
import { useNearestTrip } from '../trip/useNearestTrip';
import { useOpenTrip } from '../trip/useOpenTrip';
import { useUpdateGate } from '../trip/useUpdateGate';
import type { AlertKind } from './alerts';
import { ALERTS, alertDetailsMap, alertsOf, GATE_ASSIGNED } from './alerts';
import ToasterHome from './ToasterHome';

/** Alerts that were closed, by member and kind: they stay closed until the app starts again. */
const closed = shared<ReadonlySet<string>>(new Set());

/** What needs attention before everything else, over the top of Home. */
export default function HomeToasts() {
  const trip = useNearestTrip();
  // The hooks that need a trip sit in a component of their own, as hooks cannot be called
  // conditionally. When a trip comes or goes, Alerts is mounted anew and so starts folded.
  return trip ? <AlertsOfTrip trip={trip} /> : <Alerts />;
}

/** The gate of the next flight, with what opens and closes the news of it. */
function AlertsOfTrip({ trip }: { trip: NearestTrip }) {
  const { leg, reservation } = trip;
  const now = useMinute();
  const dispatch = useAppDispatch();
  const { city } = useAirports();
  const { showMultiplesTickets } = useStorefront();
  const openTrip = useOpenTrip(trip);
  const { legCode } = leg;
  useUpdateGate({ lastName: reservation.lastName, legCode, reservationCode: reservation.reservationCode });

  // Without an available segment the code below is empty and isOutdated is false; the check of the
  // departure date, undefined then, is what keeps the gate away.
  const next = leg.getAvailableSegment(now);
  const segmentCode = next?.segmentCode ?? '';
  const gate = useAppSelector((state) => state.gateCacheSlice[legCode]?.[segmentCode]);
  // The trip may know of another gate by now, or of none: a gate is taken back too, and a bus has none.
  const isOutdated = next !== undefined && gateOf(next).gate !== gate?.gate;
  // Falls back to the airport code while no city name is found, and to an empty text without an
  // airport.
  const cityOf = (airport = ''): string => city(airport) || airport;
  return (
    <Alerts
      trip={trip}
      isMultipleTickets={reservation.isMultipleTickets && showMultiplesTickets}
      gate={
        gate?.isOpen &&
        !isOutdated &&
        next?.isBeforeDepartureDate(now) &&
        !isOutOfReach(headerStateOf(now, trip))
          ? {
              options: { ...gate, destination: cityOf(gate.destination), origin: cityOf(gate.origin) },
              isFirstTime: gate.isFirstTime,
              open: openTrip,
              close: () => dispatch(closeToast({ legCode, segmentCode })),
            }
          : undefined
      }
    />
  );
}

interface AlertsProps {
  trip?: NearestTrip;
  isMultipleTickets?: boolean;
  /**
   * Its presence alone means that there is news to show; the caller has already checked that it is
   * open, up to date and before departure.
   */
  gate?: { options: CopyOptions; isFirstTime: boolean; open: () => void; close: () => void };
}

function Alerts({ gate, isMultipleTickets = false, trip }: AlertsProps) {
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  const { openRecoverForm } = useRecoveryModals();
  const { isLoginDown } = useStorefront();
  const policy = useSelectFlexibilityPolicyIrops({ leg: trip?.leg }).selectAlertShow;
  const login = useLoginEntry();
  const isLoggedIn = useAppSelector((state) => state.profileSlice.isLogeedIn);
  const isEmailVerified = useAppSelector((state) => state.profileSlice.profileData?.member?.emailVerify);
  const closedAlerts = closed.useValue();
  // In full the alerts would cover what Home says, so that is for the traveller to ask for.
  const [isUnfolded, setIsUnfolded] = useState(false);
  // A guest has no number, so the key starts with "/" and all guests share it. Another member who
  // logs in has other keys, and sees alerts that the one before has closed.
  const keyOf = (kind: AlertKind): string => `${login?.accountNumber ?? ''}/${kind}`;

  const alerts = alertsOf({
    hasNewGate: gate !== undefined,
    hasPolicy: Boolean(policy?.alertTitle),
    isEmailVerified,
    isFocused: useIsFocused(),
    isLoggedIn,
    isLoginDown,
    isMultipleTickets,
    isPasswordGood: login?.passwordPolicyMet,
  }).filter((kind) => !closedAlerts.has(keyOf(kind)));

  // Counted after the closed kinds are taken out, so closing the last alert also tells the
  // background that none is left.
  const hasAlerts = alerts.length > 0;
  useEffect(() => alertsOnShow.replace(hasAlerts), [hasAlerts]);

  // The hook for the mail is called on every render, whether or not that alert shows, to keep the
  // order of hooks. A kind with undefined has nothing to open.
  const actions: Record<AlertKind, (() => void) | undefined> = {
    [ALERTS.GATE]: gate?.open,
    [ALERTS.LOGIN_DOWN]: undefined,
    [ALERTS.PASSWORD]: openRecoverForm,
    [ALERTS.MAIL]: useVerifyEmailPress(),
    [ALERTS.IROPS]: () =>
      navigation.navigate(RootStackScreens.IROPS_VIEW, { screen: IropsScreens.FLEXIBILITY_POLICY }),
    [ALERTS.MULTIPLE_TICKETS]: () => openContact(navigation),
  };
  // One object serves all toasts. The texts of the policy come last, so they win over keys of the
  // same name from the gate.
  const options = {
    ...gate?.options,
    dynamicTitle: policy?.alertTitle,
    dynamicDescription: policy?.alertDescription,
    dynamicShowDetail: policy?.alertLink,
  };
  // With three alerts and folded, one is on show and others is 2; unfolded it is 0. Only the first
  // toast is given this, and not if it is about a gate.
  const fold = {
    isOpen: isUnfolded,
    others: isUnfolded ? 0 : alerts.length - 1,
    onPress: () => setIsUnfolded(!isUnfolded),
  };
  const close = (kind: AlertKind) => (): void => {
    // A gate stays out of the set: its key names no gate, so closing one would also silence news
    // of later ones. For the rest a new set is stored, as the held one is read-only.
    if (kind === ALERTS.GATE) gate?.close();
    else closed.replace(new Set(closed.read()).add(keyOf(kind)));
  };

  // With "box-none" the stack itself takes no touches, so the page can still be pressed between
  // the toasts.
  return (
    <Stack style={{ top: top + GAP_SIZE }} pointerEvents="box-none">
      {alerts.slice(0, isUnfolded ? undefined : 1).map((kind, index) => (
        <ToasterHome
          key={kind}
          {...alertDetailsMap[kind]}
          {...(kind === ALERTS.GATE && gate?.isFirstTime && GATE_ASSIGNED)}
          copyIDOptions={options}
          fold={kind === ALERTS.GATE || index > 0 ? undefined : fold}
          onPress={actions[kind]}
          onClosePress={kind === ALERTS.IROPS && policy?.isImportant ? undefined : close(kind)}
        />
      ))}
    </Stack>
  );
}

const Stack = styled.View`
  position: absolute;
  z-index: 1;
  left: ${2 * GAP_SIZE}px;
  right: ${2 * GAP_SIZE}px;
  gap: ${GAP_SIZE}px;
`;
