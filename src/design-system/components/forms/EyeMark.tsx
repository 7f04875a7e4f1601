import { CrossedEyeIcon, OpenEyeIcon } from '@/icons/standalone/IconComponents';

/** Shows a secret, or hides it again. */
export function EyeMark({ isCrossed }: { isCrossed: boolean }) {
  return isCrossed ? <CrossedEyeIcon /> : <OpenEyeIcon />;
}
