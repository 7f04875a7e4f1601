/*
 * Words the same passenger rules in Spanish, leaving {{phone_number}} for the caller to fill.
 */
import type { searchEn } from './search.en';

/**
 * The limits of 12, 15 and 18 are plain text here too, so a changed age must be edited in both
 * languages.
 */
export const searchEs: Record<keyof typeof searchEn, string> = {
  CKI_TITLE_INFORMATION: 'Información',
  BKN_BOOKER_DOB_MINOR_WITH_CHILD_TEXT: 'Los menores de 12 años deben viajar con alguien de 18 años o más.',
  BKN_SEARCHFLIGHTS_CHD_ADT_RESTRICTION_ALERT:
    'No es posible reservar en la app para menores de 15 años que viajan solos. Llámanos al {{phone_number}} y organizamos su viaje.',
  BKN_CUBA_FORM_TITLE: 'Viaje a Cuba',
  BKN_CUBA_FORM_STATEMENT: 'Este pasajero viaja por uno de los motivos autorizados.',
  BKN_CUBA_FORM_REASON: 'Motivo del viaje',
};
