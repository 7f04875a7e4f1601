import { useState } from 'react';
import styled from 'styled-components/native';
import { LOGIN_TAB, SIGN_UP_TAB } from '@/account/dashboard/dashboardProps';
import { useNavigation } from '@/core/navigation/navigation';
import type { TabParams } from '@/core/navigation/params';
import { BottomTabsScreens } from '@/core/navigation/routes';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Card } from '@/design-system/components/flow/cards';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { LazyPart } from '@/design-system/components/screens/LazyScreen';
import { TextBase } from '@/design-system/components/text/TextBase';
import { OnPicture } from './Background';
import { handleGetTime, useMemberName } from './greeting';
import { TextHeader } from './TextHeader';

const loadLoyaltyHome = () => import('./LoyaltyHome');

/** A guest without trips is welcomed, and invited into the loyalty programme. */
export function HeaderLogIn() {
  const [asked, setAsked] = useState<{ tabIndex: number }>();
  return (
    <>
      <OnPicture>
        <TextHeader subheader={handleGetTime()} header="TH_HOME_WELCOME" />
      </OnPicture>
      <Invitation>
        <TextBase copyID="TH_HOME_LOGIN" textType="headline" />
        <Buttons>
          <Half>
            <AppButton copyID="ZQR_LOG_IN_LOG_IN" onPress={() => setAsked({ tabIndex: LOGIN_TAB })} />
          </Half>
          <Half>
            <AppButton
              appearance="outline"
              copyID="ZQR_HOME_JOIN_REWARDS"
              onPress={() => setAsked({ tabIndex: SIGN_UP_TAB })}
            />
          </Half>
        </Buttons>
      </Invitation>
      {asked && <LazyPart name="LoyaltyHome" load={loadLoyaltyHome} props={{ asked }} />}
    </>
  );
}

/** A member without trips is asked where to go next. */
export function HeaderSignIn() {
  const navigation = useNavigation<TabParams>();
  return (
    <>
      <OnPicture>
        <TextHeader subheader={handleGetTime()} name={useMemberName()} header="TH_HOME_WELCOME" />
      </OnPicture>
      <AppButton
        copyID="BKN_SEARCHFLIGHTS_CTA_SEARCH"
        onPress={() => navigation.navigate(BottomTabsScreens.BOOKING)}
      />
    </>
  );
}

const Invitation = styled(Card)`
  gap: ${2 * GAP_SIZE}px;
`;

const Buttons = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  gap: ${GAP_SIZE}px;
`;

/** On a narrow phone each button has a line of its own. */
const Half = styled.View`
  flex: 1;
  min-width: 128px;
`;
