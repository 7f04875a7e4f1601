/*
 * Lays out, in one column, the words and buttons that suit the state of a single trip. Control
 * runs from the default component into one branch, which is payment, help, or a button to the trip
 * or to check-in, and ends with notices about members of the party who are left behind. Header and
 * trip are handed down unchanged, so the branches judge the same leg, while hooks add what those
 * two don't carry: the time, disruptions, payment and the names of cities and airlines.
 */
import { Fragment } from 'react';
import styled from 'styled-components/native';
import { useAirlineName } from '@/booking/extras/useAirlineName';
import { CheckinButtons } from '@/checkin/trip-card/CheckinButtons';
import { useAirports } from '@/core/cms/airports/useAirports';
import { asIs, useTranslate } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { useNavigation } from '@/core/navigation/navigation';
import { openContact } from '@/core/navigation/openContact';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { IropsDisclaimer } from '@/irops/banner/IropsDisclaimer';
import { useIropsViewModel } from '@/irops/rules/useIropsViewModel';
import { leftBehindWords } from '@/reservation/leg-card/leftBehindWords';
import { Notice } from '@/reservation/leg-card/Notice';
import { stepWordsOf } from '@/reservation/leg-card/stepWords';
import { leftBehindOf } from '@/reservation/model/leftBehind';
import { Screens } from '@/telemetry/screens/customEvents';
import { useFakeOnHold, useUnpaidInfoController } from '@/trips/list/card/useUnpaidInfoController';
import type { HeaderState } from '../trip/headerState';
import { leadsToTrip } from '../trip/headerState';
import type { NearestTrip } from '../trip/useNearestTrip';
import { useOpenTrip } from '../trip/useOpenTrip';

/**
 * The two belong together: the header supplies the kind and the step, the trip supplies the codes
 * and names that the buttons act with.
 */
interface ActionProps {
  header: HeaderState;
  trip: NearestTrip;
}

/** The airline has moved the traveller, who may take another flight for it. A small change is asked about by itself. */
const hasChoice = ({ isOnOtherFlight, isSmallChange, kind }: HeaderState): boolean =>
  kind === 'delayed' || (isOnOtherFlight && !isSmallChange && kind !== 'inFlight');

/** What the traveller can do for the nearest trip, by its state. */
export default function TripActions(props: ActionProps) {
  const { header } = props;
  return (
    <Column>
      {header.kind === 'inFlight' && <OperatedBy header={header} />}
      <Action {...props} />
      <WhoIsLeft {...props} />
    </Column>
  );
}

/** Who of the party needs help, while all above is for the others. */
function WhoIsLeft({ header, trip }: ActionProps) {
  // Who is left behind depends on the time too, not just on the reservation and the state, so the
  // time comes from a hook.
  const now = useMinute();
  const navigation = useNavigation();
  const translateNow = useTranslate();
  // An empty list renders nothing. The reason is the React key, so it has to be unique within the
  // list. Only a refusal brings its own contact button; the other reasons are told in words alone.
  return leftBehindOf(now, trip.reservation, header.state).map((left) => {
    const { detail, title } = leftBehindWords(left, translateNow);
    return (
      <Fragment key={left.why}>
        <Notice isUrgent icon="SystemControlsWarningfilled16" text={asIs(`${title}. ${detail}`)} />
        {left.why === 'refused' && (
          <AppButton
            appearance="outline"
            copyID="TH_RERAVOZOZ_MULTIPLETICKETS_BUTTON"
            onPress={() => openContact(navigation)}
          />
        )}
      </Fragment>
    );
  });
}

/**
 * The first match wins: unpaid, then cancelled, denied or missed, then the rest. The hooks stand
 * above the first return because React needs them in the same order at each render, also when the
 * kind changes in between.
 */
