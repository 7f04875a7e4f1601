/*
 * Scans the native sources of installed Expo packages with regular expressions and builds a table
 * of the modules they define, keyed by declared name. Packages count when their folder is `expo`
 * or starts with `expo-`, and a source file counts when it contains `definition()`. Nothing is
 * compiled or run, so a declaration that the patterns don't match is missing from the table.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const PACKAGES = join(__dirname, '..', '..', 'node_modules');

type Kind = 'now' | 'later' | 'class' | 'value';

export interface ExpoModule {
  members: Record<string, Kind>;
  /** It also offers values whose names are known only on the phone. */
  hasConstants: boolean;
  /** Of its views. */
  props: string[];
}
export type ExpoModules = Record<string, ExpoModule>;

const SOURCES = {
  android: { folder: 'android', isSource: /\.kt$/ },
  ios: { folder: 'ios', isSource: /\.swift$/ },
};
const KINDS: Record<string, Kind> = {
  AsyncFunction: 'later',
  Coroutine: 'later',
  Function: 'now',
  Class: 'class',
};

function sourcesOf(name: string, os: 'android' | 'ios'): string[] {
  const { folder, isSource } = SOURCES[os];
  const native = join(PACKAGES, name, folder);
  // A package without a folder for this platform gives no sources and so adds no modules.
  if (!existsSync(native)) return [];
  return readdirSync(native, { recursive: true, encoding: 'utf8' })
    .filter((file) => isSource.test(file))
    .map((file) => readFileSync(join(native, file), 'utf8'));
}

/** What the modules of Expo offer on a phone, read from their native sources. */
export function readExpoModules(os: 'android' | 'ios'): ExpoModules {
  const modules: ExpoModules = {};
  for (const name of readdirSync(PACKAGES).filter((each) => /^expo(-|$)/.test(each))) {
    const sources = sourcesOf(name, os);
    for (const source of sources.filter((text) => /definition\(\)/.test(text))) {
      const [, quoted, constant] = /\bName\((?:"(\w+)"|(\w+))\)/.exec(source) ?? [];
      // The name may be a constant declared elsewhere in the package: `Name(NAME)` with `val NAME
      // = "ExpoThing"` in another file gives `ExpoThing`, hence the search through all sources
      // joined.
      const moduleName =
        quoted ?? new RegExp(`\\b${constant}\\b[^=\\n]*=\\s*"(\\w+)"`).exec(sources.join('\n'))?.[1];
      if (!moduleName) continue;
      // `AsyncFunction<Int>("count")` gives `['count', 'later']`. `Property` and `Constant` have
      // no entry in `KINDS` and fall back to `'value'`. When a name occurs twice,
      // `Object.fromEntries` keeps the last.
      const members = [
        ...source.matchAll(
          /\b(AsyncFunction|Function|Coroutine|Property|Constant|Class)(?:<[^(\n]*>)?\s*\(\s*"?(\w+)/g,
        ),
      ].map(([, kind = '', member = '']) => [member, KINDS[kind] ?? 'value']);
      modules[moduleName] = {
        members: Object.fromEntries(members),
        hasConstants: /\bConstants\s*[({]/.test(source),
        props: [...source.matchAll(/\bProp\(\s*"(\w+)"/g)].map(([, prop = '']) => prop),
      };
    }
  }
  return modules;
}
