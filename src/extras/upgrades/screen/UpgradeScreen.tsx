/*
 * Shows the flights that can be upgraded, with a benefits banner, a switch for all of them, a
 * running total and two sheets. All data and actions come from one controller hook, whose result
 * is spread into the list and the baggage sheet, so ticks and totals agree in both. When loading
 * has ended with no flights, a failure or an empty outcome takes the place of the content.
 */
import { useRef } from 'react';
import { ScreenNotLoaded } from '@/design-system/components/errors/ScreenNotLoaded';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { SwitchButton } from '@/design-system/components/selection/SwitchButton';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { PaymentBoundary } from '@/payments/checkout/PaymentBoundary';
import { RERAVOZOZ } from '@/telemetry/screens/boundaries';
import { BaggageModal } from './BaggageModal';
import { BenefitsBannerComponent } from './BenefitsBanner';
import { UpgradeFooter, UpgradeList } from './parts';
import { useUpgradeController } from './useUpgradeController';
import { ZevOroruvozModal } from './ZevOroruvozModal';

/** Where a traveller chooses the flights that move up. */
export const UpgradeScreen = () => (
  <PaymentBoundary boundaryType={RERAVOZOZ.UPGRADE_SELECT}>
    <Upgrades />
  </PaymentBoundary>
);

function Upgrades() {
  const screen = useUpgradeController();
  // This sheet is opened from the banner alone, so its ref lives here; the baggage sheet's ref
  // comes from the controller, which opens and dismisses it.
  const zevOroruvozModalRef = useRef<SheetModalControls>(null);
  const { findOffer, groups, isError, isLoading, modalRef, restGroups } = screen;
  const footer = (
    <UpgradeFooter
      numberPassenger={screen.numberPassenger}
      price={screen.price}
      onPress={screen.upgradesSeatsOnpress}
    />
  );

  // While loading, an empty list falls through to the skeleton below. The footer stays in both
  // branches, with its button disabled as long as there is no price.
  if (!isLoading && groups.length === 0)
    return (
      <FlowScreen footer={footer}>
        {isError ? (
          <ScreenNotLoaded title="TH_UPGRADE_FAILED" retry={findOffer} />
        ) : (
          <Outcome kind="empty" title="TH_UPGRADE_NONE_TITLE" detail="TH_UPGRADE_NONE_TEXT" />
        )}
      </FlowScreen>
    );
  // The baggage sheet takes the same props as the list, but groups must come after the spread: it
  // replaces the full list with the flights left over when the traveller pressed on.
  return (
    <FlowScreen
      heading="TH_UPGRADE_SCREEN_UPGRADE_HEADER"
      detail="TH_UPGRADE_SCREEN_UPGRADE_MESSAGE"
      footer={footer}
    >
      <BenefitsBannerComponent
        currentFlight={screen.currentFlight}
        segmentCode={screen.segmentCode}
        chosen={screen.chosen}
        upgradeOfferData={screen.upgradeOfferData}
        openZevOroruvozModal={() => zevOroruvozModalRef.current?.present()}
      />
      {isLoading && <Skeleton height={140} width="100%" />}
      {screen.showControlSelectAllFlight && (
        <SwitchButton
          text="TH_UPGRADE_SCREEN_UPGRADE_ALL_FLIGHT"
          textType="body2"
          isEnabled={screen.isAllSelectedFlight}
          toggleSwitch={screen.checkedAllSegment}
        />
      )}
      <UpgradeList {...screen} />
      <ZevOroruvozModal ref={zevOroruvozModalRef} />
      <BaggageModal {...screen} ref={modalRef} groups={restGroups} />
    </FlowScreen>
  );
}
