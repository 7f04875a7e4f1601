/*
 * Spanish wording for a member's way in and out of the account: the login form, the emailed code,
 * a blocked account, settings, logout, and login by fingerprint or face. Many texts work in pairs
 * of title and explanation, or question and action, and the second often refers back to the first.
 * In 'Cambiarla' the ending '-la' is the password named in ZQR_LOG_IN_RESET_HINT, and 'la
 * bloqueamos' in ZQR_THREATMETRIX_BLOCKED_TEXT is the account named in the blocked titles. Shown
 * alone, or under another title, such a text loses its meaning.
 */
import type { loginEn } from './login.en';

/**
 * The code text says 'estamos enviando', which holds before the email is confirmed as sent;
 * ZQR_THREATMETRIX_CODE_NOT_SENT covers a failure, and the PLAIN variant serves when there is no
 * address to show. The resend text brings its own unit, so {{seconds}} takes a bare number: 30
 * gives 'Enviar otro código en 30 s'. The two questions about stored trips differ on purpose in
 * wording: at logout they are 'tus viajes', at login 'los viajes de este dispositivo', as they may
 * be somebody else's. Both say that reservations stay as they are, so neither choice may cancel
 * anything.
 */
export const loginEs: Record<keyof typeof loginEn, string> = {
  // Login
  ZQR_LOG_IN_PROGRAM: 'Zenqora Rewards',
  ZQR_LOG_IN_HEADING: 'Qué gusto verte',
  ZQR_LOG_IN_TEXT: 'Entra a Zenqora Rewards y consulta tus viajes, puntos y beneficios.',
  ZQR_LOG_IN_JOIN_HEADING: 'Que cada vuelo cuente',
  ZQR_LOG_IN_JOIN_TEXT: 'Únete gratis a Zenqora Rewards y acumula puntos desde tu próximo viaje.',
  ZQR_LOG_IN_LOGIN_IN: 'Iniciar sesión',
  ZQR_LOG_IN_LAPSED_TITLE: 'Se cerró tu sesión',
  ZQR_LOG_IN_LAPSED_TEXT:
    'Por tu seguridad, escribe otra vez tu contraseña. Lo que estabas haciendo sigue aquí.',
  ZQR_LOG_IN_SIGN_UP: 'Registrarse',
  ZQR_LOG_IN_ACCOUNT: 'Número de socio o correo',
  ZQR_LOG_IN_PASSWORD: 'Contraseña',
  ZQR_LOG_IN_FORGOT_PASSWORD: '¿Olvidaste tu contraseña?',
  ZQR_LOG_IN_FORGOT_NUMBER: '¿Olvidaste tu número de socio?',
  ZQR_LOG_IN_RESET_HINT: '¿No recuerdas tu contraseña?',
  ZQR_LOG_IN_RESET_ACTION: 'Cambiarla',
  ZQR_LOG_IN_DOWN_TITLE: 'Por ahora no puedes iniciar sesión',
  ZQR_LOG_IN_DOWN_TEXT:
    'Ya lo estamos resolviendo. Puedes abrir tus viajes y hacer check-in con tu código de reserva.',

  // The card on Home
  ZQR_HOME_BETA_BENEFITONE: 'Acumula puntos en cada vuelo',
  ZQR_HOME_BETA_BENEFITTWO: 'Sube de nivel y recibe maletas y ascensos',
  ZQR_HOME_BETA_BENEFITTHREE: 'Canjea tus puntos por vuelos y asientos',

  // A login that needs a code, and one that is blocked
  ZQR_THREATMETRIX_CODE_TITLE: 'Verificación',
  ZQR_THREATMETRIX_CODE_HEADING: 'Confirma que eres tú',
  ZQR_THREATMETRIX_CODE_TEXT: 'Escribe el código que estamos enviando a {{email}}.',
  ZQR_THREATMETRIX_CODE_TEXT_PLAIN: 'Escribe el código que estamos enviando a tu correo.',
  ZQR_THREATMETRIX_CODE_LABEL: 'Código de verificación',
  ZQR_THREATMETRIX_CODE_VERIFY: 'Verificar',
  ZQR_THREATMETRIX_CODE_RESEND: 'Enviar otro código',
  ZQR_THREATMETRIX_CODE_RESEND_IN: 'Enviar otro código en {{seconds}} s',
  ZQR_THREATMETRIX_CODE_RESENT: 'Te enviamos un código nuevo',
  ZQR_THREATMETRIX_CODE_NOT_SENT: 'No pudimos enviar el código. Pide uno nuevo.',
  ZQR_THREATMETRIX_CODE_WRONG: 'El código no es correcto',
  ZQR_THREATMETRIX_CODE_LATE: 'El código ya venció: pide uno nuevo',
  ZQR_THREATMETRIX_CODE_AUTHENTICATED_NAV: 'Gracias, ya iniciaste sesión',
  ZQR_THREATMETRIX_FLOW_INTERRUPTED: 'Si interrumpimos algo, inténtalo de nuevo',
  ZQR_THREATMETRIX_ACCOUNT_BLOCKED: 'Tu cuenta está bloqueada',
  ZQR_THREATMETRIX_CLOSED_BLOCKED: 'Cerramos tu sesión y bloqueamos tu cuenta',
  ZQR_THREATMETRIX_BLOCKED_TEXT:
    'Vimos actividad inusual y la bloqueamos para proteger tus puntos. Contáctanos para recuperarla.',
  ZQR_THREATMETRIX_CALL: 'Llámanos',
  ZQR_THREATMETRIX_WRITE: 'Enviar una solicitud',
  ZQR_THREATMETRIX_GO_TO_LOG_IN: 'Regresar al inicio de sesión',
  ZQR_THREATMETRIX_LIMIT_TITLE: 'Demasiados intentos',
  ZQR_THREATMETRIX_LIMIT_TEXT:
    'Pausamos el acceso para proteger tu cuenta. Espera un rato e inténtalo de nuevo.',
  ZQR_ENROLLMENT_LEAVING_ZENQORA: 'Vas a salir de la app',
  ZQR_MY_ACTIVITY_REDIRECTION_ZQR: 'Esta página se abrirá en tu navegador.',

  // Settings and logout
  ZQR_ACCOUNT_SETTINGS_TITLE: 'Configuración',
  ZQR_ACCOUNT_SETTINGS_HEADING: 'Tu cuenta',
  ZQR_ACCOUNT_SETTINGS_NUMBER: 'Número de socio {{number}}',
  ZQR_PROFILE_LOGIN_INFO: 'Datos de acceso',
  ZQR_ACCOUNT_SETTINGS_PASS_NIP: 'Contraseña y PIN',
  ZQR_ACCOUNT_SETTINGS_LOG_OUT: 'Cerrar sesión',
  TH_LOGOUT_WARNING_TITLE: '¿Quieres conservar tus viajes en este dispositivo?',
  TH_LOGOUT_WARNING_DESCRIPTION: 'Quien lo use podrá verlos cuando cierres sesión. Tus reservas no cambian.',
  TH_LOGOUT_WARNING_DELETE: 'Quitar viajes',
  TH_LOGOUT_WARNING_KEEP: 'Conservar viajes',
  TH_LOGIN_TRIPS_TITLE: '¿Quieres conservar los viajes de este dispositivo?',
  TH_LOGIN_TRIPS_DESCRIPTION:
    'Ya estaban aquí antes de que iniciaras sesión y pueden ser de otra persona. Las reservas no cambian.',

  // Fingerprint and face
  ZQR_PERSONAL_DATA_LOGIN_WITH_FACE_ID: 'Iniciar sesión con Face ID',
  ZQR_LOG_IN_LOGIN_WITH_TOUCH_ID: 'Iniciar sesión con Touch ID',
  ZQR_ACCOUNT_SETTINGS_BIOMETRICS: 'Iniciar sesión con huella o rostro',
  ZQR_BIOMETRICOS_CONFIRMUSINGFORFINGERPRINT: 'Confirma con tu huella',
  ZQR_BIOMETRICOS_YOURFINGER: 'Toca el sensor',
  ZQR_BIOMETRICS_PROMPT_TITLE: 'Inicia sesión sin contraseña',
  ZQR_BIOMETRICS_PROMPT_SUBTITLE: 'Usa tu huella o tu rostro',
  ZQR_BIOMETRICS_ATTEMPTS_TITLE: 'No pudimos reconocerte',
  ZQR_BIOMETRICS_ATTEMPTS: 'Por ahora usa tu contraseña. Puedes activarlo de nuevo en tu configuración.',
  ZQR_BIOMETRICS_SET_UP_TITLE: 'Entra más rápido la próxima vez',
  ZQR_BIOMETRICS_SET_UP: 'Registra tu huella o tu rostro en este dispositivo y olvídate de la contraseña.',
  ZQR_BIOMETRICS_DECLINE: 'No, gracias',
  ZQR_BIOMETRICS_SETTINGS: 'Abrir configuración',
  ZQR_BIOMETRICS_OFF_TITLE: 'Falta configurarlo en este dispositivo',
  ZQR_BIOMETRICS_OFF: 'Registra tu huella o tu rostro en la configuración y permite que Zenqora lo use.',
  ZQR_BIOMETRICS_USER_CHANGE:
    'Otro socio inicia sesión así en este dispositivo. ¿Quieres usarlo para tu cuenta?',
  ZQR_BIOMETRICS_USER_CHANGE_YES: 'Usar para mi cuenta',
  ZQR_BIOMETRICS_SAVED: 'Guardamos tu preferencia de acceso.',
};
