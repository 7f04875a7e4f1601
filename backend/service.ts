import type { BaseUrl } from '@/core/config/urls';
import type { LanguageCode } from '@/core/copy/languages';
import type { World } from './world';

export interface Call {
  request: Request;
  /** Values of the ":name" parts of the path. */
  params: Record<string, string>;
  query: URLSearchParams;
  /** The parsed JSON body; the text of any other, undefined without one. */
  body: unknown;
  world: World;
}

/** One endpoint of the back end. */
export interface Endpoint {
  /** By this name a person or a test asks for a fault and reads the log. */
  service: string;
  /** The family that it belongs to; the identity and places providers are none of the airline's own. */
  family: BaseUrl | 'IDENTITY' | 'PLACES';
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  /** Path after the family's base, with ":name" for a part that varies. */
  path: string;
  /** Asked so often that it would bury the others in the log. */
  isUnlogged?: boolean;
  /** What the log keeps in place of the body. */
  logged?: (body: unknown) => unknown;
  handle: (call: Call) => Response | Promise<Response>;
}

/** Thrown in process, and a closed connection over HTTP. */
export class Dropped extends TypeError {}

export const answer = (body: unknown, status = 200): Response =>
  new Response(JSON.stringify(body), { status, headers: { 'Content-Type': 'application/json' } });

/** A yes that says nothing more: each service of whose answer only the status counts has one of these ways. */
export const succeeded = {
  withEmptyRecord: (): Response => answer({}),
  withoutContent: (): Response => new Response(null, { status: 204 }),
  withEmptyBody: (): Response => new Response('', { status: 200 }),
};

/** A refusal as the airline's services word it. */
export const refuse = (status: number, reason: string): Response =>
  answer({ channel: 'app', httpCode: status, reason }, status);

/** A request header; the empty text without one. */
export const header = ({ request }: Call, name: string): string => request.headers.get(name) ?? '';

/** The fields of a JSON body; none of any other body. */
export const fieldsOf = <Fields extends object>({ body }: Call): Partial<Fields> =>
  typeof body === 'object' && body !== null ? (body as Partial<Fields>) : {};

/** What the back end has texts in. Whoever asks in another language of the app is answered in English. */
export const SPOKEN = ['en', 'es'] as const satisfies readonly LanguageCode[];

export type Language = (typeof SPOKEN)[number];

export const toSpoken = (code: string): Language => SPOKEN.find((spoken) => spoken === code) ?? 'en';

/** The language that a content request asks for. */
export const languageOf = ({ query }: Call): Language => toSpoken(query.get('language') ?? '');
