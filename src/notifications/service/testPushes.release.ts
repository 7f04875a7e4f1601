/*
 * Matches the signature of `testPushes`, but starts nothing and stops nothing.
 */
import type * as Local from './testPushes';

export const receiveTestPushes: typeof Local.receiveTestPushes = () => () => undefined;
