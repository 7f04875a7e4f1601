import { goBack } from '@/core/navigation/leaveScreen';
import type { Navigation } from '@/core/navigation/navigation';

type Step = (() => void) | false | undefined;

/** Takes the given steps and goes back; a step that fails does not keep the traveller on the error screen. */
export function leaveError(navigation: Navigation | undefined, ...steps: Step[]): void {
  for (const step of [...steps, navigation && (() => goBack(navigation))]) {
    try {
      if (step) step();
    } catch (error) {
      console.warn('A step out of the error screen failed', error);
    }
  }
}
