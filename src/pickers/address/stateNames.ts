/** How the places service writes states, and what the state lists call them. */
const STATE_NAMES = new Map([
  ['Ags.', 'Aguascalientes'],
  ['B.C.', 'Baja California'],
  ['B.C.S.', 'Baja California Sur'],
  ['Camp.', 'Campeche'],
  ['Chih.', 'Chihuahua'],
  ['Chis.', 'Chiapas'],
  ['Ciudad de Mexico', 'CDMX'],
  ['Coah.', 'Coahuila'],
  ['Coahuila de Zaragoza', 'Coahuila'],
  ['Col.', 'Colima'],
  ['Dgo.', 'Durango'],
  ['Gro.', 'Guerrero'],
  ['Gto.', 'Guanajuato'],
  ['Hgo.', 'Hidalgo'],
  ['Jal.', 'Jalisco'],
  ['Mexico City', 'CDMX'],
  ['Mich.', 'Michoacan'],
  ['Mor.', 'Morelos'],
  ['Méx.', 'Estado de Mexico'],
  ['N.L.', 'Nuevo Leon'],
  ['Nay.', 'Nayarit'],
  ['Nueva Jersey', 'New Jersey'],
  ['Nueva York', 'New York'],
  ['Oax.', 'Oaxaca'],
  ['Pue.', 'Puebla'],
  ['Q.R.', 'Quintana Roo'],
  ['Qro.', 'Queretaro'],
  ['S.L.P.', 'San Luis Potosi'],
  ['Sin.', 'Sinaloa'],
  ['Son.', 'Sonora'],
  ['Tab.', 'Tabasco'],
  ['Tamps.', 'Tamaulipas'],
  ['Tlax.', 'Tlaxcala'],
  ['Ver.', 'Veracruz'],
  ['Yuc.', 'Yucatan'],
  ['Zac.', 'Zacatecas'],
]);

/**
 * Applied after `getStateFromGoogleName` when the reservation system's list is searched: 'Mexico
 * City' first becomes 'CDMX' and then 'Ciudad de Mexico', so the various spellings need no entries
 * here.
 */
const SPELT_OUT = new Map([
  ['CDMX', 'Ciudad de Mexico'],
  ['Coahuila', 'Coahuila de Zaragoza'],
]);

/**
 * A name without an entry comes back unchanged, so 'Jalisco' stays as it is. The key has to match
 * exactly, with its dots, accents and capitals: 'Jal.' is found, 'jal' is not.
 */
export const getStateFromGoogleName = (name: string): string => STATE_NAMES.get(name) ?? name;

/** The full name of the two states that have a short one. */
export const getSabreStateName = (name: string): string => SPELT_OUT.get(name) ?? name;
