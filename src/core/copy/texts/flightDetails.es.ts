/*
 * Provides the Spanish wording for flight details, fare rules, the seat map legend and what the
 * cabin offers. The sections follow the order of the English table, which makes the two easy to
 * compare side by side. Only the type of the English table is imported, so it serves the compiler
 * and leaves nothing to load at run time.
 */
import type { flightDetailsEn } from './flightDetails.en';

/**
 * The Record type asks for a Spanish text for every key of the English table, so a key added there
 * stops this one from compiling until it is translated. Its values are plain strings because the
 * English table is as const: its own type would accept nothing but the English words. The compiler
 * doesn't look inside the strings, so a gap that is misspelled or left out passes unnoticed.
 * Sentences may be built freely around a gap as long as its name stays: with num 2 the leg title
 * reads 'Vuelo 2'.
 */
export const flightDetailsEs: Record<keyof typeof flightDetailsEn, string> = {
  // The details of a leg
  TH_RERAVOZOZ_FLIGHT_DETAILS: 'Detalles del vuelo',
  TH_TRAVEL_HUB_MULTICITY_LEG: 'Vuelo {{num}}',
  TH_SEATMAP_SELECT_FLIGHT: 'Elegir este vuelo',
  IROPS_FLIGHT_SELECTION_RETRY: 'No pudimos confirmar el vuelo que elegiste. Inténtalo de nuevo.',
  TH_BAGS_ANCILLARIES_TRY_AGAIN: 'Intentar de nuevo',
  TH_FLIGHT_DETAILS_SOLD_AS: 'Operado por {{carrier}}, vendido como {{flight}}',
  TH_FLIGHT_DETAILS_TOTAL_DURATION: '{{duration}} en total',
  TH_FLIGHT_DETAILS_NOT_FOUND: 'Los detalles de este vuelo no están disponibles.',
  BKN_FLIGHTDETAILS_CHANGE_AIRPORT_DESC:
    'El traslado entre aeropuertos corre por tu cuenta. Recoge tu equipaje y vuelve a documentarlo.',
  BKN_FLIGHTDETAILS_GOVERNMENT_APPROVAL: 'Este vuelo está sujeto a aprobación gubernamental.',

  // The details of a flight on offer
  BKN_FLIGHTDETAILS_FLIGHT_TIME: 'Tiempo total de viaje: {{totalflighttime}}',
  BKN_FLIGHTDETAILS_PARTLY_OPERATED_BY_ZQ: 'Operado en parte por Zenqora',
  BKN_FLIGHTDETAILS_OPERATED_BY_ZQ: 'Operado por Zenqora',

  // The rules of a fare
  BKN_GENERAL_CART_FARE_RULES: 'Reglas de la tarifa',
  BKN_FARE_RULES_AUTOPRICING_TITLE: 'Lo que permite tu tarifa',
  BKN_FARE_RULES_ERROR: 'No pudimos cargar las reglas de tu tarifa',

  // What a seat map means
  TH_SEATMAP_INFO_TITLE: 'Mapa de asientos',
  TH_SEATMAP_INFO_SEATS: 'Asientos',
  TH_SEATMAP_INFO_MAIN: 'Cabina principal',
  TH_SEATMAP_INFO_PREFERRED: 'Preferente',
  TH_SEATMAP_INFO_ZQ_PLUS: 'ZQ Plus',
  TH_SEATMAP_INFO_SUMMIT: 'Summit',
  TH_SEATMAP_INFO_EXIT_ROW: 'Salida de emergencia',
  TH_SEATMAP_INFO_YOUR_CABIN: 'Tu cabina',
  TH_SEATMAP_INFO_CHOSEN: 'Elegido para tu viaje',
  TH_SEATMAP_INFO_TAKEN: 'No disponible',
  TH_SEATMAP_INFO_EXIT_RULE:
    'Los menores y quienes viajan con un infante no pueden sentarse en una salida de emergencia.',
  TH_SEATMAP_INFO_OPERATED_BY: 'Operado por {{operatingCarrier}}',

  // What the cabin offers
  TH_FLIGHT_DETAIL_AMENITIES_TITLE: 'A bordo',
  TH_FLIGHT_DETAIL_AMENITIES_CODE_SHARE:
    '{{operatingCarrier}} opera este vuelo. Consulta con esa aerolínea los servicios a bordo.',
  TH_FLIGHTDETAILS_AMENITIES_ERROR: 'Por ahora no podemos mostrar los servicios a bordo de este vuelo.',
  TH_AMENITIES_AC: 'Toma de corriente',
  TH_AMENITIES_ADP: 'Bar premium',
  TH_AMENITIES_AU: 'Música',
  TH_AMENITIES_BC: 'Toma para laptop',
  TH_AMENITIES_BD: 'Cerveza y vino',
  TH_AMENITIES_BTL: 'Audio Bluetooth',
  TH_AMENITIES_FB: 'Asiento cama',
  TH_AMENITIES_FM: 'Mensajes gratis',
  TH_AMENITIES_HC: 'Comida caliente',
  TH_AMENITIES_OHV: 'Pantallas compartidas',
  TH_AMENITIES_PL: 'Asiento reclinable',
  TH_AMENITIES_PS9: 'Pantalla de 9 pulgadas',
  TH_AMENITIES_PS10: 'Pantalla de 10 pulgadas',
  TH_AMENITIES_PS11: 'Pantalla de 11 pulgadas',
  TH_AMENITIES_PS13: 'Pantalla de 13 pulgadas',
  TH_AMENITIES_PS15: 'Pantalla de 15 pulgadas',
  TH_AMENITIES_PS16: 'Pantalla de 16 pulgadas',
  TH_AMENITIES_PS18: 'Pantalla de 18 pulgadas',
  TH_AMENITIES_SD: 'Refrescos y jugos',
  TH_AMENITIES_SDP: 'Bebidas a elegir',
  TH_AMENITIES_SKP: 'Kit de viaje',
  TH_AMENITIES_SN: 'Botanas',
  TH_AMENITIES_SNP: 'Botanas premium',
  TH_AMENITIES_USB: 'Puerto USB',
  TH_AMENITIES_WF: 'Wi-Fi',
  TH_AMENITIES_WS: 'Asiento más ancho',
  TH_AMENITIES_XB: 'Compartimentos más amplios',
  TH_AMENITIES_ZQS: 'Películas y series',
};
