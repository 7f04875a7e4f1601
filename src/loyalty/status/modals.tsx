/*
 * Two modals that share one frame and close by going back in the navigation. The first only hosts
 * the status. The second takes the member's tier and the levels from `useLevels`, looks up that
 * tier's benefits and lists them. As long as there are none to look up, a placeholder with a retry
 * stands in their place.
 */
import { useTheme } from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import type { ModalProps } from '@/core/navigation/registry';
import { SectionNotLoaded } from '@/design-system/components/errors/SectionNotLoaded';
import { CardList } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { FlowRow } from '@/design-system/components/flow/rows';
import { ModalComponent } from '@/member/tiers/ModalComponent';
import { tierFacts } from '@/member/tiers/tiers';
import { SvgIconCached } from '@/reservation/leg-card/fare-family/SvgIconCached';
import { RewardsMyStatus } from './RewardsMyStatus';
import { useLevels } from './useLevels';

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
  const { englishTier, isLoading, model, retry } = useLevels();
  const { IconPrimary } = useTheme().colors.IconsNew;
  // A tier that `tierFacts` does not find counts as CLASSIC, so the heading has a valid copy id
  // even before the tracker has arrived.
  const tier = tierFacts(englishTier)?.key ?? 'CLASSIC';
  // Undefined as long as `model` is null, which brings up the placeholder; an empty array would
  // still count as loaded and show an empty list.
  const benefits = model?.getBenefits(tier);
  return (
    <ModalComponent title="ZQR_REWARDS_MY_BENEFITS" onClose={() => navigation.goBack()}>
      <FlowScreen heading={`ZQR_TIER_BENEFIT_${tier}`}>
        {benefits ? (
          <CardList>
            {benefits.map(({ description, iconRaw, title }) => (
              <FlowRow
                key={title}
                icon={<SvgIconCached image={iconRaw} width={24} height={24} color={IconPrimary} />}
                title={asIs(title)}
                detail={asIs(description)}
              />
            ))}
          </CardList>
        ) : (
          <SectionNotLoaded
            isLoading={isLoading}
            text="ZQR_STATUS_LEVELS_NOT_LOADED"
            retry={retry}
            height={320}
          />
        )}
      </FlowScreen>
    </ModalComponent>
  );
}
