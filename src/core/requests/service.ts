import type { RequestEvent } from '@/telemetry/requests/recordRequest';
import { recordRequest } from '@/telemetry/requests/recordRequest';
import type { BaseUrl } from '../config/urls';
import { ConfigManager } from '../config/urls';
import { toFailure } from './failure';
import type { Method, QueryValues, Reply } from './http';
import { exchange, joinUrl, toQuery } from './http';

type Maybe<Value> = Value | Promise<Value>;
type Headers = Record<string, string | undefined>;

type Address<Input> =
  | {
      family: BaseUrl;
      /** Path after the family's base address. */
      path: string | ((input: Input) => Maybe<string>);
    }
  /** For what belongs to no family: another provider, a file. */
  | { url: (input: Input) => string };

/** One endpoint as data: what it is sent, how its answer is read and what monitoring learns. */
interface ServiceRecord<Input, Answer, Result> {
  /** Name of the service in monitoring. */
  name: string;
  method: Method;
  query?: (input: Input) => QueryValues;
  headers?: (input: Input) => Maybe<Headers>;
  /** Sent as JSON. */
  body?: (input: Input) => unknown;
  /** Sent as it is, without quotes: a cipher text, a web form. Monitoring never learns it. */
  textBody?: (input: Input) => Maybe<string>;
  /** The service answers a success with a text that is no JSON. */
  isTextAnswer?: boolean;
  /** The service answers a success with a file: it `expects: aFile`. */
  isFileAnswer?: boolean;
  /**
   * The schema of a true answer (see `validation/expected.ts`): the fields that the caller can't do without, and no
   * others; `aSuccess` where the status alone says yes, `aGoodStatus` where a plain text will do. An answer that
   * breaks it fails as "unreadable".
   */
  expects: { validateSync: (body: unknown) => Answer; takesText?: boolean };
  /** Makes the result of the checked answer, where that is not the answer itself; throwing makes the call fail. */
  answer?: (body: Answer, reply: Reply, input: Input) => Result;
  /** What the call rejects with; a `ServiceFailure` unless the service says otherwise. */
  failure?: (reply: Reply, thrown: unknown, input: Input) => unknown;
  /** Which recorder hears of the call, and when; null for a service that records none. */
  event: RequestEvent<Input> | null;
  /** Milliseconds to wait for the answer. */
  timeout?: number;
}

export type Service<Input, Result> = (input: Input) => Promise<Result>;

async function addressOf<Input>(address: Address<Input>, input: Input): Promise<string> {
  if ('url' in address) return address.url(input);
  const path = typeof address.path === 'function' ? await address.path(input) : address.path;
  return joinUrl(ConfigManager.getURL(address.family), path);
}

/** Turns a record into the function that does the whole call. Each try is a call of its own. */
export function service<Input = void, Answer = unknown, Result = Answer>(
  record: Address<Input> & ServiceRecord<Input, Answer, Result>,
): Service<Input, Result> {
  return async (input) => {
    const url = (await addressOf(record, input)) + toQuery(record.query?.(input) ?? {});
    const body = record.body?.(input);
    const startedAt = Date.now();
    const reply = await exchange({
      method: record.method,
      url,
      headers: await record.headers?.(input),
      body,
      textBody: await record.textBody?.(input),
      isTextAnswer: record.isTextAnswer,
      isFileAnswer: record.isFileAnswer,
      timeout: record.timeout,
      startedAt,
    });

    const isRead = !reply.isUnreadable || (reply.ok && reply.word && record.expects.takesText);
    let thrown: unknown = isRead ? undefined : new SyntaxError('The answer is no JSON');
    try {
      if (reply.ok && isRead) {
        const answer = record.expects.validateSync(reply.body ?? reply.word);
        return record.answer ? record.answer(answer, reply, input) : (answer as unknown as Result);
      }
    } catch (error) {
      thrown = error;
    } finally {
      if (record.event) {
        recordRequest(record.event, {
          service: record.name,
          method: record.method,
          input,
          body,
          reply,
          thrown,
        });
      }
    }
    throw record.failure ? record.failure(reply, thrown, input) : toFailure(reply, thrown);
  };
}
