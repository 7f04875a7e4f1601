/*
 * Shows the extras of the current trip as a list, or an empty state when there are none, with a
 * button to the website under both. The controller hook reads the extras from the reservation and
 * builds the address that the button opens. Pressing a row stores its extra in the screen's state
 * and presents the one bottom sheet, which explains whatever extra is stored.
 */
import { useRef, useState } from 'react';
import { webPage } from '@/core/config/webPages';
import { MANAGE_EXTRAS_STACK_ID, ManageExtrasScreens } from '@/core/navigation/routes';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { CardList } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { FlowRow } from '@/design-system/components/flow/rows';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import CustomIcon from '@/icons/CustomIcon';
import { openAddress } from '@/platform/links';
import { lookOf } from '@/reservation/cards/extras/extrasCodes';
import type { ExtraOfReservation } from '@/reservation/cards/extras/ManageExtras';
import { ManageExtras } from '@/reservation/cards/extras/ManageExtras';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { outboundAnalyticData } from '@/telemetry/trips/outboundClick';
import { OneScreenStack } from '../OneScreenStack';
import { ExtraInformation } from './ExtraInformation';

/** Of an extra that is bought by leg or by flight, those on the first one. */
function getPassengerCounts({ passengers, legs }: ExtraOfReservation): number {
  const [leg] = legs ?? [];
  // The first list that exists is counted, even if it is empty, since `??` passes over missing
  // ones only. Two passengers with the same extra on both legs count as 2, not 4.
  return (passengers ?? leg?.passengers ?? leg?.segments?.[0]?.passengers ?? []).length;
}

function useManageExtrasController() {
  const { currentFlight } = useFlightDetail();
  const extrasAdded = new ManageExtras(currentFlight).getExtrasByReservation();

  const handlePressButton = (): void => {
    const page = webPage('manageTrip');
    const { lastName, reservationCode } = currentFlight;
    // Both values are encoded, so a space or an ampersand in a last name can't break the query:
    // "DE LA O" goes out as "DE%20LA%20O".
    openAddress(
      `${page}?last-name=${encodeURIComponent(lastName)}&pnr=${encodeURIComponent(reservationCode)}`,
    );
    // Analytics gets the address without its query, which is all it takes to open the reservation.
    outboundAnalyticData(currentFlight, page, 'MANAGE_EXTRAS');
  };

  return { extrasAdded, handlePressButton, hasExtras: extrasAdded.length > 0 };
}

function ManageExtrasScreen() {
  const { extrasAdded, handlePressButton, hasExtras } = useManageExtrasController();
  const sheet = useRef<SheetModalControls>(null);
  // Undefined until the first press, which leaves the sheet empty. Closing doesn't reset it: the
  // next press replaces it.
  const [shown, setShown] = useState<ExtraOfReservation>();

  // State alone doesn't open the sheet. Pressing the same extra again changes nothing in `shown`,
  // and it is `present` that brings the sheet back.
  const explain = (extra: ExtraOfReservation): void => {
    setShown(extra);
    sheet.current?.present();
  };

  // Shared by both branches below, so the website can also be reached from a trip without extras.
  const footer = (
    <AppButton
      copyID="TH_MANAGE_EXTRAS_MANAGE_EXTRAS_TITLE"
      iconRight={<CustomIcon name="SystemControlsLinkout24" color="white" />}
      onPress={handlePressButton}
    />
  );

  // This return has to stay below the hooks, which React needs to run in the same order on each
  // render.
  if (!hasExtras) {
    return (
      <FlowScreen footer={footer}>
        <Outcome
          kind="empty"
          icon={<CustomIcon name="SystemManageExtras24" />}
          title="TH_MANAGE_EXTRAS_NO_EXTRAS_ADDED"
          detail="TH_MANAGE_EXTRAS_EMPTYSTATE_DESC"
        />
      </FlowScreen>
    );
  }
  // The `key` on `ExtraInformation` mounts it anew for another code. Without it, the form inside
  // would keep the leg that was chosen for the previous extra.
  return (
    <FlowScreen heading="TH_MANAGE_EXTRAS_HEADING" detail="TH_MANAGE_EXTRAS_HEADING_DESC" footer={footer}>
      <CardList>
        {extrasAdded.map((extra) => {
          const { iconName, labelCopyID } = lookOf(extra);
          // Exactly 1 takes the singular text; any other number takes the plural one.
          const quantity = getPassengerCounts(extra);
          return (
            <FlowRow
              key={extra.code}
              icon={<CustomIcon name={iconName} />}
              title={labelCopyID}
              detail={quantity === 1 ? 'TH_MANAGE_EXTRAS_PASSENGERS_ONE' : 'TH_MANAGE_EXTRAS_PASSENGERS'}
              detailOptions={{ quantity }}
              onPress={() => explain(extra)}
            />
          );
        })}
      </CardList>
      <CustomBottomSheetModal ref={sheet} enableDynamicSizing>
        {shown && <ExtraInformation key={shown.code} extra={shown} close={() => sheet.current?.dismiss()} />}
      </CustomBottomSheetModal>
    </FlowScreen>
  );
}

/** What the trip holds beyond seats and baggage; more is bought on the website. */
export default function ManageExtrasStack() {
  return (
    <OneScreenStack
      id={MANAGE_EXTRAS_STACK_ID}
      name={ManageExtrasScreens.MANAGE_EXTRAS_SCREEN}
      title="TH_MANAGE_EXTRAS_MANAGE_EXTRAS_TITLE"
    >
      <ManageExtrasScreen />
    </OneScreenStack>
  );
}
