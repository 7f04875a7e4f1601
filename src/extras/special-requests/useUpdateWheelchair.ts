import { useRef } from 'react';
import { service } from '@/core/requests/service';
import { readReservation } from '@/reservation/data/reservationCache';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegUIModel } from '@/reservation/model/LegUIModel';
import type { WheelchairRequest } from '@/reservation/services/addWheelchairs';
import {
  addWheelchairs,
  passengerEntry,
  TOO_LATE,
  toAddWheelChairApiModel,
} from '@/reservation/services/addWheelchairs';
import { confirmed, reservationUpdate } from '@/reservation/services/reservationUpdate';
import { FormsFlow, showFormMedallia } from '@/telemetry/surveys/feedback';
import { wheelChairSelection } from './wheelchairEvents';

type WheelChairConfig = WheelchairRequest['wheelChairConfig'];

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
  answer: () => true,
  event: null,
});

export const departsSoon = (now: number, trip: FlightDetail, leg: LegUIModel): boolean =>
  leg.getIsDepartureClose(now, trip.lastUpdated, TOO_LATE);

/** The first leg still to be flown for which the airport can't be told any more. */
const checkTimeAllLegs = (now: number, trip: FlightDetail): LegUIModel | null =>
  trip.legCollection.find((leg) => !leg.alreadyFlew(now, trip.lastUpdated) && departsSoon(now, trip, leg)) ??
  null;

/** Whoever has no flight left for which there is time asks for nothing. */
const allAre =
  (entries: { passengerNameNumber: string; wheelchair: unknown[] }[], hasOne: boolean) =>
  (trip: FlightDetail): boolean =>
    entries.every(
      ({ passengerNameNumber, wheelchair }) =>
        wheelchair.length === 0 || trip.getPaxByNameNumber2(passengerNameNumber)?.hasWheelChair() === hasOne,
    );

async function sendChanges(request: WheelchairRequest): Promise<void> {
  const { currentFlight } = request;
  const add = toAddWheelChairApiModel(request);
  const remove = toRemoveWheelChairApiModel(request);
  const adds = add.passengers.length > 0;
  const removes = remove.passengers.length > 0;
  const kind = adds ? 'add' : removes && 'remove';
  wheelChairSelection(adds && removes ? 'mixed' : kind || '', currentFlight.reservationCode);
  if (adds) await confirmed(addWheelchairs(add), currentFlight, allAre(add.passengers, true));
  if (removes) await confirmed(removeWheelchair(remove), currentFlight, allAre(remove.passengers, false));
}

/** Adds and removes the wheelchairs of the trip in progress. */
export function useUpdateWheelchair() {
  const { currentFlight, refetchAddTrip } = useFlightDetail();
  const { lastName, reservationCode } = currentFlight;
  /** The trip on the device is older than the last write: a request built from it would ask for a wheelchair twice. */
  const isBehind = useRef(false);

  const reload = async (): Promise<void> => {
    isBehind.current = (await refetchAddTrip()).isError;
  };

  /** Resolves once the trip has been asked for again, with the leg that was left out for leaving too soon. */
  async function updateWheelchair(wheelChairConfig: WheelChairConfig) {
    if (isBehind.current) await reload();
    const record = readReservation({ lastName, pnr: reservationCode });
    if (!record || isBehind.current) throw new Error();
    const trip = new FlightDetail(record);
    const soonLeg = checkTimeAllLegs(Date.now(), trip);
    // Also after a failure: the first of the two requests may have gone through.
    await sendChanges({ currentFlight: trip, wheelChairConfig }).finally(reload);
    showFormMedallia(FormsFlow.RERAVOZOZ);
    return { soonLeg, isReloaded: !isBehind.current };
  }

  return { updateWheelchair };
}
