/*
 * Answers the choice of a flight by checking the request in a fixed order, session headers, then
 * fare, then trip, and refuses with 401, 400 or 404 at the first that fails.
 */
import { randomUUID } from 'node:crypto';
import type { SelectFlightAnswer } from '@/irops/exchange/fetchSelectFlight';
import { reservationOf } from '../reservations/reservations';
import type { Endpoint } from '../service';
import { answer, header, refuse } from '../service';

/** Accepts a flight for the exchange of a known trip and renews the session; the trip stays as it is. */
const selectFlight: Endpoint = {
  service: 'selectFlight',
  family: 'IROPS',
  method: 'GET',
  path: 'rest/sc/select/flight',
  handle: (call) => {
    if (!header(call, 'cookieApp') || !header(call, 'execution'))
      return refuse(401, 'ERR.SC.SELECT.NO_SESSION');
    if (!call.query.get('fareId')) return refuse(400, 'ERR.SC.SELECT.BAD_REQUEST');
    if (!reservationOf(header(call, 'reservationCode'), call.world))
      return refuse(404, 'ERR.SC.SELECT.NOT_FOUND');
    const response = answer({ status: 'success' } satisfies SelectFlightAnswer);
    // Both values are made anew at each success, so the caller must not expect the ones it sent to
    // come back.
    response.headers.set('cookie', randomUUID());
    response.headers.set('execution', randomUUID());
    return response;
  },
};

export const iropsEndpoints = [selectFlight];
