/*
 * Gives the sign-up texts in Spanish, under the same keys and in the same order as the English
 * map. The groups follow that map too: the forms, the consents, the new account and the genders,
 * parted here by blank lines. The import is a type, so it vanishes at build time and serves to
 * check the keys. Nothing here fills a placeholder; the caller does that for {{name}} and
 * {{FFNnumber}}.
 */
import type { signUpEn } from './signUp.en';

/**
 * A key added to signUpEn breaks the build until it gets a Spanish text here, and a key unknown to
 * signUpEn is refused as well. The check stops at keys: a misspelled {{FFNnumber}}, whose capitals
 * matter, or an unclosed bold tag in the European notice still compiles. 'Te damos la bienvenida'
 * agrees with no gender, so it fits whatever {{name}} holds. NOT_CONFIRMED has to keep its hint
 * that the account may exist already, since it sends the member to log in instead of signing up
 * again.
 */
export const signUpEs: Record<keyof typeof signUpEn, string> = {
  ZQR_ACCOUNT_ABOUT_YOU: 'Tus datos',
  ZQR_ACCOUNT_CONFIRM_PASSWORD: 'Confirma la contraseña',
  ZQR_ACCOUNT_COUNTRY: 'País de residencia',
  ZQR_ACCOUNT_DATE_OF_BIRTH: 'Fecha de nacimiento',
  ZQR_ACCOUNT_EMAIL: 'Correo electrónico',
  ZQR_ACCOUNT_FIRST_NAME: 'Nombre',
  ZQR_ACCOUNT_GENDER: 'Género',
  ZQR_ACCOUNT_HAS_MIDDLE_NAME: 'Tengo segundo nombre',
  ZQR_ACCOUNT_HOW_TO_REACH: 'Cómo contactarte',
  ZQR_ACCOUNT_LAST_NAME: 'Apellido',
  ZQR_ACCOUNT_MIDDLE_NAME: 'Segundo nombre',
  ZQR_ACCOUNT_NO_SURNAME: 'Solo tengo un apellido',
  ZQR_ACCOUNT_PASSWORD_NOT_MATCH: 'Escribe de nuevo la misma contraseña',
  ZQR_ACCOUNT_PROVIDE_GENDER: 'Elige tu género',
  ZQR_ACCOUNT_SECRETS: 'PIN y contraseña',
  ZQR_ACCOUNT_SURNAME: 'Segundo apellido',
  ZQR_2_STEPS_CHECK_DATA: 'Revisa tus datos',
  ZQR_2_STEPS_CONTACT: 'Contacto y otros datos',
  ZQR_2_STEPS_FIRST: 'Cuéntanos quién eres',
  ZQR_2_STEPS_FIRST_DESC: 'Paso 1 de 2. Escribe tu nombre como aparece en tu identificación.',
  ZQR_2_STEPS_LOG_IN: '¿Ya eres socio? Inicia sesión',
  ZQR_2_STEPS_OPEN: 'Registro rápido',
  ZQR_2_STEPS_OPEN_DESC: '¿Tienes prisa? Únete en dos pasos.',
  ZQR_2_STEPS_PASSWORD: 'Elige una contraseña',
  ZQR_2_STEPS_REVIEW_EDIT: 'Editar',
  ZQR_2_STEPS_SAVE: 'Guardar cambios',
  ZQR_2_STEPS_SECOND: 'Ya casi',
  ZQR_2_STEPS_SECOND_DESC: 'Paso 2 de 2. Revisa tus datos y elige una contraseña.',

  GENERAL_TERMS_AND_CONDITIONS_AGREE_CONTINUE: 'Aceptar y continuar',
  ZQR_ENROLLMENT_ACCEPT_EUROPEAN: 'Acepto el aviso de privacidad para Europa',
  ZQR_ENROLLMENT_ACCEPT_PRIVACY: 'Acepto el aviso de privacidad',
  ZQR_ENROLLMENT_ACCEPT_TERMS: 'Acepto los términos y condiciones',
  ZQR_ENROLLMENT_PRIVACY: 'Aviso de privacidad',
  ZQR_ENROLLMENT_READ: 'Leer',
  ZQR_EUROPEAN_PRIVACY_DESC:
    '<bold>Tus datos salen de Europa</bold>\nLos tratamos en México para administrar tu cuenta.\n\n<bold>Tus derechos</bold>\nTambién puedes pedir una copia para llevarla a otro lugar, retirar tu consentimiento y reclamar ante tu autoridad de protección de datos.',
  ZQR_PROFILE_PRIVACY_NOTICE: 'Aviso de privacidad para Europa',
  ZQR_PROFILE_TERMS_AND_CONDITIONS: 'Términos y condiciones',

  ZQR_ENROLLMENT_2_STEPS_ACCOUNT_CREATED: 'Cuenta creada',
  ZQR_ENROLLMENT_2_STEPS_ASOCIATION_NO_SUCCESS:
    'No pudimos agregar tu número de socio {{FFNnumber}} a tu viaje. Puedes reclamar sus puntos en nuestro sitio web después de volar.',
  ZQR_ENROLLMENT_COPIED: 'Número de socio copiado',
  ZQR_ENROLLMENT_COPY: 'Copiar número de socio',
  ZQR_ENROLLMENT_CREATE_ACCOUNT: 'Crear mi cuenta',
  ZQR_ENROLLMENT_LOGGING_IN: 'Iniciando tu sesión…',
  ZQR_ENROLLMENT_NOT_CONFIRMED:
    'No pudimos confirmar tu cuenta. Si vuelves a intentarlo y no funciona, quizá ya existe: inicia sesión con tu correo y contraseña.',
  ZQR_ENROLLMENT_WELCOME: 'Te damos la bienvenida, {{name}}',
  ZQR_ENROLLMENT_WELCOME_DESC:
    'Ya eres parte de Zenqora Rewards. Agrega este número a tus viajes para acumular puntos.',
  ZQR_ENROLLMENT_WELCOME_LOG_IN:
    'Ya eres parte de Zenqora Rewards. Inicia sesión con tu correo y contraseña.',

  CKI_GENDER_FEMALE: 'Femenino',
  CKI_GENDER_MALE: 'Masculino',
  CKI_GENDER_UNSPECIFIED: 'Sin especificar',
};
