import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useLayoutEffect, useState } from 'react';
import { shared } from '@/core/store/shared';

/** Screen, trip and leg of each boarding-pass button that can be seen. */
const inSight = shared<ReadonlySet<string>>(new Set());

interface Leg {
  legCode: string;
  reservationCode: string;
}

/** For a button that wants no bar beside it, whatever leg that is for: two ways to a pass would stand there. */
export const EVERY_LEG: Leg = { legCode: '', reservationCode: '' };

const useKey = ({ legCode, reservationCode }: Leg): string =>
  [useContext(NavigationRouteContext)?.name, reservationCode, legCode].join('/');

/** For the main button of a screen: while it can be seen, its leg needs no bar there. */
export function useButtonInSight(leg: Leg, isInSight: boolean): void {
  const key = useKey(leg);
  useLayoutEffect(() => {
    if (!isInSight) return;
    inSight.replace(new Set(inSight.read()).add(key));
    return () => inSight.replace(new Set([...inSight.read()].filter((each) => each !== key)));
  }, [isInSight, key]);
}

/** Whether the leg's button is in sight. True until the screen's buttons have told, so that no bar flashes up. */
export function useIsButtonInSight(leg: Leg): boolean {
  const key = useKey(leg);
  const [isTold, setIsTold] = useState(false);
  useEffect(() => setIsTold(true), []);
  const isInSight = inSight.useValue().has(key);
  return isInSight || !isTold;
}
