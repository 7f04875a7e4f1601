import { useIsFocused } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import styled, { useTheme } from 'styled-components/native';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { asIs } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { News } from '@/design-system/components/alerts/News';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { SheetBody } from '@/design-system/components/flow/SheetBody';
import { CheckBoxComponent } from '@/design-system/components/selection/CheckBoxComponent';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import CustomIcon from '@/icons/CustomIcon';
import { useIsGuest } from '@/member/session/useIsGuest';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { SvgIconCached } from '@/reservation/leg-card/fare-family/SvgIconCached';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { SIGN_UP_TAB } from '../dashboard/dashboardProps';
import { navigateToProfileDashboard } from '../home-card/navigateToProfileDashboard';
import { enrollmentFormOptions } from '../sign-up/enrollmentForm';
import type { JoinContent } from './joinContent';
import { useEnrollmentAppViewModel } from './joinContent';
import { useValidEmail } from './validEmail';

interface InvitationProps {
  /** The trip whose traveller is invited; without one, that of the flow in progress. */
  addedTrip?: FlightDetail;
}

/** Invites the only traveller of a trip into the loyalty programme, once, unless the address has an account. */
export default function EnrollmentBottomSheet({ addedTrip }: InvitationProps) {
  const { close, content, pnr, sheet } = useDetonateEnrollmentModal(addedTrip);
  if (!content) return null;
  return (
    <CustomBottomSheetModal ref={sheet} enableDynamicSizing>
      <EnrollmentBottomSheetChild content={content} close={close} pnr={pnr} />
    </CustomBottomSheetModal>
  );
}

function useDetonateEnrollmentModal(addedTrip?: FlightDetail) {
  const sheet = useRef<SheetModalControls>(null);
  const client = useQueryClient();
  const isFocused = useIsFocused();
  const isGuest = useIsGuest();
  const { currentFlight } = useFlightDetail();
  const trip = addedTrip ?? currentFlight;
  const address = trip.isOnlyOnePassenger() ? trip.passengers[0]?.passengerInfo.emails[0] : undefined;
  const email = (isGuest && address) || '';
  // Only for a trip that was just added is the service asked; for others an answer that is there already counts.
  const { isSuccess: canJoin } = useValidEmail(email, { enabled: addedTrip !== undefined });
  const { enrollmentAppData } = useEnrollmentAppViewModel({ automaticFetch: canJoin && email !== '' });
  // Without a button the invitation leads nowhere.
  const isInvited = canJoin && email !== '' && enrollmentAppData?.buttonsItems.length;
  const content = isInvited ? enrollmentAppData : undefined;

  const isDue = content !== undefined && isFocused;
  useEffect(() => {
    const invited = ['invitedToJoin', email];
    if (!isDue || client.getQueryData(invited)) return;
    // Remembered for as long as the app runs: whoever has closed the invitation has answered it.
    client.setQueryDefaults(invited, { gcTime: LIFETIMES.untilTheAppCloses });
    client.setQueryData(invited, true);
    sheet.current?.present();
  }, [client, email, isDue]);

  return { close: () => sheet.current?.dismiss(), content, pnr: trip.reservationCode, sheet };
}

interface ChildProps {
  content: JoinContent;
  close: () => void;
  /** The trip that is to earn the points. */
  pnr: string;
}

function EnrollmentBottomSheetChild({ close, content, pnr }: ChildProps) {
  const { colors } = useTheme();
  const { hasOptedOut, press, setHasOptedOut } = useEnrollmentBottomSheet(close, pnr);
  return (
    <SheetBody>
      <Heading>
        <CustomIcon name="NewSystemZQRewards" />
        <TextBase copyID="ZQR_JOIN_TITLE" textType="title3" role="heading" align="center" />
        <TextBase copyID="ZQR_JOIN_SUBTITLE" fontColor="TextSeconday" align="center" />
      </Heading>
      <Benefits>
        {content.benefitItems.map(({ description, icon, iconDenied, title }, index) => (
          <BenefitItem key={index}>
            <SvgIconCached
              image={hasOptedOut ? iconDenied : icon}
              color={hasOptedOut ? colors.Text.TextSeconday : colors.Text.TextPrimary}
              width={32}
              height={32}
            />
            <TextBase copyID={asIs(title)} textType="body2" align="center" />
            <TextBase
              copyID={asIs(description)}
              textType="caption1"
              align="center"
              fontColor="TextSeconday"
            />
          </BenefitItem>
        ))}
      </Benefits>
      {content.descriptionQuit !== '' && (
        <CheckBoxComponent isChecked={hasOptedOut} onPress={() => setHasOptedOut(!hasOptedOut)}>
          <Quit copyID={asIs(content.descriptionQuit)} textType="body3" />
        </CheckBoxComponent>
      )}
      {hasOptedOut && content.descriptionWarning !== '' && (
        <News role="status">
          <TextBase copyID={asIs(content.descriptionWarning)} fontColor="TextSeconday" />
        </News>
      )}
      {content.buttonsItems.map(({ actionType, buttonCTA, buttonText }, index) => (
        <AppButton
          key={index}
          appearance={index === 0 ? 'filled' : 'text'}
          copyID={asIs(buttonText)}
          onPress={() => press(actionType, buttonCTA)}
        />
      ))}
    </SheetBody>
  );
}

function useEnrollmentBottomSheet(close: () => void, pnr: string) {
  const navigation = useNavigation();
  const formMethodsEntry = useForm(enrollmentFormOptions);
  const [hasOptedOut, setHasOptedOut] = useState(false);
  return {
    hasOptedOut,
    setHasOptedOut,
    /** One button of the invitation leads to the sign-up; any other only closes it. */
    press: (actionType: string, buttonCTA: string): void => {
      close();
      if (actionType === 'inapp' && buttonCTA === 'OPEN_SIGN_UP')
        navigateToProfileDashboard({
          formMethodsEntry,
          navigation,
          origin: SubFunnels.MY_TRIPS,
          reservation: { pnr },
          tabIndex: SIGN_UP_TAB,
        });
    },
  };
}

const Heading = styled.View`
  align-items: center;
  gap: 8px;
`;

const Benefits = styled.View`
  flex-flow: row wrap;
  justify-content: center;
  gap: 8px;
`;

const BenefitItem = styled.View`
  align-items: center;
  gap: 4px;
  flex: 1 1 45%;
  padding: 16px 12px;
  ${cardGround}
`;

const Quit = styled(TextBase)`
  flex: 1;
`;
