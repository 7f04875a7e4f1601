/*
 * Spanish names for kinds of baggage, from an infant's bag to sports equipment and musical
 * instruments.
 */
import type { memberEn } from './member.en';

export const memberEs: Record<keyof typeof memberEn, string> = {
  TH_BAGS_BAG_WEIGHT_INCLUDED: 'Hasta {{weightKg}} kg',
  TH_BAGS_INFANT: 'Maleta de infante',
  TH_BAGS_ADDON_FIVE_KG_DESC: '5 kg más de equipaje de mano',
  TH_BAGS_20_KG: 'Maleta de 20\u00a0kg',
  TH_BAGS_25_KG: 'Maleta de 25\u00a0kg',
  TH_BAGS_SCUBA_EQUIP: 'Equipo de buceo',
  TH_BAGS_GOLF_EQUIP: 'Equipo de golf',
  TH_BAGS_SKI_EQUIP: 'Equipo de esquí',
  TH_BAGS_FISHING_EQUIP: 'Equipo de pesca',
  TH_BAGS_MUSICAL_INSTR: 'Instrumento musical',
  TH_BAGS_HOCKEY_EQUIP: 'Equipo de hockey',
  TH_BAGS_BOOGIE_BARD: 'Tabla de bodyboard',
  TH_BAGS_WAKEBOARD_EQUIP: 'Equipo de wakeboard',
  TH_BAGS_SNOWBOARD_EQUIP: 'Equipo de snowboard',
};
