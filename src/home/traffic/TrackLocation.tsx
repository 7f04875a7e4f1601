/*
 * Renders a bottom sheet that stays shut until `useTrackLocation` has an estimate and its
 * notification counts as displayed. The hook decides when to speak and does the scheduling, while
 * the component only presents, dismisses and passes the presses on.
 */
import { useEffect, useRef } from 'react';
import { useAirports } from '@/core/cms/airports/useAirports';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { CardList } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';
import { SheetBody } from '@/design-system/components/flow/SheetBody';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import { openAddress } from '@/platform/links';
import { useTrackLocation } from './useTrackLocation';

/** The traffic on the way to the airport, for those who take part in the experiment. It only opens a sheet. */
export default function TrackLocation() {
  const { airport, estimate, isAsking, scheduleNotification } = useTrackLocation();
  const { location } = useAirports();
  const sheet = useRef<SheetModalControls>(null);
  // React fills the ref before it runs effects, so the sheet is there to present. Putting it off
  // with the outline button leaves `isAsking` true, so the effect does not run again and the sheet
  // stays away.
  useEffect(() => {
    if (isAsking) sheet.current?.present();
  }, [isAsking]);

  // Without a known place only the map row is left out. Latitude 19.4 and longitude -99.1 reach
  // the map as `19.4%2C-99.1`, with the comma encoded.
  const place = location(airport);
  const close = (): void => sheet.current?.dismiss();
  return (
    <CustomBottomSheetModal ref={sheet} enableDynamicSizing>
      <SheetBody>
        <TextBase copyID="HOME_TRAFFIC_TITLE" textType="title4" role="heading" />
        <TextBase copyID="HOME_TRAFFIC_DETAIL" copyIDOptions={{ estimate }} textType="body1" />
        {place && (
          <CardList>
            <FlowRow
              title="HOME_TRAFFIC_MAP"
              onPress={() =>
                void openAddress(`https://waze.com/ul?ll=${place.latitude}%2C${place.longitude}&navigate=yes`)
              }
            />
          </CardList>
        )}
        <AppButton
          copyID="HOME_TRAFFIC_REMIND"
          onPress={() => {
            // Dismissed first, since the sheet need not wait until the reminder is scheduled.
            close();
            void scheduleNotification();
          }}
        />
        <AppButton appearance="outline" copyID="GENERAL_PROMPT_LATER" onPress={close} />
      </SheetBody>
    </CustomBottomSheetModal>
  );
}
