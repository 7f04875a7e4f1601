import type { RequestEvent } from '@/telemetry/requests/recordRequest';
import { recordRequest } from '@/telemetry/requests/recordRequest';
import type { BaseUrl } from '../config/urls';
import { ConfigManager } from '../config/urls';
import { toFailure } from './failure';
import type { Method, QueryValues, Reply } from './http';
import { exchange, joinUrl, toQuery } from './http';

type Maybe<Value> = Value | Promise<Value>;
type Headers = Record<string, string | undefined>;

/** One endpoint as data: where it is, what it is sent, how its answer is read and what monitoring learns. */
interface ServiceRecord<Input, Answer, Result> {
  /** Name of the service in monitoring. */
  name: string;
  family: BaseUrl;
  method: Method;
  /** Path after the family's base address. */
  path: string | ((input: Input) => Maybe<string>);
  query?: (input: Input) => QueryValues;
  headers?: (input: Input) => Maybe<Headers>;
  /** Sent as JSON. */
  body?: (input: Input) => unknown;
  /** Sent as it is, without quotes: a cipher text, a web form. Monitoring never learns it. */
  textBody?: (input: Input) => Maybe<string>;
  /** The service answers a success with a text that is no JSON. */
  isTextAnswer?: boolean;
  /** Reads the parsed answer of a success; throwing makes the call fail. */
  answer: (body: Answer, reply: Reply, input: Input) => Result;
  /** What the call rejects with; a `ServiceFailure` unless the service says otherwise. */
  failure?: (reply: Reply, thrown: unknown, input: Input) => unknown;
  /** Which recorder hears of the call, and when; null for a service that records none. */
  event: RequestEvent<Input> | null;
  /** Milliseconds to wait for the answer. */
  timeout?: number;
}

export type Service<Input, Result> = (input: Input) => Promise<Result>;

/** Turns a record into the function that does the whole call. Each try is a call of its own. */
export function service<Input = void, Answer = unknown, Result = Answer>(
  record: ServiceRecord<Input, Answer, Result>,
): Service<Input, Result> {
  return async (input) => {
    const path = typeof record.path === 'function' ? await record.path(input) : record.path;
    const url = joinUrl(ConfigManager.getURL(record.family), path) + toQuery(record.query?.(input) ?? {});
    const body = record.body?.(input);
    const reply = await exchange({
      method: record.method,
      url,
      headers: await record.headers?.(input),
      body,
      textBody: await record.textBody?.(input),
      isTextAnswer: record.isTextAnswer,
      timeout: record.timeout,
    });

    let thrown: unknown = reply.isUnreadable ? new SyntaxError('The answer is no JSON') : undefined;
    try {
      if (reply.ok && !reply.isUnreadable) return record.answer(reply.body as Answer, reply, input);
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
