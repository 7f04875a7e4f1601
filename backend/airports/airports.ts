/*
 * Keeps the back end's airports as one compact table, builds a lookup by code from it, and answers
 * two questions about places: which time zone a code lies in, and how far apart two positions are.
 * The rows become full records once, when the module loads, and the lookup keeps their order. The
 * airport endpoints walk that lookup to send the whole list or to sort it by distance, and they
 * find a country's name in a second table through the country code of each record. No code here
 * changes a record after loading, so callers share the same objects.
 */
import type { Language } from '../service';

/** Every airport that the airline or a partner flies to. */
export interface Airport {
  /**
   * Also the record's key in `AIRPORTS`; both come from the same cell of a row, so they can't
   * differ.
   */
  code: string;
  /**
   * One form serves both languages. The airports endpoint rewrites a name that ends in "
   * International" for a Spanish reader and passes other names on as they are.
   */
  name: string;
  /**
   * Both languages are filled in for each airport, so callers can index by language without a
   * fallback.
   */
  city: Record<Language, string>;
  /** ISO 3166 alpha-2 code. */
  country: string;
  /**
   * Decimal degrees, positive north of the equator: Madrid is at 40.47, Lima at -12.02.
   */
  latitude: number;
  /**
   * Decimal degrees, positive east of Greenwich: Tokyo is at 140.39, Mexico City at -99.07.
   */
  longitude: number;
  /**
   * A zone name of the IANA database rather than an offset, because the offset of a place can
   * change within the year.
   */
  timeZoneId: string;
}

/**
 * Looked up by the `country` of an airport. The keys are plain strings, so the compiler doesn't
 * notice a new row whose country has no entry here; the airports endpoint then shows the bare code
 * in place of a name. Puerto Rico needs its own entry because its airport carries PR and not US.
 */
export const COUNTRIES: Record<string, Record<Language, string>> = {
  AR: { en: 'Argentina', es: 'Argentina' },
  BR: { en: 'Brazil', es: 'Brasil' },
  CA: { en: 'Canada', es: 'Canadá' },
  CL: { en: 'Chile', es: 'Chile' },
  CO: { en: 'Colombia', es: 'Colombia' },
  CR: { en: 'Costa Rica', es: 'Costa Rica' },
  CU: { en: 'Cuba', es: 'Cuba' },
  DO: { en: 'Dominican Republic', es: 'República Dominicana' },
  EC: { en: 'Ecuador', es: 'Ecuador' },
  ES: { en: 'Spain', es: 'España' },
  FR: { en: 'France', es: 'Francia' },
  GB: { en: 'United Kingdom', es: 'Reino Unido' },
  GT: { en: 'Guatemala', es: 'Guatemala' },
  HN: { en: 'Honduras', es: 'Honduras' },
  IT: { en: 'Italy', es: 'Italia' },
  JP: { en: 'Japan', es: 'Japón' },
  KR: { en: 'South Korea', es: 'Corea del Sur' },
  MX: { en: 'Mexico', es: 'México' },
  NI: { en: 'Nicaragua', es: 'Nicaragua' },
  NL: { en: 'Netherlands', es: 'Países Bajos' },
  PA: { en: 'Panama', es: 'Panamá' },
  PE: { en: 'Peru', es: 'Perú' },
  PR: { en: 'Puerto Rico', es: 'Puerto Rico' },
  SV: { en: 'El Salvador', es: 'El Salvador' },
  US: { en: 'United States', es: 'Estados Unidos' },
};

/** Code, country, position, time zone, airport, city in English and, where it differs, in Spanish. */
type Row = [string, string, number, number, string, string, string, string?];

/**
 * The order of the cells matters more than the types can tell: latitude and longitude are both
 * numbers, and swapping them still compiles while it moves the airport. Leave the eighth cell out
 * when the Spanish city name equals the English one. The spelling of the airport's name counts
 * too, since only an ending of exactly " International" is translated: "Cancún International" is,
 * "George Bush Intercontinental" is not. The order of the rows is the order in which the map is
 * walked, and so the order in which the airports endpoint fills its table.
 */
