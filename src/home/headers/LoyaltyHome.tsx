import { useEffect, useEffectEvent } from 'react';
import { usePerksAndPrestigeController } from '@/account/home-card/LoginComponent';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';

/** Opens the loyalty home each time it is asked to, and keeps what was typed into its sign-up. */
export default function LoyaltyHome({ asked }: { asked: { tabIndex: number } }) {
  const { onPress } = usePerksAndPrestigeController(false, SubFunnels.ONBOARDING);
  const open = useEffectEvent(onPress);
  useEffect(() => open(asked.tabIndex), [asked]);
  return null;
}
