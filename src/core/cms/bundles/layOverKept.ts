import { queryClient } from '@/core/cache/queryClient';
import { LANGUAGE_CODES } from '@/core/copy/languages';
import { translation } from '@/core/copy/translation';
import type { Bundle } from './record';
import { BUNDLES } from './record';

/** Lays over the texts of the CMS that the device has kept. Done before anything is drawn, it has nothing drawn anew. */
export function layOverKept(): void {
  for (const language of LANGUAGE_CODES) {
    const kept = BUNDLES.map((bundle) =>
      queryClient.getQueryData<Bundle>(['languageBundles', bundle, language]),
    );
    translation.layOver(language, Object.assign({}, ...kept));
  }
}
