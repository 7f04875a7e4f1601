/** The logins that are under way. One that is discarded still ends, but nobody takes notice of its answer. */
const underWay = new Set<object>();

export function beginLogin() {
  const login = {
    isWanted: (): boolean => underWay.has(login),
    end: (): void => void underWay.delete(login),
  };
  underWay.add(login);
  return login;
}

export type LoginUnderWay = ReturnType<typeof beginLogin>;

export const countLogins = (): number => underWay.size;

export const discardLogins = (): void => underWay.clear();
