import type { MemberSession, SessionToken } from '@/account/session/memberSession';

/** What a service wants to see of the member; fails where nobody is logged in any more. */
export async function sessionOf(member: MemberSession | null): Promise<SessionToken> {
  const session = await member?.getToken();
  if (!session) throw new Error('There is no session');
  return session;
}
