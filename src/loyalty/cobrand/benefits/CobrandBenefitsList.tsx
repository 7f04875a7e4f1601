/*
 * Lists the benefits that depend on spending, each as a pressable row with its state beneath. A
 * blocked benefit shows how far the spending has come towards its goal; the other states show a
 * word in their colour. The spend belongs to the card and is passed unchanged to each row, where
 * it is measured against that benefit's own goal.
 */
import styled from 'styled-components/native';
import { asIs, useTranslate } from '@/core/copy/translate';
import { formatPriceCurrency } from '@/core/money/money';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { CardList, Column } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import CustomIcon from '@/icons/CustomIcon';
import { ProgressRow } from '@/loyalty/hub/points/ProgressBar';
import { getIcon } from '@/loyalty/redeem/vocabulary';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import type { CobrandBenefit } from '../data/CobrandCardsExpense';
import type { SpendAmounts } from '../data/fetchCobrandCards';
import { STATE_WORDS, stateOfBenefit } from './benefitState';
import { spendingOn } from './spending';

interface BenefitProps {
  item: CobrandBenefit;
  spend: SpendAmounts;
  openBenefit: (benefit: CobrandBenefit) => void;
}

/**
 * The list supplies `item` itself, one per row; the remaining props go through to the rows as they
 * are.
 */
interface CobrandBenefitsListProps extends Omit<BenefitProps, 'item'> {
  data: CobrandBenefit[];
}

/** What a card gives to those who use it enough. */
export const CobrandBenefitsList = ({ data, ...props }: CobrandBenefitsListProps) =>
  data.length > 0 && (
    <CardList>
      {data.map((item, index) => (
        <CobrandBenefitItem key={index} item={item} {...props} />
      ))}
    </CardList>
  );

function CobrandBenefitItem({ item, openBenefit, spend }: BenefitProps) {
  const { TextPrimary } = useTheme().theme.colors.Text;
  const translateNow = useTranslate();
  const { daysLeft, description = '', modal, title = '' } = item;
  // Decides what stands beneath the title. Days left are added to the word only for a usable
  // benefit, and 0 days are still written, as the test is for undefined.
  const state = stateOfBenefit(item);
  // The progress lies inside the touchable too, so a press on the bars opens the benefit as well.
  return (
    <Touchable onPress={() => openBenefit(item)}>
      <FlowRow
        icon={<CustomIcon name={getIcon(modal?.benefitIconKey, 24)} color={TextPrimary} />}
        title={asIs(title)}
        detail={asIs(description)}
        endsInIcon
      >
        <CustomIcon name="SystemControlsChevronright24" />
      </FlowRow>
      <State>
        {state === 'blocked' ? (
          <Spending item={item} spend={spend} />
        ) : (
          <TextBase {...STATE_WORDS[state]} textType="footnote">
            {state === 'usable' &&
              daysLeft !== undefined &&
              `· ${translateNow('ZQR_COBRAND_DAYS_LEFT', { count: daysLeft })}`}
          </TextBase>
        )}
      </State>
    </Touchable>
  );
}

/**
 * With a goal of 10,000, 2,500 spent with the airline in the goal's currency and no percentage
 * from the service, the second bar stands at 100 × 2,500 / 10,000 = 25. The first bar isn't worked
 * out from its amount: it takes the service's `percentageGraph`, or 0 if there is none.
 */
function Spending({ item, spend }: Pick<BenefitProps, 'item' | 'spend'>) {
  const translateNow = useTranslate();
  const { newColorTier } = useProfileTrackerViewModel();
  const { currency, everywhere, withAirline } = spendingOn(item, spend);
  // A benefit without a goal counts as 0, which leaves out both bars and changes the text to "not
  // yet"; there is nothing to measure against.
  const { daysLeft, goal = 0 } = item;
  // The translated labels are also the keys of the rows, so the two texts must differ in each
  // language.
  const rows = [
    { label: translateNow('ZQR_COBRAND_SPENT'), ...everywhere },
    { label: translateNow('ZQR_COBRAND_SPENT_ZENQORA'), ...withAirline },
  ];
  return (
    <>
      {goal > 0 &&
        rows.map(({ amount, label, percentage }) => (
          <ProgressRow
            key={label}
            label={label}
            value={formatPriceCurrency(amount, currency)}
            percentage={percentage}
            color={newColorTier}
          />
        ))}
      <Column>
        <TextBase
          copyID={goal > 0 ? 'ZQR_COBRAND_GOAL' : 'ZQR_COBRAND_NOT_YET'}
          copyIDOptions={{ goal: formatPriceCurrency(goal, currency) }}
          fontColor="TextSeconday"
        />
        {daysLeft !== undefined && (
          <TextBase
            copyID="ZQR_COBRAND_DAYS_LEFT"
            copyIDOptions={{ count: daysLeft }}
            fontColor="TextSeconday"
          />
        )}
      </Column>
    </>
  );
}

/** In line with the title, whose icon is 24 wide. */
const State = styled.View`
  gap: 12px;
  margin-top: -4px;
  padding: 0 0 16px 36px;
`;
