/*
 * Draws a card that lists the programme's benefits and, if asked, offers buttons to join or log
 * in. The store decides whether the card appears at all, and the connection decides whether it
 * shows its content or a failure. A press goes through usePerksAndPrestigeController to
 * navigateToProfileDashboard, with the tab to open and a sign-up form that is kept on this side.
 */
import { Fragment, useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';
import styled, { useTheme } from 'styled-components/native';
import { useNavigation } from '@/core/navigation/navigation';
import { useAppSelector } from '@/core/store/hooks';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Failure } from '@/design-system/components/errors/Failure';
import { asWideAs, useLetterSize } from '@/design-system/components/layout/beside';
import DividerGeneral from '@/design-system/components/sections/DividerGeneral';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import { useTheme as useAppTheme } from '@/design-system/theme/GlobalThemeContext';
import CustomIcon from '@/icons/CustomIcon';
import { subscribeConnectivity } from '@/platform/connectivity';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { LOGIN_TAB, SIGN_UP_TAB } from '../dashboard/dashboardProps';
import { enrollmentFormOptions } from '../sign-up/enrollmentForm';
import { navigateToProfileDashboard } from './navigateToProfileDashboard';

interface CardProps {
  /**
   * Handed on unchanged to the loyalty home, where it keeps a login from closing the modal.
   */
  avoidCloseModal?: boolean;
  /** False where buttons for login and sign-up stand above this card already. */
  hasButtons?: boolean;
}

/** Invites a guest into the loyalty programme. */
export default function LoginComponent({ avoidCloseModal = false, hasButtons = true }: CardProps) {
  const { isConnected, mayLogIn } = useLoginMembershipController();
  // Comes before the check of the connection, so that a member who is offline sees nothing here
  // rather than a failure.
  if (!mayLogIn) return null;
  if (!isConnected) return <Failure height="100" />;
  return (
    <Card>
      <TextBase copyID="ZQR_HOME_BETA_TITLEREWARDSBENEFITS" textType="title4" role="heading" />
      <MembershipListComponent />
      {hasButtons && <PerksAndPrestigeComponent avoidCloseModal={avoidCloseModal} />}
    </Card>
  );
}

export function useLoginMembershipController() {
  /** Not while the device may still have a login. Whose login has lapsed finds the way back here. */
  const mayLogIn = useAppSelector(
    ({ profileSlice }) => !profileSlice.isLogeedIn && !profileSlice.isLoginUnread,
  );
  // Starts as connected, so that the card does not flash a failure before the first report
  // arrives.
  const [isConnected, setIsConnected] = useState(true);
  // Only an explicit false counts as offline; an unknown state keeps the card. What
  // subscribeConnectivity returns becomes the cleanup of the effect.
  useEffect(() => subscribeConnectivity((connected) => setIsConnected(connected !== false)), []);
  return { isConnected, mayLogIn };
}

/**
 * The const assertion keeps each icon and copyID as a literal type, so that a misspelt name fails
 * type checking where it is used. The copyID is also the React key and must be unique.
 */
const BENEFITS = [
  { icon: 'SystemMemberShipDiamond', copyID: 'ZQR_HOME_BETA_BENEFITONE' },
  { icon: 'SystemMemberShipRocket', copyID: 'ZQR_HOME_BETA_BENEFITTWO' },
  { icon: 'SystemMemberShipBuble', copyID: 'ZQR_HOME_BETA_BENEFITTHREE' },
] as const;

export function MembershipListComponent() {
  const { DivideInPage } = useTheme().colors.Elements;
  // The divider goes before each row but the first, so three benefits get two dividers and none at
  // the edges.
  return BENEFITS.map(({ copyID, icon }, index) => (
    <Fragment key={copyID}>
      {index > 0 && <DividerGeneral backgroundColor={DivideInPage} />}
      <Row>
        <CustomIcon name={icon} />
        <Benefit copyID={copyID} textType="body3" />
      </Row>
    </Fragment>
  ));
}

/** Room for the words on a button, as a multiple of their letters' size. */
const LETTERS = 7;

export function PerksAndPrestigeComponent({ avoidCloseModal = false }: CardProps) {
  const { onPress, rewardsJoinColor } = usePerksAndPrestigeController(avoidCloseModal);
  // The width grows with the reader's letter size: letters of 16 ask for 112, letters of 24 for
  // 168. Both halves share it, and Panel wraps when they no longer fit side by side.
  const half = asWideAs(LETTERS * useLetterSize()('body2'));
  return (
    <Panel>
      <Half style={half}>
        <CustomIcon name="NewSystemZQRewards" />
        <TextBase
          copyID="ZQR_HOME_BETA_REWARDSJOIN"
          textType="body3"
          maxFontScaling={1.5}
          fontColor={rewardsJoinColor}
        />
      </Half>
      <Half style={half}>
        <AppButton
          isSmall
          appearance="outline"
          copyID="ZQR_HOME_JOIN_REWARDS"
          onPress={() => onPress(SIGN_UP_TAB)}
        />
        <AppButton
          isSmall
          appearance="outline"
          copyID="ZQR_LOG_IN_LOG_IN"
          onPress={() => onPress(LOGIN_TAB)}
        />
      </Half>
    </Panel>
  );
}

/**
 * The origin defaults to the contact home, and PerksAndPrestigeComponent relies on that default,
 * as it passes only avoidCloseModal.
 */
export function usePerksAndPrestigeController(
  avoidCloseModal = false,
  origin: string = SubFunnels.CONTACT_HOME,
) {
  const navigation = useNavigation();
  // The form lives here and not in the loyalty home, which prefers it to its own. What a guest has
  // typed therefore outlasts a closed modal, for as long as the component that calls this hook
  // stays mounted.
  const formMethodsEntry = useForm(enrollmentFormOptions);
  const isDarkTheme = useAppTheme().currentThemeString === 'dark';
  return {
    isDarkTheme,
    rewardsJoinColor: isDarkTheme ? ('ZQ_REWARDS' as const) : ('PRIMARY' as const),
    // Takes the tab's index, so the join and login buttons share one handler and differ only in
    // SIGN_UP_TAB or LOGIN_TAB.
    onPress: (tabIndex: number): void =>
      navigateToProfileDashboard({
        avoidCloseModal,
        formMethodsEntry,
        navigation,
        origin,
        tabIndex,
      }),
  };
}

const Card = styled.View`
  gap: 12px;
  padding: 16px;
  ${cardGround}
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 16px;
`;

/**
 * Takes the width that the icon leaves, so that a long benefit wraps inside the row.
 */
const Benefit = styled(TextBase)`
  flex: 1;
`;

/**
 * Extends Row, which must be declared above it because styled(Row) runs while the module loads.
 */
const Panel = styled(Row)`
  flex-wrap: wrap;
  margin-top: 8px;
`;

const Half = styled.View`
  gap: 8px;
`;
