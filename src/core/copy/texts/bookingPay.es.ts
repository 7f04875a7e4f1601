/*
 * Spanish texts for paying, holding a booking, the confirmation and the receipt. Their main job is
 * to keep payment outcomes apart, because each tells the traveler something different about money.
 * A refusal says that nothing was charged and suggests another card. An unclear answer makes no
 * such claim and asks the traveler to check before booking again, since a second attempt could
 * mean paying twice. A held booking exists but is unpaid and has no tickets, while a pending one
 * must not be paid again.
 */
import type { bookingPayEn } from './bookingPay.en';

/**
 * Texts that say nothing was charged, such as `BKN_PAY_WRONG_FEE` and `BKN_HOLD_UNKNOWN_TEXT`, fit
 * only outcomes where that is certain. `BKN_PAY_WRONG_FEE` covers a fee that could not be updated,
 * and `BKN_PAY_FEE_STAYS` one that could not be removed, leaving card and plan as they were.
 * `BKN_PAY_PLAN_FAILED` says the choice fell back to one payment. Amounts must arrive already
 * formatted, because the texts add no currency: `quantityPayments` 6 and `amount` $500 read "6
 * pagos de $500". `{{deadline}}` belongs in the phone's time zone, as `BKN_CONFIRMATION_YOUR_TIME`
 * tells the traveler.
 */
