/*
 * Finds the display text for a bag or equipment code by walking a list of code groups, where
 * several codes can share one text.
 */
import type { CopyId } from '../copy/dictionary';
import { bagsCodeOrder } from './bagCodes';

/**
 * Rows are tried from the top, so a code in two groups takes the upper one's text; letter case
 * must match.
 */
const NAMES: [readonly string[], CopyId][] = [
  [['BIB'], 'TH_BAGS_BAG_WEIGHT_INCLUDED'],
  [['INF'], 'TH_BAGS_INFANT'],
  [['07X', '0CZ'], 'TH_BAGS_ADDON_FIVE_KG_DESC'],
  [bagsCodeOrder.extraBagsLight, 'TH_BAGS_20_KG'],
  [bagsCodeOrder.extraBags, 'TH_BAGS_25_KG'],
  [['0H0'], 'TH_BAGS_SCUBA_EQUIP'],
  [['0HR'], 'TH_BAGS_GOLF_EQUIP'],
  [['0HT'], 'TH_BAGS_SKI_EQUIP'],
  [['0HV'], 'TH_BAGS_FISHING_EQUIP'],
  [['0KG'], 'TH_BAGS_MUSICAL_INSTR'],
  [['0KO'], 'TH_BAGS_HOCKEY_EQUIP'],
  [['0N4'], 'TH_BAGS_BOOGIE_BARD'],
  [['0N8'], 'TH_BAGS_WAKEBOARD_EQUIP'],
  [['0NS'], 'TH_BAGS_SNOWBOARD_EQUIP'],
];

/** The name of a bag or a piece of equipment; nothing for any other extra. */
export const getCopyIdByCodeBag = (code: string): CopyId | undefined =>
  NAMES.find(([codes]) => codes.includes(code))?.[1];
