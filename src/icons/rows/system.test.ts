import { colourOf } from '../drawing/colourOf';
import type { Part } from '../drawing/drawing';
import { DarkIcons, LightIcons } from '../registry/allIcons';
import type { IconRow } from '../registry/iconRow';

type Given = { color?: string; backgroundColor?: string };

const white = '#FFFFFF';
const navy = '#020C41';
const green = '#25A661';
const pink = '#FA0073';

/** Colours in the order of painting, each once; shapes that only mask others are left out. */
function painted(name: string, theme: 'dark' | 'light', given: Given): string[] {
  const row = (theme === 'dark' ? DarkIcons : LightIcons).get(name) as IconRow;
  const inks = { isDark: theme === 'dark', given };
  const below = (parts: readonly Part[]): (string | undefined)[] =>
    parts.flatMap((part) => [
      ...('group' in part ? below(part.group) : []),
      colourOf(part.fill, inks),
      colourOf(part.stroke, inks),
    ]);
  return [...new Set(below(row.parts).flatMap((colour) => (colour && colour !== 'none' ? [colour] : [])))];
}

test.each<[name: string, theme: 'dark' | 'light', given: Given, colours: string[]]>([
  // The colour of the caller reaches one part only.
  ['SystemControlsCheckSolid16', 'dark', { color: pink }, [white, pink]],
  ['SystemControlsCheckcircleGreen16', 'dark', { color: pink }, [green, pink]],
  ['SystemControlsCheckcircleGreenFilled16', 'light', { color: pink, backgroundColor: navy }, [navy, white]],
  ['SystemControlsAlertSolid16', 'dark', { color: pink }, [pink, '#E93F19']],
  ['SystemControlsAlertSolid16', 'dark', { backgroundColor: navy }, [white, navy]],
  ['SystemControlsCheckcircle14', 'dark', {}, []],
  ['SystemControlsCheckcircle14', 'dark', { color: white, backgroundColor: pink }, [pink, white]],
  ['SystemNoCarryOn16', 'light', { color: pink }, [pink, '#CF2208']],
  ['SwapArrow36', 'light', { color: pink }, [white, pink]],
  // No colour of the caller is heeded.
  ['SystemBaggageCarryonmedium24', 'dark', { color: white }, [pink]],
  ['SystemPlaneTripoverviewarrival24', 'light', { color: pink }, [navy]],
  // Light ground has more than white turned navy.
  ['SystemControlsArrowRight16', 'light', {}, ['#035CF7']],
  ['SystemPlaneTripoverview24', 'light', {}, ['#000000']],
  ['SystemPlaneFlightdetailsarrival24', 'dark', {}, [white, navy]],
  ['SystemPlaneFlightdetailsarrival24', 'light', {}, [navy, white]],
  ['SystemControlsCloseCircle', 'light', {}, [white, navy]],
  ['SystemSeatsUnselectednumber32', 'light', {}, ['#979BB1', '#676D8D']],
  ['SystemNavigationArrow14', 'light', {}, ['#020C4140']],
  // White stays white on a tile or a disc of its own, and flags never change.
  ['SystemSeatsNonrevenuenumber32', 'light', {}, ['#0000E3', white]],
  ['SystemControlsAlert60', 'light', {}, ['#CF2208', white]],
  ['SystemCuban', 'light', {}, [white, '#1A47B8', '#F93939']],
  ['SystemQRCodeDefault32', 'light', {}, [navy, white]],
  // Meant for light surfaces in both themes.
  ['SystemAmenitiesGift16', 'dark', {}, [navy]],
])('%s on %s ground, asked with %j, is painted in %j', (name, theme, given, colours) => {
  expect(painted(name, theme, given)).toEqual(colours);
});