const ROWS: Row[] = [
  ['MEX', 'MX', 19.44, -99.07, 'America/Mexico_City', 'Benito Juárez', 'Mexico City', 'Ciudad de México'],
  [
    'NLU',
    'MX',
    19.75,
    -99.02,
    'America/Mexico_City',
    'Felipe Ángeles',
    'Mexico City Felipe Ángeles',
    'México Felipe Ángeles',
  ],
  ['GDL', 'MX', 20.52, -103.31, 'America/Mexico_City', 'Miguel Hidalgo y Costilla', 'Guadalajara'],
  ['MTY', 'MX', 25.78, -100.11, 'America/Monterrey', 'Mariano Escobedo', 'Monterrey'],
  ['CUN', 'MX', 21.04, -86.87, 'America/Cancun', 'Cancún International', 'Cancún'],
  ['TIJ', 'MX', 32.54, -116.97, 'America/Tijuana', 'Abelardo L. Rodríguez', 'Tijuana'],
  ['SJD', 'MX', 23.15, -109.72, 'America/Mazatlan', 'Los Cabos International', 'Los Cabos'],
  ['PVR', 'MX', 20.68, -105.25, 'America/Mexico_City', 'Gustavo Díaz Ordaz', 'Puerto Vallarta'],
  ['MID', 'MX', 20.94, -89.66, 'America/Merida', 'Manuel Crescencio Rejón', 'Mérida'],
  ['QRO', 'MX', 20.62, -100.19, 'America/Mexico_City', 'Querétaro Intercontinental', 'Querétaro'],
  ['BJX', 'MX', 20.99, -101.48, 'America/Mexico_City', 'Guanajuato International', 'León-Bajío'],
  ['AGU', 'MX', 21.7, -102.32, 'America/Mexico_City', 'Jesús Terán Peredo', 'Aguascalientes'],
  ['SLP', 'MX', 22.25, -100.93, 'America/Mexico_City', 'Ponciano Arriaga', 'San Luis Potosí'],
  ['ZCL', 'MX', 22.9, -102.69, 'America/Mexico_City', 'Leobardo C. Ruiz', 'Zacatecas'],
  ['MLM', 'MX', 19.85, -101.03, 'America/Mexico_City', 'Francisco J. Mujica', 'Morelia'],
  ['CUL', 'MX', 24.76, -107.47, 'America/Mazatlan', 'Bachigualato', 'Culiacán'],
  ['MZT', 'MX', 23.16, -106.27, 'America/Mazatlan', 'General Rafael Buelna', 'Mazatlán'],
  ['HMO', 'MX', 29.1, -111.05, 'America/Hermosillo', 'General Ignacio Pesqueira García', 'Hermosillo'],
  ['CEN', 'MX', 27.39, -109.83, 'America/Hermosillo', 'Ciudad Obregón International', 'Ciudad Obregón'],
  ['LMM', 'MX', 25.69, -109.08, 'America/Mazatlan', 'Valle del Fuerte', 'Los Mochis'],
  ['CUU', 'MX', 28.7, -105.96, 'America/Chihuahua', 'Roberto Fierro Villalobos', 'Chihuahua'],
  ['CJS', 'MX', 31.64, -106.43, 'America/Ciudad_Juarez', 'Abraham González', 'Ciudad Juárez'],
  ['TRC', 'MX', 25.57, -103.41, 'America/Monterrey', 'Francisco Sarabia', 'Torreón'],
  ['DGO', 'MX', 24.12, -104.53, 'America/Monterrey', 'Guadalupe Victoria', 'Durango'],
  ['SLW', 'MX', 25.55, -100.93, 'America/Monterrey', 'Plan de Guadalupe', 'Saltillo'],
  ['TAM', 'MX', 22.3, -97.87, 'America/Monterrey', 'Francisco Javier Mina', 'Tampico'],
  ['REX', 'MX', 26.01, -98.23, 'America/Matamoros', 'General Lucio Blanco', 'Reynosa'],
  ['NLD', 'MX', 27.44, -99.57, 'America/Matamoros', 'Quetzalcóatl', 'Nuevo Laredo'],
  ['MXL', 'MX', 32.63, -115.24, 'America/Tijuana', 'Rodolfo Sánchez Taboada', 'Mexicali'],
  ['LAP', 'MX', 24.07, -110.36, 'America/Mazatlan', 'Manuel Márquez de León', 'La Paz'],
  ['LTO', 'MX', 25.99, -111.35, 'America/Mazatlan', 'Loreto International', 'Loreto'],
  ['OAX', 'MX', 17.0, -96.73, 'America/Mexico_City', 'Xoxocotlán', 'Oaxaca'],
  ['HUX', 'MX', 15.78, -96.26, 'America/Mexico_City', 'Bahías de Huatulco', 'Huatulco'],
  ['PXM', 'MX', 15.88, -97.09, 'America/Mexico_City', 'Puerto Escondido International', 'Puerto Escondido'],
  ['ACA', 'MX', 16.76, -99.75, 'America/Mexico_City', 'General Juan N. Álvarez', 'Acapulco'],
  [
    'ZIH',
    'MX',
    17.6,
    -101.46,
    'America/Mexico_City',
    'Ixtapa-Zihuatanejo International',
    'Ixtapa-Zihuatanejo',
  ],
  ['ZLO', 'MX', 19.14, -104.56, 'America/Mexico_City', 'Playa de Oro', 'Manzanillo'],
  ['VER', 'MX', 19.15, -96.19, 'America/Mexico_City', 'General Heriberto Jara', 'Veracruz'],
  ['MTT', 'MX', 18.1, -94.58, 'America/Mexico_City', 'Minatitlán-Coatzacoalcos', 'Minatitlán'],
  ['VSA', 'MX', 18.0, -92.82, 'America/Mexico_City', 'Carlos Rovirosa Pérez', 'Villahermosa'],
  ['TGZ', 'MX', 16.56, -93.02, 'America/Mexico_City', 'Ángel Albino Corzo', 'Tuxtla Gutiérrez'],
  ['TAP', 'MX', 14.79, -92.37, 'America/Mexico_City', 'Tapachula International', 'Tapachula'],
  ['CME', 'MX', 18.65, -91.8, 'America/Merida', 'Ciudad del Carmen International', 'Ciudad del Carmen'],
  ['CPE', 'MX', 19.82, -90.5, 'America/Merida', 'Ing. Alberto Acuña Ongay', 'Campeche'],
  ['CTM', 'MX', 18.5, -88.33, 'America/Cancun', 'Chetumal International', 'Chetumal'],
  ['CZM', 'MX', 20.52, -86.93, 'America/Cancun', 'Cozumel International', 'Cozumel'],
  ['TQO', 'MX', 20.17, -87.66, 'America/Cancun', 'Felipe Carrillo Puerto', 'Tulum'],

  ['JFK', 'US', 40.64, -73.78, 'America/New_York', 'John F. Kennedy', 'New York', 'Nueva York'],
  ['BOS', 'US', 42.36, -71.01, 'America/New_York', 'Logan', 'Boston'],
  ['IAD', 'US', 38.94, -77.46, 'America/New_York', 'Dulles', 'Washington, D.C.'],
  ['ATL', 'US', 33.64, -84.43, 'America/New_York', 'Hartsfield-Jackson', 'Atlanta'],
  ['RDU', 'US', 35.88, -78.79, 'America/New_York', 'Raleigh-Durham', 'Raleigh'],
  ['MIA', 'US', 25.79, -80.29, 'America/New_York', 'Miami International', 'Miami'],
  ['MCO', 'US', 28.43, -81.31, 'America/New_York', 'Orlando International', 'Orlando'],
  ['TPA', 'US', 27.98, -82.53, 'America/New_York', 'Tampa International', 'Tampa'],
  ['DTW', 'US', 42.21, -83.35, 'America/Detroit', 'Detroit Metropolitan', 'Detroit'],
  ['ORD', 'US', 41.98, -87.9, 'America/Chicago', "O'Hare", 'Chicago'],
  ['DFW', 'US', 32.9, -97.04, 'America/Chicago', 'Dallas/Fort Worth', 'Dallas'],
  ['IAH', 'US', 29.98, -95.34, 'America/Chicago', 'George Bush Intercontinental', 'Houston'],
  ['SAT', 'US', 29.53, -98.47, 'America/Chicago', 'San Antonio International', 'San Antonio'],
  ['AUS', 'US', 30.19, -97.67, 'America/Chicago', 'Austin-Bergstrom', 'Austin'],
  ['MFE', 'US', 26.18, -98.24, 'America/Chicago', 'McAllen Miller', 'McAllen'],
  ['DEN', 'US', 39.86, -104.67, 'America/Denver', 'Denver International', 'Denver'],
  ['SLC', 'US', 40.79, -111.98, 'America/Denver', 'Salt Lake City International', 'Salt Lake City'],
  ['PHX', 'US', 33.43, -112.01, 'America/Phoenix', 'Sky Harbor', 'Phoenix'],
  ['LAS', 'US', 36.08, -115.15, 'America/Los_Angeles', 'Harry Reid', 'Las Vegas'],
  [
    'LAX',
    'US',
    33.94,
    -118.41,
    'America/Los_Angeles',
    'Los Angeles International',
    'Los Angeles',
    'Los Ángeles',
  ],
  ['SFO', 'US', 37.62, -122.38, 'America/Los_Angeles', 'San Francisco International', 'San Francisco'],
  ['SMF', 'US', 38.7, -121.59, 'America/Los_Angeles', 'Sacramento International', 'Sacramento'],
  ['FAT', 'US', 36.78, -119.72, 'America/Los_Angeles', 'Fresno Yosemite', 'Fresno'],
  ['SEA', 'US', 47.45, -122.31, 'America/Los_Angeles', 'Seattle-Tacoma', 'Seattle'],
  ['YYZ', 'CA', 43.68, -79.63, 'America/Toronto', 'Toronto Pearson', 'Toronto'],
  ['YUL', 'CA', 45.47, -73.74, 'America/Toronto', 'Montréal-Trudeau', 'Montreal'],
  ['YVR', 'CA', 49.19, -123.18, 'America/Vancouver', 'Vancouver International', 'Vancouver'],

  ['GUA', 'GT', 14.58, -90.53, 'America/Guatemala', 'La Aurora', 'Guatemala City', 'Ciudad de Guatemala'],
  ['SAL', 'SV', 13.44, -89.06, 'America/El_Salvador', 'Óscar Arnulfo Romero', 'San Salvador'],
  ['SAP', 'HN', 15.45, -87.92, 'America/Tegucigalpa', 'Ramón Villeda Morales', 'San Pedro Sula'],
  ['MGA', 'NI', 12.14, -86.17, 'America/Managua', 'Augusto C. Sandino', 'Managua'],
  ['SJO', 'CR', 9.99, -84.21, 'America/Costa_Rica', 'Juan Santamaría', 'San José'],
  ['PTY', 'PA', 9.07, -79.38, 'America/Panama', 'Tocumen', 'Panama City', 'Ciudad de Panamá'],
  ['HAV', 'CU', 22.99, -82.41, 'America/Havana', 'José Martí', 'Havana', 'La Habana'],
  ['SDQ', 'DO', 18.43, -69.67, 'America/Santo_Domingo', 'Las Américas', 'Santo Domingo'],
  ['PUJ', 'DO', 18.57, -68.36, 'America/Santo_Domingo', 'Punta Cana International', 'Punta Cana'],
  ['SJU', 'PR', 18.44, -66.0, 'America/Puerto_Rico', 'Luis Muñoz Marín', 'San Juan'],
  ['BOG', 'CO', 4.7, -74.15, 'America/Bogota', 'El Dorado', 'Bogotá'],
  ['MDE', 'CO', 6.17, -75.42, 'America/Bogota', 'José María Córdova', 'Medellín'],
  ['UIO', 'EC', -0.13, -78.36, 'America/Guayaquil', 'Mariscal Sucre', 'Quito'],
  ['LIM', 'PE', -12.02, -77.11, 'America/Lima', 'Jorge Chávez', 'Lima'],
  ['SCL', 'CL', -33.39, -70.79, 'America/Santiago', 'Arturo Merino Benítez', 'Santiago'],
  ['EZE', 'AR', -34.82, -58.54, 'America/Argentina/Buenos_Aires', 'Ministro Pistarini', 'Buenos Aires'],
  ['GRU', 'BR', -23.44, -46.47, 'America/Sao_Paulo', 'Guarulhos', 'São Paulo'],

  ['MAD', 'ES', 40.47, -3.56, 'Europe/Madrid', 'Adolfo Suárez Madrid-Barajas', 'Madrid'],
  ['BCN', 'ES', 41.3, 2.08, 'Europe/Madrid', 'Josep Tarradellas Barcelona-El Prat', 'Barcelona'],
  ['CDG', 'FR', 49.01, 2.55, 'Europe/Paris', 'Charles de Gaulle', 'Paris', 'París'],
  ['AMS', 'NL', 52.31, 4.76, 'Europe/Amsterdam', 'Schiphol', 'Amsterdam', 'Ámsterdam'],
  ['LHR', 'GB', 51.47, -0.45, 'Europe/London', 'Heathrow', 'London', 'Londres'],
  ['FCO', 'IT', 41.8, 12.25, 'Europe/Rome', 'Leonardo da Vinci-Fiumicino', 'Rome', 'Roma'],
  ['NRT', 'JP', 35.77, 140.39, 'Asia/Tokyo', 'Narita', 'Tokyo', 'Tokio'],
  ['ICN', 'KR', 37.46, 126.44, 'Asia/Seoul', 'Incheon', 'Seoul', 'Seúl'],
];

