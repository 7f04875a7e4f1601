/*
 * Pins down how data from outside is cast and judged. The lenient `member` schema must turn
 * unusable input into defaults, while a request schema without `UIFF` must refuse it. `castRecord`
 * and the `expected` helpers then face similar nulls, wrong types and bad entries.
 */
import { castRecord } from './castRecord';
import { aCode, aList, aRecord, aText, aTime, maybe } from './expected';
import { schema } from './recordSchema';

const card = schema
  .object()
  .UIFF()
  .shape({
    cardId: schema.string().UIFF().oneOf(['GOLD', 'BLUE']).default('GOLD'),
    points: schema.number().UIFF().default(0),
  });

/**
 * `name` and `spare` have no default and stay absent when nothing usable comes; `main` defaults to
 * `{}`, which is then filled from the defaults of `card`.
 */
const member = schema
  .object()
  .UIFF()
  .shape({
    name: schema.string().UIFF().required(),
    phone: schema
      .string()
      .UIFF()
      .transform((value) => (/^\d+$/.test(String(value)) ? String(value) : undefined))
      .default(''),
    tier: schema.string().UIFF().nullable().default('classic'),
    sendOtp: schema.boolean().UIFF().default(true),
    cards: schema.array().UIFF().of(card).default([]),
    main: card.default({}),
    spare: card,
  });

const defaults = {
  phone: '',
  tier: 'classic',
  sendOtp: true,
  cards: [],
  main: { cardId: 'GOLD', points: 0 },
};

// The third column holds only what differs from `defaults`. A null gives way to the default except
// in `tier`, which is nullable.
it.each<[string, unknown, object]>([
  ['no answer', null, {}],
  ['nulls', { name: null, phone: null, sendOtp: null, cards: null, main: null, spare: null }, {}],
  ['values of another type', { name: {}, sendOtp: 'perhaps', cards: 'none', main: { points: '' } }, {}],
  ['a null that is allowed', { tier: null }, { tier: null }],
  ['a transform that gives nothing', { phone: '+52 55' }, {}],
  ['a transform', { phone: 5512 }, { phone: '5512' }],
  [
    'values in another form',
    { name: 7, sendOtp: 'false', cards: [{ points: '12.5' }] },
    { name: '7', sendOtp: false, cards: [{ cardId: 'GOLD', points: 12.5 }] },
  ],
  ['a field that it does not know', { more: 1 }, { more: 1 }],
])('casts %s', (_case, answer, fields) => {
  // The strict comparison also fails on a key that holds undefined, so a missing `name` must leave
  // no key behind.
  expect(member.cast(answer)).toStrictEqual({ ...defaults, ...fields });
});

it('drops unknown fields at every depth when asked to', () => {
  expect(member.cast({ more: 1, main: { more: 1 } }, { stripUnknown: true })).toEqual(defaults);
});

it('validates to the cast record, or rejects with everything that is wrong', async () => {
  expect(await member.validate({ name: 'Ana' })).toEqual({ ...defaults, name: 'Ana' });
  // Errors are gathered in the order of the shape, not cut off at the first. The empty first card
  // passes, as its `cardId` becomes GOLD before the rules are asked.
  await expect(member.validate({ name: '', cards: [{}, { cardId: 'RED' }] })).rejects.toMatchObject({
    errors: ['name is required', 'cards[1].cardId must be one of GOLD, BLUE'],
  });
});

it('forgives a request nothing', () => {
  const request = schema.object().shape({ accountNumber: schema.string().length(11).required() });
  // Only the text of 11 characters passes: the second has 8, undefined is read as a record without
  // its field, and null is no record at all.
  const records = [{ accountNumber: '00012345678' }, { accountNumber: '12345678' }, {}, undefined, null];
  expect(records.filter((record) => request.isValidSync(record))).toEqual([records[0]]);
  expect(() => request.cast({ accountNumber: null })).toThrow('accountNumber must be a text');
});

it('reads a flat record by its defaults', () => {
  const flat = { name: '', points: 0, isOn: false, tiers: [] as string[] };
  const answer = { name: null, points: '7', isOn: [], tiers: ['gold'], more: 1 };
  expect(castRecord(flat, answer)).toEqual({ ...flat, points: 7, tiers: ['gold'] });
  expect(castRecord(flat, undefined)).toEqual(flat);
});

describe('what a service expects', () => {
  const flight = aRecord({ status: aText, gate: maybe(aCode), leaves: maybe(aTime) });
  const answer = aRecord({ flights: aList(maybe(flight)) });
  const late = { status: 'Delayed' };

  it.each<[string, unknown, object[]]>([
    ['an empty list', [], []],
    ['a gate as a number', [{ ...late, gate: 46 }], [{ ...late, gate: '46' }]],
    ['bad fields that it can do without', [{ ...late, gate: {}, leaves: 'soon' }], [late]],
    ['a bad entry among good ones', [null, late, { status: 7 }], [late]],
  ])('takes %s', (_case, flights, read) => {
    expect(answer.validateSync({ flights })).toStrictEqual({ flights: read });
  });

  // An empty list is fine above, yet a list whose one flight has a blank status is refused, as
  // nothing good is left of it.
  it.each([[undefined], [[]], [{ error: 'Later' }], [{ flights: {} }], [{ flights: [{ status: ' ' }] }]])(
    'refuses %j',
    (body) => expect(answer.isValidSync(body)).toBe(false),
  );
});
