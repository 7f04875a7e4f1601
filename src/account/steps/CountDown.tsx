import { useEffect, useEffectEvent, useState } from 'react';
import { asIs } from '@/core/copy/translate';
import { TextBase } from '@/design-system/components/text/TextBase';

/** The seconds that are left, to stand within a sentence. Only a new key starts it again. */
export function CountDown({ seconds, onEnd }: { seconds: number; onEnd: () => void }) {
  const [count, setCount] = useState(seconds);
  const isOver = count <= 0;
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    if (isOver) return void end();
    const timer = setInterval(() => setCount((left) => Math.max(0, left - 1)), 1000);
    return () => clearInterval(timer);
  }, [isOver]);

  return (
    <TextBase
      copyID={asIs(` ${count} `)}
      bold
      hasEqualFigures
      idTest="pro_elm_textbase_otpcodecountdowncomponent_testid"
    />
  );
}
