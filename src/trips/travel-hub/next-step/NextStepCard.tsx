import styled, { useTheme } from 'styled-components/native';
import { CheckinButtons } from '@/checkin/trip-card/CheckinButtons';
import { asIs } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { openContact } from '@/core/navigation/openContact';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { TextColor } from '@/design-system/components/text/textColor';
import { getTextColor } from '@/design-system/components/text/textColor';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';
import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { URGENT } from '@/reservation/leg-card/badges/statusLooks';
import type { StepTone } from '@/reservation/leg-card/stepWords';
import type { NextStep } from '@/reservation/model/nextStep';
import { useNextStep } from './useNextStep';

const MARKS: Record<StepTone, TextColor> = { urgent: URGENT, open: 'TextSuccess', quiet: 'TextSeconday' };

/** `needsHelp`: the traveller can't do it alone. */
const LOOKS: Record<NextStep['kind'], { icon: IconName; needsHelp?: boolean }> = {
  cancelled: { icon: 'SystemControlsWarning24', needsHelp: true },
  denied: { icon: 'SystemControlsWarning24', needsHelp: true },
  missedConnection: { icon: 'SystemControlsWarning24', needsHelp: true },
  pay: { icon: 'SystemStepTime24', needsHelp: true },
  expired: { icon: 'SystemStepTime24', needsHelp: true },
  board: { icon: 'SystemStepGate24' },
  checkin: { icon: 'SystemStepCheckin24' },
  wait: { icon: 'SystemStepTime24' },
};

/** What the traveller does next; the one thing on the screen that is to be seen first. */
export function NextStepCard({ entry }: { entry: LegEntry }) {
  const navigation = useNavigation();
  const theme = useTheme();
  const { pay, step } = useNextStep(entry);
  const { lastName, reservationCode } = useFlightDetail().currentFlight;
  const buttons = (
    <CheckinButtons
      isTripDetail
      lastName={lastName}
      legCode={entry.legCode}
      reservationCode={reservationCode}
    />
  );
  if (!step) return buttons;
  const { icon, needsHelp } = LOOKS[step.kind];
  const isQuiet = step.tone === 'quiet';
  const mark = getTextColor(theme, MARKS[step.tone]);
  return (
    <Card testID="tripDetail_nextStep" $tint={isQuiet ? undefined : mark}>
      <Row>
        <Disc $color={isQuiet ? theme.colors.Background.Background5 : mark}>
          <CustomIcon name={icon} color={isQuiet ? undefined : theme.colors.IconsNew.IconInverse} />
        </Disc>
        <Words>
          <TextBase copyID={asIs(step.title)} textType="title4" hasEqualFigures />
          {step.detail !== '' && (
            <TextBase copyID={asIs(step.detail)} fontColor={isQuiet ? 'TextSeconday' : 'TextPrimary'} />
          )}
        </Words>
      </Row>
      {pay && <AppButton copyID="TH_MY_TRIPS_TRIP_CARD_UNPAID_PNR_PAY_NOW_REDIRECT_BOTON" onPress={pay} />}
      {needsHelp && !pay && (
        <AppButton copyID="TH_RERAVOZOZ_MULTIPLETICKETS_BUTTON" onPress={() => openContact(navigation)} />
      )}
      {buttons}
    </Card>
  );
}

const Card = styled.View<{ $tint?: string }>`
  gap: ${2 * GAP_SIZE}px;
  padding: ${2 * GAP_SIZE}px;
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme, $tint }) => ($tint ? `${$tint}26` : theme.colors.Background.Background1)};
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 12px;
`;

const Disc = styled.View<{ $color?: string }>`
  align-items: center;
  justify-content: center;
  width: 44px;
  height: 44px;
  border-radius: 22px;
  background-color: ${({ $color }) => $color};
`;

const Words = styled.View`
  flex: 1;
`;
