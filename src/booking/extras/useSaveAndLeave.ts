/*
 * Joins the save to the guard against leaving with unsaved changes: `saveAndLeave` goes on to
 * `leave` only when `save` answers true, so a failed save keeps the screen open.
 */
import { useAskBeforeLeaving } from '@/design-system/components/dialog/useAskBeforeLeaving';
import type { AncillaryUpdateBody } from './offers/ancillaryBodies';
import { useSaveAncillaries } from './offers/useSaveAncillaries';

/** The save of a screen of extras, which closes it. */
export function useSaveAndLeave(hasUnsavedChanges: boolean) {
  const { isSaving, save } = useSaveAncillaries();
  const leave = useAskBeforeLeaving(hasUnsavedChanges, isSaving);
  return {
    isSaving,
    saveAndLeave: async (body: AncillaryUpdateBody): Promise<void> => {
      if (await save(body)) leave();
    },
  };
}
