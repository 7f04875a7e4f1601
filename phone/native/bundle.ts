export type Replacement = [found: RegExp, replacement: string];

/** A bundle is text that must be found before it is replaced: a newer library may say it otherwise. */
export const replaceIn = (code: string, replacements: Replacement[]): string =>
  replacements.reduce((text, [found, replacement]) => {
    const replaced = text.replace(found, replacement);
    if (replaced === text) throw new Error(`The bundle has no ${found}: see phone/native`);
    return replaced;
  }, code);

const IN_ANY_SIZE: Record<string, Replacement[]> = {
  both: [
    // A sheet never moves to the upper edge, where it belongs on a smaller screen.
    [/if \(!targetPosition\) \{/, 'if (targetPosition === undefined) {'],
  ],
  // Android starts the app's views anew when its letters change, so they needn't follow.
  android: [[/(useTextScale = \(?maxFontScaling\)? => Math\.min\(\(0, \w+\.)readFrame\)/, '$1useFrame)']],
};

/** No phone changes its size while the app runs. Here screens are laid out anew in others. */
export const inAnySize = (os: string, code: string): string =>
  replaceIn(code, [...(IN_ANY_SIZE.both ?? []), ...(IN_ANY_SIZE[os] ?? [])]);
