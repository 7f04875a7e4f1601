/*
 * Serves what the app needs to show other airlines and disrupted flights: the table of carriers,
 * their logos, and the wording for a cancelled or delayed flight. One table, CARRIERS, feeds both
 * the list and the logo route, so the icon paths given out in the first are the ones that the
 * second can answer.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { DelayReason } from '@/flight-tracker/map/useIropsViewModel';
import type { Carrier } from '@/pickers/carriers/operatingCarriersList';
import type { Endpoint, Language } from '../service';
import { answer, languageOf, refuse } from '../service';

/**
 * The exceptions are spread last and so beat the defaults: B5 ends with enablebookinglogo false
 * and the other two flags true. The icon is worked out from the code argument, whatever the
 * exceptions say.
 */
const carrier = (code: string, airline: string, exceptions?: Partial<Carrier>): Carrier => ({
  airline,
  code,
  icon: `/cms/files/carriers/${code}.png`,
  enablebookinglogo: true,
  flighttracker: true,
  frequentFlyerProgram: true,
  ...exceptions,
});

const CARRIERS = [
  carrier('V2', 'Altavela'),
  carrier('B5', 'Boreal Wings', { enablebookinglogo: false }),
  carrier('DL', 'Dunlin Air'),
  carrier('N7', 'Nimbara Airways', { flighttracker: false }),
  carrier('T8', 'Tucanía', { frequentFlyerProgram: false }),
  carrier('ZQ', 'Zenqora'),
];

const operatingCarrier: Endpoint = {
  service: 'operatingCarrier',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/operatingcarrier/airlines',
  handle: () => answer(CARRIERS),
};

/** The very drawings that the app ships. */
const LOGOS = join(__dirname, '../../src/pickers/carriers/logos');

const carrierLogo: Endpoint = {
  service: 'carrierLogo',
  family: 'CMS_URL',
  method: 'GET',
  path: 'files/carriers/:file',
  handle: ({ params }) => {
    // The requested name is only compared with the table: "DL.png" finds Dunlin Air, while
    // "dl.png" or a name without its ending finds nothing and gets a 404.
    const known = CARRIERS.find(({ code }) => `${code}.png` === params.file);
    if (!known) return refuse(404, 'FILE_NOT_FOUND');
    // The path is built from the code in the table, not from the request. A carrier added to
    // CARRIERS needs a PNG of that name in LOGOS, because readFileSync throws when there is none.
    const picture = new Uint8Array(readFileSync(join(LOGOS, `${known.code}.png`)));
    return new Response(picture, { headers: { 'Content-Type': 'image/png' } });
  },
};

type Words = Omit<DelayReason, 'icon'>;

/** By status: "0" is cancelled, "1" delayed. */
const REASONS = new Map<unknown, Record<Language, Words>>([
  [
    '0',
    {
      en: {
        title: 'Canceled for operational reasons',
        description:
          'If you’re booked on this flight, open your trip or contact us and we’ll find you another.',
      },
      es: {
        title: 'Cancelado por motivos operativos',
        description: 'Si tienes reserva en este vuelo, abre tu viaje o contáctanos y te buscamos otro.',
      },
    },
  ],
  [
    '1',
    {
      en: {
        title: 'Delayed for operational reasons',
        description: 'We may make up some of the time, so please be at the airport as you had planned.',
      },
      es: {
        title: 'Demorado por motivos operativos',
        description:
          'Podríamos recuperar parte del tiempo, así que llega al aeropuerto como lo tenías previsto.',
      },
    },
  ],
]);

const delayReason: Endpoint = {
  service: 'delayReason',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/delayreasonapp',
  handle: (call) => {
    // A missing status comes as null, which the map accepts as a key and does not hold, so it ends
    // like an unknown status: without words.
    const words = REASONS.get(call.query.get('status'))?.[languageOf(call)];
    // The answer is a list in either case: one entry for "0" or "1", and an empty one, not an
    // error, for anything else.
    return answer(words ? [words] : []);
  },
};

export const trackerEndpoints = [operatingCarrier, carrierLogo, delayReason];
