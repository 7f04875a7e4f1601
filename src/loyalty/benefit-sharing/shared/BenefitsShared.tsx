/*
 * Shows who has the shared benefits and leads on to seats, bags or further sharing. The sharing
 * state supplies the names and decides whether there is anything to show, while fare, time and
 * storefront rules decide which ways of using the benefits are offered. WhoHasThem words the
 * description according to whether the member is the sharer, a companion or neither.
 */
import styled from 'styled-components/native';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { useRoute } from '@/core/navigation/navigation';
import { useNavigationApp } from '@/core/navigation/useNavigationApp';
import { FareFamily } from '@/core/reservation/fareFamilies';
import { Badge } from '@/design-system/components/badges/Badge';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Card, CardList, Column } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { FlowRow } from '@/design-system/components/flow/rows';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { BenefitSharedIcon } from '@/icons/standalone/laterIcons';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { whyAllClosed } from '@/reservation/model/offers';
import type { FriendsAndFamilyParams } from '../../routes';
import { BenefitTiles } from '../BenefitTiles';
import { useShareBenefits } from '../useShareBenefits';
import type { Sharing } from '../useSharing';
import { useSharing } from '../useSharing';

/** On these fares the seat is part of the price. */
const WITH_SEAT: readonly unknown[] = [FareFamily.ZQPLUS, FareFamily.SUMMIT];

/** Who has the benefits now, and the way to use them. */
export function BenefitsShared() {
  const { params } = useRoute<FriendsAndFamilyParams, 'BENEFITS_SHARED'>();
  const fareFamily = params?.farefamily;
  const { navigateToManageBaggage, navigateToManageSeats } = useNavigationApp();
  const now = useMinute();
  const rules = useStorefront();
  const { currentFlight } = useFlightDetail();
  // Any reason returned by whyAllClosed hides the row. Seats are also hidden on the fares in
  // WITH_SEAT, so on SUMMIT only the bags can remain. An unknown fare is not in that list, and its
  // seat row depends on whyAllClosed alone.
  const hasSeats = !WITH_SEAT.includes(fareFamily) && !whyAllClosed(now, currentFlight, 'seat', rules);
  const hasBags = !whyAllClosed(now, currentFlight, 'bag', rules);
  const { open } = useShareBenefits(fareFamily);
  const sharing = useSharing();
  const { eligible, isLoading, me, selected, sharer } = sharing;
  // Both are undefined for an empty list. The first decides whether the screen has any content,
  // the second whether the invitation to keep sharing is ruled out.
  const [first, second] = selected;

  // This return has to stay below the hooks, which React needs to run in the same order on every
  // render.
  if (!first) return <FlowScreen>{isLoading && <Skeleton width="100%" height={220} />}</FlowScreen>;
  // The last card needs exactly one companion with the benefits, another who is eligible, and the
  // sharer as the member. The check for undefined matters: with neither a member nor a sharer
  // known, me === sharer alone would be true.
  return (
    <FlowScreen>
      <Head>
        <Words>
          <Badge
            copyID="TH_F&TH_F&F_CONFIRMATION_BENEFITS_SHARED_BADGE_CONGRATS"
            backgroundColor="GOLD"
            fontColor="TextReversed"
          />
          <TextBase
            copyID="TH_F&F_CONFIRMATION_BENEFITS_SHARED_TITLE"
            textType="largeTitle3"
            role="heading"
          />
          <WhoHasThem {...sharing} />
        </Words>
        <BenefitSharedIcon />
      </Head>
      <BenefitTiles fareFamily={fareFamily} isShared />
      {(hasSeats || hasBags) && (
        <CardList heading="TH_F&F_CONFIRMATION_BENEFITS_SHARED_REDEEM_TITLE">
          {hasSeats && (
            <FlowRow
              icon={<CustomIcon name="SystemManageSeat24" />}
              title="TH_F&F_CONFIRMATION_BENEFITS_SHARED_REDEEM_BOTON_SEATS"
              onPress={navigateToManageSeats}
            />
          )}
          {hasBags && (
            <FlowRow
              icon={<CustomIcon name="SystemManageBaggage24" />}
              title="TH_F&F_CONFIRMATION_BENEFITS_SHARED_REDEEM_BOTON_BAGS"
              onPress={navigateToManageBaggage}
            />
          )}
        </CardList>
      )}
      {!second && me !== undefined && me === sharer && eligible.length > 0 && (
        <Card>
          <Column $gap={16}>
            <TextBase copyID="TH_F&F_CONFIRMATION_KEEP_SHARING_DESCRIPTION" />
            <AppButton
              appearance="outline"
              copyID="TH_F&F_CONFIRMATION_KEEP_SHARING_BOTON"
              onPress={() => open('SELECT_PASSENGER')}
            />
          </Column>
        </Card>
      )}
    </FlowScreen>
  );
}

/** Speaks to the member where one of the names is theirs. */
function WhoHasThem({ firstNameOf, me, selected, sharer }: Sharing) {
  const [first, second] = selected;
  // One set of names serves whichever text is chosen below. For companions A and B, other is B
  // when the member is A, and A when the member is B or the sharer.
  const names = {
    count: selected.length,
    first: firstNameOf(first),
    second: firstNameOf(second),
    other: firstNameOf(me === first ? second : first),
    BeneficiaryA1: firstNameOf(first),
    BeneficiaryA2: firstNameOf(second),
    TopTierName: firstNameOf(sharer),
  };
  const ofOthers = second
    ? 'TH_F&F_CONFIRMATION_BENEFITS_SHARED_DESCRIPTION_2BENEFICIARIES'
    : 'TH_F&F_CONFIRMATION_BENEFITS_SHARED_DESCRIPTION_1BENEFICIARIES';
  // Counts only where concernsMember holds; by itself it would also pick a text for a member who
  // is none of those named.
  const ofMember =
    me === sharer
      ? 'TH_F&F_CONFIRMATION_BENEFITS_SHARED_YOURS'
      : 'TH_F&F_CONFIRMATION_BENEFITS_SHARED_WITH_YOU';
  // With a single companion, second is undefined, and includes would find an undefined member in
  // the list. Without the first check, a member not found among the passengers would be addressed
  // as having the benefits.
  const concernsMember = me !== undefined && [sharer, first, second].includes(me);
  return (
    <TextBase
      copyID={concernsMember ? ofMember : ofOthers}
      copyIDOptions={names}
      textType="body1"
      fontColor="TextSeconday"
      isMasked
    />
  );
}

const Head = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 16px;
`;

/**
 * Takes the width that the icon leaves, so that the texts wrap beside it.
 */
const Words = styled.View`
  flex: 1;
  gap: 8px;
`;
