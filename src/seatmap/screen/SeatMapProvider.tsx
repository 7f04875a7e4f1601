/*
 * Turns a `SeatFlow` into the value that the seat map screen works with: the flow's own fields,
 * plus seat states, travellers, covered sections and the handlers for taps. The value goes out by
 * two ways, through a context to the components below the provider, and through the module's
 * `openMaps` to the modal, which looks it up by `flowId`. A tap either removes a seat at once or
 * opens the modal, which takes the seat later through `takeSeat`.
 */
import type { PropsWithChildren } from 'react';
import { createContext, useContext, useEffect, useId, useMemo, useSyncExternalStore } from 'react';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import type { ModalRequest } from '@/core/navigation/params';
import { BookingFlowScreens, RootStackScreens } from '@/core/navigation/routes';
import { isKnownAircraft } from '@/core/reservation/aircraftsData';
import type { SeatMapResponse } from '../model/seatMapResponse';
import { plainSeatCode } from '../model/seatMapResponse';
import type { SeatState, SeatStates } from '../model/seatStates';
import { seatMapStates } from '../model/seatStates';
import type { SeatFlow, TakenSeat } from './seatFlow';
import { TypeFlowSeatmap, UNAVAILABLE } from './seatFlow';
import { useOneAtATime } from './useOneAtATime';

/** The travellers, each with a seat on the flight shown: the one that they have chosen, else the one that they hold. */
const travellersOf = ({ allSeatsinCart, party, segment }: SeatFlow) =>
  party.map((member) => {
    // While no flight is known this compares with undefined, so no entry that has a code matches.
    const isHere = ({ segmentCode }: { segmentCode: string }): boolean =>
      segmentCode === segment?.segmentCode;
    const chosen = allSeatsinCart
      .filter(isHere)
      .find(({ passenger }) => passenger.passengerNameNumber === member.passengerNameNumber);
    const held = member.seats.find(isHere);
    // `||` rather than `??` lets an empty code count as none, so the held seat is shown. With
    // nothing chosen and 24A held, the code comes from 24A; `boughtSeat` follows the held seat
    // alone, even after another is chosen.
    return {
      ...member,
      seatCode: plainSeatCode(chosen?.sectionCode || held?.seatCode),
      boughtSeat: held?.wasBought ? held.seatCode : undefined,
    };
  });

/** The sections whose seats cost this passenger nothing, whatever their price. */
const coveredSectionsOf = ({ offerOf }: SeatFlow, states: SeatStates): string[] =>
  [...new Map([...states.values()].map((state) => [state.sectionCode, state])).values()]
    .filter(({ seat, sectionCode }) => offerOf?.({ seat, sectionCode }).benefit !== undefined)
    .map(({ sectionCode }) => sectionCode);

/**
 * A field for which the replacer returns undefined is left out, at whatever depth it stands.
 * Parsing the text yields a new object, so the flow's own answer keeps its prices.
 */
const withoutPrices = (answer: SeatMapResponse): SeatMapResponse =>
  JSON.parse(
    JSON.stringify(answer, (field, value) =>
      field === 'currency' || field === 'seatSummary' ? undefined : value,
    ),
  );

function useSeatmapGeneralViewController(flow: SeatFlow, flowId: string) {
  const navigation = useNavigation<{ ModalBooking: ModalRequest }>();
  const { isBusy, run } = useOneAtATime();
  const { allSeatsinCart, fareClass, hidesPrices, map: answer, party, passengerNameNumber, segment } = flow;
  // The memo spares the copying on renders in which the answer has not changed.
  const map = useMemo(() => (answer && hidesPrices ? withoutPrices(answer) : answer), [answer, hidesPrices]);
  // Empty while the map loads, which is why `problem` below asks about the aircraft only once
  // there is a map.
  const aircraftType = map?.seatMap[0]?.segment.aircraftType ?? '';
  const states = seatMapStates({
    answer: map,
    segmentCode: segment?.segmentCode ?? '',
    fareClass,
    party,
    passengerNameNumber,
    allSeatsInCart: allSeatsinCart,
  });

  // The flow is spread first, so that `map`, `problem` and `takeSeat` below replace its own
  // versions.
  return {
    ...flow,
    map,
    aircraftType,
    states,
    coveredSections: coveredSectionsOf(flow, states),
    travellers: travellersOf(flow),
    problem: flow.problem ?? (map && !isKnownAircraft(aircraftType) ? UNAVAILABLE : undefined),
    isSaving: isBusy,
    // Only a result of exactly true counts as taken; anything else that `run` yields becomes
    // false, and the modal stays open.
    takeSeat: async (seat: TakenSeat): Promise<boolean> => (await run(() => flow.takeSeat(seat))) === true,
    /** A tap on a seat of either map. */
    onAddRemoveCartController: ({ action, seat, sectionCode }: SeatState): void => {
      if (isBusy || flow.isLocked || !action) return;
      if (action === 'remove') {
        run(async () => flow.removeSeat({ seat, sectionCode }));
        return;
      }
      // Nothing is taken yet: the modal finds this seat map again by `flowId` and calls its
      // `takeSeat`.
      const request = { type: ModalCatalog.SELECT_SEAT_MODAL, flowId, seat, sectionCode };
      if (flow.flow === TypeFlowSeatmap.BOOKING) navigation.navigate(BookingFlowScreens.MODAL, request);
      else navigation.navigate(RootStackScreens.MODAL, request);
    },
    openSeatMapInfoModal: (): void => {
      if (!segment) return;
      const { bookingClass, fareFamily, operatingCarrier } = segment;
      navigation.navigate(RootStackScreens.MODAL, {
        type: ModalCatalog.SEAT_MAP_INFO,
        aircraftType: segment.aircraftType,
        bookingClass,
        fareFamily,
        isNewBF: flow.isNewBF,
        operatingCarrier,
      });
    },
  };
}

export type SeatMapValue = ReturnType<typeof useSeatmapGeneralViewController>;

const SeatMapContext = createContext<SeatMapValue | null>(null);

// The modal is a route of another navigator, which no context reaches: it follows its seat map through these.
const openMaps = new Map<string, SeatMapValue>();
const listeners = new Set<() => void>();

/**
 * The map is changed before the listeners are called, since each of them reads it anew. Between
 * two calls a reader gets the same object, as `useSyncExternalStore` requires of its snapshot.
 */
function publish(flowId: string, value?: SeatMapValue): void {
  if (value) openMaps.set(flowId, value);
  else openMaps.delete(flowId);
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Applies the seat rules to a flow, and hands the result to the screen and its modal. */
export function SeatMapProvider({ children, flow }: PropsWithChildren<{ flow: SeatFlow }>) {
  const flowId = useId();
  const value = useSeatmapGeneralViewController(flow, flowId);
  // Publishing and removing are separate effects on purpose. A cleanup here would also run between
  // two values, and an open modal would find its seat map gone for a moment; the next effect
  // cleans up when the provider unmounts.
  useEffect(() => publish(flowId, value), [flowId, value]);
  useEffect(() => () => publish(flowId), [flowId]);
  return <SeatMapContext value={value}>{children}</SeatMapContext>;
}

export function useSeatMap(): SeatMapValue {
  const value = useContext(SeatMapContext);
  if (!value) throw new Error('A seat map needs its flow around it');
  return value;
}

/** The seat map that has opened a modal, as it is now; nothing once it is closed. */
export const useOpenSeatMap = (flowId: string): SeatMapValue | undefined =>
  useSyncExternalStore(subscribe, () => openMaps.get(flowId));
