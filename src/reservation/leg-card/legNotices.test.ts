/*
 * Checks which notices a moved flight gets under a live status, without rendering a card. Each
 * case holds a title, a function of the time and the result expected from it.
 */
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import type { Case } from '../model/testing';
import { aTrip, check } from '../model/testing';
import { tripStateOf } from '../model/tripState';
import { changesOf } from './legNotices';

/** What the card says of a moved flight under each live status. */
const told = (status: string) => (now: number) => {
  const segmentCode = aTrip('DELY05').legCollection[0]?.segments[0]?.segmentCode ?? '';
  const { facts } = tripStateOf(now, aTrip('DELY05', undefined, { [segmentCode]: { status } })).current ?? {};
  // Without facts this is undefined, not the empty list that a cancelled flight must give.
  return facts && changesOf(facts).map(({ text }) => text);
};

const cases: Case[] = [
  ['a moved flight has a new schedule', told(FLIGHT_STATUS.ON_TIME), ['TH_LEG_NEW_SCHEDULE']],
  ['but none once it is cancelled', told(FLIGHT_STATUS.CANCELLED), []],
];

check(cases);