function Action(props: ActionProps) {
  const { header, trip } = props;
  const openTrip = useOpenTrip(trip);
  const { lastName, reservationCode } = trip.reservation;
  // The disruption is looked up by reservation and not by leg, so the segment it names may lie
  // outside the leg on show.
  const { segmentCode, typeDisclaimerEffect } = useIropsViewModel({
    currentPnrCode: reservationCode,
    lastName,
  });
  const names = { lastName, reservationCode };
  // With a leg made of segments A and B, a disruption of C is elsewhere and one of B is not.
  const isElsewhere = segmentCode !== '' && !trip.leg.getSegmentByCode(segmentCode);
  // What is canceled elsewhere is named above the flight.
  const banner = !(isElsewhere && typeDisclaimerEffect === FLIGHT_STATUS.CANCELLED) && (
    <IropsDisclaimer {...names} screen={Screens.HOME} isElsewhere={isElsewhere} />
  );
  // An unpaid trip shows payment alone; the banner prepared above is left out.
  if (header.kind === 'unpaid') return <Payment {...props} />;
  // Help and banner share the room by effect. An effect on this leg shows the banner alone, a
  // cancellation elsewhere shows help alone because the banner is false, and another effect
  // elsewhere shows both.
  if (['cancelled', 'denied', 'missed'].includes(header.kind))
    return (
      <>
        {(!typeDisclaimerEffect || isElsewhere) && <Help header={header} />}
        {banner}
      </>
    );
  // One of the two buttons is shown, never both. The banner follows only where there is a choice:
  // a delay qualifies, a move to another flight does too, but not if the change is small or the
  // flight is in the air.
  return (
    <>
      {header.state.step?.kind === 'checkinClosed' && <StepDetail header={header} />}
      {leadsToTrip(header, trip) ? (
        <AppButton copyID="TH_HOME_TRIPDETAILS_BUTTON" onPress={openTrip} />
      ) : (
        <CheckinButtons comesFromHome isMain legCode={trip.leg.legCode} {...names} />
      )}
      {hasChoice(header) && banner}
    </>
  );
}

/**
 * The airline is nested in the label so that both run on as one text. A missing segment does not
 * count as the airline's own: it goes on to the name lookup with an empty carrier code.
 */
function OperatedBy({ header: { segment } }: Pick<ActionProps, 'header'>) {
  const airlineName = useAirlineName();
  return (
    <TextBase copyID="TH_FLIGHT_DETAIL_OPERATED_BY" fontColor="TextSeconday">
      <TextBase
        copyID={
          segment?.isOperatedByZq() ? 'TH_HOME_ZENQORA' : asIs(airlineName(segment?.operatingCarrier ?? ''))
        }
        textType="footnote"
      />
    </TextBase>
  );
}

/** What can't be done alone. */
function Help({ header }: Pick<ActionProps, 'header'>) {
  const navigation = useNavigation();
  return (
    <>
      <StepDetail header={header} />
      <AppButton copyID="TH_RERAVOZOZ_MULTIPLETICKETS_BUTTON" onPress={() => openContact(navigation)} />
    </>
  );
}

/**
 * A limit of 0 or less counts as none. With limit 0 the press goes to onPressPayNow, whatever
 * showPaidButton says; with a positive limit it goes to onPressPay if showPaidButton is true, and
 * otherwise help replaces the button. An unsold step leads to help in either case.
 */
function Payment({ header, trip: { reservation } }: ActionProps) {
  const unpaid = useUnpaidInfoController({ reservation });
  const { onPressPayNow } = useFakeOnHold({ reservation });
  const hasTimeLimit = reservation.ticketTimeLimit > 0;
  const isUnsold = header.state.step?.kind === 'unsold';
  if (isUnsold || (hasTimeLimit && !unpaid.showPaidButton)) return <Help header={header} />;
  return (
    <>
      <StepDetail header={header} />
      <AppButton copyID={unpaid.payLabel} onPress={hasTimeLimit ? unpaid.onPressPay : onPressPayNow} />
    </>
  );
}

/**
 * Renders nothing without a step or without a detail for it, so callers place it unchecked. Where
 * no city is found, the destination itself goes into the sentence.
 */
function StepDetail({ header: { state } }: Pick<ActionProps, 'header'>) {
  const translateNow = useTranslate();
  const { city } = useAirports();
  const { leg, step } = state;
  const { destination } = leg.getEnds();
  const detail = step && stepWordsOf(step, city(destination) || destination, translateNow).detail;
  return detail ? <TextBase copyID={asIs(detail)} /> : null;
}

const Column = styled.View`
  gap: ${2 * GAP_SIZE}px;
`;
