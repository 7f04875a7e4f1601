import { MEMBERS } from '@backend/fixtures/members';
import type { Query } from '@tanstack/react-query';
import { queryClient } from '@/core/cache/queryClient';

const members = Object.values(MEMBERS);

/** What tells of somebody: the number, e-mail or last name of a member, whom the trips of the back end carry too. */
const PERSONAL = new RegExp(
  [
    ...new Set(members.flatMap((member) => [Number(member.accountNumber), member.email, member.lastName])),
  ].join('|'),
  'i',
);

const isPersonal = ({ queryKey, state }: Query): boolean =>
  PERSONAL.test(JSON.stringify([queryKey, state.data]));

/** The queries that hold somebody's data and don't say whose, so that nothing forgets them. */
export const queriesWithoutOwner = (): string[] =>
  queryClient
    .getQueryCache()
    .findAll({ predicate: (query) => !query.meta?.of && isPersonal(query) })
    .map(({ queryHash }) => queryHash);
