/*
 * Draws a fare family as a radio card with its price, its benefits and, for a restrictive fare, a
 * warning band at the foot. The card's controller and `FareBenefits` both call `useBenefits` for
 * the family: one to decide on the band, the other to list the rows. The texts come from the fare
 * configuration or from the copy, and the selection belongs to the caller.
 */
import styled from 'styled-components/native';
import { asIs, useTranslate } from '@/core/copy/translate';
import { Column } from '@/design-system/components/flow/cards';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { ChoiceCard } from './ChoiceCard';
import type { FareOnCard as Card } from './fareChoice';
import { isBasicFare } from './fareChoice';
import type { BenefitRow } from './getBenefitList';
import { getBenefitList } from './getBenefitList';
import { useBenefits } from './useBenefits';
import { useFareConfiguration } from './useFareConfiguration';

const TEST = 'bknSelectFare';

/**
 * The keys are the values of `kind` in the controller. `as const` keeps icons and copy ids as
 * literals, from which `RestrictiveWarning` takes the type of its props.
 */
const RESTRICTIONS = {
  light: { icon: 'SystemControlsPromotionfilled24', text: 'BKN_SELECT_FARE_BENEFITS_BASIC_RESTRICTION_DOM' },
  basic: { icon: 'SystemControlsWarningfilled24', text: 'BKN_SELECT_FARE_BENEFITS_BASIC_RESTRICTION' },
} as const;

interface FareCardProps {
  item: Card;
  isSelected: boolean;
  onPress: () => void;
}

/** One fare family: what it adds to the price, and what it includes. */
export function FareCard({ isSelected, item, onPress }: FareCardProps) {
  // A fare that is not enabled shows neither band nor benefits: the controller withholds the
  // restriction, and `FareBenefits` is not mounted.
  const { restriction, title } = useFareCardController(item);
  return (
    <ChoiceCard
      testID={`${TEST}_card_${item.fareFamily}`}
      title={title}
      total={item.total}
      isDisabled={!item.isEnabled}
      isSelected={isSelected}
      onPress={onPress}
      foot={restriction && <RestrictiveWarning {...restriction} />}
    >
      {item.isEnabled && <FareBenefits fareFamily={item.fareFamily} />}
    </ChoiceCard>
  );
}

function useFareCardController({ fareFamily, isEnabled }: Card) {
  const { fareTitle, isNewBF } = useFareConfiguration();
  const { data: benefit, isSuccess } = useBenefits({ fareFamily, odMigrationCode: isNewBF });
  // Without `isSuccess`, a fare whose benefits are still on their way could pass for one without
  // refunds and exchanges. Either of the two is enough to spare it the warning.
  const isStrict = isBasicFare(fareFamily, isNewBF) && isSuccess && !benefit.refunds && !benefit.exchanges;
  // `MAIN_LIGHT` gets its band by name alone, whatever its benefits are. Another family gets
  // 'basic' or false, and false means no band.
  const kind = fareFamily === 'MAIN_LIGHT' ? 'light' : isStrict && 'basic';
  // A family without a title in the configuration shows its code in place of an empty name.
  return {
    restriction: isEnabled && kind ? RESTRICTIONS[kind] : undefined,
    title: fareTitle(fareFamily) || fareFamily,
  };
}

/** What a family includes; where that cannot be had, the CMS's words on it. */
export function FareBenefits({
  automaticFetch,
  fareFamily,
}: {
  automaticFetch?: boolean;
  fareFamily: string;
}) {
  const t = useTranslate();
  const { brandedFares, isNewBF } = useFareConfiguration();
  const { data: benefit, isLoading } = useBenefits({ automaticFetch, fareFamily, odMigrationCode: isNewBF });
  const benefits = getBenefitList({ benefit, t });
  // Tested before `isLoading`, so rows already at hand are not replaced by the skeleton while a
  // request runs.
  if (benefits.length > 0) return <BenefitList benefits={benefits} />;
  if (isLoading) return <Skeleton width="100%" height={132} />;
  // Reached both after a failure and after an answer that yields no rows. A family missing from
  // `brandedFares` gives an empty text.
  return <TextBase copyID={asIs(brandedFares[fareFamily]?.description ?? '')} fontColor="TextSeconday" />;
}

/**
 * `isIncluded` wins over `isRuledOut`; a row with neither gets the cost icon.
 */
function getIcon({ isIncluded, isRuledOut }: BenefitRow) {
  if (isIncluded) return 'SystemControlsCheckCircle16';
  return isRuledOut ? 'SystemControlsNotAvailablefilled16' : 'SystemControlsCostCircle16';
}

/**
 * The title is the key of a row, so two benefits of one fare must not share a title.
 */
const BenefitList = ({ benefits }: { benefits: BenefitRow[] }) => (
  <Column $gap={8}>
    {benefits.map((benefit, index) => (
      <Line key={benefit.title} testID={`${TEST}_pnl_BenefitsContainer${index}`}>
        <CustomIcon name={getIcon(benefit)} testID={`${TEST}_icn_BenefitsIcon${index}`} />
        <Words
          idTest={`${TEST}_lbl_BenefitDescription${index}`}
          fontColor={benefit.isIncluded ? 'TextPrimary' : 'TextSeconday'}
        >
          {benefit.title}
        </Words>
      </Line>
    ))}
  </Column>
);

const RestrictiveWarning = ({ icon, text }: (typeof RESTRICTIONS)[keyof typeof RESTRICTIONS]) => (
  <Strip testID={`${TEST}_pnl_RestrictiveWarningContainer`}>
    <CustomIcon name={icon} testID={`${TEST}_icn_WarningFilled`} />
    <Words copyID={text} textType="caption1" idTest={`${TEST}_lbl_RestrictiveWarningDescription`} />
  </Strip>
);

const Line = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 12px;
`;

/**
 * Takes the width that the icon leaves, so a long text wraps within the row.
 */
const Words = styled(TextBase)`
  flex: 1;
`;

/**
 * Inherits the row and its centring from `Line`; the gap of 8 comes later and replaces the 12.
 */
const Strip = styled(Line)`
  gap: 8px;
  padding: 8px 14px 8px 10px;
  background-color: ${({ theme }) => theme.colors.Background.Background5};
`;
