import type { CopyId } from '@/core/copy/dictionary';
import type { translate as translateNow } from '@/core/copy/translate';
import { formatPriceCurrency } from '@/core/money/money';
import type { BarReason, SeatState, SeatStates } from '../model/seatStates';
import type { PlacedSeat } from './placeRow';

type Translate = typeof translateNow;

const BAR_REASONS: Record<BarReason, CopyId> = {
  fare: 'TH_SEATMAP_BARRED_FARE',
  exit: 'TH_SEATMAP_BARRED_PASSENGER',
  child: 'TH_SEATMAP_BARRED_PASSENGER',
  infant: 'TH_SEATMAP_BARRED_INFANT',
};

/** Why nothing of a section is for this passenger, where that is so; else what to know before choosing in it. */
export function noteOf(seats: SeatStates, sectionCode: string): CopyId | undefined {
  const section = [...seats.values()].filter((seat) => seat.sectionCode === sectionCode);
  const free = section.find(({ status }) => status === 'free');
  const reason = section.find(({ status }) => status === 'barred')?.reason;
  if (free?.showTitleExitRow) return 'TH_SEATMAP_NO_RECLINE';
  if (free) return reason === 'infant' ? 'TH_SEATMAP_SOME_WITHOUT_INFANT' : undefined;
  return reason && BAR_REASONS[reason];
}

const POSITIONS: Record<PlacedSeat['position'], CopyId> = {
  window: 'TH_SEATMAP_SPOKEN_WINDOW',
  aisle: 'TH_SEATMAP_SPOKEN_AISLE',
  middle: 'TH_SEATMAP_SPOKEN_MIDDLE',
};

/** Makes what a screen reader says of a seat: "Seat 18A, window, Main cabin, $199 MXN, Available". */
export function seatSpeaker(translate: Translate) {
  // Translates each word once: hundreds of seats share a dozen.
  const known = new Map<CopyId, string>();
  const word = (id: CopyId): string => {
    const text = known.get(id) ?? translate(id);
    known.set(id, text);
    return text;
  };

  function stateOf({ holder, reason, status }: SeatState): string {
    if (reason) return word(BAR_REASONS[reason]);
    if (!holder) return word(status === 'free' ? 'TH_SEATMAP_STATE_FREE' : 'TH_SEATMAP_STATE_TAKEN');
    return translate(status === 'held' ? 'TH_SEATMAP_SPOKEN_HELD' : 'TH_SEATMAP_SPOKEN_CHOSEN', {
      name: holder.name,
    });
  }

  function priceOf({ seat, status }: SeatState, isCovered: boolean): string {
    const price = seat.choice?.currency;
    // A seat that the party holds is theirs already, and has no price any more.
    if (!price || status === 'held') return '';
    if (price.total > 0 && !isCovered) return formatPriceCurrency(price.total, price.currencyCode);
    return status === 'free' ? word('TH_SEATMAP_SPOKEN_NO_CHARGE') : '';
  }

  return (state: SeatState, position: PlacedSeat['position'], section: string, isCovered = false): string =>
    [
      `${word('TH_SEATMAP_SPOKEN_SEAT')} ${state.code}`,
      word(POSITIONS[position]),
      section,
      priceOf(state, isCovered),
      stateOf(state),
    ]
      .filter(Boolean)
      .join(', ');
}
