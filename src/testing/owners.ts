import { MEMBERS } from '@backend/fixtures/members';
import { fixtureCodes } from '@backend/fixtures/trips';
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

const OF_A_TRIP = new RegExp(fixtureCodes.join('|'));

const isPersonal = ({ queryKey, state }: Query): boolean =>
  PERSONAL.test(JSON.stringify([queryKey, state.data])) || OF_A_TRIP.test(JSON.stringify(queryKey));

/** The queries that hold somebody's data, or are asked for a trip, and don't say whose, so that nothing forgets them. */
export const queriesWithoutOwner = (): string[] =>
  queryClient
    .getQueryCache()
    .findAll({ predicate: (query) => !query.meta?.of && isPersonal(query) })
    .map(({ queryHash }) => queryHash);
