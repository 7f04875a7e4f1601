import type { tripsEn } from './trips.en';

export const tripsEs: Record<keyof typeof tripsEn, string> = {
  // The list
  TH_MY_TRIPS_ACTIVE: 'Activos',
  TH_MY_TRIPS_PAST: 'Anteriores',
  TH_MY_TRIPS_EMPTY_TITLE: 'Aún no tienes viajes',
  TH_MY_TRIPS_EMPTY_DESC: 'Agrega tu próximo viaje para ver sus horarios, su puerta y cada cambio.',
  TH_MY_TRIPS_NO_PAST_TITLE: 'No hay viajes anteriores',
  TH_MY_TRIPS_NO_PAST_DESC: 'Tus viajes pasan aquí cuando ya los volaste.',
  TH_MY_TRIPS_SEARCHING: 'Buscando tus viajes…',
  TH_ERROR_REFRESH_PAGE_DESC: 'No pudimos cargar parte de la información.',
  TH_ERROR_REFRESH_PAGE: 'Reintentar',
  TH_MYTRIPS_RECOVER_TRIPS: 'Tus viajes guardados están en Mis viajes',
  TH_MY_TRIPS_START_OVER:
    'Al empezar de nuevo se quitan los viajes de este dispositivo. Tus reservaciones siguen vigentes y puedes agregarlas otra vez.',

  // The card of a trip
  TH_MY_TRIPS_TODAY: 'Hoy',
  TH_MY_TRIPS_TOMORROW: 'Mañana',
  TH_MY_TRIPS_TRAVELERS: '1 pasajero',
  TH_MY_TRIPS_TRAVELERS_plural: '{{count}} pasajeros',
  TH_MY_TRIPS_EMPLOYEE_TAG: 'Empleado',
  TH_MY_TRIPS_CORPO_TAG: 'Corporativo',
  TH_MY_TRIPS_CHECKIN_OPEN: 'El check-in está abierto',
  TH_MY_TRIPS_CANCELED: 'Este vuelo no saldrá',
  TH_MY_TRIPS_BOARDING_DENIED: 'No pudiste abordar: nuestro personal en el aeropuerto te ayudará',
  TH_MY_TRIPS_REFUNDED: 'Este viaje fue reembolsado',
  TH_MY_TRIPS_NO_FLIGHTS: 'No podemos mostrar los vuelos de este viaje por ahora',
  TH_MY_TRIPS_BROKEN_CARD: 'No podemos mostrar este viaje por ahora',
  TH_MY_TRIPS_TRIP_CARD_UNPAID_PNR_ALERT_TITLE: 'Pendiente de pago',
  TH_MY_TRIPS_TRIP_CARD_UNPAID_PNR_ALERT_INLINE: 'Paga en las próximas {{DDdHHhMMm}}',
  TH_MY_TRIPS_TRIP_CARD_UNPAID_PNR_EXPIRED: 'El tiempo para pagar terminó',
  TH_MY_TRIPS_TRIP_CARD_UNPAID_PNR_PAY_NOW_REDIRECT_BOTON: 'Pagar ahora',
  TH_MY_TRIPS_FARE_LOCK_TITLE: 'Tu tarifa está apartada',
  TH_MY_TRIPS_FARE_LOCK_DESC: 'Esta reservación se paga en nuestro sitio web.',
  TH_MY_TRIPS_FARE_LOCK_BUTTON: 'Ir al sitio web',

  // Removing a trip
  TH_MY_TRIPS_REMOVE: 'Quitar',
  TH_MY_TRIPS_REMOVE_TRIP: 'Quitar {{trip}}',
  TH_MY_TRIPS_OPTIONS: 'Opciones de {{trip}}',
  TH_MY_TRIPS_REMOVED: 'El viaje ya no está en tu lista. Tu reservación sigue vigente.',

  // Adding a trip
  TH_ADD_TRIP_TITLE: 'Agregar un viaje',
  TH_ADD_TRIP_DESC: 'Encuentras el código en tu correo de confirmación. También sirve un número de boleto.',
  TH_ADD_TRIP_PNR_OR_ETICKET: 'Código de reservación o número de boleto',
  TH_ADD_TRIP_PC_LAST_NAME: 'Apellido',
  TH_ADD_TRIP_SEARCH: 'Buscar mi viaje',
  TH_ADD_TRIP_ERROR_TITLE: 'No encontramos este viaje',
  TH_ADD_TRIP_ERROR:
    'No existe ninguna reserva asociada a esta información. Confirma la información y vuelve a intentarlo.',
  TH_REFRESH_LAST_UPDATED: 'Última actualización: {{lastUpdated}}',

  // Scanning a document
  IROPS_SCAN_TITLE: 'Escanea tus documentos',
  CKI_CAMERA_PERMIT_TITLE: '¿Podemos usar la cámara?',
  CKI_CAMERA_PERMIT_MESSAGE: 'Con la cámara leemos tu documento para que no tengas que escribirlo.',
  CKI_CAMERA_PERMIT_BTN_CONTINUE: 'Continuar',
  TH_ADD_TRIP_NO_CAMERA:
    'La app no tiene permiso de usar la cámara. Puedes permitirlo en los ajustes de tu teléfono.',
  CKI_SCANNER_ALIGN_DOCUMENT_IN_FRAME: 'Coloca el documento en el recuadro',
  CKI_SCANNER_ALIGN_IN_FRAME: 'Colócalo en el recuadro',
  CKI_SCANNER_ALIGN_PASSPORT_IN_FRAME: 'Coloca la página con foto de tu pasaporte en el recuadro',
  CKI_SCANNER_ALIGN_RESIDENCE_IN_FRAME: 'Coloca tu tarjeta de residencia en el recuadro',
  CKI_SCANNER_ALIGN_VISA_IN_FRAME: 'Coloca tu visa en el recuadro',
  CKI_SCANNER_CANCEL: 'Cancelar',
  CKI_SCANNER_DOCUMENT: 'Documento',
  CKI_SCANNER_ENTER_MANUALLY: 'Prefiero escribirlo',
  CKI_SCANNER_HIGH_BRIGHTNESS: 'Hay demasiada luz',
  CKI_SCANNER_LOW_LIGHT: 'Hay muy poca luz',
  CKI_SCANNER_PASSPORT: 'Pasaporte',
  CKI_SCANNER_PERMISSION_MESSAGE: 'Permite la cámara en los ajustes para escanear tu documento.',
  CKI_SCANNER_PERMISSION_TITLE: 'La cámara no está permitida',
  CKI_SCANNER_REMAIN_STILL: 'No te muevas',
  CKI_SCANNER_SCAN: 'Escanear',
  CKI_SCANNER_SCAN_DOCUMENT: 'Escanear documento',
  CKI_SCANNER_SCAN_PASSPORT: 'Escanear pasaporte',
  CKI_SCANNER_SCAN_RESIDENCE: 'Escanear tarjeta de residencia',
  CKI_SCANNER_SCAN_VISA: 'Escanear visa',
  CKI_SCANNER_SETTINGS: 'Ajustes',
  CKI_SCANNER_VISA: 'Visa',
};
