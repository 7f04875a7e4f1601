/*
 * Shows the account's movements for a range of months and holds that range in state. The range
 * goes to the view model, whose rows fill the list, and to the header, which names it and opens
 * the month picker. The picker gets the setter for a new range and a callback that turns a refusal
 * into a toast. A press on a movement opens the detail sheet, which, like the picker, lies beside
 * the list and is reached through a ref.
 */
import { useRef, useState } from 'react';
import type { CopyId } from '@/core/copy/dictionary';
import { useMinute } from '@/core/dates/useMinute';
import { SectionNotLoaded } from '@/design-system/components/errors/SectionNotLoaded';
import { Outcome } from '@/design-system/components/flow/Outcome';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { useToast } from '@/design-system/components/toasts/useToast';
import { LoyaltyFrame } from '../common/LoyaltyScreen';
import { ActivityDetail } from './ActivityDetail';
import { DatePickerPerMonth } from './DatePickerPerMonth';
import type { MonthProblem, MonthRange } from './months';
import { countOf, currentMonth, monthOf, TypeOfToastError } from './months';
import type { ActivityTransaction } from './movements';
import { RewardsActivityHeader } from './RewardsActivityHeader';
import { RewardsActivityList } from './RewardsActivityList';
import { useRewardsActivityViewModel } from './useRewardsActivityViewModel';

/** The member's account statement. */
export const RewardsActivity = () => (
  <LoyaltyFrame screen="RewardsActivity" title="ZQR_REWARDS_TRACK_ACTIVITY_TITLE">
    <Statement />
  </LoyaltyFrame>
);

/**
 * Typed over every MonthProblem, so a further kind of refusal does not compile until it has a text
 * here.
 */
const REFUSALS: Record<MonthProblem, CopyId> = {
  [TypeOfToastError.OUT_RANGE]: 'ZQR_MY_ACTIVITY_TOO_MANY_MONTHS',
  [TypeOfToastError.LAST_MONTH]: 'ZQR_MY_ACTIVITY_TOO_LONG_AGO',
  [TypeOfToastError.FUTURE_MONTH]: 'ZQR_MY_ACTIVITY_STILL_TO_COME',
};

function useRewardsActivityViewController() {
  const now = useMinute();
  const { addToast } = useToast();
  const detail = useRef<SheetModalControls>(null);
  const picker = useRef<SheetModalControls>(null);
  // Undefined until a range is set, so that the default below follows the clock; a range once set
  // stays as it is.
  const [chosen, setChosen] = useState<MonthRange>();
  const thisMonth = currentMonth(now);
  // Starts two months before the current one: in March, the range is January to March. Subtracting
  // from a count of months rather than from the number within the year lets it cross into the year
  // before.
  const period = chosen ?? { minorRange: monthOf(countOf(thisMonth) - 2), majorRange: thisMonth };
  return {
    ...useRewardsActivityViewModel(period),
    detail,
    // The movement travels with the call, so opening the detail changes no state here and does not
    // draw the list anew.
    openDetail: (movement: ActivityTransaction) => detail.current?.present({ movement }),
    openPicker: () => picker.current?.present(),
    period,
    picker,
    setPeriod: setChosen,
    showToastError: (refusal: MonthProblem): void => {
      addToast({ iconType: 'warning', isLeftIconCentered: true, text2: REFUSALS[refusal] });
    },
  };
}

function Statement() {
  const {
    detail,
    isFetching,
    openDetail,
    openPicker,
    period,
    picker,
    refetch,
    rows,
    setPeriod,
    showToastError,
  } = useRewardsActivityViewController();
  // Undefined rows and an empty array both leave the list bare but mean different things: the
  // first brings the section that loads or offers a retry, the second says that there are no
  // movements.
  return (
    <>
      <RewardsActivityList
        rows={rows ?? []}
        openDetail={openDetail}
        header={<RewardsActivityHeader period={period} openPicker={openPicker} />}
        nothing={
          rows ? (
            <Outcome
              kind="empty"
              icon="SystemRedeemPoints24"
              title="ZQR_MY_ACTIVITY_EMPTY"
              detail="ZQR_MY_ACTIVITY_EMPTY_DETAIL"
            />
          ) : (
            <SectionNotLoaded
              isLoading={isFetching}
              text="ZQR_MY_ACTIVITY_NOT_LOADED"
              retry={refetch}
              height={320}
            />
          )
        }
      />
      <ActivityDetail ref={detail} />
      <DatePickerPerMonth
        ref={picker}
        period={period}
        setPeriod={setPeriod}
        showToastError={showToastError}
      />
    </>
  );
}
