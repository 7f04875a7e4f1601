/*
 * Maps copy ids to the Spanish texts for listing, adding and removing trips and for scanning a
 * document. It is plain data with nothing computed: a text is looked up by its id, and values
 * replace its placeholders only when it is shown. The English table is imported as a type alone,
 * so the import is gone at run time and this table loads without it. Other code asks for a text by
 * its id, so renaming an id here alone leaves the Spanish text unfound, while the wording can
 * change without touching any caller.
 */
import type { tripsEn } from './trips.en';

/**
 * Each `{{name}}` has to match a key that the caller passes to `fillIn`, which leaves a
 * placeholder without a value as it is written, braces included. `findCopy` takes a `_plural`
 * entry when `count` is given and is not 1: 3 gives "3 pasajeros" and 0 gives "0 pasajeros", while
 * 1 takes the base entry, which has its number written in. If no language had the twin, the lookup
 * would fall back to the base id and 3 passengers would read as "1 pasajero". An empty text would
 * show as empty, because `??` passes over only null and undefined.
 */
export const tripsEs: Record<keyof typeof tripsEn, string> = {
  // The list
  TH_MY_TRIPS_ACTIVE: 'Activos',
  TH_MY_TRIPS_PAST: 'Anteriores',
  TH_MY_TRIPS_EMPTY_TITLE: 'Aún no tienes viajes',
  TH_MY_TRIPS_EMPTY_DESC: 'Agrega tu próximo viaje para ver horarios, puertas y cambios.',
  TH_MY_TRIPS_NO_PAST_TITLE: 'No hay viajes anteriores',
  TH_MY_TRIPS_NO_PAST_DESC: 'Aquí verás los viajes que ya hiciste.',
  TH_MY_TRIPS_IN_DOUBT_TITLE: 'Es posible que un pago se haya hecho',
  TH_MY_TRIPS_IN_DOUBT_DESC:
    'Tu pago de {{route}} no tuvo respuesta. Si recibiste la confirmación de un viaje que no está aquí, agrégalo con su código.',
  TH_MY_TRIPS_SEARCHING: 'Buscando tus viajes…',
  TH_ERROR_REFRESH_PAGE_DESC: 'No pudimos cargar parte de la información.',
  TH_ERROR_REFRESH_PAGE: 'Intentar de nuevo',
  TH_MYTRIPS_RECOVER_TRIPS: 'Tus viajes guardados están en Mis viajes',

  // The card of a trip
  TH_MY_TRIPS_TODAY: 'Hoy',
  TH_MY_TRIPS_TOMORROW: 'Mañana',
  TH_MY_TRIPS_PASSENGERS: '1 pasajero',
  TH_MY_TRIPS_PASSENGERS_plural: '{{count}} pasajeros',
  TH_MY_TRIPS_EMPLOYEE_TAG: 'Empleado',
  TH_MY_TRIPS_RETURN_CANCELED: 'Regreso cancelado',
  TH_MY_TRIPS_LATER_CANCELED: 'Vuelo posterior cancelado',
  TH_MY_TRIPS_REFUNDED: 'Este viaje fue reembolsado',
  TH_MY_TRIPS_NO_FLIGHTS: 'No podemos mostrar los vuelos de este viaje por ahora',
  TH_MY_TRIPS_NO_PASSENGERS: 'No podemos mostrar a los pasajeros de este viaje por ahora',
  TH_MY_TRIPS_UNNAMED: 'Tu viaje',
  TH_MY_TRIPS_BROKEN_CARD: 'No podemos mostrar este viaje por ahora',
  TH_MY_TRIPS_TRIP_CARD_UNPAID_PNR_ALERT_TITLE: 'Pendiente de pago',
  TH_MY_TRIPS_TRIP_CARD_UNPAID_PNR_ALERT_INLINE: 'Tienes {{DDdHHhMMm}} para pagar',
  TH_MY_TRIPS_TRIP_CARD_UNPAID_PNR_EXPIRED: 'Venció el plazo para pagar',
  TH_MY_TRIPS_TRIP_CARD_UNPAID_PNR_PAY_NOW_REDIRECT_BOTON: 'Pagar ahora',
  TH_MY_TRIPS_FARE_LOCK_TITLE: 'Tu tarifa está apartada',
  TH_MY_TRIPS_FARE_LOCK_DESC: 'Puedes pagar esta reserva en nuestro sitio web.',
  TH_MY_TRIPS_FARE_LOCK_BUTTON: 'Ir al sitio web',

  // Removing a trip
  TH_MY_TRIPS_REMOVE: 'Quitar',
  TH_MY_TRIPS_REMOVE_TRIP: 'Quitar {{trip}}',
  TH_MY_TRIPS_OPTIONS: 'Opciones de {{trip}}',
  TH_MY_TRIPS_REMOVED: 'Quitamos el viaje de tu lista. Tu reserva no cambió.',

  // Adding a trip
  TH_ADD_TRIP_TITLE: 'Agregar un viaje',
  TH_ADD_TRIP_DESC: 'El código está en tu correo de confirmación. También puedes usar tu número de boleto.',
  TH_ADD_TRIP_PNR_OR_ETICKET: 'Código de reserva o boleto',
  TH_ADD_TRIP_PC_LAST_NAME: 'Apellido',
  TH_ADD_TRIP_SEARCH: 'Buscar mi viaje',
  TH_ADD_TRIP_ERROR_TITLE: 'No encontramos este viaje',
  TH_ADD_TRIP_ERROR:
    'No existe ninguna reserva asociada a esta información. Confirma la información y vuelve a intentarlo.',
  TH_ADD_TICKET_ERROR_TITLE: 'No encontramos este boleto',
  TH_ADD_TICKET_ERROR:
    'Revisa los 13 dígitos de su número y el apellido. Si están bien, contáctanos y buscamos tu viaje.',
  TH_ADD_TRIP_NO_ANSWER_TITLE: 'No pudimos buscar tu viaje',
  TH_ADD_TRIP_NO_ANSWER:
    'Por ahora no podemos consultar las reservas. Revisa tu conexión e inténtalo de nuevo en un momento.',

  // Scanning a document
  IROPS_SCAN_TITLE: 'Escanea tus documentos',
  CKI_CAMERA_PERMIT_TITLE: '¿Permites el acceso a la cámara?',
  CKI_CAMERA_PERMIT_MESSAGE:
    'Usamos la cámara para escanear tu documento y que no tengas que escribir los datos.',
  CKI_CAMERA_PERMIT_BTN_CONTINUE: 'Continuar',
  TH_ADD_TRIP_NO_CAMERA:
    'La app no tiene acceso a tu cámara. Puedes permitirlo en la configuración de tu dispositivo.',
  CKI_SCANNER_ALIGN_DOCUMENT_IN_FRAME: 'Coloca el documento en el recuadro',
  CKI_SCANNER_ALIGN_IN_FRAME: 'Colócalo en el recuadro',
  CKI_SCANNER_ALIGN_PASSPORT_IN_FRAME: 'Coloca la página con foto de tu pasaporte en el recuadro',
  CKI_SCANNER_ALIGN_RESIDENCE_IN_FRAME: 'Coloca tu tarjeta de residencia en el recuadro',
  CKI_SCANNER_ALIGN_VISA_IN_FRAME: 'Coloca tu visa en el recuadro',
  CKI_SCANNER_CANCEL: 'Cancelar',
  CKI_SCANNER_DOCUMENT: 'Documento',
  CKI_SCANNER_ENTER_MANUALLY: 'Escribir los datos',
  CKI_SCANNER_HIGH_BRIGHTNESS: 'Hay demasiada luz',
  CKI_SCANNER_LOW_LIGHT: 'Hay muy poca luz',
  CKI_SCANNER_PASSPORT: 'Pasaporte',
  CKI_SCANNER_PERMISSION_MESSAGE:
    'Para escanear tu documento, permite el acceso a la cámara en la configuración de tu dispositivo.',
  CKI_SCANNER_PERMISSION_TITLE: 'Sin acceso a la cámara',
  CKI_SCANNER_REMAIN_STILL: 'Mantén la cámara fija',
  CKI_SCANNER_SCAN: 'Escanear',
  CKI_SCANNER_SCAN_DOCUMENT: 'Escanear documento',
  CKI_SCANNER_SCAN_PASSPORT: 'Escanear pasaporte',
  CKI_SCANNER_SCAN_RESIDENCE: 'Escanear tarjeta de residencia',
  CKI_SCANNER_SCAN_VISA: 'Escanear visa',
  CKI_SCANNER_SETTINGS: 'Configuración',
  CKI_SCANNER_VISA: 'Visa',
};
