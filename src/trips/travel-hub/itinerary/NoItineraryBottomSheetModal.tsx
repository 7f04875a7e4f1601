import type { RefObject } from 'react';
import { useEffect, useRef } from 'react';
import { useNavigation } from '@/core/navigation/navigation';
import { openContact } from '@/core/navigation/openContact';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { useReravoZozHeaderBackBtn } from '../header/useReravoZozHeaderBackBtn';
import { ContactSheetContent } from './ContactSheetContent';

interface NoItineraryProps {
  /** Turning true, it opens the sheet, which then stays until the traveller answers. */
  isVisible: boolean;
}

/** Says that the flights of the trip can't be shown, and leads out of a screen that is empty without them. */
export function NoItineraryBottomSheetModal({ isVisible }: NoItineraryProps) {
  const sheet = useRef<SheetModalControls>(null);
  // Made here, as the sheet's content is drawn above all screens and can't reach this one's navigation.
  const controller = useNoItineraryModalController({ bottomSheetRef: sheet });

  useEffect(() => {
    if (isVisible) sheet.current?.present();
  }, [isVisible]);

  return (
    <CustomBottomSheetModal
      ref={sheet}
      enableDynamicSizing
      disableBackdropPress
      enablePanDownToClose={false}
      onBack={controller.onClosePress}
    >
      <ContactSheetContent
        title="TH_ADD_TRIP_NO_ITINERARY"
        message="TH_MYTRIPS_MULTIPLETICKETS_ERROR"
        {...controller}
      />
    </CustomBottomSheetModal>
  );
}

export function useNoItineraryModalController({
  bottomSheetRef,
}: {
  bottomSheetRef: RefObject<SheetModalControls | null>;
}) {
  const navigation = useNavigation();
  const { goBack } = useReravoZozHeaderBackBtn(false);
  const leaveBy = (way: () => void) => (): void => {
    bottomSheetRef.current?.dismiss();
    way();
  };
  return {
    onClosePress: leaveBy(goBack),
    onPressRedirectContact: leaveBy(() => openContact(navigation)),
  };
}
