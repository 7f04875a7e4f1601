/*
 * Spanish texts for crashes, loading failures and the terms link, with the same keys as the
 * English table.
 */
import type { designEn } from './design.en';

/**
 * The terms address is translated too: both the language part and the page name differ from
 * English, so neither can be derived from the other.
 */
export const designEs: Record<keyof typeof designEn, string> = {
  GLOBAL_AFTER_CRASH_TITLE: 'Tuvimos un problema',
  GLOBAL_AFTER_CRASH_DESCRIPTION: 'Inténtalo de nuevo. Si el problema continúa, contáctanos.',
  GENERAL_UPDATE_APP_UPDATE: 'Empezar de nuevo',
  GENERAL_CRASH_NO_THANK_YOU: 'Regresar',
  TH_ERROR_REFRESH: 'Intentar de nuevo',
  TH_ERROR_MESSAGE_REFRESH: 'No pudimos cargar esta página',
  TH_ERROR_UNABLE_TO_LOAD_INFO: 'No pudimos cargar esta información',
  GENERAL_PARTS_NOT_LOADED: 'No pudimos cargar todo en esta página.',
  GENERAL_MORE_MENU_CONTACT_ERROR_LINK: 'No pudimos abrirlo en tu dispositivo',
  TH_CONDITIONS_TERMS_CONDITIONS_URL: '{{web}}es-mx/legal/terminos-y-condiciones',
};
