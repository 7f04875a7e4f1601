/*
 * Tells which amenities each posted flight offers in its two cabins, taken from three fixed sets
 * that the aircraft type selects. The answer has one entry per posted flight, in the same order
 * and with the same segment code.
 */
import type { Endpoint } from '../service';
import { answer, refuse } from '../service';

/** What each kind of aircraft offers, by cabin. */
interface Amenities {
  summit: string[];
  tourist: string[];
}

const LONG_HAUL: Amenities = {
  summit: ['FB', 'WF', 'PS18', 'ZQS', 'AC', 'USB', 'HC', 'ADP', 'SKP'],
  tourist: ['WF', 'PS11', 'ZQS', 'USB', 'AC', 'HC', 'SD'],
};
const MEDIUM_HAUL: Amenities = {
  summit: ['WF', 'PS13', 'ZQS', 'AC', 'USB', 'HC', 'ADP'],
  tourist: ['WF', 'PS10', 'ZQS', 'USB', 'SN', 'SD'],
};
const SHORT_HAUL: Amenities = {
  summit: ['WF', 'FM', 'WS', 'SNP', 'SDP'],
  tourist: ['WF', 'FM', 'SN', 'SD'],
};

/**
 * '789' is long haul, 'E90' short haul and '738' medium haul. A missing or unfamiliar type also
 * falls to medium haul, so every flight gets a set.
 */
const amenitiesOf = (aircraftType = ''): Amenities => {
  if (aircraftType.startsWith('78')) return LONG_HAUL;
  return aircraftType.startsWith('E') ? SHORT_HAUL : MEDIUM_HAUL;
};

const amenities: Endpoint = {
  service: 'amenities',
  family: 'MYTRIPS',
  method: 'POST',
  path: 'tc/amenities',
  handle: ({ body }) => {
    // An empty list is refused like a body that is no list at all.
    if (!Array.isArray(body) || body.length === 0) return refuse(400, 'ERR.TC.AMENITIES.BAD_REQUEST');
    return answer(
      (body as { aircraftType?: string; segmentCode?: string }[]).map(({ aircraftType, segmentCode }) => {
        const { summit, tourist } = amenitiesOf(aircraftType);
        return { segmentCode, amenitiesSummitCabin: summit, amenitiesTouristCabin: tourist };
      }),
    );
  },
};

export const onBoardEndpoints = [amenities];
