import type { Part } from './downloads';
import { downloads } from './downloads';
import type { LanguageCode } from './languages';
import { translation } from './translation';

const coming = new Map<string, Promise<void>>();

function fetchPart(language: LanguageCode, part: Part): Promise<void> | undefined {
  const key = `${language} ${part}`;
  const download = downloads[language][part];
  if (!download || coming.has(key)) return coming.get(key);
  const arrival = download()
    .then((texts) => {
      delete downloads[language][part];
      translation.add(language, texts);
    })
    .finally(() => coming.delete(key));
  coming.set(key, arrival);
  return arrival;
}

/** Gets the texts of a language that are still missing; whoever asks after a failure has it tried again. */
export async function fetchTexts(language: LanguageCode, parts: readonly Part[]): Promise<void> {
  await Promise.all(parts.map((part) => fetchPart(language, part)));
}

export const ALL_PARTS: readonly Part[] = ['start', 'flows'];
