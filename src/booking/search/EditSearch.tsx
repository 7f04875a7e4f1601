import { useState } from 'react';
import { SheetBody } from '@/design-system/components/flow/SheetBody';
import { CustomBottomSheet } from '@/design-system/components/sheets/CustomBottomSheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useChosenFlights } from '../funnel/FlightOptionsProvider';
import { ReservationSearch } from './form/ReservationSearch';

/**
 * The search form over a booking. The sheet lies above the stack's modals too, so it steps aside, keeping what was
 * edited, while one of them is open.
 */
export function EditSearch({ isModalOpen }: { isModalOpen: boolean }) {
  const { isEditSearchOpen, setIsEditSearchOpen } = useChosenFlights();
  // Each opening gets a form of its own, which stays while the sheet slides away.
  const [form, setForm] = useState({ key: 0, isMounted: false, wasOpen: false });
  if (form.wasOpen !== isEditSearchOpen)
    setForm({ key: form.key + Number(isEditSearchOpen), isMounted: true, wasOpen: isEditSearchOpen });

  const handleClose = (): void => {
    if (isModalOpen && isEditSearchOpen) return;
    setIsEditSearchOpen(false);
    setForm({ key: form.key, isMounted: false, wasOpen: false });
  };

  return (
    <CustomBottomSheet isOpen={isEditSearchOpen && !isModalOpen} onClose={handleClose} height={0} padding={0}>
      {form.isMounted && (
        <SheetBody key={form.key}>
          <TextBase copyID="BKN_SEARCHFLIGHTS_EDIT_TITLE" textType="title3" role="heading" />
          <ReservationSearch isEditMode />
        </SheetBody>
      )}
    </CustomBottomSheet>
  );
}