/**
 * The default `es = en` fills the Spanish name of a row with seven cells: GDL gets "Guadalajara"
 * twice, while MEX, with eight, gets "Mexico City" and "Ciudad de México". A code that stood in
 * two rows would raise no error; the later row would replace the earlier record. The read-only
 * type bars adding and deleting entries at compile time, but not writing to a record, which every
 * later caller would then see.
 */
export const AIRPORTS: ReadonlyMap<string, Airport> = new Map(
  ROWS.map(([code, country, latitude, longitude, timeZoneId, name, en, es = en]) => [
    code,
    { code, name, city: { en, es }, country, latitude, longitude, timeZoneId },
  ]),
);

/** The airport's time zone; the hub's for a code that is not in the table. */
export const zoneOf = (code: string): string => AIRPORTS.get(code)?.timeZoneId ?? 'America/Mexico_City';

/**
 * Only what `distance` needs. An `Airport` has both fields and can be passed as it is, and so can
 * a bare pair of numbers from a query.
 */
interface Position {
  latitude: number;
  longitude: number;
}

/**
 * In kilometres, which sets the unit of `distance` and with it that of the `radius` which the
 * nearAirports endpoint compares against. The earth counts as a perfect sphere of this size, so no
 * distance can exceed half its circumference, about 20,015 km.
 */
