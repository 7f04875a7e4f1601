/*
 * Gives the Spanish labels and messages for the phone, nationality and address pickers. Only the
 * type of the English table is imported, to check the keys, and nothing of it remains at run time.
 */
import type { pickersEn } from './pickers.en';

/**
 * The entries must match the keys of pickersEn exactly, or the compiler stops at this object. The
 * meaning is matched rather than the words: the optional second address line is 'Número interior'
 * here, where English speaks of an apartment or suite. The three texts for a failed address search
 * keep the same split as in English, each of them pointing to manual entry.
 */
export const pickersEs: Record<keyof typeof pickersEn, string> = {
  GENERAL_PASSENGERINFO_CODE: 'Código',
  GENERAL_PASSENGERINFO_PHONE: 'Teléfono',
  GENERAL_PICKER_NATIONALITY: 'Nacionalidad',
  GENERAL_PICKER_NO_MATCH: 'No encontramos ese nombre. Revisa cómo lo escribiste.',
  GENERAL_PICKER_SEARCH: 'Buscar por nombre',

  ZQR_AUTOCOMPLETE_APARTMENT: 'Número interior (opcional)',
  ZQR_AUTOCOMPLETE_BILLING_ADDRESS: 'Dirección de facturación',
  ZQR_AUTOCOMPLETE_CITY: 'Ciudad',
  ZQR_AUTOCOMPLETE_DETAILS_ERROR: 'No pudimos cargar esa dirección. Elígela de nuevo o escríbela tú.',
  ZQR_AUTOCOMPLETE_EMPTY: 'No encontramos esa dirección. Revísala o escríbela tú.',
  ZQR_AUTOCOMPLETE_ENTER_MANUALLY: 'Escribir la dirección',
  ZQR_AUTOCOMPLETE_ERROR: 'No podemos buscar en este momento. Puedes escribir la dirección.',
  ZQR_AUTOCOMPLETE_HINT: 'Empieza a escribir y te sugerimos direcciones.',
  ZQR_AUTOCOMPLETE_INPUT_PLACEHOLDER: 'Buscar la dirección',
  ZQR_AUTOCOMPLETE_SEARCHING: 'Buscando…',
  ZQR_AUTOCOMPLETE_STATE: 'Estado',
  ZQR_AUTOCOMPLETE_STREET: 'Calle y número',
  ZQR_AUTOCOMPLETE_TITLE: 'Busca una dirección',
  ZQR_AUTOCOMPLETE_ZIP: 'Código postal',
};
