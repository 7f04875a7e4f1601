import type { Copy } from '@/core/copy/translate';
import type { Place, PlaceListMode } from './places';

/** What is told of the chosen row: its value, or all of it. */
type Choice =
  | { useFullItemOnPress?: false; onPress: (value: string) => void }
  | { useFullItemOnPress: true; onPress: (item: Place) => void };

/** What the full-screen list of countries, calling codes or states is opened with. */
export type LocationParams = PlaceListMode &
  Choice & {
    title?: Copy;
    /** The list was closed without a choice. */
    onDismiss?: () => void;
    /** Closes the list; without it the list goes back one screen. */
    closeModal?: () => void;
  };

declare module '@/core/navigation/params' {
  interface ModalParams {
    AREA_CODE: LocationParams;
    COUNTRY: LocationParams;
  }
}
