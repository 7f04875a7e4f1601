import type { Part } from '@/icons/drawing/drawing';
import { standaloneIcon } from '@/icons/standalone/standaloneIcon';

const line = {
  stroke: 'IconsNew.IconPrimary',
  strokeWidth: 1.6,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

const eye: readonly Part[] = [
  {
    path: 'M2.5,12C4.6,7.9 8,5.5 12,5.5C16,5.5 19.4,7.9 21.5,12C19.4,16.1 16,18.5 12,18.5C8,18.5 4.6,16.1 2.5,12Z',
    ...line,
  },
  { circle: [12, 12, 2.9], ...line },
];

const OpenEye = standaloneIcon({ size: [22, 22], viewBox: '0 0 24 24', parts: eye });
const CrossedEye = standaloneIcon({
  size: [22, 22],
  viewBox: '0 0 24 24',
  parts: [...eye, { line: [4.5, 4, 19.5, 20], ...line }],
});

/** Shows a secret, or hides it again. */
export function EyeMark({ isCrossed }: { isCrossed: boolean }) {
  return isCrossed ? <CrossedEye /> : <OpenEye />;
}
