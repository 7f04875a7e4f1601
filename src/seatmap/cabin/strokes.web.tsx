import type { LettersProps, PictureProps, StripProps } from './strokes';

// All of these are bare elements, without the cost of a component each: a wide cabin has hundreds of them.

/** The aircraft is drawn in slices of so many points. One holds all of it: a browser cuts tall pictures by itself. */
export const SLICE = 8192;

/** Holds what stands side by side across the cabin. For its `zIndex` the browser keeps it painted while headings pass. */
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
