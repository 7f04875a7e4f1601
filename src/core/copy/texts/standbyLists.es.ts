/*
 * Spanish wording for the same lists, checked key by key against the English map through a type
 * that is gone at run time.
 */
import type { standbyListsEn } from './standbyLists.en';

/**
 * 'Elige la parte arriba' depends on the layout just as the English does, so moving that choice
 * means rewording both. {{airport}} must keep its name.
 */
export const standbyListsEs: Record<keyof typeof standbyListsEn, string> = {
  TH_TRAVEL_HUB_UPG_STDB_LIST: 'Listas de ascensos y de espera',
  TH_RERAVOZOZ_UPGRADE_LIST: 'Lista de ascensos',
  TH_RERAVOZOZ_STANDBY_LIST: 'Lista de espera',
  TH_PRIORITYLIST_CHOOSE_FLIGHT: 'Elige un vuelo',
  TH_PRIORITYLIST_HIDDEN_STOP:
    'Tu vuelo hace escala en {{airport}} y cada parte tiene sus propias listas. Elige la parte arriba.',
  TH_PRIORITYLIST_FRONT_CABIN: 'Cabina Summit',
  TH_PRIORITYLIST_MAIN_CABIN: 'Cabina principal',
  TH_PRIORITYLIST_SEATS_AVAILABLE: 'Asientos libres',
  TH_PRIORITYLIST_SEATS_ASSIGNED: 'Asientos asignados',
  TH_PRIORITYLIST_ON_THE_LIST: 'En la lista',
  TH_PRIORITYLIST_WITH_SEAT: 'Con asiento',
  TH_PRIORITYLIST_WAITING: 'En espera',
  TH_PRIORITYLIST_SEAT: 'Asiento',
  TH_PRIORITYLIST_EMPTY_LIST: 'No hay nadie en esta lista',
  TH_PRIORITYLIST_EMPTY_LIST_DESCRIPTION: 'Puede cambiar hasta el abordaje.',
};
