import { startTelemetry } from '@/telemetry/start';

/** How the marketing cloud calls the views that it wants to hear of, by "VIEW_" and the screen's name in capitals. */
export const ViewNames = {
  VIEW_HOME: 'Vista pagina Home',
  VIEW_PROFILEDASHBOARD_: 'Vista pagina Login',
  VIEW_BOOKER: 'Vista pagina Booker',
  VIEW_MANAGE_SEATS_SCREEN: 'Vista pagina MANAGE_SEATS_SCREEN',
  VIEW_MYTRIPSLIST: 'Vista pagina MyTripsList',
  VIEW_REGISTER_: 'Vista pagina Signup',
  VIEW_PROFILETABS: 'Vista Página de Perfil',
  VIEW_PASSENGER_DETAILS: 'Vista pagina PASSENGER_DETAILS',
  VIEW_TRIPDETAIL: 'Vista pagina TripDetail',
  VIEW_MANAGE_EXTRAS_SCREEN: 'Vista MANAGE_EXTRAS_SCREEN',
  VIEW_FLIGHT_DETAIL_MODAL: 'Vista pagina Itinerary',
  VIEW_ANCILLARIES_HOME_PERSO: 'Ancillary Home',
  VIEW_BOOKING_BOOKER_DESTINATIONS: 'Booker Destination',
} as const;

type SendViewEvent = (viewName: string, languageCode: string) => void;

/** The last view from before there was a sender: the first screen comes earlier. */
let waiting: Parameters<SendViewEvent> | undefined;

let send: SendViewEvent = (...view) => {
  waiting = view;
};

/** The personalisation service puts its sender in place, and is told of the last view before it. */
export function provideViewEvents(sender: SendViewEvent): void {
  send = sender;
  if (waiting) sender(...waiting);
  waiting = undefined;
}

/** Reports a screen, or the kind of a modal, if the marketing cloud wants to hear of it. */
export function sendViewOf(screenName: string, languageCode: string): void {
  const key = `VIEW_${screenName.toUpperCase()}`;
  if (!Object.hasOwn(ViewNames, key)) return;
  startTelemetry(key, () => send(ViewNames[key as keyof typeof ViewNames], languageCode));
}
