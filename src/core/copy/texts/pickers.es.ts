import type { pickersEn } from './pickers.en';

export const pickersEs: Record<keyof typeof pickersEn, string> = {
  GENERAL_PASSENGERINFO_CODE: 'Código',
  GENERAL_PASSENGERINFO_PHONE: 'Teléfono',
  GENERAL_PICKER_NATIONALITY: 'Nacionalidad',
  GENERAL_PICKER_NO_MATCH: 'No encontramos ese nombre. Revisa cómo lo escribiste.',
  GENERAL_PICKER_SEARCH: 'Busca por nombre',
};
