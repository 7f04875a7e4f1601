import { useEffect, useEffectEvent, useRef } from 'react';
import { useMinute } from '@/core/dates/useMinute';

/** Calls back with the time when the phone's date has changed while the caller is on the screen. */
export function useDeviceDateChange(onChange: (now: Date) => void): void {
  const date = new Date(useMinute()).toDateString();
  const remembered = useRef(date);
  const tell = useEffectEvent(onChange);
  useEffect(() => {
    if (remembered.current === date) return;
    remembered.current = date;
    tell(new Date());
  }, [date]);
}