export const bookingPayEs: Record<keyof typeof bookingPayEn, string> = {
  BKN_PAY_YOUR_TRIP: 'Tu viaje',
  BKN_PAY_FLIGHTS: 'Vuelos',
  BKN_PAY_ONE_PAYMENT: 'Un solo pago',
  BKN_PAY_INSTALLMENTS_AVAILABLE: 'Mensualidades disponibles',
  BKN_PAY_INTEREST_FREE_AVAILABLE: 'Meses sin intereses disponibles',
  BKN_PAY_PLAN_INTEREST_FREE: 'Sin intereses',
  BKN_PAY_PLAN_WITH_FEE: 'El total incluye el cargo por financiamiento',
  BKN_PAY_FEE_HINT: 'Por pagar en mensualidades. Con un solo pago no hay cargo.',
  BKN_PAY_FARE_RULES_HINT: 'Cambios, reembolsos y más',
  BKN_PAY_WAIT: 'Estamos completando tu reserva. No cierres la app.',
  BKN_PAY_CART_FAILED: 'No pudimos cargar tu total',
  BKN_PAY_CART_FAILED_TEXT: 'Revisa tu conexión e inténtalo de nuevo.',
  BKN_PAY_WRONG_FEE:
    'No pudimos actualizar el cargo por financiamiento, así que no se hizo ningún cargo. Revisa tu plan y tu total e inténtalo de nuevo.',
  BKN_PAY_FEE_STAYS:
    'No pudimos quitar el cargo por financiamiento, así que tu tarjeta y tu plan siguen igual. Inténtalo de nuevo.',
  BKN_PAY_PLAN_FAILED: 'No pudimos aplicar ese plan. Quedó en un solo pago.',
  BKN_PAY_DECLINED_TITLE: 'Tu tarjeta fue rechazada',
  BKN_REVIEW_AND_PAY_INSUFFICIENT_FUNDS:
    'La tarjeta no tiene fondos suficientes. No se hizo ningún cargo: prueba con otra.',
  BKN_REVIEW_AND_PAY_MAXIMUM_AMOUNT_EXCEEDED:
    'El monto supera el límite de tu tarjeta. No se hizo ningún cargo: prueba con otra.',
  BKN_PAY_UNKNOWN_TEXT:
    'No recibimos una respuesta clara. Antes de reservar de nuevo, revisa tu correo o, si iniciaste sesión, Mis viajes.',
  BKN_HOLD_UNKNOWN_TITLE: 'Es posible que tu reserva esté apartada',
  BKN_HOLD_UNKNOWN_TEXT:
    'No recibimos una respuesta clara. No se hizo ningún cargo: si la apartamos, aún tienes que pagarla. Antes de reservar de nuevo, revisa tu correo o, si iniciaste sesión, Mis viajes.',
  BKN_PAY_TWO_REFUSALS: 'Se rechazaron dos pagos',
  BKN_PAY_HOLD_TITLE: '¿Apartar esta reserva?',
  BKN_PAY_HOLD_TEXT:
    'Podemos apartar tus vuelos por un tiempo sin hacer ningún cargo. Recibirás tus boletos cuando pagues.',
  BKN_PAY_HOLD_BUTTON: 'Apartar y pagar después',
  BKN_INSTALLMENTS_PAYMENT_PLAN_TITLE: 'Plan de pagos',
  BKN_INSTALLMENTS_PLAN: 'Plan de pagos',
  BKN_INSTALLMENTS_PLAN_OPTION: '{{quantityPayments}} pagos de {{amount}}',
  BKN_INSTALLMENTS_FINANCING_FEE: 'Cargo por financiamiento',
  ZQR_PAYMENTS_ADD_PAYMENT_METHOD: 'Agregar tarjeta',
  CKI_PASSENGER_TYPE_ADT: 'Adulto',
  CKI_PASSENGER_TYPE_CNN: 'Menor',
  CKI_PASSENGER_TYPE_INF: 'Infante',
  BKN_CONFIRMATION_TITLE: 'Te vas a {{destination}}',
  BKN_CONFIRMATION_TEXT: 'Tu reserva está confirmada. Te mantendremos al tanto en {{email}}.',
  BKN_CONFIRMATION_HELD_TITLE: 'Tu reserva está apartada',
  BKN_CONFIRMATION_HELD_TEXT:
    'No se hizo ningún cargo a tu tarjeta, así que aún no tienes boletos. Paga a tiempo para conservar tus vuelos.',
  BKN_CONFIRMATION_PENDING_TITLE: 'Estamos confirmando tus boletos',
  BKN_CONFIRMATION_PENDING_TEXT:
    'Tu reserva ya existe. No vuelvas a pagar: guarda este código y revisa tu viaje en unos minutos.',
  BKN_CONFIRMATION_CONFIRMATION_NUMBER: 'Código de reserva',
  BKN_CONFIRMATION_NO_TICKET_TITLE: 'Aún faltan boletos',
  BKN_CONFIRMATION_NO_TICKET_TEXT:
    'No pudimos emitir el de {{names}}. No vuelvas a pagar: contáctanos con tu código de reserva.',
  BKN_CONFIRMATION_UNPAID: 'Pendiente de pago',
  BKN_CONFIRMATION_PAY_BY: 'Fecha límite: {{deadline}}',
  BKN_CONFIRMATION_YOUR_TIME: 'En la zona horaria de tu teléfono',
  BKN_CONFIRMATION_PAY_NOW: 'Pagar ahora',
  BKN_CONFIRMATION_NOT_LISTED: 'Agregar a Mis viajes',
  BKN_CONFIRMATION_NOT_LISTED_TEXT: 'Tu reserva está a salvo, pero aún no pudimos cargarla.',
  BKN_CONFIRMATION_NEXT: 'Antes de volar',
  BKN_CONFIRMATION_SEATS: 'Elegir o cambiar asientos',
  BKN_CONFIRMATION_BAGS: 'Agregar equipaje',
  BKN_CONFIRMATION_SEE_RECEIPT: 'Ver recibo',
  BKN_CONFIRMATION_CAR_TITLE: '¿Necesitas un auto?',
  BKN_CONFIRMATION_CAR_TEXT: 'Renta uno en {{destination}} con nuestro aliado.',
  BKN_RECEIPT_TITLE: 'Recibo',
  BKN_RECEIPT_PRICE: 'Detalle del precio',
  TH_PAYMENT_METHOD_PAYMENTMETHOD: 'Forma de pago',
  TH_PAYCONFIRMATION_DATE_OF_PURCHASE: 'Fecha de compra',
  BKN_COUPON_CODE_BS_APPLIED_COUPON: 'Código promocional aplicado',
  BKN_PAY_EARLIER_TEXT:
    'Es posible que ya hayas pagado {{route}}. Antes de reservar de nuevo, revisa tu correo o, si iniciaste sesión, Mis viajes.',
  BKN_PAY_EARLIER_ASK: '¿Reservar de nuevo?',
  BKN_PAY_EARLIER_RISK: 'Si el pago anterior sí se hizo, tendrás dos reservas y pagarás las dos.',
  BKN_PAY_BOOKED_BEFORE:
    'Tu viaje ya está reservado: {{trip}}. Reserva de nuevo solo si quieres pagar otra reserva.',
  BKN_PAY_EARLIER_GO_ON: 'Reservar de todos modos',
};
