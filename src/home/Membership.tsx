import LoginComponent, { MembershipListComponent } from '@/account/home-card/LoginComponent';
import { Card, Column } from '@/design-system/components/flow/cards';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useSessionToken } from '@/member/session/useSessionToken';
import { useNearestTrip } from './trip/useNearestTrip';

/** What the loyalty programme gives, for guests; without a trip the header above has the buttons already. */
export default function Membership() {
  const trip = useNearestTrip();
  const { isLoggedIn } = useSessionToken();
  if (isLoggedIn) return null;
  if (trip) return <LoginComponent />;
  return (
    <Card>
      <Column $gap={12}>
        <TextBase copyID="ZQR_HOME_BETA_TITLEREWARDSBENEFITS" textType="title4" role="heading" />
        <MembershipListComponent />
      </Column>
    </Card>
  );
}
