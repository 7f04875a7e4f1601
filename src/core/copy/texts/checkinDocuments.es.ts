/*
 * Spanish texts for scanning travel documents and for finding the visa number. They treat a visa
 * in the passport and a laser visa card separately, since the side to scan and the place of the
 * number differ: for the card, both are on the back. Where there is no camera, the traveler types
 * or pastes the code lines from the foot of the document.
 */
import type { checkinDocumentsEn } from './checkinDocuments.en';

/**
 * `{{document}}` opens the tips title but follows "tu" inside the tips, so the inserted name has
 * to read well in both places.
 */
export const checkinDocumentsEs: Record<keyof typeof checkinDocumentsEn, string> = {
  // The scanner and its tips
  CAROUSEL_PREVIOUS: 'Tarjeta anterior',
  CAROUSEL_NEXT: 'Tarjeta siguiente',
  CKI_TITLE_PASSPORT: 'Pasaporte',
  CKI_TITLE_VISA: 'Visa',
  CKI_TITLE_RESIDENCE: 'Tarjeta de residencia',
  CKI_SCANNER_TYPED_HINT:
    'Esta versión de prueba no tiene cámara. Escribe o pega las líneas de código al pie del documento.',
  CKI_SCANNER_TYPED_LINES: 'Líneas de lectura mecánica',
  CKI_SCANNER_TYPED_UNREAD: 'No pudimos leer estas líneas. Revísalas e intenta de nuevo.',
  CKI_SCAN_TIPS_TITLE_MODAL: 'Consejos para escanear',
  CKI_SCAN_TIPS_TITLE_DOC: '{{document}}: cómo lograr un buen escaneo',
  CKI_SCAN_TIPS_TIP_ONE: 'Coloca tu {{document}} en el recuadro, con las cuatro esquinas a la vista.',
  CKI_SCAN_TIPS_TIP_TWO: 'No muevas la cámara ni tapes el texto con los dedos.',
  CKI_SCAN_TIPS_TIP_THREE: 'Busca buena luz, sin reflejos en tu {{document}}.',
  CKI_SCAN_TIPS_EXPRESS_VISA: 'Visa en el pasaporte',
  CKI_SCAN_TIPS_LASER_VISA: 'Visa láser',
  CKI_SCAN_TIPS_VISA_EXPRESS_ONLY: 'Escanea solo la página de la visa.',
  CKI_SCAN_TIPS_VISA_LASER_ONLY: 'Escanea solo el reverso de la tarjeta.',
  CKI_WHERE_IS_MY_VISA_ACTIONABLE: '¿Dónde está mi número de visa?',
  CKI_WHERE_IS_MY_VISA_LASER_VISA: 'Visa láser',
  CKI_WHERE_IS_MY_VISA_EXPRESS_VISA: 'Visa en el pasaporte',
  CKI_WHERE_IS_MY_VISA_DETAILS_LASER_VISA: 'Voltea la tarjeta. El número está marcado en la imagen.',
  CKI_WHERE_IS_MY_VISA_DETAILS_EXPRESS_VISA: 'El número está impreso en rojo, abajo a la derecha.',
};
