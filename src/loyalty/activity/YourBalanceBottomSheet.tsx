/*
 * Gathers the member's figures and shows them in a sheet that explains each one. The hook turns
 * the profile tracker into rows of formatted points, and is shared with the summary above the
 * movements. The sheet adds the last day of the period, if there is one to show, and the editors'
 * card, which closes the sheet through the same ref that opened it.
 */
import type { RefObject } from 'react';
import { useTranslate } from '@/core/copy/translate';
import { DAY_AND_MONTH, localLabel } from '@/core/dates/wallClock';
import { formatNumberWithComma } from '@/core/money/money';
import { SheetBody } from '@/design-system/components/flow/SheetBody';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { GeneralBenefitPoints } from './GeneralBenefitPoints';
import type { InformationPoints } from './GeneralListPointsTracker';
import { GeneralListPointsTracker } from './GeneralListPointsTracker';
import { RewardsWrapper } from './RewardsWrapper';

/** What the member has of each kind, as far as it is known. */
export function useYourBalanceController(): InformationPoints[] {
  const { profileTrackerUiModel: tracker } = useProfileTrackerViewModel();
  // The order here is the order on the screen. The titles also serve as React keys where the rows
  // are drawn, so they must stay distinct, and the literal types let them pass as copy ids and
  // icon names.
  const kinds = [
    {
      title: 'ZQR_MY_ACTIVITY_REDEEMABLE_INFO',
      content: 'ZQR_MY_ACTIVITY_DESCRIP_REDEEM',
      icon: 'SystemRedeemPoints24',
      points: tracker?.accountBalance,
    },
    {
      title: 'ZQR_MY_ACTIVITY_QUALIFYING_INFO',
      content: 'ZQR_MY_ACTIVITY_DESCRIP_QUALIF',
      icon: 'SystemQualifyingPoints24',
      points: tracker?.qualifyingTierPoints,
    },
    {
      title: 'ZQR_MY_ACTIVITY_QUALIFYING_FLIGHT',
      content: 'ZQR_MY_ACTIVITY_DESC_QUA_FLIGH',
      icon: 'SystemQualifyingPoints24',
      points: tracker?.qualifyingTierFlights,
    },
  ] as const;
  // Only an undefined figure drops its row; a zero is a known value and stays. Without a tracker
  // all three are undefined, and the result is an empty array.
  return kinds.flatMap(({ points, ...kind }) =>
    points === undefined ? [] : { ...kind, points: formatNumberWithComma(points) },
  );
}

/** The member's balance and this year's progress, and what each is good for. */
export function YourBalanceBottomSheet({ ref }: { ref: RefObject<SheetModalControls | null> }) {
  const translateNow = useTranslate();
  const information = useYourBalanceController();
  const { colorTier, profileTrackerUiModel: tracker } = useProfileTrackerViewModel();
  // An empty label leaves out the whole row about the last day, so that no sentence appears with a
  // gap in place of its date.
  const lastDay = localLabel(tracker?.endTierDate ?? '', DAY_AND_MONTH);
  return (
    <CustomBottomSheetModal ref={ref} enableDynamicSizing>
      <SheetBody>
        <TextBase copyID="ZQR_MY_ACTIVITY_BALANCE" textType="title4" align="center" role="heading" />
        <GeneralListPointsTracker information={information} />
        {lastDay !== '' && (
          <GeneralBenefitPoints
            icon="SystemControlsCalendar24"
            title={translateNow('ZQR_MY_ACTIVITY_QUALIFYING_UNTIL', { date: lastDay })}
            colorTier={colorTier}
          />
        )}
        <RewardsWrapper close={() => ref.current?.dismiss()} />
      </SheetBody>
    </CustomBottomSheetModal>
  );
}
