/*
 * Turns the wanted state of each passenger into requests that add and remove wheelchairs on the
 * trip in progress. The update first makes sure that the cached trip can be built on, reloading it
 * if needed, then looks for a leg that leaves too soon, sends additions before removals and hands
 * that leg back. When the trip can't be read or brought up to date, it rejects before anything is
 * sent.
 */
import { service } from '@/core/requests/service';
import { readReservation } from '@/reservation/data/reservationCache';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegUIModel } from '@/reservation/model/LegUIModel';
import type { WheelchairRequest } from '@/reservation/services/addWheelchairs';
import {
  addWheelchairs,
  changeWheelchairs,
  NO_ID_YET,
  passengerEntry,
  TOO_LATE,
  toAddWheelChairApiModel,
} from '@/reservation/services/addWheelchairs';
import { isUnclear, reservationUpdate, soon } from '@/reservation/services/reservationUpdate';
import { FormsFlow, showFormMedallia } from '@/telemetry/surveys/feedback';
import { wheelChairSelection } from './wheelchairEvents';

type WheelChairConfig = WheelchairRequest['wheelChairConfig'];

/**
 * Takes the passengers who have a wheelchair and are off in the config, where an absent id counts
 * as off. Each wheelchair is listed by its own id, so a passenger with two gets two entries.
 */
export const toRemoveWheelChairApiModel = ({ currentFlight, wheelChairConfig }: WheelchairRequest) => ({
  operation: 'DELETE',
  passengers: currentFlight.passengers2
    .filter((passenger) => passenger.hasWheelChair() && !wheelChairConfig[passenger.id])
    .map((passenger) => ({
      ...passengerEntry(passenger),
      wheelchair: passenger.getWheelChairs().map(({ id }) => ({ id, isWheelchair: false })),
    })),
  reservationCode: currentFlight.reservationCode,
  segments: [],
  transactionId: currentFlight.transactionId,
});

const removeWheelchair = service<ReturnType<typeof toRemoveWheelChairApiModel>, unknown, true>({
  ...reservationUpdate,
  name: 'removeWheelchair',
  headers: (update) => ({ ...reservationUpdate.headers(update), 'User-Agent': undefined }),
  // The body of the answer is not looked at.
  answer: () => true,
  event: null,
});

/**
 * Also used by the controller, so the notice on the screen and the alert after a save go by the
 * same limit.
 */
export const departsSoon = (now: number, trip: FlightDetail, leg: LegUIModel): boolean =>
  leg.getIsDepartureClose(now, trip.lastUpdated, TOO_LATE);

/** The first leg still to be flown for which the airport can't be told any more. */
const checkTimeAllLegs = (now: number, trip: FlightDetail): LegUIModel | null =>
  trip.legCollection.find((leg) => !leg.alreadyFlew(now, trip.lastUpdated) && departsSoon(now, trip, leg)) ??
  null;

/** Whether there were any. */
async function sendChanges(request: WheelchairRequest): Promise<boolean> {
  const { currentFlight } = request;
  const add = toAddWheelChairApiModel(request);
  const remove = toRemoveWheelChairApiModel(request);
  const adds = add.passengers.length > 0;
  const removes = remove.passengers.length > 0;
  // Gives 'add' or 'remove' for one kind of change; both together are recorded as 'mixed'. With
  // neither, kind is false and an empty string is recorded.
  const kind = adds ? 'add' : removes && 'remove';
  wheelChairSelection(adds && removes ? 'mixed' : kind || '', currentFlight.reservationCode);
  // The removal waits for the addition, and isn't sent if that rejects.
  if (adds) await changeWheelchairs(currentFlight, add, addWheelchairs);
  if (removes) await changeWheelchairs(currentFlight, remove, removeWheelchair);
  return adds || removes;
}

/** Adds and removes the wheelchairs of the trip in progress. */
export function useUpdateWheelchair() {
  const { currentFlight, refetchAddTrip } = useFlightDetail();
  const { lastName, reservationCode } = currentFlight;

  // Reads the cache at each call, since currentFlight belongs to a render and would miss what a
  // reload has just brought.
  const readTrip = (): FlightDetail => {
    const record = readReservation({ lastName, pnr: reservationCode });
    if (!record) throw new Error();
    return new FlightDetail(record);
  };

  /** Resolves with the leg that was left out for leaving too soon. */
  async function updateWheelchair(wheelChairConfig: WheelChairConfig): Promise<LegUIModel | null> {
    const hasNoId = (): boolean =>
      toRemoveWheelChairApiModel({ currentFlight: readTrip(), wheelChairConfig }).passengers.some(
        ({ wheelchair }) => wheelchair.some(({ id }) => id === NO_ID_YET),
      );
    // A request is built from what the trip has, and a wheelchair can't be taken back before the airline has named it.
    const isBehind = isUnclear(reservationCode) || hasNoId();
    // The ids are checked again after the reload, because even a successful one may bring a
    // wheelchair that has none yet. Only wheelchairs about to be removed count.
    if (isBehind && ((await soon(refetchAddTrip()))?.isSuccess !== true || hasNoId())) throw new Error();
    const trip = readTrip();
    // Found in the same trip that the requests are built from; such a leg doesn't stop them from
    // being sent.
    const soonLeg = checkTimeAllLegs(Date.now(), trip);
    // With nothing to send, the trip is reloaded in the background and the result isn't waited
    // for.
    if (!(await sendChanges({ currentFlight: trip, wheelChairConfig }))) void refetchAddTrip();
    showFormMedallia(FormsFlow.RERAVOZOZ);
    return soonLeg;
  }

  return { updateWheelchair };
}
