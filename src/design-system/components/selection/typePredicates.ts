import type { ReactElement } from 'react';
import { isValidElement } from 'react';

/** What a property holds, for components that take a text or an element, or skip a value of another kind. */

export const isNumber = (value: unknown): value is number => typeof value === 'number';
export const isString = (value: unknown): value is string => typeof value === 'string';
// Kept, though nothing uses it yet.
export const isBoolean = (value: unknown): value is boolean => typeof value === 'boolean';
export const isElement = (value: unknown): value is ReactElement => isValidElement(value);
