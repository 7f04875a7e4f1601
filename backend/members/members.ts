import type { Member } from '../fixtures/members';
import { MEMBERS } from '../fixtures/members';
import type { World } from '../world';

/** All members. A sign-up adds one, and a service changes a member in place. */
export const members = (_world: World): Member[] => structuredClone(Object.values(MEMBERS));

/** A loyalty number with all its leading zeros. */
export const fullNumber = (accountNumber: string): string => accountNumber.padStart(11, '0');

export const memberOf = (accountNumber: string, world: World): Member | undefined =>
  world.of(members).find((member) => member.accountNumber === fullNumber(accountNumber));

export const memberWithEmail = (email: string, world: World): Member | undefined =>
  world.of(members).find((member) => member.email.toLowerCase() === email.trim().toLowerCase());
