import type { LettersProps } from './Letters';

/** A bare element, for a wide cabin has some 150 of them. */
export const Letters = ({ isSilent, look, text }: LettersProps) => (
  <span
    aria-hidden={isSilent}
    style={{
      ...look,
      lineHeight: `${look.lineHeight}px`,
      position: 'absolute',
      textAlign: 'center',
      whiteSpace: 'pre',
    }}
  >
    {text}
  </span>
);
