import type { ComponentProps, PropsWithChildren } from 'react';
import type { Copy } from '@/core/copy/translate';
import { Screen } from '@/design-system/components/containers/Screen';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { ProfileErrorBoundary } from '@/member/ProfileErrorBoundary';
import { ThemeByTier } from '@/member/tiers/tierThemes';
import { HeaderView } from './HeaderView';

interface LoyaltyFrameProps {
  /** The route's name, under which a crash is counted. */
  screen: string;
  title: Copy;
  headerTestID?: string;
}

/** A screen of the programme on the backgrounds of the member's tier; back works whatever fails below it. */
export function LoyaltyFrame({
  children,
  headerTestID,
  screen,
  title,
}: PropsWithChildren<LoyaltyFrameProps>) {
  return (
    <ThemeByTier>
      <Screen>
        <HeaderView copyID={title} testID={headerTestID} />
        <ProfileErrorBoundary screen={screen}>{children}</ProfileErrorBoundary>
      </Screen>
    </ThemeByTier>
  );
}

/** A screen of the programme whose body scrolls. */
export const LoyaltyScreen = ({
  screen,
  title,
  ...body
}: LoyaltyFrameProps & ComponentProps<typeof FlowScreen>) => (
  <LoyaltyFrame screen={screen} title={title}>
    <FlowScreen {...body} />
  </LoyaltyFrame>
);
