import { transformAccountNumber } from '@/member/session/accountNumber';
import type { MemberSession, SessionToken } from '@/member/session/memberSession';

/** What a service wants to see of the member; fails where nobody is logged in any more, or somebody else is. */
export async function sessionOf(member: MemberSession | null): Promise<SessionToken> {
  const session = await member?.getToken();
  if (!member || !session) throw new Error('There is no session');
  if (transformAccountNumber(session.accountNumber) !== transformAccountNumber(member.accountNumber)) {
    throw new Error('The session is that of another member');
  }
  return session;
}
