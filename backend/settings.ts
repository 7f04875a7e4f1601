import { loadSettings } from '../scripts/settings';

loadSettings();

/** A token or key that the back end shares with the app, by its name without `EXPO_PUBLIC_`. */
export function setting(name: string): string {
  const value = process.env[`EXPO_PUBLIC_${name}`];
  if (!value) throw new Error(`EXPO_PUBLIC_${name} has no value; .env should give it one.`);
  return value;
}
