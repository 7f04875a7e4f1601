import type { tripsEn } from './trips.en';

export const tripsEs: Record<keyof typeof tripsEn, string> = {
  TH_ADD_TRIP_ERROR_TITLE: 'No encontramos este viaje',
  TH_ADD_TRIP_ERROR:
    'No existe ninguna reserva asociada a esta información. Confirma la información y vuelve a intentarlo.',
  TH_MYTRIPS_RECOVER_TRIPS: 'Tus viajes guardados están en Mis viajes',
  TH_REFRESH_LAST_UPDATED: 'Última actualización: {{lastUpdated}}',
};
