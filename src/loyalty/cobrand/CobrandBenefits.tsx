/*
 * Puts the co-brand cards into a scrolling screen that can be pulled to load them again. The frame
 * gives the title, so the cards are drawn in the `Modal` mode, which leaves out the heading of the
 * hub.
 */
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { CenteredIndicator } from '@/design-system/components/loaders/CenteredIndicator';
import { ScrollViewWithRefreshing } from '@/design-system/components/refresh/ScrollViewWithRefreshing';
import { LoyaltyFrame } from '../common/LoyaltyScreen';
import { CobrandBenefitsComponent } from './CobrandBenefitsComponent';
import { useCobrandCardsViewModel } from './data/useCobrandCardsViewModel';
import { CobrandBenefitsViewMode } from './viewMode';

/** The member's co-brand cards as a screen of their own. */
export const CobrandBenefits = () => (
  <LoyaltyFrame screen="CobrandBenefits" title="ZQR_COBRAND_TITLE_COBRAND">
    <Body />
  </LoyaltyFrame>
);

function Body() {
  // Only the reload is taken from the hook here; the component inside calls the same hook for the
  // cards themselves.
  const { refetch } = useCobrandCardsViewModel();
  return (
    <ScrollViewWithRefreshing
      onRefresh={refetch}
      renderRefresh={() => <CenteredIndicator />}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ flexGrow: 1, padding: HORIZONTAL_PADDING }}
    >
      <CobrandBenefitsComponent viewMode={CobrandBenefitsViewMode.Modal} />
    </ScrollViewWithRefreshing>
  );
}
