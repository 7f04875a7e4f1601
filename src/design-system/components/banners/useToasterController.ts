import { useEffect, useEffectEvent, useState } from 'react';

export interface ToasterVisibility {
  visible?: boolean;
  /** Seconds after which the banner closes by itself. */
  closeUseSeg?: number;
  /** Runs instead of hiding the banner; the caller then sets `visible` to false. */
  onClosePress?: () => void;
}

/** Whether a banner is on show: it follows `visible` and can be closed before that changes. */
export function useToasterController({ visible = false, closeUseSeg, onClosePress }: ToasterVisibility) {
  const [isVisible, setIsVisible] = useState(visible);

  const handleClose = () => {
    if (onClosePress) onClosePress();
    else setIsVisible(false);
  };

  const closeInTime = useEffectEvent(handleClose);
  const readSeconds = useEffectEvent(() => closeUseSeg);

  useEffect(() => {
    setIsVisible(visible);
    const seconds = readSeconds();
    if (!seconds) return;
    const timer = setTimeout(() => closeInTime(), seconds * 1000);
    // A timer left running would close the banner early when it is shown again soon.
    return () => clearTimeout(timer);
  }, [visible]);

  return { isVisible, handleClose };
}
