/*
 * Puts one question after another to `seatMapStates` and compares what it says of a few named
 * seats. Each case overrides part of a default question, in which Ana holds 24A and Luis 24B, and
 * writes the expected state as a short phrase. A second test feeds it answers with pieces absent,
 * which must give an empty result and not throw.
 */
import { cartSeatEntry } from './party';
import type { SeatMapResponse } from './seatMapResponse';
import { seatsOf, sectionsOf } from './seatMapResponse';
import type { SeatQuestion } from './seatStates';
import { seatMapStates } from './seatStates';
import { ana, luis, mapOf, questionOf, SEGMENT } from './testing';

/**
 * 24A and 24B are taken in the answer because the party itself holds them; a holder is looked up
 * before the status. 1C lies in the front cabin and shows that a taken seat reads 'taken' even
 * where the fare is closed.
 */
const narrow = mapOf('7M9', { isTaken: ({ code }) => ['24A', '24B', '20F', '1C'].includes(code) });
const withInfant = { hasInfant: true, initials: 'AG\nEG' };
/**
 * Replaces the whole cart with one entry. An entry for another segment must leave both the chosen
 * and the held seats of this flight as they were.
 */
const inCart = (nameNumber: string, code: string, segment = SEGMENT) => ({
  allSeatsInCart: [cartSeatEntry(nameNumber, segment, code)],
});
/**
 * The count is measured against a party of two: 2 free seats close the rest of the cabin, 1 opens
 * it, and 0 opens it with 5A taken. The list below names two seats, so a higher count changes
 * nothing.
 */
const plusWithRoomFor = (count: number) => ({
  fareClass: 'ZqPlus_ZqPlusFlex' as const,
  answer: mapOf('7M9', {
    isTaken: ({ code, sectionCode }) =>
      sectionCode === 'ZQ_PLUS' && !['5A', '5B'].slice(0, count).includes(code),
  }),
});

/** Exit rows that say so only by a numbered section, or only by the mark of one seat; and a seat that refuses infants. */
function oddMap(): SeatMapResponse {
  // The loop writes into this map, so it must not be `narrow`, which the other cases share.
  const answer = mapOf('7M9');
  for (const section of sectionsOf(answer)) {
    // The number has to be stripped before the fare rule sees the code; otherwise 16A would read
    // 'barred fare' and not 'barred exit'.
    if (section.code === 'EXIT_ROW') section.code = 'EXIT_ROW_2';
    for (const seat of seatsOf(section)) {
      seat.noInfant = seat.code === '19A';
      // Clearing the marks of the other seats leaves the section as the only sign that 16A is an
      // exit seat, and the mark as the only sign for 30A.
      seat.choice = { code: seat.code, seatCharacteristics: seat.code === '30A' ? ['EXIT'] : [] };
    }
  }
  return answer;
}

/**
 * Each phrase is status, reason, text in the seat and action, in that order, with empty parts left
 * out. The order of checks shows in the results: 3A is on the E90's infant list, yet it reads
 * 'barred fare' because the fare is asked first.
 */
