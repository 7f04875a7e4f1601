import { send } from '@/platform/transport';
import { jsonWithoutDirections } from '../text/directions';

export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/** Values that are absent are left out of the query. */
export type QueryValues = Record<string, string | number | boolean | null | undefined>;

interface HttpRequest {
  method: Method;
  url: string;
  headers?: Record<string, string | undefined>;
  /** Sent as JSON. */
  body?: unknown;
  /** Sent as it is, in place of a JSON body. */
  textBody?: string;
  /** The answer of a success is taken as a text, not parsed. A refusal is JSON all the same. */
  isTextAnswer?: boolean;
  /** The answer of a success is taken as bytes, unless it says that it is JSON. */
  isFileAnswer?: boolean;
  /** Milliseconds to wait for the answer. */
  timeout?: number;
  /** When the call began, if something had to be asked before it could be sent. */
  startedAt?: number;
}

/** Everything that is known of a call once it has ended, however it ended. */
export interface Reply {
  url: string;
  /** Absent when there was no answer. */
  status?: number;
  ok: boolean;
  /** The parsed answer, or the text or file that was asked for; undefined when it was empty or no JSON. */
  body?: unknown;
  /** Whether the answer had a text that could not be parsed. */
  isUnreadable: boolean;
  /** That text where it is a word, as "OK" is: neither JSON that breaks off nor a page of a proxy. */
  word?: string;
  headers?: Headers;
  elapsed: number;
  /** Why there was no answer. */
  error?: unknown;
}

const TIMEOUT = 60_000;

/** Joins a base address and a path with exactly one "/" between them. */
export const joinUrl = (base: string, path: string): string =>
  `${base.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;

export function toQuery(values: QueryValues): string {
  const pairs = Object.entries(values)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`);
  return pairs.length > 0 ? `?${pairs.join('&')}` : '';
}

const withoutAbsent = (headers: Record<string, string | undefined> = {}): Record<string, string> =>
  Object.fromEntries(
    Object.entries(headers).filter((entry): entry is [string, string] => entry[1] !== undefined),
  );

function parse(text: string): Pick<Reply, 'body' | 'isUnreadable' | 'word'> {
  if (text.trim() === '') return { isUnreadable: false };
  try {
    return { body: JSON.parse(jsonWithoutDirections(text)), isUnreadable: false };
  } catch {
    return { isUnreadable: true, word: /^\s*[[{"<]/.test(text) ? undefined : text };
  }
}

async function read(response: Response, ok: boolean, { isFileAnswer, isTextAnswer }: HttpRequest) {
  if (ok && isFileAnswer && !/json|html/i.test(response.headers.get('Content-Type') ?? ''))
    return { body: new Uint8Array(await response.arrayBuffer()), isUnreadable: false };
  const text = await response.text();
  return ok && isTextAnswer ? { body: text, isUnreadable: false } : parse(text);
}

/** Sends one request and reads its answer; never rejects. */
export async function exchange(request: HttpRequest): Promise<Reply> {
  const { method, url, headers, startedAt = Date.now(), textBody, timeout = TIMEOUT } = request;
  const body = textBody ?? JSON.stringify(request.body);
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), timeout);
  try {
    const response = await send(url, {
      method,
      headers: withoutAbsent(headers),
      signal: abort.signal,
      ...(body === undefined ? {} : { body }),
    });
    // A file on the device has no status.
    const ok = response.ok || (response.status === 0 && url.startsWith('file://'));
    const answer = await read(response, ok, request);
    return {
      url,
      status: response.status,
      ok,
      headers: response.headers,
      elapsed: Date.now() - startedAt,
      ...answer,
    };
  } catch (error) {
    return { url, ok: false, isUnreadable: false, elapsed: Date.now() - startedAt, error };
  } finally {
    clearTimeout(timer);
  }
}