const RADIUS_OF_EARTH = 6371;

/** Kilometres along the surface. */
export function distance(from: Position, to: Position): number {
  // The tables hold degrees, but `Math.sin` and `Math.cos` take radians: 180 degrees become π.
  const radians = (degrees: number): number => (degrees * Math.PI) / 180;
  // This and the next lines are the haversine formula. Squaring removes the sign of the
  // difference, so the distance is the same in both directions.
  const across = Math.sin(radians(to.latitude - from.latitude) / 2) ** 2;
  // No special case is needed where the shorter way crosses the 180th meridian. From Tokyo at
  // 140.39 to Los Angeles at -118.41 the difference is -258.8 degrees, and the squared sine of its
  // half equals that of half of 101.2, the shorter way round.
  const along = Math.sin(radians(to.longitude - from.longitude) / 2) ** 2;
  // Meridians draw together towards the poles, so the part along the longitude shrinks with the
  // cosine of both latitudes; without them, distances far from the equator would come out too
  // long. The sum is the square of half the straight line between the points, on a sphere of
  // radius 1.
  const chord = across + Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude)) * along;
  // The arcsine gives half the angle between the points, hence the 2. From MEX to CUN the sum is
  // about 0.01013, its root 0.1007, the arcsine 0.1008, and the result about 1285 km. A coordinate
  // that is not a number makes the result `NaN`, which nearAirports uses as its check of a
  // position.
  return 2 * RADIUS_OF_EARTH * Math.asin(Math.sqrt(chord));
}
