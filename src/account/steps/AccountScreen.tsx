import type { ReactElement } from 'react';
import type { Copy } from '@/core/copy/translate';
import { Screen } from '@/design-system/components/containers/Screen';
import type { CustomHeaderProps } from '@/design-system/components/header/CustomHeaderController';
import { ProfileErrorBoundary } from '@/member/ProfileErrorBoundary';
import { AccountHeader } from '../AccountPage';

interface AccountScreenProps extends CustomHeaderProps {
  title: Copy;
  /** The route id, under which a crash is counted. */
  screen: string;
  /** Names the screen in its test ids. */
  view: string;
  children: ReactElement;
}

/** Makes a screen of a step, which in a modal stands in that modal's frame instead. */
export function AccountScreen({ children, screen, view, ...header }: AccountScreenProps) {
  return (
    <Screen testID={`pro_elm_safearealayout_${view}_testid`}>
      <AccountHeader {...header} testID={`pro_elm_customheader_${view}_testid`} />
      <ProfileErrorBoundary screen={screen} testID={`pro_elm_profileerrorboundary_${view}_testid`}>
        {children}
      </ProfileErrorBoundary>
    </Screen>
  );
}
