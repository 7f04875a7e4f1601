/*
 * Gives the Spanish invitation to join the rewards program, both in general and for the points of
 * one trip.
 */
import type { joiningEn } from './joining.en';

/**
 * The keys have to match joiningEn: one left out or misspelled fails to compile. 'puntos por este
 * viaje' follows a number, so it starts in lower case.
 */
export const joiningEs: Record<keyof typeof joiningEn, string> = {
  ZQR_JOIN_TITLE: 'Este viaje podría darte puntos',
  ZQR_JOIN_SUBTITLE: 'Unirte a Zenqora Rewards es gratis y toma dos minutos.',
  ZQR_JOIN_DISCOVER: 'Mira lo que puedes hacer con tus puntos',
  ZQR_JOIN_EXPLORE: 'Conoce el programa',
  ZQR_ENROLLMENT_DIRECT_ZQ: 'La página del programa se abrirá en tu navegador.',
  ZQR_JOIN_TRIP_POINTS: 'puntos por este viaje',
  ZQR_JOIN_TRIP_TITLE: 'No dejes escapar los puntos de este viaje',
  ZQR_JOIN_TRIP_DETAIL: 'Únete gratis a Zenqora Rewards y empieza a acumular.',
};
