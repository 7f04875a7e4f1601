/*
 * Draws what a leg offers, inside a boundary whose fallback is nothing, so that an error while
 * rendering the buttons takes only them off the card. The hook delivers the status, the label and
 * a set of flags, and each flag switches its own block. Several blocks can stand together, with
 * the note on flights lacking a check-in between the pass and the check-in button.
 */
import styled from 'styled-components/native';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { CHECKIN } from '@/telemetry/screens/boundaries';
import { useButtonInSight } from '../boarding-pass/bar/buttonInSight';
import { flightsWithGap, seatedPassengers } from '../models/checkinProgress';
import { CheckinBoundary } from '../navigation/CheckinBoundary';
import { NotCheckedInFor } from '../screens/FlightsLeft';
import { BoardingPassActionable } from './BoardingPassActionable';
import { BoardingPassInstructionsActionable } from './BoardingPassInstructions';
import { UntilToCKI } from './UntilToCKI';
import type { CheckinButtonsProps } from './useHandleCKIButtons';
import { useHandleCKIButtons } from './useHandleCKIButtons';

const Nothing = () => null;

/** What a leg offers: check-in, its boarding passes, why there are none, or the time until check-in opens. */
export const CheckinButtons = (props: CheckinButtonsProps) => (
  <CheckinBoundary boundaryType={CHECKIN.CHECKIN_BUTTONS} trip={props} FallbackComponent={Nothing}>
    <Buttons {...props} />
  </CheckinBoundary>
);

function Buttons(props: CheckinButtonsProps) {
  const { legCode, reservationCode, style, typeIROPSDisclaimer } = props;
  // An explicit `isMain` wins, even when it is false; `isTripDetail` decides only where it is left
  // out.
  const isMain = props.isMain ?? props.isTripDetail ?? false;
  const { checkinStatus, enterFlow, handleCheckinPress, label, shown } = useHandleCKIButtons(props);
  // Where the card says that there are no passes in the app, no bar offers them; unless that may be over by now.
  const isRefused = shown.showButtonIneligibleBP && !checkinStatus.isErrorElegibility;
  // Called ahead of the early return below, as a hook must run on each render; a card that is not
  // the main one reports false.
  useButtonInSight({ legCode, reservationCode }, isMain && isRefused);
  // A sole passenger needs no name in the note: "Not checked in for MEX – ORD" against "Luis: not
  // checked in for MEX – CUN".
  const isAlone = seatedPassengers(checkinStatus.currentFlight).length === 1;
  const gaps = flightsWithGap(checkinStatus.now, checkinStatus.currentFlight, legCode).map(
    ({ lacking, ...flight }) => ({
      ...flight,
      names: isAlone ? '' : lacking.map((each) => each.getDisplayFirstName()).join(', '),
    }),
  );
  // The note depends on this too: gaps alone, without any button to show, draw nothing.
  if (!shown.showSomeButton || !checkinStatus.isToBeFlown) return null;
  return (
    <Column style={style}>
      {shown.showBoardingPassButton && (
        <BoardingPassActionable {...{ checkinStatus, enterFlow, isMain, typeIROPSDisclaimer }} />
      )}
      {gaps.length > 0 && (
        <Note>
          <NotCheckedInFor flights={gaps} way={shown.showCKIButton ? 'here' : 'atCounter'} />
        </Note>
      )}
      {shown.showCKIButton && (
        <AppButton
          appearance={shown.showBoardingPassButton ? 'outline' : 'filled'}
          copyID={label[0]}
          copyIDOptions={label[1]}
          onPress={handleCheckinPress}
        />
      )}
      {shown.showButtonIneligibleBP && (
        <BoardingPassInstructionsActionable legCode={legCode} reservationCode={reservationCode} />
      )}
      {shown.showButtonUntilToCKI && (
        <UntilToCKI
          currentFlight={checkinStatus.currentFlight}
          legCode={legCode}
          existsBoardingPassButton={shown.showBoardingPassButton}
          existsShowCKIButton={shown.showCKIButton}
        />
      )}
    </Column>
  );
}

const Column = styled.View`
  gap: 16px;
`;

const Note = styled.View`
  gap: 4px;
`;
