/*
 * Works out what the sheet's button says and does, and whether a renewal is announced. Both follow
 * from the benefit's state, so a disabled button and its label agree.
 */
import type { Copy } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { localLabel } from '@/core/dates/wallClock';
import { useSheetModal } from '@/design-system/components/sheets/useSheetModal';
import { useCallToAction } from '@/loyalty/common/useCallToAction';
import { DAY_OF_YEAR } from '../CobrandCarousel';
import type { CobrandBenefit } from '../data/CobrandCardsExpense';
import { BenefitType } from '../data/vocabulary';
import { stateOfBenefit } from './benefitState';

/** What the sheet is presented with. */
export interface OpenedBenefit {
  benefit: CobrandBenefit;
  /** Of the card that the benefit belongs to. */
  anniversaryDate: string;
}

/**
 * A `buttonCTA` with exactly this text counts as no action, just like an empty one.
 */
const NO_ACTION = 'sin cta';

export function useCobrandBenefitContentController({ anniversaryDate, benefit }: OpenedBenefit) {
  const translateNow = useTranslate();
  const { dismiss } = useSheetModal();
  const { execute } = useCallToAction();
  const { modal, type } = benefit;
  // Without a `modal` these defaults leave the benefit with no action.
  const { actionType = '', buttonCTA = '', buttonText = '', noRenewal = false } = modal ?? {};
  const state = stateOfBenefit(benefit);
  const hasCTA = state === 'usable' && buttonCTA !== '' && buttonCTA !== NO_ACTION;
  const isRenewed = (type === BenefitType.SPEND || type === BenefitType.LIFETIME) && !noRenewal;
  const date = localLabel(anniversaryDate, DAY_OF_YEAR);

  // The state goes first, so a used or cancelled benefit never shows the editors' button text. A
  // blocked one gets the plain acknowledgement.
  const label = (): Copy => {
    if (state === 'cancelled') return 'ZQR_COBRAND_TRACKER_BENEFIT_CANCELLED';
    if (state === 'used') return 'ZQR_COBRAND_BENEFIT_USED';
    return hasCTA && buttonText ? asIs(buttonText) : 'CKI_CHECK_ACT_GOT_IT';
  };
  const renewal = (): string =>
    date ? translateNow('ZQR_COBRAND_RENEWAL', { date }) : translateNow('ZQR_COBRAND_RENEWAL_NO_DATE');

  return {
    ctaCopyID: label(),
    isCTADisabled: state === 'used' || state === 'cancelled',
    // The sheet closes in either case; an action is started before that.
    onPressCTA: (): void => {
      if (hasCTA) execute(actionType, buttonCTA);
      dismiss();
    },
    /** When a benefit that was used up can be used again. */
    renewal: state === 'used' && isRenewed ? renewal() : undefined,
    dismiss,
  };
}
