import { passwordStorage, secureStorage } from '@/platform/secureStorage';

/** What a member logs in with. */
export interface Credentials {
  /** The member number, or an e-mail address. */
  account: string;
  password: string;
  keepMeLogged?: boolean;
  remember?: boolean;
  /** The answer to the question that a login by e-mail address is asked, and the kind of that question. */
  randomQuestion?: string;
  randomQuestionType?: string;
  sessionId?: string;
}

export interface StoredCredentials extends Credentials {
  /** Whose login this is, as the service has answered; absent until the service has accepted it. */
  accountNumber?: string;
  /** Of the refusal that asked for a one-time code. */
  requestId?: string;
}

/** A logout removes it. After a lapse it stays without its token: so all windows know who ended the session. */
export interface StoredToken {
  accountNumber: string;
  token: string;
  /** From then on the app takes the token for lapsed, in ms since the epoch. */
  timeToExpire: number;
  sessionId: string;
  passwordPolicyMet: boolean;
}

let lastTurn: Promise<unknown> = Promise.resolve();

/** One after the other: a write that nobody waited for can neither be read past nor outlast a later removal. */
function inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
  const turn = lastTurn.then(work);
  lastTurn = turn.catch(() => undefined);
  return turn;
}

function parsed<Value>(text: string | null): Value | undefined {
  try {
    return JSON.parse(text ?? '');
  } catch {
    return undefined;
  }
}

const TOKEN = 'auth-token';

/** A record in the secure store. Only `ask` rejects, where the store gives no answer; to `read` that counts as absent. */
export const secureRecord = <Value extends object>(key: string, storage = passwordStorage) => {
  const ask = () => inTurn(async () => parsed<Value>(await storage.getItem(key)));
  return {
    ask,
    read: () => ask().catch(() => undefined),
    write: (value: Value) => inTurn(() => storage.setItem(key, JSON.stringify(value))).catch(() => undefined),
    remove: () => inTurn(() => storage.removeItem(key)).catch(() => undefined),
  };
};

export const storedToken = {
  ...secureRecord<StoredToken>(TOKEN, secureStorage),
  /** Another member may have logged in elsewhere, whose token is none of this one's business. */
  lapse: (accountNumber: string) =>
    inTurn(async () => {
      const stored = parsed<StoredToken>(await secureStorage.getItem(TOKEN));
      if (stored?.token && stored.accountNumber === accountNumber)
        await secureStorage.setItem(TOKEN, JSON.stringify({ ...stored, token: '', timeToExpire: 0 }));
    }).catch(() => undefined),
};
export const storedCredentials = secureRecord<StoredCredentials>('auth-credentials');
/** The login that a fingerprint or a face replays; one member's on a device. */
export const storedBiometricUser = secureRecord<StoredCredentials>('auth-biometric-user');
