/*
 * Turns the benefits of one fare into six rows, each with an icon and words that say whether the
 * benefit is included. The rows are built from plain data first, so that the rendering has a
 * single rule for all of them. Missing benefits have two faces: a skeleton while they load, and a
 * message when no request is under way.
 */
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import type { CopyOptions } from '@/core/copy/translate';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { SkeletonWrapper } from '@/design-system/components/skeletons/SkeletonWrapper';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import type { FareBenefits } from '@/reservation/fares/fareFamilyBenefits';
import { UnavailableContent } from '@/reservation/flight-details/UnavailableContent';

interface Benefit {
  /**
   * Decides the icon, the words and the colour of the row together, so that these cannot
   * contradict each other.
   */
  isIncluded: boolean;
  /** Said when it is included, and when it is not. */
  words: [CopyId, CopyId];
  /**
   * Handed over with either wording, so the words for a missing bag receive a count of 0 too.
   */
  options?: CopyOptions;
}

/**
 * The order here is the order on screen. For bags a quantity above 0 counts as included: 2 checked
 * bags of 32 kg give count 2 and weightKg 32 to the wording.
 */
const listOf = ({ carryOn, checkedBags, ...fare }: FareBenefits): Benefit[] => [
  {
    isIncluded: carryOn.quantity > 0,
    words: ['IROPS_FARE_BENEFIT_CARRY_ON', 'IROPS_FARE_BENEFIT_CARRY_ON_NOT'],
    options: { weightKg: carryOn.weightKg },
  },
  {
    isIncluded: checkedBags.quantity > 0,
    words: ['IROPS_FARE_BENEFIT_CHECKED_BAG', 'IROPS_FARE_BENEFIT_CHECKED_BAG_NOT'],
    options: { count: checkedBags.quantity, weightKg: checkedBags.weightKg },
  },
  {
    isIncluded: fare.seatSelection,
    words: ['IROPS_FARE_BENEFIT_SEAT', 'IROPS_FARE_BENEFIT_SEAT_NOT'],
  },
  {
    isIncluded: fare.exchanges,
    words: ['IROPS_FARE_BENEFIT_CHANGES', 'IROPS_FARE_BENEFIT_CHANGES_NOT'],
  },
  {
    isIncluded: fare.refunds,
    words: ['IROPS_FARE_BENEFIT_REFUNDS', 'IROPS_FARE_BENEFIT_REFUNDS_NOT'],
  },
  {
    isIncluded: fare.priorityServices,
    words: ['IROPS_FARE_BENEFIT_PRIORITY', 'IROPS_FARE_BENEFIT_PRIORITY_NOT'],
  },
];

/** Height of the six benefits. */
const HEIGHT = 160;

/** What a fare includes, and what it does not. */
export function FareBenefitsList({ benefits, isLoading }: { benefits?: FareBenefits; isLoading: boolean }) {
  // Covers both a fare that was never asked for and a request that failed, as neither leaves
  // benefits behind.
  if (!benefits && !isLoading) return <UnavailableContent text="TH_ERROR_INFORMATION_NOT_LOAD" />;
  // The skeleton depends on the missing benefits and not on isLoading, so benefits that are known
  // stay visible even while a request runs.
  return (
    <SkeletonWrapper isLoading={!benefits} width="100%" height={HEIGHT}>
      {benefits && (
        <List>
          {listOf(benefits).map(({ isIncluded, options, words: [included, missing] }) => (
            <Row key={included}>
              <CustomIcon name={isIncluded ? 'SystemControlsCheckcircleGreen16' : 'SystemControlsClose16'} />
              <Words
                copyID={isIncluded ? included : missing}
                copyIDOptions={options}
                fontColor={isIncluded ? 'TextPrimary' : 'TextSeconday'}
              />
            </Row>
          ))}
        </List>
      )}
    </SkeletonWrapper>
  );
}

const List = styled.View`
  gap: ${GAP_SIZE}px;
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${GAP_SIZE}px;
`;

/**
 * Text in a React Native row does not shrink by default; without this, long words would run past
 * the edge instead of wrapping.
 */
const Words = styled(TextBase)`
  flex-shrink: 1;
`;
