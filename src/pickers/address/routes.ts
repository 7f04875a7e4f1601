import type { Copy } from '@/core/copy/translate';
import type { AddressDetails } from './addresses';

/** What the address search is opened with. Countries are alpha-3 codes. */
export interface PlacesAutocompleteParams {
  countryCode: string;
  /** The traveller may search in another country. */
  enableDropdownCountry?: boolean;
  onSelectAddress: (address: AddressDetails, country: string) => void;
  /** `street` is what was typed in vain, as forms hold it. */
  onSetManually?: (country: string, street: string) => void;
  title?: Copy;
  useSabre?: boolean;
}

declare module '@/core/navigation/params' {
  interface ModalParams {
    PLACES_AUTOCOMPLETE: PlacesAutocompleteParams;
  }
}
