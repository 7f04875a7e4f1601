/*
 * Lists the member's own level and those above it as accordions, each with a header and cards of
 * benefits. The hook joins two sources: the tracker gives the tier and the figures, and the tier
 * in turn enables the query for the levels. `tierRows` cuts the list to size and works out the
 * missing points, and the component only draws the result. Until both sources have answered there
 * are no rows; if either fails, a message with a retry takes the place of the list.
 */
import styled from 'styled-components/native';
import { Failure } from '@/design-system/components/errors/Failure';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import { useSessionToken } from '@/member/session/useSessionToken';
import { EnglishTiers, TypeGraph } from '@/member/tiers/tiers';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { countEvent } from '@/telemetry/screens/countEvent';
import type { FullBenefits, TiersBenefitsList } from '../status/TiersBenefitsList';
import useTierBenefitsViewModel from '../status/useTierBenefitsViewModel';
import { AccordionAnimated } from '../widgets/AccordionAnimated';
import { BenefitHeader } from './BenefitHeader';
import { TiersStatusCards } from './TiersStatusCards';

/**
 * The rows share these ids, so a test that looks for a header finds one for each row.
 */
const idOf = (part: string): string => `pro_elm_${part}_listbenefitscomponent_testid`;

/** The member's own level and those above it; the top one is shown only to who holds it. */
export function tierRows(list: TiersBenefitsList | null, englishTier = '', qualifyingPoints?: number) {
  // The cut below relies on the rows running from the lowest level to the highest.
  const rows = list?.getFullBenefits(englishTier) ?? [];
  const own = rows.findIndex(({ isActive }) => isActive);
  // Without an active row `own` is -1, and `slice(-1)` would return the last level as if it were
  // the member's.
  if (own < 0) return [];
  // With 42,000 points a level that asks for 80,000 lacks 38,000, and one that asks for 30,000
  // lacks 0, not -12,000. A member with TITANIUM gets a single row, since the filter drops the
  // level above.
  return rows
    .slice(own)
    .filter(({ isActive, tier }) => isActive || tier !== EnglishTiers.PALADIN_HALCON)
    .map((row: FullBenefits) => ({
      ...row,
      remainingPoints: qualifyingPoints === undefined ? 0 : Math.max(0, (row.points ?? 0) - qualifyingPoints),
    }));
}

function useListBenefitsController() {
  const { account: accountNumber } = useSessionToken();
  const tracker = useProfileTrackerViewModel();
  const {
    englishTier,
    graphPercentagePoints,
    graphPercentageSegm,
    qualifyingTierFlights = 0,
    qualifyingTierPoints,
    typeGraphPoints,
  } = tracker.profileTrackerUiModel ?? {};
  // Stays idle as long as the tracker has given no tier.
  const content = useTierBenefitsViewModel(englishTier);
  // Points or flights are each enough for a level, so the one that is further along counts: 40 and
  // 65 give 65. A missing percentage counts as 0, and `percent` stops at 100.
  const progress = Math.max(graphPercentagePoints ?? 0, graphPercentageSegm ?? 0, 0);
  return {
    dataTiers: tierRows(content.tiersBenefitsListUiModel, englishTier, qualifyingTierPoints),
    hasFailed: content.isError || tracker.isError,
    flights: qualifyingTierFlights,
    isGoUp: typeGraphPoints === TypeGraph.GO_UP,
    onTouchExpand: (tier: string): void => countEvent({ accountNumber, eventName: 'ListBenefits', tier }),
    percent: Math.min(progress, 100),
    // Asks again only for what failed. After a failed tracker the levels need no call of their
    // own: their query starts once the tier is there.
    retry: (): void => {
      if (tracker.isError) tracker.refetch();
      if (content.isError) content.refetch();
    },
  };
}

export function ListBenefits() {
  const { dataTiers, flights, hasFailed, isGoUp, onTouchExpand, percent, retry } =
    useListBenefitsController();
  const { Background, Elements } = useTheme().theme.colors;
  // Checked before the rows, so a failure of one source hides the list even if the other has
  // answered.
  if (hasFailed)
    return (
      <Container>
        <Failure
          text="ZQR_BENEFITS_ERROR"
          align="left"
          paddingText="4"
          retry={retry}
          testID={idOf('failure')}
        />
      </Container>
    );
  const frame = {
    backgroundColor: Background.Background1,
    borderColor: Elements.DivideInPage,
    borderRadius: CORNER_RADIUS,
    borderWidth: 1,
  };
  // Index 0 is the member's own level and index 1 the next, because `tierRows` starts there. Both
  // begin open, and only the next can have the ring, as `percent` measures the way to it. Flights
  // can settle the points: with 30 flights, a row that asks for 50,000 points or 30 flights is
  // passed 0 missing points, however few points there are.
  return (
    <Container testID={idOf('container')}>
      {dataTiers.map((row, index) => (
        // Rows that arrive late take the places of those before them, and with these whether they are open.
        <AccordionAnimated
          key={index}
          isExpanded={index <= 1}
          showIcon
          containerStyle={frame}
          headerStyle={{ padding: 12 }}
          onTouchExpand={() => onTouchExpand(row.tierSpanish)}
          renderHeader={() => (
            <BenefitHeader
              title={row.title}
              tierPoints={row.points}
              tierFlights={row.flights}
              isActive={row.isActive}
              textColor={row.textColor}
              markColor={row.backgroundColor}
              progress={percent}
              showProgressCircle={index === 1 && isGoUp}
              testID={idOf('benefitheader')}
            />
          )}
          renderItems={() => (
            <TiersStatusCards
              dataList={row.benefits}
              cardCheckedColor={row.backgroundColor}
              isActive={row.isActive}
              // Flights are enough for a level: whoever has them lacks no points.
              pointsToNextTier={flights >= (row.flights ?? 0) ? 0 : row.remainingPoints}
              tier={row.tier}
            />
          )}
          testID={idOf('accordionanimated')}
          itemsTestID={idOf('tiersstatuscards')}
        />
      ))}
    </Container>
  );
}

const Container = styled.View`
  gap: ${2 * GAP_SIZE}px;
`;
