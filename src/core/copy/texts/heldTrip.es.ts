/*
 * Provides the Spanish wording for paying for a trip on hold, from the header to the outcome of
 * the payment. The English table serves only as a type here, to name the keys that need a text.
 */
import type { heldTripEn } from './heldTrip.en';

/**
 * Each English key must be present for this to compile, but gaps and tags sit inside plain
 * strings, where the compiler can't check them. Names such as {{cityName1}} and
 * {{dateFinalDestination}} therefore have to match the English ones letter for letter, and linkTag
 * must open and close as it does there. With time '2 h' the notice reads 'Tienes 2 h para pagar'.
 * The texts for a missing ticket and for a trip not yet refreshed both say not to pay again, which
 * guards the traveller against a second charge.
 */
export const heldTripEs: Record<keyof typeof heldTripEn, string> = {
  TH_REVIEW_AND_PAY_ON_HOLD_NATIVE_HEADER_DESCRIPTION:
    '{{cityName1}} – {{cityName2}} · {{dateFirstOrigin}} a {{dateFinalDestination}}',
  TH_REVIEW_AND_PAY_ON_HOLD_NATIVE_HEADER_DESCRIPTION_OW:
    '{{cityName1}} – {{cityName2}} · {{dateFirstOrigin}}',
  TH_REVIEW_AND_PAY_ON_HOLD_NATIVE_HEADER_DESCRIPTION_MC:
    '{{cityName1}} – {{cityName2}} y {{numberAdditionalDestinations}} más · {{dateFirstOrigin}} a {{dateFinalDestination}}',
  TH_REVIEW_AND_PAY_ON_HOLD_NATIVE_PRICE_DETAILS_TITLE: 'Detalle del precio',
  TH_REVIEW_AND_PAY_ON_HOLD_NATIVE_PRICE_DETAILS_FLIGHT_TITLE: 'Vuelos',
  TH_REVIEW_AND_PAY_ON_HOLD_NATIVE_PRICE_DETAILS_SEATS_TITLE: 'Asientos',
  TH_REVIEW_AND_PAY_ON_HOLD_NATIVE_PRICE_DETAILS_BAGGAGE_TITLE: 'Equipaje',
  TH_REVIEW_AND_PAY_ON_HOLD_NATIVE_PRICE_DETAILS_EXTRAS_TITLE: 'Extras',
  TH_REVIEW_AND_PAY_ON_HOLD_NATIVE_PRICE_DETAILS_TAXES_TITLE: 'Incl. impuestos',
  TH_HELD_NOTICE: 'Tienes {{time}} para pagar. Mientras tanto, apartamos tu viaje.',
  TH_HELD_ACCEPT: 'Acepto los términos y condiciones',
  TH_RP_TERMS_CONDITIONS_LINK: '<linkTag>Leer los términos y condiciones</linkTag>',
  TH_HELD_UNSOLD_DESC: 'Ya no puedes tomar uno de sus vuelos. Contáctanos y te ayudaremos.',
  TH_HELD_EXPIRED_DESC: 'Es posible que esta reserva ya no esté vigente. Contáctanos y te ayudamos.',
  TH_HELD_NOTHING_TO_PAY: 'No hay nada que pagar',
  TH_HELD_NOTHING_TO_PAY_DESC: 'Este viaje ya no tiene un pago pendiente.',
  TH_HELD_PAID: 'Tu viaje está pagado',
  TH_HELD_PAID_DESC: 'Gracias. Ya emitimos tus boletos.',
  TH_HELD_WITHOUT_TICKET:
    'Aún no hay boleto de {{names}}. Si no cambia en unos minutos, contáctanos. No vuelvas a pagar.',
  TH_HELD_NOT_RELOADED:
    'Tu viaje puede aparecer como pendiente hasta que se actualice. No tienes que volver a pagar.',
  TH_HELD_YOUR_TRIP: 'Tu viaje',
};
