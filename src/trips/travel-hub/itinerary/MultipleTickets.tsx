/*
 * Puts a line on the screen that opens a sheet with an explanation and a way to the contact
 * screen. Pressing the line presents the sheet through a ref, and both buttons of the sheet
 * dismiss it with the same `close`. The hook behind the contact button gets that function as a
 * parameter, so it works for any modal that can be closed.
 */
import { useRef } from 'react';
import styled from 'styled-components/native';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useNavigation } from '@/core/navigation/navigation';
import { openContact } from '@/core/navigation/openContact';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { ContactSheetContent } from './ContactSheetContent';

/** Says why a trip on several tickets has no seats and bags to manage, and who changes them. */
export function MultipleTickets() {
  const { isMultipleTickets } = useFlightDetail().currentFlight;
  const { showMultiplesTickets } = useStorefront();
  // Null until the sheet is mounted and whenever the line is not shown, hence the `?.` at each
  // use.
  const sheet = useRef<SheetModalControls>(null);
  const close = (): void => sheet.current?.dismiss();
  const { redirectContact } = useModalMultipleTickets(close);
  // Both must hold: the trip is marked and the storefront has the notice switched on. The check
  // stands below the hooks, because React needs them called in the same order at every drawing,
  // also when the mark changes.
  if (!isMultipleTickets || !showMultiplesTickets) return null;
  return (
    <>
      <Line onPress={() => sheet.current?.present()}>
        <CustomIcon name="SystemControlsInfo16" />
        <Words copyID="TH_MULTIPLE_TICKETS_WHY" textType="footnote" />
        <CustomIcon name="SystemControlsChevronright16" />
      </Line>
      <CustomBottomSheetModal ref={sheet} enableDynamicSizing>
        <ContactSheetContent
          title="TH_RERAVOZOZ_MULTIPLETICKETS_MODAL_TITLE"
          message="TH_RERAVOZOZ_MULTIPLETICKETS_MODAL_DESC"
          onPressRedirectContact={redirectContact}
          onClosePress={close}
        />
      </CustomBottomSheetModal>
    </>
  );
}

/** Leads from a modal to the airline's contact screen. */
export function useModalMultipleTickets(close: () => void) {
  // Taken in the component that calls the hook: the content of a sheet is drawn above the screens
  // and can't reach their navigation.
  const navigation = useNavigation();
  return {
    redirectContact: (): void => {
      // The sheet goes first, or it would still lie over the contact screen.
      close();
      openContact(navigation);
    },
  };
}

const Line = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: ${GAP_SIZE}px;
  margin-top: ${GAP_SIZE}px;
`;

const Words = styled(TextBase)`
  flex: 1;
`;
