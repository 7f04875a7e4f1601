/*
 * Spanish wording for the More menu, contact, language and appearance, app updates, the first
 * start, booking on the website and the legal summaries. The keys come from moreEn through a
 * type-only import, so a text added there stops this table from compiling until it is translated,
 * while the English strings themselves aren't loaded with it. What the compiler can't see is the
 * sense: a changed promise or legal statement in English has to be carried over by hand.
 */
import type { moreEn } from './more.en';

/**
 * Values are typed as plain strings, so a placeholder that is lost or renamed in translation still
 * compiles: keep {{version}}, {{chosen}} and {{spoken}} as in English. 'Oscura' and 'Clara' are
 * feminine to agree with 'Apariencia', so another word for that heading may change them too. The
 * privacy summary points to 'Más', the menu's own label, and has to follow it if it is renamed. In
 * the legal summaries \n\n parts the paragraphs; keep them in the same order as in English so the
 * two versions can be compared.
 */
export const moreEs: Record<keyof typeof moreEn, string> = {
  // Menu
  ZQR_MENU_MORE_PREFERENCESANDMORE: 'Más',
  ZQR_MENU_MORE_NOTIFICATIONS: 'Notificaciones',
  ZQR_MENU_MORE_DISPLAY: 'Idioma y apariencia',
  ZQR_MENU_MORE_FLIGHTSTATUS: 'Estatus de vuelo',
  ZQR_MENU_MORE_SUPPORTANDLEGAL: 'Ayuda e información legal',
  ZQR_MENU_MORE_CONTACTZENQORA: 'Contáctanos',
  ZQR_MENU_MORE_VERSION: 'Versión {{version}}',

  // Contact
  ZQR_CONTACT_NO_NUMBERS: 'No pudimos cargar nuestros teléfonos. Revisa tu conexión e inténtalo de nuevo.',

  // Display settings
  ZQR_DISPLAY_LANGUAGE: 'Idioma',
  ZQR_DISPLAY_LANGUAGE_MISSING: 'No pudimos cargar {{chosen}}; la app sigue en {{spoken}}.',
  ZQR_DISPLAY_THEME: 'Apariencia',
  ZQR_DISPLAY_THEME_DEFAULT: 'Igual que mi dispositivo',
  ZQR_DISPLAY_THEME_DARK: 'Oscura',
  ZQR_DISPLAY_THEME_LIGHT: 'Clara',

  // Update of the app
  GENERAL_UPDATE_TITLE: 'Hay una nueva versión',
  GENERAL_UPDATE_DESC: 'La versión {{version}} trae mejoras para tus viajes.',
  GENERAL_UPDATE_REQUIRED_TITLE: 'Actualiza la app para continuar',
  GENERAL_UPDATE_REQUIRED_DESC:
    'Esta versión ya no es compatible. Tus viajes seguirán guardados en este dispositivo.',
  GENERAL_UPDATE_NOW: 'Actualizar',
  GENERAL_UPDATE_LATER: 'Ahora no',

  // First start
  GENERAL_ONBOARDING_WELCOME_TITLE: 'Todo tu viaje a la mano',
  GENERAL_ONBOARDING_WELCOME_DESC: 'Reserva, haz check-in y vuela, todo desde tu celular.',
  GENERAL_ONBOARDING_BOARDING_TITLE: 'Tu pase de abordar, siempre contigo',
  GENERAL_ONBOARDING_BOARDING_DESC: 'Lo tienes incluso sin conexión.',
  GENERAL_ONBOARDING_STATUS_TITLE: 'Entérate antes que nadie',
  GENERAL_ONBOARDING_STATUS_DESC: 'Puertas, demoras y cambios: te avisamos al momento.',
  GENERAL_ONBOARDING_REWARDS_TITLE: 'Cada vuelo te recompensa',
  GENERAL_ONBOARDING_REWARDS_DESC: 'Acumula puntos y úsalos en asientos, equipaje y vuelos.',
  GENERAL_ONBOARDING_START: 'Comenzar',
  GENERAL_ONBOARDING_COUNTRY_TITLE: '¿Dónde vives?',
  GENERAL_ONBOARDING_REGION: 'País de residencia',
  GENERAL_ONBOARDING_PRIVACY: 'Leí el aviso de privacidad',
  GENERAL_ONBOARDING_TERMS: 'Acepto los términos y condiciones',

  // Booking on the website
  BKN_LINKOUT_TITLE: 'Reserva tu próximo vuelo',
  BKN_LINKOUT_DESC: 'Por ahora puedes reservar en nuestro sitio web. Se abre fuera de la app.',
  BKN_LINKOUT_BUTTON: 'Reservar en el sitio web',
  ZQR_CONTACT_HEADING: '¿Cómo podemos ayudarte?',
  ZQR_CONTACT_CHAT: 'Escríbenos',
  ZQR_CONTACT_CALL: 'Llámanos',
  ZQR_CONTACT_WHATSAPP: 'WhatsApp',
  ZQR_CONTACT_MESSENGER: 'Messenger',
  ZQR_MENU_MORE_ZENQORAPHONENUMBERS: 'Todos los teléfonos',
  ZQR_MORE_MENU_TERMS_CONDITIONS_PT_2: 'Términos y condiciones',
  ZQR_MENU_MORE_CONTRACTOFCARRIAGE: 'Contrato de transporte',
  ZQR_COMPREHENSIVE_PRIVACY_TITLE: 'Aviso de privacidad',
  GENERAL_LEGAL_TERMSANDCONDITIONS:
    'Puedes usar esta app para reservar y administrar tus viajes, y los de quienes te lo pidan. No compartas tu contraseña ni tus códigos de reserva: quien los tenga puede ver y cambiar un viaje.\n\nLas tarifas y los asientos son tuyos cuando se confirma tu compra. Cada tarifa tiene sus reglas de cambios, reembolsos y equipaje.\n\nLos horarios y las puertas pueden cambiar con poca anticipación. En el aeropuerto, las pantallas y nuestro personal tienen la última palabra.\n\nEste es un resumen. Contáctanos para obtener los términos completos.',
  GENERAL_LEGAL_CONTRACTOFCARRIAGE:
    'Tu boleto es tu contrato con Zenqora. Es personal y vale para los vuelos que indica, en su orden.\n\nLleva los documentos que exige tu destino, haz check-in a tiempo y llega a la puerta cuando inicie el abordaje.\n\nSi cancelamos o demoramos tu vuelo, tienes los derechos que te da la ley y te diremos cuáles son tus opciones.\n\nEste es un resumen. Contáctanos para obtener el contrato completo.',
  ZQR_COMPREHENSIVE_PRIVACY_DESC:
    'Usamos tu nombre, tus datos de contacto y tus documentos de viaje para operar tus viajes y tu cuenta Rewards. Los compartimos con autoridades migratorias y aerolíneas aliadas cuando tu viaje lo requiere.\n\nTambién medimos cómo se usa la app, con ayuda de proveedores. En Más puedes desactivar los reportes de errores y elegir tus notificaciones.\n\nPuedes pedir ver, corregir o eliminar tus datos.\n\nEste es un resumen. Contáctanos para obtener el aviso completo.',
};
