import { randomInt } from 'node:crypto';
import { Reasons } from '@/member/session/reasons';
import { refuse } from '../service';
import type { World } from '../world';

/** An e-mail that the airline has "sent": a one-time code, or a forgotten member number. */
interface Mail {
  to: string;
  at: number;
  code?: string;
  isUsed?: boolean;
  accountNumber?: string;
}

const CODE_LASTS = 10 * 60_000;

/** The latest first. */
export const mailbox = (_world: World): Mail[] => [];

export function sendMail(to: string, content: Pick<Mail, 'code' | 'accountNumber'>, world: World): void {
  world.of(mailbox).unshift({ to: to.toLowerCase(), at: world.now(), ...content });
}

/** Sends six digits, which take the place of any code sent to that address before. */
export const sendCode = (to: string, world: World): void =>
  sendMail(to, { code: String(randomInt(1_000_000)).padStart(6, '0') }, world);

const lastWithCode = (to: string, world: World): Mail | undefined =>
  world.of(mailbox).find((mail) => mail.to === to.toLowerCase() && mail.code);

/** What the owner of the address reads in the latest e-mail. */
export const lastCode = (to: string, world: World): string => lastWithCode(to, world)?.code ?? '';

/** Uses a code up; gives the refusal when it is wrong, used or late. */
export function redeemCode(to: string, code: unknown, world: World): Response | undefined {
  const mail = lastWithCode(to, world);
  if (!mail || mail.isUsed || mail.code !== code) return refuse(400, Reasons.WRONG_CODE);
  if (world.now() > mail.at + CODE_LASTS) return refuse(400, Reasons.LATE_CODE);
  mail.isUsed = true;
  return undefined;
}
