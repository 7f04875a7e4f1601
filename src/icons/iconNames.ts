import type { families } from './registry/families';

type NameIn<Rows> = Rows extends unknown ? keyof Rows & string : never;

/** Every name that `CustomIcon` draws. */
export type IconName = NameIn<(typeof families)[number]>;

/**
 * A name written out has to exist. One put together from texts, or sent by a server, is known only when the
 * icon is drawn, so any text passes there.
 */
export type AskedName<Name extends string> =
  Partial<Record<Name, unknown>> extends Record<Name, unknown> ? Name : IconName;
