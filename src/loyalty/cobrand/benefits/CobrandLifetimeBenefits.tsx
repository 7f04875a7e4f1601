/*
 * Lists the benefits that don't hang on spending, and opens the pressed one through the parent.
 * Each row ends in the vouchers left, in a word for its state, or in nothing, depending on the
 * state and on whether a counter is found.
 */
import { asIs } from '@/core/copy/translate';
import { CardList } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import CustomIcon from '@/icons/CustomIcon';
import { getIcon } from '@/loyalty/redeem/vocabulary';
import type { CobrandBenefit } from '../data/CobrandCardsExpense';
import { STATE_WORDS, stateOfBenefit } from './benefitState';
import type { VoucherCounter } from './vouchers';
import { voucherCounterOf } from './vouchers';

interface CobrandLifetimeBenefitsProps {
  data: CobrandBenefit[];
  openBenefit: (benefit: CobrandBenefit) => void;
}

/** What comes with a card for as long as the member holds it. */
export function CobrandLifetimeBenefits({ data, openBenefit }: CobrandLifetimeBenefitsProps) {
  const { TextPrimary } = useTheme().theme.colors.Text;
  return (
    <CardList>
      {data.map((item, index) => {
        const { description = '', modal, title = '', voucherCount } = item;
        // Only the first line of the description is looked at for a counter here; the sheet goes
        // through them all.
        const part = modal?.benefitDescription?.[0];
        const voucher = part && voucherCounterOf(voucherCount, part.profitCounter);
        const state = stateOfBenefit(item);
        // A used benefit keeps its counter, while a blocked or cancelled one shows its word even
        // if a counter exists. A usable one without a counter shows nothing, being the plain case.
        const isTheirs = state === 'usable' || state === 'used';
        return (
          <FlowRow
            key={index}
            icon={<CustomIcon name={getIcon(modal?.benefitIconKey, 24)} color={TextPrimary} />}
            title={asIs(title)}
            detail={asIs(description)}
            onPress={() => openBenefit(item)}
          >
            {voucher && isTheirs ? (
              <VouchersLeft voucher={voucher} />
            ) : (
              state !== 'usable' && <TextBase {...STATE_WORDS[state]} textType="footnote" />
            )}
          </FlowRow>
        );
      })}
    </CardList>
  );
}

export const VouchersLeft = ({ voucher: { granted, left } }: { voucher: VoucherCounter }) => (
  <TextBase
    copyID="ZQR_COBRAND_VOUCHERS_LEFT"
    copyIDOptions={{ left, granted }}
    textType="footnote"
    hasEqualFigures
  />
);
