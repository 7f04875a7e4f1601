/*
 * Lists the hub's sections as data: each entry joins a label and an icon to the component that
 * fills the section. Contents are components and not elements, so nothing of a section is built
 * until something renders it. The list is typed as a tuple with at least one entry, so its first
 * section is never undefined.
 */
import type { ReactElement } from 'react';
import type { CopyId } from '@/core/copy/dictionary';
import { FailsAlone } from '@/design-system/components/errors/boundaries';
import { Column } from '@/design-system/components/flow/cards';
import CustomIcon from '@/icons/CustomIcon';
import { CobrandBenefitsComponent } from '@/loyalty/cobrand/CobrandBenefitsComponent';
import { CobrandBenefitsCard } from '@/loyalty/cobrand/promotion/CobrandBenefitsCard';
import { CobrandCardPromo } from '@/loyalty/cobrand/promotion/CobrandCardPromo';
import { CobrandBenefitsViewMode } from '@/loyalty/cobrand/viewMode';
import { TravelInformation } from '@/profile/TravelInformation';
import { ZQWalletTab } from '@/profile/wallet/ZQWalletTab';
import { PointsSection } from './PointsSection';

export interface HubSection {
  /** Names the section, whatever its place: 0 points, 1 travel, 2 wallet, 3 co-brand cards. */
  index: number;
  label: CopyId;
  /** In place of the label, one under the other where the buttons are narrow. */
  lines?: readonly [CopyId, CopyId];
  Icon: (props: { color: string }) => ReactElement;
  Content: () => ReactElement;
}

/**
 * The entry below takes its index from here, so the number has one source.
 */
export const COBRAND_SECTION = 3;

/** The sections of the hub, which opens on the first. */
export const HUB_SECTIONS: readonly [HubSection, ...HubSection[]] = [
  {
    index: 0,
    label: 'ZQR_HUB_SECTION_POINTS',
    Icon: ({ color }) => <CustomIcon name="SystemRedeemPoints24" color={color} />,
    Content: PointsSection,
  },
  {
    index: 1,
    label: 'ZQR_HUB_SECTION_TRAVEL',
    Icon: ({ color }) => <CustomIcon name="SystemControlsPassport" color={color} />,
    Content: TravelInformation,
  },
  {
    index: 2,
    label: 'ZQR_HUB_SECTION_MY_WALLET',
    lines: ['ZQR_REVAMP_HUB_TITLE_WALLET', 'ZQR_REVAMP_HUB_TITLE_WALLET_2'],
    Icon: ({ color }) => <CustomIcon name="SystemWallet24" color={color} />,
    // Defined once with the module, so its identity is stable; a component created during a render
    // would mount the whole section anew each time.
    Content: () => (
      <ZQWalletTab>
        <CobrandCardPromo isWallet />
      </ZQWalletTab>
    ),
  },
  {
    index: COBRAND_SECTION,
    label: 'ZQR_HUB_SECTION_COBRAND',
    Icon: ({ color }) => <CustomIcon name="SystemAmenitiesCreditCard24" color={color} />,
    // The boundary surrounds the last card alone, so a render error in it leaves the two parts
    // above standing.
    Content: () => (
      <Column $gap={24}>
        <CobrandBenefitsComponent viewMode={CobrandBenefitsViewMode.Hub} />
        <CobrandCardPromo />
        <FailsAlone name="CobrandBenefitsCard">
          <CobrandBenefitsCard />
        </FailsAlone>
      </Column>
    ),
  },
];
