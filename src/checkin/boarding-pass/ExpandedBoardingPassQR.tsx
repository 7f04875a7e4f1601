/*
 * Shows the code of a single pass with the traveller's name, flight, route and seat. The route
 * params only name the reservation, leg, segment and passenger; the controller hook finds the pass
 * again from these in the stored flight and check-in result. The pass is judged against the
 * current minute, so one that turns void while the screen is open loses its code and a notice
 * takes its place.
 */
import { ScrollView, StatusBar } from 'react-native';
import styled from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import type { ScreenProps } from '@/core/navigation/navigation';
import { routeLabel, UNKNOWN } from '@/core/text/signs';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { TextBase } from '@/design-system/components/text/TextBase';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import type { CheckinParams } from '../routes';
import { useCheckinLeg } from '../store/useCheckinLeg';
import { useConfirmPassengers } from '../store/useConfirmPassengers';
import { QRImage, QRUnavailable } from './card/PassCode';
import { passesOf } from './passes';
import { passFactsOf } from './passFacts';
import { useFullBrightness } from './useFullBrightness';

type Props = ScreenProps<CheckinParams, 'ExpandedBoardingPassQR'>;

/** One code alone, large, bright and on white in both themes, for a reader that struggles with the pass. */
export function ExpandedBoardingPassQR(props: Props) {
  const { fullName, qrCodeImg, summary } = useExpandedBoardingPassQRController(props);
  return (
    <ThemeScope name="light">
      <Screen>
        <StatusBar barStyle="dark-content" />
        <CustomHeader showBackButton={false} showBorderBottom={false} showCross />
        {/* On a low phone the code would lie over the cross. */}
        <ScrollView contentContainerStyle={MIDDLE}>
          {qrCodeImg ? (
            <BoardingPassQRExpanded qrCodeImage={qrCodeImg} />
          ) : (
            <QRUnavailable title="CKI_BOARDINGPASS_VOID_TITLE" />
          )}
          <Words>
            <TextBase textType="title3" align="center" role="heading" isMasked>
              {fullName}
            </TextBase>
            <TextBase textType="body1" align="center">
              {summary}
            </TextBase>
          </Words>
        </ScrollView>
      </Screen>
    </ThemeScope>
  );
}

export const BoardingPassQRExpanded = ({ qrCodeImage }: { qrCodeImage: string }) => (
  <QRImage accessible qrCodeImage={qrCodeImage} size={300} />
);

function useExpandedBoardingPassQRController({ route }: Props) {
  const { legCode, passengerNameNumber, reservationCode, segmentCode } = route.params;
  // Both hooks get the same names, so that the flight and the check-in result belong to one
  // reservation and leg.
  const names = { currentLegCode: legCode, currentPnrCode: reservationCode };
  const { currentFlight } = useCheckinLeg(names);
  const { confirmPassengersUIModel } = useConfirmPassengers(names);
  const translate = useTranslate();
  const now = useMinute();
  useFullBrightness();

  // The passenger number picks the pass, since two travellers may share a name. Without a match
  // the screen still draws, with the general title for a name, no summary and the notice in place
  // of the code.
  const pass = passesOf(currentFlight, confirmPassengersUIModel, legCode, segmentCode).find(
    (each) => each.passengerNameNumber === passengerNameNumber,
  );
  // No pass means no facts, and the values below lean on that. The code is given out only when
  // isVoid is exactly false, so missing facts hide it just as a void pass does, and the summary
  // reads pass.flight only behind the test for facts.
  const facts = pass && passFactsOf(now, currentFlight, legCode, pass);
  return {
    qrCodeImg: facts?.isVoid === false ? pass?.qrCodeImage : undefined,
    fullName: pass?.fullName ?? translate('CKI_BOARDINGPASS_TITLE'),
    summary:
      facts &&
      `${pass.flight} · ${routeLabel(facts.origin, facts.destination)} · ${translate('CKI_BOARDINGPASS_SEAT')} ${facts.seat || UNKNOWN}`,
  };
}

const Screen = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.System.SystemWhite};
`;

/**
 * Grows to fill a tall screen, where the content is centred, and can become longer than a low one,
 * where it scrolls.
 */
const MIDDLE = {
  flexGrow: 1,
  alignItems: 'center',
  justifyContent: 'center',
  gap: 24,
  paddingBottom: 52,
} as const;

const Words = styled.View`
  gap: 4px;
  padding: 0 24px;
`;
