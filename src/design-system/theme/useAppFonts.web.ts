import { Asset } from 'expo-asset';
import { useEffect, useState } from 'react';
import { FONT_PATIENCE_MS, fontFaces } from './fontFaces';

/** Text is in a plain sans serif of the device until the files arrive: browsers would take Times, or show none. */
function standIn(families: string[]): void {
  const style = document.createElement('style');
  style.textContent = families
    .map(
      (family) =>
        `@font-face { font-family: ${family}; src: local("Arial"), local("Roboto"), local("Liberation Sans"); }`,
    )
    .join('\n');
  document.head.append(style);
}

async function load([family, source]: [string, number]): Promise<void> {
  const face = new FontFace(family, `url("${Asset.fromModule(source).uri}")`);
  document.fonts.add(await face.load());
}

// Begun with this module and not by an effect, so that the files come while the first screen is drawn.
standIn(Object.keys(fontFaces));
let isSettled = false;
const settled = Promise.race([
  Promise.allSettled(Object.entries(fontFaces).map(load)),
  new Promise((resolve) => setTimeout(resolve, FONT_PATIENCE_MS)),
]).then(() => {
  isSettled = true;
});

/** Whether text can be shown in the app's typeface, or will not be soon. The splash stays until then. */
export function useAppFonts(): boolean {
  const [isReady, setIsReady] = useState(isSettled);

  useEffect(() => {
    settled.then(() => setIsReady(true));
  }, []);

  return isReady;
}
