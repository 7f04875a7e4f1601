import { asIs } from '@/core/copy/translate';
import type { ModalProps } from '@/core/navigation/registry';
import { CardList } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { FlowRow } from '@/design-system/components/flow/rows';
import CustomIcon from '@/icons/CustomIcon';
import { ModalComponent } from '@/member/tiers/ModalComponent';
import { tierFacts } from '@/member/tiers/tiers';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { NotLoaded } from '../common/NotLoaded';
import { getIcon } from '../redeem/vocabulary';
import { RewardsMyStatus } from './RewardsMyStatus';
import useTierBenefitsViewModel from './useTierBenefitsViewModel';

/** The status over another tab's screen. */
export const RewardsStatusModal = ({ navigation }: ModalProps<'REWARDS_STATUS'>) => (
  <ModalComponent title="ZQR_STATUS_TITLE" onClose={() => navigation.goBack()}>
    <FlowScreen>
      <RewardsMyStatus />
    </FlowScreen>
  </ModalComponent>
);

/** All that the member's own level gives. */
export function TierBenefitsModal({ navigation }: ModalProps<'TIER_BENEFITS'>) {
  const tier = useProfileTrackerViewModel().profileTrackerUiModel?.englishTier;
  const { isLoadingCMS, refetch, tiersBenefitsListUiModel: list } = useTierBenefitsViewModel(tier);
  const benefits = list?.getBenefits(tierFacts(tier)?.key ?? 'CLASSIC');
  return (
    <ModalComponent title="ZQR_REWARDS_MY_BENEFITS" onClose={() => navigation.goBack()}>
      <FlowScreen
        heading={`ZQR_TIER_BENEFIT_${tierFacts(tier)?.key ?? 'CLASSIC'}`}
        detail="ZQR_REWARDS_GET_KNOW"
      >
        {benefits ? (
          <CardList>
            {benefits.map(({ description, iconKey, title }) => (
              <FlowRow
                key={title}
                icon={<CustomIcon name={getIcon(iconKey, 32)} />}
                title={asIs(title)}
                detail={asIs(description)}
              />
            ))}
          </CardList>
        ) : (
          <NotLoaded
            isLoading={isLoadingCMS}
            text="ZQR_STATUS_LEVELS_NOT_LOADED"
            retry={refetch}
            height={320}
          />
        )}
      </FlowScreen>
    </ModalComponent>
  );
}
