import { openSheets } from './openSheets';

/** Lets the content of a modal sheet close the sheet on top. */
export const useSheetModal = (): { dismiss: () => void } => ({ dismiss: () => openSheets.at(-1)?.() });
