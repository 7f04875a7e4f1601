import type { LettersProps, PictureProps, StripProps } from './strokes';

// Bare elements, for a wide cabin has hundreds of them.

/** A browser cuts a tall picture into tiles by itself. */
export const SLICE = 8192;

/** With a `zIndex` the browser keeps what it has painted of it while headings pass. */
export const Strip = ({ children, height, top }: StripProps) => (
  <div style={{ position: 'absolute', top, width: '100%', height, zIndex: 0, pointerEvents: 'none' }}>
    {children}
  </div>
);

export const Picture = ({ shapes, top, ...box }: PictureProps) => (
  <svg
    {...box}
    aria-hidden="true"
    preserveAspectRatio="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    style={{ position: 'absolute', top, pointerEvents: 'none' }}
  >
    {shapes.map(({ fill = 'none', path, ...paint }, index) => (
      <path key={index} d={path} fill={fill} {...paint} />
    ))}
  </svg>
);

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