const cases: [string, Partial<SeatQuestion>, Record<string, string>][] = [
  [
    'only a free seat is offered',
    {},
    { '18A': 'free offer', '20F': 'taken', '24A': 'held AG', '24B': 'held LG' },
  ],
  ['a reservation writes a zero before the row', { party: [ana('07A')] }, { '7A': 'held AG' }],
  [
    'a held seat stays held in a closed section',
    { party: [ana('02A')] },
    { '2A': 'held AG', '2C': 'barred fare' },
  ],
  [
    'one’s own chosen seat can be given back',
    inCart('01.01', '18A'),
    { '18A': 'chosen AG remove', '24A': 'held AG remove' },
  ],
  [
    'that of a companion cannot be had',
    inCart('02.01', '18A'),
    { '18A': 'chosen LG', '24A': 'held AG', '24B': 'taken' },
  ],
  [
    'a seat on another flight changes nothing',
    inCart('01.01', '18A', 'RETURN'),
    { '18A': 'free offer', '24A': 'held AG' },
  ],
  ['a booking’s entry without a seat is no move', inCart('01.01', ''), { '24A': 'held AG' }],
  [
    'a booking’s own seat reads as taken in the answer',
    inCart('01.01', '20F'),
    { '20F': 'chosen AG remove' },
  ],

  [
    'Basic closes the front',
    { fareClass: 'Basic' },
    { '1A': 'barred fare', '1C': 'taken', '5A': 'free offer', '16A': 'free offer' },
  ],
  [
    'Summit closes all but the front',
    { fareClass: 'SummitClass' },
    { '1A': 'free offer', '5A': 'barred fare', '18A': 'barred fare' },
  ],
  [
    'an unknown class closes nothing',
    { fareClass: 'WithOutFare' },
    { '1A': 'free offer', '18A': 'free offer' },
  ],
  [
    'ZQ Plus with room for the party',
    plusWithRoomFor(2),
    { '1A': 'free offer', '5A': 'free offer', '18A': 'barred fare' },
  ],
  ['ZQ Plus with too little room', plusWithRoomFor(1), { '5A': 'free offer', '18A': 'free offer' }],
  ['ZQ Plus without room', plusWithRoomFor(0), { '5A': 'taken', '16A': 'free offer' }],

  [
    'a child keeps the limits of the fare',
    { party: [ana('', { isChild: true })] },
    { '1A': 'barred fare', '17A': 'barred exit', '18A': 'free offer' },
  ],
  [
    'a wheelchair',
    { party: [ana('', { hasWheelChair: true })] },
    { '16A': 'barred exit', '15A': 'free offer' },
  ],
  [
    'the limits of a companion are not one’s own',
    { party: [ana(), luis('', { isChild: true })] },
    { '16A': 'free offer' },
  ],
  [
    'every kind of exit seat',
    { answer: oddMap(), party: [ana('', { isChild: true })] },
    { '16A': 'barred exit', '30A': 'barred exit', '19A': 'free offer' },
  ],
  [
    'a seat that refuses infants',
    { answer: oddMap(), party: [ana('', withInfant)] },
    { '19A': 'barred infant', '19B': 'free offer' },
  ],
  [
    'an infant may stay in the party’s row',
    { party: [ana('24A', withInfant), luis('24B')] },
    { '24A': 'held AG\nEG', '24C': 'free offer', '16A': 'barred exit' },
  ],
  [
    'but shares no row with another infant',
    { party: [ana('', withInfant), luis('09B', withInfant)], ...inCart('02.01', '30A') },
    { '9F': 'barred infant', '30F': 'barred infant', '10F': 'free offer' },
  ],
  [
    'the E90 has its own seats for infants',
    { answer: mapOf('E90'), party: [ana('', withInfant)] },
    { '7B': 'free offer', '20C': 'free offer', '7A': 'barred infant', '3A': 'barred fare' },
  ],
];

test.each(cases)('%s', (_, changes, expected) => {
  const question = questionOf(narrow, changes);
  // The answer is shared between cases, so a rule that wrote its verdict into it would change
  // later results; the text taken here is compared again at the end.
  const before = JSON.stringify(question);
  const states = seatMapStates(question);
  const told = Object.keys(expected).map((code) => {
    // A seat that the map lacks becomes an empty phrase, so the case fails with a readable
    // difference and not with an exception.
    const { action, reason, status, textInSeat } = states.get(code) ?? {};
    return [code, [status, reason, textInSeat, action].filter(Boolean).join(' ')];
  });
  expect(Object.fromEntries(told)).toEqual(expected);
  expect(JSON.stringify(question)).toBe(before);
});

test.each([
  undefined,
  {},
  { seatMap: [] },
  {
    seatMap: [
      {
        sections: {
          sections: [
            null,
            { code: 'COACH' },
            { code: 'COACH', rows: { rows: [null, { seats: { seats: [null] } }] } },
          ],
        },
      },
    ],
  },
])('a map without seats has no states: %j', (answer) => {
  expect(seatMapStates(questionOf(answer as unknown as SeatMapResponse)).size).toBe(0);
});
