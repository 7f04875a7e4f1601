import { randomInt } from 'node:crypto';
import { addAmounts } from '@/core/money/addAmounts';
import { changePoints } from '../members/movements';
import { signedInMember } from '../members/sessions';
import type { Call } from '../service';
import { answer, Dropped, header, refuse } from '../service';
import type { World } from '../world';
import { BAD_REQUEST } from './cipher';
import { savedCardOfToken } from './savedCards';

/** A line of a payment, as any of the purchases sends it. */
export interface Line {
  amount?: number;
  /** "REWARDS" for points. */
  cardCode?: string;
  points?: number;
  cardNumber?: string;
  number?: string;
  cardSecurityCode?: string;
  cvc?: string;
}

interface Price {
  amount: number;
  points?: number;
}

interface Order {
  kind: 'extras' | 'held' | 'booking' | 'change' | 'upgrade';
  reservationCode: string;
  lines?: Line[];
  due: Price;
  /** The answer for what cannot be bought, or not again. A key that has charged gets its first answer all the same. */
  instead?: Response;
  /** Changes the world and gives the answer; `charged` where a partial delivery costs less than was due. */
  deliver: (outcome: { isPartial: boolean }) => { answer: unknown; charged?: Price };
}

export interface Charge {
  /** A refund gives instead of taking: its amounts are negative. */
  kind: Order['kind'] | 'refund';
  reservationCode: string;
  key: string;
  amount: number;
  points: number;
  lastFour: string;
}

/** Every time that money or points were taken. */
export const charges = (_world: World): Charge[] => [];

const firstAnswers = (_world: World) => new Map<string, () => Response>();

/** What a card's security code makes of its payment. Of four digits the first three count. */
export const OUTCOMES_BY_CODE = {
  222: 'the screening rejects the card; a booking is held unpaid',
  333: 'insufficient funds',
  444: 'charged and delivered, but the connection drops',
  500: 'charged and delivered, but answered with a plain 500',
  555: 'only the first item, or the first passenger’s ticket, is delivered',
  666: 'the bank does not authorise it',
  777: 'charged, nothing delivered, and the charge cannot be taken back',
  888: 'charged and delivered, but answered with 504',
  999: 'answered with 504, and not charged',
  'any other': 'paid',
};

const DC = 'ERR.PC.PAYMENT_REVENUE_DC.';

const REFUSALS: Record<string, [status: number, reason: string]> = {
  333: [402, `${DC}INSUFFICIENT_FUNDS`],
  666: [402, `${DC}PAYMENT_AUTHORIZATION_FAILURE`],
  999: [504, 'GATEWAY_TIMEOUT'],
};

const cardOf = (lines: Line[] = []): Line | undefined => lines.find(({ cardCode }) => cardCode !== 'REWARDS');

export function securityCodeOf(lines?: Line[]): string {
  const card = cardOf(lines);
  return String(card?.cardSecurityCode || card?.cvc || '').slice(0, 3);
}

/** The number of a ticket, or of the document for an extra. */
export const newDocumentNumber = (): string => `139${randomInt(1e9, 1e10)}`;

const differ = (a = 0, b = 0): boolean => addAmounts([a, -b]) !== 0;

/** The one place where money and points are taken, once for each "idempotency-key". */
export function charge(
  call: Call,
  { deliver, due, instead, kind, lines = [], reservationCode }: Order,
): Response {
  const { world } = call;
  const key = header(call, 'idempotency-key');
  const earlier = world.of(firstAnswers).get(key)?.() ?? instead;
  if (earlier) return earlier;

  const card = cardOf(lines);
  const number = card?.cardNumber || card?.number || '';
  const lastFour = (savedCardOfToken(number, world)?.maskedCreditCard ?? number).slice(-4);
  const code = securityCodeOf(lines);
  const points = lines.find(({ cardCode }) => cardCode === 'REWARDS')?.points;
  const lacksCard = due.amount > 0 && (number === '' || !/^\d{3}$/.test(code));
  if (key === '' || lacksCard || differ(card?.amount, due.amount) || differ(points, due.points))
    return refuse(400, BAD_REQUEST);

  const member = points ? signedInMember(call) : undefined;
  if (points && !member) return refuse(401, 'ERR.UC.PROFILE.UNAUTHORIZED');
  if (points && member && member.points < points) return refuse(402, 'PAYMENT_FAILED');
  const refusal = REFUSALS[code];
  if (refusal) return refuse(...refusal);

  const delivery = code === '777' ? undefined : deliver({ isPartial: code === '555' });
  const { amount, points: taken = 0 } = delivery?.charged ?? due;
  if (member) changePoints(member, -taken, reservationCode, world);
  if (amount !== 0 || taken !== 0)
    world.of(charges).push({ kind, reservationCode, key, amount, points: taken, lastFour });
  const respond = () => (delivery ? answer(delivery.answer) : refuse(500, 'ROLLBACK_FAILED'));
  world.of(firstAnswers).set(key, respond);

  if (code === '444') throw new Dropped('The connection was dropped after the charge');
  if (code === '500') return refuse(500, 'INTERNAL_SERVER_ERROR');
  return code === '888' ? refuse(504, 'GATEWAY_TIMEOUT') : respond();
}
